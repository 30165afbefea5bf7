/*
 * Shows a safety guide for valuable goods, followed by a question that the driver answers after a
 * countdown. The right answer closes the guide. The wrong one first opens a warning, and
 * confirming that closes the guide as well. ValuableGoodsGuide is the entry: it decides on mount
 * whether the guide opens and holds the open state.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {DialogNewBuilder} from '../../../core/overlay/DialogNewBuilder';
import {http} from '../../../core/http/http';
import {useCountdown} from '../../widget/form/useCountdown';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {Notice} from '../../widget/Notice';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/**
 * The keys are both the letters on screen and the values that submit compares. A further key would
 * show up as an option at once, but submit would treat it like a missing answer until it got a
 * branch of its own.
 */
const answers = {A: '与平台核实后再决定', B: '不与平台核实，按货主的地址直接卸货'};
type Answer = keyof typeof answers;

const consequences = [
  '1. 您将拿不到运费',
  '2. 需全额赔偿货物损失（可能高达百万）',
  '3. 可能被认为诈骗同伙追究刑事责任',
];

const READING_SECONDS = 5;

/** Has the driver of valuable goods read why they are unloaded nowhere but at the platform's address. */
const HighCargoMoneyFlagDilaog = ({onClose}: {onClose: () => void}) => {
  // Counts the seconds left. Until it reaches 0, a prompt to read on stands in place of the
  // question, and the button shows the rest, for example '提交(3秒)'.
  const {left} = useCountdown(READING_SECONDS);
  const [answer, setAnswer] = useState<Answer>();
  // Remembers that submit was pressed without an answer. The '请选择' hint also requires that no
  // answer is set, so it disappears with the first choice and needs no reset.
  const [isAsked, setAsked] = useState(false);

  // During the countdown no option is drawn, so there is no answer yet and a press only sets
  // isAsked. The hint then shows as soon as the question appears. Answer B does not close the
  // guide itself but passes onClose on to the warning.
  const submit = () => {
    if (answer === 'A') onClose();
    else if (answer === 'B') warn(onClose);
    else setAsked(true);
  };

  // The popup's own scrolling is turned off because only the guide text scrolls. The question and
  // the button stay in place below it.
  return (
    <UIPopup disableScrollView title="卸货安全指南" onClose={onClose}>
      <Text style={styles.subtitle}>请滑动阅读并完成答题</Text>
      <ScrollView contentContainerStyle={styles.guide} style={styles.scroll}>
        <UIImage resizeMode="cover" source={http.imagUrl(pictures.fraudGuide)} style={styles.fraud} />
        <Text style={look.heading}>严禁私下更改卸货地</Text>
        <MarkedText
          markStyle={styles.refused}
          style={styles.text}
          text="司机师傅您好！近期“冒充货主诈骗”频发。*任何电话/微信让您去新地址卸货，请谨慎防诈骗！*您的运费结算依据是平台订单地址！"
        />
        <Notice text="若您未在平台地址卸货导致货物丢失" />
        <View style={styles.box}>
          {consequences.map(line => (
            <Text key={line} style={look.text}>
              {line}
            </Text>
          ))}
        </View>
        <Text style={look.heading}>如何拒绝货主私下联系更改卸货地址</Text>
        <Text style={styles.text}>
          很多司机是因为“抹不开面子”或“怕得罪货主”才被骗。要学会怎么用“平台规则”当挡箭牌。
        </Text>
        <UIImage resizeMode="cover" source={http.imagUrl(pictures.refusalGuide)} style={styles.refusal} />
      </ScrollView>
      <View style={styles.question}>
        {left > 0 ? (
          <MarkedText markStyle={styles.action} style={styles.text} text="请*阅读完*后在此处答题" />
        ) : (
          <>
            <Text style={styles.text}>
              货主私下沟通修改卸货地址，为防诈骗，以下哪项能保障自身权益？
              {isAsked && !answer && <Text style={styles.refused}> 请选择</Text>}
            </Text>
            {(Object.keys(answers) as Answer[]).map(letter => (
              <UITouchableOpacity
                key={letter}
                accessibilityRole="radio"
                accessibilityState={{checked: letter === answer}}
                style={[styles.answer, letter === answer && styles.chosen]}
                onPress={() => setAnswer(letter)}
              >
                <Text
                  style={[look.text, letter === answer && styles.white]}
                >{`${letter} ${answers[letter]}`}</Text>
              </UITouchableOpacity>
            ))}
          </>
        )}
        <UIButton text={left ? `提交(${left}秒)` : '提交'} onPress={submit} />
      </View>
    </UIPopup>
  );
};

/** Shows the guide to valuable goods for an order whose record says so ("1"). */
export const ValuableGoodsGuide = ({highCargoMoneyFlag}: {highCargoMoneyFlag?: string}) => {
  // The flag is read as the initial state only, so a later change of the property neither opens
  // nor closes the guide. Once closed, it stays closed until the next mount.
  const [isOpen, setOpen] = useState(highCargoMoneyFlag === '1');
  return isOpen && <HighCargoMoneyFlagDilaog onClose={() => setOpen(false)} />;
};

/**
 * Object.assign returns the builder it has filled in, which is why the calls can be chained to it.
 */
const warn = (onClose: () => void) =>
  Object.assign(new DialogNewBuilder(), {title: '提示', model: 1, cancel: false, rightTxt: '我知道了'})
    .setViews(
      <MarkedText
        markStyle={styles.waiting}
        style={styles.text}
        text="建议通过平台核实后再卸货,*直接按货主口头地址卸货存在诈骗风险。若未在平台更新地址，货物丢失将无法追责或理赔*"
      />,
    )
    .setRightOnClick(dialog => {
      // The warning goes first and the guide under it second, so both are gone after one press.
      dialog.dismiss();
      onClose();
    })
    .show();

/**
 * The scroll style lets the guide shrink, which leaves room for the question on small screens. The
 * chosen style stands after answer in the style array, so its background wins over one from
 * look.box.
 */
const styles = StyleSheet.create({
  subtitle: {...look.label, textAlign: 'center'},
  scroll: {flexShrink: 1},
  guide: {gap: 12, padding: 14},
  fraud: {width: '100%', height: 145},
  refusal: {width: '100%', height: 200},
  text: {...look.text, lineHeight: 20},
  refused: {color: colour.refused},
  waiting: {color: colour.waiting},
  action: {color: colour.action},
  box: {...look.box, gap: 6, backgroundColor: colour.warned},
  question: {gap: 10, paddingHorizontal: 14, paddingTop: 10},
  answer: {minHeight: 40, justifyContent: 'center', ...look.box},
  chosen: {backgroundColor: colour.action},
  white: {color: colour.card},
});
