/*
 * Draws the two controls for paying freight in advance: the cards on which a way is picked, and
 * the rows that split the advance between energy and cash. The choice itself lives with the
 * caller. It can start from defaultWay, comes back in as selectedType and oilRatio, and changes
 * only through the callbacks. The one state kept here serves the help dialog and the ratio wheel.
 * The type of a way decides which rows appear: '1' is cash, '2' is energy, '3' is both.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {type Wheel, WheelPicker} from '../../../core/wheel/WheelPicker';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {HelpMark} from '../../widget/HelpMark';
import {colour, look} from '../../widget/look';
import {UIDialog} from '../../widget/page/UIDialog';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {AdvanceInfoRsp, EAdvanceType} from './AdvanceInfoRsp';
import type {feesOf, FeeText} from './fees';

/** The way that is chosen at first; undefined where the user cannot choose. */
export const defaultWay = ({advanceType, advanceWay: ways}: AdvanceInfoRsp): EAdvanceType | undefined => {
  // If several ways carry the flag, the last one wins: flags '0', '1', '1' give the third way.
  // Without a flag the result is undefined and the next line decides.
  const marked = ways.filter(({defaultAdvanceWayFlag}) => defaultAdvanceWayFlag === '1').at(-1);
  // An unmarked list falls back to its first way only if advanceType is '2' or there is a single
  // way. Two unmarked ways under another advanceType give undefined, so nothing is selected at
  // first. An empty list gives undefined as well.
  return marked ?? (advanceType === '2' || ways.length === 1 ? ways[0] : undefined);
};

/**
 * Object keys are strings, so the flag matches whether it arrives as 3 or '3'. Other values, a
 * missing flag included, fall back to '油品'.
 */
const energyOf = ({dlOilCardRealTypeFlag}: AdvanceInfoRsp) =>
  ({3: '电费', 4: '新能源'})[dlOilCardRealTypeFlag] ?? '油品';

interface ShipmentsSelectAdvanceWayViewProps {
  advanceInfo: AdvanceInfoRsp;
  fees: ReturnType<typeof feesOf>;
  /**
   * The type of the chosen way, not the way itself. While it is undefined, no card is drawn as
   * selected.
   */
  selectedType?: string;
  onSelectAdvanceWay: (way: EAdvanceType) => void;
}

/** In which way the freight is paid in advance. */
export const ShipmentsSelectAdvanceWayView = ({
  advanceInfo,
  fees: {cash, both, badge},
  selectedType,
  onSelectAdvanceWay,
}: ShipmentsSelectAdvanceWayViewProps) => {
  const {advanceWay: ways, oilOnPrePolicyId, activityInfo, activityShowFlag} = advanceInfo;
  const energy = energyOf(advanceInfo);
  // True from three ways upwards. With one or two ways the '优惠' badge that depends on this is not
  // shown.
  const isSeveral = ways.length > 2;
  const cheaper = LanguageType.getTxt('优惠');
  // Undefined keeps the activity label off the cards, even if activityInfo has a name.
  const activity = activityShowFlag === '1' ? activityInfo?.activityName : undefined;
  // Decides which card may carry '优惠': the energy card if there is one, otherwise the mixed card.
  const hasEnergyWay = ways.some(({type}) => type === '2');

  // The order of this list is the order on screen, whatever order the ways arrive in. The energy
  // entry has no fee, so its card says '免服务费'. Its coupon badge takes precedence over '优惠', and on
  // the mixed card the badge from the fees does. With a flag of 4 the titles become '新能源预付' and
  // '新能源+现金预付'.
  const items = [
    {type: '1', title: '现金预付', fee: cash, badge, activity},
    {
      type: '2',
      title: `${energy}预付`,
      badge: oilOnPrePolicyId ? '赠油气券' : isSeveral && cheaper,
    },
    {
      type: '3',
      title: `${energy}+现金预付`,
      fee: both,
      badge: badge || (isSeveral && !hasEnergyWay && cheaper),
      activity,
    },
  ];
  return (
    <View style={styles.ways}>
      {items.map(({type, ...item}) => {
        // An entry without a matching way gives undefined and draws nothing. If a type occurs
        // twice, the last one is used, as in defaultWay. The callback receives this whole way, so
        // the caller needs no lookup by type.
        const way = ways.filter(each => each.type === type).at(-1);
        return (
          way && (
            <SelectAdvanceWayItem
              key={type}
              selected={type === selectedType}
              onPress={() => onSelectAdvanceWay(way)}
              {...item}
            />
          )
        );
      })}
    </View>
  );
};

interface SelectAdvanceWayItemProps {
  title: string;
  /** Without one the way is free. */
  fee?: FeeText;
  /**
   * False comes from conditions such as isSeveral && cheaper and hides the badge, just as an empty
   * text does.
   */
  badge?: string | false;
  activity?: string;
  selected: boolean;
  onPress: () => void;
}

/**
 * With a fee, the card shows the optional caption, the struck-out old amount and the current one,
 * which is coloured only if there is an old amount to compare with.
 */
const SelectAdvanceWayItem = ({
  title,
  fee,
  badge,
  activity,
  selected,
  onPress,
}: SelectAdvanceWayItemProps) => (
  <UITouchableOpacity
    accessibilityRole="radio"
    accessibilityState={{checked: selected}}
    style={[styles.way, selected && styles.selected]}
    onPress={onPress}
  >
    <View style={styles.title}>
      <Text style={[look.name, selected && styles.action]}>{LanguageType.getTxt(title)}</Text>
      {badge ? <Text style={styles.badge}>{badge}</Text> : null}
      {activity ? <Text style={styles.badge}>{activity}</Text> : null}
    </View>
    {fee ? (
      <>
        {fee.caption ? <Text style={look.hint}>{fee.caption}</Text> : null}
        <Text style={look.label}>
          {LanguageType.getTxt('服务费预估金额')}
          {fee.old && <Text style={styles.old}>{fee.old}</Text>}
          <Text style={fee.old && styles.now}>{fee.now}</Text>
        </Text>
      </>
    ) : (
      <Text style={styles.now}>{LanguageType.getTxt('免服务费')}</Text>
    )}
    {selected && <UIImage source="icon_select" style={styles.mark} />}
  </UITouchableOpacity>
);

interface ShowPlayOilMoneyRadioProps {
  advanceInfo: AdvanceInfoRsp;
  advanceWay: EAdvanceType;
  oilRatio: number;
  onSelectRatio: (ratio: number) => void;
}

/** How much of the freight is paid in advance as energy, and how much in cash. */
export const ShowPlayOilMoneyRadio = ({
  advanceInfo: {advanceRatio, advanceOilRatioList, fixedAmountFlag},
  advanceWay: {type},
  oilRatio,
  onSelectRatio,
}: ShowPlayOilMoneyRadioProps) => {
  const [isExplained, setExplained] = useState(false);
  // The last wheel that was asked for. Every press builds a new object, so the effect below runs
  // again even if the title, columns and selection are unchanged.
  const [wheel, setWheel] = useState<Wheel>();
  useEffect(() => wheel && WheelPicker.show(wheel), [wheel]);

  // The cash way counts as 0 whatever oilRatio says, which leaves the full advance to the cash
  // row. With advanceRatio '80' and oilRatio 30, a mixed way shows 30% energy and 50% cash, and
  // the cash way shows 80%. An advanceRatio that is not a number counts as 0.
  const energy = type === '1' ? 0 : oilRatio;
  // With a single ratio there is nothing to pick: the row gets no press handler and the value no
  // icon.
  const hasChoice = advanceOilRatioList.length > 1;
  // The wheel works with texts, so the ratios and the current value are both turned into strings
  // the same way; otherwise the selected entry could not match one in the column.
  const choose = () =>
    setWheel({
      title: '请选择比例',
      columns: [advanceOilRatioList.map(String)],
      selected: [String(energy)],
      // Turns the picked text back into a number, since oilRatio is one.
      onConfirm: ([ratio]) => onSelectRatio(Number(ratio)),
    });
  // Type '1' leaves out the energy row and type '2' the cash row. A fixedAmountFlag of '1' hides
  // the cash row for the other types too.
  return (
    <>
      {type !== '1' && (
        <FormRow
          icon="icon_pre"
          label={LanguageType.getTxt('申请油/气比例 （预计）')}
          onPress={hasChoice ? choose : undefined}
        >
          <HelpMark about="油/气比例" onPress={() => setExplained(true)} />
          <FormValue icon={hasChoice ? undefined : null} value={`${energy}%`} />
        </FormRow>
      )}
      {type !== '2' && fixedAmountFlag !== '1' && (
        <FormRow icon="icon_pre" label={LanguageType.getTxt('现金比例（预计）')}>
          <FormValue icon={null} value={`${(Number(advanceRatio) || 0) - energy}%`} />
        </FormRow>
      )}
      {isExplained && <OilToastDialog onClose={() => setExplained(false)} />}
    </>
  );
};

/** Where the part that is paid as energy can be spent. */
const OilToastDialog = ({onClose}: {onClose: () => void}) => (
  <UIDialog
    dismiss={onClose}
    model={1}
    msg="此运单部分运费将以油品 / 气品金额结算，请关注您的衡远油卡账户余额，点击APP首页“优惠加油”模块选择油气站进行加油/气消费。"
    okTxt="我知道了"
    rightOnClick={onClose}
    title="提示"
  />
);

/**
 * The mark is placed absolutely, 24 wide, in the top right corner. The title row keeps 24 free on
 * its right so that badges wrap before they run under it.
 */
const styles = StyleSheet.create({
  ways: {gap: 8, padding: 14, backgroundColor: colour.card},
  way: {gap: 4, padding: 12, borderWidth: 1, borderRadius: 6, borderColor: colour.line},
  selected: {borderColor: colour.action, backgroundColor: colour.chosen},
  title: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, paddingRight: 24},
  action: {color: colour.action},
  badge: {...look.tag, color: colour.refused, backgroundColor: colour.warned},
  old: {textDecorationLine: 'line-through', color: colour.hint},
  now: {...look.text, color: colour.waiting},
  mark: {position: 'absolute', top: 0, right: 0, width: 24, height: 24},
});
