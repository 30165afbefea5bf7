/*
 * Lists the personal-safety protections page by page, each as a card. The purchase status picks
 * the badge and the notice, and it also decides which values are shown: those that hold only for a
 * successful purchase turn into a dash otherwise. Request and drawing are plain functions outside
 * the class, since neither needs the page.
 */
import {StyleSheet, View} from 'react-native';
import {Card} from '../../widget/Card';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UILabel} from '../../widget/UILabel';
import {ReqPersonalSafetyList, type SafetyService} from './safetyRequests';

const BOUGHT = '2';

/**
 * Object keys are texts, so the entries 4 and 5 are found by the statuses "4" and "5".
 */
const purchases: Partial<Record<string, {says: string; picture: string; notice?: string}>> = {
  [BOUGHT]: {says: '购买成功', picture: 'icon_personal_safety_ok'},
  4: {
    says: '已退保',
    picture: 'icon_personal_safety_tb',
    notice: '当前人身安全保障服务已退保，您不能享受保障服务且平台不收取保障服务费',
  },
  5: {
    says: '购买失败',
    picture: 'icon_personal_safety_error',
    notice: '当前人身安全保障服务购买失败，您不能享受保障服务且平台不收取保障服务费',
  },
};

const covers: Partial<Record<string, string>> = {1: '保障中', 2: '保障完成'};

/**
 * The unit is added only to a value that is there: "10.5" with "万元" gives "10.5万元", and an empty
 * or absent value gives a bare dash. The text "0" is not empty, so it keeps its unit.
 */
const given = (value: string, unit = '') => (value ? value + unit : '-');

/** The personal-safety protection that the user has bought. */
export class PersonalSafetyPage extends BaseCommPage {
  render() {
    return (
      <PageFrame page={this} title="人身安全保障服务管理">
        <UIFlatListView load={loadServices} renderItemView={renderService} />
      </PageFrame>
    );
  }
}

const loadServices = (nowPage: number) => new ReqPersonalSafetyList({nowPage});

const renderService = (service: SafetyService) => {
  // A status without an entry, such as "1", leaves this undefined: the card then has no badge, and
  // the notice gets no text.
  const purchase = purchases[service.status];
  // Hides a value even if the service sent it: status "4" with a policy number still shows a dash
  // there. The order number and the plate do not pass through here, so they show for any status.
  const ifBought = (text: string) => (service.status === BOUGHT ? text : '-');
  return (
    <Card>
      <View style={styles.head}>
        <UILabel style={styles.title} title="购买状态" />
        {purchase && (
          <UIImage accessibilityLabel={purchase.says} source={purchase.picture} style={styles.state} />
        )}
      </View>
      <Notice text={purchase?.notice} />
      <CommonItem
        data={[
          {label: '人身安全保障服务单号:', value1: ifBought(given(service.policyNo))},
          {label: '运单号:', value1: given(service.orderId)},
          {label: '车牌号:', value1: given(service.plateNumber)},
          {label: '保障期间:', value1: ifBought('摘单成功时起至确认收货时止(最长7天)')},
          {label: '保障服务费金额:', value1: ifBought(given(service.realGuaranteeFee, '元'))},
          {
            label: '意外死亡保障金额:',
            value1: ifBought(given(service.accidentalDeathInsuranceAmount, '万元')),
          },
          {
            label: '意外伤残最高保障金额:',
            value1: ifBought(given(service.maximumCoverageAccidentalDisability, '万元')),
          },
          {
            label: '意外医疗保障保额:',
            value1: ifBought(given(service.accidentalMedicalInsuranceAmount, '万元')),
          },
          {label: '保障状态:', value1: ifBought(covers[service.policyStatus] ?? '-')},
        ]}
      />
    </Card>
  );
};

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14},
  title: {flex: 1},
  state: {width: 79, height: 24},
});
