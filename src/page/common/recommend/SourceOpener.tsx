import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {TextUtils} from '../../../core/utils/TextUtils';
import {query, tellLoss, tellRefusal} from '../../widget/page/exchange';
import {UserType} from '../login/UserType';
import {OrderPickReactExtension} from '../pick/OrderPickReactExtension';
import {FlyingSingleDialog} from './FlyingSingleDialog';
import {ReqQueryFlyingOrderControl, type ReqQueryFlyingOrderControlData} from './ReqQueryFlyingOrderControl';
import type {RspRecommendSourceItem} from './RspRecommendSourceItem';

export interface SourceOpenerHandle {
  open: (item: RspRecommendSourceItem) => void;
}

interface SourceOpenerProps {
  ref: Ref<SourceOpenerHandle>;
  /** Runs before an order opens that the user may open. */
  onOpen?: (item: RspRecommendSourceItem) => void;
  /** Also lets users open orders who are not certified yet. */
  forEveryone?: boolean;
}

interface Warning {
  item: RspRecommendSourceItem;
  control: ReqQueryFlyingOrderControlData;
}

/**
 * Opens a recommended order in the host, unless the back end holds the user back or wants him warned first.
 *
 *   opener = createRef<SourceOpenerHandle>();
 *
 *   <GoodSourceRecommendItemView itemData={item} onPress={() => this.opener.current?.open(item)} />
 *   ...
 *   <SourceOpener ref={this.opener} />
 */
export const SourceOpener = ({ref, onOpen, forEveryone = false}: SourceOpenerProps) => {
  const [warning, setWarning] = useState<Warning>();
  const latestTap = useRef<object>(undefined);

  const show = (item: RspRecommendSourceItem) => {
    const {orderId = '', setId, sourceType = ''} = item;
    onOpen?.(item);
    if (!forEveryone && !UserType.isSeniorVip()) {
      OrderPickReactExtension.openOrderSourceDialog();
    } else if (TextUtils.isNoEmpty(setId)) {
      RouterUtils.skipRouter(RouterUrl.OrderSourceSetDetailRouter, {extra_order_id_string: setId});
    } else {
      OrderPickReactExtension.openWaybillDetails(String(orderId), String(sourceType));
    }
  };

  const open = async (item: RspRecommendSourceItem) => {
    // While the back end answers, the user may tap again, tap another order, or leave.
    const tap = {};
    latestTap.current = tap;
    const isLatest = () => tap === latestTap.current;
    const lost = () => {
      if (isLatest()) tellLoss();
    };
    const reply = await query(new ReqQueryFlyingOrderControl(), {indicator: 'none', lost});
    if (!reply || !isLatest()) return;

    if (!reply.isSuccess()) {
      tellRefusal(undefined, reply, 'toast');
    } else if (TextUtils.equals(reply.data.flyingOrderState, '0')) {
      show(item);
    } else {
      setWarning({item, control: reply.data});
    }
  };

  useImperativeHandle(ref, () => ({open}));
  useEffect(
    () => () => {
      latestTap.current = undefined;
    },
    [],
  );

  if (!warning) return null;
  const mayOpen = TextUtils.equals(warning.control.flyingOrderState, '1');
  return (
    <FlyingSingleDialog
      needTimer={mayOpen}
      tipMsg={warning.control.resultMsg}
      onClose={() => setWarning(undefined)}
      onCustomServer={() => Method.openLineServer()}
      onSubmit={() => mayOpen && show(warning.item)}
    />
  );
};
