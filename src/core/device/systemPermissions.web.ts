/** The browser asks by itself when the page opens a device. */
export const askSystem = async () => true;
