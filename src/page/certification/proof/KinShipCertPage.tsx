/*
 * Shows the record stored for a vehicle and uploads pictures that prove a relation to whoever
 * added it. The stored record goes into state and its pictures into the inherited images, where
 * the user's own photos join them. A press runs three steps in order: what is stored has been
 * seen, pictures are there, the upload succeeds.
 */
import {Text} from 'react-native';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {BottomButton} from '../../widget/BottomButton';
import {FormScroll} from '../../widget/form/FormScroll';
import {colour, look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {tellRefusal} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {ReqUploadExpireDateLicense, type RspQueryUserExpireLicenseDetail} from '../licence/licenceRequests';
import {sendPaper} from '../licence/sendPaper';
import {storedLicence} from '../licence/stored';
import {ProofPage} from './ProofPage';
import type {Proof} from './proofs';

/**
 * The query and the upload use the same kind, so the pictures shown belong to the kind of paper
 * that is sent.
 */
const KIND = '200013';
const relation: Proof = {name: 'domesticRelationUrl', title: '关系证明', max: 5};

interface KinshipState {
  licence?: RspQueryUserExpireLicenseDetail;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    KinShipCertPage: {vehicleId?: string};
  }
}

/** Someone else has added the vehicle: the user proves what he has to do with him. The host opens it. */
export class KinShipCertPage extends ProofPage<KinshipState> {
  vehicleId = this.getParams<ScreenData['KinShipCertPage']>().vehicleId ?? '';
  state: KinshipState = {};

  /**
   * No record is passed on as undefined. The record counts as a fact, not an answer, because the
   * user cannot change it here.
   */
  protected async loadStored() {
    const licence = await storedLicence(this.vehicleId, KIND);
    return licence && {facts: {licence}, images: {domesticRelationUrl: licence.licenseUrl}};
  }

  private hasPictures: Step = async run => {
    // Waiting comes before counting: a stored picture alone would pass the check, and the upload
    // would leave without the photo still on its way.
    if (!(await this.arrived(run, [relation]))) return false;
    const isThere = Boolean(this.images.domesticRelationUrl?.length);
    if (!isThere) this._showToast('请上传至少一张图片');
    return isThere;
  };

  private sent: Step = async run => {
    // The pictures go as a list in one entry, not joined by commas: ['old.jpg', new photo] for one
    // stored and one added.
    const picUrlList = [{type: KIND, picUrl: this.images.domesticRelationUrl}];
    const request = new ReqUploadExpireDateLicense({picUrlList, targetId: this.vehicleId});
    const reply = await sendPaper(run, request);
    // Without a reply neither branch runs and the step just ends false.
    if (reply?.isSuccess()) finish(this, {say: '提交成功'});
    else if (reply) tellRefusal(this, reply, 'toast');
    return Boolean(reply?.isSuccess());
  };

  send = () =>
    void Run.start(this as ProofPage, `kinship ${this.vehicleId}`, [this.known, this.hasPictures, this.sent]);

  render() {
    const {licence} = this.state;
    const isRejected = licence?.licenseState === '3';
    return (
      <PageFrame
        bottom={<BottomButton action={this.stored.action()} text="提交审核" onPress={this.send} />}
        page={this}
        title="关系证明"
      >
        <FormScroll>
          <Notice text="该车辆已被他人添加，请提供您与添加人的关系证明，若该车辆为您所有，请提供该车辆的购买、挂靠、支付证明" />
          {licence?.targetName ? <Text style={NAME}>{licence.targetName}</Text> : null}
          {this.renderProofs([relation], {marked: isRejected ? ['domesticRelationUrl'] : []})}
          {isRejected && <Text style={REASON}>{`驳回理由：${licence.licenseReason}`}</Text>}
        </FormScroll>
      </PageFrame>
    );
  }
}

/**
 * Declared below the class, which works because only render reads it, after the module has been
 * evaluated.
 */
const NAME = {...look.heading, padding: 14};
const REASON = {...look.text, padding: 14, color: colour.refused, backgroundColor: colour.warned};
