import type {ParamListBase, RouteProp} from '@react-navigation/native';
import type {NativeStackNavigationProp} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';
import type {ScreenName} from './ScreenName';

/** What every screen gets. */
export interface ScreenProps {
  navigation: NativeStackNavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
  /** The host's start data, for a screen that was opened without parameters. */
  exreaData?: string;
}

export interface RouteEntry {
  title: string;
  /** The host and the other screens open the screen by this name. */
  name: ScreenName;
  /** A function, so that a screen's module is only evaluated when the screen opens. */
  component: () => ComponentType<ScreenProps>;
}
