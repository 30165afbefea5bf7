/*
 * Shows one part of the certification as a card with a picture, its words and, depending on the
 * status, a stamp and a button. The status is looked up in two tables, one for the button and one
 * for the stamp, and a lock overrides the button. A press hands the parent the action that belongs
 * to the status, so the parent decides where it leads.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../../core/language/LanguageType';
import {CardButton} from '../../../widget/Card';
import {colour, look} from '../../../widget/look';
import {UIImage} from '../../../widget/picture/UIImage';

/** What the driver can do with one part of his certification. */
export const stepActions = {complete: 0, modify: 1, uploadAgain: 2} as const;
/**
 * The union 0 | 1 | 2, derived from the values above, so an action added there widens it.
 */
export type StepAction = (typeof stepActions)[keyof typeof stepActions];

interface StepCardProps {
  /** Above the card. */
  heading?: string;
  /** Beside the heading. */
  help?: ReactNode;
  /**
   * Goes through LanguageType, whereas the subtitle is shown as given.
   */
  title: string;
  subtitle: string;
  /** "1" passed, "2" rejected, "4" uploaded. */
  status?: string;
  /** False: a rejected part bears no stamp. */
  hasRejectedStamp?: boolean;
  /** The parts before it are not there yet. */
  isLocked?: boolean;
  warning?: ReactNode;
  onPress: (action: StepAction) => void;
}

/**
 * The entry for '1' matters although it is undefined: StepCard asks whether the key exists, and
 * without it a passed part would get the button "去完成".
 */
const actions: Record<string, {text: string; action: StepAction} | undefined> = {
  '1': undefined,
  '2': {text: '重新上传', action: stepActions.uploadAgain},
  '4': {text: '去修改', action: stepActions.modify},
};

const stamps: Record<string, string> = {
  '1': 'certification_carrier_pass',
  '2': 'certification_carrier_no_pass',
};

/** One part of a driver's certification. */
export const StepCard = ({
  heading,
  help,
  title,
  subtitle,
  status = '',
  hasRejectedStamp = true,
  isLocked = false,
  warning,
  onPress,
}: StepCardProps) => {
  // A status outside the table, such as '' or '3', gives "去完成". A locked part gets that text
  // whatever its status, but can't be pressed: '4' shows "去修改" when open and a disabled "去完成" when
  // locked.
  const next =
    status in actions && !isLocked ? actions[status] : {text: '去完成', action: stepActions.complete};
  // '4' has no entry and so no stamp. A rejected part whose stamp is suppressed still keeps the
  // rejected background.
  const stamp = status === '2' && !hasRejectedStamp ? undefined : stamps[status];
  return (
    <View style={styles.step}>
      {heading && (
        <View style={styles.heading}>
          <Text style={look.name}>
            {heading}
            <Text style={look.hint}> (必填)</Text>
          </Text>
          {help}
        </View>
      )}
      <View style={[styles.card, status === '2' && styles.rejected]}>
        <UIImage source="com_certification_id_card_v1" style={styles.icon} />
        <View style={styles.words}>
          <Text style={look.name}>{LanguageType.getTxt(title)}</Text>
          <Text style={look.label}>{subtitle}</Text>
          {warning}
        </View>
        {stamp && <UIImage source={stamp} style={styles.stamp} />}
        {next && (
          <CardButton
            enabled={!isLocked}
            outlined={next.action !== stepActions.complete}
            text={LanguageType.getTxt(next.text)}
            onPress={() => onPress(next.action)}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  step: {gap: 8, marginHorizontal: 10, marginTop: 14},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  card: {
    minHeight: 84,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colour.line,
    backgroundColor: colour.card,
  },
  rejected: {backgroundColor: colour.warned},
  icon: {width: 36, height: 36},
  words: {flex: 1, gap: 4},
  stamp: {width: 44, height: 44},
});
