/*
 * Collects a phone number, both sides of an ID card and a recognised face, and registers the
 * number for the holder of the card. Reading the front picture fills in name and number, which the
 * user may correct. A recognition counts only for the name and number it was started with.
 * Submitting first waits for uploads and a running reading, then checks the fields, then sends.
 * The card's data lies outside React's state, so a change to it needs a forced render to show.
 */
import {createRef} from 'react';
import {StyleSheet, Text} from 'react-native';
import {ReqFaceRecognitionVerifyV2} from '../../../core/http/identityRequests';
import {Method} from '../../../core/Method';
import type {DataOf} from '../../../core/navigation/ScreenName';
import {SafeJson} from '../../../core/utils/SafeJson';
import {TextUtils} from '../../../core/utils/TextUtils';
import {idCardCard} from '../../certification/identity/idCardPictures';
import type {Picture} from '../../certification/licence/licence';
import type {CheckName} from '../../certification/licence/licenceCheck';
import {LONGEST_READING_MS} from '../../certification/licence/readingOf';
import {LicenceCard} from '../../certification/licence/LicenceCard';
import {type CredentialsTab, LicenceForm} from '../../certification/licence/LicenceForm';
import {BottomButton} from '../../widget/BottomButton';
import {FormPlace} from '../../widget/form/FormPlace';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, isUnclear, leave, load, query, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {type Step, submit} from '../../widget/page/Run';
import {allArrived} from '../../widget/picture/allArrived';
import {UIImage} from '../../widget/picture/UIImage';
import type {SlotHandle} from '../../widget/picture/UIImageSingleFileView';
import {findFault, hiddenIdCard, idCardTyped, phoneTyped} from './holderChecks';
import {CheckIdCardVerification, ReqAddPrivacyPhone} from './privatePhoneRequests';

/**
 * Makes the page and its optional data known to the typed navigation; `DataOf` below reads the
 * type from here.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    PrivatePhoneCertifyUploaded: {mobile?: string};
  }
}

interface Holder {
  idCardName: string;
  idCardNo: string;
}

interface PrivatePhoneFormState {
  phone: string;
  /** The number of the ID card shows whole only while the user is in it. */
  isInNumber: boolean;
  /** Whose face was recognised. It holds for no other name or number. */
  recognised?: Holder;
}

/** Registers a number for private calls, by the ID card and the face of the person to whom it belongs. */
export class PrivatePhoneCertifyUploaded extends BaseCommPage<PrivatePhoneFormState> {
  state: PrivatePhoneFormState = {
    phone: this._getParams<DataOf<'PrivatePhoneCertifyUploaded'>>()?.mobile ?? Method.getLogin().mobile ?? '',
    isInNumber: false,
  };

  card = idCardCard('请上传身份证', {isScanned: true});
  /**
   * Changed in place: whoever writes to it must call `forceUpdate`, or the screen keeps the old
   * values.
   */
  idCard = new LicenceForm();
  /**
   * Gone through on submitting, to wait for uploads that are still under way.
   */
  slots = new Map<string, SlotHandle | null>();
  form = createRef<FormHandle>();
  /** Of the front picture: until it ends, the form holds the name and number of an earlier card. */
  private reading?: Promise<unknown>;

  /**
   * Makes a new object at each call, so a caller can keep it and compare it later with what the
   * form holds by then.
   */
  holder = (): Holder => ({
    idCardName: this.idCard.value('idCardName'),
    idCardNo: this.idCard.value('idCardNo'),
  });

  /**
   * Without a recognition the first comparison is between undefined and a string, so it fails
   * before `recognised.idCardNo` is touched.
   */
  isRecognised = ({idCardName, idCardNo} = this.holder()) => {
    const {recognised} = this.state;
    return recognised?.idCardName === idCardName && recognised.idCardNo === idCardNo;
  };

  private enter(name: CheckName, value: string) {
    this.idCard.type(name, value);
    this.forceUpdate();
  }

  /**
   * Stores the picture and, for the front, reads the card, fills in what was read and has the back
   * end check that name and number belong together. The user can go on meanwhile, so after each
   * wait the result is dropped if the page is gone or another picture has taken the place.
   */
  takePicture = async (picture: Picture, tab: CredentialsTab, url: string) => {
    const since = this.idCard.take(picture.name, url);
    this.forceUpdate();
    // The back says nothing that the form asks for.
    if (picture.name !== 'frontIdCardUrl') return;
    // Not awaited yet: `reading` must be set first, so that a submission pressed meanwhile finds
    // it.
    const read = picture.read?.(url, tab, this.idCard);
    // The time limit is for the submission alone, which goes on after it. This method still awaits
    // the reading itself, and a late result is filled in as long as the picture is the same.
    this.reading = Promise.race([read, new Promise(end => setTimeout(end, LONGEST_READING_MS))]);
    const reading = await read;
    const isCurrent = () => this.isUIWorking() && this.idCard.value(picture.name) === url;
    if (!reading || !isCurrent()) return;
    const {idCardName = '', idCardNo = ''} = reading.values;
    this.idCard.read({idCardName, idCardNo}, since);
    this.forceUpdate();

    const check = new CheckIdCardVerification({customerName: idCardName, idNum: idCardNo});
    const reply = await query(check, quiet);
    // Only a clear refusal takes the card away. With no answer, or an unclear one, nothing is
    // known about the card and it stays.
    if (!reply || reply.isSuccess() || isUnclear(reply) || !isCurrent()) return;
    // The user has corrected what was read: the check says nothing of that.
    const holder = this.holder();
    if (holder.idCardName !== idCardName || holder.idCardNo !== idCardNo) return;
    this._showToast('请上传正确的身份证照片');
    this.idCard.read({idCardName: '', idCardNo: ''}, since);
    // Without a front picture `render` drops the rows for name and number as well.
    this.enter('frontIdCardUrl', '');
  };

  deletePicture = ({name}: Picture) => this.enter(name, '');

  recogniseFace = () => {
    // Taken before the host's screen opens and carried through the callback, so the result belongs
    // to the person asked for, even if the fields change meanwhile.
    const holder = this.holder();
    const {frontIdCardUrl, negativeIdCardUrl} = this.idCard.body();
    if (![holder.idCardName, holder.idCardNo, frontIdCardUrl, negativeIdCardUrl].every(Boolean)) {
      this._showToast('请先上传身份证信息');
      return;
    }
    const callBack = (answer: string, orderNo: string) => void this.verifyFace(holder, answer, orderNo);
    void Method.startFaceRecognition({...holder, callBack});
  };

  /**
   * A face counts only if the back end accepts the order and the host's answer carries the code
   * 200. The toast here is for the case that the back end accepts but the host does not; a refusal
   * is toasted by `load`. Anything short of both also wipes an earlier recognition.
   */
  private async verifyFace(holder: Holder, answer: string, orderNo: string) {
    const request = new ReqFaceRecognitionVerifyV2({...holder, orderNo, privacyMobile: '1'});
    // Without this field the service knows that no shipper asks.
    request.params.from = undefined;
    const isKnown = Boolean(await load(this, request, {refused: 'toast'}));
    const hasPassed = TextUtils.equals(SafeJson.parseObject<{code?: unknown}>(answer).code, 200);
    if (isKnown && !hasPassed) this._showToast('人脸识别失败');
    this.setState({recognised: isKnown && hasPassed ? holder : undefined});
  }

  entered() {
    return [this.state.phone, this.idCard.entered()];
  }

  /**
   * A reading starts only once its picture has a URL, so the uploads come first. Read before that
   * wait, `this.reading` could still be that of an earlier picture, or missing.
   */
  private picturesRead: Step = async run => {
    const haveArrived = await allArrived(run, this.slots.values());
    await this.reading;
    return haveArrived;
  };

  /**
   * Has to run after `picturesRead`, since a reading that has just ended may have changed name and
   * number and so undone the recognition. Without a mounted form a fault still stops the
   * submission.
   */
  private filledIn: Step = () => {
    const fault = findFault({
      phone: this.state.phone,
      ...this.holder(),
      frontIdCardUrl: this.idCard.value('frontIdCardUrl'),
      negativeIdCardUrl: this.idCard.value('negativeIdCardUrl'),
      isRecognised: this.isRecognised(),
    });
    return !fault || (this.form.current?.refuse(...fault) ?? false);
  };

  private register = () => {
    // Read when the request is made, after the steps in `asked`, so what a late reading has filled
    // in is what gets sent.
    const {idCardName: name, idCardNo} = this.holder();
    const privacyPhone = this.state.phone.replace(/\s/g, '');
    return new ReqAddPrivacyPhone({privacyPhone, name, idCardNo}).request();
  };

  /**
   * Passes the guard only when the number was registered; a refusal shows the back end's message
   * or, if there is none, a general one. If another page lies over the form, the form is removed
   * and no list is opened over that page.
   */
  submit = async () => {
    const refused = (reply: {getMsg: () => string | undefined}) =>
      this._showToast(reply.getMsg() || '提交失败，请稍后重试');
    const asked: Step = run => run.go([this.picturesRead, this.filledIn]);
    if (!(await submit(this, 'private number', this.register, {asked, refused}))) return;
    this._showToast('提交成功');
    // In place of the form, which could only send the same again.
    if (isShown(this)) this._openPageExit('PrivatePhoneCertifyMsgList');
    else leave(this);
  };

  render() {
    // Focus must bring back the whole number before the user types. Typing into 32058******391X
    // would store the masked text, which `idCardTyped` cuts down to 32058391X.
    const {phone, isInNumber} = this.state;
    const {idCardName, idCardNo} = this.holder();
    const isRecognised = this.isRecognised();
    const hasFront = this.idCard.value('frontIdCardUrl') !== '';
    // Only greys the button, which can still be pressed: `filledIn` then names the first thing
    // that is missing. The phone, name and number are not looked at here.
    const isComplete = isRecognised && hasFront && this.idCard.value('negativeIdCardUrl') !== '';
    return (
      <PageFrame
        bottom={<BottomButton greyed={!isComplete} text="提交上传" onPress={this.submit} />}
        clickRight={Method.openServerPopWindow}
        page={this}
        rightText="客服"
        title="隐私号认证"
      >
        <FormScroll ref={this.form}>
          <FormRow label="手机号" required="after">
            <FormInput
              filter={phoneTyped}
              keyboardType="numeric"
              placeholder="请输入手机号"
              value={phone}
              onChangeText={typed => this.setState({phone: typed})}
            />
          </FormRow>
          <FormPlace name="请上传身份证">
            <LicenceCard card={this.card} form={this.idCard} page={this} />
          </FormPlace>
          {hasFront && (
            <>
              <FormRow label="姓名" required="after">
                <FormInput
                  maxLength={30}
                  value={idCardName}
                  onChangeText={text => this.enter('idCardName', text)}
                />
              </FormRow>
              <FormRow label="身份证号码" required="after">
                <FormInput
                  autoCapitalize="characters"
                  filter={idCardTyped}
                  value={isInNumber ? idCardNo : hiddenIdCard(idCardNo)}
                  onBlur={() => this.setState({isInNumber: false})}
                  onChangeText={text => this.enter('idCardNo', text)}
                  onFocus={() => this.setState({isInNumber: true})}
                />
              </FormRow>
            </>
          )}
          <FormRow label="人脸识别" required="after" onPress={this.recogniseFace}>
            {isRecognised && <UIImage source="icon_green" style={styles.tick} />}
            <Text style={isRecognised ? look.text : styles.open}>{isRecognised ? '已识别' : '去识别 >'}</Text>
          </FormRow>
        </FormScroll>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  tick: {width: 16, height: 16, marginRight: 6},
  open: {...look.text, color: colour.hint},
});
