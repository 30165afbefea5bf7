/*
 * Shows a row for the expected loading time where the order's special type is "1", and puts the
 * chosen time into the pick. The answer in hand decides whether the row is drawn, while the check
 * at the press goes by what its own request brings. The time is kept here as formatted text until
 * that check copies it.
 */
import {useState} from 'react';
import {Method} from '../../../core/Method';
import {dateFormat} from '../../../core/utils/DateUtils';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {UIDatePicker} from '../../widget/form/UIDatePicker';
import {useFallback} from '../../widget/page/useFallback';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {ReqQueryDelistSpecialOrderInfo, RspSpecialOrderType} from '../check/notices';
import {usePickCheck, useHeld, useForm} from '../form/FormContext';

/** When the vehicle will load, for orders whose shipper plans by it. */
export const OrderPickTime = () => {
  const {record} = useForm();
  const [time, setTime] = useState('');
  // Doubles as the switch for the picker and as its earliest date; undefined keeps the picker
  // shut.
  const [openedAt, setOpenedAt] = useState<Date>();
  const [info, askForInfo] = useNeededAnswer(new ReqQueryDelistSpecialOrderInfo({orderId: record.orderId}));
  const orNone = useFallback(new RspSpecialOrderType());

  useHeld(time);
  usePickCheck('time', async (pick, run) => {
    const found = await orNone(told => askForInfo(run, told));
    // Another type passes without a time; no answer at all stops the pick.
    if (found?.specialOrderType !== '1') return Boolean(found);
    if (time) pick.loadingTime = time;
    else Method.showToast('请选择预计装货时间');
    return time !== '';
  });

  const choose = (date: Date) => {
    // The picker's minimum is the moment it was opened, so after a pause a time it still offers
    // can already be past.
    if (date.getTime() < Date.now()) Method.showToast('预计装货时间不能小于当前时间!');
    else setTime(dateFormat(date, 'YYYY-MM-DD HH:mm'));
  };

  if (info?.specialOrderType !== '1') return null;
  return (
    <>
      <FormRow
        label="预计装货时间"
        note="请填写预计装货时间，方便货主制定出货计划"
        onPress={() => setOpenedAt(new Date())}
      >
        <FormValue value={time} />
      </FormRow>
      {openedAt ? (
        <UIDatePicker
          minDate={openedAt}
          mode="datetime"
          title="选择预计装货时间"
          onHideEvent={() => setOpenedAt(undefined)}
          onSelectEvent={choose}
        />
      ) : null}
    </>
  );
};
