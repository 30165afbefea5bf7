import {ScrollView} from 'react-native';
import {uniqueAllLabelView} from '../../widget/commonPage/uniqueAllLabelView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Section} from '../../widget/Section';
import {type ContractData, QuerySignedCarrierContractInfo} from './signedContractRequests';
import {contractPage} from './signing';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ContractDetailsPage: ContractData;
  }
}

/** What there is to see of a signed contract. */
export class ContractDetailsPage extends BaseCommPage<{hasDocument: boolean}> {
  params = this.getParams<ContractData>();
  state = {hasDocument: false};

  async componentDidMount() {
    super.componentDidMount();
    const {documentId = ''} = this.params;
    const contract = await load(this, new QuerySignedCarrierContractInfo({documentId}));
    if (contract) this.setState({hasDocument: true});
  }

  render() {
    const {documentId = '', contractNo = '', contractVersion = ''} = this.params;
    const contract = {documentId, contractNo};
    const links = [
      {
        text: '保证金明细',
        url: 'ContractMarginDetailsPage',
        params: {...contract, contractVersion},
      },
      {text: '合同周期内数据达成情况', url: 'ContractAchieveDetailsPage', params: contract},
      {text: '违约金明细', url: 'ContractLiquidatedDamagesPage', params: contract},
    ] as const;
    const title = '查看电子合同';
    const document = {
      text: title,
      h5: true,
      h5Url: contractPage('contractedCapacityDetail', documentId),
      h5Name: title,
    };
    return (
      <PageFrame page={this} title="合同详情">
        <ScrollView>
          <Section
            rows={[...links, ...(this.state.hasDocument ? [document] : [])].map(link => ({
              uniqueAllLabel: uniqueAllLabelView(link),
            }))}
          />
        </ScrollView>
      </PageFrame>
    );
  }
}
