/*
 * Lists the screens for managing drivers, their vehicles and their ties to vehicle owners or
 * logistics companies. Some modules export two pages, so one import can feed two entries. Each
 * entry returns its page through a function and says nothing about who may open it.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {
  CysDriverManagementPage,
  DriverManagerEnterpriseSearchActivity,
} from '../../page/driver/enterprise/DriverManagerEnterpriseSearchActivity';
import {EnterPriseAddDriverActivity} from '../../page/driver/enterprise/EnterPriseAddDriverActivity';
import {DriverAddActivity} from '../../page/driver/relation/DriverAddActivity';
import {
  DriverManagementActivity,
  DriverManagementFragment,
} from '../../page/driver/relation/DriverManagementActivity';
import {DriverNopassActivity} from '../../page/driver/relation/DriverNopassActivity';
import {RegisterAddCarOwnerActivity} from '../../page/driver/relation/RegisterAddCarOwnerActivity';
import {
  DriverDetailsActivity,
  DriverEmploymentConfrimActivity,
} from '../../page/driver/relation/RelationPages';

/**
 * Identify entries by name: the title 添加司机 belongs to both DriverAddActivity and
 * EnterPriseAddDriverActivity, which are different components.
 */
export const driver: RouteEntry[] = [
  {title: '司机管理列表 界面', name: 'CysDriverManagementPage', component: () => CysDriverManagementPage},
  {title: '添加司机', name: 'DriverAddActivity', component: () => DriverAddActivity},
  {title: '修改关联车辆', name: 'DriverDetailsActivity', component: () => DriverDetailsActivity},
  {
    title: '待司机雇佣确认',
    name: 'DriverEmploymentConfrimActivity',
    // The spelling Confrim is shared by the export and the name string. A rename has to cover the
    // import, the string and every caller that navigates by it.
    component: () => DriverEmploymentConfrimActivity,
  },
  {title: '司机管理    车老板', name: 'DriverManagementActivity', component: () => DriverManagementActivity},
  {title: '司机管理列表', name: 'DriverManagementFragment', component: () => DriverManagementFragment},
  {
    title: '司机管理  物流企业',
    name: 'DriverManagerEnterpriseSearchActivity',
    // Exported by the same module as CysDriverManagementPage, yet reached under its own name.
    component: () => DriverManagerEnterpriseSearchActivity,
  },
  {title: '未通过', name: 'DriverNopassActivity', component: () => DriverNopassActivity},
  {title: '添加司机', name: 'EnterPriseAddDriverActivity', component: () => EnterPriseAddDriverActivity},
  {title: '添加车老板', name: 'RegisterAddCarOwnerActivity', component: () => RegisterAddCarOwnerActivity},
];
