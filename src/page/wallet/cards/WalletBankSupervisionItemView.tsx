/*
 * Draws one supervision card with a single button, whose text and action both follow from the
 * card's bind state. Binding passes a step to `bindCard` that asks for the phone number in a sheet
 * and writes it into the `binding` object which the request is built from. Afterwards `callBack`
 * lets the owner of the list load it again, except when the user closed the sheet.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {colour} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Step} from '../../widget/page/Run';
import {UIButton} from '../../widget/UIButton';
import {bindStateStr, canBeBound, isBound, type RsqBankList} from './bankCards';
import {type Binding, bindCard, unbindCard} from './cardChanges';
import {CardFace} from './CardFace';
import {ReservedMobileSheet} from './ReservedMobileSheet';

interface WalletBankSupervisionItemViewProps {
  page: BaseCommPage;
  item: RsqBankList;
  subsidiaryId?: string;
  channelType?: string;
  /** The card may have changed. */
  callBack: () => void;
}

const REFUSED =
  '绑卡失败！银行账户核验失败|信息认证未通过。建议您核实手机号与银行预留手机号是否一致，重新操作绑定';

/** A card that is bound to the supervision account, or released. */
export const WalletBankSupervisionItemView = ({
  page,
  item,
  subsidiaryId,
  channelType,
  callBack,
}: WalletBankSupervisionItemViewProps) => {
  // A function, so that each use reads the login of that moment. Without a number there the field
  // starts empty.
  const loginMobile = () => Method.getLogin().mobile ?? '';
  /** What was typed stays for the next opening, until it was sent. */
  const mobile = useRef(loginMobile());
  const account = {subsidiaryId, channelType};

  const bind = async () => {
    // New for each press. `bindCard` spreads it into the request after `asked` has run, so the
    // number written below still gets in; a request built earlier would go out without it.
    const binding: Binding = {...account};
    let isGivenUp = false;
    const asked: Step = async run => {
      binding.accMobile = await run.askView<string>(give => (
        <ReservedMobileSheet
          mobile={mobile.current}
          onChange={text => (mobile.current = text)}
          onClose={give}
          onConfirm={give}
        />
      ));
      // Undefined means that the sheet was closed without an answer. The false that is then
      // returned stops the run before the request.
      isGivenUp = binding.accMobile === undefined;
      return !isGivenUp;
    };
    const refused = () => Method.showDialogToast(REFUSED);
    const bound = await bindCard(page, item, binding, {asked, refused});
    // Nothing was sent, so the typed number stays in the ref and the list needs no reload.
    if (isGivenUp) return;
    // Reached after a refusal too: the next sheet starts from the login's number again.
    mobile.current = loginMobile();
    if (bound) openPage('WalletBankSupervisionSuccessPage');
    // Not tied to `bound`: a card that is drawn with an old state is put right by the reload, even
    // if this attempt changed nothing.
    callBack();
    if (bound) Method.showDialogToast('绑卡成功！您可使用该绑定银行卡进行余额提现。');
  };

  const unbind = async () => {
    await unbindCard(page, item, account);
    callBack();
  };

  // A card in any other state passes both tests by: its button has the empty text of
  // `bindStateStr`, and a press does nothing.
  const press = () => {
    if (isBound(item)) void unbind();
    else if (canBeBound(item)) void bind();
  };

  return (
    <View style={styles.card}>
      <CardFace
        beside={
          <View style={styles.side}>
            <UIButton
              outlined
              fontSize={13}
              height={32}
              style={styles.button}
              text={bindStateStr(item)}
              onPress={press}
            />
          </View>
        }
        card={item}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {marginHorizontal: 15, marginTop: 10, borderRadius: 5, overflow: 'hidden'},
  side: {flexGrow: 1, alignItems: 'flex-end'},
  button: {minWidth: 72, paddingHorizontal: 8, borderColor: colour.card},
});
