/*
 * Runs tables of order configs and vehicles through shareOffer, ratioOffer and hasLightRules. Each
 * row's partial config is mapped onto an EOilInfo, and offers are compared as short texts built by
 * wordsFor. Rows with an optional share need a login without carrierBossId, because their vehicles
 * carry no selectOil of '1' and would otherwise get no offer.
 */
import {mapTo} from '../../../core/utils/objectMapper';
import {EOilInfo} from './EOilInfo';
import {hasLightRules, ratioOffer, shareOffer, type ShareOffer} from './shareOffer';

const GAS = {fuelType: '1'};
const OIL = {fuelType: '2'};
const ANY = {};
const list = [{value: '10'}];

/**
 * An offer without a mode reads '?', and a ratio still to be chosen leaves a bare '%'. The opens
 * flags don't show in the text, so a change in them needs its own assertion.
 */
const wordsFor = (offer?: ShareOffer) => {
  const value =
    offer && {ratio: `${offer.ratio}%`, amount: `¥${offer.amount}`, none: '?'}[offer.mode ?? 'none'];
  return offer && `${offer.state} ${offer.kind} ${value}`;
};

// In the card rows, calculate type '3' is read as an amount by card itself, while '2' gets there
// through forced; both end at ¥400. The changeable promotion takes its default of 12 for either
// fuel, hence gas 12%.
test.each([
  ['a forced ratio', {sdOilCardFlag: '2', sdOilCardRatio: '20'}, OIL, 'fixed oil 20%'],
  ['a forced ratio for gas alone', {sdOilCardFlag: '2', sdGasCardRatio: '15'}, ANY, 'fixed gas 15%'],
  ['no ratio for this fuel', {sdOilCardFlag: '3', sdOilCardRatio: '20'}, GAS, undefined],
  [
    'a forced amount',
    {sdOilCardFlag: '3', oilCalculateType: '2', gasFixedCredit: '300'},
    GAS,
    'fixed gas ¥300',
  ],
  [
    'a promotion to change',
    {sdOilCardFlag: '1', businessPromotionOilType: '1', businessPromotionDefaultOilCard: '12'},
    GAS,
    'fixed gas 12%',
  ],
  ['a promotion without a value', {sdOilCardFlag: '1', businessPromotionOilType: '2'}, OIL, undefined],
  ['a free choice', {sdOilCardFlag: '1', oilPercents: list}, OIL, 'offered oil %'],
  ['no list, and no amounts either', {sdOilCardFlag: '1', oilPercents: null}, OIL, undefined],
  ['an empty text for a list', {sdOilCardFlag: '1', oilPercents: ''}, OIL, undefined],
  ['amounts only', {sdOilCardFlag: '1', oilPercents: null, oilFixedQuotaSwitch: '2'}, OIL, 'offered oil ?'],
  [
    'a recommended ratio',
    {sdOilCardFlag: '1', oilPercents: list, recommendOilCardFlag: '1', recommendOilCardRatio: '18'},
    OIL,
    'taken oil 18%',
  ],
  [
    'a gas card of the platform',
    {sdOilCardFlag: '1', oilCardType: '3', oilCardOrGas: '2', sdGasCardRatio: '9'},
    GAS,
    'left gas 9%',
  ],
  [
    'an amount of oil on a card',
    {sdOilCardFlag: '1', oilCardType: '3', oilCalculateType: '3', oilFixedCredit: '400'},
    OIL,
    'fixed oil ¥400',
  ],
  [
    'a forced amount on a card',
    {sdOilCardFlag: '2', oilCardType: '3', oilCalculateType: '2', oilFixedCredit: '400'},
    OIL,
    'fixed oil ¥400',
  ],
])('%s', (_name, config, vehicle, expected) => {
  expect(wordsFor(shareOffer(mapTo(EOilInfo, config), vehicle))).toBe(expected);
});

// With amounts only, shareOffer gives 'offered oil ?', but here neither a ratio nor a list is
// left, so nothing is offered.
test.each([
  ['ratios and amounts', {oilPercents: list, oilFixedQuotaSwitch: '2'}, OIL, 'offered oil %'],
  ['the vehicle is not chosen yet', {oilPercents: list}, ANY, 'offered oil %'],
  ['amounts only', {oilPercents: null, oilFixedQuotaSwitch: '2'}, OIL, undefined],
  [
    "the order's own amount",
    {sdOilCardFlag: '2', oilCalculateType: '2', oilFixedCredit: '300'},
    OIL,
    'fixed oil ¥300',
  ],
])('where only a ratio can be sent: %s', (_name, config, vehicle, expected) => {
  // The row is spread last, so its own sdOilCardFlag of '2' replaces the default '1'.
  const offer = ratioOffer(mapTo(EOilInfo, {sdOilCardFlag: '1', ...config}), vehicle);
  expect(wordsFor(offer)).toBe(expected);
  // The fallback lets the row that expects no offer pass as well.
  expect(offer?.opens.mode ?? false).toBe(false);
});

// The limit is 12: a load of 10 is within it, 32 is not. The last two rows keep the load of 10, so
// only their added fields turn the result to false.
test.each([
  ['a light vehicle', {}, '10', true],
  ['a heavy one', {}, '32', false],
  ['a promotion', {businessPromotionOilType: '2', sdOilCardRatio: '20'}, '10', false],
  ['a card of the platform', {oilCardType: '3'}, '10', false],
])('rules for light vehicles: %s', (_name, more, vehicleLoad, expected) => {
  const config = {sdOilCardFlag: '1', strongOilFlag: '1', oilFlagLoad: '12', oilPercents: list, ...more};
  expect(hasLightRules(mapTo(EOilInfo, config), {...OIL, vehicleLoad})).toBe(expected);
});
