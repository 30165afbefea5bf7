import {createElement, isValidElement, type ComponentType, type FunctionComponent} from 'react';
import {Platform} from 'react-native';

type Props = Record<string, unknown>;

// The module itself: an import may be a copy of its exports.
const controls: typeof import('react-native') = require('react-native');

const isClass = (Control: ComponentType<Props>) => Boolean(Control.prototype?.isReactComponent);

const withProps = (Control: ComponentType<Props>, complete: (props: Props) => Props) => {
  // A function is called rather than drawn: a screen has hundreds of texts, and each layer takes time.
  const control = isClass(Control)
    ? (props: Props) => createElement(Control, complete(props))
    : (props: Props) => (Control as FunctionComponent<Props>)(complete(props));
  const statics: Props = {};
  for (const key in Control) {
    statics[key] = Control[key as keyof typeof Control];
  }
  return Object.assign(control, statics);
};

/**
 * React does not read `defaultProps` of function components, so the control that all screens import is replaced.
 * It is still loaded only when a screen uses it.
 */
const giveDefaults = (name: 'Text' | 'TextInput' | 'ScrollView', complete: (props: Props) => Props) => {
  const load = Object.getOwnPropertyDescriptor(controls, name)!.get as () => ComponentType<Props>;
  let control: ComponentType<Props> | undefined;
  Object.defineProperty(controls, name, {get: () => (control ??= withProps(load(), complete))});
};

/** On Android a text is drawn in the system font unless it names its own. */
const baseStyle = Platform.OS === 'android' && {fontFamily: ''};

const canBeDrawn = (child: unknown): boolean =>
  typeof child !== 'object' ||
  child === null ||
  isValidElement(child) ||
  (Array.isArray(child) && child.every(canBeDrawn));

giveDefaults('Text', props => ({
  allowFontScaling: false,
  ...props,
  // For a record that a service sends in place of a text, React would end all screens.
  children: canBeDrawn(props.children) ? props.children : null,
  style: baseStyle ? [baseStyle, props.style] : props.style,
}));
giveDefaults('TextInput', props => ({allowFontScaling: false, autoCorrect: false, ...props}));
giveDefaults('ScrollView', props => ({showsVerticalScrollIndicator: false, ...props}));
