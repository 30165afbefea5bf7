import {StyleSheet} from 'react-native';

/** What each colour tells. Take one of these; a value of its own belongs to one screen alone. */
export const colour = {
  /** What a driver decides by. */
  text: '#333333',
  /** What a value is; what is over. */
  label: '#666666',
  /** What may be missed. */
  hint: '#999999',
  /** What can be pressed, or is chosen. */
  action: '#5086FC',
  /** Someone must still act; take care. */
  waiting: '#ED5400',
  /** Refused, failed, missing; prices. */
  refused: '#E40000',
  done: '#07843A',

  // Grounds.
  page: '#EFF0F3',
  card: '#FFFFFF',
  /** What stands apart in a card. */
  box: '#F6F6F6',
  /** A chosen option. */
  chosen: '#EEF3FF',
  /** A notice, a refused field. */
  warned: '#FFF3EF',
  line: '#E3E3E3',
} as const;

/** Styles to use as they are or to spread: `{...look.text, flex: 1}`. */
export const look = StyleSheet.create({
  /** What the whole page is about. */
  heading: {fontSize: 18, fontWeight: 'bold', color: colour.text},
  /** What a card is about: a route, a plate, a station. */
  name: {fontSize: 16, fontWeight: 'bold', color: colour.text},
  text: {fontSize: 14, color: colour.text},
  label: {fontSize: 14, color: colour.label},
  link: {fontSize: 14, color: colour.action},
  /** How far something is; with the colour that tells it. */
  state: {fontSize: 14, fontWeight: 'bold'},
  hint: {fontSize: 12, color: colour.hint},
  /** The one sum of a card or a bar. */
  amount: {fontSize: 16, fontWeight: 'bold', color: colour.refused},
  /** "*", outside a form row. */
  star: {fontSize: 16, color: colour.refused},
  tag: {
    fontSize: 12,
    color: colour.action,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: colour.chosen,
  },
  /** Text that is only read, a reason. */
  box: {padding: 10, borderRadius: 6, backgroundColor: colour.box},
  /** What comes up from the bottom edge. */
  sheet: {
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: colour.card,
  },
  /** Under a row. */
  line: {borderBottomWidth: 0.5, borderBottomColor: colour.line},
});
