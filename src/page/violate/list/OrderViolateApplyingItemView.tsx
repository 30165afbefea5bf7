/*
 * Draws one application as a card of labelled rows, with the buttons that its own checks allow.
 * The card, its link and the button for handling all open the same detail, while the waybill
 * number opens the waybill. Taking back and calling in the platform need the page for their
 * dialogs and messages, and they report by the refresh event, since the card holds no list that it
 * could reload.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {NumUtil} from '../../../core/utils/NumUtil';
import {TextUtils} from '../../../core/utils/TextUtils';
import {CardActions} from '../../widget/Card';
import {colour} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Section} from '../../widget/Section';
import {fireRefreshEvent} from '../breachStates';
import {DetailLink} from '../DetailLink';
import {applyIntervention, openBreach, retractBreach} from './rowActions';
import type {RspQueryAllBreachApply} from './RspQueryAllBreachApply';

interface ItemProps {
  page: BaseCommPage;
  item: RspQueryAllBreachApply;
}

/**
 * Leaves the request and the sheet to retractBreach, whereas OrderViolateListPage passes its own.
 */
const retract = ({page, item}: ItemProps) =>
  retractBreach(page, item, {
    refused: 'toast',
    // After a refusal the user stays where he is in a long list.
    reload: isRetracted => isRetracted && fireRefreshEvent(),
  });

/** An application among all those of the user. */
export const OrderViolateApplyingItemView = (props: ItemProps) => {
  const {item} = props;
  // The new name is the key under which the waybill screen is given the id below. An empty
  // breachMoney leaves its row blank instead of showing a rounded number.
  const {orderId: extra_order_id_string, breachMoney} = item;
  const txt = LanguageType.getTxt;
  const open = () => openBreach(item);
  const openWaybill = () =>
    void RouterUtils.skipRouter(RouterUrl.WaybillCommDetailRouter, {extra_order_id_string});
  // Shared by the state and the amount, whatever the state is.
  const color = colour.waiting;
  return (
    <Section
      rows={[
        {
          label: txt('提交时间：'),
          value1: item.applyTime,
          uniqueComponent: <DetailLink onPress={open} />,
        },
        {label: txt('运单号'), value1: extra_order_id_string, onPress: openWaybill},
        {label: txt('申请单号：'), value1: item.breachApplyNumber},
        {label: txt('责任方：'), value1: item.breachUserName},
        {label: txt('申请原因：'), value1: item.breachTypeName},
        {label: txt('申请状态：'), value1: item.formatBreachState(), color},
        {
          label: txt('责任方赔偿金额：'),
          value1: TextUtils.isEmpty(breachMoney) ? '' : NumUtil.round(breachMoney),
          color,
          bold: true,
        },
      ]}
      onPress={open}
    >
      <CardActions
        actions={[
          item.isShowApply() &&
            !item.isTMS() && {
              text: txt('申请平台介入'),
              outlined: true,
              // Offered only when the application allows it and is not a TMS one. The event is
              // handed over as the callback and not fired here.
              onPress: () => applyIntervention(props.page, item, 'toast', fireRefreshEvent),
            },
          item.isShowHandel() &&
            (item.isHandel()
              ? {text: '去处理', onPress: open}
              : {text: txt('撤回申请'), outlined: true, onPress: () => retract(props)}),
        ]}
      />
    </Section>
  );
};
