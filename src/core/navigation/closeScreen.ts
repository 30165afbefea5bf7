import {
  CommonActions,
  StackActions,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import {useContext} from 'react';
import {leaveApp} from '../device/leaveApp';
import {gLog} from '../gLog';
import {leaveFrom} from './inFront';
import type {ScreenProps} from './RouteEntry';
import type {ScreenName} from './ScreenName';

type Screen = Pick<ScreenProps, 'navigation'> & {route: {key: string}};

/** Whether it has not been closed, though it may still be drawn. */
export const isOpen = ({navigation, route: {key}}: Screen) =>
  navigation.getState().routes.some(route => route.key === key);

/**
 * Closes this very screen, wherever it lies, and with the last one the whole screen set. A press runs some time after
 * its tap: a screen that has gone by then must not take another one along.
 */
export const closeScreen = (screen: Screen) => {
  if (!isOpen(screen)) return;
  const {navigation, route: closed} = screen;
  const state = navigation.getState();
  const others = state.routes.filter(({key}) => key !== closed.key);
  gLog('回退到上个页面');
  if (!others.length) leaveFrom(screen);
  else navigation.dispatch(CommonActions.reset({...state, routes: others, index: others.length - 1}));
};

/** Opens another screen in the place of this very one. If that has gone, none of the others makes way for it. */
export const replaceScreen = (screen: Screen, name: ScreenName, params?: object) => {
  if (!isOpen(screen)) return;
  const {navigation} = screen;
  navigation.dispatch({...StackActions.replace(name, params), target: navigation.getState().key});
};

/** Closes the screen in which the widget stands. */
export const useCloseScreen = () => {
  const navigation = useContext(NavigationContext) as ScreenProps['navigation'] | undefined;
  const route = useContext(NavigationRouteContext);
  return () => {
    if (navigation && route) closeScreen({navigation, route});
    else leaveApp();
  };
};
