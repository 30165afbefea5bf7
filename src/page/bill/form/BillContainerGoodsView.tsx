/*
 * Takes the received weight of a container order and, where the detail asks for it, the containers
 * that arrived. Both are held as state and written into the form when it is checked; the first
 * missing one is shown as a message and its label returned as the place.
 */
import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {ShowSelectContainerDialog} from '../../shipments/goods/containers';
import type {EContainer} from '../../shipments/goods/EGoodInfo';
import {WeighbillRow} from '../../shipments/goods/GoodsInfoView';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {useCheck} from '../../widget/form/useCheck';
import {look} from '../../widget/look';
import type {BillUI} from './BillUI';
import type {EBillDetail} from './EBillDetail';

const WEIGHT = '实际收货吨数';

/** Which containers arrived, and what they weigh. */
export const BillContainerGoodsView = ({detail}: {detail: EBillDetail}) => {
  // Without container information the name is empty and the list has no entries, so the rows for
  // them are left out.
  const {
    containerName = '',
    containerUnitMoney = '',
    rootArray: shipped = [],
  } = detail.deliverContainerInfo ?? {};
  // Starts with the weight from the detail. A later change of the detail does not replace what is
  // in the field.
  const [weight, setWeight] = useState(detail.receiveWeight);
  const [chosen, setChosen] = useState<EContainer[]>([]);
  const [isChoosing, setChoosing] = useState(false);
  const unit = detail.getCargoCategoryUI();

  useCheck(
    (form: BillUI) => {
      form.containerNoJsonArray = chosen;
      form.receiveWeight = weight;
      // The weight is asked for first, so with both missing only its message appears. Containers
      // are required only where they can be chosen.
      const missing =
        (!weight && [WEIGHT, '请输入收货量']) ||
        (detail.areContainersChosen && !chosen.length && [containerName, '请选择集装箱号']);
      if (missing) Method.showToast(missing[1]);
      return missing ? missing[0] : true;
    },
    {holds: () => chosen},
  );

  // The dialog allows as many containers as were shipped: three shipped give a limit of 3. With
  // none listed, the limit is undefined and not 0.
  return (
    <>
      {containerName !== '' && (
        <FormRow label={containerName} labelStyle={look.name}>
          <FormValue icon={null} value={`单价：${containerUnitMoney}元/箱`} />
        </FormRow>
      )}
      {shipped.map(({containerListNo, containerListWeight}) => (
        <FormRow key={containerListNo} label={containerListNo}>
          <FormValue icon={null} value={containerListWeight + unit} />
        </FormRow>
      ))}
      <WeighbillRow
        isEditable
        decimals={4}
        label={WEIGHT}
        unit={unit}
        value={weight}
        onChangeText={setWeight}
      />
      {detail.areContainersChosen && (
        <FormRow label="到货集装箱" required="after" onPress={() => setChoosing(true)}>
          <FormValue placeholder="添加" value={chosen.length ? LanguageType.getTxt('修改') : ''} />
        </FormRow>
      )}
      {chosen.map(({containerNo, containerUnitWeight}) => (
        <FormRow key={containerNo} label={containerNo}>
          <FormValue icon={null} value={containerUnitWeight + unit} />
        </FormRow>
      ))}
      {isChoosing && (
        <ShowSelectContainerDialog
          most={shipped.length || undefined}
          orderId={detail.orderId}
          title={`${containerName} ${containerUnitMoney}元/箱`}
          unit={unit}
          onClickClose={() => setChoosing(false)}
          onClickOk={containers => {
            // The confirmed list replaces the earlier choice as a whole. Closing the dialog
            // without confirming leaves that choice as it was.
            setChosen(containers);
            setChoosing(false);
          }}
        />
      )}
    </>
  );
};
