import type {HostLogin} from '../../src/core/host/OpenNativeModule';
import type {Inputs} from '../backEnd/reply';
import type {HostApp} from '../HostApp';
import {openScreens, type Extension} from './extension';

/** Picking orders: the role that the user picks in, and the host's screens around an order. */
export const orderPick = (host: HostApp): Extension => {
  /** There is not always one. */
  const activity =
    (title: string) =>
    ({activityShowFlag, ...details}: Inputs) => {
      if (activityShowFlag === '1') host.show({kind: 'screen', title, details});
      return null;
    };
  /** Who acts for an enterprise at the moment, and the role that he comes back to. */
  let agent: HostLogin | undefined;
  const ownType = () =>
    agent && agent.userId === host.login?.userId ? agent.userType : host.login?.userType;

  const changeLogin = (change: HostLogin) => {
    if (!host.login) return '';
    host.login = {...host.login, ...change};
    host.changed();
    return 'success';
  };

  return {
    ...openScreens(host, {
      openWaybillExceptionPage: '异常运单',
      openShipmentOrderListPage: '待发货运单',
      openBillOrderListPage: '待收货运单',
      openWaybillDetails: '运单详情',
      openOrderSourceDialog: '完善资料后可接单',
      jumpToOrder: '货源列表',
      goRecharge: '充值',
      userAuthent: '身份认证',
      gotoVehicleManagement: '车辆管理',
      startNavigation: '导航',
      openOrderViolateMainActivity: '违约管理',
    }),
    orderPickEvent: () => null,
    showPolicyActivity: activity('货物保障'),
    showEActivityInfo: activity('活动'),

    // A driver picks for a vehicle owner or for an enterprise, never for both.
    switchUserBoss: ({carrierBossId}) =>
      changeLogin(carrierBossId ? {carrierBossId, userType: ownType()} : {carrierBossId: ''}),
    switchUserLogisticsEnterprise: ({logisticsEnterpriseId}) => {
      const userType = ownType();
      agent = logisticsEnterpriseId ? {userId: host.login?.userId, userType} : undefined;
      return changeLogin(agent ? {userType: '3', carrierBossId: ''} : {userType});
    },

    showFactoryInformDialog: ({data}) =>
      host.ask({
        kind: 'dialog',
        title: '入厂须知',
        details: JSON.parse(data),
        answers: [{label: '我已阅读', value: 'success'}],
      }),
  };
};
