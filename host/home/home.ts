import type {ScreenName} from '../../src/core/navigation/ScreenName';
import {yuan} from '../backEnd/story/account';
import {users} from '../backEnd/story/people';
import type {HostApp} from '../HostApp';
import {menuOf} from './menu';
import {inState, type Next, orderAnswers, roleOf} from './orders';

const roleNames = {Cyr: '司机', Boss: '车主', Cys: '物流企业'};

/** Where those begin who are not certified yet. */
const certifications: Record<string, ScreenName> = {
  [users.newCarrier.userType]: 'CyrAuthAllPage',
  [users.newBoss.userType]: 'CertificationAuthenticationPageV1',
};

const goTo = (label: string, page: ScreenName, note?: string) => ({
  label,
  note,
  value: {page} satisfies Next,
});

/** `onLeave`: the person goes back from there. */
export const showHome = (host: HostApp, onLeave: () => void) => {
  const {sources, account} = host.backEnd.story;
  const role = roleOf(host);
  const certification = certifications[host.login?.userType ?? ''];
  const section = (title: string, orders: Parameters<typeof orderAnswers>[1]) => ({
    title,
    answers: orderAnswers(host, orders),
  });

  const wallet = {title: '', answers: [goTo('钱包', 'WalletScreenPage', `¥ ${yuan(account.balance)}`)]};
  const tabs = certification
    ? [
        {
          title: '首页',
          sections: [{title: '完成认证，即可接单', answers: [goTo('去认证', certification)]}],
        },
      ]
    : [
        {
          title: '首页',
          sections: [
            wallet,
            section('下一步', inState(host, 'shipped', 'picked').slice(0, 1)),
            section('附近货源', sources),
          ],
        },
        {
          title: '运单',
          sections: [
            section('待装货', inState(host, 'picked')),
            section('运输中', inState(host, 'shipped')),
            section('待结算', inState(host, 'received')),
            section('已结算', inState(host, 'paid')),
          ],
        },
        {title: '我的', sections: menuOf(role)},
      ];
  host.show<Next>({kind: 'home', title: host.login?.memberName ?? '', text: roleNames[role], tabs}, next =>
    next ? host.open(next.page, next.data) : onLeave(),
  );
};
