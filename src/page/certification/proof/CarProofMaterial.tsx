import {Text} from 'react-native';
import {Constant} from '../../../core/Constant';
import {http} from '../../../core/http/http';
import {ResultData} from '../../../core/http/ResultData';
import {number, service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {BottomButton} from '../../widget/BottomButton';
import {ChoiceSheet} from '../../widget/form/ChoiceSheet';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {CertificateAssets} from '../licence/CertificateAssets';
import type {CheckName} from '../licence/licenceCheck';
import type {RspQueryUserExpireLicenseDetail} from '../licence/licenceRequests';
import {sendPaper} from '../licence/sendPaper';
import {storedLicence} from '../licence/stored';
import type {LicenseList} from '../records/LicenseList';
import {CarItemCheckView} from '../vehicleForm/rows';
import {downloadTemplate, showTemplate} from './commitmentTemplate';
import {ProofPage} from './ProofPage';
import {
  listedProofs,
  proofs,
  proofsOfRelation,
  relationNames,
  relationOf,
  relations,
  storedProofs,
} from './proofs';

const userId = () => Method.getLogin().userId;

class ReqUploadLicenseInfo extends service(
  'mms-app/member/uploadLicenseInfo',
  {
    userId,
    targetId: text,
    licenseType: number,
    userType: () => Method.getLogin().userType,
    memberName: () => Method.getLogin().memberName,
    ownRelation: text,
    /** The proofs in their order, each with its pictures joined by ",". */
    licenseUrl: '',
    licenseUrl1: '',
    licenseUrl2: '',
    ownFlag: text,
  },
  ResultData,
) {}

interface ProofMaterialParams {
  item?: LicenseList;
  ownFlag?: string;
  /** The driver proposes other proofs by himself. */
  fromSelfUpdate?: boolean;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CarProofMaterial: ProofMaterialParams;
  }
}

interface ProofMaterialState {
  ownFlag: string;
  relation: string;
  detail?: RspQueryUserExpireLicenseDetail;
}

const TEMPLATE = '承诺函模板.docx';

const marksOf = (detail?: RspQueryUserExpireLicenseDetail) =>
  (
    [
      ['proofPictureUrl', detail?.proofPictureMark],
      ['carPurchaseProofPictureUrl', detail?.carPurchaseProofPictureMark],
      ['paymentProofPictureUrl', detail?.paymentProofPictureMark],
      ['leaseProofPictureUrl', detail?.leaseProofPictureMark],
      ['commitmentProofPictureUrl', detail?.commitmentProofPictureMark],
      ['domesticRelationUrl', detail?.domesticRelationMark],
    ] as [CheckName, string?][]
  )
    .filter(([, mark]) => mark === '1')
    .map(([name]) => name);

/** The proofs that a driver may use his vehicle: looked at, renewed or corrected. */
export class CarProofMaterial extends ProofPage<ProofMaterialState> {
  params = this.getParams<ProofMaterialParams>();
  private item = this.params.item ?? {};
  private status = String(this.item.licenseStatus ?? '');
  private isLookedAt = this.status === '0';
  /** The relation is settled. */
  private isSettled =
    this.params.fromSelfUpdate === true ||
    (this.item.licenseCode === '213' && String(this.item.proofPictureShowFlag) === '1');
  state: ProofMaterialState = {
    ownFlag: String(this.params.ownFlag || '0'),
    relation: this.relationFrom(this.item.ownRelation, this.status === '2'),
  };

  /** Without the photos: those that the user adds after the press are sent, too. */
  entered() {
    const {ownFlag, relation} = this.state;
    return [ownFlag, relation];
  }

  private relationFrom(stored: string | undefined, isExpired: boolean) {
    if (this.isSettled) return relations.affiliation;
    return isExpired ? relations.lease : relationOf(String(stored));
  }

  protected async loadStored() {
    const {item} = this;
    if (!['1', '2', '3', '7'].includes(this.status)) return {images: listedProofs(item)};
    const detail = await storedLicence(String(item.targetId ?? ''), String(item.licenseType ?? ''));
    if (!detail) return undefined;
    const ownFlag = detail.ownFlag || this.state.ownFlag;
    const relation = this.relationFrom(detail.ownRelation, this.status === '2' && !isRejected(detail));
    return {
      answers: {ownFlag, relation},
      // After a rejection it can't be chosen.
      facts: {detail, ...(isRejected(detail) && {ownFlag})},
      images: storedProofs(detail.licenseUrl, detail),
    };
  }

  private proofs() {
    const {ownFlag, relation} = this.state;
    return ownFlag === '1' ? [proofs('司机').kinship] : proofsOfRelation(relation);
  }

  private chooseRelation = async () => {
    const relation = await this.askView<string>(give => (
      <ChoiceSheet
        chosen={this.state.relation}
        options={Object.entries(relationNames).map(([value, label]) => ({value, label}))}
        title="车辆所属关系"
        onChoose={give}
        onClose={give}
      />
    ));
    if (relation) this.answer({relation});
  };

  private saved: Step = async run => {
    const {ownFlag, relation: ownRelation} = this.state;
    const {targetId, licenseType} = this.item;
    const [licenseUrl, licenseUrl1, licenseUrl2] = Object.values(this.joined(this.proofs()));
    const request = new ReqUploadLicenseInfo({
      targetId: String(targetId ?? ''),
      licenseType: Number(licenseType),
      ownRelation,
      ownFlag,
      licenseUrl,
      licenseUrl1,
      licenseUrl2,
    });
    const reply = await sendPaper(run, request);
    if (!reply) return false;
    if (!reply.isSuccess()) return run.refuse(reply.getMsg() ?? '');
    finish(this, {say: '提交成功', event: Constant.event_certification_refresh, payload: {}});
    return true;
  };

  private submit = () => {
    const key = `proofs ${this.item.targetId}`;
    void Run.start(this as ProofPage, key, [this.known, this.complete(this.proofs()), this.saved]);
  };

  private renderLinks() {
    if (this.isLookedAt) return null;
    const download = () => void downloadTemplate(TEMPLATE);
    const open = () =>
      showTemplate(this, {
        address: http.imagUrl(CertificateAssets.commitmentLetter),
        close: '确定',
        save: '模板下载',
        onSave: download,
      });
    return (
      <>
        <Text accessibilityRole="link" style={look.link} onPress={open}>
          模板示例图
        </Text>
        <Text accessibilityRole="link" style={look.link} onPress={download}>
          模板下载
        </Text>
      </>
    );
  }

  render() {
    const {ownFlag, relation, detail} = this.state;
    const {isLookedAt} = this;
    const isOwn = ownFlag === '1';
    const mayChoose = !isLookedAt && !this.isSettled;
    return (
      <PageFrame
        bottom={
          !isLookedAt && <BottomButton action={this.stored.action()} text="提交上传" onPress={this.submit} />
        }
        clickRight={Method.openServerPopWindow}
        page={this}
        rightText="客服"
        title={isLookedAt ? '证明材料查看页' : '证明材料上传页'}
      >
        <FormScroll>
          <Notice refused text={detail?.licenseReason && `驳回理由${detail.licenseReason}`} />
          <CarItemCheckView
            edit={!isLookedAt && !isRejected(detail)}
            isFirst={isOwn}
            options={['自有车辆', '非自有车辆']}
            title="车辆所属"
            onChange={own => this.answer({ownFlag: own ? '1' : '0'})}
          />
          {isOwn ? (
            <FormRow label="是否为亲属关系" required="after">
              <FormValue icon={null} value="是" />
            </FormRow>
          ) : (
            <FormRow
              label="车辆所属关系"
              required="after"
              onPress={mayChoose ? this.chooseRelation : undefined}
            >
              <FormValue icon={mayChoose ? undefined : null} value={relationNames[relation]} />
            </FormRow>
          )}
          {this.renderProofs(this.proofs(), {
            edit: !isLookedAt,
            marked: marksOf(detail),
            links: {commitmentProofPictureUrl: this.renderLinks()},
          })}
        </FormScroll>
      </PageFrame>
    );
  }
}

const isRejected = (detail?: RspQueryUserExpireLicenseDetail) =>
  detail?.licenseState === '3' || Boolean(detail?.licenseReason);
