/** Tells the page around the app that the user has left it. */
export const leaveApp = () => {
  window.dispatchEvent(new CustomEvent('ReactHostClosed'));
};
