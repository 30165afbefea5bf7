/*
 * Manages the settings by which orders are picked automatically from a batch. They live in one
 * list, newest first, that saving adds to and stopping marks; nothing is removed from it. The
 * check for a vehicle in use reads the same list, and the app calls it separately from saving.
 */
import {paged, refuse, type Replies} from '../../reply';
import {day, now, past} from '../../story/dates';
import {users} from '../../story/people';
import type {Story} from '../../story/Story';
import {vehicles} from '../../story/vehicles';

/** Settings for automatic picks from a batch order. */
export const pickSettingReplies = (story: Story): Replies => {
  // The story must have a batch source: without one, reading batch.orderId below throws while the
  // replies are being built.
  const batch = story.sources.find(({kind}) => kind === 'batch')!;
  const [own, owners] = vehicles;
  const setting = {
    orderId: batch.orderId,
    weight: batch.vehicleWeight,
    oilStr: '油品 10%',
    carrierPolicyFlagStr: '已购买',
    personalPolicyFlagStr: '未购买',
  };
  // One running setting in the carrier's own name and one stopped setting in his boss's. State '1'
  // is running and has no endTime; '2' is stopped.
  const stored: Record<string, string | undefined>[] = [
    {
      ...setting,
      settingId: '88031',
      state: '1',
      createdTime: past(0, '07:12:40'),
      endTime: '',
      carrierUserType: '2',
      carrierUserId: users.carrier.userId,
      carrierCustomerName: users.carrier.memberName,
      plateNumber: own.plateNumber,
    },
    {
      ...setting,
      settingId: '88017',
      state: '2',
      createdTime: day(-1, '06:50:13'),
      endTime: day(-1, '18:20:05'),
      carrierUserType: '10',
      carrierUserId: users.boss.userId,
      carrierCustomerName: users.boss.memberName,
      plateNumber: owners.plateNumber,
    },
  ];
  // A user without a past starts with an empty list, which saving can still fill.
  const settings = story.hasPast ? stored : [];

  return {
    'oms-app/carrier/common/queryAutoDelistSettingList': body => paged(body, settings),
    'oms-app/carrier/common/checkAutoDelistSettingTotalSwitch': {},
    'oms-app/carrier/common/stopAutoDelistSetting': ({settingId}) => {
      const stopped = settings.find(each => each.settingId === settingId);
      // An unknown id has no state and is refused like a setting already stopped, so endTime is
      // written once.
      if (stopped?.state !== '1') return refuse('1111', '该摘单设置已停止');
      Object.assign(stopped, {state: '2', endTime: now()});
      return {};
    },

    'mms-core-app/driver/queryCarrierBossRelationList': {rootArray: []},
    'oms-app/carrier/common/checkOrderFence': ({orderId}) => {
      const {vehicleWeight, cargoCategory} = story.order(orderId);
      return {defaultWeight: vehicleWeight, cargoCategory};
    },
    'oms-app/carrier/common/checkVehicleUsed': ({plateNumber}) =>
      settings.some(each => each.state === '1' && each.plateNumber === plateNumber)
        ? refuse('1111', `${plateNumber}已用于其他摘单设置，请确认是否继续`)
        : {},
    'oms-app/carrier/common/queryUserableBondMoneyOrder': {bondMoneyOrderCount: '2'},
    'oms-app/carrier/common/saveAutoDelistSetting': ({orderId, plateNumber, heavy, ...chosen}) => {
      // When the user drives for a boss, the setting is stored under the boss's id, name and type
      // '10' instead of his own.
      const {userId, userType, memberName, carrierBossId} = story.user;
      // The id is built from the list's length before the insertion: two settings give 88252, none
      // gives 88052. As stopped settings stay in the list, the length grows and ids don't repeat;
      // removing entries would break that.
      settings.unshift({
        settingId: `88${settings.length}52`,
        state: '1',
        createdTime: now(),
        carrierUserType: carrierBossId ? '10' : userType,
        carrierUserId: carrierBossId || userId,
        carrierCustomerName: carrierBossId ? users.boss.memberName : memberName,
        plateNumber,
        orderId,
        weight: heavy,
        oilStr: chosen.haveSupportSdOilCard === '1' ? `油品 ${chosen.sdOilCardRatio}%` : '未选择',
        carrierPolicyFlagStr: chosen.carrierPolicyFlag === '1' ? '已购买' : '未购买',
        personalPolicyFlagStr: chosen.personalPolicyFlag === '1' ? '已购买' : '未购买',
      });
      return {};
    },
  };
};
