/*
 * Maps the contract, capacity order and bill screens to their start data; an empty record opens a
 * screen without any.
 */
import {incomeBills} from '../../backEnd/replies/capacity/bills';
import type {ScreenSamples} from './ScreenSamples';

/**
 * Goes as it stands to four screens, and with defaultId 5107 added to
 * ContractDetailsOfDefaultPage.
 */
const contract = {documentId: 'D77120934406', contractNo: 'PT202411210088', contractVersion: '2'};

/**
 * Taken from the back end's own list, so that the bill opened is one it holds. BillSummary gets it
 * under bill, BillDetail under item; an empty list would leave both undefined.
 */
const [bill] = incomeBills;

export const capacity: ScreenSamples = {
  ContractCapacityPage: {},
  ContractCapacityAddPage: {user: 'newCarrier'},
  ContractCapacityDetailPage: {data: {relationId: '71082'}},
  CapacityOrderConfirmPage: {data: {dispatchOrderNumber: 'PC202506120031'}},
  CapacityOrderDetailPage: {data: {dispatchOrderNumber: 'PC202506050114', id: '30050114'}},
  WaybillCapacityOrderDetailPage: {data: {dispatchOrderNumber: 'PC202506060207'}},
  SignedReceipts: {data: {contractNo: 'VIP202504010017'}},
  SignedReceiptDetail: {data: {item: {examinationOrderNumber: 'KH202506090021'}}},
  SignedReceiptsRecords: {data: {item: {examinationOrderNumber: 'KH202506090021'}}},
  Bills: {data: {contractNo: 'VIP202504010017'}},
  BillSummary: {data: {bill}},
  BillDetail: {data: {item: bill}},
  HistoryListPage: {data: {dispatchOrderNumber: 'PC202506060207'}},
  ContractDetailsPage: {data: contract},
  ContractMarginDetailsPage: {data: contract},
  ContractAchieveDetailsPage: {data: contract},
  ContractLiquidatedDamagesPage: {data: contract},
  ContractDetailsOfDefaultPage: {data: {...contract, defaultId: '5107'}},
};
