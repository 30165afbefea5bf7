import {onEvent} from '../../../core/tracking/Tracking';
import type {UIPickData} from '../../common/pick/UIPickData';
import type {PickRun} from '../check/Pick';
import {
  type OilCardRebateItem,
  ReqCheckCarrierOrderOilCard,
  ReqQueryCarrierOilCardRewardInfo,
  ReqQueryCheckOrderOilCardToSave,
} from './energyRequests';
import {ExperimentalOilCardRatioDialog} from './ExperimentalOilCardRatioDialog';
import {NoSelectOilToastDialogView} from './NoSelectOilToastDialogView';
import {cardTypeOf, type EnergyKind, GAS_VEHICLE, OIL_VEHICLE} from './shareOffer';

/** Whether the back end takes the share, as a rule the one in the record. Some the user has to confirm. */
export const shareAccepted = async (run: PickRun, share: Partial<UIPickData> = run.form.record) => {
  const {orderId, carrierBidingMoney, bacthWeight: heavy} = run.form.record;
  const check = await run.load(
    new ReqCheckCarrierOrderOilCard({
      ...share,
      orderId,
      carrierBidingMoney,
      oilCardOrGas: share.booleanGas ? '2' : '1',
      heavy,
    }),
  );
  if (check?.carrierOrderOilCardType !== '1') return Boolean(check);
  return run.ask({msg: check.resultMsg, cancel: '取消'});
};

/** What an average share would be. */
const PROBE = '10';

/**
 * Reminds a user who has not taken the share what it would earn him. Gives the ratio that he then takes; '' if he still
 * wants none; null if it would earn him nothing; undefined if the press ends here, and he knows why.
 */
export const remindOfShare = async (run: PickRun, kind: EnergyKind) => {
  const {orderId, vehicle, bacthWeight: heavy, carrierBidingMoney} = run.form.record;
  const isGas = kind === 'gas';
  const found = await run.load(
    new ReqQueryCheckOrderOilCardToSave({
      orderId,
      heavy,
      carrierBidingMoney,
      fuelType: vehicle?.fuelType,
      oilCardOrGas: isGas ? '2' : '1',
      ...(isGas ? {sdGasCardRatio: PROBE} : {sdOilCardRatio: PROBE}),
    }),
    {refused: 'toast'},
  );
  if (!found) return undefined;
  if (found.isOrderOilCardToSave !== '1') return null;
  const isOil = found.oilCardOrGas === '1';
  const percent = isOil ? found.retentionOilPercent : found.retentionGasPercent;
  const title = `现在配${percent}%${isOil ? '油' : '气'}运费结算时可获得${found.rewarGasdRatioMoney}元现金奖励哦~`;
  const track = (element: 'cancel' | 'ok') =>
    onEvent({
      pageId: 'OrderPickOfferOilView',
      tableId: `#tv_selectOil_${element}`,
      requestParam: {orderid: orderId},
    });
  return run.askView<string>(give => (
    <NoSelectOilToastDialogView
      title={title}
      onClose={() => {
        give('');
        track('cancel');
      }}
      onConfig={() => {
        give((isGas ? found.retentionGasPercent : found.retentionOilPercent) || PROBE);
        track('ok');
      }}
    />
  ));
};

const energyName = (fuelType?: string) => {
  if (fuelType === GAS_VEHICLE) return '气';
  return fuelType === OIL_VEHICLE ? '油' : '油/气';
};

const rebateRequest = ({vehicle, bacthWeight, platformDispatchMoney, ...order}: UIPickData) =>
  new ReqQueryCarrierOilCardRewardInfo({
    ...order,
    heavy: bacthWeight,
    oilCardRealType: Number(cardTypeOf(vehicle?.fuelType) ?? 0),
    dispatchMoney: platformDispatchMoney,
  });

/** Reminds the user of the energy share: he chooses a ratio by what each of them earns. */
export const chooseByRebate = async (run: PickRun) => {
  const {record} = run.form;
  const found = await run.load(rebateRequest(record), {refused: 'toast'});
  if (!found) return undefined;
  const choice = await run.askView<OilCardRebateItem | ''>(give => (
    <ExperimentalOilCardRatioDialog
      fuelLabel={energyName(record.vehicle?.fuelType)}
      rebateList={found.rebateList}
      record={record}
      onAbandon={() => give('')}
      onConfirm={give}
    />
  ));
  return choice && choice.oilCardPercent;
};
