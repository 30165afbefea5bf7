/*
 * Builds the form of a cargo or freight claim and decides whether it may be sent. The draft starts
 * with the name and phone of the login, takes the changes from the rows and is read back on each
 * render. On saving, complete goes from the quick checks to the slow one: required fields, videos,
 * then the wait for the photos. Subclasses supply title, key and request, and may put rows of
 * their own in front through head.
 */
import {createRef, type ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {TimeRow} from '../../widget/form/TimeRow';
import {UIPicker} from '../../widget/form/UIPicker';
import {colour, look} from '../../widget/look';
import type {Run} from '../../widget/page/Run';
import type {PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {ApplicantRows} from './ApplicantRows';
import {
  AppleSuppleDataVideoView,
  ApplyInsuranceImageSelectView,
  type ClaimFiles,
  type VideosHandle,
} from './ClaimFiles';
import {ClaimFormPage} from './ClaimFormPage';
import {applyTypes, getApplyCode, getApplyType, type PolicyExtendAttachmentsDto} from './claimRequests';

export interface CargoClaim extends ClaimFiles {
  applyType: string;
  applyName: string;
  applyMobile: string;
  applyMobileBackup: string;
  occurrenceTime: string;
  occurrencePlace: string;
}

/** The form of a claim for cargo or freight: a new one, or one that is corrected. */
export abstract class CargoClaimPage<State extends object = object> extends ClaimFormPage<CargoClaim, State> {
  /**
   * Has to stand above draft, whose initialiser reads the name and the phone from it.
   */
  private login = Method.getLogin();
  private photos = createRef<PictureGroupHandle<string>>();
  private videos = createRef<VideosHandle>();
  protected draft = new Draft<CargoClaim>(this, {
    applyType: '',
    applyName: this.login.memberName ?? '',
    applyMobile: this.login.mobile ?? '',
    applyMobileBackup: '',
    occurrenceTime: '',
    occurrencePlace: '',
    imageList: [],
    videoList: [],
  });

  /** Stands before the other rows. */
  protected head = (): ReactNode => null;

  /**
   * Looked up on the instance at each render, so a subclass that assigns its own function here
   * gets the changes of the video list instead.
   */
  protected takeVideos = (videoList: PolicyExtendAttachmentsDto[]) => this.draft.put({videoList});

  protected async complete(run: Run<CargoClaim>) {
    // Each entry names the field, the label of its row and the text that asks for it. The backup
    // phone is not among them and may stay empty.
    const isComplete = this.draft.isComplete(this.form, [
      ['applyType', '申请类型', '请选择申请类型'],
      ['applyName', '申请人姓名', '请填写申请人姓名'],
      ['applyMobile', '申请人电话', '请填写申请人电话'],
      ['occurrenceTime', '出险时间', '请选择出险时间'],
      ['occurrencePlace', '出险地点', '请填写出险地点'],
    ]);
    // A video that is still uploaded ends the attempt here, before any waiting for photos.
    if (!isComplete || !this.videos.current?.check()) return false;
    const hasPhotos = await this.photos.current?.arrived(run);
    // Finds the photo view by the same text that rows gives it as its title, so the two have to
    // change together.
    if (!hasPhotos) this.form.current?.scrollTo('现场照片');
    // The form of the run was copied at the press; photos that arrived since then are only in the
    // draft.
    run.form.imageList = this.draft.values.imageList;
    return Boolean(hasPhotos);
  }

  /**
   * The draft keeps the kind of accident as a code while the picker works with names: '1' shows as
   * 交通事故, and choosing 自然灾害 stores '2'.
   */
  protected rows() {
    const {draft} = this;
    return (
      <>
        {this.head()}
        <UIPicker
          isMust
          data={applyTypes}
          title="申请类型"
          value={getApplyType(draft.values.applyType)}
          onSelect={type => draft.put({applyType: getApplyCode(type)})}
        />
        <ApplicantRows
          backupKeyboard="numeric"
          backupPhone={draft.typed('applyMobileBackup')}
          name={draft.typed('applyName')}
          phone={draft.typed('applyMobile')}
        />
        <TimeRow
          label="出险时间"
          required="before"
          value={draft.values.occurrenceTime}
          onChange={occurrenceTime => draft.put({occurrenceTime})}
        />
        <Text style={styles.late}>如果出险时间距今超24小时，可能无法理赔</Text>
        <FormRow label="出险地点" required="before">
          <FormInput multiline {...draft.shown('occurrencePlace')} />
        </FormRow>
        <ApplyInsuranceImageSelectView
          asked="请上传现场照片"
          files={draft.values.imageList}
          ref={this.photos}
          title="现场照片"
          toast="最多上传10张"
          onChange={imageList => draft.put({imageList})}
        />
        <AppleSuppleDataVideoView
          files={draft.values.videoList}
          ref={this.videos}
          title="现场视频"
          onChange={this.takeVideos}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  // Joined to the row above.
  late: {
    ...look.text,
    marginTop: -1,
    paddingHorizontal: 14,
    paddingBottom: 10,
    color: colour.waiting,
    backgroundColor: colour.card,
  },
});
