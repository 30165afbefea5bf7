/*
 * Collects a complaint or suggestion, with photos and a waybill if wanted, and files it. The draft
 * holds every value except the photos, which stay in the picture group and are fetched through its
 * ref. On commit the page first looks for an empty row, then waits for the photos, and only then
 * builds the request from both sources. After success it fires an event for whoever shows the
 * tickets, and closes.
 */
import {createRef} from 'react';
import {StyleSheet, Text} from 'react-native';
import {EventBus} from '../../../core/EventBus';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BottomButton} from '../../widget/BottomButton';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow, FormTextBox, FormValue} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {type Step, submit} from '../../widget/page/Run';
import {PictureGroup, type PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {FEEDBACK_CHANGED, problemTags, ReqAddProblemFeedback} from './feedbackRequests';

/** Files a complaint or a suggestion. */
export class UserTicklingAddPage extends BaseCommPage {
  /**
   * Read once when the page is created. It merely supplies first values, so what the user changes
   * afterwards is kept.
   */
  login = Method.getLogin();
  /**
   * The cast on `orderId` is needed because a bare `undefined` would give the field a type that
   * accepts no waybill number later.
   */
  draft = new Draft(this, {
    name: this.login.memberName ?? '',
    phone: this.login.mobile ?? '',
    orderId: undefined as string | undefined,
    problemTag: '',
    description: '',
  });
  form = createRef<FormHandle>();
  /**
   * Handles plain strings, since `transformData` below reduces each uploaded picture to its `url`.
   */
  photos = createRef<PictureGroupHandle<string>>();

  /**
   * Hands over the present choice so that the list can mark it. The callback changes just this one
   * field of the draft.
   */
  chooseWaybill = () =>
    openPage('UserTicklingChooseOrderPage', {
      orderId: this.draft.values.orderId,
      callback: orderId => this.draft.put({orderId}),
    });

  chooseTag = async () => {
    // Waits until the sheet calls `give`, be it for a choice or for closing.
    const problemTag = await this.askView<string>(give => (
      <ChoiceSheet
        centered
        options={Object.entries(problemTags).map(([value, label]) => ({value, label}))}
        title="请选择投诉或建议"
        onChoose={give}
        onClose={give}
      />
    ));
    // Closing the sheet without a choice must not wipe out a tag chosen earlier.
    if (problemTag) this.draft.put({problemTag});
  };

  /** The first row that is empty, and what asks for it. */
  findMissing() {
    // The rows stand in the order of the screen, so the user is led through the form from top to
    // bottom. Waybill and photos are left out because they are optional. Each second entry repeats
    // the label of its row.
    const {name, phone, problemTag, description} = this.draft.values;
    const rows = [
      [name, '姓名', '请输入姓名'],
      [phone, '手机号', '请输入手机号'],
      [problemTag, '标签选择', '请选择标签'],
      [description, '问题描述', '请输入问题描述'],
    ];
    return rows.find(([value]) => TextUtils.isEmpty(value));
  }

  /**
   * Goes before the sending. The empty rows are checked first, so that nobody waits for photos
   * only to hear that a name is missing. Any falsy result stops the submission.
   */
  private complete: Step = async run => {
    const missing = this.findMissing();
    // Passes on the row's label and the text that asks for it. Should the form not be mounted, the
    // answer is still false.
    if (missing) return this.form.current?.refuse(missing[1], missing[2]) ?? false;
    // Once the photos are there, the user may be looking for the waybill.
    return Boolean(await this.photos.current?.arrived(run)) && run.untilShown();
  };

  /**
   * Given to `submit` as a function, so that draft and photos are read when it is called and not
   * at the tap.
   */
  private file = () => {
    const {name, phone, orderId, problemTag, description} = this.draft.values;
    // The pictures travel as one string: "a.jpg" and "b.jpg" become "a.jpg,b.jpg", and no pictures
    // become an empty string. The detail page splits it at the commas again, so an address must
    // not contain one.
    return new ReqAddProblemFeedback({
      problemDescription: description,
      orderId,
      contacter: name,
      contacterPhone: phone,
      pfUrls: this.photos.current?.getImages().join(',') ?? '',
      problemTag,
    }).request();
  };

  commit = async () => {
    const done = await submit(this, 'file feedback', this.file, {
      asked: this.complete,
      // Tied to the sending and not to the closing of the page, so the news does not depend on
      // where the user is by then.
      onSent: () => EventBus.getInstance().fireEvent(FEEDBACK_CHANGED, {key: 'refresh'}),
    });
    // A submission that did not succeed leaves the page open with everything typed so far.
    if (done) finish(this, {sayIfAway: '提交成功'});
  };

  render() {
    // The button's grey look comes from the same `findMissing` that refuses an incomplete form, so
    // the two cannot disagree.
    const {orderId, problemTag} = this.draft.values;
    return (
      <PageFrame
        bottom={
          <>
            <BottomButton
              greyed={Boolean(this.findMissing())}
              style={this.findMissing() && styles.waiting}
              text="确认保存"
              onPress={this.commit}
            />
            <Text style={styles.urgent}>
              {'紧急问题可直接\t'}
              <Text accessibilityRole="link" style={look.link} onPress={Method.openLineServer}>
                联系在线客服
              </Text>
            </Text>
          </>
        }
        page={this}
        title="新增反馈"
      >
        <FormScroll ref={this.form}>
          <FormRow label="姓名" required="after">
            <FormInput placeholder="请输入姓名" {...this.draft.shown('name')} />
          </FormRow>
          <FormRow label="手机号" required="after">
            <FormInput keyboardType="numeric" placeholder="请输入手机号" {...this.draft.shown('phone')} />
          </FormRow>
          <FormRow label="关联运单号" onPress={this.chooseWaybill}>
            <FormValue placeholder="请输入运单号" value={orderId} />
          </FormRow>
          <FormRow label="标签选择" required="after" onPress={this.chooseTag}>
            <FormValue placeholder="请选择投诉或建议" value={problemTags[problemTag]} />
          </FormRow>
          <PictureGroup
            max={4}
            ref={this.photos}
            rowSize={4}
            style={styles.photos}
            title="添加照片"
            transformData={({url}) => url}
            transformUrl={http.imagUrl}
          />
          <FormTextBox
            brackets
            required
            label="问题描述"
            lines={6}
            maxLength={200}
            placeholder="请输入问题内容"
            text={this.draft.values.description}
            onChangeText={this.draft.shown('description').onChangeText}
          />
        </FormScroll>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  waiting: {backgroundColor: '#999', borderColor: '#999'},
  urgent: {
    ...look.label,
    paddingVertical: 10,
    textAlign: 'center',
    backgroundColor: colour.card,
  },
  photos: {padding: 7, backgroundColor: colour.card},
});
