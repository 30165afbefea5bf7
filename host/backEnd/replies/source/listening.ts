/*
 * Keeps the carrier's settings for listening to new orders: which places, vehicle types and kinds
 * of source he wants, and whether listening is on. Saving merges the request into the current
 * settings, and stopping turns off listening but leaves the rest, so a later query still returns
 * his choices.
 */
import type {Inputs, Replies} from '../../reply';

const types = ['高栏', '平板', '厢式', '冷藏', '危险品', '自卸', '集装箱', '面包车'];

/** On is answered as 1, but sent as "0". */
const isOn = (sent: string) => (sent === '0' ? 1 : 0);

export const listeningReplies = (): Replies => {
  let settings: Inputs = {
    listenOrderConfig: 0,
    nearbySourceConfig: 1,
    returnSourceConfig: 0,
    despatchInfos: [
      {despatchPro: '江苏省', despatchProCode: '320000', despatchCity: '苏州市', despatchCityCode: '320500'},
    ],
    deliverInfos: [{deliverPro: '安徽省', deliverProCode: '340000'}],
    vehicleTypeConfig: ['高栏', '平板'],
  };
  return {
    'mms-app/vehicle/queryVehicleTypeDict': {
      rootArray: types.map((value, place) => ({id: String(place + 1), value})),
    },
    'oms-app/carrier/orderListen/queryOrderListenConfigInfo': () => settings,
    'oms-app/carrier/orderListen/saveOrderListen': ({operType, ...saved}) => {
      const {returnSourceConfig, nearbySourceConfig} = saved;
      // The two switches come after the spread of saved, because they are sent the other way
      // round: a sent "0" is stored as 1. A switch left out is stored as 0.
      settings = {
        ...settings,
        ...saved,
        returnSourceConfig: isOn(returnSourceConfig),
        nearbySourceConfig: isOn(nearbySourceConfig),
      };
      // Compared as a number, so the text "2" would not start listening.
      if (operType === 2) settings.listenOrderConfig = 1;
      return {};
    },
    'oms-app/carrier/orderListen/stopOrderListen': () => {
      settings.listenOrderConfig = 0;
      return {};
    },
  };
};
