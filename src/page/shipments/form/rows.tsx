import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {dateFormat} from '../../../core/utils/DateUtils';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {TimeRow} from '../../widget/form/TimeRow';
import {useCheck} from '../../widget/form/useCheck';
import {colour, look} from '../../widget/look';
import type {GoodsForm} from '../goods/GoodsForm';
import type {LoadingRequirements, ShipmentsEGoodInfoRsp} from './ShipmentsEGoodInfoRsp';

interface ReceiptNumberInputerProps {
  value?: string;
  onChange: (text: string) => void;
  required?: boolean;
}

/** The number that stands on the loading document. */
const ReceiptNumberInputer = ({value, onChange, required = false}: ReceiptNumberInputerProps) => (
  <FormRow label="单据单号" required={required ? 'after' : undefined}>
    <FormInput placeholder="请输入发货单据上的编号" value={value} onChangeText={onChange} />
  </FormRow>
);

/**
 * The number on the shipping document of an order that is weighed on a weighbridge. What is typed goes into its record
 * at once.
 */
export const DocumentNumber = ({order}: {order: ShipmentsEGoodInfoRsp}) => {
  useCheck(() => true, {holds: () => order.despatchDocumentNumber});
  return (
    order.uploadGrossAndTareWeightFlag === '1' && (
      <ReceiptNumberInputer
        value={order.despatchDocumentNumber}
        onChange={number => order.numberDocument(number)}
      />
    )
  );
};

/** When the vehicle left the loading site, as the weighbill says. */
export const ShipmentTeaveFactoryTimeView = ({
  defaultTime,
  editable,
}: {
  defaultTime?: Date;
  editable?: boolean;
}) => {
  const [time, setTime] = useState(dateFormat(defaultTime, SENT));

  useCheck(
    (form: GoodsForm) => {
      form.leaveFactoryTime = time;
      if (!time) Method.showToast('请选择发货磅单出场时间!');
      return time !== '' || LABEL;
    },
    {holds: () => time},
  );

  return (
    <TimeRow
      editable={editable}
      format={SENT}
      label={LABEL}
      note="按照发货单上的出厂时间填写"
      placeholder="请选择时间"
      shownAs="YYYY-MM-DD HH:mm"
      title="请选择出场时间"
      value={time}
      onChange={setTime}
    />
  );
};

const SENT = 'YYYY-MM-DD HH:mm:ss';
const LABEL = '发货磅单出场时间';

interface RequirementsProps extends LoadingRequirements {
  /** Two lines at first. */
  folds?: boolean;
}

/** What the shipper and the platform ask of the driver, if anything. */
export const Requirements = ({
  promptFlag,
  consignorPrompt,
  platFormCargoPrompt,
  despatchQueueWaitTime,
  folds = false,
}: RequirementsProps) => {
  const [isLong, setLong] = useState(false);
  const [isOpen, setOpen] = useState(!folds);
  const text = [consignorPrompt, platFormCargoPrompt].filter(Boolean).join('\n');
  // Where they fold, the time to wait only stands under a text.
  if (promptFlag !== '1' || !(text || (!folds && despatchQueueWaitTime))) return null;
  return (
    <View style={styles.requirements}>
      <Text style={look.name}>装卸货要求</Text>
      {text !== '' && (
        <Text
          numberOfLines={isLong && !isOpen ? 2 : undefined}
          style={styles.text}
          onTextLayout={({nativeEvent}) => setLong(before => before || nativeEvent.lines.length > 2)}
        >
          {text}
        </Text>
      )}
      {folds && isLong && (
        <Text accessibilityRole="button" style={look.link} onPress={() => setOpen(!isOpen)}>
          {isOpen ? '收起' : '...展开更多'}
        </Text>
      )}
      {despatchQueueWaitTime ? (
        <Text style={look.text}>{`预计装货排队等待时间：${despatchQueueWaitTime}小时`}</Text>
      ) : null}
    </View>
  );
};

/** Fixed texts of these screens in the user's language. */
export const shippingTitle = (advanceState?: string) =>
  advanceState === '2' ? '重新确认发货' : LanguageType.getTxt('确认发货');

const styles = StyleSheet.create({
  requirements: {gap: 8, padding: 14, backgroundColor: colour.card},
  text: {...look.text, lineHeight: 20},
});
