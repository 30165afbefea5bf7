import type {Router, StackNavigationState, NavigationAction, ParamListBase} from '@react-navigation/native';
import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {createElement, useState} from 'react';
import {Constant} from './Constant';
import {RouteTable} from './RouteTable';
import type {ScreenProps} from './routes/RouteEntry';
import {UnknownPage} from './UnknownPage';

interface ScreenStackProps {
  /** The route name of the start screen. */
  page: string;
  /** The host's start data as JSON text. Every screen gets it. */
  data?: string;
}

type State = StackNavigationState<ParamListBase>;

const Stack = createNativeStackNavigator();

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  contentStyle: {backgroundColor: Constant.color_white},
  animation: 'slide_from_right',
};

const UNKNOWN_PAGE = 'UnknownPage';

/** How each page is drawn, by its name. Made once: a page is drawn anew whenever its function is another one. */
const listPages = (exreaData?: string) =>
  new Map(
    [...RouteTable, {name: UNKNOWN_PAGE, component: () => UnknownPage}].map(({name, component}) => [
      name,
      (props: Omit<ScreenProps, 'exreaData'>) => createElement(component(), {...props, exreaData}),
    ]),
  );

/**
 * The stack of screens. The navigator goes through all screens it has at every start and every step, which takes a
 * cheap phone longer the more there are. So it has only those opened so far, while its router knows all names.
 */
export function ScreenStack({page, data}: ScreenStackProps) {
  const [pages] = useState(() => listPages(data));
  const start = pages.has(page) ? page : UNKNOWN_PAGE;
  const [opened, setOpened] = useState([start]);

  const routeNames = [...pages.keys()];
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
        // React draws this together with the new stack.
        setOpened(names => [...new Set([...names, ...added.map(({name}) => name)])]);
      }
      return next;
    },
  });

  return (
    <Stack.Navigator initialRouteName={start} UNSTABLE_router={knowAllPages} screenOptions={screenOptions}>
      {opened.map(name => (
        <Stack.Screen key={name} name={name}>
          {pages.get(name)!}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
