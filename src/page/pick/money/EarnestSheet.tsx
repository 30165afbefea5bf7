import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {type Action, ButtonRow} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {UIPopup} from '../../widget/UIPopup';
import type {EBondMoney} from './EBondMoney';

interface EarnestSheetProps {
  title: string;
  /** In orange, under the text. */
  notes: (string | false | undefined)[];
  actions: Action[];
  onClose: () => void;
  children: ReactNode;
}

/** The frame of both dialogs on earnest money. */
export const EarnestSheet = ({title, notes, actions, onClose, children}: EarnestSheetProps) => (
  <UIPopup title={title} onClose={onClose}>
    <View style={styles.content}>
      {children}
      {notes.map(note => (note ? <Note key={note} text={note} /> : null))}
    </View>
    <ButtonRow actions={actions} />
  </UIPopup>
);

const Note = ({text}: {text: string}) => <Text style={[look.text, styles.note]}>{text}</Text>;

/** What else the user should know, numbered on from the first sentence. `stop` ends the last of them. */
export const notesOn = (due: EBondMoney, stop = '') => {
  const hasPolicy = due.policyFlag === '1';
  return [
    hasPolicy && '2.此运单已购买货物保障服务，如因你的责任导致运单违约，需您承担部分费用，请确认！',
    termNote(due, hasPolicy ? '3' : '2', stop),
  ];
};

/** When the freight will be paid. */
const termNote = ({isCycle, cycle}: EBondMoney, number: string, stop: string) => {
  if (isCycle === '2') return `${number}.该运单货主将在卸货后${cycle}日内支付运费，请您再次确认是否摘单。`;
  return isCycle === '1' && cycle && `${number}.此运单预计卸货完成后${cycle}天内结款${stop}`;
};

const styles = StyleSheet.create({
  content: {gap: 10, paddingHorizontal: 14, paddingVertical: 8},
  note: {color: colour.waiting, lineHeight: 20},
});
