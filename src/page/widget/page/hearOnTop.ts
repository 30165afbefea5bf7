import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {EventBus} from '../../../core/EventBus';
import {isOnTop} from '../../../core/navigation/inFront';
import type {ScreenProps} from '../../../core/navigation/RouteEntry';

/**
 * Hears an event only while the user has the screen before him: the same screen may lie open beneath, for another order.
 * So a screen on which he chooses something has to close before it fires the event, as `finish` does. Returns what ends it.
 */
export const hearOnTop = <Payload>(
  navigation: ScreenProps['navigation'],
  event: string,
  hear: (payload: Payload) => void,
) =>
  EventBus.getInstance().addListener(event, (payload: Payload) => {
    if (isOnTop({navigation})) hear(payload);
  });

/** The same for a section or a sheet. */
export const useHearOnTop = <Payload>(event: string, hear: (payload: Payload) => void) => {
  const navigation = useNavigation<ScreenProps['navigation']>();
  const latest = useEffectEvent(hear);
  useEffect(() => hearOnTop(navigation, event, (payload: Payload) => latest(payload)), [navigation, event]);
};
