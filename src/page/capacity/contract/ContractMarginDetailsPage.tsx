/*
 * Shows three sums of a contract's security: what is due, what is paid and what is still to pay.
 * They are requested once on mounting, by contract number and version, and rendered just as they
 * come. A hint below tells the user where to find the single payments.
 */
import {ScrollView, StyleSheet, Text} from 'react-native';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {loadAnyway} from '../../widget/page/loadAnyway';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {type ContractData, GetMargin, type Margin} from './signedContractRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ContractMarginDetailsPage: ContractData;
  }
}

/** What a contract asks for as a security, and how much of it is paid. */
export class ContractMarginDetailsPage extends BaseCommPage<{margin?: Margin}> {
  state: {margin?: Margin} = {};

  async componentDidMount() {
    super.componentDidMount();
    const {contractNo, contractVersion} = this.getParams<ContractData>();
    // Unlike load, loadAnyway also hands over a reply that is a refusal, so sums that come with it
    // still reach the screen. The state may be set to undefined, which render allows for with its
    // optional access.
    this.setState({margin: await loadAnyway(this, new GetMargin({contractNo, contractVersion}))});
  }

  render() {
    const {margin} = this.state;
    return (
      <PageFrame page={this} title="保证金明细">
        <ScrollView>
          <Section
            rows={[
              {label: '应交保证金', value1: margin?.depositUpperLimitMoney},
              {label: '已交保证金', value1: margin?.payedDepositMoney},
              {label: '待交保证金', value1: margin?.waitPayedDepositMoney, bold: true},
            ]}
          />
          <Text style={[look.label, styles.hint]}>点击我的-衡远账本-冻结金额查看保证金支付明细</Text>
        </ScrollView>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({hint: {margin: 14}});
