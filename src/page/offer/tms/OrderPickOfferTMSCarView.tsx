import {useState} from 'react';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {UserType} from '../../common/login/UserType';
import {EVehicle} from '../../common/pick/EVehicle';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {fire, useEvent} from '../../pick/form/events';
import {useCheck, useChoice, useForm} from '../../pick/form/FormContext';
import {NO_VEHICLES} from '../../pick/vehicle/loadVehicles';
import {overloadOf} from '../../pick/vehicle/overload';
import {VehicleGrid} from '../../pick/vehicle/VehicleGrid';
import {ReqQueryTMSVehicle} from '../../pick/vehicle/vehicleListPages';
import {VehicleRow} from '../../pick/vehicle/VehicleRow';
import {load, query, quiet} from '../../widget/page/exchange';
import {UIPopup} from '../../widget/UIPopup';

/** More vehicles have a screen of their own. */
const MOST_IN_SHEET = 9;

/** The vehicle for an order of a shipper's own system, out of those that the shipper lets in. */
export const OrderPickOfferTMSCarView = () => {
  const {page, record, choices} = useForm();
  const {sourceId, consignorUserId} = record;
  const vehicle = useChoice('vehicle');
  const amount = useChoice('amount');
  const [isMissing, setMissing] = useState(false);
  const request = new ReqQueryTMSVehicle({sourceId, plateNumber: undefined, consignorUserId});

  const ask = (vehicles: EVehicle[]) =>
    page.askView<EVehicle>(give => (
      <UIPopup disableScrollView title="选择我的车辆" onClose={give}>
        <VehicleGrid
          chosen={choices.now.vehicle}
          vehicles={vehicles}
          onChoose={give}
          onManage={() => {
            give();
            OrderPickReactExtension.gotoVehicleManagement();
          }}
        />
      </UIPopup>
    ));

  const open = async () => {
    const found = await load(page, request, {refused: 'toast'});
    if (!found) return;
    const vehicles = found.rootArray ?? [];
    if (!vehicles.length) {
      Method.showToast(found.resultMsg || NO_VEHICLES);
    } else if (vehicles.length > MOST_IN_SHEET) {
      openPage('OrderTMSrCarListPage', {vehicleList: vehicles, consignorUserId, sourceId});
    } else {
      const chosen = await ask(vehicles);
      if (chosen) fire('event_order_car_select', chosen);
    }
  };

  /** Who has one vehicle need not choose. */
  const takeOnlyOne = async () => {
    if (!UserType.isCarrier() || UserType.relevanceBoss()) return;
    const reply = await query(request, quiet);
    const [only, another] = reply?.data?.rootArray ?? [];
    if (only && !another && !only.isScrapOrFrozen() && !choices.now.vehicle) {
      fire('event_order_car_select', only);
    }
  };

  useEvent('event_order_boss_select', ({carrierBossId}) => {
    if (!carrierBossId) void takeOnlyOne();
  });
  useEvent('event_order_car_select', chosen => {
    const taken = chosen && Object.assign(new EVehicle(), chosen);
    setMissing(false);
    choices.put({vehicle: taken});
    if (!taken?.showExamineTypeIconV1()) return;
    Method.showDialog({
      title: '友好提醒',
      message: '您选择的车辆还未审核通过，请尽快提交审核，以免影响运费结算，谢谢！',
      hideCancel: true,
      okText: '知道了',
    });
  });

  useCheck('vehicle', pick => {
    if (!vehicle?.vehicleId) {
      Method.showToast('请选择车辆');
      setMissing(true);
      return false;
    }
    pick.vehicle = vehicle;
    return true;
  });

  return (
    <VehicleRow
      isMissing={isMissing}
      label="选择我的车辆"
      note="遵守法律法规，请勿超载运输"
      overload={overloadOf(vehicle, record, amount)}
      vehicle={vehicle}
      onPress={open}
    />
  );
};
