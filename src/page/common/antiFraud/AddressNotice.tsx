import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {Method} from '../../../core/Method';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {TextUtils} from '../../../core/utils/TextUtils';
import {CountdownButton} from '../../widget/form/CountdownButton';
import {UIButton} from '../../widget/UIButton';
import {UIImage} from '../../widget/picture/UIImage';
import {hotline} from '../hotline';
import {AddressChoice} from './AddressChoice';
import {AddressMismatchDialog} from './AddressMismatchDialog';
import {ReqAddRiskDriverOperationHistory, type RespAddress} from './antiFraudRequests';
import {useNoticeTracking} from './useNoticeTracking';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';

/** What the notice says. Words between asterisks are marked. */
export interface AddressNoticeTexts {
  title: string;
  warning: string;
  paragraphs: string[];
  choose: string;
  instruction: string;
  /** The colour of the marked words. */
  mark: string;
  /** For a language that needs more room. */
  small?: boolean;
}

interface AddressNoticeProps {
  orderId?: string;
  selectNode: string;
  texts: AddressNoticeTexts;
  /** Without a list there is nothing to choose. */
  addressList?: RespAddress[];
  /** The driver knows the real address. */
  onClose: () => void;
  /** The user wants to look at the order again, or has chosen a wrong address. */
  onFinish?: () => void;
}

const READING_SECONDS = 5;

/** Warns of fraud and has the driver choose where the order is really unloaded. Only its buttons close it. */
export const AddressNotice = ({
  orderId,
  selectNode,
  texts,
  addressList,
  onClose,
  onFinish,
}: AddressNoticeProps) => {
  const [selected, setSelected] = useState(-1);
  const [mismatch, setMismatch] = useState(false);
  const tracking = useNoticeTracking(selectNode, orderId);

  const isAnswered = useRef(false);
  const answer = (action?: () => void) => {
    // Both buttons tapped in a hurry are both pressed: the driver would go on with an order that he has left.
    if (isAnswered.current) return;
    isAnswered.current = true;
    action?.();
  };

  const confirmAddress = ({addressStr, trueFlag}: RespAddress) => {
    const choice = {orderId, selectState: trueFlag, selectNode, selectAddress: addressStr};
    // The driver need not wait for the record, nor hear when it is lost.
    new ReqAddRiskDriverOperationHistory(choice).request().catch(() => {});
    answer(TextUtils.equals(trueFlag, '1') ? onClose : () => setMismatch(true));
  };

  const confirm = () => {
    if (isAnswered.current) return;
    if (!addressList) {
      answer(onClose);
    } else if (addressList[selected]) {
      confirmAddress(addressList[selected]);
    } else {
      Method.showToast('请选择地址！');
    }
    tracking.confirmPressed();
  };

  return (
    <>
      <ModalFrame>
        <View style={styles.card}>
          <UIImage resizeMode="stretch" source="icon_pick_anti_draud_top2" style={styles.ground} />
          <ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
            <Text accessibilityRole="header" style={[styles.title, texts.small && styles.smallTitle]}>
              {texts.title}
            </Text>
            <MarkedText
              markStyle={styles.blue}
              style={styles.service}
              text={`栖木衡远官方客服*${hotline.customerService}*`}
            />
            <Text style={styles.warning}>{texts.warning}</Text>
            {texts.paragraphs.map(paragraph => (
              <MarkedText
                key={paragraph}
                markStyle={[styles.marked, {color: texts.mark}]}
                style={[styles.paragraph, texts.small && styles.smallParagraph]}
                text={paragraph}
              />
            ))}
            {addressList && (
              <AddressChoice
                addressList={addressList}
                instruction={texts.instruction}
                selected={selected}
                title={texts.choose}
                onSelect={position => {
                  setSelected(position);
                  tracking.addressPressed(position);
                }}
              />
            )}
          </ScrollView>
          <View style={styles.buttons}>
            <UIButton
              outlined
              fontSize={12}
              height={40}
              text="返回我再看看地址"
              width={110}
              onPress={() => {
                answer(onFinish);
                tracking.backPressed();
              }}
            />
            <CountdownButton
              height={40}
              seconds={READING_SECONDS}
              style={styles.confirm}
              subFontSize={9}
              subText="如未按此运输，责任由我承担"
              text="同意我已确认该地址"
              onPress={confirm}
            />
          </View>
        </View>
      </ModalFrame>
      {mismatch && <AddressMismatchDialog onFinish={onFinish} />}
    </>
  );
};

const WIDTH = 310;

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    // On a small phone the text scrolls: the buttons must stay within reach.
    maxHeight: gScreen_height * 0.85,
    borderRadius: 10,
    backgroundColor: colour.card,
    overflow: 'hidden',
  },
  ground: {position: 'absolute', top: 0, width: WIDTH, height: 315},
  scroll: {flexGrow: 0},
  content: {padding: 15, paddingBottom: 5},
  title: {fontSize: 19, fontWeight: 'bold', color: colour.text, textAlign: 'center'},
  smallTitle: {fontSize: 16},
  service: {...look.hint, marginTop: 5, textAlign: 'center'},
  blue: {color: colour.action},
  // Also in Uyghur, since the addresses beneath are Chinese.
  warning: {
    marginTop: 12,
    fontSize: 13,
    fontWeight: 'bold',
    color: colour.action,
    textAlign: 'left',
  },
  paragraph: {marginTop: 6, fontSize: 13, lineHeight: 19, color: colour.text, textAlign: 'left'},
  smallParagraph: {fontSize: 11, lineHeight: 17},
  marked: {fontWeight: 'bold'},
  buttons: {flexDirection: 'row', gap: 8, padding: 10},
  confirm: {flex: 1},
});
