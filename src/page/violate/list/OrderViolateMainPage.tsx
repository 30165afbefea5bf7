import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {LanguageType} from '../../../core/language/LanguageType';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {NumUtil} from '../../../core/utils/NumUtil';
import {TextUtils} from '../../../core/utils/TextUtils';
import {CardActions} from '../../widget/Card';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import {SearchedList} from '../../widget/SearchedList';
import {Section} from '../../widget/Section';
import {TabView} from '../../widget/TabView';
import {breachKey} from '../breachStates';
import {ReqRetractBreachApply, type Retraction} from '../retraction';
import {RetractSheet} from '../RetractSheet';
import {DetailLink} from '../DetailLink';
import {ReqQueryAllBreachApply} from './listRequests';
import {applyIntervention, openBreach} from './rowActions';
import type {RspQueryAllBreachApply} from './RspQueryAllBreachApply';

const txt = LanguageType.getTxt;
const tabs = [
  {title: '申请中', finishFlag: '0'},
  {title: '历史记录', finishFlag: '1'},
];

/** An application moves from one tab to the other. */
const reloadLists = () => EventBus.getInstance().fireEvent(Constant.event_violate_refresh, true);

/** All applications for breaches of the user's waybills. */
export class OrderViolateMainPage extends BaseCommPage {
  /** A search begins the lists anew, but stays in its tab. */
  private tab = 0;

  private intervene = async (breach: RspQueryAllBreachApply) => {
    await applyIntervention(this, breach, 'toast');
    reloadLists();
  };

  private retract = ({orderId, breachApplyId}: RspQueryAllBreachApply) => {
    const send = async (reason: Retraction) => {
      const request = new ReqRetractBreachApply({orderId, breachApplyId, ...reason});
      const done = await submit(this, breachKey(breachApplyId), request, {refused: 'toast'});
      if (done) this._showToast('取消申请成功');
      reloadLists();
      return Boolean(done);
    };
    void this.askView(close => <RetractSheet onClose={() => close()} onConfirm={send} />);
  };

  render() {
    return (
      <PageFrame page={this} title={txt('违约管理')}>
        <SearchedList clear placeholder="请输入运单号查询">
          {(orderId = '') => (
            <TabView
              index={this.tab}
              tabs={tabs.map(({title, finishFlag}) => ({
                title: txt(title),
                page: (
                  <UIFlatListView
                    ends="short"
                    load={nowPage => new ReqQueryAllBreachApply({orderId, finishFlag, nowPage})}
                    reloadOn={Constant.event_violate_refresh}
                    renderItemView={this.renderBreach}
                  />
                ),
              }))}
              onChange={tab => (this.tab = tab)}
            />
          )}
        </SearchedList>
      </PageFrame>
    );
  }

  private renderBreach = (breach: RspQueryAllBreachApply) => {
    const {orderId: extra_order_id_string, breachMoney} = breach;
    const open = () => openBreach(breach);
    const openWaybill = () =>
      void RouterUtils.skipRouter(RouterUrl.WaybillCommDetailRouter, {extra_order_id_string});
    const isDue = breach.isHandel();
    const color = colour.waiting;
    return (
      <Section
        rows={[
          {
            label: txt('提交时间：'),
            value1: breach.applyTime,
            uniqueComponent: <DetailLink onPress={open} />,
          },
          {label: txt('运单号'), value1: extra_order_id_string, onPress: openWaybill},
          {label: txt('申请单号：'), value1: breach.breachApplyNumber},
          {label: txt('责任方：'), value1: breach.breachUserName},
          {label: txt('申请原因：'), value1: breach.breachTypeName},
          {label: txt('申请状态：'), value1: breach.formatBreachState(), color},
          {
            label: txt('责任方赔偿金额：'),
            value1: TextUtils.isEmpty(breachMoney) ? '' : NumUtil.round(breachMoney),
            color,
          },
        ]}
        onPress={open}
      >
        <CardActions
          actions={[
            breach.isShowApply() &&
              !breach.isTMS() && {
                text: txt('申请平台介入'),
                outlined: true,
                onPress: () => this.intervene(breach),
              },
            breach.isShowHandel() &&
              (isDue
                ? {text: '去处理', onPress: open}
                : {text: txt('撤回申请'), outlined: true, onPress: () => this.retract(breach)}),
          ]}
        />
      </Section>
    );
  };
}
