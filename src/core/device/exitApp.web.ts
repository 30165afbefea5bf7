/** Tells the page around the app that the user has left it. */
export const exitApp = () => {
  window.dispatchEvent(new CustomEvent('ReactHostClosed'));
};
