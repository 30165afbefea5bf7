import {useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import type {EBoss} from '../../common/pick/EBoss';
import {EVehicle} from '../../common/pick/EVehicle';
import {load} from '../../widget/page/exchange';
import {useAnswer} from '../../widget/page/useAnswer';
import {
  ReqQueryVehicleCarrierRelation,
  type RespVehicleCarrierRelation,
} from '../../pick/driver/driverRequests';
import {useChoice, useForm} from '../../pick/form/FormContext';
import {HIMSELF, himself, PayeeChoiceRow} from '../../pick/payee/PayeeRow';
import type {PayeeChoice} from '../../pick/payee/PayeeChoice';
import {SelectBossDialogView} from '../../pick/payee/SelectBossDialogView';

/** The service names the owners of a vehicle by other fields than those for whom the user drives. */
const ownerOf = (boss: EBoss) =>
  Object.assign(boss, {
    carrierBossId: boss.userId ?? boss.carrierBossId,
    carrierBossName: boss.customerNm ?? boss.carrierBossName,
    carrierBossMobile: boss.serialNumber ?? boss.carrierBossMobile,
  });

interface SelectBossDialogZeroAssumeViewProps {
  relation: RespVehicleCarrierRelation;
  chosen?: PayeeChoice;
  give: (choice?: PayeeChoice) => void;
}

/** Only people who have the vehicle can be chosen. The others are shown, so that nobody looks for them. */
const SelectBossDialogZeroAssumeView = ({relation, chosen, give}: SelectBossDialogZeroAssumeViewProps) => {
  const owners = relation.ownUserVehicleList.map(ownerOf);
  const isOwn = relation.carrierOwn === '1';
  return (
    <SelectBossDialogView
      barred={{
        reason: '—— 以下不可选：未添加拼车车辆 ——',
        list: relation.notOwnUserVehicleList.map(ownerOf),
      }}
      chosen={chosen}
      dataList={isOwn ? [Object.assign(himself(), {carrierBossName: '自己承运'}), ...owners] : owners}
      notice={!isOwn && '您不可承运：未添加拼车车辆'}
      onChoose={give}
      onClose={give}
    />
  );
};

/** Whom the freight goes to when the vehicle is fixed: the user, if it is his own, or another owner of the same vehicle. */
export const OrderPickPersonZeroAssumeView = ({pageId}: {pageId: string}) => {
  const form = useForm();
  const vehicle = useChoice('sharedVehicle');
  const [announced] = useState(vehicle);
  const request = new ReqQueryVehicleCarrierRelation({plateNumber: vehicle?.plateNumber});
  const relation = useAnswer(request, {refused: 'toast'});
  const isOnlyHis = relation?.carrierOwn === '1' && !relation.ownUserVehicleList.length;

  const ask = async (payee?: PayeeChoice) => {
    const sheet = form.beginSheet();
    const found = await load(form.page, request, {refused: 'toast'});
    if (!found || !sheet.isAwaited()) return undefined;
    if (found.carrierOwn !== '1' && !found.ownUserVehicleList.length) {
      Method.showDialogToast(
        `您当前拼车的车辆为：${vehicle?.plateNumber}，摘牌人未添加该车辆，无法摘取运单。`,
      );
      return undefined;
    }
    return sheet.ask<PayeeChoice>(give => (
      <SelectBossDialogZeroAssumeView chosen={payee} give={give} relation={found} />
    ));
  };

  /** Each owner knows the vehicle by an id of his own. */
  const changeOwner = ({boss}: PayeeChoice) =>
    form.fire(
      'event_order_lingdan_car',
      Object.assign(new EVehicle(), announced, boss?.vehicleId && {vehicleId: boss.vehicleId}),
    );

  return (
    <PayeeChoiceRow
      ask={ask}
      first={isOnlyHis ? HIMSELF : undefined}
      label={LanguageType.getTxt('摘牌人')}
      ownName="自己"
      tracked={[{pageId, tableId: 'pick_detail_picker'}]}
      onChange={changeOwner}
    />
  );
};
