/*
 * Start data for the driver management screens, which open as a boss or an enterprise, save
 * RegisterAddCarOwnerActivity, which falls back to the default carrier.
 */
import {users} from '../../backEnd/story/people';
import type {ScreenSamples} from './ScreenSamples';

/**
 * Ties the story's carrier to the boss who is signed in; the confirmation screen adds fromActivity
 * to it.
 */
const relation = {relationId: '7700812', carrierId: users.carrier.userId};

export const driver: ScreenSamples = {
  DriverManagementActivity: {user: 'boss'},
  DriverManagementFragment: {data: {index: 6}, user: 'boss'},
  DriverAddActivity: {data: {fromTag: '1'}, user: 'boss'},
  DriverDetailsActivity: {data: relation, user: 'boss'},
  DriverEmploymentConfrimActivity: {data: {...relation, fromActivity: '1'}, user: 'boss'},
  DriverNopassActivity: {data: relation, user: 'boss'},
  RegisterAddCarOwnerActivity: {data: {name: '陈国强', mobile: users.boss.mobile, flag: '2'}},
  DriverManagerEnterpriseSearchActivity: {user: 'enterprise'},
  CysDriverManagementPage: {user: 'enterprise'},
  EnterPriseAddDriverActivity: {user: 'enterprise'},
};
