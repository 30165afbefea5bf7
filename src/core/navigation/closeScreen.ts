import {CommonActions, NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {useContext} from 'react';
import {leaveApp} from '../device/leaveApp';
import {gLog} from '../gLog';
import type {ScreenProps} from './RouteEntry';

type Screen = Pick<ScreenProps, 'navigation'> & {route: {key: string}};

/**
 * Closes this very screen, wherever it lies, and with the last one the whole screen set. A press runs some time after
 * its tap: a screen that has gone by then must not take another one along.
 */
export const closeScreen = ({navigation, route: {key}}: Screen) => {
  const state = navigation.getState();
  const others = state.routes.filter(route => route.key !== key);
  if (others.length === state.routes.length) return;
  gLog('回退到上个页面');
  if (!others.length) leaveApp();
  else navigation.dispatch(CommonActions.reset({...state, routes: others, index: others.length - 1}));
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
