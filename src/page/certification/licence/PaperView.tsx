/*
 * Draws the card of one licence: a head, a description, a row of upload slots, a footer and the
 * reason for a rejection. It keeps no state, so pictures and callbacks reach each slot from the
 * caller. The reasons are joined into one text, and whether that is empty decides on the warning
 * icon, the slots' templates and the block at the bottom.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {
  UIImageSingleFileView,
  type UIImageSingleFileViewProps,
} from '../../widget/picture/UIImageSingleFileView';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

export interface Slot extends UIImageSingleFileViewProps {
  /** Shown in place of the template after a rejection. */
  errorValue?: string;
  /** Under the picture. */
  title?: string;
  /**
   * Falls back to the place in the row. Where slots come and go, set it, or React hands one slot's
   * view to its neighbour.
   */
  key?: string;
}

export interface PaperViewProps {
  /**
   * Without it the whole head is left out, and with it the star, `subTitle` and the samples
   * button.
   */
  title?: string;
  subTitle?: string;
  required?: boolean;
  /** Opens samples; without it there is no button for them. */
  onClickTemplate?: () => void;
  /**
   * A string is looked up as a text and styled; anything else is drawn as it stands.
   */
  description?: ReactNode;
  slots: Slot[];
  footer?: ReactNode;
  /** Why the licence was rejected. */
  rejectReason?: string | string[];
}

/** The pictures of one licence with what is to be said of them. */
export const PaperView = ({
  title,
  subTitle,
  required = true,
  onClickTemplate,
  description,
  slots,
  footer,
  rejectReason = '',
}: PaperViewProps) => {
  // ['Blurred', '', 'Expired'] becomes two lines; '' and [] both give '', which counts as not
  // rejected.
  const reason = [rejectReason].flat().filter(Boolean).join('\n');
  // A rejected slot without `errorValue` keeps its `defaultValue`. Empty texts go through `? … :
  // null`, since `&&` would leave a bare '' inside a View.
  return (
    <View style={styles.card}>
      {title ? (
        <View style={styles.head}>
          {reason ? <UIImage source="base_warning_red" style={styles.icon} /> : null}
          <Text style={styles.title}>
            <Text style={look.name}>{LanguageType.getTxt(title)}</Text>
            {subTitle ? <Text style={look.text}>{LanguageType.getTxt(subTitle)}</Text> : null}
            {required && <Text style={look.star}>*</Text>}
          </Text>
          {onClickTemplate && (
            <UITouchableOpacity accessibilityLabel="示例模板" hitSlop={10} onPress={onClickTemplate}>
              <UIImage source="icon_templte" style={styles.template} />
            </UITouchableOpacity>
          )}
        </View>
      ) : null}
      {typeof description === 'string' ? (
        <Text style={look.label}>{LanguageType.getTxt(description)}</Text>
      ) : (
        description
      )}
      <View style={styles.slots}>
        {slots.map(({key, title: caption, errorValue, defaultValue, ...slot}, place) => (
          <View key={key ?? place} style={styles.slot}>
            <UIImageSingleFileView {...slot} defaultValue={(reason && errorValue) || defaultValue} />
            {caption ? <Text style={look.text}>{caption}</Text> : null}
          </View>
        ))}
      </View>
      {footer}
      {reason ? (
        <View style={styles.refusal}>
          <Text style={styles.tag}>驳回原因</Text>
          <Text style={styles.reason}>{reason}</Text>
        </View>
      ) : null}
    </View>
  );
};

/**
 * In `reason` the colour must follow the spread of `look.text` to override it.
 */
const styles = StyleSheet.create({
  card: {gap: 10, padding: 14, backgroundColor: colour.card},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6},
  icon: {width: 16, height: 16},
  title: {flex: 1},
  template: {width: 66, height: 22},
  slots: {flexDirection: 'row', justifyContent: 'center', gap: 10},
  slot: {alignItems: 'center', gap: 6},
  refusal: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  tag: {
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 12,
    color: colour.card,
    backgroundColor: colour.refused,
  },
  reason: {...look.text, flex: 1, color: colour.refused},
});
