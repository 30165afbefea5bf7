/*
 * Lays out form rows in their various states: required mark before or after the label, error with
 * a message, pressable without a value, a choice of options, a text box and two pickers. Only the
 * vehicle type lives in Example's state; the other fields get constants or nothing and report to
 * no handler.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {
  FormInput,
  FormOptions,
  FormRow,
  FormTextBox,
  FormValue,
} from '../../../../../src/page/widget/form/FormRow';
import {UIImage} from '../../../../../src/page/widget/picture/UIImage';
import {UIPicker} from '../../../../../src/page/widget/form/UIPicker';
import type {WidgetExample} from '../../WidgetExample';

/**
 * One element serves two rows. React elements are only descriptions, so each place still mounts an
 * image of its own.
 */
const pencil = <UIImage source="certification_fill_in_red" style={{width: 14, height: 14, marginLeft: 6}} />;

const Example = () => {
  // Holds the option's value, not its label: '1' means that 普通货车 is selected at first.
  const [type, setType] = useState('1');
  // The first picker's data runs from '1' to '12', as the indexes 0 to 11 are raised by one and
  // turned into strings.
  return (
    <View style={{gap: 1}}>
      <FormRow label="姓名" required="before">
        <FormInput value="王建国" />
      </FormRow>
      <FormRow label="身份证" error errorText="身份证号与证件照片不一致，请核对">
        <FormInput value="11010519780312001" keyboardType="numeric" />
        {pencil}
      </FormRow>
      <FormRow label="有效期" error errorText="" onPress={() => {}}>
        <FormValue icon={pencil} />
      </FormRow>
      <FormRow label="车辆类型" required="after">
        <FormOptions
          options={[
            {label: '普通货车', value: '1'},
            {label: '半挂车', value: '2'},
          ]}
          selected={type}
          onChange={setType}
        />
      </FormRow>
      <FormTextBox label="事故经过" maxLength={200} placeholder="请输入" />
      <UIPicker
        isMust
        title={LanguageType.getTxt('预计到厂需要时长')}
        data={Array.from({length: 12}, (_, hour) => String(hour + 1))}
        unit="小时"
      />
      <UIPicker
        isMust
        isMustRight={2}
        title="申请类型"
        popTitle="请选择申请类型"
        data={['交通事故', '自然灾害', '盗抢/其他']}
      />
    </View>
  );
};

export const example: WidgetExample = {title: 'FormRow, UIPicker', render: Example};
