/*
 * Shows the fixed warnings that need no choice of an address. One countdown drives the lock of the
 * button, its picture and the clock beneath it. The component does not hide itself: `DueNotice`
 * passes an `onClose` that takes it away and lets the user go on.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {useCountdown} from '../../widget/form/useCountdown';
import {hotline} from '../hotline';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';

/**
 * Each text becomes a section under the same heading and is also its key, so no two may be equal.
 * Asterisks enclose the marked words and must stay paired.
 */
const warnings = [
  '栖木衡远平台货物信息是*唯一真实有效*，请您交易后运输*必须以平台APP上的卸货地信息为准*，不要轻信在其他渠道获取的运输信息，承诺给您高额运费为疑似诈骗，请及时与平台确认，*谨防货物被骗*。',
  `运输过程中，*如您被告知变更目的地且未在平台APP收到变更申请*，请及时联系平台客服*${hotline.customerService}*核实确认。`,
  '*谨防诈骗分子冒充货主或收货人进行诈骗，摘单后必须以平台APP上的卸货地为准，若承运人未按平台APP指定地址卸货，造成货物丢失，承运人将按照货值全价赔偿。*，您可能多拿了一些诈骗分子的运费，但会因此承担此车货物的全部损失。运输过程中*不允许异常停留、偏离目的地路线，*特殊情况需与*平台报备。*',
];

/**
 * At most 9: the clock puts a fixed "0" before a single digit, so 10 would read "010".
 */
const CLOCK_SECONDS = 5;

/** Warns of fraud. Only its button closes it, once the driver has had the time to read. */
export const AntiDraudDialogOld = ({onClose}: {onClose: () => void}) => {
  // The button opens a second after the clock has run out.
  const {left} = useCountdown(CLOCK_SECONDS + 1);
  // With `left` at 6 the clock reads "05", at 2 it reads "01". At 1 the clock is gone while the
  // button stays shut, and at 0 the button opens and changes its picture. The label of the button
  // is needed because its words are only in that picture.
  return (
    <ModalFrame>
      <View style={styles.notice}>
        <UIImageBackGround resizeMode="stretch" source="icon_pick_anti_draud_top" style={styles.top}>
          <Text accessibilityRole="header" style={styles.title}>
            防诈骗提示
          </Text>
        </UIImageBackGround>
        <View style={styles.card}>
          <ScrollView style={styles.scroll}>
            {warnings.map(warning => (
              <View key={warning} style={styles.section}>
                <View style={styles.heading}>
                  <View style={styles.dot} />
                  <Text style={styles.headingText}>谨防诈骗</Text>
                </View>
                <MarkedText markStyle={styles.marked} style={styles.text} text={warning} />
              </View>
            ))}
          </ScrollView>
          <UITouchableOpacity
            accessibilityLabel="我已知晓"
            disabled={left > 0}
            style={styles.accept}
            onPress={onClose}
          >
            <UIImage
              source={left ? 'icon_pick_anti_draud_no' : 'icon_pick_anti_draud_ok'}
              style={styles.acceptPicture}
            />
          </UITouchableOpacity>
          {left > 1 && (
            <View style={styles.clock}>
              <Text style={styles.digits}>00</Text>
              <Text>:</Text>
              <Text style={styles.digits}>0{left - 1}</Text>
            </View>
          )}
        </View>
      </View>
    </ModalFrame>
  );
};

/**
 * Shared by the frame and the picture on top, which must be equally wide to line up with the card.
 */
const WIDTH = 300;

/**
 * `flexShrink` on the card is what makes the height limit work: React Native does not shrink views
 * by default, so a long text would push the button out of the frame instead of scrolling. The
 * negative margin draws the card 15 over the lower edge of the picture, so its round corners lie
 * on it; the title, 35 above that edge, stays 20 clear of the card.
 */
const styles = StyleSheet.create({
  // On a small phone the text scrolls: the button must stay within reach.
  notice: {width: WIDTH, maxHeight: gScreen_height * 0.9},
  top: {width: WIDTH, height: 121.5, borderTopLeftRadius: 10, borderTopRightRadius: 10},
  title: {position: 'absolute', left: 20, bottom: 35, ...look.heading},
  card: {
    flexShrink: 1,
    marginTop: -15,
    paddingVertical: 15,
    borderRadius: 10,
    backgroundColor: colour.card,
  },
  scroll: {flexGrow: 0, paddingHorizontal: 16},
  section: {marginBottom: 10},
  heading: {flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4},
  headingText: {fontSize: 15, fontWeight: 'bold', color: colour.text},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: colour.action},
  text: {...look.text, lineHeight: 20},
  marked: {fontWeight: 'bold', color: '#FF852E'},
  accept: {marginTop: 5, alignSelf: 'center'},
  acceptPicture: {width: 268, height: 39},
  clock: {flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 4, marginTop: 8},
  digits: {
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: colour.page,
    ...look.hint,
  },
});
