/** Makes the page's body the phone: beside it there is room for the host's doings when the window is wide. */
export const framePhone = () => {
  document.documentElement.classList.add('phone');
  // The app measures its screen by this.
  Object.defineProperty(window, 'visualViewport', {
    value: {
      get width() {
        return document.body.clientWidth;
      },
      get height() {
        return document.body.clientHeight;
      },
      scale: 1,
      addEventListener: window.addEventListener.bind(window),
      removeEventListener: window.removeEventListener.bind(window),
    },
  });
};
