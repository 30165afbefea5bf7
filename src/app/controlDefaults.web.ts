import {Text} from 'react-native';

/** What makes a difference in a browser: a phone shows no scroll bars, and no frame around the first button of a dialog. */
const style = document.createElement('style');
style.textContent = '* {scrollbar-width: none} [aria-modal] :focus {outline: none}';
document.head.append(style);

/**
 * A phone leaves Uyghur texts at the left, a browser moves them to the right. React Native's own rule is changed, since
 * what a screen asks for must still win over it.
 */
const alignLeft = () => {
  const toolkit = document.querySelector<HTMLStyleElement>('#react-native-stylesheet');
  for (const rule of toolkit?.sheet?.cssRules ?? []) {
    if (rule instanceof CSSStyleRule && rule.style.textAlign === 'start') rule.style.textAlign = 'left';
  }
};

// Its rules exist once the control does.
if (Text) alignLeft();
