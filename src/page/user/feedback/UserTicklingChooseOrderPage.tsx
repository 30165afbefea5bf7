/*
 * Lists waybills, lets the user narrow them down by number and hands the chosen one to the page
 * that opened this one. The search text is a plain field and not state: typing draws nothing, and
 * the list picks the text up when it loads. State merely says whether the search box is open, so
 * opening or closing it keeps the list and what it has loaded.
 */
import {createRef} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {placeName} from '../../common/waybill/placeName';
import {WaybillChoice} from '../../common/waybill/WaybillChoice';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {UISearchView} from '../../widget/list/UISearchView';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {PageHead} from '../../widget/page/PageHead';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ReqQueryPromblemFeedbackOrderList, type RspQueryPromblemFeedbackOrder} from './feedbackRequests';

/**
 * Adds this page's parameters to the shared table of screens, which gives `getParams` below their
 * type.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    UserTicklingChooseOrderPage: {
      /** The one chosen so far. */
      orderId?: string;
      /**
       * Receives the number before this page closes. Leaving without a choice never calls it.
       */
      callback?: (orderId: string) => void;
    };
  }
}

const HINT = '运单号／运单号后6位';

/** Has the user choose the waybill that his ticket is about. */
export class UserTicklingChooseOrderPage extends BaseCommPage<{isSearching: boolean}> {
  /**
   * Decides between the normal title with a band below it and a head that holds the search box.
   */
  state = {isSearching: false};
  params = this.getParams<ScreenData['UserTicklingChooseOrderPage']>();

  private readonly list = createRef<ListHandle<RspQueryPromblemFeedbackOrder>>();
  /** What the user has typed into the search box. It stays when that is closed. */
  private search?: string;

  /**
   * Leaves both the text and the list as they are, so a search that was made stays in force.
   */
  private closeSearch = () => this.setState({isSearching: false});

  choose(orderId: string) {
    // A second tap must not close the form as well.
    if (!isShown(this)) return;
    this.params.callback?.(orderId);
    // Comes after the callback, so the form already has its number when it reappears.
    this._goBack();
  }

  render() {
    // While the search is closed, the box in the band is a mere picture of one:
    // `pointerEvents="none"` lets the tap through to the touchable around it, which opens the real
    // box. While it is open, the dimmed layer lies over the list, so a tap there closes the search
    // instead of choosing a waybill.
    const {isSearching} = this.state;
    return (
      <PageFrame head={isSearching ? this.renderSearch() : undefined} page={this} title="选择订单">
        {!isSearching && (
          <UITouchableOpacity
            accessibilityLabel={HINT}
            style={styles.band}
            onPress={() => this.setState({isSearching: true})}
          >
            <View pointerEvents="none">
              <UISearchView edit={false} placeholder={HINT} />
            </View>
          </UITouchableOpacity>
        )}
        <View style={styles.list}>
          <UIFlatListView
            load={currentPage => new ReqQueryPromblemFeedbackOrderList({orderId: this.search, currentPage})}
            ref={this.list}
            renderItemView={this.renderWaybill}
          />
          {isSearching && (
            <Pressable
              accessible={false}
              style={[StyleSheet.absoluteFill, styles.dim]}
              onPress={this.closeSearch}
            />
          )}
        </View>
      </PageFrame>
    );
  }

  /**
   * Submitting starts the list afresh, and `load` then reads the new text. It does not close the
   * box; that takes the cancel button or a tap on the dimmed list. Through `value` the last text
   * is back when the box opens again.
   */
  private renderSearch() {
    return (
      <PageHead style={styles.search}>
        <UISearchView
          autoFocus
          backGroundStyle={styles.box}
          keyboardType="numeric"
          placeholder={HINT}
          value={this.search}
          onChangeText={text => (this.search = text)}
          onSubmitEditing={() => void this.list.current?.onRefresh()}
        />
        <UITouchableOpacity style={styles.cancel} onPress={this.closeSearch}>
          <Text style={look.link}>取消</Text>
        </UITouchableOpacity>
      </PageHead>
    );
  }

  /**
   * Marks the waybill that the form had when this page was opened. Without one, `params.orderId`
   * is undefined and no row is marked.
   */
  renderWaybill = (waybill: RspQueryPromblemFeedbackOrder) => (
    <WaybillChoice
      company={waybill.consignorCompany}
      end={placeName(waybill.deliverPro, waybill.deliverCity, waybill.deliverDis)}
      freightType={waybill.freightType}
      goods={waybill.goodsDescription}
      isChosen={waybill.orderId === this.params.orderId}
      money={`${waybill.money}元`}
      orderId={waybill.orderId}
      start={placeName(waybill.despatchPro, waybill.despatchCity, waybill.despatchDis)}
      time={waybill.startTime}
      onPress={() => this.choose(waybill.orderId)}
    />
  );
}

const styles = StyleSheet.create({
  band: {paddingVertical: 8, backgroundColor: colour.card},
  list: {flex: 1},
  dim: {backgroundColor: 'rgba(0, 0, 0, 0.4)'},
  search: {flexDirection: 'row', alignItems: 'center', backgroundColor: colour.card},
  box: {flex: 1, marginRight: 0},
  cancel: {height: 48, justifyContent: 'center', paddingHorizontal: 15},
});
