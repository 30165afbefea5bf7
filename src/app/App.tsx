import './controlDefaults';
import {NavigationContainer} from '@react-navigation/native';
import {
  useEffect,
  useEffectEvent,
  useInsertionEffect,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ComponentProps,
} from 'react';
import {Platform} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {onBackKey} from '../core/device/backKey';
import {gScreen_height, gScreen_width} from '../core/device/screen';
import {Constant} from '../core/Constant';
import {EventBus} from '../core/EventBus';
import {ErrorBoundary} from './ErrorBoundary';
import {handleHostEvent} from './handleHostEvent';
import {onHostEvent} from '../core/host/hostEvents';
import {transport} from '../core/host/transport';
import {leaveApp} from '../core/device/leaveApp';
import {LanguageType} from '../core/language/LanguageType';
import {leadToLatest} from '../core/leadToLatest';
import {tellFrontChange} from '../core/navigation/inFront';
import {NavigationRef} from '../core/navigation/NavigationRef';
import {touchScreen} from '../core/pause';
import {ScreenStack} from './ScreenStack';
import {useIsLatestRoot} from './useIsLatestRoot';
import {TapShield} from '../core/overlay/TapShield';
import {UIDialogHost} from '../core/overlay/UIDialogHost';
import {UIWaitLoading} from '../core/overlay/UIWaitLoading';
import {isWaitUp, onWaitChange, tapAway, waitSwitch} from '../core/overlay/waitOverlay';
import {WheelHost} from '../core/wheel/WheelHost';
import {WheelPicker} from '../core/wheel/WheelPicker';

const holdNavigation = leadToLatest(NavigationRef);

/** A phone may not know its safe area before the first layout; the start screen does not wait for it. */
const plainWindow = {
  frame: {x: 0, y: 0, width: gScreen_width, height: gScreen_height},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

/** In a browser the root would hear of it before the widget, and each of two quick taps would count. */
const onTouch = Platform.OS === 'web' ? undefined : touchScreen;

/** In a browser the navigator would otherwise write addresses of the pages' parameters, and fail on some of them. */
const noLinks = {enabled: false, prefixes: []};

/** What the host app creates when it opens the screens. */
export function App(props: ComponentProps<typeof ScreenStack>) {
  // Before the start screen is drawn: the user may have changed the language since the screens were last open.
  useState(LanguageType.init);

  const isLatest = useIsLatestRoot();
  useLastBack(isLatest);

  useEffect(() => {
    transport.onCheckVersion();
  }, []);
  useEffect(() => (isLatest ? onHostEvent(handleHostEvent) : undefined), [isLatest]);
  useEffect(tellFrontChange, [isLatest]);

  return (
    <ErrorBoundary>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? plainWindow} onTouchStart={onTouch}>
        <ClearScreen />
        <NavigationContainer
          // The container sets its ref each time it is rendered, which an earlier root must not do.
          ref={isLatest ? holdNavigation : undefined}
          documentTitle={{enabled: false}}
          linking={noLinks}
        >
          <ScreenStack {...props} />
        </NavigationContainer>
        {isLatest && (
          <>
            <TapShield />
            <WheelHost />
            <WaitOverlay />
          </>
        )}
        <UIDialogHost />
      </SafeAreaProvider>
    </ErrorBoundary>
  );
}

/**
 * The phone's back key on the last screen leaves this root. The handlers of an earlier root, which this one covers, would
 * be asked next. It listens before the screens do, so it is asked after them.
 */
const useLastBack = (isLatest: boolean) => {
  const leave = useEffectEvent(() => {
    if (isLatest) leaveApp();
    return isLatest;
  });
  useLayoutEffect(() => onBackKey(() => leave()), []);
};

/**
 * Takes away what a screen of an earlier root has laid over all screens: open wheels and the wait overlay. What that screen
 * waits for goes on. It is mounted before the screens, which may ask for their own.
 */
function ClearScreen() {
  useLayoutEffect(() => {
    tapAway();
    WheelPicker.hide();
  }, []);
  return null;
}

/** For all who ask for the overlay by the event: it is up or down, as the last one said. */
const commonWait = waitSwitch();

function WaitOverlay() {
  const isUp = useSyncExternalStore(onWaitChange, isWaitUp);
  // Earlier than an ordinary effect: the start screen may ask for the overlay as soon as it is mounted.
  useInsertionEffect(
    () =>
      EventBus.getInstance().addListener(Constant.event_base_page, (command: unknown) => {
        if (command === 'showWaitDialog') commonWait.on();
        if (command === 'hideWaitDialog') commonWait.off();
      }),
    [],
  );
  return <UIWaitLoading visible={isUp} dismiss={tapAway} />;
}
