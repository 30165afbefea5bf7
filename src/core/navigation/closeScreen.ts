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

/** Whether the screen has not been closed yet. A closed one may still be drawn. */
export const isOpen = ({navigation, route: {key}}: Screen) =>
  navigation.getState().routes.some(route => route.key === key);

/**
 * Closes this very screen, wherever it lies, and with the last one the whole screen set. A press runs some time after
 * its tap: if its screen has been closed meanwhile, no other one may close in its place.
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

/** Opens another screen in the place of this one. If this one has been closed, nothing opens. */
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
