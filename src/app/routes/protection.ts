/*
 * Connects route names to the screens for protection claims, covering both cargo and personal
 * safety. Applying, editing and tracking progress each exist once for goods and once for persons,
 * while the claim list and the supplementary data page have a single entry each. The kind of claim
 * is thus part of the route name.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {ApplyEditGoodInsurancePage} from '../../page/protection/claim/ApplyEditGoodInsurancePage';
import {ApplyEditPersonInsurancePage} from '../../page/protection/claim/ApplyEditPersonInsurancePage';
import {ApplyGoodInsurancePage} from '../../page/protection/claim/ApplyGoodInsurancePage';
import {ApplyPersonInsurancePage} from '../../page/protection/claim/ApplyPersonInsurancePage';
import {ApplyProgressGoodPage} from '../../page/protection/claim/ApplyProgressGoodPage';
import {ApplyProgressPersonPage} from '../../page/protection/claim/ApplyProgressPersonPage';
import {ApplySupplementDataPage} from '../../page/protection/claim/ApplySupplementDataPage';
import {ApplyProtectionMainPage} from '../../page/protection/list/ApplyProtectionMainPage';
import {PersonalSafetyPage} from '../../page/protection/list/PersonalSafetyPage';

/**
 * Names and titles are both unique in this array, but the name is still the shorter and steadier
 * key.
 */
export const protection: RouteEntry[] = [
  {title: '人身保障管理', name: 'PersonalSafetyPage', component: () => PersonalSafetyPage},
  {title: '申请保障列表', name: 'ApplyProtectionMainPage', component: () => ApplyProtectionMainPage},
  {title: '申请货物保障', name: 'ApplyGoodInsurancePage', component: () => ApplyGoodInsurancePage},
  {title: '发起申请-人身保障', name: 'ApplyPersonInsurancePage', component: () => ApplyPersonInsurancePage},
  {title: '申请进度-人身保障', name: 'ApplyProgressPersonPage', component: () => ApplyProgressPersonPage},
  {title: '申请进度-货物保障', name: 'ApplyProgressGoodPage', component: () => ApplyProgressGoodPage},
  {
    title: '申请货物保障-编辑',
    name: 'ApplyEditGoodInsurancePage',
    // Editing a goods claim is a route apart from ApplyGoodInsurancePage, so a field added to one
    // form does not appear in the other by itself.
    component: () => ApplyEditGoodInsurancePage,
  },
  {
    title: '发起申请-人身保障-编辑',
    name: 'ApplyEditPersonInsurancePage',
    // The personal counterpart of the edit page, likewise separate from its application form.
    component: () => ApplyEditPersonInsurancePage,
  },
  {title: '补充资料', name: 'ApplySupplementDataPage', component: () => ApplySupplementDataPage},
];
