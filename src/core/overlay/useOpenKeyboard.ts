import {useEffect, useEffectEvent} from 'react';
import type {TextInput} from 'react-native';

/** Within this time a dialog has appeared, on a slow phone too. A second try would do nothing: the field has the focus. */
const SHOWN_MS = 300;

/**
 * Opens the keyboard for a field once its dialog is there. `autoFocus` asks for it earlier, and Android does nothing for a
 * window that can't take the focus yet.
 */
export const useOpenKeyboard = (field: () => TextInput | null | undefined) => {
  const open = useEffectEvent(() => field()?.focus());
  useEffect(() => {
    const timer = setTimeout(() => open(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);
};
