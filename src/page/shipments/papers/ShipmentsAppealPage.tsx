/*
 * Shows the appeal that is stored for an order and lets the carrier file or change it until it is
 * decided. Opening the page loads the appeal into the state and copies its time and reason into a
 * draft. The fields edit the draft, while the state keeps the stored version, which decides on
 * title, button and whether anything can be edited. A submit copies the draft into a form, checks
 * it, adds photos and position and sends it.
 */
import {StyleSheet} from 'react-native';
import {Method} from '../../../core/Method';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {TextUtils} from '../../../core/utils/TextUtils';
import {Draft} from '../../widget/form/Draft';
import {FormTextBox} from '../../widget/form/FormRow';
import {without} from '../../widget/form/TextBox';
import {TimeRow} from '../../widget/form/TimeRow';
import {Notice} from '../../widget/Notice';
import {quiet} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {Run, type Step} from '../../widget/page/Run';
import {FormPage} from '../form/FormPage';
import {loadStored} from '../form/loadStored';
import {located} from '../form/steps';
import {ShipmentsImageSelectView} from '../photos/photoBlocks';
import {AppealInfo, carrierSupplementaryAppeal, querySupplementaryAppeal} from './paperRequests';

/**
 * Taken from the request, so a field that is added there becomes part of this form as well.
 */
type Appeal = Parameters<typeof carrierSupplementaryAppeal>[0];

/**
 * Reports one gap at a time, the time before the reason. The empty strings with which the draft
 * starts count as missing.
 */
const complete: Step<Appeal> = ({form}) => {
  if (!form.actualStartTime) Method.showToast('请选择实际装货时间!');
  else if (!form.appealReason) Method.showToast('请填写申述原因!');
  else return true;
  return false;
};

const sent: Step<Appeal, FormPage> = async run => {
  const position = await run.query(run.page.position.find, quiet);
  // Without a position both values are undefined and the appeal is sent all the same.
  const {longitude, latitude} = position ?? {};
  // The coordinates follow the spread because the form carries both keys as undefined and would
  // otherwise overwrite them.
  const done = await run.submit(carrierSupplementaryAppeal({...run.form, longitude, latitude}), {
    refused: 'toast',
    done: '提交成功',
  });
  // A refused appeal leaves the page open with its draft, so the carrier can correct it and press
  // again.
  if (done) finish(run.page, {say: done.resultMsg});
  return Boolean(done);
};

interface AppealState {
  /** Absent until it is known whether there is one. */
  appeal?: AppealInfo;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsAppealPage: {orderId?: string};
  }
}

/** The platform doubts a shipment: the carrier says when he really loaded, and why. */
export class ShipmentsAppealPage extends FormPage<AppealState> {
  params = this.getParams<ScreenData['ShipmentsAppealPage']>();
  state: AppealState = {};
  draft = new Draft(this, {actualStartTime: '', appealReason: ''});

  protected async open() {
    const appeal = await loadStored(this, querySupplementaryAppeal(this.params.orderId), new AppealInfo());
    // With no appeal in the state, `render` shows neither fields nor button. That keeps a blank
    // form from being filed over a stored appeal that failed to load.
    if (!appeal) return;
    const {actualStartTime, appealReason} = appeal;
    // Filled before the state is set, since the fields are drawn from the draft as soon as
    // `appeal` exists.
    this.draft.put({actualStartTime, appealReason});
    this.setState({appeal});
  }

  submit = () => {
    const {orderId} = this.params;
    // The spread copies the draft at the moment of the press. `picJsonList` is filled by the photo
    // block's `keep`, the coordinates by `sent`.
    void Run.start(this, `appeal ${orderId}`, [complete, this.checked(), located, sent], {
      orderId,
      ...this.draft.values,
      picJsonList: undefined,
      longitude: undefined,
      latitude: undefined,
    });
  };

  render() {
    const {appeal} = this.state;
    // False as well while nothing is loaded, so the page starts under the title for a new appeal.
    const isFinal = appeal?.auditState === '3';
    return this.frame({
      title: isFinal ? '申诉详情' : '发起申诉',
      plain: true,
      button: appeal && !isFinal ? (appeal.actualStartTime ? '确认修改' : '确认提交') : undefined,
      submit: this.submit,
      children: appeal && this.fields(appeal, isFinal),
    });
  }

  /**
   * Time and reason come from the draft, photos and the notice from the stored appeal. The reason
   * for a rejection appears only if the appeal is final and the platform gave one; otherwise the
   * general notice stands there. The stored addresses are wrapped as `{picUrl}`, the shape in
   * which the request returns them.
   */
  private fields(appeal: AppealInfo, isFinal: boolean) {
    const {values} = this.draft;
    return (
      <>
        <Notice
          refused
          text={(isFinal && appeal.rejectReason) || '仅轨迹完整且确信系统判定有误，方可提交申诉'}
        />
        <TimeRow
          editable={!isFinal}
          format="YYYY-MM-DD HH:mm"
          label="实际装货时间"
          required="after"
          title="请选择"
          value={values.actualStartTime}
          onChange={actualStartTime => this.draft.put({actualStartTime})}
        />
        <ShipmentsImageSelectView
          edit={!isFinal}
          imgs={appeal.urlList.map(picUrl => ({picUrl}))}
          max={8}
          keep={(form: Appeal, photos) => (form.picJsonList = photos)}
          title="装货单据"
          toast="最多上传8张"
        />
        <FormTextBox
          required
          editable={!isFinal}
          filter={without(TextUtils.containsIllegalCharacters, '不允许输入特殊字符或表情')}
          label="申述原因"
          maxLength={200}
          placeholder="补充原因，有利于平台更好的处理问题"
          style={styles.reason}
          text={values.appealReason}
          onChangeText={this.draft.typed('appealReason').onChangeText}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({reason: {marginTop: 7}});
