/*
 * Shows the dispatch and examination orders of a contract in two lists that share one search bar.
 * On mounting, the page writes the kind and inner tab it was opened with into the shared
 * `signedReceiptTabs`, and only then renders the lists. From there on `Receipts` follows that
 * store: a press on a kind changes it, takes over the text from the search bar and mounts the
 * matching list afresh.
 */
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
  /**
   * Kept out of the state, so a keystroke does not render the page again; `Receipts` reads it
   * through a function when it needs it.
   */
  private typed?: string;

  componentDidMount() {
    super.componentDidMount();
    const {tabIndex, secondTabIndex} = this.params;
    // Parameters may come as text: "1" becomes 1, while a missing or non-numeric one becomes NaN
    // and falls back to the dispatch orders.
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
          <SearchedList
            searchButton
            placeholder="请输入合同编号查询"
            start={contractNo}
            onChangeText={text => {
              this.typed = text;
            }}
          >
            {searched => <Receipts ownContractNo={contractNo} searched={searched} typed={() => this.typed} />}
          </SearchedList>
        )}
      </PageFrame>
    );
  }
}

interface ReceiptsProps {
  ownContractNo: string;
  searched?: string;
  /** What stands in the search bar by now. */
  typed: () => string | undefined;
}

const kinds = [{title: '派车单'}, {title: '考核单'}];

const Receipts = ({ownContractNo, searched, typed}: ReceiptsProps) => {
  const {kind} = useSignedReceiptTabs();
  const [text, setText] = useState(searched);
  const [presses, setPresses] = useState(0);
  // Also runs on the list's `onTab`. If the text is empty or undefined, the contract the page was
  // opened for is queried.
  const takeTyped = () => setText(typed());
  const show = (next: number) => {
    signedReceiptTabs.showKind(next);
    takeTyped();
    // The count is the key of the list, so a press mounts it anew even when the kind stays the
    // same.
    setPresses(presses + 1);
  };
  const List = kind === DISPATCH ? PaicheList : KaoheList;
  return (
    <>
      <TabBar index={kind} tabs={kinds} onPress={show} />
      <List
        key={presses}
        contractNo={text || ownContractNo}
        ownContractNo={ownContractNo}
        onTab={takeTyped}
      />
    </>
  );
};
