import {Constant} from '../../../../core/Constant';
import {EventBus} from '../../../../core/EventBus';
import type {ScreenData} from '../../../../core/navigation/ScreenName';
import {onEvent} from '../../../../core/tracking/Tracking';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {load} from '../../../widget/page/exchange';
import {finish} from '../../../widget/page/finish';
import {PageFrame} from '../../../widget/page/PageFrame';
import {submit} from '../../../widget/page/Run';
import {UILabel} from '../../../widget/UILabel';
import type {Rating, RatingQuestion, RatingWords} from '../Rating';
import {RatingForm} from '../RatingForm';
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

/** Rates the platform's service on one waybill. */
export class EvaluatePage extends BaseCommPage<{items: EvaluationItemConfigDetailDto[]}> {
  orderId = this.getParams<ScreenData['EvaluatePage']>().orderId ?? '';
  state = {items: [] as EvaluationItemConfigDetailDto[]};

  componentDidMount() {
    super.componentDidMount();
    void this.loadItems();
  }

  private async loadItems() {
    const config = await load(this, new ReqToEvaluationAdd({orderId: this.orderId}));
    if (config) this.setState({items: config.evaluationItemConfigDetailList});
  }

  save = async (ratings?: Rating[]) => {
    const {orderId} = this;
    onEvent({event: 'click', pageId: 'wdpj', tableId: 'wdpj_qrbc', requestParam: {orderid: orderId}});
    if (!ratings) return;
    const evaluationItemList = this.state.items.map((item, place) => answerOf(item, ratings[place]));
    const rating = new ReqEvaluationAdd({businessId: orderId, evaluationItemList});
    const done = await submit(this, `rate waybill ${orderId}`, rating);
    // Also when no answer came: only the lists then tell whether it was saved.
    EventBus.getInstance().fireEvent(Constant.event_evaluate_refresh, {key: 'refresh', value: ''});
    if (done) finish(this, {say: '提交成功'});
  };

  render() {
    const {items} = this.state;
    return (
      <PageFrame page={this} pageId="wdpj" pageParams={{orderid: this.orderId}} title="我的评价">
        <RatingForm
          key={items.length}
          askForScore="请选择评分"
          head={<UILabel style={LABEL} title="承运方服务评价" />}
          praise="一键好评"
          questions={items.map(questionOf)}
          words={words}
          onSave={this.save}
        />
      </PageFrame>
    );
  }
}

const LABEL = {paddingHorizontal: 14};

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
