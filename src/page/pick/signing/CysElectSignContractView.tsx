/*
 * Makes an enterprise sign its transport contract before it goes on with the form. On opening, the
 * view asks for the state of the contract: "0" brings up the dialog, any other state calls back at
 * once. The dialog settles on one mobile number and hands it up, and the view sends it. The reply
 * then splits the way: without an address the signer gets a text message and the screen closes,
 * with one the form goes on and a web page opens over it.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {closeScreen} from '../../../core/navigation/closeScreen';
import {encryptPhoneNumber} from '../../../core/utils/NumUtil';
import {ReqGetTempToken} from '../../common/account/accountRequests';
import {FormInput, FormOptions, FormRow} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {askAgain} from '../../widget/page/askAgain';
import {DialogPanel} from '../../widget/page/DialogPanel';
import {load, quiet} from '../../widget/page/exchange';
import {submit} from '../../widget/page/Run';
import {useForm} from '../form/FormContext';

class ElectUserInfo {
  userRealName = '';
  mobile = '';
}

class RspDataCheckEletcSignContract extends ResultData {
  static nested = {userList: ElectUserInfo};
  /** "0" to be signed, "1" signed, "2" ends soon. */
  underWayContractSignState = '';
  /** "1": the enterprise is certified for signing. */
  customerSignState = '';
  /** Who was named to sign. */
  signUserMobile = '';
  /**
   * Shown beside the number in the dialog, but not sent when signing starts.
   */
  signUserName = '';
  /**
   * Offered as signers if the enterprise is certified; otherwise a number is typed.
   */
  userList: ElectUserInfo[] = [];
}

class ReqCheckEletcSignContract extends service(
  'oms-app/bigCarrier/contract/queryCheckBigCarrierSignContract',
  {},
  RspDataCheckEletcSignContract,
) {}

class RspEletcSignContract extends ResultData {
  /**
   * Empty if the link goes out by text message. Otherwise the start of a web address, to which the
   * token is appended.
   */
  redirectUrl = '';
}

/**
 * The number alone tells who signs; the name chosen in the dialog is not sent.
 */
class ReqEletcSignContract extends service(
  'oms-app/bigCarrier/contract/bigCarrierSignContract',
  {carrierMobile: text},
  RspEletcSignContract,
) {}

interface CysElectSignContractViewProps {
  /** There is nothing to sign, or it is being signed. */
  callback: () => void;
}

/** An enterprise takes orders only under a contract with the platform. */
export const CysElectSignContractView = ({callback}: CysElectSignContractViewProps) => {
  const {page} = useForm();
  // Holds a value just while the dialog is to be seen; undefined draws nothing.
  const [contract, setContract] = useState<RspDataCheckEletcSignContract>();

  // An effect event sees the latest callback, so the effect below can run once, with no
  // dependencies, and still call the right one.
  const take = useEffectEvent((state: RspDataCheckEletcSignContract) => {
    if (state.underWayContractSignState === '0') setContract(state);
    else callback();
  });
  // What askAgain returns is handed to React as the clean-up of the effect, which runs when the
  // view goes away.
  useEffect(
    () =>
      askAgain(
        new ReqCheckEletcSignContract(),
        reply => {
          // Without a successful reply neither the dialog nor the callback comes, so a lost
          // connection is not mistaken for a signed contract.
          if (reply?.isSuccess()) take(reply.data);
        },
        {...quiet, indicator: 'overlay'},
      ),
    [],
  );

  // Sends the number, then follows the reply. Each early return before the dialog is cleared
  // leaves it open, so the user can try again or leave.
  const start = async (carrierMobile: string) => {
    const begun = await submit(page, 'sign enterprise contract', new ReqEletcSignContract({carrierMobile}));
    if (!begun) return;
    if (!begun.redirectUrl) {
      // The message is awaited, so the screen closes after the user has answered it.
      await page.ask({msg: '发起签署成功，短信链接已发送到该手机号'});
      closeScreen(page.props);
      return;
    }
    // The token is fetched while the dialog still stands: if that fails, the form has not been
    // told to go on.
    const access = await load(page, new ReqGetTempToken());
    if (!access) return;
    // The dialog is cleared and the form released before the web page opens, so the user comes
    // back to a form that is no longer blocked. An address ending in "token=" with the token "abc"
    // becomes "token=abc&originFrom=app_android".
    setContract(undefined);
    callback();
    Method.openX5WebSignPickOfferPage(`${begun.redirectUrl}${access.token}&originFrom=app_android`);
  };

  return contract ? (
    <SignerDialog contract={contract} onLeave={() => closeScreen(page.props)} onStart={start} />
  ) : null;
};

interface SignerDialogProps {
  /**
   * Read for the first values of the dialog's state; later changes to it would not reset the
   * number or the view that is shown.
   */
  contract: RspDataCheckEletcSignContract;
  onLeave: () => void;
  onStart: (mobile: string) => void;
}

/** Asks who signs: somebody by his number, one of the enterprise's people, or the one named before. */
const SignerDialog = ({contract, onLeave, onStart}: SignerDialogProps) => {
  const {customerSignState, signUserMobile, signUserName, userList} = contract;
  const {mobile: ownMobile = ''} = Method.getLogin();
  const isCertified = customerSignState === '1';
  // Starts with the notice about the signer named before, if there is one. Beginning anew turns it
  // off and opens the choice of a signer.
  const [isNamed, setNamed] = useState(signUserMobile !== '');
  // A certified enterprise starts with the user's own number, even if somebody else was named.
  // Otherwise the number named before wins, and the user's own fills in when that is empty.
  const [mobile, setMobile] = useState(isCertified ? ownMobile : signUserMobile || ownMobile);

  const start = () => {
    // A field that was typed in and emptied holds an empty text, which ends in the toast and not
    // in a request.
    if (mobile) onStart(mobile);
    else Method.showToast('请输入手机号');
  };
  // The user comes first, and his number is the starting value in the certified case, so his entry
  // begins as the selected one.
  const signers = [{userRealName: '自己签署', mobile: ownMobile}, ...userList];
  return (
    <DialogPanel
      actions={
        isNamed
          ? [
              {text: '重新发起', outlined: true, onPress: () => setNamed(false)},
              {text: '我知道了', onPress: onLeave},
            ]
          : [
              {text: isCertified ? '取消' : '关闭', outlined: true, onPress: onLeave},
              {text: '发起签署', onPress: start},
            ]
      }
      title="签署运输业务合同"
    >
      <Text style={look.text}>
        为确保您与本平台双方的合法权益，请您在正式开展业务前完成《运输业务合同》的签署。
      </Text>
      {isNamed && (
        <View style={styles.named}>
          <Text style={look.text}>
            已指定签署人：{signUserMobile} {signUserName}
          </Text>
          <Text style={look.text}>
            电签认证状态：
            <Text style={{color: isCertified ? colour.done : colour.hint}}>
              {isCertified ? '已认证' : '未认证'}
            </Text>
          </Text>
          <Text style={look.text}>协议签署状态：待签署</Text>
        </View>
      )}
      {!isNamed && !isCertified && (
        <FormRow label="填写签署手机号" required="before" style={styles.row}>
          <FormInput
            keyboardType="numeric"
            maxLength={11}
            placeholder={encryptPhoneNumber(mobile) || '请填写手机号'}
            onChangeText={setMobile}
          />
        </FormRow>
      )}
      {!isNamed && isCertified && (
        <>
          <FormRow label="指定签署人" required="before" style={styles.row} />
          <View>
            {signers.map(signer => (
              <View key={`${signer.userRealName} ${signer.mobile}`} style={styles.signer}>
                <FormOptions
                  options={[{label: `${signer.userRealName} ${signer.mobile}`, value: signer.mobile}]}
                  selected={mobile}
                  onChange={setMobile}
                />
              </View>
            ))}
          </View>
        </>
      )}
    </DialogPanel>
  );
};

const styles = StyleSheet.create({
  named: {gap: 6},
  row: {paddingHorizontal: 0},
  signer: {minHeight: 44, flexDirection: 'row'},
});
