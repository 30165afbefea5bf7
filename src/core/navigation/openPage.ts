import {RouterUrl} from './RouterUrl';
import {type RouterParams, RouterUtils} from './RouterUtils';
import type {ScreenName} from './ScreenName';

/** Opens one of the script's own screens by its route name. */
export const openPage = (
  page: ScreenName,
  data: object = {},
  options?: Pick<RouterParams, 'callBack' | 'action'>,
) => {
  void RouterUtils.skipRouter(RouterUrl.ReactPage, {page, data, ...options});
};
