/*
 * Puts a form in a box of fixed height, which gives the scroll area a bound to scroll within. The
 * button at its end checks nothing: it calls refuse through the form's ref with a label and a
 * message. That label repeats the text of the second row, so the two strings have to change
 * together.
 */
import {useRef} from 'react';
import {View} from 'react-native';
import {FormInput, FormRow, FormTextBox} from '../../../../../src/page/widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../../../../src/page/widget/form/FormScroll';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import type {WidgetExample} from '../../WidgetExample';

const Example = () => {
  // Null until the form mounts, hence the optional call in onPress.
  const form = useRef<FormHandle>(null);
  return (
    <View style={{height: 260}}>
      <FormScroll ref={form}>
        <FormRow label="实际卸货总量" required="before">
          <FormInput number={{decimals: 2}} />
        </FormRow>
        <FormRow label="装卸费金额" required="before">
          <FormInput keyboardType="numeric" />
        </FormRow>
        <FormTextBox label="故障描述" maxLength={50} placeholder="请输入" />
        <FormTextBox label="备注" maxLength={50} placeholder="请输入" />
        <UIButton
          style={{margin: 15}}
          text="确认提交"
          onPress={() => form.current?.refuse('装卸费金额', '请输入装卸费金额')}
        />
      </FormScroll>
    </View>
  );
};

export const example: WidgetExample = {title: 'FormScroll', render: Example};
