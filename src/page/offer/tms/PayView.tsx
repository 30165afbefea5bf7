/*
 * Lists the ways to pay and reports the one the user taps. The choice is not kept here: it comes
 * in as a property and goes out through onChoose. A table leads from a channel's payType to the
 * component for its row, and these components share one layout, to which they add a mark, a note
 * or a reason to be disabled. The account row asks for its balance itself, so that request is made
 * only where such a channel is offered.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {amount} from '../../../core/utils/NumUtil';
import {ReqGetPassportAccount} from '../../common/account/accountRequests';
import {CheckMark} from '../../widget/CheckMark';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIImage} from '../../widget/picture/UIImage';
import {UILabel} from '../../widget/UILabel';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {PaymentType} from './payRequests';

interface PayViewProps {
  channels?: PaymentType[];
  chosen?: PaymentType;
  onChoose: (channel: PaymentType) => void;
}

/** The ways to pay. */
export const PayView = ({channels = [], chosen, onChoose}: PayViewProps) => (
  <>
    <UILabel style={styles.label} title="选择支付方式" />
    <View style={styles.list}>
      {channels.map(channel => {
        // A payType without an entry, such as '2', gives undefined, and the channel is left out of
        // the list.
        const Row = rows[channel.payType];
        const choose = () => onChoose(channel);
        // Compared by payType and not by identity, since a new answer brings new objects for the
        // same channels.
        const isChosen = chosen?.payType === channel.payType;
        return Row ? (
          <Row key={channel.payType} channel={channel} isChosen={isChosen} onChoose={choose} />
        ) : null;
      })}
    </View>
  </>
);

interface ChannelProps {
  channel: PaymentType;
  isChosen: boolean;
  onChoose: () => void;
}

interface ChannelRowProps extends ChannelProps {
  /** A character in place of a logo. */
  mark: string;
  tag?: string;
  /**
   * Names the row in the tracking event. A row without it sends none.
   */
  tableId?: string;
  disabled?: boolean;
  /** Under the name. */
  children?: ReactNode;
}

/**
 * The children stand outside the touchable part, so a tap on the note under the WeChat row opens
 * the help without choosing the channel.
 */
const ChannelRow = ({
  channel,
  isChosen,
  onChoose,
  mark,
  tag,
  tableId,
  disabled = false,
  children,
}: ChannelRowProps) => {
  const choose = () => {
    onChoose();
    if (tableId) onEvent({pageId: 'qdqry', tableId});
  };
  return (
    <View style={look.line}>
      <UITouchableOpacity
        accessibilityRole="radio"
        accessibilityState={{checked: isChosen, disabled}}
        disabled={disabled}
        style={styles.row}
        onPress={choose}
      >
        <Text style={styles.mark}>{mark}</Text>
        <Text style={[look.text, disabled && {color: colour.hint}]}>{channel.payTypeName}</Text>
        {tag && <Text style={[look.tag, styles.tag]}>{tag}</Text>}
        <View style={styles.room} />
        <CheckMark checked={isChosen} />
      </UITouchableOpacity>
      {children}
    </View>
  );
};

const PayTypeWXView = (props: ChannelProps) => {
  const explain = () => Method.openWebNoTitle(webPage('h5_inner', 'commonOperate'));
  return (
    <ChannelRow mark="微" tableId="qdqry_wx" {...props}>
      <UITouchableOpacity accessibilityRole="link" style={styles.note} onPress={explain}>
        <Text style={look.hint}>
          当前支付方式需要微信悬浮窗权限，请先完成授权，如已开启，请忽略{'  '}
          <UIImage source="quarro_home_question_mark" style={styles.help} />{' '}
          <Text style={{color: colour.action}}>如何开启</Text>
        </Text>
      </UITouchableOpacity>
    </ChannelRow>
  );
};

const PayTypeUniView = (props: ChannelProps) => <ChannelRow mark="银" {...props} />;
const PayTypeABCView = (props: ChannelProps) => (
  <ChannelRow mark="农" tableId="qdqry_nzy" tag="推荐" {...props} />
);

const PayTypeAccountView = (props: ChannelProps) => {
  const account = useAnswer(new ReqGetPassportAccount({channelType: undefined}));
  // Counts as '0' until the answer is there, which keeps the row disabled until a balance above
  // zero is known.
  const balance = account?.bookInfo?.depositMoney ?? '0';
  return (
    <ChannelRow disabled={amount(balance) <= 0} mark="包" {...props}>
      <Text style={[look.hint, styles.note]}>(可用余额: ￥{balance})</Text>
    </ChannelRow>
  );
};

/**
 * Stands below the components because it reads them while the module loads. PayView above may use
 * it all the same, as it looks in only when it draws. The type admits undefined so that a lookup
 * has to be checked.
 */
const rows: Record<string, ((props: ChannelProps) => ReactNode) | undefined> = {
  '1': PayTypeWXView,
  '3': PayTypeUniView,
  '4': PayTypeAccountView,
  '5': PayTypeABCView,
};

/**
 * Serves as width, height and line height, which centres the character in its square. It also
 * aligns the notes: 14 of padding, 26 of mark and 10 of gap make the 50 at which the name begins,
 * the same as 24 + MARK.
 */
const MARK = 26;

const styles = StyleSheet.create({
  label: {paddingHorizontal: 14},
  list: {backgroundColor: colour.card},
  row: {minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14},
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colour.chosen,
    color: colour.action,
    fontSize: 14,
    lineHeight: MARK,
    textAlign: 'center',
  },
  tag: {paddingHorizontal: 4},
  room: {flex: 1},
  help: {width: 12, height: 12},
  note: {paddingLeft: 24 + MARK, paddingRight: 14, paddingBottom: 10},
});
