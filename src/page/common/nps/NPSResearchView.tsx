/*
 * Asks the back end for an open survey and renders nothing until one with content arrives.
 * Choosing a score fetches the follow-up question for it, whose reasons stay inside
 * `NPSSelectContentView` and are read through a ref only when the user submits. A completed save
 * hides the survey, while a failed one leaves it as it was for another try. Postponing hides it at
 * once and repeats the first query.
 */
import {useCallback, useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {NO_NETWORK} from '../../../core/words';
import {query, quiet, tellRefusal} from '../../widget/page/exchange';
import {submit} from '../../widget/page/Run';
import {ImageFormat} from '../../widget/picture/ImageFormat';
import {UIButton} from '../../widget/UIButton';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {
  type NpsTreeList,
  ReqGetNPSQuestionnaire,
  ReqGetNpsScore,
  ReqSaveNpsScore,
  type RspNPSQuestionnaire,
} from './npsRequests';
import {type NPSSelectContentHandle, NPSSelectContentView} from './NPSSelectContentView';
import {NPSTitleView} from './NPSTitleView';
import {colour} from '../../widget/look';

interface NPSResearchViewProps {
  /** "1": the compact form under a recommended cargo. */
  classification?: string;
  researchLocation?: string;
}

/** A short survey on the user's satisfaction. It takes no room unless one is open for him. */
export const NPSResearchView = ({classification, researchLocation}: NPSResearchViewProps) => {
  const [questionnaire, setQuestionnaire] = useState<RspNPSQuestionnaire>();
  // 0 means that no score has been chosen; the buttons appear only above it.
  const [score, setScore] = useState(0);
  const [followUp, setFollowUp] = useState<NpsTreeList>();
  // Counts the choices of a score. A ref gives a waiting `askWhy` the current count, where a state
  // would give it the one of its own render.
  const taps = useRef(0);
  // Null as long as no follow-up question is on the screen.
  const reasons = useRef<NPSSelectContentHandle>(null);

  // Kept the same between renders, because the effect below depends on it and would otherwise
  // query again after each render.
  const ask = useCallback(
    () => query(new ReqGetNPSQuestionnaire({classification, researchLocation}), quiet),
    [classification, researchLocation],
  );

  useEffect(() => {
    ask().then(reply => {
      // A successful reply with neither `stem` nor `score` counts as no survey.
      if (reply?.isSuccess() && (reply.data.stem || reply.data.score)) setQuestionnaire(reply.data);
    });
  }, [ask]);

  // The hooks stand above this return, since React needs the same ones in each render.
  if (!questionnaire) return null;
  const hide = () => setQuestionnaire(undefined);

  const choose = (chosen: number) => {
    setScore(chosen);
    askWhy(chosen);
  };

  const askWhy = async (chosen: number) => {
    taps.current += 1;
    // If 1 and then 5 are pressed, the first call holds 1 while the count is 2, so its answer is
    // dropped whenever it arrives.
    const tap = taps.current;
    const reply = await query(new ReqGetNpsScore({score: String(chosen), classification}), {
      indicator: 'none',
    });
    // A late answer is for a score that the user has changed since.
    if (tap !== taps.current) return;
    if (reply?.isSuccess()) {
      // Only the first question is used. An empty or absent list gives undefined, which removes
      // the question of the previous score.
      setFollowUp(reply.data.treeList?.[0]);
    } else {
      // The question on the screen belongs to an earlier score, so it goes even when the new one
      // could not be fetched.
      setFollowUp(undefined);
      if (reply) tellRefusal(undefined, reply, 'toast');
    }
  };

  const send = async () => {
    // Without a follow-up question this is undefined; spreading it into the request then adds
    // nothing, and the score is sent alone.
    const answer = followUp && {
      newbaseQuestionId: followUp.questionId,
      newsBaseId: reasons.current?.getItemList().map(({newsBaseId}) => newsBaseId),
      reason: reasons.current?.getContent(),
    };
    // One chosen option or some text is enough. The check applies only while there is a question,
    // so a score without one passes.
    if (answer && !answer.newsBaseId?.length && !answer.reason) {
      Method.showToast('请选择评价内容或填写评价内容!');
      return;
    }
    const {questionId, activityId, answerId} = questionnaire;
    const request = new ReqSaveNpsScore({
      ...answer,
      questionScore: String(score),
      questionId,
      userId: Method.getLogin().userId,
      activityId,
      answerId,
      classification,
    });
    const done = await submit(undefined, `survey ${answerId}`, request, {
      // There are no records in which the user could look whether it arrived.
      lost: () => Method.showToast(NO_NETWORK),
    });
    // Hiding only now keeps the score and the reasons in place when the save was refused or lost.
    if (done) hide();
  };

  // The reply to the repeated query is ignored, so the survey does not come back even if it is
  // still offered.
  const postpone = () => {
    hide();
    // Only by this query does the back end learn that the user has put it off.
    ask();
  };

  return (
    <View>
      {classification !== '1' && (
        <UIImageBackGround
          imageFormat={ImageFormat.WEBP}
          resizeMode="stretch"
          source={http.imagUrl(pictures.surveyHead)}
          style={styles.banner}
        >
          <UIImage
            imageFormat={ImageFormat.WEBP}
            source={http.imagUrl(pictures.surveyMark)}
            style={styles.bannerIcon}
          />
          <Text style={styles.bannerTitle}>调查问卷</Text>
        </UIImageBackGround>
      )}
      <NPSTitleView
        classification={classification}
        rspNPSQuestionnaire={questionnaire}
        score={score}
        onScores={choose}
      />
      {followUp && <NPSSelectContentView npsTreeList={followUp} ref={reasons} />}
      {score > 0 && (
        <View style={styles.buttons}>
          <UIButton borderRadius={21.5} fontSize={16} height={43} text="提交" width={150} onPress={send} />
          <UITouchableOpacity hitSlop={10} onPress={postpone}>
            <Text style={styles.later}>下次再说</Text>
          </UITouchableOpacity>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {height: 65, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12},
  bannerIcon: {width: 33.5, height: 33},
  bannerTitle: {marginLeft: 8, fontSize: 17, fontWeight: 'bold', color: '#578FFF'},
  buttons: {alignItems: 'center', gap: 10, paddingVertical: 12, backgroundColor: colour.card},
  later: {fontSize: 12, color: colour.action},
});
