/*
 * Loads the user's cards into a list and gives each row `reload` as its callback, so that a change
 * made in a row shows by loading the list again. A card that is to be verified comes back through
 * `enterAmount`, which opens the amount sheet and also ends in `reload`. State holds just one
 * flag, set by the last successful load: it decides whether the bottom button for a further card
 * is drawn.
 */
import {createRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {BottomButton} from '../../widget/BottomButton';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {addCard, ownerOfNewCard} from './addCard';
import {ReqBankList, type RsqBankList} from './bankCards';
import {WalletBankItemView} from './WalletBankItemView';
import {WalletBankVerifyDialog} from './WalletBankVerifyDialog';

/** The user's bank cards: added, verified, bound, deleted. */
export class WalletBankListPage extends BaseCommPage<{showAddBank: boolean}> {
  state = {showAddBank: false};

  private readonly list = createRef<ListHandle<RsqBankList>>();

  private load = async () => {
    const reply = await new ReqBankList().request();
    // A failed reply leaves the flag as it was, so a network fault does not take the button away.
    // An empty array gives `Boolean(0)` and a missing one `Boolean(undefined)`: both hide it, and
    // `NoCards` offers its own button instead.
    if (reply.isSuccess()) this.setState({showAddBank: Boolean(reply.data.rootArray?.length)});
    return reply;
  };

  /**
   * Does nothing while the list is not mounted, since the ref is null then.
   */
  private reload = () => void this.list.current?.refresh();

  private add = () => {
    // An undefined owner needs no further word here: `ownerOfNewCard` has shown the toast by then.
    const owner = ownerOfNewCard();
    if (owner) addCard(owner);
  };

  /** Each sheet belongs to one card, to the end. */
  private enterAmount = (item: RsqBankList) =>
    void this.askView(give => (
      <WalletBankVerifyDialog
        callBack={() => {
          // Ends the wait of `askView` first, then asks for the card's new state.
          give();
          this.reload();
        }}
        closeCallBack={give}
        item={item}
        page={this}
      />
    ));

  private renderCard = (card: RsqBankList) => (
    <WalletBankItemView
      key={card.cid}
      callBack={this.reload}
      item={card}
      page={this}
      verifyCallBack={this.enterAmount}
    />
  );

  render() {
    const {showAddBank} = this.state;
    return (
      <PageFrame
        bottom={showAddBank && <BottomButton text="添加银行卡" onPress={this.add} />}
        page={this}
        title="银行卡管理"
      >
        <UIFlatListView
          emptyComponentView={<NoCards onAdd={this.add} />}
          footer={{noMoreText: ''}}
          load={this.load}
          ref={this.list}
          reloadOn={Constant.event_wallet_bank_list}
          renderItemView={this.renderCard}
        />
      </PageFrame>
    );
  }
}

const NoCards = ({onAdd}: {onAdd: () => void}) => (
  <View style={styles.empty}>
    <UIImage source="wallet_bank_icon_3" style={styles.picture} />
    <Text style={look.name}>您还没有添加银行卡</Text>
    <UIButton borderRadius={22} fontSize={16} text="添加银行卡" width={260} onPress={onAdd} />
  </View>
);

const styles = StyleSheet.create({
  empty: {alignItems: 'center', gap: 20, paddingTop: 100},
  picture: {width: 150, height: 120},
});
