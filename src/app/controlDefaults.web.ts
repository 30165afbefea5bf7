/** What makes a difference in a browser: a phone shows no scroll bars, and no frame around the first button of a dialog. */
const style = document.createElement('style');
style.textContent = '* {scrollbar-width: none} [aria-modal] :focus {outline: none}';
document.head.append(style);

export {};
