/*
 * Shows one month's bill in three blocks: what was paid, what was due with the sums that went into
 * it, and the adjustment carried to the following month. The bill comes whole from the page that
 * opened this one, so no request is made here and the figures are put on screen as strings without
 * any arithmetic. Grey boxes with distances and rates are slotted between the money rows, and the
 * button passes the same bill on to the detail page.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {dateAddMonths, dateFormat, dateOf} from '../../../core/utils/DateUtils';
import {ButtonRow} from '../../widget/Card';
import type {CommonItemE} from '../../widget/commonPage/CommonBody';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import type {IncomeBill} from './incomeBill';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    /**
     * The bill may be left out. The page then still opens, with its labels but no figures.
     */
    BillSummary: {bill?: IncomeBill};
  }
}

/** How the income of a month came about. */
export class BillSummary extends BaseCommPage {
  bill = this.getParams<{bill?: IncomeBill}>().bill ?? {};

  render() {
    const {bill} = this;
    // Takes the part after the first dash: '2025-03' gives '03', and the label reads '03月收入应调金额'.
    // With no billMonth the split yields a single empty part, so the default keeps 'undefined' out
    // of the label.
    const [, month = ''] = String(bill.billMonth ?? '').split('-');
    return (
      <PageFrame
        bottom={
          <ButtonRow
            actions={[
              {text: '查看明细', outlined: true, onPress: () => openPage('BillDetail', {item: bill})},
            ]}
          />
        }
        page={this}
        title="账单详情"
      >
        <ScrollView contentContainerStyle={styles.content}>
          <Section
            rows={[
              {label: '实际收入（元）', value1: bill.settleMoney, bold: true},
              {label: '已结算', value1: bill.settleMoney},
            ]}
          />
          <Section
            rows={[
              {label: '应得收入（元）', value1: bill.deservedIncome, bold: true},
              {label: '月保底收入', value1: bill.monthlyBaseIncome},
              explained({label: '实际行驶里程（km）', value1: bill.realDrivingDistance}),
              {label: `${month}月收入应调金额`, value1: bill.monthlyIncomeAdjustmentIncome},
              {label: '通行费', value1: bill.tollFee},
              {label: '油气费', value1: bill.oilGasFee},
              {label: '装卸费', value1: bill.loadingMoney},
              {label: '超里程补偿金额', value1: bill.overMileageCompensationMoney},
              explained(
                {label: '行驶里程超出（km）', value1: bill.mileageExceeded},
                {label: '超出部分计费（元/km）', value1: bill.freightPerKilometer},
              ),
              {label: '考核单收入调整', value1: bill.assessmentOrderIncomeAdjustmentMoney},
            ]}
          />
          <Section
            rows={[
              {label: '应调金额（元）', value1: bill.nextMonthlyIncomeAdjustmentIncome, bold: true},
              {
                label: `${monthAfter(bill.billMonth)}月收入应调金额`,
                value1: bill.nextMonthlyIncomeAdjustmentIncome,
              },
            ]}
          />
        </ScrollView>
      </PageFrame>
    );
  }
}

const monthAfter = (billMonth?: string) => {
  // Goes through a date instead of adding to the digits, so the year rolls over: '2025-12' becomes
  // '2026-01'. The year stays in the result, and a month that can't be read gives an empty string.
  const month = dateOf(billMonth);
  return month ? dateFormat(dateAddMonths(month, 1), 'YYYY-MM') : '';
};

/** What the row above was reckoned from. */
const explained = (...rows: Pick<CommonItemE, 'label' | 'value1'>[]): CommonItemE => ({
  // The labels serve as keys, so two rows in one box must not share a label.
  uniqueAllLabel: () => (
    <View style={[look.box, styles.box]}>
      {rows.map(({label, value1}) => (
        <View key={label} style={styles.row}>
          <Text style={look.label}>{label}</Text>
          <Text style={[look.text, styles.value]}>{value1}</Text>
        </View>
      ))}
    </View>
  ),
});

const styles = StyleSheet.create({
  content: {paddingBottom: 10},
  box: {gap: 8, marginHorizontal: 14, marginBottom: 4},
  row: {flexDirection: 'row', gap: 10},
  value: {flex: 1, textAlign: 'right'},
});
