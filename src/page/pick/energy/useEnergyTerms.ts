import {useReducer} from 'react';
import {PickSourceTools} from '../../common/pick/PickSourceTools';
import {quiet} from '../../widget/page/exchange';
import {useFallback} from '../../widget/page/useFallback';
import {useNeededAnswer} from '../../widget/page/useNeededAnswer';
import type {PickRun} from '../check/Pick';
import {useChoice, useForm} from '../form/FormContext';
import {
  ReqQueryExpectVehicle,
  ReqQueryFuelTypeOilGasControl,
  ReqQueryOrderCardConfig,
  ReqQueryOrderConfig,
  ReqQueryStrongOilFlag,
  type RspQueryFuelTypeOilGasControl,
  RspQueryOrderCardConfig,
} from './energyRequests';
import {EOilInfo} from './EOilInfo';
import {energyCardOf, isElectric} from './shareFields';
import {givenOffer, type HandoverShare, hasLightRules, ratioOffer, shareOffer} from './shareOffer';

/** For a second bid: the first one doesn't tell all about its vehicle on which the share depends. */
const useVehicle = () => {
  const {record, underWay} = useForm();
  const {action, orderId, setId} = record;
  const isRepeated = action === PickSourceTools.ACTION_OFFER_CANCLE_AGAIN;
  const [expected, askForExpected] = useNeededAnswer(
    isRepeated && new ReqQueryExpectVehicle({orderId, setId}),
    {underWay},
  );
  const chosen = useChoice('vehicle');
  const isSame = expected && expected.vehicleId === chosen?.vehicleId;
  const {selectOil, fuelTypeStr} = expected ?? {};
  const vehicle = isSame ? {...chosen, selectOil, fuelTypeStr} : (chosen ?? expected);
  return {vehicle, expected, askForExpected};
};

export interface EnergyTermsOptions {
  /** The order was handed on to the user, with what was agreed then. */
  handover?: HandoverShare;
  /** How much of a share that the user chooses himself the services of the order can take. */
  ownShare?: 'all' | 'ratio' | 'none';
}

const offers: Record<NonNullable<EnergyTermsOptions['ownShare']>, typeof shareOffer> = {
  all: shareOffer,
  ratio: ratioOffer,
  none: givenOffer,
};

/** What the back end has told of the order's energy. */
interface Known {
  config?: EOilInfo;
  /** The rules for light vehicles, where they have their own. */
  light?: EOilInfo;
  cards?: RspQueryOrderCardConfig;
  control?: RspQueryFuelTypeOilGasControl;
}

const NO_SHARE = new EOilInfo();

/** Which part of the freight the order pays the chosen vehicle as oil, gas or electricity. */
export const useEnergyTerms = ({handover, ownShare = 'all'}: EnergyTermsOptions) => {
  const {choices, record, source, underWay} = useForm();
  const {orderId, setId} = record;
  const {vehicle, expected, askForExpected} = useVehicle();
  const {enterprise} = useChoice('payee');
  const config = useChoice('config');
  const {fuelType, fuelTypeStr} = vehicle ?? {};
  const hasMotor = isElectric(fuelType);

  const [light, askForLight] = useNeededAnswer(
    hasLightRules(config, vehicle) && new ReqQueryStrongOilFlag({orderId}),
    {underWay},
  );
  const [cards, askForCards] = useNeededAnswer(hasMotor && new ReqQueryOrderCardConfig({orderId}), {
    underWay,
  });
  const [control, askForControl] = useNeededAnswer(
    Boolean(fuelTypeStr) && new ReqQueryFuelTypeOilGasControl({fuelType: fuelTypeStr}),
    {underWay},
  );

  const termsBy = (known: Known) => {
    const isPick = source === 0 && !handover;
    const info = known.light ?? known.config;
    // The trial concerns picks only, and no electric vehicles. The rules for light vehicles don't tell of it.
    const isAskedLater = isPick && Boolean(known.config?.isAskedLater());
    const offer = offers[ownShare](info, vehicle ?? {}, handover);
    return {
      isAskedLater,
      isInTrial: isAskedLater || (isPick && Boolean(known.config?.isAskedAtPress())),
      card: enterprise ? undefined : energyCardOf(known.cards, fuelType, Boolean(handover)),
      offer: enterprise || isAskedLater || hasMotor ? undefined : offer,
      canTake: (known.control?.fuelTypeOilGasState ?? '0') === '0',
    };
  };
  const terms = termsBy({config, light, cards, control});
  const [, draw] = useReducer((count: number) => count + 1, 0);
  const orNoShare = useFallback(NO_SHARE);
  const orNoCard = useFallback(new RspQueryOrderCardConfig());

  /**
   * Asks at the press for what is still missing. True: the form shows all that has come. False: it has yet to be drawn anew.
   * Undefined: the press ends here, and the user knows why.
   */
  const complete = async (run: PickRun, isTaken: boolean) => {
    if (enterprise) return true;
    // All else depends on the vehicle.
    if (!expected && (await askForExpected(run, quiet))) return false;
    const latest = choices.now.isConfigLatest && config;
    const {heavy} = choices.now.amount;
    const request = new ReqQueryOrderConfig({orderId, heavy, setId});
    const found = latest || (await orNoShare(told => run.load(request, told)));
    if (!found) return undefined;
    // Without an answer the row of an earlier share goes: it would stand there, and not go out.
    if (!latest) choices.put({config: found, isConfigLatest: found !== NO_SHARE});
    const known = {
      config: found,
      light: isTaken ? await askForLight(run, quiet) : light,
      cards: hasMotor ? await orNoCard(told => askForCards(run, told)) : undefined,
      control: isTaken ? await askForControl(run, quiet) : control,
    };
    if (hasMotor && !known.cards) return undefined;
    const isDrawn = JSON.stringify(termsBy(known)) === JSON.stringify(terms);
    // The terms depend on the login, too. A change of that draws nothing by itself.
    if (!isDrawn) draw();
    return isDrawn;
  };

  return {...terms, vehicle, info: light ?? config, cards, hasMotor, complete};
};
