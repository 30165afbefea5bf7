/*
 * Takes an application to drive under contract: the user's number and name are fixed by the login,
 * while a spare number and a home region are entered. The entries live in a draft, the region as
 * the place the city panel returned, and it is turned into codes and names when shown or sent. On
 * success the page sets its result and closes. After a refusal it stays open with the entries
 * kept.
 */
import {createRef} from 'react';
import {Method} from '../../../core/Method';
import {NumUtil} from '../../../core/utils/NumUtil';
import {mapList} from '../../../core/utils/objectMapper';
import {SafeJson} from '../../../core/utils/SafeJson';
import {ButtonRow} from '../../widget/Card';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow, FormValue} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {query} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {submit} from '../../widget/page/Run';
import type {CityInfo} from '../../widget/region/CityInfo';
import {ECity} from '../../widget/region/ECity';
import {UISelectCityView} from '../../widget/region/UISelectCityView';
import {AddSignIntention} from './contractRequests';

/** Applies to drive under contract with the platform. */
export class ContractCapacityAddPage extends BaseCommPage {
  login = Method.getLogin();
  /**
   * places is a list because the panel works with lists, but at most one place is chosen and the
   * code reads places[0].
   */
  draft = new Draft(this, {backupMobile: undefined as string | undefined, places: [] as CityInfo[]});

  private readonly form = createRef<FormHandle>();

  /**
   * Fetches the regions first and opens the panel only when they came. The draft changes only if
   * the panel answers with a list, so a dismissal without one keeps the earlier choice.
   */
  choosePlace = async () => {
    const regions = await query(Method.getCityList);
    if (regions === undefined) return;
    // The form refuses a whole province. Were it still marked in the panel, the next tap on it would not open it.
    const selected = this.draft.values.places.filter(place => residenceOf(place).cityCode);
    // The panel's two callbacks both feed give, which settles the awaited answer, so the method
    // doesn't hang whichever way the panel ends.
    const places = await this.askView<CityInfo[]>(give => (
      <UISelectCityView
        showDestinationView
        showOkButton
        cityList={mapList(ECity, SafeJson.parseArray(regions))}
        hasHistory={false}
        maxSelectNum={1}
        selectMode={1}
        selectedCityList={selected}
        style={AT_BOTTOM}
        title="请选择常驻地"
        onClose={give}
        onSelect={give}
      />
    ));
    if (places) this.draft.put({places});
  };

  submit = async () => {
    const {mobile = '', memberName = ''} = this.login;
    const {backupMobile, places} = this.draft.values;
    const residence = residenceOf(places[0]);
    // Catches two cases at once. With nothing chosen places[0] is undefined and the codes are all
    // empty; with a whole province there is a provinceCode but no city or area to take a cityCode
    // from.
    if (!residence.cityCode) {
      this.form.current?.refuse('常驻地', '请选择常驻地');
      return;
    }
    const application = new AddSignIntention({
      ...residence,
      mobile,
      backupMobile,
      operateRealName: memberName,
    });
    const done = await submit(this, 'apply to drive under contract', application, {
      refused: 'toast',
      // Sets the result that makes the opening page run its callBack, where ContractCapacityPage
      // refreshes its list and asks again whether applying is possible.
      onSent: () => this._setResult(),
    });
    if (done) finish(this, {sayIfAway: done.resultMsg});
  };

  render() {
    const {mobile, memberName} = this.login;
    // The names are joined without a separator, as in '江苏省苏州市吴中区'. Before a choice this is empty,
    // and the row falls back on its placeholder.
    const residence = residenceOf(this.draft.values.places[0]).residentPlace;
    return (
      <PageFrame
        bottom={
          <ButtonRow
            actions={[
              {text: '取消', outlined: true, onPress: () => this._goBack()},
              {text: '确定', onPress: this.submit},
            ]}
          />
        }
        page={this}
        title="发起签约意向"
      >
        <FormScroll ref={this.form}>
          <FormRow label="手机号">
            <FormValue icon={null} placeholder="" value={NumUtil.hideMobile(mobile)} />
          </FormRow>
          <FormRow label="姓名">
            <FormValue icon={null} placeholder="" value={memberName} />
          </FormRow>
          <FormRow label="备用手机号">
            <FormInput keyboardType="phone-pad" {...this.draft.typed('backupMobile')} />
          </FormRow>
          <FormRow label="常驻地" onPress={this.choosePlace}>
            <FormValue placeholderColor={colour.action} value={residence} />
          </FormRow>
        </FormScroll>
      </PageFrame>
    );
  }
}

/**
 * An automatic top margin takes up the free space above the panel and so pushes it to the lower
 * edge.
 */
const AT_BOTTOM = {marginTop: 'auto'} as const;

/** The place as the back end takes it. A whole province has no city code. */
const residenceOf = ({pro, city, area}: CityInfo = {}) => ({
  provinceCode: pro?.areaCode ?? '',
  provinceName: pro?.areaName ?? '',
  cityCode: (city ?? area)?.areaCode ?? '',
  cityName: (city ?? area)?.areaName ?? '',
  residentPlace: [pro, city, area].map(region => region?.areaName ?? '').join(''),
});
