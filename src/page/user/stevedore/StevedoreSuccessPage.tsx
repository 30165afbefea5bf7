import {OrderSteps} from '../../common/waybill/OrderSteps';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ResultScreen} from '../../widget/page/ResultScreen';

/** Tells the driver who has claimed a loading and unloading fee what comes next. */
export class StevedoreSuccessPage extends BaseCommPage {
  render() {
    return (
      <ResultScreen
        buttons={[{text: '我知道了', onPress: () => this._goBack()}]}
        head={
          <OrderSteps confirmation="货主确认回单" done={2} start={['确认装货']} waitingFor="装卸费审核" />
        }
        headline="成功录入装卸费！"
        help="请等待平台审核，预计会在1个工作日内 审核完成"
        page={this}
        title="提交结果"
      />
    );
  }
}
