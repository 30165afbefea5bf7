/*
 * Finds the clock-ins of one waybill by its number and lists them below whatever the parent passes
 * as children. What the user types goes into a ref, and a search takes it from there, sends it and
 * puts the answer into `records`, which the list draws. A second ref remembers the number searched
 * last, so that a late answer to an earlier search is dropped. A search that brings nothing back
 * leaves the earlier records standing.
 */
import {type ReactNode, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {UIListView} from '../../widget/list/UIListView';
import {UISearchView} from '../../widget/list/UISearchView';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {type ClockRecord, ReqQuerySaveCoordinateRecord} from './clockRequests';
import {colour, look} from '../../widget/look';

interface ClockRecordsProps {
  page: BaseCommPage;
  /** Scrolls with the records. */
  children: ReactNode;
}

/** Looks up the clock-ins of a waybill. */
export const ClockRecords = ({page, children}: ClockRecordsProps) => {
  /** Absent until a search has told whether there are any. */
  const [records, setRecords] = useState<ClockRecord[]>();
  // Drives the list's own refresh spinner, which stands in for the wait indicator that `load` is
  // told not to show.
  const [searching, setSearching] = useState(false);
  // Refs and not state, since neither is drawn: a keystroke renders nothing, and a search that is
  // still waiting reads the current value instead of the one from its own render.
  const typed = useRef('');
  const searched = useRef('');

  // Serves both the search button and pulling the list down, so a pull with an empty box also ends
  // in the toast.
  const search = async () => {
    const orderId = typed.current;
    if (!orderId) {
      page._showToast('请输入运单号');
      return;
    }
    // Set before the request goes out. If "9" is searched and then "12", the answer for "9" finds
    // "12" here and returns, leaving the spinner to the newer search.
    searched.current = orderId;
    setSearching(true);
    const request = new ReqQuerySaveCoordinateRecord({orderId});
    const found = await load(page, request, {indicator: 'none'});
    // Meanwhile the driver may have searched for another waybill.
    if (searched.current !== orderId) return;
    setSearching(false);
    // An answer without `rootArray` counts as no records and brings up the empty view, whereas no
    // answer at all changes nothing.
    if (found) setRecords(found.rootArray ?? []);
  };

  const searchBar = (
    <UISearchView
      clear
      onSubmitEditingEnable
      searchButton
      backGroundStyle={styles.searchBar}
      clearTouch={() => (typed.current = '')}
      keyboardType="numeric"
      placeholder="输入运单号可查询打卡记录"
      searchView={
        <UITouchableOpacity accessibilityLabel="查询" onPress={search}>
          <UIImage source="icon_clock_search" style={styles.searchButton} />
        </UITouchableOpacity>
      }
      showIcon={false}
      onChangeText={(text = '') => (typed.current = text)}
    />
  );

  return (
    <UIListView
      ListHeaderComponent={
        <>
          {children}
          {searchBar}
        </>
      }
      contentContainerStyle={styles.card}
      dataList={records}
      emptyComponentView={<NoRecords />}
      keyboardShouldPersistTaps="handled"
      refreshing={searching}
      renderItem={renderRecord}
      onRefresh={search}
    />
  );
};

const renderRecord = ({item: {createdTime, addr}}: {item: ClockRecord}) => (
  <View style={styles.record}>
    <View style={styles.dot} />
    <View style={styles.texts}>
      <Text style={styles.time}>打卡时间 {createdTime}</Text>
      <Text style={styles.address}>{addr}</Text>
    </View>
  </View>
);

const NoRecords = () => (
  <View style={styles.empty}>
    <UIImage source="icon_clock_empty" style={styles.emptyPicture} />
    <Text style={styles.address}>该运单未查询到打卡记录</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {margin: 12, paddingVertical: 16, borderRadius: 12, backgroundColor: colour.card},
  searchBar: {height: 40, marginTop: 24, marginBottom: 12, borderRadius: 20},
  searchButton: {width: 60, height: 34},
  record: {flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 10},
  dot: {width: 8, height: 8, marginTop: 6, borderRadius: 4, backgroundColor: colour.line},
  texts: {flex: 1, gap: 4},
  time: {...look.text, lineHeight: 20},
  address: {...look.label, lineHeight: 20},
  empty: {alignItems: 'center', gap: 8, paddingTop: 24},
  emptyPicture: {width: 130, height: 130},
});
