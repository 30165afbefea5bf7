import {gScreen_width} from '../../../core/device/screen';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {UISteps} from '../../widget/UISteps';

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
      <ResultScreen
        buttons={[{text: '我知道了', onPress: () => this._goBack()}]}
        head={<UISteps dataList={steps} />}
        headline="成功录入装卸费！"
        help="请等待平台审核，预计会在1个工作日内 审核完成"
        page={this}
        title="提交结果"
      />
    );
  }
}
