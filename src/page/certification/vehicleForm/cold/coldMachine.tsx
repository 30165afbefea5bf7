/*
 * Provides the two rows for a refrigerated truck's temperature and brand, shared by the screens
 * that add and correct one. Each row opens a picker and writes the choice into the draft of the
 * page, which later checks it with the list of required fields. The temperatures are fixed here,
 * while the brands are fetched anew at every press. A brand missing from the list can be typed in
 * by hand.
 */
import {useRef, useState} from 'react';
import {StyleSheet, Text, TextInput, View} from 'react-native';
import {Method} from '../../../../core/Method';
import {useOpenKeyboard} from '../../../../core/overlay/useOpenKeyboard';
import {WheelPicker} from '../../../../core/wheel/WheelPicker';
import {ReqQueryDictConfig} from '../../../common/dictConfig';
import {ButtonRow} from '../../../widget/Card';
import {ChoiceGrid} from '../../../widget/form/ChoiceGrid';
import type {AskedField, Draft} from '../../../widget/form/Draft';
import {FormRow, FormValue} from '../../../widget/form/FormRow';
import {colour, look} from '../../../widget/look';
import type {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {isShown, load, quiet} from '../../../widget/page/exchange';
import {UIPopup} from '../../../widget/UIPopup';

/** The cooling of a refrigerated truck. */
export interface ColdMachine {
  /** The lowest temperature of its compartment, such as "-25". */
  temperature: string;
  /**
   * Either a value from the back end's list or text typed by the user.
   */
  brand: string;
}

/**
 * The names in front are those of the draft's fields; the texts at the end ask for what is
 * missing.
 */
export const askedOfMachine: AskedField<ColdMachine>[] = [
  ['temperature', '车厢温度', '请选择车厢温度'],
  ['brand', '冷机品牌', '请选择冷机品牌'],
];

/**
 * Runs from -35℃ to 20℃ in steps of one: place 0 gives -35, place 10 gives -25 and the last place,
 * 55, gives 20.
 */
const temperatures = Array.from({length: 56}, (_entry, place) => `${place - 35}℃`);
/**
 * Compared with the labels from the back end, so a user can switch to typing only if the list
 * contains exactly this word. A stored brand that is not listed selects it as well.
 */
const OTHER = '其他';

const brandsOf = async () => {
  const request = new ReqQueryDictConfig({dictCode: 'DICT_COLD_MACHINE_BRAND'});
  // The user waits for them, and hears below why there are none.
  const config = await load(undefined, request, {...quiet, indicator: 'overlay'});
  // Entries without an id or with a blank value are dropped. A failed query gives an empty list
  // too, so the caller handles both cases alike.
  return (config?.records ?? []).filter(({id, value}) => id && value.trim()).map(({value}) => value);
};

interface ColdMachineRowsProps<Values extends ColdMachine> {
  page: BaseCommPage;
  draft: Draft<Values>;
}

export const ColdMachineRows = <Values extends ColdMachine>({page, draft}: ColdMachineRowsProps<Values>) => {
  const {temperature, brand} = draft.values;
  // The draft may hold more fields, such as photos. The cast is needed because the compiler can't
  // tell that a part of ColdMachine is also a part of Values.
  const put = (change: Partial<ColdMachine>) => draft.put(change as Partial<Values>);

  const chooseTemperature = () =>
    WheelPicker.show({
      title: '选择车厢最低制冷温度',
      columns: [temperatures],
      selected: [`${temperature}℃`],
      // The draft keeps the bare number, "-18" for "-18℃"; the sign is added again for display and
      // for the picker's selection.
      onConfirm: ([entry]) => put({temperature: entry.replace('℃', '')}),
    });
  const chooseBrand = async () => {
    const brands = await brandsOf();
    // The query takes time, and the user may have left the page meanwhile; neither the message nor
    // the sheet should then appear.
    if (!isShown(page)) return;
    if (!brands.length) {
      Method.showToast('获取冷机品牌配置异常，请稍后重试！');
      return;
    }
    const chosen = await page.askView<string>(give => (
      <BrandSheet brand={brand} brands={brands} onChoose={give} onClose={give} />
    ));
    // Closing the sheet gives no value, and the brand stays as it was.
    if (chosen) put({brand: chosen});
  };

  return (
    <>
      <FormRow label="车厢温度" required="after" onPress={chooseTemperature}>
        <FormValue value={temperature && `${temperature}℃`} />
      </FormRow>
      <FormRow label="冷机品牌" required="after" onPress={chooseBrand}>
        <FormValue value={brand} />
      </FormRow>
    </>
  );
};

interface BrandSheetProps {
  brand: string;
  brands: string[];
  onChoose: (brand: string) => void;
  onClose: () => void;
}

const BrandSheet = ({brand, brands, onChoose, onClose}: BrandSheetProps) => {
  // No brand yet selects the first of the list, which the caller has made sure is not empty. A
  // brand that is not in the list selects 其他 and puts its name into the text field, ready to be
  // edited.
  const isListed = !brand || brands.includes(brand);
  const [chosen, setChosen] = useState(isListed ? brand || brands[0] : OTHER);
  const [typed, setTyped] = useState(isListed ? '' : brand);
  const isOther = chosen === OTHER;
  const confirm = () => {
    // Typed text loses its outer spaces. If nothing remains, confirming acts like closing, so a
    // blank never replaces the brand.
    const answer = isOther ? typed.trim() : chosen;
    if (answer) onChoose(answer);
    else onClose();
  };
  return (
    <UIPopup title="选择冷机品牌" onClose={onClose}>
      <Text style={[look.text, styles.label]}>冷机品牌（必填）</Text>
      <ChoiceGrid
        chosen={chosen}
        options={brands.map(label => ({label}))}
        onChoose={place => setChosen(brands[place])}
      />
      {isOther && <OtherBrand value={typed} onChange={setTyped} onSubmit={confirm} />}
      <ButtonRow
        actions={[
          {text: '取消', outlined: true, onPress: onClose},
          {text: '确定', onPress: confirm},
        ]}
      />
    </UIPopup>
  );
};

interface OtherBrandProps {
  value: string;
  onChange: (brand: string) => void;
  onSubmit: () => void;
}

/**
 * Drawn only while 其他 is chosen, so its keyboard hook starts with the field's appearance and not
 * with the sheet's.
 */
const OtherBrand = ({value, onChange, onSubmit}: OtherBrandProps) => {
  const field = useRef<TextInput>(null);
  // Takes a function because the ref is still null during the first render.
  useOpenKeyboard(() => field.current);
  return (
    <View style={styles.other}>
      <Text style={look.hint}>未找到对应品牌，请点击其他按钮进行输入</Text>
      <TextInput
        placeholder="请输入"
        placeholderTextColor={colour.hint}
        ref={field}
        returnKeyType="done"
        style={styles.input}
        value={value}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  label: {paddingHorizontal: 14, paddingTop: 10},
  other: {gap: 8, padding: 14},
  input: {...look.text, minHeight: 44, paddingHorizontal: 10, borderRadius: 6, backgroundColor: colour.box},
});
