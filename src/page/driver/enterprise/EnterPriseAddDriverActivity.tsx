/*
 * Takes a driver's name and number, typed or chosen from the phone's contacts, and sends them to
 * be added to the enterprise. The draft holds what the inputs show; `add` trims it and hands a
 * copy to a run, whose single step sends the request and deals with the answer. Success closes the
 * form, a driver who is not registered gets a dialog with an offer to call him, and other refusals
 * become a toast.
 */
import {http} from '../../../core/http/http';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {SafeJson} from '../../../core/utils/SafeJson';
import {BottomButton} from '../../widget/BottomButton';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {tellRefusal} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ReqAddDriver1} from './enterpriseRequests';

/**
 * As typed, blanks included. Only `add` trims the values.
 */
interface NewDriver {
  name: string;
  mobile: string;
}

/**
 * Every part is optional, because this is parsed from the phone's answer and nothing vouches for
 * its shape.
 */
interface Contact {
  name?: {fullName?: string};
  phoneNumbers?: {phoneNumber?: string}[];
}

/** The driver has to register first. */
const UNKNOWN_DRIVER = 'MC400067';

/** A logistics enterprise adds a driver by his name and number. */
export class EnterPriseAddDriverActivity extends BaseCommPage {
  draft = new Draft<NewDriver>(this, {name: '', mobile: ''});

  /**
   * Fills both fields from the first contact in the answer and that contact's first number. If no
   * contact comes back, the form stays as it is and nothing is said.
   */
  chooseContact = async () => {
    const answer = await Method.transferNativeMethod<string>('CommonReactNativeExtension', 'chooseContact');
    const chosen = SafeJson.parse<Contact[]>(answer ?? '');
    // Anything other than an array counts as no contact, so the lines below need no further check.
    const [contact] = Array.isArray(chosen) ? chosen : [];
    const name = contact?.name?.fullName;
    const mobile = contact?.phoneNumbers?.[0]?.phoneNumber;
    // Both or neither: a contact with a name but no number must not replace a name that was typed
    // before.
    if (name && mobile) this.draft.put({name, mobile});
    else if (contact) this._showToast('该联系人缺少姓名或手机号，请手动输入');
  };

  /**
   * Works with `run.form`, the trimmed values handed over by `add`, and not with the draft, which
   * the user can edit while the request is under way. True means that the driver was added.
   */
  private added: Step<NewDriver> = async run => {
    const {name: driverName, mobile: driverMobile} = run.form;
    const {userId: ownerUserId} = Method.getLogin();
    const request = new ReqAddDriver1({ownerUserId, driverName, driverMobile, operateType: '1'});
    const reply = await run.send(request);
    if (!reply) return false;
    if (reply.isSuccess()) {
      // If the user has left the form by now, the message is shown as a toast, as he would
      // otherwise hear nothing.
      finish(this, {sayIfAway: reply.getMsg()});
      return true;
    }
    if (reply.getCode() !== UNKNOWN_DRIVER) {
      tellRefusal(this, reply, 'toast');
      return false;
    }
    const title = '司机添加失败';
    const call = () => void Method.callPhone(driverMobile);
    // The call sits on the cancel button, so it hangs on `onCancel`; the other button merely
    // closes the dialog.
    return run.refuse({title, msg: reply.getMsg(), cancel: '通知TA', onCancel: call, ok: '我知道了'});
  };

  /**
   * " 15175038264 " is sent as "15175038264". The key is the same for every driver, so it stands
   * for the form as a whole.
   */
  add = () => {
    const {name, mobile} = this.draft.values;
    void Run.start(this as BaseCommPage, 'enterprise driver', [this.added], {
      name: name.trim(),
      mobile: mobile.trim(),
    });
  };

  /**
   * `draft.shown` is spread last in each input, so what it supplies wins over the props written
   * before it.
   */
  render() {
    const {draft} = this;
    const {name, mobile} = draft.values;
    return (
      <PageFrame
        bottom={<BottomButton greyed={!name || !mobile} text="确认添加" onPress={this.add} />}
        page={this}
        title="添加司机"
      >
        <FormScroll>
          <FormRow label="司机姓名" required="after">
            <FormInput
              maxLength={200}
              placeholder={LanguageType.getTxt('请输入选择司机姓名')}
              {...draft.shown('name')}
            />
            <UITouchableOpacity accessibilityLabel="通讯录" hitSlop={12} onPress={this.chooseContact}>
              <UIImage source={http.imagUrl(pictures.contacts)} style={ICON} />
            </UITouchableOpacity>
          </FormRow>
          <FormRow label="联系电话" required="after">
            <FormInput
              keyboardType="phone-pad"
              maxLength={200}
              placeholder={LanguageType.getTxt('请输入选择司机手机号')}
              {...draft.shown('mobile')}
            />
          </FormRow>
        </FormScroll>
      </PageFrame>
    );
  }
}

/** Its ground shows where to tap before the picture has loaded. */
const ICON = {width: 28, height: 28, marginLeft: 10, borderRadius: 14, backgroundColor: colour.chosen};
