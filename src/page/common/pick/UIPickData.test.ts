/*
 * Checks the rules that the pick form's records keep when they are filled from server data or pass
 * through JSON. `mapTo` builds the records from plain objects, as the app would get them, and the
 * tests then call their methods.
 */
import {mapTo} from '../../../core/utils/objectMapper';
import {EBoss} from './EBoss';
import {EDriverUser} from './EDriverUser';
import {EVehicle} from './EVehicle';
import {UIPickData} from './UIPickData';

test('the success screen gets back what the form held, records included', () => {
  const form = new UIPickData();
  // JSON leaves out undefined fields, so a new form carries just the one field that has a start
  // value.
  expect(JSON.stringify(form)).toBe('{"delistMethod":"0"}');

  // The empty `carrierName` must win over `driverName`, because the getter falls back on undefined
  // or null and not on ''. `freezeType` is no field of a driver, and `getVehicle` does not pass it
  // on.
  form.driverUser = mapTo(EDriverUser, {
    driverId: '102938475612',
    carrierName: '',
    driverName: '李志明',
    vehicleId: '560017820341',
    fuelType: '2',
    unSJConfirm: '7',
    freezeType: '1',
  });
  form.vehicle = form.driverUser.getVehicle();
  const {driverUser, vehicle} = mapTo(UIPickData, JSON.parse(JSON.stringify(form)));
  expect([driverUser!.getCarrierId(), driverUser!.getCarrierName()]).toEqual(['102938475612', '']);
  expect(vehicle).toMatchObject({vehicleId: '560017820341', fuelType: '2', fuelTypeStr: '7'});
  expect(vehicle!.isScrapOrFrozen()).toBe(false);
});

test('a change of the oil share leaves the rest of the form alone', () => {
  const form = Object.assign(new UIPickData(), {price: '128', haveSupportSdOilCard: true});
  // The other price, 99, must not come across. Shares that the other form leaves unset would
  // overwrite those here with undefined.
  form.copy(Object.assign(new UIPickData(), {price: '99', oilCalculateType: '1', sdOilCardRatio: '30'}));
  expect(form).toMatchObject({price: '128', oilCalculateType: '1', sdOilCardRatio: '30'});
  form.clearOilData();
  expect(form).toMatchObject({
    price: '128',
    haveSupportSdOilCard: true,
    booleanGas: false,
    sdOilCardRatio: '',
  });
});

// The reasons have an order: a vehicle both scrapped and leased reads "2", not "4". A number 1
// must count like the text "1".
test.each([
  [{freezeType: 1, vehicleScrap: '1'}, '1'],
  [{vehicleScrap: '1', leaseFlagStr: '1'}, '2'],
  [{carpoolingAvailable: '0'}, '4'],
  [{freezeType: '0', isAvailable: '1'}, ''],
])('a vehicle with %j cannot be chosen because of "%s"', (marks, reason) => {
  const vehicle = mapTo(EVehicle, marks);
  expect([vehicle.getTextScrapOrFrozen(), vehicle.isScrapOrFrozen()]).toEqual([reason, reason !== '']);
});

test.each([
  ['1', true],
  ['3', false],
  [null, false],
])('an owner whose examination reads %s may be chosen: %s', (examineType, mayBeChosen) => {
  expect(mapTo(EBoss, {carrierBossId: 'B1', examineType}).isNoExamineType()).toBe(!mayBeChosen);
});
