/*
 * Fetches the stored rating of one feedback ticket once the page has mounted and shows it
 * read-only, the stars through SatisfactionRows and the remark below them. The answer passes from
 * load into the state, and render draws the body only when the state holds it. Until then the page
 * is just its frame and title.
 */
import {ScrollView, StyleSheet, Text} from 'react-native';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UILabel} from '../../widget/UILabel';
import {ReqViewEvaluate, type StoredSatisfaction} from './feedbackRequests';
import {SatisfactionRows} from './SatisfactionRows';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    UserTicklingEvaluateDetailPage: {feedbackId?: string; problemId?: string};
  }
}

/** How the user has rated the handling of his complaint or suggestion. */
export class UserTicklingEvaluateDetailPage extends BaseCommPage<{rating?: StoredSatisfaction}> {
  params = this.getParams<ScreenData['UserTicklingEvaluateDetailPage']>();
  state: {rating?: StoredSatisfaction} = {};

  async componentDidMount() {
    super.componentDidMount();
    // The route spells the id feedbackId, the service feedBackId; the renaming lets the shorthand
    // below fit the request. A missing id goes out as ''.
    const {feedbackId: feedBackId = ''} = this.params;
    const rating = await load(this, new ReqViewEvaluate({feedBackId}), {
      lost: () => this._showMsgDialog('加载失败，请重试'),
    });
    // Without a rating the state stays empty, which is what render tests for.
    if (rating) this.setState({rating});
  }

  render() {
    const {rating} = this.state;
    return (
      <PageFrame page={this} style={styles.page} title="满意度评价">
        {rating && (
          <ScrollView contentContainerStyle={styles.content}>
            <SatisfactionRows problemId={this.params.problemId} stars={rating} />
            {rating.message !== '' && (
              <>
                <UILabel title="处理评价(非必填)" />
                <Text style={[look.box, look.text]}>{rating.message}</Text>
              </>
            )}
          </ScrollView>
        )}
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({page: {backgroundColor: colour.card}, content: {padding: 14}});
