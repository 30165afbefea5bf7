/** A browser has no such key. */
export const onBackKey = (_listener: () => boolean) => () => {};
