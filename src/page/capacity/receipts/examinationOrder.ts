import type {CardState} from '../../widget/Card';
import {paperColours} from '../paperColours';

/**
 * What a dispatcher adds to or takes from the income of a carrier. A plain record with whatever the service sends, since
 * an answer to it sends it back whole.
 */
export interface ExaminationOrderInfo {
  examinationOrderNumber?: string;
  /** See `examinationStates`. */
  orderStatus?: string | number;
  orderStatusDesc?: string;
  /** In yuan. */
  examineAmount?: string | number;
  examineDate?: string;
  /** "1": taken away, else added. */
  examineType?: string | number;
  examineReason?: string;
  plateNumber?: string;
  /** Who is under contract. "2": a driver, else a logistics enterprise. */
  carrierType?: string | number;
  carrierName?: string;
  contact?: string;
  dispatcher?: string;
  dispatcherContact?: string;
  modifyReason?: string;
  createdTime?: string;
  lastUptTime?: string;
  carrierCustomerId?: string;
  carrierUserId?: string;
}

export const examinationStates: Record<string, CardState | undefined> = {
  1: {text: '待确认', color: paperColours.open},
  2: {text: '变更待确认', color: paperColours.open},
  3: {text: '已同意', color: paperColours.agreed},
  4: {text: '已拒绝', color: paperColours.open},
  5: {text: '已作废', color: paperColours.over},
};

export const awaitsAnswer = ({orderStatus}: ExaminationOrderInfo) => ['1', '2'].includes(String(orderStatus));
