/*
 * Shows the calls of the user who is logged in, page by page, found by the mobile number of the
 * login. The list asks loadCallRecords for a page and hands each record to drawCall. The service
 * need not send a total: a full page without one still leads to the next.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {type CallRecord, queryCallPhoneRecords} from '../../common/waybill/privateNumber';
import {Card, CardHead} from '../../widget/Card';
import {UIPagingListView} from '../../widget/list/UIPagingListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';

/**
 * Number keys become texts in an object, so a status of 1 and one of "1" both find 已接听. An unknown
 * status leaves the label without a value.
 */
const statuses: Record<string, string> = {0: '未咨询', 1: '已接听', 2: '振铃未接听'};

/** The calls that the user made about orders. */
export class OrderCallList extends BaseCommPage {
  render() {
    return (
      <PageFrame page={this} title="通话记录">
        <UIPagingListView ends="uncountedShort" query={loadCallRecords} renderItem={drawCall} />
      </PageFrame>
    );
  }
}

const loadCallRecords = (pageNum: number, pageSize: number) =>
  queryCallPhoneRecords({mobile: Method.getLogin().mobile, pageNum, pageSize});

/**
 * Fields may be missing from a record; the empty defaults keep the word "undefined" off the card.
 */
const drawCall = (call: CallRecord) => {
  const {despatchPro = '', despatchCity = '', deliverPro = '', deliverCity = ''} = call;
  return (
    <Card>
      <CardHead title={`运单号：${call.orderId ?? ''}`} />
      <View style={styles.rows}>
        <Text style={look.name}>{`${despatchPro}${despatchCity} → ${deliverPro}${deliverCity}`}</Text>
        <Text style={look.label}>{call.allCargoName}</Text>
        <Text style={look.label}>{`单价（含税）：${call.pbConsignorUnitMoney ?? ''}`}</Text>
        <Text style={look.label}>{`被咨询人姓名：${call.despatchName ?? ''}`}</Text>
        <Text style={look.label}>{`呼出时间：${call.callTime ?? ''}`}</Text>
        <Text style={look.label}>{`呼出状态：${statuses[call.callStatus ?? ''] ?? ''}`}</Text>
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({rows: {gap: 6, paddingHorizontal: 14, paddingVertical: 10}});
