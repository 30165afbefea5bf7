import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {type Action, ButtonRow} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {UICustomViewsDialog} from '../../widget/page/UICustomViewsDialog';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

interface TipCardProps {
  title: string;
  /** For the back key, a tap beside the card and the cross. */
  onClose: () => void;
  hasCross?: boolean;
  actions: Action[];
  children?: ReactNode;
}

/** What the driver should read before he goes on, with more than a message. */
export const TipCard = ({title, onClose, hasCross = false, actions, children}: TipCardProps) => (
  <UICustomViewsDialog
    dismiss={onClose}
    views={
      <View style={styles.card}>
        <Text style={[look.heading, styles.title]}>{title}</Text>
        {hasCross && (
          <UITouchableOpacity accessibilityLabel="关闭" style={styles.close} onPress={onClose}>
            <UIImage source="dialog_delete" style={styles.cross} />
          </UITouchableOpacity>
        )}
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
        >
          {children}
        </ScrollView>
        <ButtonRow actions={actions} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  card: {
    width: 300,
    maxHeight: gScreen_height * 0.8,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  title: {padding: 14, textAlign: 'center'},
  close: {position: 'absolute', top: 0, right: 0, padding: 12},
  cross: {width: 18, height: 18},
  scroll: {flexGrow: 0, flexShrink: 1},
  content: {gap: 8, paddingHorizontal: 14, paddingBottom: 6},
});
