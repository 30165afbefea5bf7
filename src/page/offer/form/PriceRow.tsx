import {useEffect, useState} from 'react';
import {Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {CalmInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {quiet} from '../../widget/page/exchange';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import {ReqQueryDelistSpecialOrderInfo} from '../../pick/check/notices';
import type {PickRun} from '../../pick/check/Pick';
import {usePickCheck, useChoice, useForm} from '../../pick/form/FormContext';
import {ReqQueryOrderModifyBiddingPriceType} from './bidRequests';

const QUOTE_INTEGER_ONLY_ERROR = '报价金额只能输入整数，请修改后再提交！';

const QUOTE_INTEGER_ONLY_TIP_PREFIX = '报价只能输入整数。';

/** Some orders take whole prices only. */
const takesWhole = (info?: {specialOrderType: string}) => info?.specialOrderType === '1';

interface PriceRowProps {
  label: string;
  /** The highest price, if there is one. */
  cap?: string;
  /** Asks for the cap again at the press: the vehicle that has just been chosen may have lowered it. */
  askForCap?: (run: PickRun) => Promise<string | undefined>;
  /** The order may have a price of its own that cannot be typed. */
  mayBeFixed?: boolean;
  /** What the user should know before he names his price. */
  tip?: string;
}

/** What the user wants for the cargo. */
export const PriceRow = ({label, cap, askForCap, mayBeFixed = false, tip}: PriceRowProps) => {
  const {order, record, choices, fire} = useForm();
  const {orderId} = record;
  const price = useChoice('amount').carrierBidingMoney ?? '';
  const [refusal, setRefusal] = useState<string>();
  const {blockMoney, haveInvoice} = order;
  const [info, askForInfo] = useNeededAnswer(
    new ReqQueryDelistSpecialOrderInfo({orderId, specialOrderType: '1'}),
  );
  const [type, askForType] = useNeededAnswer(
    mayBeFixed && new ReqQueryOrderModifyBiddingPriceType({orderId}),
  );
  const isFixedBy = (found = type) => found?.biddingPriceType === '1' && blockMoney !== '';
  const isFixed = isFixedBy();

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

  usePickCheck('price', async (pick, run) => {
    if (!isFixed && isFixedBy(await askForType(run, quiet))) {
      return run.refuse(`本单报价固定为${blockMoney}元，请确认后重新提交`);
    }
    if (!(amount(price) > 0)) {
      setRefusal('请输入正确报价金额');
      return false;
    }
    if (!Number.isInteger(amount(price)) && takesWhole(await askForInfo(run, quiet))) {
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
    <>
      <Notice calm text={tip && (takesWhole(info) ? QUOTE_INTEGER_ONLY_TIP_PREFIX : '') + tip} />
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
            // The field takes a price above the cap, and the press refuses it: without its last digit 2450 would become 245.
            number={{decimals: 2, most: 9999999999}}
            value={price}
            onChangeText={change}
          />
        )}
        <Text style={[look.text, UNIT]}>{order.isPricedByUnit ? `元/${order.unit}` : '元'}</Text>
      </FormRow>
    </>
  );
};

const UNIT = {marginLeft: 6};
