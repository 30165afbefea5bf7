/*
 * Collects the temperature, the brand and one or two photos of a refrigerated truck, and sends
 * them in a single request. The parameters fill a draft, which the rows and photo slots then
 * change. Pressing the button starts a run of two steps: complete waits for the photos and checks
 * the fields, then saved sends the request. Depending on isNeedSave and on whether the draft was
 * touched, that request saves the data or merely has it checked. On success the page closes.
 */
import {createRef} from 'react';
import {Text} from 'react-native';
import {BottomButton} from '../../../widget/BottomButton';
import {Draft} from '../../../widget/form/Draft';
import {FormPlace} from '../../../widget/form/FormPlace';
import {type FormHandle, FormScroll} from '../../../widget/form/FormScroll';
import {colour, look} from '../../../widget/look';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {tellRefusal} from '../../../widget/page/exchange';
import {finish} from '../../../widget/page/finish';
import {PageFrame} from '../../../widget/page/PageFrame';
import {Run, type Step} from '../../../widget/page/Run';
import {allArrived} from '../../../widget/picture/allArrived';
import type {SlotHandle} from '../../../widget/picture/UIImageSingleFileView';
import {openSamples} from '../../help/openSamples';
import {CertificateAssets} from '../../licence/CertificateAssets';
import {ComCertificationUploadImgView} from '../../licence/ComCertificationUploadImgView';
import {ReqLicenseInputAccuracyCheck} from '../../licence/licenceCheck';
import {sendPaper} from '../../licence/sendPaper';
import {askedOfMachine, type ColdMachine, ColdMachineRows} from './coldMachine';

interface ColdTruckParams {
  vehicleFlag?: string;
  carTemperature?: string | number;
  coldMachineBrand?: string;
  refrigeratedTruckHeaderUrl?: string;
  refrigeratedTruckBodyUrl?: string;
  vehicleId?: string;
  /** 1: the check saves it, too. */
  isNeedSave?: number;
  backup2?: string;
  emissionStandard?: string;
}

declare module '../../../../core/navigation/ScreenName' {
  interface ScreenData {
    ColdTruckAddCarPage: ColdTruckParams;
  }
}

interface ColdTruck extends ColdMachine {
  head: string;
  body: string;
}

const HEIGHT = {height: 210};

/** The cooling and the photos of a refrigerated truck that an enterprise adds. */
export class ColdTruckAddCarPage extends BaseCommPage {
  params = this.getParams<ColdTruckParams>();
  /**
   * Field initialisers run from top to bottom, so params must stay above this and stored, and
   * stored above draft.
   */
  hasTrailer = this.params.vehicleFlag === '2';
  /**
   * The temperature may come as a number and is turned into text, so -18 becomes "-18". This very
   * object is given to the draft, and saved later compares against it by identity.
   */
  stored: ColdTruck = {
    temperature: String(this.params.carTemperature ?? '-25'),
    brand: this.params.coldMachineBrand ?? '',
    head: this.params.refrigeratedTruckHeaderUrl ?? '',
    body: this.params.refrigeratedTruckBodyUrl ?? '',
  };
  draft = new Draft<ColdTruck>(this, this.stored);
  form = createRef<FormHandle>();
  head = createRef<SlotHandle>();
  body = createRef<SlotHandle>();

  /** Photos may still arrive after the press. */
  entered() {
    const {temperature, brand} = this.draft.values;
    return [temperature, brand];
  }

  /**
   * The order matters: a photo's address reaches the draft only once its upload has succeeded, so
   * checking the fields before allArrived could report a photo missing that is still on its way.
   * Without a trailer no body slot is drawn, and no body photo is asked for.
   */
  private complete: Step = async run =>
    (await allArrived(run, [this.head.current, this.body.current])) &&
    this.draft.isComplete(this.form, [
      ...askedOfMachine,
      ['head', 'head', '请上传冷藏车照片（车头）'],
      ...(this.hasTrailer ? [['body', 'body', '请上传冷藏车照片（车身）'] as const] : []),
    ]);

  private saved: Step = async run => {
    const {vehicleFlag = '1', vehicleId = '', isNeedSave = 1, backup2, emissionStandard} = this.params;
    const {values} = this.draft;
    // Read here and not at the press, so that photos which arrived during the first step are
    // included.
    const {temperature, brand, head, body} = values;
    // What was saved before is saved again only with a change.
    const isSaved = Number(isNeedSave) === 1 || values !== this.stored;
    const request = new ReqLicenseInputAccuracyCheck({
      type: '21',
      vehicleId,
      vehicleFlag,
      backup2: backup2 ?? '',
      emissionStandard: emissionStandard ?? '',
      isNeedSave: isSaved ? '1' : '0',
      refrigeratedTruckUrl1: head,
      refrigeratedTruckUrl2: this.hasTrailer ? body : undefined,
      compartmentTemperature: temperature,
      coldMachineBrand: brand,
    });
    const lost = {lost: '提交失败，请重试'};
    // Passed as a function, so that it reads the photos the draft has when it is called, not those
    // taken out above.
    run.shown.push(() => [this.draft.values.head, this.draft.values.body]);
    // Only a request that saves goes through sendPaper; a mere check is a plain query. Both use
    // the same text for a lost reply.
    const reply = await (isSaved ? sendPaper(run, request, lost) : run.query(request, lost));
    if (reply?.isSuccess()) finish(this, {say: '提交成功', callBack: () => this._setResult()});
    else if (reply) tellRefusal(this, reply, 'toast');
    // False for a refusal as well as for a missing reply, and the page stays open with the draft
    // as it was.
    return Boolean(reply?.isSuccess());
  };

  /**
   * The vehicle's id is part of the key, so runs for different vehicles have different keys.
   */
  save = () =>
    void Run.start(this as BaseCommPage, `cold truck ${this.params.vehicleId}`, [this.complete, this.saved]);

  /**
   * The name serves three purposes that must agree: the place in the form that complete refers to,
   * the field of the draft, and the choice of the slot's ref. Only the head photo offers samples,
   * where backup1 tells a trailer truck from a single one.
   */
  private renderPhoto(name: 'head' | 'body', title: string, parts: string, template: string) {
    return (
      <FormPlace name={name}>
        <ComCertificationUploadImgView
          description={
            <Text style={look.label}>
              请上传认证车辆的车辆照片,需要包含<Text style={{color: colour.waiting}}>{parts}</Text>
            </Text>
          }
          slots={[
            {
              url: this.draft.values[name],
              defaultValue: template,
              imgStyle: HEIGHT,
              resizeMode: 'cover',
              ref: name === 'head' ? this.head : this.body,
              onPostSuccess: url => this.draft.put({[name]: url}),
              // Removing the picture empties the field, so the old address is not sent with the
              // next press.
              onDelPic: () => this.draft.put({[name]: ''}),
            },
          ]}
          title={title}
          onClickTemplate={
            name === 'head'
              ? () => openSamples({backup1: this.hasTrailer ? '1' : '0', type: 'coldChain'})
              : undefined
          }
        />
      </FormPlace>
    );
  }

  render() {
    const {hasTrailer} = this;
    return (
      <PageFrame bottom={<BottomButton text="确定提交" onPress={this.save} />} page={this} title="添加车辆">
        <FormScroll ref={this.form}>
          <ColdMachineRows draft={this.draft} page={this} />
          {hasTrailer
            ? this.renderPhoto('head', '冷藏车车头照片', '车头车牌、车身', CertificateAssets.coldTractor)
            : this.renderPhoto('head', '冷藏车照片', '车头车牌、车身', CertificateAssets.coldTruck)}
          {hasTrailer &&
            this.renderPhoto('body', '冷藏车车身照片', '车尾车牌、车身', CertificateAssets.coldTrailer)}
        </FormScroll>
      </PageFrame>
    );
  }
}
