/*
 * Collects stars for each criterion and an optional remark in a Draft, then submits them through
 * Run. Changes from the star rows and the text box land in the draft, and render reads them back
 * from there. On submit the values are copied and go with the ticket id through two steps, isRated
 * before saveRating, and the page is left only if the run reports success. The event fired while
 * saving is the one on which UserTicklingPage reloads its list.
 */
import {StyleSheet, Text} from 'react-native';
import {EventBus} from '../../../core/EventBus';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {Draft} from '../../widget/form/Draft';
import {FormScroll} from '../../widget/form/FormScroll';
import {TextBox} from '../../widget/form/TextBox';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {leave} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {UIButton} from '../../widget/UIButton';
import {FEEDBACK_CHANGED, ReqSaveEvaluate} from './feedbackRequests';
import {criteria, SatisfactionRows} from './SatisfactionRows';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    UserTicklingEvaluatePage: {feedbackId?: string; problemId?: string};
  }
}

/** Rates how a complaint or suggestion was handled. */
export class UserTicklingEvaluatePage extends BaseCommPage {
  params = this.getParams<ScreenData['UserTicklingEvaluatePage']>();
  /**
   * The stars must start at 0: isRated takes a falsy field for one not rated yet.
   */
  draft = new Draft(this, {speedValue: 0, attitudeValue: 0, availableValue: 0, message: ''});

  submitEvaluate = async () => {
    const {feedbackId: feedBackId = ''} = this.params;
    // The keys have to be those of ReqSaveEvaluate, since saveRating passes this object on as the
    // request's params.
    const rating = {...this.draft.values, feedBackId};
    const isDone = await Run.start(this, `rate feedback ${feedBackId}`, [isRated, saveRating], rating);
    if (isDone) leave(this);
  };

  render() {
    return (
      <PageFrame page={this} style={styles.page} title="满意度评价">
        <FormScroll style={styles.form}>
          <SatisfactionRows
            problemId={this.params.problemId}
            stars={this.draft.values}
            onChange={change => this.draft.put(change)}
          />
          <Text style={styles.label}>处理评价：</Text>
          <TextBox
            maxLength={500}
            placeholder="请输入评价内容"
            text={this.draft.values.message}
            onChangeText={this.draft.typed('message').onChangeText}
          />
          <UIButton
            fontSize={16}
            style={styles.button}
            text="确认提交"
            width={260}
            onPress={this.submitEvaluate}
          />
        </FormScroll>
      </PageFrame>
    );
  }
}

type Rating = ReqSaveEvaluate['params'];

/**
 * Finds the first criterion, in the order of criteria, whose field is still 0. With only 处理时效
 * rated it names 处理态度. The remark is not checked and may stay empty.
 */
const isRated: Step<Rating> = run => {
  const missing = criteria.find(({field}) => !run.form[field]);
  return missing ? run.refuse(`请对${missing.name}进行评分`) : true;
};

const saveRating: Step<Rating> = async run => {
  const done = await run.submit(new ReqSaveEvaluate(run.form), {
    refused: reply => run.page._showMsgDialog(reply.getMsg() || '评价失败，请重试'),
    onSent: () => EventBus.getInstance().fireEvent(FEEDBACK_CHANGED, {key: 'refresh'}),
  });
  // Each part waits for the one before. If submit yields nothing, the step gives false, neither
  // accept nor ask is called, and submitEvaluate does not leave the page.
  return Boolean(done) && (await run.accept('评价成功', [])) && run.ask({msg: '评价成功'});
};

const styles = StyleSheet.create({
  page: {backgroundColor: colour.card},
  form: {padding: 14},
  label: {...look.text, marginTop: 10, marginBottom: 8},
  button: {alignSelf: 'center', marginTop: 30},
});
