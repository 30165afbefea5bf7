import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {askPosition} from '../../../core/host/location';
import type {HostPosition} from '../../../core/host/OpenNativeModule';
import {TextUtils} from '../../../core/utils/TextUtils';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {load} from '../../widget/page/exchange';
import type {Run} from '../../widget/page/Run';
import {CARGO, FREIGHT, productNames} from '../claims';
import {type CargoClaim, CargoClaimPage} from './CargoClaimPage';
import {ReqQueryInsuranceTypeAvailable, ReqSubmitMultiInsuranceAccident} from './claimRequests';

/** A new claim is for the protection of an order. */
export interface NewClaimData {
  item?: {orderId?: string};
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ApplyGoodInsurancePage: NewClaimData;
  }
}

interface ServicesState {
  /** The protections on which a claim can be filed. Absent until that is known. */
  services?: string[];
  /** In the order in which they were chosen. */
  chosen: string[];
}

/** Files a claim for cargo, for freight, or for both at once. */
export class ApplyGoodInsurancePage extends CargoClaimPage<ServicesState> {
  state: ServicesState = {chosen: []};
  private orderId = this.getParams<NewClaimData>().item?.orderId ?? '';
  protected title = '发起申请';
  protected key = `new cargo claim ${this.orderId}`;

  componentDidMount() {
    super.componentDidMount();
    askPosition(this.takePlace, this.takePlace);
    void this.loadServices();
  }

  /** Where the phone was found last. */
  private position = '';

  private takePlace = (position: HostPosition | null) => {
    // The accident may have happened elsewhere: what the user has typed stays.
    const isTyped = !['', this.position].includes(this.draft.values.occurrencePlace);
    if (!position?.address || isTyped) return;
    this.position = String(position.address);
    this.draft.put({occurrencePlace: this.position});
  };

  /** A better position that the phone finds after the press is no change of the user's. */
  entered() {
    const {occurrencePlace} = this.draft.values;
    const isFound = occurrencePlace === this.position;
    return {...super.entered(), occurrencePlace: isFound || occurrencePlace, chosen: this.state.chosen};
  }

  private loadServices = async () => {
    const reply = await load(this, new ReqQueryInsuranceTypeAvailable({orderId: this.orderId}));
    // The services may have been asked for twice: the second answer must not undo what the user has chosen.
    if (!reply || this.state.services?.length) return;
    const {cargoInsurance, freightInsurance} = reply.data ?? {};
    const services = [
      TextUtils.equals(cargoInsurance, 1) && CARGO,
      TextUtils.equals(freightInsurance, 1) && FREIGHT,
    ].filter(service => service !== false);
    this.setState({services, chosen: services});
  };

  protected async complete(run: Run<CargoClaim>) {
    if (this.state.chosen.length) return super.complete(run);
    return this.form.current?.refuse('申请保障类型', '请选择申请保障类型') ?? false;
  }

  protected request = (claim: CargoClaim) =>
    new ReqSubmitMultiInsuranceAccident({
      ...claim,
      orderId: this.orderId,
      applyType: Number(claim.applyType),
      insuranceTypes: this.state.chosen.map(Number),
    });

  private toggle = (service: string) =>
    this.setState(({chosen}) => ({
      chosen: chosen.includes(service) ? chosen.filter(each => each !== service) : [...chosen, service],
    }));

  protected head = () => {
    const {services, chosen} = this.state;
    return services?.length ? (
      <FormRow label="申请保障类型" required="before">
        <View style={styles.services}>
          {services.map(service => {
            const isChosen = chosen.includes(service);
            return (
              <TouchableOpacity
                key={service}
                accessibilityRole="checkbox"
                accessibilityState={{checked: isChosen, disabled: services.length === 1}}
                disabled={services.length === 1}
                style={[styles.service, isChosen && styles.chosen]}
                onPress={() => this.toggle(service)}
              >
                <Text style={isChosen ? look.link : look.label}>{productNames[service]}</Text>
              </TouchableOpacity>
            );
          })}
        </View>
      </FormRow>
    ) : (
      <FormRow label="申请保障类型" required="before" onPress={this.loadServices}>
        <FormValue placeholder={services ? '暂无可申请的保障' : '点击重新加载'} />
      </FormRow>
    );
  };
}

const styles = StyleSheet.create({
  services: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    paddingVertical: 7,
  },
  service: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colour.box,
  },
  chosen: {backgroundColor: colour.chosen},
});
