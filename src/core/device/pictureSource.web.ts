interface Page {
  /** Where the page has its picture for an address of the host app. */
  hostPictureUrl?: (address: string) => string;
}

export const pictureSource = (address: string) => ({
  uri: (globalThis as Page).hostPictureUrl?.(address) ?? address,
});
