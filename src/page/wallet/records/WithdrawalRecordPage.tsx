/*
 * Lists withdrawals from the wallet, narrowed by payment state and period. RecordList keeps the
 * query and load passes it on unchanged, since its names are already those of the request.
 * StateFilter applies a choice at once, whereas a new period waits for the next load, so choosing
 * a state also brings a waiting period into effect. Failed withdrawals get a red state and a row
 * with the reason.
 */
import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {lastDays, PeriodFilter} from '../../widget/list/PeriodFilter';
import {RecordList} from '../../widget/list/RecordList';
import {useNarrowing} from '../../widget/list/useNarrowing';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {Section} from '../../widget/Section';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ReqQueryDepositPassport, type WithdrawalRecord, withdrawalStates} from './withdrawalRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    WithdrawalRecordPage: {channelType?: string; bookNo?: string};
  }
}

/** What the user has withdrawn from the wallet. */
export class WithdrawalRecordPage extends BaseCommPage {
  /**
   * Because of ||, an empty channel type falls back to '1' as well as a missing one.
   */
  channelType = this.getParams<{channelType?: string}>().channelType || '1';

  /**
   * The state starts as '', not undefined, so the first request already carries the key.
   */
  render() {
    return (
      <PageFrame page={this} title="提现记录">
        <RecordList
          endless
          load={query => new ReqQueryDepositPassport(query)}
          renderItemView={renderWithdrawal}
          start={{...lastDays(), state: '', channelType: this.channelType}}
        >
          <StateFilter />
          <PeriodFilter applies="later" joint="至 " />
        </RecordList>
      </PageFrame>
    );
  }
}

const StateFilter = () => {
  const {query, narrow} = useNarrowing<{state: string}>();
  // Local to the control: the choice itself lives in the list's query, and the sheet is mounted
  // only while this is true.
  const [isOpen, setOpen] = useState(false);
  // The label is looked up from the query, so it cannot drift from what is requested. The initial
  // '' matches no option, which brings up the prompt in the hint colour.
  const chosen = withdrawalStates.find(({value}) => value === query.state);
  return (
    <>
      <UITouchableOpacity style={styles.state} onPress={() => setOpen(true)}>
        <UIImage source="icon_search" style={styles.icon} />
        <Text style={[look.text, styles.label, !chosen && styles.missing]}>
          {chosen?.label ?? '请选择付款状态'}
        </Text>
        <UIImage source="base_arrow_gray_down" style={styles.arrow} />
      </UITouchableOpacity>
      {isOpen && (
        <ChoiceSheet
          chosen={query.state}
          options={withdrawalStates}
          title="选择付款状态"
          onChoose={state => narrow({state})}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
};

/**
 * State is taken out of the record for the check, and the remaining fields fill the rows.
 */
const renderWithdrawal = ({state, ...withdrawal}: WithdrawalRecord) => {
  // String() lets a state of 5 match as well as '5'. A missing state becomes 'undefined' and does
  // not count as failed.
  const hasFailed = ['3', '5'].includes(String(state));
  return (
    <Section
      rows={[
        {label: '提现申请时间：', value1: withdrawal.applyTime},
        {label: '提现金额：', value1: withdrawal.moneyStr, bold: true},
        {
          label: '付款状态：',
          value1: withdrawal.stateStr,
          color: hasFailed ? '#FF2020' : colour.label,
        },
        {label: '收款银行卡：', value1: withdrawal.withdrawalAccount},
        hasFailed && {label: '返回报错：', value1: withdrawal.descriptionStr},
      ]}
    />
  );
};

/**
 * The spread of look.box comes first, so the values after it, such as the vertical padding of 0,
 * override the shared ones.
 */
const styles = StyleSheet.create({
  state: {
    ...look.box,
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 15,
    marginVertical: 4,
    paddingVertical: 0,
  },
  icon: {width: 16, height: 16},
  label: {flex: 1},
  missing: {color: colour.hint},
  arrow: {width: 14, height: 8},
});
