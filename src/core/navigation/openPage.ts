import {RouterUrl} from './RouterUrl';
import {type RouterParams, RouterUtils} from './RouterUtils';
import type {DataOf, ScreenName} from './ScreenName';

/**
 * Opens one of the script's own screens by its route name: above the others, or as `action` says. To be replaced by the new
 * one, a screen calls its own `_openPageExit2`.
 */
export const openPage = <Name extends ScreenName>(
  page: Name,
  data: DataOf<Name> = {} as DataOf<Name>,
  options?: Pick<RouterParams, 'callBack' | 'action'>,
) => {
  void RouterUtils.skipRouter(RouterUrl.ReactPage, {page, data, ...options});
};
