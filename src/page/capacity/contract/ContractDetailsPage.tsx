/*
 * Shows the entries of one signed contract, each a link to a further screen or to a web page. The
 * contract's data arrives as screen parameters and is handed on to the next screen. On mounting,
 * the back end is asked about the document, and its answer serves merely as a yes or no: the link
 * to the contract's text appears after a yes.
 */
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
    // After a refusal nothing is set, so the row stays hidden and the other three links remain
    // usable.
    if (contract) this.setState({hasDocument: true});
  }

  render() {
    const {documentId = '', contractNo = '', contractVersion = ''} = this.params;
    // Leaves out the version, which the margin link adds for itself.
    const contract = {documentId, contractNo};
    return (
      <PageFrame page={this} title="合同详情">
        <ScrollView>
          <Section
            rows={[
              link({
                text: '保证金明细',
                url: 'ContractMarginDetailsPage',
                params: {...contract, contractVersion},
              }),
              link({text: '合同周期内数据达成情况', url: 'ContractAchieveDetailsPage', params: contract}),
              link({text: '违约金明细', url: 'ContractLiquidatedDamagesPage', params: contract}),
              this.state.hasDocument &&
                link({
                  text: DOCUMENT,
                  h5: true,
                  h5Url: contractPage('contractedCapacityDetail', documentId),
                  h5Name: DOCUMENT,
                }),
            ]}
          />
        </ScrollView>
      </PageFrame>
    );
  }
}

const DOCUMENT = '查看电子合同';

/**
 * Wraps the label in the form that Section takes for a ready-made row. Being a const below the
 * class, it may be used in render but not while the class is being defined.
 */
const link = (row: Parameters<typeof uniqueAllLabelView>[0]) => ({uniqueAllLabel: uniqueAllLabelView(row)});
