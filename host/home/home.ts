/*
 * Composes the home surface with its three tabs from the login and the story, and opens the page
 * of the answer pressed. The sections are worked out once per call, so a later change to the story
 * shows only after showHome runs again. Users found in certifications get a first tab that leads
 * to certification alone; the other tabs are built the same way for both groups.
 */
import {yuan} from '../backEnd/story/account';
import {enterprises, users} from '../backEnd/story/people';
import type {HostApp} from '../HostApp';
import type {Section, SurfaceContent} from '../Surface';
import {dailyOf, menuOf} from './menu';
import {inState, type Next, orderAnswers, roleOf} from './orders';

const roleNames = {Cyr: '司机', Boss: '车主', Cys: '物流企业'};

/** Where those begin who are not certified yet, and what it gives them. */
const certifications: Record<string, {text: string; next: Next}> = {
  [users.newCarrier.userType]: {
    text: '上传身份证、驾驶证和车辆证件，审核通过后就能抢单、报价和提现。',
    next: {page: 'CyrAuthAllPage'},
  },
  [users.newBoss.userType]: {
    text: '上传身份证，审核通过后就能添加司机和车辆，为车队找货。',
    next: {page: 'CertificationAuthenticationPageV1'},
  },
  [users.newEnterprise.userType]: {
    text: '上传经办人的身份证，审核通过后就能为企业找货和派车。',
    next: {page: 'CertificationAuthenticationNoPassPage', data: {mode: 1}},
  },
};

/** `onLeave`: the person goes back from there. */
export const showHome = (host: HostApp, onLeave: () => void) => {
  const {login} = host;
  const {sources, account} = host.backEnd.story;
  const role = roleOf(host);
  const company = enterprises.find(({userId}) => userId === login?.userId)?.company;
  // The role has just three values and none for sales staff, so their title is settled before the
  // role's name is used. A company found above takes precedence over either when shown.
  const position = login?.userType === users.sales.userType ? '业务员' : roleNames[role];
  const certification = certifications[login?.userType ?? ''];
  const section = (title: string, orders: Parameters<typeof orderAnswers>[1]): Section => ({
    title,
    answers: orderAnswers(host, orders),
  });
  const cargo = section('推荐货源', sources);

  const wallet: Next = {page: 'WalletScreenPage'};
  // A cargo button of an uncertified user keeps its label and card, and only its destination
  // changes. For the others, slice(0, 1) takes the first open waybill in the story's order: a
  // shipped one listed before a picked one wins.
  const start: Section[] = certification
    ? [
        {
          title: '完成认证，即可接单',
          text: certification.text,
          answers: [{label: '去认证', value: certification.next}],
        },
        // A user has to be certified before he takes an order.
        {...cargo, answers: cargo.answers.map(answer => ({...answer, value: certification.next}))},
      ]
    : [
        {title: '', answers: [{label: '钱包', note: `¥ ${yuan(account.balance)}`, value: wallet}]},
        dailyOf(role),
        section('下一步', inState(host, 'picked', 'shipped', 'received').slice(0, 1)),
        cargo,
      ];
  const tabs: SurfaceContent['tabs'] = [
    {title: '首页', icon: 'home', sections: start},
    {
      title: '运单',
      icon: 'paper',
      sections: [
        section('待装货', inState(host, 'picked')),
        section('运输中', inState(host, 'shipped')),
        section('待结算', inState(host, 'received')),
        section('已结算', inState(host, 'paid')),
      ],
    },
    {title: '我的', icon: 'person', sections: menuOf(role)},
  ];
  host.show<Next>({kind: 'home', title: login?.memberName ?? '', text: company ?? position, tabs}, next =>
    next ? host.open(next.page, next.data) : onLeave(),
  );
};
