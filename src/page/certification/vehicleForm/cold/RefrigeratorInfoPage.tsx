/*
 * Edits the cooling of an existing vehicle: temperature and brand go from the parameters into a
 * draft, and from there into one save request. The rows and the list of required fields are shared
 * with the screen for adding a truck, but there are no photos and no separate check. A successful
 * save closes the page and then sends the host an event.
 */
import {createRef} from 'react';
import {ResultData} from '../../../../core/http/ResultData';
import {service, text} from '../../../../core/http/service';
import {Method} from '../../../../core/Method';
import {BottomButton} from '../../../widget/BottomButton';
import {Draft} from '../../../widget/form/Draft';
import {type FormHandle, FormScroll} from '../../../widget/form/FormScroll';
import {BaseCommPage} from '../../../widget/page/BaseCommPage';
import {finish} from '../../../widget/page/finish';
import {PageFrame} from '../../../widget/page/PageFrame';
import {submit} from '../../../widget/page/Run';
import {askedOfMachine, type ColdMachine, ColdMachineRows} from './coldMachine';

class ReqSaveRefrigeratorInfo extends service(
  'mms-app/vehicle/saveColdMachineInfo',
  {compartmentTemperature: text, coldMachineBrand: text, vehicleId: text},
  ResultData,
) {}

interface ColdMachineParams {
  compartmentTemperature?: string | number;
  coldMachineBrand?: string;
  vehicleId?: string;
}

declare module '../../../../core/navigation/ScreenName' {
  interface ScreenData {
    RefrigeratorInfoPage: ColdMachineParams;
  }
}

/** An enterprise corrects the cooling of one of its trucks. The host opens it. */
export class RefrigeratorInfoPage extends BaseCommPage {
  params = this.getParams<ColdMachineParams>();
  /**
   * Without a stored temperature the draft starts at "-25", the same default as on the screen for
   * adding a truck. A number is turned into text, as ColdMachine expects.
   */
  draft = new Draft<ColdMachine>(this, {
    temperature: String(this.params.compartmentTemperature ?? '-25'),
    brand: this.params.coldMachineBrand ?? '',
  });
  form = createRef<FormHandle>();

  /**
   * The draft is read once at the press, so the request holds the values that were on the screen
   * then.
   */
  save = async () => {
    const {temperature, brand} = this.draft.values;
    const {vehicleId = ''} = this.params;
    if (!this.draft.isComplete(this.form, askedOfMachine)) return;
    const request = new ReqSaveRefrigeratorInfo({
      compartmentTemperature: temperature,
      coldMachineBrand: brand,
      vehicleId,
    });
    // The key contains the vehicle's id, which ties the submission to this one vehicle.
    const done = await submit(this, `cold machine ${vehicleId}`, request, {
      refused: 'toast',
      lost: '保存失败，请重试',
    });
    // After a refusal or a lost reply the page stays open with its values, and the host gets no
    // event.
    if (!done) return;
    finish(this, {say: '保存成功'});
    Method.onNativeToEvent('onRefreshEnterPriseManagement', '1', 500);
  };

  render() {
    return (
      <PageFrame bottom={<BottomButton text="保存" onPress={this.save} />} page={this} title="冷机信息">
        <FormScroll ref={this.form}>
          <ColdMachineRows draft={this.draft} page={this} />
        </FormScroll>
      </PageFrame>
    );
  }
}
