/*
 * Asks the carrier to confirm a prepayment before the form is sent, and answers true to go on or
 * false to stop. Type "2" first loads the words of the question from the back end; other types get
 * a fixed text chosen by the way. Both paths end in the same counting step, which waits for the
 * answer, records it and passes it on unchanged.
 */
import type {RefObject} from 'react';
import {StyleSheet} from 'react-native';
import {onEvent} from '../../../core/tracking/Tracking';
import type {FormPage} from '../form/FormPage';
import type {ShipmentUI} from '../form/ShipmentUI';
import type {Run, Step} from '../../widget/page/Run';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {ReqQueryAdvanceInfoBeforeCommit} from './feeRequests';
import type {PrepaymentHandle} from './ShipmentsTerracePay';

/** A form with a prepayment. */
interface PrepaidPage extends FormPage {
  prepayment: RefObject<PrepaymentHandle | null>;
  /** Under this name the answers are counted. */
  reviewId?: string;
}

const TITLE = '提交预付款审核';

/** Where the money goes when a vehicle owner gets it. */
const toOwner: Record<string, string> = {
  2: '提交后平台会进行审核，审核通过会将预付运费打款至您关联的车老板衡远油卡账户',
  3: '提交后平台会进行审核，审核通过后您关联的车老板可在其衡远账本和衡远油卡账户中进行查询',
};
/**
 * Stands in for each way without an entry above, including a way that is not set.
 */
const TO_OWNER_IN_CASH = '提交后平台会进行审核，审核通过后您关联的车老板可在其衡远账本中进行查询';

/** The carrier sees what he applies for before it goes out. */
export const reviewed: Step<ShipmentUI, PrepaidPage> = async run => {
  const {isAdvanceButtonOn, advanceInfo, advanceWay = ''} = run.form;
  // Without a prepayment there is nothing to confirm, so this passes at once and counts no event.
  if (isAdvanceButtonOn !== '1') return true;
  if (advanceInfo?.advanceType === '2') return reviewedByBackEnd(run);
  return counted(run, run.ask({title: TITLE, msg: toOwner[advanceWay] ?? TO_OWNER_IN_CASH, cancel: '取消'}));
};

const reviewedByBackEnd = async (run: Run<ShipmentUI, PrepaidPage>) => {
  const {form, page} = run;
  const review = await run.load(
    new ReqQueryAdvanceInfoBeforeCommit({
      orderId: form.orderId,
      weightDetails: form.getCargoIdWeightData(),
      advanceType: form.advanceWay,
      advanceOilRatio: form.oilRatio,
    }),
  );
  // Without an answer there is nothing to show, so the submission stops here, uncounted.
  if (!review) return false;
  const {totalMsg, tipFlag, attributeMsg, changRatioFlag, advanceRatio} = review;
  const answer = run.ask({
    title: TITLE,
    views: (
      <MarkedText
        markStyle={styles.marked}
        phrase={tipFlag === '1' ? attributeMsg : ''}
        style={styles.text}
        text={totalMsg}
      />
    ),
    cancel: '取消',
    // The next attempt goes out with the share that was proposed.
    onCancel: () => {
      // Changes the form only on cancel; confirming goes on with the share already chosen. The
      // handle is null while the prepayment part is not mounted, hence the optional call.
      if (changRatioFlag === '1') page.prepayment.current?.setOilRatio(advanceRatio);
    },
  });
  return counted(run, answer);
};

const counted = async ({page}: Run<ShipmentUI, PrepaidPage>, answer: Promise<boolean>) => {
  const goesOn = await answer;
  // Sent only after the carrier has answered, and only for pages that set a reviewId.
  if (page.reviewId) onEvent({pageId: page.reviewId, tableId: goesOn ? 'bt#onOkEvent' : 'bt#onCancelEvent'});
  return goesOn;
};

const styles = StyleSheet.create({
  text: {...look.text, lineHeight: 20},
  marked: {color: colour.action},
});
