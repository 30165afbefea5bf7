import {CommonActions, StackActions} from '@react-navigation/native';
import {leaveApp} from '../device/leaveApp';
import {gLog} from '../gLog';
import {askCommon} from '../host/transport';
import {parseJson} from '../utils/largeIntegerJson';
import {WheelPicker} from '../wheel/WheelPicker';
import {hostParams} from './hostParams';
import {NavigationRef} from './NavigationRef';
import {loggedParams} from './paramsLog';
import {RouterUrl} from './RouterUrl';
import type {ScreenProps} from './RouteEntry';

/** What `skipRouter` takes along. A host screen gets the whole record, with whatever further fields it reads. */
export interface RouterParams {
  /** The route name of the script's screen to open. */
  page?: string;
  /** That screen's parameters. */
  data?: object | string;
  /** Gets the opened screen's result. */
  callBack?: (...results: never[]) => void;
  /** `RouterUtils.ACTION_REPLACE`, `RouterUtils.ACTION_RESET_TO`, or a push. */
  action?: string;
  [field: string]: unknown;
}

const PAGE_PARAMS = '?pageParams=';
const isScriptRoute = (url: string) => url.includes(RouterUrl.ReactPage);
const canGoBack = () => NavigationRef.isReady() && NavigationRef.canGoBack();

export class RouterUtils {
  static readonly ACTION_REPLACE = 'replace';
  static readonly ACTION_RESET_TO = 'reset';

  /** Opens a screen, the script's own or the host's. Some host screens answer with the user's choice. */
  static async skipRouter<Answer = unknown>(url: string, params: RouterParams = {}): Promise<Answer> {
    const {page = '', data, callBack, action} = params;
    gLog(`跳转页面:${page} 跳转路由：${url}${PAGE_PARAMS}${loggedParams(params)}`);
    if (!isScriptRoute(url)) {
      return askCommon<Answer>('SkipRouter', {uri: url + PAGE_PARAMS + JSON.stringify(params)});
    }
    // Nothing may wait before this call: callers open, close and fire events in one go.
    RouterUtils.open(page, callBack ? {...(data as object), callBack} : (data as object | undefined), action);
    return undefined as Answer;
  }

  private static open(page: string, params?: object, action?: string) {
    if (!NavigationRef.isReady()) {
      return;
    }
    // Wheels that stand open on the screen beneath would lie over this one.
    WheelPicker.hide();
    if (action === RouterUtils.ACTION_REPLACE) {
      NavigationRef.dispatch(StackActions.replace(page, params));
    } else if (action === RouterUtils.ACTION_RESET_TO) {
      NavigationRef.dispatch(CommonActions.reset({index: 0, routes: [{name: page, params}]}));
    } else {
      NavigationRef.dispatch(StackActions.push(page, params));
    }
  }

  /** Opens the screen of a link that already carries its parameters. */
  static async skipRouterFormUri<Answer = unknown>(uri: string): Promise<Answer> {
    gLog(`跳转路由${uri.split(PAGE_PARAMS)[0]}`);
    if (!isScriptRoute(uri)) {
      return askCommon<Answer>('SkipRouter', {uri});
    }
    const {page, data} = parseJson(uri.split(PAGE_PARAMS)[1]) as {page: string; data?: object};
    if (NavigationRef.isReady()) {
      NavigationRef.navigate(page, data);
    }
    return undefined as Answer;
  }

  /** Closes the current screen, and with the last one the whole screen set. */
  static skipPop() {
    gLog('回退到上个页面');
    if (canGoBack()) {
      NavigationRef.goBack();
    } else {
      leaveApp();
    }
  }

  /** Goes back to the bottom of the stack. */
  static skipPopToPop() {
    gLog('跳转回RN栈底页面');
    if (canGoBack()) {
      NavigationRef.dispatch(StackActions.popToTop());
    }
  }

  /** The parameters of a screen that is not built on the page base class. */
  static getParams<Params = Record<string, unknown>>({
    route,
    exreaData,
  }: Pick<ScreenProps, 'route' | 'exreaData'>): Params {
    const given = route.params || exreaData;
    if (!given) {
      return {} as Params;
    }
    gLog(`页面传参:${loggedParams(given)}`);
    return (given === exreaData ? hostParams(parseJson(exreaData)) : given) as Params;
  }
}
