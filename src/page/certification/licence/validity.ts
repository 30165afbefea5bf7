/** Said of a licence that has run out, or soon will. */
export const EXPIRED = '证件即将 / 已经过期，为保障您的业务不受影响，请及时更新。';

/** Said of one that is valid, and may be updated. */
export const UPDATABLE = '如果您已更换证件可上传最新证件，如果证件未过期或未更换则无需上传。';

/** The title of a licence's screen: mode 1 updates the licence, mode 2 replaces one that runs out. */
export const titleIn = (mode: number, first: string) => ['', '证件更新上传', '证件过期上传'][mode] || first;

/** A licence without an end is entered with a date all the same. */
export const endOf = (date: string) => (date.includes('长期') ? '2099-01-01' : date);
