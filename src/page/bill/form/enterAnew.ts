import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {EventBus} from '../../../core/EventBus';

const CLEAR_ACCOUNT = 'clearAccount';

/** The carrier wants to enter the weights of the receipt in front anew. */
export const enterAnew = () => EventBus.getInstance().fireEvent(CLEAR_ACCOUNT, {});

/** Other receipts may lie open beneath: theirs stay. */
export const useEnteredAnew = (clear: () => void) => {
  const navigation = useNavigation();
  const clearInFront = useEffectEvent(() => {
    if (navigation.isFocused()) clear();
  });
  useEffect(() => EventBus.getInstance().addListener(CLEAR_ACCOUNT, () => clearInFront()), []);
};
