/*
 * Shows the stored rating of one waybill. When the page mounts it loads the rated items by
 * `orderId` into the state, and each item is then drawn as a card from two conversions: what was
 * asked and what was answered. The cards get no handler for changes.
 */
import {ScrollView} from 'react-native';
import type {ScreenData} from '../../../../core/navigation/ScreenName';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {load} from '../../../widget/page/exchange';
import {PageFrame} from '../../../widget/page/PageFrame';
import {UILabel} from '../../../widget/UILabel';
import type {Rating, RatingQuestion, RatingWords} from '../Rating';
import {RatingCard} from '../RatingCard';
import {type BusinessEvaluationItemList, ReqToEvaluationPage} from './waybillRatingRequests';

/**
 * Adds this page's parameters to the shared interface, which is what types `getParams` below.
 */
declare module '../../../../core/navigation/ScreenName' {
  interface ScreenData {
    EvaluateDetailPage: {orderId?: string};
  }
}

const words: RatingWords = {comment: {}, pictures: {title: '附件', max: 0}};

/** How the carrier has rated the platform's service on one waybill. */
export class EvaluateDetailPage extends BaseCommPage<{items: BusinessEvaluationItemList[]}> {
  params = this.getParams<ScreenData['EvaluateDetailPage']>();
  state = {items: [] as BusinessEvaluationItemList[]};

  async componentDidMount() {
    super.componentDidMount();
    const {orderId = ''} = this.params;
    const stored = await load(this, new ReqToEvaluationPage({orderId}));
    // Without a reply or without its data the list stays empty, and the page shows just its
    // heading.
    if (stored?.data) this.setState({items: stored.data.businessEvaluationItemList});
  }

  render() {
    return (
      <PageFrame page={this} title="服务评价">
        <ScrollView>
          <UILabel style={LABEL} title="承运方服务评价" />
          {this.state.items.map((item, place) => (
            <RatingCard key={place} question={questionOf(item)} rating={ratingOf(item)} words={words} />
          ))}
        </ScrollView>
      </PageFrame>
    );
  }
}

const LABEL = {paddingHorizontal: 14};

/**
 * An empty text means that the part was not rated, so it is hidden; a score of "0" still shows
 * stars. The tag's name serves as its id and must match the names in `ratingOf`, or the chosen
 * tags would not be recognised.
 */
const questionOf = (item: BusinessEvaluationItemList): RatingQuestion => ({
  name: item.itemName,
  hasStars: item.itemScore !== '',
  hasGrades: item.level !== '',
  parts: [item.itemComment !== '' && 'comment', item.fileDtoList.length > 0 && 'pictures', 'tags'],
  tags: item.tagDtoList.map(({tagName}) => ({id: tagName, name: tagName})),
});

/**
 * The empty level has to be caught first: `Number('')` is 0, which stands for good.
 */
const ratingOf = ({
  itemScore,
  level,
  itemComment,
  fileDtoList,
  tagDtoList,
}: BusinessEvaluationItemList): Rating => ({
  score: Number(itemScore),
  level: level === '' ? undefined : Number(level),
  comment: itemComment,
  pictures: fileDtoList.map(({fileUrl}) => fileUrl),
  tags: tagDtoList.map(({tagName}) => tagName),
});
