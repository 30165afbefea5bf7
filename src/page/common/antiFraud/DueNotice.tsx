import {type ReactNode, useState} from 'react';
import {TextUtils} from '../../../core/utils/TextUtils';
import {useAnswer} from '../../widget/page/useAnswer';
import {AntiDraudDialogOld} from './AntiDraudDialogOld';
import {ReqAntiDraud, type RespAntiDraud} from './antiFraudRequests';

interface DueNoticeProps {
  orderId?: string;
  setId?: string;
  /** Runs once the user has accepted the notice, so never when none was due. */
  onClose?: () => void;
  /** Draws the notice with a choice of the address. `accept` closes it and goes on, `forget` only closes it. */
  addressNotice: (notice: RespAntiDraud, accept: () => void, forget: () => void) => ReactNode;
}

/** The notice that the back end wants for the order, if any. Without an answer the user goes on as if none were due. */
export const DueNotice = ({orderId, setId, onClose, addressNotice}: DueNoticeProps) => {
  const due = useAnswer(new ReqAntiDraud({orderId, setId}));
  const [isOver, setOver] = useState(false);
  const notice = isOver ? undefined : due;

  const forget = () => setOver(true);
  const accept = () => {
    forget();
    onClose?.();
  };

  if (TextUtils.equals(notice?.alertFlag, '1')) return <AntiDraudDialogOld onClose={accept} />;
  return notice && TextUtils.equals(notice.alertFlag, '2') ? addressNotice(notice, accept, forget) : null;
};
