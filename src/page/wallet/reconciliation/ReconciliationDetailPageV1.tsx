/*
 * Shows one bill: its head, a section for each of its lines, the totals, and the company to which
 * the invoice is written. Lines and company come from two requests that start together when the
 * page mounts and fill separate fields of the state. The page renders from the start with what it
 * has, so either part may arrive first or stay empty.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {TextUtils} from '../../../core/utils/TextUtils';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {
  BILL_TYPE_1,
  ReqInvoiceSubsidiaryInfoDto,
  ReqReconciliationDetailV1,
  type RspInvoiceSubsidiaryInfoDto,
  type RspReconciliationDetailV1,
} from './billRequests';
import {formatNumber} from './formatNumber';

/**
 * The list of bills passes these on, for example checkId '70102505300230042', billType '3' and
 * subsidiaryId '2'.
 */
interface BillParams {
  checkId?: string;
  /**
   * Decides the state shown in the head: BILL_TYPE_1 gives 待确认, and anything else, a missing type
   * included, gives 已确认. It is taken from the parameters, not from the loaded bill.
   */
  billType?: string;
  subsidiaryId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ReconciliationDetailPageV1: BillParams;
  }
}

/**
 * Both fields are undefined until their request has succeeded.
 */
interface BillState {
  lines?: RspReconciliationDetailV1[];
  /** To whom the invoice is written. */
  payer?: RspInvoiceSubsidiaryInfoDto;
}

/** One bill of a settlement platform. */
export class ReconciliationDetailPageV1 extends BaseCommPage<BillState> {
  params = this.getParams<BillParams>();
  state: BillState = {};

  componentDidMount() {
    // The base class has a `componentDidMount` of its own, which this override would otherwise
    // replace.
    super.componentDidMount();
    // Neither load waits for the other, so a failure of one does not keep the other part from
    // being shown.
    void this.loadLines();
    void this.loadPayer();
  }

  private async loadLines() {
    const {checkId = ''} = this.params;
    const bill = await load(this, new ReqReconciliationDetailV1({checkId}));
    // Without a result the state is left as it is, and the page shows its labels without values.
    if (bill) this.setState({lines: bill.rootArray});
  }

  private async loadPayer() {
    const {subsidiaryId = ''} = this.params;
    const reply = await load(this, new ReqInvoiceSubsidiaryInfoDto({subsidiaryId}));
    // Touches `payer` alone: `setState` merges, so lines that have arrived earlier are kept.
    if (reply) this.setState({payer: reply.InvoiceSubsidiaryInfoDto});
  }

  render() {
    const {lines = [], payer} = this.state;
    // Head and totals are read from the first line, and the totals are not added up here. With
    // lines of 18432.5 and -320 and a `settleMoneyTotal` of 18112.5 on the first, the page shows
    // 18,112.5. A bill without lines leaves these values blank, while the company is still shown.
    const bill = lines.at(0);
    return (
      <PageFrame page={this} title="账单详情">
        <ScrollView contentContainerStyle={styles.content}>
          <Section
            rows={[
              {label: '主用户名称：', value1: bill?.carrierName},
              {label: '结算平台：', value1: bill?.subsidiaryName},
              {label: '制单日期：', value1: bill?.generationTimeStr},
            ]}
            state={{
              text: TextUtils.equals(this.params.billType, BILL_TYPE_1) ? '待确认' : '已确认',
              color: colour.waiting,
            }}
            title={bill?.checkNo ?? ''}
          />
          {lines.map((line, index) => (
            <Section
              key={index}
              rows={[
                {label: '费用类型：', value1: TextUtils.equals(line.feeType, 1) ? '运费' : '保费'},
                {label: '明细数：', value1: line.packingNum},
                {label: '本期结算金额：', value1: formatNumber(line.settleMoney)},
              ]}
              title={line.showOrderType()}
            />
          ))}
          <Section
            rows={[
              {label: '明细数合计：', value1: bill?.packingNumTotal, color: colour.waiting},
              {
                label: '本期结算金额合计：',
                value1: formatNumber(bill?.settleMoneyTotal),
                color: colour.waiting,
              },
              {label: '账单备注：', value1: bill?.packRemark},
            ]}
          />
          <Section
            rows={[
              {label: '公司名称：', value1: payer?.subsidiaryName},
              {label: '纳税人识别号：', value1: payer?.taxpayerIdentificationNumber},
              {label: '地址：', value1: payer?.companyAddress},
              {label: '电话：', value1: payer?.companyMobile},
              {label: '开户行：', value1: payer?.companyBank},
              {label: '账号：', value1: payer?.companyBankNumber},
            ]}
            title="开票信息"
          />
        </ScrollView>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({content: {paddingBottom: 8}});
