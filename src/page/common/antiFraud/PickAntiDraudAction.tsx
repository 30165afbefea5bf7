import {hotline} from '../hotline';
import {AddressNotice, type AddressNoticeTexts} from './AddressNotice';
import {DueNotice} from './DueNotice';

interface PickAntiDraudActionProps {
  orderId?: string;
  setId?: string;
  /** A code of `PickAntiDraudActionNode`. */
  selectNode: string;
  /** Runs once the user has accepted the notice, so never when none was due. */
  onClose?: () => void;
  /** Runs when the user wants to look at the order again, or has chosen a wrong address. */
  onFinish?: () => void;
}

const texts: AddressNoticeTexts = {
  title: '栖木衡远风险提示',
  warning: '谨防诈骗',
  paragraphs: [
    '司机师傅注意！您在途运单涉及行驶路线偏离系统规划路线预警！\n重要提醒：若有*陌生号码*联系您，以*“换地方卸货“”变更收货地址“*等为由要求改道，均*可能是诈骗* ！此类诈骗常冒充货主/收货人，诱导您脱离平台操作，存在货物、运费损失风险！',
    `正确做法： *第一时间*通过栖木衡远 APP/官方客服*（${hotline.routeDeviation}） 反馈核实* ，切勿轻信陌生电活私自改道！\n保障您的运输安全，平台与您共同防范！`,
  ],
  mark: '#FF3434',
  choose: '请选择',
  instruction: '请您确认该运单实际*卸货地址*:',
};

/** Warns a vehicle owner who assigns an order that trucks are lured off their route. */
export const PickAntiDraudAction = ({
  orderId,
  setId,
  selectNode,
  onClose,
  onFinish,
}: PickAntiDraudActionProps) => (
  <DueNotice
    addressNotice={(notice, accept, forget) => (
      <AddressNotice
        addressList={notice.addressList}
        orderId={orderId}
        selectNode={selectNode}
        texts={texts}
        onClose={accept}
        onFinish={() => {
          forget();
          onFinish?.();
        }}
      />
    )}
    orderId={orderId}
    setId={setId}
    onClose={onClose}
  />
);
