import {CardActions, CardButton} from '../../widget/Card';
import {colour} from '../../widget/look';
import {hasMoved, reloadMoved} from '../../widget/list/movedRows';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {ExchangeOptions} from '../../widget/page/exchange';
import {Run, type Step} from '../../widget/page/Run';
import {type FriendInfo, ReqHandleInform} from './friendRequests';

interface FriendAnswerProps {
  onAnswer: (dealState: '1' | '2') => void;
}

/** Has the user accept or refuse somebody as a friend. */
export const FriendAnswer = ({onAnswer}: FriendAnswerProps) => (
  <CardActions>
    <CardButton
      outlined
      borderColor={colour.hint}
      text="拒绝"
      textColor={colour.text}
      onPress={() => onAnswer('2')}
    />
    <CardButton text="接受" onPress={() => onAnswer('1')} />
  </CardActions>
);

/** How much the two buttons add to a row. */
export const ANSWER_HEIGHT = 54;

interface Answering {
  /** Who asks, as he stands in the list. */
  friend: FriendInfo;
  dealState: '1' | '2';
  refused?: Extract<ExchangeOptions['refused'], string>;
  /** Loads the list anew. */
  reload: () => void;
}

/** Each request is answered once, also while the list still shows it. */
export const answerFriend = (page: BaseCommPage, answering: Answering) => {
  const {friend} = answering;
  if (!hasMoved(page)) void Run.start(page, `friend request ${friend.handleId}`, [answer], answering, friend);
};

const answer: Step<Answering> = async run => {
  const {friend, dealState, refused, reload} = run.form;
  const request = new ReqHandleInform({handleId: friend.handleId, dealState});
  if (await run.submit(request, {refused}))
    return run.accept(dealState === '1' ? '已添加' : '已拒绝', [showRest]);
  // The answer may have been lost: the list tells what holds.
  reload();
  return false;
};

const showRest: Step<Answering> = ({page, form}) => {
  void reloadMoved(page, form.reload);
  return true;
};
