import {ScrollView, StyleSheet, Text} from 'react-native';
import {Constant} from '../../../core/Constant';
import {gScreen_width} from '../../../core/device/screen';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {UIButton} from '../../widget/UIButton';
import {UIImage} from '../../widget/picture/UIImage';
import {UISteps} from '../../widget/UISteps';
import {PageFrame} from '../../widget/page/PageFrame';

const itemWidth = (gScreen_width - 80) / 3.5;

const steps = [
  {title: '确认装货', complete: true, first: true, showTip: true, itemWidth},
  {title: '确认卸货', complete: true, showTip: true, bubble: '装卸费审核', itemWidth},
  {title: '货主确认回单', itemWidth},
  {title: '结算回款', last: true, itemWidth},
];

/** Tells the driver who has claimed a loading and unloading fee what comes next. */
export class StevedoreSuccessPage extends BaseCommPage {
  render() {
    return (
      <PageFrame page={this} style={styles.page} title="提交结果">
        <ScrollView contentContainerStyle={styles.content}>
          <UISteps dataList={steps} />
          <UIImage source="order_success_icon" style={styles.picture} />
          <Text style={styles.title}>成功录入装卸费！</Text>
          <Text style={styles.text}>请等待平台审核，预计会在1个工作日内 审核完成</Text>
          <UIButton text="我知道了" width={260} onPress={RouterUtils.skipPop} />
        </ScrollView>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: {backgroundColor: Constant.color_white},
  content: {alignItems: 'center', paddingVertical: 20},
  picture: {width: 200, height: 150, marginTop: 40},
  title: {marginTop: 16, fontSize: 18, fontWeight: 'bold', color: Constant.color_333333},
  text: {
    marginTop: 10,
    marginBottom: 36,
    paddingHorizontal: 30,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: Constant.color_999999,
  },
});
