/** Of the controls' defaults only this one makes a difference in a browser: a phone shows no scroll bars. */
const style = document.createElement('style');
style.textContent = '* {scrollbar-width: none}';
document.head.append(style);

export {};
