import type {ELogin} from '../../src/core/host/OpenNativeModule';
import type {Inputs} from '../backEnd/reply';
import {showOrder, showReceipts, showShipments, showSources} from '../home/orders';
import type {HostApp} from '../HostApp';
import {openScreens, type Extension} from './extension';

/** Picking orders: the role that the user picks in, and the host's screens around an order. */
export const orderPick = (host: HostApp): Extension => {
  const opened = (show: (host: HostApp, details: Inputs) => void) => (details: Inputs) => {
    show(host, details);
    return null;
  };
  /** There is not always one. */
  const activity =
    (title: string) =>
    ({activityShowFlag, activityInfo}: Inputs) => {
      if (activityShowFlag !== '1') return null;
      const {activityName = ''} = JSON.parse(activityInfo || '{}');
      const text = '您的运单已参加活动，奖励在结算后发放';
      host.show({kind: 'dialog', title: activityName || title, text, answers: [{label: '我知道了'}]});
      return null;
    };
  /** Who acts for an enterprise at the moment, and the role that he comes back to. */
  let agent: ELogin | undefined;
  const ownType = () =>
    agent && agent.userId === host.login?.userId ? agent.userType : host.login?.userType;

  const changeLogin = (change: ELogin) => {
    if (!host.login) return '';
    host.login = {...host.login, ...change};
    host.changed();
    return 'success';
  };

  return {
    ...openScreens(host, {
      openWaybillExceptionPage: '异常运单',
      openOrderSourceDialog: '完善资料后可接单',
      goRecharge: '充值',
      userAuthent: '身份认证',
      gotoVehicleManagement: '车辆管理',
      startNavigation: '导航',
      openOrderViolateMainActivity: '违约管理',
    }),
    openShipmentOrderListPage: opened(showShipments),
    openBillOrderListPage: opened(showReceipts),
    jumpToOrder: opened(showSources),
    openWaybillDetails: opened(showOrder),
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
        text: JSON.parse(data).noticeName,
        answers: [{label: '我已阅读', value: 'success'}],
      }),
  };
};
