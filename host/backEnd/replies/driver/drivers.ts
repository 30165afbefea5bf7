/*
 * Keeps two lists for the life of the replies: relations between an owner and drivers, which move
 * through states, and the drivers employed by an enterprise. Requests replace these lists instead
 * of changing their entries. Agreeing to a relation or employing someone also adds the driver to
 * story.drivers, and removal takes him out again by mobile number. The list, detail and count
 * replies read the current state.
 */
import {type Inputs, paged, type Replies} from '../../reply';
import {day, now} from '../../story/dates';
import {drivers} from '../../story/people';
import type {Story} from '../../story/Story';

interface Relation {
  /**
   * The key by which the requests find a relation; a new driver also gets it as his userId.
   */
  relationId: string;
  /** "9": passed, "3": the driver has still to agree, "6": the owner has, "5": refused. */
  state: string;
  driver: Driver;
  /**
   * Empty when there is no vehicle for him; details then adds no vehicle fields.
   */
  vehicleId: string;
}

type Driver = (typeof drivers)[number];

/** Some who do not drive for the owner yet. */
const others = [
  {userId: '102938475650', name: '陈大勇', mobile: '13775026841', idCardNo: '320324198503174415'},
  {userId: '102938475683', name: '孙建国', mobile: '13605148823', idCardNo: '342224197908062812'},
  {userId: '102938475697', name: '周志强', mobile: '13921640375', idCardNo: '321084198211236018'},
];

/** The drivers of a vehicle owner and of a logistics enterprise. */
export const driverReplies = (story: Story): Replies => {
  // Matched by position to the drivers followed by the others, so a change in either list shifts
  // who has which state. A person beyond the sixth would have no state and appear in none of the
  // counts.
  const states = ['9', '9', '9', '6', '5', '3'];
  let relations: Relation[] = [...drivers, ...others].map((driver, index) => ({
    relationId: `770081${index + 2}`,
    state: states[index],
    driver,
    vehicleId: story.vehicles[index]?.vehicleId ?? '',
  }));
  // The first driver gets id "880" and is the one allowed to have orders picked for him; the third
  // has memberType "1". Each was created 20 days before the previous one.
  let employed: Inputs[] = drivers.map(({userId, name, mobile}, index) => ({
    id: `88${index}`,
    userId,
    driverName: name,
    driverMobile: mobile,
    memberType: index === 2 ? '1' : '2',
    createdTimeStr: day(-20 * (index + 1), '10:12:00'),
    allowAgentPickOrder: index === 0 ? 1 : 0,
  }));

  // Flattens a relation for the app. The vehicle is spread first so that the relation's own fields
  // win over fields of the same name.
  const details = ({relationId, driver, vehicleId}: Relation) => {
    const vehicle = story.vehicles.find(each => each.vehicleId === vehicleId);
    return {
      ...vehicle,
      relationId,
      carrierId: driver.userId,
      carrierName: driver.name,
      carrierMobile: driver.mobile,
      carrierIdCardNo: driver.idCardNo,
      vehicleWidth: '2.5',
      vehicleHeight: '4',
      showViewBtn: true,
      signUrl: `contract/${relationId}.pdf`,
    };
  };
  // Takes the target state when the replies are built and the request body later. An unknown
  // relationId changes nothing and still gets an empty answer.
  const move = (state: string) => (body: Inputs) => {
    relations = relations.map(each => (each.relationId === body.relationId ? {...each, state} : each));
    return {};
  };
  const employ = (driver: Driver) => story.drivers.push(driver);
  // The mobile number is what relations and employed entries have in common, so both ways of
  // removal can use it.
  const dismiss = (mobile?: string) => {
    story.drivers = story.drivers.filter(driver => driver.mobile !== mobile);
  };
  // Serves rejecting, releasing, cancelling and deleting alike: the relation disappears instead of
  // moving to the refused state.
  const remove = (body: Inputs) => {
    const gone = relations.find(each => each.relationId === body.relationId);
    // Only a passed relation makes the person one of the owner's drivers; dropping an open or
    // refused one leaves story.drivers alone.
    if (gone?.state === '9') dismiss(gone.driver.mobile);
    // Compares the object itself, so when nothing was found the whole list stays.
    relations = relations.filter(each => each !== gone);
    return {};
  };
  const count = (state: string) => relations.filter(each => each.state === state).length;

  // A detail request with an unknown relationId gets the first relation. In the enterprise's list
  // an absent search text becomes empty, which matches everybody.
  return {
    'mms-core-app/driver/queryCarrierBossDriverList': body =>
      paged(body, relations.filter(({state}) => state === body.examineType).map(details)),
    'mms-core-app/driver/queryEveryRelationNum': () => ({
      passCount: count('9'),
      carrierBeOkCount: count('3'),
      carrierBossBeOkCount: count('6'),
      carrierRefuseCount: count('5'),
    }),
    'mms-core-app/driver/queryCarrierBossDriverDetail': ({relationId}) =>
      details(relations.find(each => each.relationId === relationId) ?? relations[0]),
    'mms-app/vehicle/querySpecialCteVehicleList': body => paged(body, story.vehicles),
    'mms-core-app/driver/addCteRelation': ({
      carrierName: name,
      carrierMobile: mobile,
      idCardNo,
      vehicleId,
    }) => {
      // With six relations the new id is "770096".
      const relationId = `77009${relations.length}`;
      // A new relation waits for the driver's consent and goes to the front, so it heads its list.
      relations = [
        {relationId, state: '3', driver: {userId: relationId, name, mobile, idCardNo}, vehicleId},
        ...relations,
      ];
      return {relationId};
    },
    'mms-core-app/driver/updateCteRelation': move('3'),
    'mms-core-app/driver/agreeCarrierRelation': body => {
      // Consent makes him a driver of the story as well as moving the relation to "9"; with an
      // unknown id neither happens.
      const agreed = relations.find(each => each.relationId === body.relationId);
      if (agreed) employ(agreed.driver);
      return move('9')(body);
    },
    'mms-core-app/driver/rejectRelation': remove,
    'mms-core-app/driver/releaseCteRelation': remove,
    'mms-core-app/driver/cancelApply': remove,
    'mms-core-app/driver/updateDelCteRelation': remove,
    'mms-app/member/isCarrierFinalPass': {data: true},
    'mms-app/member/queryEmploymentContractInfo': {employmentContractState: '0'},
    'mms-app/mms/login/addCarrierBossRelationNew': {relationId: '7700898'},
    'mms-app/mms/login/addCarrierBossRelation': {relationId: '7700897'},
    'mms-app/relation/faceRecognitionForRelation': {},

    'mms-core-app/driver/queryDriverList': body =>
      paged(
        body,
        employed.filter(
          ({driverName, driverMobile}) =>
            driverName.includes(body.mobileOrDriverName ?? '') ||
            driverMobile.includes(body.mobileOrDriverName ?? ''),
        ),
      ),
    'mms-app/driver/updateAllowAgentPickOrder': ({driverUserId, allowAgentPickOrder}) => {
      employed = employed.map(each => (each.userId === driverUserId ? {...each, allowAgentPickOrder} : each));
      return {};
    },
    'mms-core-app/driver/operateDriver': ({operateType, driverIds, driverName, driverMobile}) => {
      // "2" removes an employed driver; any other operateType adds one.
      if (operateType === '2') {
        // Has to come before the filter, because the mobile number is read from the entry about to
        // go.
        dismiss(employed.find(({id}) => id === driverIds)?.driverMobile);
        employed = employed.filter(({id}) => id !== driverIds);
      } else {
        const id = `89${employed.length}`;
        employed = [...employed, {id, driverName, driverMobile, createdTimeStr: now()}];
        // The request brings no identity number, so it stays blank, and the new id doubles as
        // userId.
        employ({userId: id, name: driverName, mobile: driverMobile, idCardNo: ''});
      }
      return {};
    },
  };
};
