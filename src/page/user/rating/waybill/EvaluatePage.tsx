/*
 * Lets the carrier rate one waybill and sends the answers. The page loads the configured items,
 * turns them into questions for the form, and on saving reads the ratings back through the form's
 * ref and pairs them with the items by place. The entered ratings live in the form, while the
 * page's state holds just the items. After a successful save an event makes the waybill lists
 * reload, and the page closes.
 */
import {createRef} from 'react';
import {Text} from 'react-native';
import {Constant} from '../../../../core/Constant';
import {EventBus} from '../../../../core/EventBus';
import type {BaseResponse} from '../../../../core/http/BaseResponse';
import type {ScreenData} from '../../../../core/navigation/ScreenName';
import {onEvent} from '../../../../core/tracking/Tracking';
import {look} from '../../../widget/look';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {load} from '../../../widget/page/exchange';
import {finish} from '../../../widget/page/finish';
import {PageFrame} from '../../../widget/page/PageFrame';
import {submit} from '../../../widget/page/Run';
import {UILabel} from '../../../widget/UILabel';
import {NOTHING_TO_RATE, type Rating, type RatingQuestion, type RatingWords} from '../Rating';
import {RatingForm, type RatingHandle, ratingStands} from '../RatingForm';
import {
  type EvaluationItemConfigDetailDto,
  type EvaluationItemList,
  ReqEvaluationAdd,
  ReqToEvaluationAdd,
} from './waybillRatingRequests';

declare module '../../../../core/navigation/ScreenName' {
  interface ScreenData {
    EvaluatePage: {orderId?: string};
  }
}

const words: RatingWords = {
  unrated: '0分',
  comment: {placeholder: '点击这里输入服务评价'},
  pictures: {title: '上传附件', toast: '上传图片大小应小于10MB', max: 5},
};

/**
 * Undefined shows no notice, an empty list shows that there is nothing to rate, and a filled one
 * gives the form its questions.
 */
interface EvaluateState {
  /** Undefined until it is known what can be rated. */
  items?: EvaluationItemConfigDetailDto[];
}

/** Rates the platform's service on one waybill. */
export class EvaluatePage extends BaseCommPage<EvaluateState> {
  orderId = this.getParams<ScreenData['EvaluatePage']>().orderId ?? '';
  state: EvaluateState = {};
  form = createRef<RatingHandle>();

  componentDidMount() {
    super.componentDidMount();
    void this.loadItems();
  }

  private async loadItems() {
    const refused = (reply: BaseResponse<object>) => {
      // The default applies only while `items` is undefined: a refusal then turns it into an empty
      // list, so the notice appears. Questions that are already there survive a late refusal.
      this.setState(({items = []}) => ({items}));
      this._showMsgDialog(reply.getMsg());
    };
    const config = await load(this, new ReqToEvaluationAdd({orderId: this.orderId}), {refused});
    // The questions may have been asked for twice: what the user has answered since then stays.
    if (!config || this.state.items?.length) return;
    const items = config.evaluationItemConfigDetailList;
    this.setState({items});
    if (!items.length) this._showToast(NOTHING_TO_RATE);
  }

  save = async () => {
    const {orderId} = this;
    onEvent({event: 'click', pageId: 'wdpj', tableId: 'wdpj_qrbc', requestParam: {orderid: orderId}});
    // Without questions the button asks for them again and saves nothing. Once they have arrived,
    // the user has to rate and press again.
    if (!this.state.items?.length) return this.loadItems();
    const done = await submit(this, `rate waybill ${orderId}`, this.sendRating, {
      asked: ratingStands(this.form),
      // The waybill lists listen for this event and load anew, which moves the rated waybill and
      // updates the count.
      onSent: () =>
        EventBus.getInstance().fireEvent(Constant.event_evaluate_refresh, {key: 'refresh', value: ''}),
    });
    // If the sending fails, the page stays open with what was entered.
    if (done) finish(this, {say: '提交成功'});
  };

  /**
   * The ratings are read when the request is built, so a picture added shortly before is included.
   * The form's ratings must be in the order of its questions, which is that of `items`; otherwise
   * answers would go to the wrong item.
   */
  private sendRating = () => {
    const ratings = this.form.current?.getRatings() ?? [];
    const evaluationItemList = ratings.map((rating, place) => answerOf(this.state.items![place], rating));
    return new ReqEvaluationAdd({businessId: this.orderId, evaluationItemList}).request();
  };

  render() {
    const {items} = this.state;
    // The number of questions is also the form's key. When it goes from 0 to 4, React builds a new
    // form, whose ratings start together with its questions.
    const questions = (items ?? []).map(questionOf);
    return (
      <PageFrame page={this} pageId="wdpj" pageParams={{orderid: this.orderId}} title="我的评价">
        <RatingForm
          key={questions.length}
          askForScore="请选择评分"
          head={
            <>
              <UILabel style={LABEL} title="承运方服务评价" />
              {items?.length === 0 && <Text style={NOTHING}>{NOTHING_TO_RATE}</Text>}
            </>
          }
          praise="一键好评"
          questions={questions}
          ref={this.form}
          words={words}
          onSave={this.save}
        />
      </PageFrame>
    );
  }
}

const LABEL = {paddingHorizontal: 14};
const NOTHING = {...look.text, padding: 14};

/**
 * Type "1" gives stars, "2" gives grades, and others give neither. Tags carry a score only beside
 * stars; without stars `smartTagFlag` decides whether they show from the start. The id is the
 * tag's code, since that is what `answerOf` sends.
 */
const questionOf = (item: EvaluationItemConfigDetailDto): RatingQuestion => {
  const {itemName, evaluateType, commentFlag, fileFlag, smartTagFlag, tagConfigDtoList} = item;
  const hasStars = evaluateType === '1';
  return {
    name: itemName,
    hasStars,
    hasGrades: evaluateType === '2',
    parts: [commentFlag === '1' && 'comment', fileFlag === '1' && 'pictures', 'tags'],
    tags: tagConfigDtoList.map(({tagCode, tagName, tagScore}) => ({
      id: String(tagCode),
      name: tagName,
      score: hasStars ? Number(tagScore) : undefined,
    })),
    showsTags: hasStars ? undefined : smartTagFlag === '1',
  };
};

/**
 * A part that was not touched stays undefined and so drops out of the JSON. Tags that were chosen
 * and taken back are sent as an empty list.
 */
const answerOf = (
  {itemId: configItemId}: EvaluationItemConfigDetailDto,
  {score, level, comment, pictures, tags}: Rating,
): EvaluationItemList => ({
  configItemId,
  score,
  level,
  comment,
  evaluationFileList: pictures?.map(fileUrl => ({fileType: 0, fileUrl, configItemId})),
  evaluationTagList: tags?.map(tagCode => ({tagCode, configItemId})),
});
