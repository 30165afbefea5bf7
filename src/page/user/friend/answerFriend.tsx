import {CardActions, CardButton} from '../../widget/Card';
import {colour} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {ExchangeOptions} from '../../widget/page/exchange';
import {submit} from '../../widget/page/Run';
import {ReqHandleInform} from './friendRequests';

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

/** Of the buttons. */
export const ANSWER_HEIGHT = 54;

export const answerFriend = (
  page: BaseCommPage,
  handleId: string,
  dealState: '1' | '2',
  refused?: Extract<ExchangeOptions['refused'], string>,
) => submit(page, `friend request ${handleId}`, new ReqHandleInform({handleId, dealState}), {refused});
