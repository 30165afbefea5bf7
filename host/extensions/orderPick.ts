import type {HostApp} from '../HostApp';
import {openScreens, type Extension} from './extension';

/** Picking orders: the role that the user picks in, and the host's screens around an order. */
export const orderPick = (host: HostApp): Extension => {
  /** The user's own role while he acts for an enterprise. */
  let ownType: string | undefined;

  return {
    ...openScreens(host, {
      openWaybillExceptionPage: '异常运单',
      openShipmentOrderListPage: '待发货运单',
      openBillOrderListPage: '待收货运单',
      showPolicyActivity: '货物保障',
      showEActivityInfo: '活动',
      openWaybillDetails: '运单详情',
      openOrderSourceDialog: '完善资料后可接单',
      jumpToOrder: '我的运单',
      goRecharge: '充值',
      userAuthent: '身份认证',
      gotoVehicleManagement: '车辆管理',
      startNavigation: '导航',
      openOrderViolateMainActivity: '违约管理',
    }),
    orderPickEvent: () => null,

    switchUserBoss: ({carrierBossId}) => {
      host.login = {...host.login, carrierBossId};
      host.changed();
      return 'success';
    },
    switchUserLogisticsEnterprise: ({logisticsEnterpriseId}) => {
      const userType = logisticsEnterpriseId ? '3' : (ownType ?? host.login?.userType);
      ownType = logisticsEnterpriseId ? (ownType ?? host.login?.userType) : undefined;
      host.login = {...host.login, userType};
      host.changed();
      return 'success';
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
