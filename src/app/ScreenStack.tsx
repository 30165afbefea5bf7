import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {createElement, useState, useSyncExternalStore} from 'react';
import {Constant} from '../core/Constant';
import type {ScreenProps} from '../core/navigation/RouteEntry';
import {OpenedScreens} from './OpenedScreens';
import {RouteTable} from './RouteTable';
import {UnknownPage} from './UnknownPage';

interface ScreenStackProps {
  /** The route name of the start screen. */
  page: string;
  /** The host's start data as JSON text. Every screen gets it. */
  data?: string;
}

const Stack = createNativeStackNavigator();

const screenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  contentStyle: {backgroundColor: Constant.color_white},
  animation: 'slide_from_right',
};

type Draw = (props: Omit<ScreenProps, 'exreaData'>) => React.ReactNode;

export function ScreenStack({page, data}: ScreenStackProps) {
  const [opened] = useState(() => new OpenedScreens(page));
  const names = useSyncExternalStore(opened.follow, opened.list);

  // One function for each, since an open screen is rendered again when it gets another one.
  const [draws] = useState(() => new Map<string, Draw>());
  const drawOf = (name: string) => {
    const found = draws.get(name);
    if (found) return found;
    const component = RouteTable.find(entry => entry.name === name)?.component() ?? UnknownPage;
    const draw: Draw = props => createElement(component, {...props, exreaData: data});
    draws.set(name, draw);
    return draw;
  };

  return (
    <Stack.Navigator
      UNSTABLE_router={opened.router as never}
      initialRouteName={names[0]}
      screenOptions={screenOptions}
    >
      {names.map(name => (
        <Stack.Screen key={name} name={name}>
          {drawOf(name)}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
