import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {createElement, useState} from 'react';
import {Constant} from '../core/Constant';
import {RouteTable} from './RouteTable';
import type {ScreenProps} from '../core/navigation/RouteEntry';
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

const UNKNOWN_PAGE = 'UnknownPage';

const listScreens = (exreaData?: string) =>
  RouteTable.map(({name, component}) => (
    <Stack.Screen key={name} name={name}>
      {(props: Omit<ScreenProps, 'exreaData'>) => createElement(component(), {...props, exreaData})}
    </Stack.Screen>
  ));

export function ScreenStack({page, data}: ScreenStackProps) {
  // Once, since an open screen is drawn anew when it gets another function.
  const [screens] = useState(() => listScreens(data));
  const isKnown = RouteTable.some(({name}) => name === page);

  return (
    <Stack.Navigator initialRouteName={isKnown ? page : UNKNOWN_PAGE} screenOptions={screenOptions}>
      {screens}
      <Stack.Screen name={UNKNOWN_PAGE} component={UnknownPage} />
    </Stack.Navigator>
  );
}
