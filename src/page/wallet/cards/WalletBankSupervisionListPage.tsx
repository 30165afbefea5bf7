/*
 * Lists the user's cards and hands the account's parameters from the route to each row, which
 * binds or releases its card for that account. Rows report back through `reload`, and the host's
 * event loads the list as well, so a row needs no state of its own for the result.
 */
import {createRef} from 'react';
import {Constant} from '../../../core/Constant';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {ReqBankList, type RsqBankList} from './bankCards';
import {WalletBankSupervisionItemView} from './WalletBankSupervisionItemView';

interface SupervisionParams {
  channelType?: string;
  subsidiaryId?: string;
}

/**
 * Declaration merging adds this page's parameters to the shared `ScreenData`, next to the code
 * that reads them.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    WalletBankSupervisionListPage: SupervisionParams;
  }
}

/** The cards to which the supervision account pays out. */
export class WalletBankSupervisionListPage extends BaseCommPage {
  private readonly params = this.getParams<SupervisionParams>();
  private readonly list = createRef<ListHandle<RsqBankList>>();

  private reload = () => void this.list.current?.refresh();

  private renderCard = (card: RsqBankList) => (
    <WalletBankSupervisionItemView
      key={card.cid}
      callBack={this.reload}
      channelType={this.params.channelType}
      item={card}
      page={this}
      subsidiaryId={this.params.subsidiaryId}
    />
  );

  render() {
    return (
      <PageFrame page={this} title="绑定监管户银行卡">
        <Notice icon="icon_comm_wh" text="您需至少绑定一张银行卡" />
        <UIFlatListView
          footer={{noMoreText: ''}}
          load={loadCards}
          ref={this.list}
          reloadOn={Constant.event_wallet_bank_list}
          renderItemView={this.renderCard}
        />
      </PageFrame>
    );
  }
}

/**
 * Takes no input, so the account's parameters do not narrow the list; they go out with a change to
 * a card.
 */
const loadCards = () => new ReqBankList();
