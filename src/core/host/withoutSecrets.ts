/** A password in JSON, be that the text itself or a text within it. */
const SECRET = /((?:pwd|password)\\*"\s*:\s*\\*")[^"\\]*/gi;

/** For whatever a person may read or keep: the digest of six digits is as good as the digits. */
export const withoutSecrets = (text: string) => text.replace(SECRET, '$1***');
