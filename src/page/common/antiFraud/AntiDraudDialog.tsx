import {useCloseScreen} from '../../../core/navigation/closeScreen';
import {AntiDraudDialogNew} from './AntiDraudDialogNew';
import {DueNotice} from './DueNotice';

export interface AntiDraudDialogProps {
  orderId?: string;
  setId?: string;
  /** The step of the order: a code of `PickAntiDraudActionNode`. */
  selectNode: string;
  /** As the screen knows it; else the back end tells. */
  goodsSource?: string;
  /** Runs once the driver has accepted the notice, so never when none was due. */
  onClose?: () => void;
  /** Runs when the driver does not go on with the order. Without it the screen closes. */
  onFinish?: () => void;
}

/** Shows the notice against fraud that the back end wants for the order. The screen does not wait for it. */
export const AntiDraudDialog = ({
  orderId,
  setId,
  selectNode,
  goodsSource,
  onClose,
  onFinish,
}: AntiDraudDialogProps) => {
  const closeScreen = useCloseScreen();
  return (
    <DueNotice
      addressNotice={(notice, accept) => (
        <AntiDraudDialogNew
          antiDraud={notice}
          goodsSource={goodsSource || notice.goodsSource}
          orderId={orderId}
          selectNode={selectNode}
          onClose={accept}
          onFinish={onFinish ?? closeScreen}
        />
      )}
      orderId={orderId}
      setId={setId}
      onClose={onClose}
    />
  );
};
