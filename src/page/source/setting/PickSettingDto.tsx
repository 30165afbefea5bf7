/*
 * Supplies the steps that turn a complete pick form into a stored setting: role first, then the
 * earnest money, then saving. A step here answers false when it can't go on, so saving has to stay
 * last. The steps read the form through run.form, and settingOf turns it into the request. After
 * saving, an event tells the list of settings, and the form page is left.
 */
import {StyleSheet, Text} from 'react-native';
import {EventBus} from '../../../core/EventBus';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {amount} from '../../../core/utils/NumUtil';
import {agreesToFreeze} from '../../pick/check/earnestMoney';
import type {Pick, PickRun, PickStep} from '../../pick/check/Pick';
import {role} from '../../pick/check/role';
import {ReqCarrierBondMoney} from '../../pick/money/EBondMoney';
import {colour, look} from '../../widget/look';
import {leave} from '../../widget/page/exchange';
import {SETTINGS_CHANGED} from './PickSettingMainPage';
import {ReqQueryUserableBondMoneyOrder, ReqSaveAutoDelistSetting} from './settingRequests';

/** Each automatic pick freezes earnest money, which the user has to have by then. */
const earnestMoney: PickStep = async run => {
  const {orderId, setId, bacthWeight: heavy, carrierBidingMoney, specialOrderDelistType} = run.form.record;
  const due = await run.load(
    new ReqCarrierBondMoney({orderId, heavy, carrierBidingMoney, setId, specialOrderDelistType}),
  );
  // Stops without an answer as well as when the user declines the freeze, so the usable money is
  // asked for only after he has agreed.
  if (!due || !(await agreesToFreeze(run, due, false))) return false;
  // An amount of 0 passes at once, without the second request and its question.
  return amount(due.bondMoney) > 0 ? queryUserableBondMoneyOrder(run, due.bondMoney) : true;
};

/**
 * Ends in one of two dialogs: a refusal that leads to paying, or a question that tells how many
 * picks the money allows and leaves the decision to the user.
 */
const queryUserableBondMoneyOrder = async (run: PickRun, earenstMoney: string) => {
  const {orderId} = run.form.record;
  const usable = await run.load(new ReqQueryUserableBondMoneyOrder({orderId}));
  if (!usable) return false;
  const {bondMoneyOrderCount: count} = usable;
  // The count comes as text and is parsed only for this comparison: "0" is refused, while "3" goes
  // on and is shown as it came.
  if (Number.parseFloat(count) <= 0) {
    return run.refuse({
      msg: '您当前无可用诚意金，无法摘取运单，请先前往【衡远账本】-【支付诚意金】支付诚意金。',
      cancel: '取消',
      ok: '去支付',
      // Takes the amount that is due along to the page for paying.
      onOk: () => void RouterUtils.skipRouter(RouterUrl.QuarroEarnesrBuyRouter, {earenstMoney}),
    });
  }
  return run.ask({
    views: (
      <Text style={styles.count}>
        您当前可自动摘取<Text style={styles.number}>{count}</Text>单，如要摘取更多
        订单，可前往【衡远账本】-【支付 诚意金】支付更多诚意金。
      </Text>
    ),
    cancel: '取消',
    ok: '继续操作',
  });
};

/**
 * The oil fields depend on one another. Without haveSupportSdOilCard the flag, both card ratios
 * and the choice between card and gas stay undefined. With it, oilCalculateType "1" and gas
 * chosen, sdOilCardRatio is still undefined, but sdOilCardOfferRatio is sent and oilCardOrGas is
 * "2".
 */
const settingOf = ({record, vehicleId, plateNumber}: Pick) => {
  const hasShare = Boolean(record.haveSupportSdOilCard);
  const hasRatio = hasShare && record.oilCalculateType === '1';
  return {
    heavy: record.bacthWeight,
    orderId: record.orderId,
    vehicleId,
    plateNumber,
    sdOilCardFlag: hasShare ? record.sdOilCardFlag : undefined,
    sdOilCardRatio: hasRatio && !record.booleanGas ? record.sdOilCardRatio : undefined,
    oilFixedCredit: record.oilFixedCredit,
    sdOilCardOfferRatio: hasRatio ? record.sdOilCardOfferRatio : undefined,
    haveSupportSdOilCard: hasShare ? '1' : '0',
    oilCalculateType: record.oilCalculateType,
    oilCardOrGas: hasShare ? (record.booleanGas ? '2' : '1') : undefined,
    sdGasCardRatio: record.sdGasCardRatio,
    gasFixedCredit: record.gasFixedCredit,
    carrierPolicyFlag: record.carrierPolicyFlag,
    personalPolicyFlag: record.personalAccidentPolicyFlag,
    carrierCompulsoryFlag: record.carrierCompulsoryFlag,
  };
};

const SAVED = '摘单设置保存成功';

const saveSetting: PickStep = async run => {
  // Without success no event is fired and the form page isn't left.
  if (!(await run.submit(new ReqSaveAutoDelistSetting(settingOf(run.form))))) return false;
  // PickSettingMainPage reloads its list on this event, so the new setting is there when the user
  // is back.
  EventBus.getInstance().fireEvent(SETTINGS_CHANGED, {key: 'refresh'});
  return run.accept(SAVED, [
    ({page}) => {
      leave(page);
      Method.showToast(SAVED);
      return true;
    },
  ]);
};

/** From the complete form to the stored setting. It is made for the payee for whom the login stands. */
export const PickSettingDto = () => [role, earnestMoney, saveSetting];

const styles = StyleSheet.create({
  count: {...look.text, lineHeight: 22},
  number: {color: colour.refused},
});
