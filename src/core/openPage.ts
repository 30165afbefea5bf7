import {RouterUrl} from './RouterUrl';
import {type RouterParams, RouterUtils} from './RouterUtils';

/** Opens one of the script's own screens by its route name. */
export const openPage = (
  page: string,
  data?: object,
  options?: Pick<RouterParams, 'callBack' | 'action'>,
) => {
  void RouterUtils.skipRouter(RouterUrl.ReactPage, {page, data, ...options});
};
