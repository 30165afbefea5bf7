import type {ScreenSamples} from './ScreenSamples';

const contract = {documentId: 'D77120934406', contractNo: 'PT202411210088', contractVersion: '2'};

export const capacity: ScreenSamples = {
  ContractCapacityPage: {},
  ContractCapacityAddPage: {user: 'newCarrier'},
  ContractCapacityDetailPage: {data: {relationId: '71082'}},
  CapacityOrderConfirmPage: {data: {dispatchOrderNumber: 'PC202506120031'}},
  CapacityOrderDetailPage: {data: {dispatchOrderNumber: 'PC202506050114', id: '30050114'}},
  WaybillCapacityOrderDetailPage: {data: {dispatchOrderNumber: 'PC202506060207'}},
  HistoryListPage: {data: {dispatchOrderNumber: 'PC202506060207'}},
  ContractDetailsPage: {data: contract},
  ContractMarginDetailsPage: {data: contract},
  ContractAchieveDetailsPage: {data: contract},
  ContractLiquidatedDamagesPage: {data: contract},
  ContractDetailsOfDefaultPage: {data: {...contract, defaultId: '5107'}},
};
