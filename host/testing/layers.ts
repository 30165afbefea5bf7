import {isHiddenFromAccessibility, screen, within} from '@testing-library/react-native';
import type {ReactTestInstance} from 'react-test-renderer';

/** A drawn element, or a component around it. */
export type TestElement = ReactTestInstance;

/** Whether the element is drawn by a part of the platform, which has only a name here. */
export const isDrawnAs = ({type}: TestElement, name: string) => (type as unknown) === name;

/** Open modals in the order of their opening: on a phone the newest covers the others, wherever it is mounted. */
let modals: TestElement[] = [];

/** To be called whenever the screen may have changed. */
export const followModals = () => {
  const root = screen.UNSAFE_root;
  const open = root.findAll(element => isDrawnAs(element, 'Modal'));
  modals = [
    ...modals.filter(modal => open.includes(modal)),
    ...open.filter(modal => !modals.includes(modal)),
  ];
};

export const topModal = () => modals.at(-1);

/** What the user can reach: the modal on top, or else the page. */
export const topLayer = () => {
  const modal = topModal();
  const layer = modal ?? screen.UNSAFE_root;
  // A modal covers the page even when the screen that opened it lies beneath another one.
  const options = {includeHiddenElements: Boolean(modal)};
  const {queryAllByText, queryAllByLabelText} = within(layer);
  // Whether an element is hidden depends on all those around it.
  const cache = new WeakMap<TestElement, boolean>();

  return {
    withWords: (words: string): TestElement[] => [
      ...queryAllByText(words, options),
      ...queryAllByLabelText(words, options),
    ],
    findAll: (fits: (element: TestElement) => boolean) =>
      layer.findAll(
        element => fits(element) && (Boolean(modal) || !isHiddenFromAccessibility(element, {cache})),
      ),
    /** All words on it, for messages. */
    toString: () =>
      queryAllByText(/./, options)
        .map(({children}) => children.filter(child => typeof child === 'string').join(''))
        .filter(Boolean)
        .join(' | ') || (screen.queryByTestId('waitLoading') ? '(the wait overlay)' : '(no words)'),
  };
};
