import {createNavigationContainerRef, type ParamListBase} from '@react-navigation/native';

/** The screen stack, for code that is no screen. Until the stack exists, `isReady()` is false. */
export const NavigationRef = createNavigationContainerRef<ParamListBase>();
