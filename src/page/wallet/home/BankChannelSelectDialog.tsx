/*
 * Shows the given bank channels in a popup and hands the tapped one to the caller. The dialog
 * keeps no state of its own: the caller passes the list and the chosen code. A tap does no more
 * than call `onSelect`, so closing the popup and moving the mark are up to the caller.
 */
import {ScrollView, StyleSheet, Text} from 'react-native';
import {TextUtils} from '../../../core/utils/TextUtils';
import {CheckMark} from '../../widget/CheckMark';
import {look} from '../../widget/look';
import {UIPopup} from '../../widget/UIPopup';
import {BankRow} from '../cards/BankRow';
import type {BankChannel} from './walletRequests';

interface BankChannelSelectDialogProps {
  /**
   * The default covers undefined, not null. An empty list gives the line 暂无银行渠道 instead of rows.
   */
  data?: BankChannel[];
  selectedChannelCode?: string;
  onClose: () => void;
  onSelect?: (channel: BankChannel) => void;
}

/** The banks that can keep a supervision account. No screen offers the choice yet: the service names the bank. */
export const BankChannelSelectDialog = ({
  data = [],
  selectedChannelCode,
  onClose,
  onSelect,
}: BankChannelSelectDialogProps) => (
  <UIPopup disableScrollView title="请选择监管合作银行" onClose={onClose}>
    <ScrollView style={styles.list}>
      {data.map(channel => {
        const {channelCode, channelName = '', logo} = channel;
        // One result feeds both the row and its check mark, so the two cannot disagree.
        const isChosen = TextUtils.equals(channelCode, selectedChannelCode);
        return (
          <BankRow
            key={channelCode}
            isChosen={isChosen}
            logo={logo}
            mark={<CheckMark checked={isChosen} />}
            text={channelName}
            onPress={() => onSelect?.(channel)}
          />
        );
      })}
    </ScrollView>
    {!data.length && <Text style={styles.empty}>暂无银行渠道</Text>}
  </UIPopup>
);

const styles = StyleSheet.create({
  list: {flexGrow: 0, maxHeight: 400, paddingHorizontal: 14},
  empty: {...look.label, padding: 30, textAlign: 'center'},
});
