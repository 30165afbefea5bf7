/*
 * Shows three tabs of paged lists: orders that claims can be filed for, and filed claims in two
 * groups told apart by a flag in the request. Each list is given a function that makes the request
 * for a page number and one that draws a row as a card. All three reload on CLAIMS_CHANGED, so a
 * change made from a card in one tab can move a claim to another.
 */
import {StyleSheet} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UITitleWhiteView} from '../../widget/page/UITitleWhiteView';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {TabView} from '../../widget/tabs/TabView';
import {CLAIMS_CHANGED} from '../claims';
import {ClaimCard} from './ClaimCard';
import {
  ReqQueryApplyAvailableList,
  ReqQueryApplyList,
  type RspQueryApplyAvailableListParams,
  type RspQueryApplyListParams,
} from './claimLists';
import {ProtectedOrderCard} from './ProtectedOrderCard';

/** The orders for which a claim can be filed, and the claims that were. */
export class ApplyProtectionMainPage extends BaseCommPage {
  render() {
    return (
      <PageFrame
        head={
          <UIImageBackGround
            resizeMode="stretch"
            source={http.imagUrl(pictures.claimHead)}
            style={styles.head}
          >
            <UITitleWhiteView isBlack isShowCustomer={false} title="申请保障" />
          </UIImageBackGround>
        }
        page={this}
      >
        <TabView
          eager
          tabs={[
            {
              title: '保障中',
              page: (
                <UIFlatListView
                  load={loadOrders}
                  reloadOn={CLAIMS_CHANGED}
                  renderItemView={this.renderOrder}
                />
              ),
            },
            {title: '已申请', page: this.renderClaims('1')},
            {title: '已完成', page: this.renderClaims('2')},
          ]}
        />
      </PageFrame>
    );
  }

  /**
   * Both claim tabs share this code and differ only in the flag, which the load function keeps for
   * each page number it is asked for.
   */
  private renderClaims = (tabFlag: string) => (
    <UIFlatListView
      load={nowPage => new ReqQueryApplyList({tabFlag, nowPage})}
      reloadOn={CLAIMS_CHANGED}
      renderItemView={this.renderClaim}
    />
  );

  /**
   * An arrow field, because the list gets it as a bare function: `this` must still be the page
   * that the card opens its dialogs on.
   */
  private renderOrder = (order: RspQueryApplyAvailableListParams) => (
    <ProtectedOrderCard order={order} page={this} />
  );

  private renderClaim = (claim: RspQueryApplyListParams) => <ClaimCard claim={claim} page={this} />;
}

const loadOrders = (nowPage: number) => new ReqQueryApplyAvailableList({nowPage});

const styles = StyleSheet.create({head: {height: 0.4 * gScreen_width}});
