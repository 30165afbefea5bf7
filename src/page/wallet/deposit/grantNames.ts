import type {DepositGovernmentConfig, Release} from './depositRequests';

/** The firms of the platform's own group, and what their payments are called. */
export const grantNames: DepositGovernmentConfig[] = [
  {companyName: '南京启程供应链管理有限公司', nameDefinition: '保障金'},
  {companyName: '安徽启程物流科技有限公司', nameDefinition: '运力券'},
  {companyName: '南京启程网络货运有限公司合肥分公司', nameDefinition: '运力券'},
];

/** What a payment is called. */
export const getGrantType = ({nameDefinition, subsidiaryName = ''}: Release) =>
  nameDefinition ||
  grantNames.find(({companyName}) => String(subsidiaryName).includes(companyName))?.nameDefinition ||
  '--';
