import {useState} from 'react';
import {SearchedList} from '../../widget/list/SearchedList';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {TabBar} from '../../widget/tabs/TabBar';
import {KaoheList} from './KaoheList';
import {PaicheList} from './PaicheList';
import {DISPATCH, signedReceiptTabs, useSignedReceiptTabs} from './signedReceiptTabs';

interface SignedReceiptsData {
  contractNo?: string;
  /** The kind to begin with: 0 dispatch orders, 1 examination orders. */
  tabIndex?: string | number;
  /** The tab within it. */
  secondTabIndex?: string | number;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    SignedReceipts: SignedReceiptsData;
  }
}

/** What was issued under a VIP contract, for the carrier to confirm. */
export class SignedReceipts extends BaseCommPage<{isOpen: boolean}> {
  params = this.getParams<SignedReceiptsData>();
  state = {isOpen: false};

  componentDidMount() {
    super.componentDidMount();
    const {tabIndex, secondTabIndex} = this.params;
    const kind = Number(tabIndex) || DISPATCH;
    signedReceiptTabs.showKind(kind);
    signedReceiptTabs.showState(kind, Number(secondTabIndex) || 0);
    // Only now, or the lists would first load for the tabs of the last visit.
    this.setState({isOpen: true});
  }

  render() {
    const {contractNo = ''} = this.params;
    return (
      <PageFrame page={this} title="VIP签约运力单据">
        {this.state.isOpen && (
          <SearchedList searchButton placeholder="请输入合同编号查询" start={contractNo}>
            {searched => <Receipts contractNo={searched || contractNo} ownContractNo={contractNo} />}
          </SearchedList>
        )}
      </PageFrame>
    );
  }
}

interface ReceiptsProps {
  contractNo: string;
  ownContractNo: string;
}

const kinds = [{title: '派车单'}, {title: '考核单'}];

const Receipts = (contract: ReceiptsProps) => {
  const {kind} = useSignedReceiptTabs();
  const [presses, setPresses] = useState(0);
  const show = (next: number) => {
    signedReceiptTabs.showKind(next);
    setPresses(presses + 1);
  };
  const List = kind === DISPATCH ? PaicheList : KaoheList;
  return (
    <>
      <TabBar index={kind} tabs={kinds} onPress={show} />
      <List key={presses} {...contract} />
    </>
  );
};
