/*
 * Shows a wallet card that can be swiped to delete it, with at most one next step below: an
 * unverified card offers verification, a verified one that can still be bound offers binding. The
 * actions run on the parent's page and report through `callBack`, except that a completed transfer
 * goes to `verifyCallBack`. The view keeps no copy of the card, so a change becomes visible when
 * the parent passes a new `item`.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {hotline} from '../../common/hotline';
import {CardButton} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {Run, type Step} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {cardOwner} from './addCard';
import {canBeBound, isVerified, type RsqBankList} from './bankCards';
import {bindCardToOwnAccount, deleteCard} from './cardChanges';
import {CardFace} from './CardFace';
import {ReqQueryPaymentResult} from './cardRequests';
import {showNumber} from './showNumber';
import {SwipeRow} from './SwipeRow';

interface WalletBankItemViewProps {
  page: BaseCommPage;
  item: RsqBankList;
  /** The card may have changed. */
  callBack: () => void;
  /** The bank has paid a small amount into the card: the user can enter it. */
  verifyCallBack: (item: RsqBankList) => void;
}

/**
 * Has no entry in `transfers`, as it is the state in which the amount can be entered.
 */
const TRANSFERRED = '4';

/** Why no amount can be entered, by the state of the transfer. */
const transfers: Record<string, string | undefined> = {
  1: '银行支付结果未返回，请您稍后再试,如有疑问请您联系,',
  2: '银行支付结果未返回，请您稍后再试,如有疑问请您联系,',
  3: '银行系统返回打款失败信息，请您核对银行卡账户信息后重新绑定！如有疑问请您联系,',
};

/** A card with all that its owner can do with it. */
export const WalletBankItemView = ({page, item, callBack, verifyCallBack}: WalletBankItemViewProps) => {
  // Asks how the bank's transfer went and picks one of three ways. With status "3", for example,
  // the notice and the hotline number form a question, 联系客服 opens customer service, and `callBack`
  // runs whichever button was pressed. A status without a notice, other than "4", is told by the
  // service's own message or the fallback.
  const transferred: Step = async run => {
    const request = new ReqQueryPaymentResult({cardId: item.cid, realName: Method.getLogin().memberName});
    const transfer = await run.load(request, {refused: 'host'});
    // Without a result the step fails, and neither callback runs.
    if (!transfer) return false;
    const {status, resultMsg} = transfer;
    const notice = transfers[status];
    if (TextUtils.equals(status, TRANSFERRED)) {
      // The page may be out of sight when the answer comes, so the amount is asked for once it is
      // shown, or not at all if `untilShown` gives false.
      if (await run.untilShown()) verifyCallBack(item);
    } else if (notice) {
      const msg = notice + hotline.customerService;
      if (await run.ask({msg, cancel: '我知道了', ok: '联系客服'})) Method.openLineServer();
      callBack();
    } else {
      Method.showDialogToast(resultMsg || '暂未查询到打款结果，请稍后再试');
    }
    return true;
  };
  /** One card at a time: a press on another card ends the wait for this one. */
  const verifyMoney = () => void Run.start(page, 'card transfer', [transferred]);

  // The outcome is not looked at: `callBack` follows a refused binding as well.
  const bind = async () => {
    await bindCardToOwnAccount(page, item);
    callBack();
  };

  const remove = async () => {
    // Tells a user who changed their mind from a deletion that was tried. Cancelling leaves the
    // card as it was, so the parent hears nothing; after an attempt it does, even if that was
    // refused.
    let isGivenUp = false;
    const asked: Step = async run => {
      isGivenUp = !(await run.ask({msg: '确定删除该银行卡'}));
      // True lets the deletion go on, false ends it.
      return !isGivenUp;
    };
    await deleteCard(page, item, asked);
    if (!isGivenUp) callBack();
  };

  return (
    <SwipeRow action="删除" onAction={remove}>
      {isOpen => (
        <View style={[styles.card, isOpen && styles.open]}>
          <CardFace
            atNumber={
              cardOwner() === 'person' && (
                <UITouchableOpacity
                  accessibilityLabel="查看卡号"
                  hitSlop={12}
                  onPress={() => void showNumber(page, item)}
                >
                  <UIImage source="wallet_icon_1" style={styles.eye} />
                </UITouchableOpacity>
              )
            }
            card={item}
          />
          {!isVerified(item) && (
            <NextStep text="此卡待认证，请尽快进行收款验证">
              <CardButton
                backgroundColor={colour.waiting}
                borderColor={colour.waiting}
                text="去验证"
                onPress={verifyMoney}
              />
            </NextStep>
          )}
          {isVerified(item) && canBeBound(item) && (
            <NextStep text="绑定监管账户后才可使用该卡提现">
              <CardButton text="绑定监管账户" onPress={bind} />
            </NextStep>
          )}
        </View>
      )}
    </SwipeRow>
  );
};

/**
 * The text takes the free width and wraps, leaving the button its natural size at the right.
 */
const NextStep = ({text, children}: {text: string; children: ReactNode}) => (
  <View style={styles.step}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

/**
 * Side margin of the closed card. Opening sets the right one to 0, so the card grows by 15 and
 * touches the action.
 */
const EDGE = 15;

/**
 * `overflow: 'hidden'` clips the card face to the rounded corners of the card around it.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: EDGE,
    marginTop: 10,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: colour.card,
  },
  // It then joins the action.
  open: {marginRight: 0, borderTopRightRadius: 0, borderBottomRightRadius: 0},
  eye: {width: 22, height: 22, tintColor: colour.card},
  step: {flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14, paddingVertical: 8},
  text: {...look.text, flex: 1},
});
