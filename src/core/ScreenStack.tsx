import type {Router, StackNavigationState, NavigationAction, ParamListBase} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {createElement, useMemo, useState} from 'react';
import {Constant} from './Constant';
import {RouteTable} from './RouteTable';
import {UnknownPage} from './UnknownPage';

interface ScreenStackProps {
  /** The route name of the start screen. */
  page: string;
  /** The host's start data as JSON text. Every screen gets it. */
  data?: string;
}

type State = StackNavigationState<ParamListBase>;

const Stack = createNativeStackNavigator();

const UNKNOWN_PAGE = 'UnknownPage';
const pages = new Map(RouteTable.map(({name, component}) => [name, component]));
pages.set(UNKNOWN_PAGE, () => UnknownPage);
const routeNames = [...pages.keys()];

/**
 * The stack of screens. The navigator goes through all screens it has at every start and every step, which takes a
 * cheap phone longer the more there are. So it has only those opened so far, while its router knows all names.
 */
export function ScreenStack({page, data}: ScreenStackProps) {
  const start = pages.has(page) ? page : UNKNOWN_PAGE;
  const [opened, setOpened] = useState([start]);

  const knowAllPages = <Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getInitialState: options => router.getInitialState({...options, routeNames}),
    getRehydratedState: (state, options) => router.getRehydratedState(state, {...options, routeNames}),
    getStateForRouteNamesChange: state => state,
    getStateForAction: (state, action, options) => {
      const next = router.getStateForAction(state, action, options);
      const added = next?.routes.filter(route => !state.routes.some(({name}) => name === route.name));
      if (added?.length) {
        setOpened(names => [...new Set([...names, ...added.map(({name}) => name)])]);
      }
      return next;
    },
  });

  const screens = useMemo(
    () =>
      opened.map(name => (
        <Stack.Screen key={name} name={name}>
          {props => createElement(pages.get(name)!(), {...props, exreaData: data})}
        </Stack.Screen>
      )),
    [opened, data],
  );

  return (
    <Stack.Navigator
      initialRouteName={start}
      UNSTABLE_router={knowAllPages}
      screenOptions={{
        headerShown: false,
        contentStyle: {backgroundColor: Constant.color_white},
        animation: 'slide_from_right',
      }}
    >
      {screens}
    </Stack.Navigator>
  );
}
