/*
 * Draws the two screens on which a carrier or a vehicle owner takes such an order. Both share one
 * component, and isOwners selects the plan with its checks and tracking as well as the row for the
 * person. The bottom button submits the form, which holds the state that the rows and the notice
 * share through its context.
 */
import {useState} from 'react';
import {Text} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {mayBeLocated} from '../../pick/check/location';
import {OrderPickOfferDriverView} from '../../pick/driver/OrderPickOfferDriverView';
import {useForm} from '../../pick/form/FormContext';
import {PickForm} from '../../pick/form/PickForm';
import {PickFrame} from '../../pick/form/PickFrame';
import {type Usage, usage} from '../../pick/form/usage';
import {OrderPickPersonView} from '../../pick/payee/OrderPickPersonView';
import {BottomButton} from '../../widget/BottomButton';
import {Card} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {useAnswer} from '../../widget/page/useAnswer';
import {screenOf} from '../../widget/page/screenOf';
import {QueryOmsDictConfigFromCache} from './feeRequests';
import {OrderGoodInfoTMSView} from './OrderGoodInfoTMSView';
import {OrderPickOfferTMSCarView} from './OrderPickOfferTMSCarView';
import {OrderBossPickingTMSDto, OrderCyrPickingTMSDto} from './tmsPicks';

const backFrom = (page: string) => usage({back: [[page, 'pick_detail_back']]});
const carriersBack = backFrom('OrderCyrPickingTMSPage');

/**
 * Hands every action on to the handler for going back, then reports the pick itself as well. The
 * event wants its key as orderid, hence the renaming.
 */
const carriersUsage: Usage = (action, form) => {
  carriersBack(action, form);
  const {orderId: orderid, sourceId} = form.record;
  if (action === 'pick') onEvent({pageId: 'qdqry', tableId: 'qdqry_qrqd', requestParam: {orderid, sourceId}});
};

const common = {seed: {action: PickSourceTools.ACTION_PICK, setId: undefined}, gate: mayBeLocated};
/**
 * The steps are given as a function and not as a finished list.
 */
const carriersPlan = {...common, usage: carriersUsage, steps: OrderCyrPickingTMSDto};
/**
 * Owners get no report of the pick. Their steps also leave out the role, the approval of the
 * vehicle and the pre-check that is nested in the carrier's account step.
 */
const ownersPlan = {...common, usage: backFrom('OrderBossPickingTMSPage'), steps: OrderBossPickingTMSDto};

/** A carrier or a vehicle owner takes an order of a shipper's own system. It is his once he has paid for it. */
const TmsPick = ({page, isOwners = false}: {page: BaseCommPage; isOwners?: boolean}) => {
  // The initialiser runs on the first render only, so one form lives as long as the screen.
  // Building it in the body would lose the user's entries with each redraw.
  const [form] = useState(() => new PickForm(page, isOwners ? ownersPlan : carriersPlan));
  return (
    <PickFrame
      asHimself={!isOwners}
      foot={<BottomButton text={LanguageType.getTxt('确认抢单')} onPress={() => void form.submit()} />}
      form={form}
      pageId={isOwners ? undefined : 'qdqry'}
      pageParams={{sourceid: form.record.sourceId}}
    >
      <OrderGoodInfoTMSView />
      {isOwners ? (
        <OrderPickOfferDriverView notesLicence={false} />
      ) : (
        <OrderPickPersonView canChange={false} notesLicence={false} />
      )}
      <OrderPickOfferTMSCarView />
      <PlatformNotice />
    </PickFrame>
  );
};

/** What the platform has to say about such orders at present. */
const PlatformNotice = () => {
  // Takes the form from the context, so this must be drawn inside PickFrame.
  const {sourceId, consignorUserId} = useForm().record;
  const notice = useAnswer(new QueryOmsDictConfigFromCache({consignorUserId, sourceId}));
  // Nothing is drawn until there is an answer, and no gap is left if none comes.
  return notice ? (
    <Card style={NOTICE}>
      <Text style={[look.name, WARNING]}>{notice.extendDataTwo}</Text>
      <Text style={[look.text, WARNING]}>{notice.dictRemark}</Text>
    </Card>
  ) : null;
};

const NOTICE = {gap: 8, padding: 14};
const WARNING = {color: colour.waiting};

export const OrderCyrPickingTMSPage = screenOf(page => <TmsPick page={page} />);

export const OrderBossPickingTMSPage = screenOf(page => <TmsPick isOwners page={page} />);
