/*
 * Lets the user set until when his bid holds and puts that time into the pick. Preset plans decide
 * whether he may choose freely: a plan with a fixed day offers the end of that day, while an own
 * date, or no plans at all, opens the picker. The chosen time lives in this row's state until
 * submission, when the check tests it again.
 */
import {useState} from 'react';
import {onEvent} from '../../../core/tracking/Tracking';
import {dateFormat, dateIsAfter, dateOf} from '../../../core/utils/DateUtils';
import {LanguageType} from '../../../core/language/LanguageType';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {isOwnDate, type Plan} from '../../common/pick/presetPlans';
import {UIDatePickerItemView} from '../../widget/form/UIDatePickerItemView';
import {Notice} from '../../widget/Notice';
import {useAnswer} from '../../widget/page/useAnswer';
import {usePickCheck, useForm, useHeld} from '../../pick/form/FormContext';
import {ReqAutoDealRuleTimeInfo} from './bidRequests';

interface BidValidityRowProps {
  /** yyyy-MM-dd HH:mm:ss */
  earliest?: string;
  hasPresetPlans: boolean;
  plan?: Plan;
  choosePlan: () => void;
}

/** Until when the bid holds. With a loading date of the shipper's it is the end of that day. */
export const BidValidityRow = ({earliest, hasPresetPlans, plan, choosePlan}: BidValidityRowProps) => {
  const {record, scroll} = useForm();
  const {orderId, action} = record;
  const title = LanguageType.getTxt('报价有效期');
  const [time, setTime] = useState<Date>();
  const autoDeal = useAnswer(new ReqAutoDealRuleTimeInfo({orderId}));
  // With preset plans but none chosen yet, the picker stays shut too.
  const canChoose = !hasPresetPlans || isOwnDate(plan);
  // A plan for 2030-05-01 gives 2030-05-01 23:59:59. An own date has no fixed day, so nothing is
  // offered.
  const planned = plan?.planDayStr && !isOwnDate(plan) ? dateOf(`${plan.planDayStr} 23:59:59`) : undefined;

  const track = () => {
    const isRepeated = action === PickSourceTools.ACTION_OFFER_CANCLE_AGAIN;
    const [pageId, tableId] = isRepeated ? ['zcbj', 'zcbj_xzbjyxq'] : ['yjy', 'yjy_bjyxqxz'];
    onEvent({pageId, tableId, requestParam: {orderid: orderId}});
  };

  useHeld(time);
  usePickCheck('validity', pick => {
    // `?? false` keeps the bid refused even when there is no scroll view to show the message.
    if (!time) return scroll.current?.refuse(title, '请选择报价有效期') ?? false;
    // The form may have stood open for long.
    if (!dateIsAfter(time, new Date())) {
      return scroll.current?.refuse(title, '报价有效期已过，请重新选择') ?? false;
    }
    // Seconds are written as 00, so 14:00:37 goes out as 14:00:00.
    pick.expectValidityTime = dateFormat(time, 'YYYY-MM-DD HH:mm:00');
    return true;
  });

  return (
    <>
      <UIDatePickerItemView
        dataFormat={planned ? 'YYYY-MM-DD 23:59:59' : 'YYYY-MM-DD HH:mm:00'}
        defaultTime={planned}
        enable={canChoose}
        isFuture
        minDate={dateOf(earliest)}
        minuteStep={60}
        source={0}
        title={title}
        onClick={() => {
          track();
          // A tap on the shut picker leads to the choice of a plan, on which the time depends.
          if (!canChoose) choosePlan();
        }}
        onSelect={next => {
          setTime(next);
          track();
        }}
      />
      <Notice calm text={autoDeal?.autoDealTime && `本货源自动成交时间 ${autoDeal.autoDealTime}`} />
    </>
  );
};
