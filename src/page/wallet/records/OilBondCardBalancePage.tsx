/*
 * Lists what is frozen on one oil card. The account number arrives as the bare start value of the
 * screen and goes out as the one parameter of the list, which fetches its pages itself.
 */
import {StyleSheet, Text, View} from 'react-native';
import {colour, look} from '../../widget/look';
import {Card} from '../../widget/Card';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';

/** All texts are ready to be shown. */
interface OilFreeze {
  bizNo?: string;
  operateRemark?: string;
  money?: string | number;
  createTime?: string;
}

/** What is frozen on an oil card. */
export class OilBondCardBalancePage extends BaseCommPage {
  /**
   * An empty value becomes undefined, so that no empty text stands for an account.
   */
  bookNo = this.getBareParam() || undefined;

  render() {
    return (
      <PageFrame page={this} title="衡远油卡冻结明细查询">
        <UIFlatListView
          autoRefresh
          params={{bookNo: this.bookNo}}
          path="oilcard-app/oilcard/queryOilcardFreezeList"
          renderItemView={renderFreeze}
        />
      </PageFrame>
    );
  }
}

/**
 * The amount is not formatted here: 600.00 shows as 600.00元, and without an amount the unit stands
 * alone. The long text takes the free width of the row, so the amount keeps its place at the
 * right.
 */
const renderFreeze = ({bizNo, operateRemark, money, createTime}: OilFreeze) => (
  <Card style={styles.card}>
    <Text style={[look.label, look.line, styles.number]}>{bizNo}</Text>
    <View style={styles.row}>
      <Text style={[look.name, styles.reason]}>{operateRemark}</Text>
      <Text style={[look.name, styles.money]}>{money}元</Text>
    </View>
    <Text style={look.label}>{createTime}</Text>
  </Card>
);

const styles = StyleSheet.create({
  card: {padding: 14, gap: 10},
  number: {paddingBottom: 10},
  row: {flexDirection: 'row', gap: 10},
  reason: {flex: 1},
  money: {color: colour.action},
});
