import {openPage} from '../../../core/navigation/openPage';
import {useForm} from '../../pick/form/FormContext';
import {ListedVehicleView} from '../../pick/vehicle/ListedVehicleView';
import {ReqQueryTMSVehicle} from '../../pick/vehicle/vehicleListPages';

/** The vehicle for an order of a shipper's own system, out of those that the shipper lets in. */
export const OrderPickOfferTMSCarView = () => {
  const {sourceId, consignorUserId} = useForm().record;
  return (
    <ListedVehicleView
      note="遵守法律法规，请勿超载运输"
      openList={vehicleList => openPage('OrderTMSrCarListPage', {vehicleList, consignorUserId, sourceId})}
      request={new ReqQueryTMSVehicle({sourceId, plateNumber: undefined, consignorUserId})}
    />
  );
};
