/*
 * Lists the driver's fee claims as cards, loaded page by page, and leads on to the form and the
 * details. One form page serves both a new claim and a correction, told apart by the type passed
 * to it. When that page calls back, the list is refreshed through the ref, so the cards show the
 * claim as it now stands.
 */
import {createRef} from 'react';
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {CardActions} from '../../widget/Card';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {claimStates, REJECTED} from './claimStates';
import {Section} from '../../widget/Section';
import {type FeeClaim, ReqFeeClaims} from './stevedoreRequests';

/** The loading and unloading fees that the driver has claimed. */
export class StevedoreListPage extends BaseCommPage {
  list = createRef<ListHandle<FeeClaim>>();

  /**
   * The ref is read when the callback runs, not when the form opens; without a mounted list the
   * call does nothing.
   */
  openForm = (data: {type: string; detailId?: string}) =>
    openPage('StevedoreAddEditPage', data, {callBack: () => this.list.current?.refresh()});

  render() {
    return (
      <PageFrame
        clickRight={() => this.openForm({type: '2'})}
        page={this}
        rightText="添加"
        title="装卸费管理"
      >
        <UIFlatListView
          load={nowPage => new ReqFeeClaims({nowPage})}
          ref={this.list}
          renderItemView={this.renderClaim}
        />
      </PageFrame>
    );
  }

  /**
   * An arrow function in a field keeps `this` when the list calls it. A state of '3' puts "修改"
   * before "查看详情"; for another state that entry is false. An absent state becomes '' and finds no
   * label.
   */
  renderClaim = (claim: FeeClaim) => {
    const {detailId, orderId, state = '', LTLOrderFlag, plateNumber, money, createdTime} = claim;
    const open = () => openPage('StevedoreDetailPage', {detailId});
    return (
      <Section
        badge={TextUtils.equals(LTLOrderFlag, 1) && <UIImage source="icon_lindan" style={BADGE} />}
        title={`运单号：${orderId ?? ''}`}
        rows={[
          {label: '车牌号：', value1: plateNumber},
          {label: '装卸费金额：', value1: money, bold: true},
          {label: '提交时间：', value1: createdTime},
        ]}
        state={claimStates[state]}
        onPress={open}
      >
        <CardActions
          actions={[
            TextUtils.equals(state, REJECTED) && {
              text: '修改',
              outlined: true,
              onPress: () => this.openForm({type: '3', detailId}),
            },
            {text: '查看详情', onPress: open},
          ]}
        />
      </Section>
    );
  };
}

const BADGE = {width: 34, height: 18};
