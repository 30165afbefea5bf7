/*
 * Searches the payments by waybill number. The field's text and the number searched for are kept
 * apart in the state, so typing asks for nothing until submitSearch copies one to the other. Each
 * submission also raises a counter that serves as the list's key, which makes React build a new
 * list and load it from the start.
 */
import {Keyboard, StyleSheet, Text} from 'react-native';
import {SearchHead} from '../../widget/list/SearchHead';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {shortFooter} from '../../widget/list/UIPagingListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {queryDeposits, type Release} from './depositRequests';
import {ReleaseCard} from './ReleaseCard';

/**
 * Adds this page's params to the shared list of screens.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    MyDepositSearchPage: {orderId?: string};
  }
}

interface SearchState {
  inputText: string;
  /** The waybill whose payments show; '' for all. */
  queryOrderId: string;
  /**
   * Counts submissions, so that searching again for the same number still loads anew.
   */
  searches: number;
}

/** What was paid out for one waybill. */
export class MyDepositSearchPage extends BaseCommPage<SearchState> {
  /**
   * Must stand before state, which reads it: fields are set in the order they are written. A
   * number or an absent value becomes a text here, so trim can't fail.
   */
  private opened = String(this.getParams<{orderId?: string}>().orderId ?? '').trim();
  state: SearchState = {inputText: this.opened, queryOrderId: this.opened, searches: 0};

  /**
   * Without an argument it takes the text in the field. An empty string is kept, as a default
   * replaces undefined only, and it searches for all waybills. Blanks go from the field too: '
   * 1025 ' becomes '1025' in both places.
   */
  submitSearch = (text = this.state.inputText) => {
    Keyboard.dismiss();
    const orderId = text.trim();
    this.setState(({searches}) => ({inputText: orderId, queryOrderId: orderId, searches: searches + 1}));
  };

  render() {
    const {inputText, queryOrderId, searches} = this.state;
    return (
      <PageFrame
        head={
          <SearchHead
            keyboardType="numeric"
            placeholder="请输入运单号"
            searchView={
              <UITouchableOpacity hitSlop={8} style={styles.button} onPress={() => this.submitSearch()}>
                <Text style={look.link}>搜索</Text>
              </UITouchableOpacity>
            }
            value={inputText}
            onChangeText={(text = '') => this.setState({inputText: text})}
            onSubmitEditing={this.submitSearch}
          />
        }
        page={this}
      >
        <UIFlatListView
          key={searches}
          footer={shortFooter}
          load={(page, rows) => queryDeposits({page, rows, orderId: queryOrderId})}
          renderItemView={renderRelease}
        />
      </PageFrame>
    );
  }
}

const renderRelease = (release: Release) => <ReleaseCard release={release} />;

const styles = StyleSheet.create({
  button: {height: '100%', justifyContent: 'center', paddingHorizontal: 10},
});
