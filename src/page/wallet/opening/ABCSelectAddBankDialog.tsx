/*
 * Collects a bank card and a phone number, binds the card, and then gives both to onSubmitForm so
 * that the verification can begin. The cards are loaded when the row is pressed and shown in a
 * second popup, from which one may also go to add a card. Binding runs under the shared ACCOUNT
 * key. Because the user can leave or choose again during the request, bind works with the values
 * of the press and asks whether the dialog is still open before it goes on.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions} from 'react-native';
import {Method} from '../../../core/Method';
import {REFUSED} from '../../../core/words';
import {UserType} from '../../common/login/UserType';
import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {submit} from '../../widget/page/Run';
import {useStillOpen} from '../../widget/page/useStillOpen';
import {UIImage} from '../../widget/picture/UIImage';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {addCard} from '../cards/addCard';
import {cardLabel, type RsqBankList} from '../cards/bankCards';
import {BankRow} from '../cards/BankRow';
import {ACCOUNT} from './account';
import {abcCards} from './abcCards';
import {ReqABCBindBankCard} from './openingRequests';

interface ABCSelectAddBankDialogProps {
  page: BaseCommPage;
  onCancel: () => void;
  /** The card is bound, and the bank has begun to verify it. */
  onSubmitForm: (card: RsqBankList, mobile: string) => void;
}

/**
 * The request may have reached the bank although no answer came, so the text claims neither
 * success nor failure.
 */
const UNKNOWN = '网络异常，暂时无法确认银行卡是否绑定成功。请重新申请开户，查看办理进度。';

/**
 * An empty or absent message falls back to the general words of refusal, so the dialog is not
 * blank.
 */
const tell = (message?: string) =>
  Method.showDialog({message: message || REFUSED, hideCancel: true, okText: '我知道了'});

/** The user binds one of his cards to the account, with the phone number that the bank knows. */
export const ABCSelectAddBankDialog = ({page, onCancel, onSubmitForm}: ABCSelectAddBankDialogProps) => {
  const [card, setCard] = useState<RsqBankList>();
  /** Of the open choice. */
  const [cards, setCards] = useState<RsqBankList[]>();
  // A ref suffices since nothing drawn here depends on the number; typing causes no new render of
  // the dialog.
  const mobile = useRef('');
  const stillOpen = useStillOpen();

  const openCards = async () => {
    // This page is the loaded list and hides the property of the same name inside the function.
    const page = await load(undefined, abcCards(), {refused: 'toast'});
    // A failed load leaves the choice shut. A reply without rootArray opens it with an empty list,
    // so that the link for adding a card can still be reached.
    if (page) setCards(page.rootArray ?? []);
  };

  const bind = async () => {
    if (!card) return tell('请选择银行卡');
    if (!mobile.current) return tell('请填写手机号码');
    // The ref can change while the request is under way. The copy makes sure that the number
    // handed on is the one that was sent; card is likewise the one from the render in which the
    // button was pressed.
    const sent = mobile.current;
    const request = new ReqABCBindBankCard({cardId: card.cid, mobile: sent});
    // A new start finds out what has become of it.
    const lost = () => {
      onCancel();
      Method.showDialogToast(UNKNOWN);
    };
    // A refusal is told and leaves the dialog open for another choice, while a lost answer closes
    // it.
    const bound = await submit(page, ACCOUNT, request, {refused: reply => tell(reply.getMsg()), lost});
    if (!bound) return;
    // If the user has closed the dialog meanwhile, the card stays bound but the verification must
    // not pop up over whatever he does now; a toast tells him where things stand.
    if (await stillOpen()) onSubmitForm(card, sent);
    else Method.showToast('银行卡已绑定，开户申请尚未提交');
  };

  return (
    <UIPopup showSubTitle subTitle="确定" title="请选择绑定银行卡" onClose={onCancel} onSubCallBack={bind}>
      <Text style={[look.label, styles.tip]}>请从您添加的银行卡中选择一张作为您的监管账户绑定银行卡。</Text>
      <FormRow label="银行卡" required="after" onPress={openCards}>
        <FormValue
          icon={<UIImage source="user_set_jt" style={styles.arrow} />}
          value={card && cardLabel(card)}
        />
      </FormRow>
      <FormRow label="银行预留手机号" required="after">
        <FormInput keyboardType="numeric" onChangeText={text => (mobile.current = text)} />
      </FormRow>
      {cards && (
        <CardChoice
          cards={cards}
          onChoose={chosen => {
            setCard(chosen);
            setCards(undefined);
          }}
          onClose={() => setCards(undefined)}
        />
      )}
    </UIPopup>
  );
};

interface CardChoiceProps {
  cards: RsqBankList[];
  onChoose: (card: RsqBankList) => void;
  onClose: () => void;
}

const CardChoice = ({cards, onChoose, onClose}: CardChoiceProps) => {
  const {height} = useWindowDimensions();
  const add = () => {
    // Closing first empties the loaded list, so the next press on the card row loads it again and
    // can show the new card.
    onClose();
    addCard(UserType.isBoss() || UserType.isCarrier() ? 'person' : 'company');
  };
  return (
    <UIPopup disableScrollView title="请选择银行卡" onClose={onClose}>
      <ScrollView style={{flexGrow: 0, maxHeight: height / 2, paddingHorizontal: 14}}>
        {cards.map(card => (
          <BankRow
            key={card.cid}
            logo={card.logo}
            mark={<UIImage source="lease_unchecked" style={styles.mark} />}
            text={cardLabel(card)}
            onPress={() => onChoose(card)}
          />
        ))}
      </ScrollView>
      <UITouchableOpacity style={styles.add} onPress={add}>
        <Text style={look.link}>没找到银行卡？去添加新卡</Text>
        <UIImage source="user_set_jt" style={styles.arrow} />
      </UITouchableOpacity>
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  tip: {paddingHorizontal: 14, paddingVertical: 8},
  arrow: {width: 10, height: 16, marginLeft: 8},
  mark: {width: 18, height: 18},
  add: {flexDirection: 'row', alignItems: 'center', padding: 14},
});
