/*
 * Lists the bills of one state. The tab of bills to confirm puts two buttons on each card, and a
 * decision reloads its list through a ref. The tab of confirmed bills holds the chosen period in
 * its state and feeds it both to the sum at the top and to the list, so that the two speak of the
 * same days. Both tabs share the card, the empty view and the path of the list.
 */
import {type ReactNode, useCallback, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {hotline} from '../../common/hotline';
import {CardActions} from '../../widget/Card';
import type {ListHandle} from '../../widget/list/UIFlatListView';
import {colour, look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {useAnswer} from '../../widget/page/useAnswer';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {Section} from '../../widget/Section';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {type BillPeriod, monthOf} from './billPeriod';
import {
  type Bill,
  BILL_TYPE_1,
  BILL_TYPE_2,
  billListPath,
  type BillType,
  ReqConfirmQuerySum,
} from './billRequests';
import {decideBill} from './decideBill';
import {formatNumber} from './formatNumber';
import {UIFlatListViewV1} from './UIFlatListViewV1';
import {UIProcuredTimePicker} from './UIProcuredTimePicker';

interface BillTabProps {
  page: BaseCommPage;
}

interface ReconciliationPageViewProps extends BillTabProps {
  billType: BillType;
}

/** The bills in one state. */
export const ReconciliationPageView = ({billType, page}: ReconciliationPageViewProps) =>
  billType === BILL_TYPE_1 ? <BillsToConfirm page={page} /> : <ConfirmedBills page={page} />;

const BillsToConfirm = ({page}: BillTabProps) => {
  const list = useRef<ListHandle<Bill>>(null);

  // Stays the same function as long as the page does, so a render of the tab gives the list
  // nothing new. The ref may be left out of the dependencies: its object never changes, and
  // `current` is read when the reload runs.
  const renderBill = useCallback(
    (bill: Bill) => {
      // decideBill calls reload after a success and also when no reply has come; a refusal leaves
      // the list as it is.
      const decide = (decision: 'confirm' | 'reject') =>
        decideBill(page, {bill, decision, reload: () => void list.current?.refresh()});
      return (
        <BillCard bill={bill} billType={BILL_TYPE_1}>
          <CardActions
            actions={[
              {text: '驳回', outlined: true, onPress: () => decide('reject')},
              {text: '确认', onPress: () => decide('confirm')},
            ]}
          />
        </BillCard>
      );
    },
    [page],
  );

  return (
    <View style={styles.tab}>
      <Notice
        text={`尊敬的客户，请认真核对账单信息，确认完毕后，将以此为依据进行结算、开票！如对账单信息有异议，可详询平台客服，电话${hotline.customerService}。更多明细请登陆PC端下载账单查看。`}
      />
      <UIFlatListViewV1
        autoRefresh
        emptyComponentView={noBills}
        params={paramsOf(BILL_TYPE_1)}
        path={billListPath}
        ref={list}
        renderItemView={renderBill}
      />
    </View>
  );
};

const ConfirmedBills = ({page}: BillTabProps) => {
  // Both values change in one step. The count grows with each choice, even if the same month is
  // chosen again, and as the key of the list it mounts a fresh one for the new period. The
  // initialiser runs at the mount and starts with the current month.
  const [{period, choices}, setChosen] = useState(() => ({period: monthOf(new Date()), choices: 0}));
  const [pulls, setPulls] = useState(0);
  const [isChoosing, setChoosing] = useState(false);
  // Has no value until an answer is there, so the total shows without an amount at first. The
  // request class fixes packingState and businessType to the same values that the list below
  // sends.
  const sum = useAnswer(
    new ReqConfirmQuerySum({generationTimeS: period.start, generationTimeE: period.end}),
    {
      also: [choices, pulls],
      refused: reply => page._showMsgDialog(reply.getMsg()),
    },
  );

  return (
    <View style={styles.tab}>
      <UIImageBackGround resizeMode="stretch" source="reconciliation_icon_1" style={styles.total}>
        <Text style={[look.name, styles.onPicture]}>
          账单总计 {sum?.AccountConfirmingSumDto?.settleMoneySum}
        </Text>
        <UITouchableOpacity hitSlop={8} style={styles.period} onPress={() => setChoosing(true)}>
          <Text style={[look.text, styles.onPicture]}>{period.label}</Text>
          <UIImage source="base_arrow_down" style={styles.arrow} />
        </UITouchableOpacity>
      </UIImageBackGround>
      <UIFlatListViewV1
        key={choices}
        autoRefresh
        emptyComponentView={noBills}
        params={paramsOf(BILL_TYPE_2, period)}
        path={billListPath}
        renderItemView={renderConfirmed}
        onPull={() => setPulls(pulls + 1)}
      />
      <UIProcuredTimePicker
        showMark={isChoosing}
        onChoose={chosen => {
          // The picker calls this once a period has passed its checks; after a refusal it stays
          // open.
          setChoosing(false);
          setChosen({period: chosen, choices: choices + 1});
        }}
        onClose={() => setChoosing(false)}
      />
    </View>
  );
};

/**
 * Without a period both dates go out as null, which is how the bills to confirm are asked for.
 * Confirmed bills of March 2026 go out with 2026-3-1 00:00:00 and 2026-3-31 23:59:59.
 */
const paramsOf = (packingState: BillType, period?: BillPeriod) => ({
  businessType: '1',
  packingState,
  generationTimeS: period?.start ?? null,
  generationTimeE: period?.end ?? null,
});

interface BillCardProps {
  bill: Bill;
  billType: BillType;
  children?: ReactNode;
}

/**
 * An amount of 1234567.5 shows as ￥1,234,567.5, and a missing one leaves the sign alone. The tap
 * hands on billType as well, so that the detail page knows in which state the bill was listed.
 */
const BillCard = ({bill, billType, children}: BillCardProps) => {
  const {checkId, checkNo, subsidiaryId, subsidiaryName, settleMoney, generationTime} = bill;
  return (
    <Section
      title={checkNo ?? ''}
      rows={[
        {label: '结算平台：', value1: subsidiaryName},
        {
          label: '本期结算金额：',
          value1: `￥${formatNumber(settleMoney)}`,
          color: colour.waiting,
          bold: true,
        },
        {label: '制单日期：', value1: generationTime},
      ]}
      onPress={() => openPage('ReconciliationDetailPageV1', {checkId, billType, subsidiaryId})}
    >
      {children}
    </Section>
  );
};

/**
 * Uses nothing of the page, so it can stand outside the component and needs no callback hook to
 * stay the same.
 */
const renderConfirmed = (bill: Bill) => <BillCard bill={bill} billType={BILL_TYPE_2} />;

const styles = StyleSheet.create({
  tab: {flex: 1},
  total: {height: 75, justifyContent: 'center', gap: 6, paddingHorizontal: 15},
  onPicture: {color: colour.card},
  period: {flexDirection: 'row', alignItems: 'center', gap: 6},
  arrow: {width: 12, height: 7},
  empty: {alignItems: 'center', paddingTop: 160},
  emptyPicture: {width: 200, height: 134},
  emptyText: {fontSize: 13, color: colour.hint},
});

/**
 * Built once, when the module loads, and so it has to stand below `styles`, which it reads at that
 * moment. The tabs further up may use it because they read it when they render.
 */
const noBills = (
  <View style={styles.empty}>
    <UIImage source="icon_pick_setting_empty" style={styles.emptyPicture} />
    <Text style={styles.emptyText}>没有找到相关信息</Text>
  </View>
);
