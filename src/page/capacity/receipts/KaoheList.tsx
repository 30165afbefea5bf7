/*
 * Shows the examination orders of a contract, with tabs by state and a card for each order.
 * KaoheList supplies the tabs, the ids of the login and the row renderer, while ReceiptList loads
 * the rows and switches tabs. Each load also calls askCount, whose result comes back as the badge
 * on the tab of waiting orders.
 */
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {CardActions} from '../../widget/Card';
import {colour} from '../../widget/look';
import {NumberedCard} from '../NumberedCard';
import {awaitsAnswer, type ExaminationOrderInfo, examinationStates} from './examinationOrder';
import {ReceiptList} from './ReceiptList';
import {QueryConfirmingNumForKaohe} from './receiptRequests';
import {EXAMINATION} from './signedReceiptTabs';
import {useCount} from './useCount';

/**
 * The places in this list matter: ReceiptList puts the badge on place 1, and REFUSED_TAB has to
 * point at the refused orders.
 */
const tabs = [
  {label: '全部', filter: {orderStatusList: [1, 2, 3, 4, 5]}},
  {label: '待确认', filter: {orderStatusList: [1, 2]}},
  {label: '已同意', filter: {orderStatusList: [3]}},
  {label: '已拒绝', filter: {orderStatusList: [4]}},
  {label: '已作废', filter: {orderStatusList: [5]}},
];

interface KaoheListProps {
  /** What was searched for. */
  contractNo: string;
  ownContractNo: string;
  onTab: () => void;
}

/** The examination orders of a contract. */
export const KaoheList = ({contractNo, ownContractNo, onTab}: KaoheListProps) => {
  const {customerId = '', userId = ''} = Method.getLogin();
  // The count is asked for the contract's own number and not for the one searched for, so a search
  // does not change what the badge counts.
  const [count, askCount] = useCount(new QueryConfirmingNumForKaohe({contractNo: ownContractNo}));
  return (
    <ReceiptList
      kind={EXAMINATION}
      params={{contractNo, carrierCustomerId: customerId, carrierUserId: userId}}
      path="ams-app/examinationOrder/queryExaminationList"
      renderItemView={renderOrder}
      tabs={tabs}
      waiting={count?.confirmingNum}
      onLoad={askCount}
      onTab={onTab}
    />
  );
};

const renderOrder = (item: ExaminationOrderInfo) => {
  const {orderStatus, orderStatusDesc} = item;
  const open = () => openPage('SignedReceiptDetail', {item});
  // An order without a status takes the colour of status 1.
  const state = examinationStates[String(orderStatus ?? 1)];
  return (
    <NumberedCard
      number={item.examinationOrderNumber}
      rows={[
        {label: '考核金额', value1: item.examineAmount, color: colour.refused, bold: true},
        {label: '承运方名称', value1: item.carrierName},
        {label: '车牌号', value1: item.plateNumber},
        {label: '调度姓名', value1: item.dispatcher},
        {label: '创建时间', value1: item.createdTime},
      ]}
      state={{text: orderStatusDesc, color: state?.color}}
      onPress={open}
    >
      <CardActions
        actions={[
          ['2', '3', '4', '5'].includes(String(orderStatus)) && {
            text: '查看修改记录',
            outlined: true,
            onPress: () => openPage('SignedReceiptsRecords', {item}),
          },
          awaitsAnswer(item) && {text: '去确认', onPress: open},
        ]}
      />
    </NumberedCard>
  );
};
