/** Too many fields hold names of people to list them all, so every field that ends like `ownerName` counts as one. */
const PRIVATE =
  'pwd|password|token|idcard|bankcard|cardno|bookno|bankno|banknumber|passport|mobile|phone|platenumber|\\wname\\b|\\wnm\\b';

/** The names of fields that tell who somebody is, or that protect what he owns. */
export const PRIVATE_NAME = new RegExp(PRIVATE, 'i');

/** The number of a bank card, and what may stand before it. */
export const CARD_NUMBER = /(^|\D)62\d{14,17}(?!\d)/g;

const patterns = [
  // A field in JSON, or in a JSON text within it.
  new RegExp(`("\\w*(?:${PRIVATE})\\w*\\\\*"\\s*:\\s*\\\\*")[^"\\\\]*`, 'gi'),
  // A parameter of a web address.
  new RegExp(`([?&]\\w*(?:${PRIVATE})\\w*=)[^&#"\\\\\\s]*`, 'gi'),
  // The number of a mobile phone.
  /(^|\D)1[3-9]\d{9}(?!\d)/g,
  // The number of an identity card, which holds the day of birth.
  /(^|\D)[1-9]\d{5}(?:19|20)\d\d(?:0[1-9]|1[0-2])(?:0[1-9]|[12]\d|3[01])\d{3}[\dXx](?!\d)/g,
  CARD_NUMBER,
];

/** For the host's log and error report, which leave the phone. */
export const withoutPersonalData = (text: string) =>
  patterns.reduce((left, pattern) => left.replace(pattern, '$1***'), text);
