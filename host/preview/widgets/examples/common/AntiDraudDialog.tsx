/*
 * Puts order dialogs behind three buttons and shows them one at a time. A single string in state
 * holds the name of the case on show, and a dialog is mounted only while its name matches, so
 * closing one discards its state and the next opening starts afresh. The two AntiDraudDialog cases
 * differ in the order they are given and in whether onFinish is passed; the third case opens
 * PickAntiDraudAction directly with another node.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {AntiDraudDialog} from '../../../../../src/page/common/antiFraud/AntiDraudDialog';
import {PickAntiDraudAction} from '../../../../../src/page/common/antiFraud/PickAntiDraudAction';
import {PickAntiDraudActionNode} from '../../../../../src/page/common/antiFraud/PickAntiDraudActionNode';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import {warnedOrders} from '../../../../backEnd/replies/common/antiFraud';
import type {WidgetExample} from '../../WidgetExample';

const {plain, withAddresses} = warnedOrders;
/**
 * The node values are read from an instance, so one is built at module load just to take them.
 */
const {NODE_PICK, NODE_ASSIGN} = new PickAntiDraudActionNode();

const Example = () => {
  // One name instead of a flag per dialog means that two of them can't be mounted together.
  const [shown, setShown] = useState('');
  const close = () => setShown('');
  return (
    <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 15}}>
      {['AntiDraudDialogOld', 'AntiDraudDialogNew', 'PickAntiDraudAction'].map(name => (
        <UIButton key={name} text={name} width="48%" onPress={() => setShown(name)} />
      ))}
      {shown === 'AntiDraudDialogOld' && (
        <AntiDraudDialog orderId={plain} selectNode={NODE_PICK} onClose={close} />
      )}
      {shown === 'AntiDraudDialogNew' && (
        <AntiDraudDialog orderId={withAddresses} selectNode={NODE_PICK} onClose={close} onFinish={close} />
      )}
      {shown === 'PickAntiDraudAction' && (
        <PickAntiDraudAction
          orderId={withAddresses}
          selectNode={NODE_ASSIGN}
          onClose={close}
          onFinish={close}
        />
      )}
    </View>
  );
};

export const example: WidgetExample = {title: 'AntiDraudDialog, PickAntiDraudAction', render: Example};
