/*
 * Draws the price, cap and validity of a bid on a tender and, when the tender asks for them, the
 * arrival time and the load of the vehicle. The answer to a request made with the order id decides
 * which rows appear. Arrival and load stay in local state until the 'arrival' check writes them
 * into the pick, from where the bid request takes them.
 */
import {useEffect, useState} from 'react';
import {Text} from 'react-native';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {dateFormat} from '../../../core/utils/DateUtils';
import {amount} from '../../../core/utils/NumUtil';
import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {UIDatePickerItemView} from '../../widget/form/UIDatePickerItemView';
import {look} from '../../widget/look';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {usePickCheck, useChoice, useForm, useHeld} from '../../pick/form/FormContext';
import {HelpMark} from '../../widget/HelpMark';
import {PriceRow} from '../form/PriceRow';
import {ValidityPicker} from '../form/ValidityPicker';
import {OfferTipsDialog} from './OfferTipsDialog';
import {ReqTenderBidData} from './tenderRequests';

const explainCap = () =>
  Method.showDialog({title: '提示', message: '报价不能高于拦标价', hideCancel: true, okText: '我知道了'});

/** A bid on a tender: its price, how long it holds, and what else the tender asks for. */
export const OrderOfflineOfferMoneyWeightPacketView = () => {
  const {page, order, record, scroll} = useForm();
  const {blockMoney, isPricedByUnit} = order;
  const {orderId} = record;
  const price = useChoice('amount').carrierBidingMoney;
  const [vehicleLoad, setVehicleLoad] = useState('');

  // Without an order id there is nothing to ask with, and no request is built. `tender` can be
  // undefined, so each use below has to allow for that.
  const [tender, ask] = useNeededAnswer(orderId && new ReqTenderBidData({orderId}));
  const asksForVehicle = tender?.isDisplay === '1';
  const [arrival, setArrival] = useState<Date>();
  const [hasAgreed, setAgreed] = useState(false);

  useEffect(() => {
    onEvent({pageId: 'OrderOfflineOfferMoneyWeightPacketView', tableId: 'join_detail_price'});
  }, [price, vehicleLoad]);

  // The labels passed here are the same texts as the titles of the rows below; change them
  // together. With no scroller mounted the result is false, not undefined.
  const refuse = (label: string, why: string) => scroll.current?.refuse(label, why) ?? false;

  useHeld([arrival, vehicleLoad]);
  usePickCheck('arrival', pick => {
    if (!asksForVehicle) return true;
    // Arrival comes before load, the order of the rows, so the user is told of the upper gap
    // first.
    if (!arrival) return refuse('预计到厂时间', '请选择预计到厂时间');
    // The negated comparison refuses 0 and would refuse NaN too, which `<= 0` would let through.
    if (!(amount(vehicleLoad) > 0)) return refuse('车辆可装载吨位', '请输入车辆载重');
    // The date becomes text such as '2025-06-12 08:30:00', and the load goes on as it was typed.
    // The bid request sends `arriveTime` under the name `arrivalTime`.
    Object.assign(pick, {arriveTime: dateFormat(arrival, 'YYYY-MM-DD HH:mm:ss'), vehicleLoad});
    return true;
  });

  return (
    <>
      <PriceRow mayBeFixed cap={blockMoney} label={isPricedByUnit ? '单价' : '包车价'} />
      {blockMoney !== '' && (
        <FormRow label="拦标价">
          <HelpMark about="拦标价" onPress={explainCap} />
          <FormValue icon={null} value={`${blockMoney}元`} />
        </FormRow>
      )}
      <ValidityPicker
        ask={ask}
        choices={tender?.expectValidityTimeList}
        field="expectValidityHours"
        title="报价有效期"
      />
      {asksForVehicle && (
        <>
          <UIDatePickerItemView title="预计到厂时间" onSelect={setArrival} />
          <FormRow label="车辆可装载吨位">
            <FormInput number={{decimals: 4}} value={vehicleLoad} onChangeText={setVehicleLoad} />
            <Text style={[look.text, UNIT]}>吨</Text>
          </FormRow>
        </>
      )}
      {tender?.alertNoticeFlag === '1' && !hasAgreed && (
        <OfferTipsDialog onAgree={() => setAgreed(true)} onReject={() => page._goBack()} />
      )}
    </>
  );
};

const UNIT = {marginLeft: 6};
