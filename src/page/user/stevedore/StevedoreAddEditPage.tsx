/*
 * Collects a waybill, an amount, receipt photos and a remark, and sends them as a new claim or as
 * a correction. The `type` parameter decides how the form opens; until `claim` is in the state, no
 * fields are drawn. Typed values live in `draft` and pictures in `PictureGroup`, and the two meet
 * only when the request is built. Submitting runs `complete` as the condition and `claim` as the
 * request, and a success replaces the form with the success page. The waybill list answers by an
 * event that may arrive while a submit is still waiting.
 */
import {createRef} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Constant} from '../../../core/Constant';
import {http} from '../../../core/http/http';
import {openPage} from '../../../core/navigation/openPage';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {hearOnTop} from '../../widget/page/hearOnTop';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow, FormTextBox, FormValue} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {BottomButton} from '../../widget/BottomButton';
import {PageFrame} from '../../widget/page/PageFrame';
import {type Step, submit} from '../../widget/page/Run';
import {tellAndShowInstead} from '../../widget/page/showInstead';
import {PictureGroup, type PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {onePicture} from '../../widget/picture/cameraAndAlbum';
import {Notice} from '../../widget/Notice';
import {
  ESteveDoreDeatilRsp,
  ReqCarrierAddLoadPay,
  ReqQueryCargoList,
  ReqQueryHandlingChargesDetail,
} from './stevedoreRequests';
import {colour} from '../../widget/look';

interface ClaimParams {
  /** "1": a claim for the waybill `orderId`, "2": for one still to be chosen, "3": corrects the claim `detailId`. */
  type?: string | number;
  /**
   * Read only for type "1"; the other types ignore it.
   */
  orderId?: string;
  /**
   * Needed for type "3", both to load the claim and to send it back corrected.
   */
  detailId?: string;
}

interface ClaimState {
  /** What the form begins with. Without it there is no form yet. */
  claim?: ESteveDoreDeatilRsp;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    StevedoreAddEditPage: ClaimParams;
  }
}

/** Claims the fee that a driver has paid for loading and unloading. */
export class StevedoreAddEditPage extends BaseCommPage<ClaimState> {
  params = this.getParams<ClaimParams>();
  /**
   * Callers pass 1 as well as "1", and the comparisons below are strict. A missing type becomes
   * "undefined", matches none of them and leaves the page without a form.
   */
  type = String(this.params.type);
  isEditMode = this.type === '3';
  state: ClaimState = {};

  /**
   * Holds what will be sent, apart from the pictures and `detailId`. The keys match the fields of
   * the request, into which the values are spread.
   */
  draft = new Draft(this, {orderId: '', money: '', remark: ''});
  form = createRef<FormHandle>();
  photos = createRef<PictureGroupHandle<string>>();

  componentDidMount() {
    super.componentDidMount();
    // Only the form on top takes the choice. With one form opened over another, the lower keeps
    // its own waybill.
    this.whenLeft(hearOnTop(this.props.navigation, Constant.event_stevedore_page, this.takeChoice));
    if (this.type === '1') void this.openForWaybill();
    if (this.type === '2') this.setState({claim: new ESteveDoreDeatilRsp()});
    if (this.isEditMode) void this.openForCorrection();
  }

  private async openForWaybill() {
    const {orderId = ''} = this.params;
    this.draft.put({orderId});
    // The back end has to agree to a claim for this waybill first. If it refuses, `claim` stays
    // unset, and so the form never appears.
    const isClaimable = await load(this, new ReqQueryCargoList({orderId}));
    if (isClaimable) this.setState({claim: new ESteveDoreDeatilRsp()});
  }

  private async openForCorrection() {
    const {detailId} = this.params;
    const claim = await load(this, new ReqQueryHandlingChargesDetail({detailId}));
    if (!claim) return;
    const {orderId, money, remark} = claim;
    // The draft is filled before `claim` brings up the form, so the fields do not begin empty. The
    // pictures are not copied: the form takes them from `claim.urlArr`.
    this.draft.put({orderId, money, remark});
    this.setState({claim});
  }

  /**
   * Nothing comes back from this call; the choice arrives later in `takeChoice`.
   */
  chooseWaybill = () => openPage('SearchOrderListPage');

  takeChoice = ({key, value}: {key: string; value?: string}) => {
    // `String(undefined)` would give the text "undefined", which would pass for a waybill number.
    // With "" the check in `complete` asks for one.
    if (key === 'isChose') this.draft.put({orderId: String(value ?? '')});
  };

  /**
   * The steps run in this order and stop at the first that fails: the required texts, the photos'
   * uploads, then the wait until this page is shown again. Without the last step, a driver who
   * opens the waybill list during an upload would have the old waybill claimed behind his back.
   * Before the form is drawn `photos.current` is null, which makes the result false.
   */
  private complete: Step = async run =>
    this.draft.isComplete(this.form, [
      ['orderId', '运单号', '请输入运单号'],
      ['money', '装卸费金额', '请输入装卸费金额'],
    ]) &&
    Boolean(await this.photos.current?.arrived(run)) &&
    // Meanwhile the driver may be looking for another waybill.
    run.untilShown();

  /**
   * Reads the draft and the pictures at the moment it is called, so it must not run before
   * `complete` has seen the uploads arrive.
   */
  private claim = () => {
    // An empty `detailId` goes out with a new claim; a correction names the claim it changes.
    const detailId = this.isEditMode ? this.params.detailId : '';
    const pictureUrlJsonArray = this.photos.current?.getImages() ?? [];
    return new ReqCarrierAddLoadPay({...this.draft.values, detailId, pictureUrlJsonArray}).request();
  };

  checkAndPost = async () => {
    const done = await submit(this, 'fee claim', this.claim, {
      asked: this.complete,
      onSent: () => this._setResult(),
    });
    // After a refusal the form stays open with its entries, and the driver can submit again.
    if (done) tellAndShowInstead(this, '成功录入装卸费！', 'StevedoreSuccessPage');
  };

  render() {
    const {claim} = this.state;
    // Read from the draft at each render, so a waybill chosen in the list shows in its row. From
    // `claim` the form takes only the first pictures.
    const {orderId, remark} = this.draft.values;
    return (
      <PageFrame
        bottom={<BottomButton action={claim ? 'send' : 'load'} text="确认提交" onPress={this.checkAndPost} />}
        page={this}
        title="录入装卸费"
      >
        <Notice
          closable
          icon="base_info_red"
          text="请录入真实的装卸费，平台审核通过且结算后这笔钱会从货主账户中扣除给您"
        />
        <FormScroll ref={this.form}>
          {claim && (
            <>
              <FormRow
                label="运单号"
                required="after"
                onPress={this.isEditMode ? undefined : this.chooseWaybill}
              >
                <FormValue
                  icon={this.isEditMode ? null : undefined}
                  placeholder="请输入货运单号"
                  value={orderId}
                />
              </FormRow>
              <FormRow label="装卸费金额" required="after">
                <FormInput {...this.draft.typed('money')} />
                <Text style={styles.unit}>元</Text>
              </FormRow>
              <PictureGroup
                imgs={claim.urlArr}
                max={5}
                messages={{none: '请选择上传收据照片!'}}
                ref={this.photos}
                required="after"
                source={onePicture()}
                style={[styles.section, styles.photos]}
                title="收据照片"
                toast="最多可上传5张照片"
                transformData={({url}) => url}
                transformUrl={http.imagUrl}
              />
              <FormTextBox
                brackets
                label="添加备注 （选填）"
                maxLength={200}
                placeholder="请输入备注内容"
                style={styles.section}
                text={remark}
                onChangeText={this.draft.typed('remark').onChangeText}
              />
            </>
          )}
        </FormScroll>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  unit: {marginLeft: 6, fontSize: 16, color: colour.text},
  section: {marginTop: 9},
  photos: {padding: 7, backgroundColor: colour.card},
});
