import {RouterUtils} from '../../../core/RouterUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {AntiDraudDialogNew} from './AntiDraudDialogNew';
import {AntiDraudDialogOld} from './AntiDraudDialogOld';
import {useAntiFraudNotice} from './useAntiFraudNotice';

export interface AntiDraudDialogProps {
  orderId?: string;
  setId?: string;
  /** The step of the order: a code of `PickAntiDraudActionNode`. */
  selectNode: string;
  /** As the screen knows it; else the back end tells. */
  goodsSource?: string;
  /** Runs once the driver has accepted the notice, so never when none was due. */
  onClose?: () => void;
  /** Runs when the driver does not go on with the order. */
  onFinish?: () => void;
}

/** Shows the notice against fraud that the back end wants for the order. The screen waits for nothing. */
export const AntiDraudDialog = ({
  orderId,
  setId,
  selectNode,
  goodsSource,
  onClose,
  onFinish = RouterUtils.skipPop,
}: AntiDraudDialogProps) => {
  const {notice, forget} = useAntiFraudNotice(orderId, setId);

  const close = () => {
    forget();
    onClose?.();
  };

  if (TextUtils.equals(notice?.alertFlag, '1')) {
    return <AntiDraudDialogOld onClose={close} />;
  }
  if (notice && TextUtils.equals(notice.alertFlag, '2')) {
    return (
      <AntiDraudDialogNew
        antiDraud={notice}
        goodsSource={goodsSource || notice.goodsSource}
        orderId={orderId}
        selectNode={selectNode}
        onClose={close}
        onFinish={onFinish}
      />
    );
  }
  return null;
};
