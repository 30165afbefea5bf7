import {useEffect, useState} from 'react';
import {Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {CalmInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {ReqQueryDelistSpecialOrderInfo} from '../../pick/check/notices';
import type {PickRun} from '../../pick/check/Pick';
import {useCheck, useChoice, useForm} from '../../pick/form/FormContext';
import {ReqQueryOrderModifyBiddingPriceType} from './bidRequests';

const QUOTE_INTEGER_ONLY_ERROR = '报价金额只能输入整数，请修改后再提交！';

/** Some orders take whole prices only. */
export const useIntegerOnly = () => {
  const {orderId} = useForm().record;
  const info = useAnswer(new ReqQueryDelistSpecialOrderInfo({orderId, specialOrderType: '1'}));
  return info?.specialOrderType === '1';
};

interface PriceRowProps {
  label: string;
  /** The highest price, if there is one. */
  cap?: string;
  /** Makes sure of it at the press: the vehicle that has just been chosen may have lowered it. */
  askForCap?: (run: PickRun) => Promise<string | undefined>;
  /** The order may have a price of its own that cannot be typed. */
  mayBeFixed?: boolean;
  isIntegerOnly: boolean;
}

/** What the user wants for the cargo. */
export const PriceRow = ({label, cap, askForCap, mayBeFixed = false, isIntegerOnly}: PriceRowProps) => {
  const {order, record, choices, fire} = useForm();
  const {orderId} = record;
  const price = useChoice('amount').carrierBidingMoney ?? '';
  const [refusal, setRefusal] = useState<string>();
  const type = useAnswer(mayBeFixed && new ReqQueryOrderModifyBiddingPriceType({orderId}));
  const {blockMoney, haveInvoice} = order;
  const isFixed = type?.biddingPriceType === '1' && blockMoney !== '';

  const change = (carrierBidingMoney: string) => {
    setRefusal(undefined);
    fire('event_order_heavy_change', {...choices.now.amount, carrierBidingMoney});
  };
  useEffect(() => {
    if (!isFixed) return;
    fire('event_order_heavy_change', {...choices.now.amount, carrierBidingMoney: blockMoney});
  }, [blockMoney, choices, fire, isFixed]);

  const excessOver = (most?: string) =>
    !isFixed && most && amount(price) > amount(most) ? `报价不得高于${most}元` : undefined;

  useCheck('price', async (pick, run) => {
    if (!(amount(price) > 0)) {
      setRefusal('请输入正确报价金额');
      return false;
    }
    if (isIntegerOnly && !Number.isInteger(amount(price))) {
      Method.showDialog({
        title: '提示',
        message: QUOTE_INTEGER_ONLY_ERROR,
        hideCancel: true,
        okText: '我知道了',
      });
      return false;
    }
    const excess = excessOver(askForCap ? await askForCap(run) : cap);
    if (excess) {
      setRefusal(excess);
      return false;
    }
    pick.carrierBidingMoney = price;
    return true;
  });

  const error = excessOver(cap) ?? refusal;
  return (
    <FormRow
      error={Boolean(error)}
      errorText={error}
      label={LanguageType.getTxt(label)}
      note={haveInvoice === '0' ? '指不提供发票的运价' : '指提供发票的运价'}
    >
      {isFixed ? (
        <FormValue icon={null} placeholder="" value={price} />
      ) : (
        <CalmInput
          // A price above the cap may be typed, and is refused: without its last digit 2450 would become 245.
          number={{decimals: 2, most: 9999999999}}
          value={price}
          onChangeText={change}
        />
      )}
      <Text style={[look.text, UNIT]}>{order.isPricedByUnit ? `元/${order.unit}` : '元'}</Text>
    </FormRow>
  );
};

const UNIT = {marginLeft: 6};
