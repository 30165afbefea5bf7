/*
 * Shows one fuel order with its questions, either as a form to fill in or with the answers given
 * earlier. The order and the questions load side by side; a stored rating has to wait for the
 * order, whose number it is looked up by. Saving runs three steps: the form must be complete, the
 * order known, and then the rating is sent. The answers live in `RatingForm`, and the page reads
 * them through the `form` handle.
 */
import {createRef} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {http} from '../../../../core/http/http';
import {Method} from '../../../../core/Method';
import {amount} from '../../../../core/utils/NumUtil';
import {TextUtils} from '../../../../core/utils/TextUtils';
import {look} from '../../../widget/look';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {isShown, leave, load, quiet} from '../../../widget/page/exchange';
import {PageFrame} from '../../../widget/page/PageFrame';
import {Run, type Step} from '../../../widget/page/Run';
import {UIImage} from '../../../widget/picture/UIImage';
import {Section} from '../../../widget/Section';
import {NOTHING_TO_RATE, type RatingWords} from '../Rating';
import {RatingCard} from '../RatingCard';
import {RatingForm, type RatingHandle, ratingStands} from '../RatingForm';
import {
  answerOf,
  isAsked,
  type OilOrderData,
  orderFields,
  paidFor,
  questionOf,
  storedRating,
} from './oilRating';
import {
  type AppraiseConfigItem,
  type EOilOrderDetail,
  type OilEvaItemList,
  ReqAppraiseConfig,
  ReqAppraiseLotteryActivity,
  ReqGetAppraiseDetail,
  ReqOilOrderDetail,
  ReqSubmitAppraise,
} from './oilRatingRequests';

declare module '../../../../core/navigation/ScreenName' {
  interface ScreenData {
    EvaluateOilDetail: OilOrderData;
  }
}

const words: RatingWords = {
  comment: {label: '评论', placeholder: '对本次服务满意吗？油品质量如何？'},
  pictures: {title: '上传附件', toast: '上传图片大小应小于10MB，最多可上传6张', max: 6},
};

interface OilRatingState {
  /**
   * Absent until it has loaded and also after a failure, in which case `orderKnown` asks again.
   */
  order?: EOilOrderDetail;
  /**
   * Empty before loading, after a failure, and when nothing is asked. In all three cases `save`
   * loads the questions again.
   */
  items: AppraiseConfigItem[];
  stored: OilEvaItemList[];
  /** A prize can be won. */
  hasActivity: boolean;
}

/** Rates one purchase of fuel, or shows how it was rated. */
export class EvaluateOilDetail extends BaseCommPage<OilRatingState> {
  /**
   * Must stay above `tradeId` and `readOnly`: fields are set in the order in which they stand, and
   * both read it.
   */
  data = this.getParams<OilOrderData>();
  tradeId = String(this.data.tradeId ?? this.data.id ?? '');
  /**
   * An order in state 2 is already rated. Otherwise `readOnly` may come as true or 1, or as the
   * text of either.
   */
  readOnly =
    TextUtils.equals(this.data.evaluationState, 2) || ['true', '1'].includes(String(this.data.readOnly));

  state: OilRatingState = {items: [], stored: [], hasActivity: false};
  form = createRef<RatingHandle>();

  componentDidMount() {
    super.componentDidMount();
    void this.loadOrder();
    void this.loadItems();
    if (!this.readOnly) void this.loadActivity();
  }

  private async loadOrder() {
    const order = await load(this, this.orderRequest());
    if (!order) return;
    this.setState({order});
    if (!this.readOnly || !order.tradeImei) return;
    const rating = await load(this, new ReqGetAppraiseDetail({oilOrderNo: order.tradeImei}));
    this.setState({stored: rating?.appraiseInfo?.itemList ?? []});
  }

  /**
   * Builds a new request on each call, since both `loadOrder` and `orderKnown` may send one. An
   * empty `oilcardType` is left undefined.
   */
  orderRequest = () =>
    new ReqOilOrderDetail({oilcardType: this.data.oilcardType || undefined, tradeId: this.tradeId});

  private async loadItems() {
    const config = await load(this, new ReqAppraiseConfig());
    // The questions may have been asked for twice: what the user has answered since then stays.
    if (!config || this.state.items.length) return;
    const items = config.itemList.filter(isAsked);
    // The number of items is the `key` of the form, so going from 0 to 2 mounts a new form with
    // one blank answer for each question.
    this.setState({items});
    if (!items.length && !this.readOnly) this._showToast(NOTHING_TO_RATE);
  }

  private async loadActivity() {
    const {activityId} = (await load(this, new ReqAppraiseLotteryActivity(), quiet)) ?? {};
    // The second test is for '0', which as a text that is not empty would pass the first.
    this.setState({hasActivity: Boolean(activityId) && !TextUtils.equals(activityId, 0)});
  }

  save = async () => {
    if (!this.state.items.length) return this.loadItems();
    // `ratingStands` comes first because it notes the answers at the press. If they change while
    // `orderKnown` is still waiting, the rating is not sent.
    const steps = [ratingStands(this.form), orderKnown, saveRating];
    const {order} = this.state;
    const isDone = await Run.start(this, `rate fuel ${this.tradeId}`, steps, {order});
    if (isDone) leave(this);
  };

  render() {
    const {order, items, stored, hasActivity} = this.state;
    // Questions, items and ratings are matched by position, so none of these lists may be sorted
    // or filtered on its own.
    const questions = items.map(questionOf);
    const head = order && (
      <Section
        rows={[
          {label: '订单号：', value1: order.tradeImei},
          {label: '消费金额：', value1: `¥${paidFor(order, this.data) ?? '0.00'}`, bold: true},
        ]}
      />
    );
    return (
      <PageFrame page={this} title={this.readOnly ? '我的评价' : '我要评价'}>
        {this.readOnly ? (
          <ScrollView>
            {head}
            {items.map((item, place) => (
              <RatingCard
                key={place}
                question={questions[place]}
                rating={storedRating(item, place, stored)}
                words={words}
              />
            ))}
          </ScrollView>
        ) : (
          <RatingForm
            key={items.length}
            askForScore="请先完成星级评价"
            head={head}
            ornament={hasActivity && <UIImage source="ic_evaluate_prize" style={styles.badge} />}
            questions={questions}
            ref={this.form}
            words={words}
            onSave={this.save}
          />
        )}
      </PageFrame>
    );
  }
}

interface OilRating {
  order?: EOilOrderDetail;
}

type OilStep = Step<OilRating, EvaluateOilDetail>;

/** The order may have failed to load. Without its number the rating would belong to none. */
const orderKnown: OilStep = async run => {
  const {page, form} = run;
  if (form.order) return true;
  // Kept in the run for `saveRating` and in the page for the head. Without an order this step
  // returns false and nothing is sent.
  form.order = await run.load(page.orderRequest());
  if (form.order) page.setState({order: form.order});
  return Boolean(form.order);
};

const saveRating: OilStep = async run => {
  // This `form` is the handle to what the user filled in; `run.form` below holds the order.
  const {data, state, form} = run.page;
  const rate = () => {
    // Read only when the request is built. By then the first step has seen the pictures uploaded,
    // and `getRatings` takes them from the picture groups.
    const ratings = form.current?.getRatings() ?? [];
    const details = ratings.map((rating, place) => answerOf(state.items[place], rating, place));
    // The order cannot be absent here, since `orderKnown` would have stopped the run.
    return new ReqSubmitAppraise({...orderFields(run.form.order!, data), details}).request();
  };
  const result = await run.submit(rate);
  if (!result) return false;

  const isDrawn = amount(String(result.activityId)) > 0;
  const hasWon = isDrawn && result.lotteryFlag === '1';
  // An id of 5 with the flag '0' tells of a lost draw, and no id just says that the rating was
  // saved. A prize without a message gets a standard sentence.
  const told = hasWon ? result.lotteryMsg || '恭喜您中奖' : isDrawn ? '抱歉，您未中奖，谢谢参与' : '提交成功';
  if (!(await run.accept(told, []))) return false;
  if (hasWon) {
    const prize = {title: '', views: <Prize picture={result.imgUrl} text={told} />, ok: '开心收下'};
    // A user who is on another screen gets the prize on coming back. If it is closed without the
    // button, the step fails and the page stays open.
    return (await run.untilShown()) && run.ask(prize);
  }
  // Skipped when the user is elsewhere, so that the message is not told twice.
  if (isShown(run.page)) Method.showToast(told);
  return true;
};

const Prize = ({picture, text}: {picture: string; text: string}) => (
  <View style={styles.prize}>
    {picture !== '' && <UIImage source={http.imagUrl(picture)} style={styles.prizePicture} />}
    <Text style={look.name}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {position: 'absolute', top: -18, right: 10, width: 40, height: 40},
  prize: {alignItems: 'center', gap: 14},
  prizePicture: {width: 160, height: 160},
});
