/*
 * Stacks two order views on a white background and feeds both the same order number. Example has
 * no state, so anything that changes on screen after mounting comes from the views themselves.
 */
import {View} from 'react-native';
import {PublicWelfareActivitiesView} from '../../../../../src/page/common/activity/PublicWelfareActivitiesView';
import {ShowOilLineView} from '../../../../../src/page/common/waybill/ShowOilLineView';
import type {WidgetExample} from '../../WidgetExample';

const ORDER = '102506120831045';

const Example = () => (
  <View style={{gap: 15, padding: 15, backgroundColor: '#fff'}}>
    <ShowOilLineView orderId={ORDER} />
    <PublicWelfareActivitiesView orderId={ORDER} starNode="4" />
  </View>
);

export const example: WidgetExample = {
  title: 'ShowOilLineView, PublicWelfareActivitiesView',
  render: Example,
};
