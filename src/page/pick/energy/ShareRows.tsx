/*
 * Lets the user set the size of an energy share, either as a ratio picked from a sheet or as an
 * amount typed into a field. The share itself belongs to the caller: each edit goes up through
 * onChange as a partial change, and the new values come back as props. Only whether the sheet is
 * open is kept here. The caller decides what an edit means beyond its values, for example that it
 * also takes the share.
 */
import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import type {TrackingParams} from '../../../core/tracking/PageParamStore';
import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {EOilInfo} from './EOilInfo';
import {percentsFor, type Share, type ShareOffer} from './shareOffer';

interface ShareRowsProps {
  info: EOilInfo;
  share: ShareOffer;
  onChange: (change: Partial<Share>) => void;
  /** The ratio was agreed beforehand, and stays. */
  isAgreed?: boolean;
  /** Stands before the ratio. */
  hint?: ReactNode;
  /** Names the choice between a ratio and an amount. */
  hasCaption?: boolean;
  isMissing?: boolean;
  /** Records the use of an element. */
  track?: (element: 'abldhyp' | 'agdeddhyp' | 'dhypbl' | 'dhypblxz', more?: TrackingParams) => void;
}

const TEST = {abtest: 1, abtitle: 1002};

const names = {gas: '气品', oil: '油品'};

/** How much of the freight is paid as oil or gas: a ratio, or an amount. */
export const ShareRows = ({
  info,
  share,
  onChange,
  isAgreed = false,
  hint,
  hasCaption = false,
  isMissing = false,
  track,
}: ShareRowsProps) => {
  // The flags in opens decide what the user may touch: mode shows the two buttons, ratio allows
  // the sheet, and amount makes the field editable.
  const {kind, state, mode, ratio, amount, opens} = share;
  const [isChoosing, setChoosing] = useState(false);
  const name = names[kind];
  // The list can be for another kind than the share has now. The title of the sheet and takeRatio
  // therefore go by listed, not by kind.
  const {kind: listed, percents} = percentsFor(info, kind);

  // The use is recorded first, so a tap that changes nothing is counted as well.
  const choose = (next: 'ratio' | 'amount') => {
    if (next === 'ratio') track?.('abldhyp', {...TEST, text: ratio && `${ratio}%`});
    else track?.('agdeddhyp', TEST);
    // The buttons only choose how the user takes a share that he has ticked.
    if (mode === next || state === 'offered') return;
    // The default goes in only when the mode changes to an amount and none is there: with a
    // default of 500 an empty field gets 500, while 300 is kept. A field cleared in this mode
    // stays empty, since a tap on the chosen button has returned above.
    const isFirst = next === 'amount' && !amount && !info.force();
    onChange({mode: next, ...(isFirst && {amount: info.defaultOilCardMoneyStr})});
  };
  // Without percentages the tap is still recorded, but no empty sheet opens.
  const openRatios = () => {
    track?.('dhypbl', TEST);
    setChoosing(percents.length > 0);
  };
  // Kind and ratio go up in one change, so a ratio never stands with the kind of another list. The
  // sheet is not closed here; that happens through its onClose.
  const takeRatio = (value: string) => {
    onChange({kind: listed, mode: 'ratio', ratio: value});
    track?.('dhypblxz');
  };

  // A ratio agreed beforehand stays locked even if the terms would open it. The row then has
  // neither a press handler nor an icon.
  const mayChoose = opens.ratio && !isAgreed;
  return (
    <>
      {opens.mode && hasCaption && (
        <View style={styles.caption}>
          <UIImage source="icon_shuidi" style={styles.drop} />
          <Text style={look.text}>{LanguageType.getTxt('选择兑换方式')}</Text>
        </View>
      )}
      {opens.mode && (
        <View style={styles.modes}>
          <Mode
            isChosen={mode === 'ratio'}
            text={LanguageType.getTxt(`按比例兑换${name}`)}
            onPress={() => choose('ratio')}
          />
          <Mode
            isChosen={mode === 'amount'}
            text={LanguageType.getTxt(`按固定额度兑换${name}`)}
            onPress={() => choose('amount')}
          />
        </View>
      )}
      {mode === 'amount' ? (
        <FormRow
          error={isMissing}
          errorText={`请输入${name}金额`}
          label={LanguageType.getTxt(`兑换${name}金额`)}
        >
          <Text style={look.text}>¥ </Text>
          <FormInput
            // The press refuses an amount with decimals. If the field dropped the point, 12.5 would become 125.
            number={{decimals: 2}}
            editable={opens.amount}
            placeholder="金额不能超过不含税价40%"
            value={amount}
            onChangeText={text => onChange({amount: text})}
          />
        </FormRow>
      ) : (
        <FormRow
          error={isMissing}
          label={LanguageType.getTxt(`兑换${name}比例`)}
          onPress={mayChoose ? openRatios : undefined}
        >
          {hint}
          <FormValue icon={mayChoose ? undefined : null} value={ratio && `${ratio}%`} />
        </FormRow>
      )}
      {isChoosing && (
        <ChoiceSheet
          centered
          chosen={ratio}
          options={percents.map(value => ({label: `${value}%`, value}))}
          title={`选择${names[listed]}比例`}
          onChoose={takeRatio}
          onClose={() => setChoosing(false)}
        />
      )}
    </>
  );
};

interface ModeProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Keeps no state of its own: isChosen comes from the mode of the share, so a tap that the parent
 * ignores leaves the button as it was.
 */
const Mode = ({text, isChosen, onPress}: ModeProps) => (
  <UITouchableOpacity
    accessibilityRole="radio"
    accessibilityState={{checked: isChosen}}
    style={[styles.mode, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <Text style={[look.text, styles.modeText, isChosen && styles.chosenText]}>{text}</Text>
  </UITouchableOpacity>
);

/**
 * The chosen styles are put last in the style arrays, where a later entry wins, so they replace
 * the colours of mode and modeText.
 */
const styles = StyleSheet.create({
  caption: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 14, paddingVertical: 6},
  drop: {width: 16, height: 16},
  modes: {flexDirection: 'row', gap: 10, paddingHorizontal: 14, paddingTop: 4, backgroundColor: colour.card},
  mode: {
    flex: 1,
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: colour.box,
  },
  chosen: {backgroundColor: colour.chosen},
  modeText: {textAlign: 'center', color: colour.label},
  chosenText: {color: colour.action},
});
