import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {ApplyProtectionMainPage} from '../../page/protection/list/ApplyProtectionMainPage';
import {PersonalSafetyPage} from '../../page/protection/list/PersonalSafetyPage';

export const protection: RouteEntry[] = [
  {title: '人身保障管理', name: 'PersonalSafetyPage', component: () => PersonalSafetyPage},
  {title: '申请保障列表', name: 'ApplyProtectionMainPage', component: () => ApplyProtectionMainPage},
];
