import {type Inputs, paged, type Replies} from '../../reply';
import {day} from '../../story/dates';
import {drivers} from '../../story/people';
import type {Story} from '../../story/Story';

interface Relation {
  relationId: string;
  /** "9": passed, "6": to be agreed to, "5": refused. */
  state: string;
  driver: Omit<(typeof drivers)[number], 'userId'> & {userId?: string};
  vehicleId: string;
}

/** The drivers of a vehicle owner and of a logistics enterprise. */
export const driverReplies = (story: Story): Replies => {
  const states = ['9', '6', '5'];
  let relations: Relation[] = drivers.map((driver, index) => ({
    relationId: `770081${index + 2}`,
    state: states[index],
    driver,
    vehicleId: story.vehicles[index].vehicleId,
  }));
  let employed: Inputs[] = drivers.map(({userId, name, mobile}, index) => ({
    id: `88${index}`,
    userId,
    driverName: name,
    driverMobile: mobile,
    memberType: index === 2 ? '1' : '2',
    createdTimeStr: day(-20 * (index + 1), '10:12:00'),
    allowAgentPickOrder: index === 0 ? 1 : 0,
  }));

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
  const move = (state: string) => (body: Inputs) => {
    relations = relations.map(each => (each.relationId === body.relationId ? {...each, state} : each));
    return {};
  };
  const remove = (body: Inputs) => {
    relations = relations.filter(each => each.relationId !== body.relationId);
    return {};
  };
  const count = (state: string) => relations.filter(each => each.state === state).length;

  return {
    'mms-core-app/driver/queryCarrierBossDriverList': body =>
      paged(body, relations.filter(({state}) => state === body.examineType).map(details)),
    'mms-core-app/driver/queryEveryRelationNum': () => ({
      passCount: count('9'),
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
      const relationId = `77009${relations.length}`;
      const known = drivers.find(each => each.mobile === mobile);
      // The driver has still to agree.
      relations = [
        {relationId, state: '6', driver: {...known, name, mobile, idCardNo}, vehicleId},
        ...relations,
      ];
      return {relationId};
    },
    'mms-core-app/driver/updateCteRelation': move('3'),
    'mms-core-app/driver/agreeCarrierRelation': move('9'),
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
      if (operateType === '2') employed = employed.filter(({id}) => id !== driverIds);
      else employed = [...employed, {id: `89${employed.length}`, driverName, driverMobile}];
      return {};
    },
  };
};
