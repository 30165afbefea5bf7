import {shortest} from '../../../core/utils/NumUtil';

/** The net weight; undefined while one of the two is missing, and '' while both are. */
export const netWeight = (gross: string, tare: string) => {
  if (!gross && !tare) return '';
  if (!gross || !tare) return undefined;
  return shortest(Math.max(Number(gross) - Number(tare), 0));
};

/** A container that the order carries. */
export class EContainer {
  containerNo = '';
  /** Its load, in the unit of the goods. */
  containerUnitWeight = '';
}

const units: Record<string, string> = {1: '吨', 2: '方', 3: '箱'};

/** One kind of goods of an order, and how much of it was loaded. */
export class EGoodInfo {
  cargoId = '';
  cargoName = '';
  /** Specification and model. */
  cargoVersion = '';
  /** "1" tons, "2" cubic metres, "3" boxes. */
  unit = '';
  /** What was ordered; of containers, their number. */
  weight = '';
  /** What was loaded. With a gross and a tare weight it is the net one. */
  beforeDeliverCargoWeight = '';
  beforeDeliverGrossWeight = '';
  beforeDeliverTareWeight = '';
  packagesNumber = '';
  /** What was unloaded. */
  beforeReceiveCargoWeight = '';
  beforeReceiveGrossWeight = '';
  beforeReceiveTareWeight = '';
  /** The unloaded weight was entered and taken back: the back end tells that from one never entered. */
  isTakenBack?: boolean;
  /** What was loaded, as the back end knew it when the form was opened. */
  oldBeforeDeliverCargoWeight = '';
  /** The most tons, and the most cubic metres. */
  weightOrientationLimit = '';
  shippingOrientationMargin = '';
  /** The containers chosen for these goods. */
  tempContainerSize?: EContainer[];

  static nested = {tempContainerSize: [EContainer]};

  static getCargoCategoryUI = (unit: string) => (unit === '3' ? '' : (units[unit] ?? ''));

  getUnitTxt() {
    return units[this.unit] ?? '';
  }

  /** The goods with what was ordered of them. */
  getTitle() {
    return `${this.cargoName}【${this.weight}${this.getUnitTxt()}】`;
  }

  /** The unit, but nothing for boxes. */
  getCargoCategory() {
    return EGoodInfo.getCargoCategoryUI(this.unit);
  }

  /** Takes over what was typed. The net weight follows the gross and the tare one. */
  weigh(typed: Partial<TypedWeights>) {
    Object.assign(this, typed);
    if ('beforeDeliverCargoWeight' in typed || 'packagesNumber' in typed) return;
    this.beforeDeliverCargoWeight =
      netWeight(this.beforeDeliverGrossWeight, this.beforeDeliverTareWeight) ?? this.beforeDeliverCargoWeight;
  }

  getTyped(): TypedWeights {
    const {beforeDeliverCargoWeight, beforeDeliverGrossWeight, beforeDeliverTareWeight, packagesNumber} =
      this;
    return {beforeDeliverCargoWeight, beforeDeliverGrossWeight, beforeDeliverTareWeight, packagesNumber};
  }

  /** Takes over what was typed of the unloaded goods. The net weight follows the gross and the tare one. */
  receive(typed: Partial<ReceivedWeights>) {
    Object.assign(this, typed);
    if ('packagesNumber' in typed) return;
    if (!('beforeReceiveCargoWeight' in typed)) {
      this.beforeReceiveCargoWeight =
        netWeight(this.beforeReceiveGrossWeight, this.beforeReceiveTareWeight) ??
        this.beforeReceiveCargoWeight;
    }
    this.isTakenBack = this.beforeReceiveCargoWeight === '';
  }

  choose(containers: EContainer[]) {
    this.tempContainerSize = containers;
  }

  /** For what is sent: the user may type on meanwhile. */
  copy(): EGoodInfo {
    return Object.assign(new EGoodInfo(), this);
  }
}

export type TypedWeights = Pick<
  EGoodInfo,
  'beforeDeliverCargoWeight' | 'beforeDeliverGrossWeight' | 'beforeDeliverTareWeight' | 'packagesNumber'
>;

export type ReceivedWeights = Pick<
  EGoodInfo,
  'beforeReceiveCargoWeight' | 'beforeReceiveGrossWeight' | 'beforeReceiveTareWeight' | 'packagesNumber'
>;
