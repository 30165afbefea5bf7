import {createContext, type ReactNode, useContext, useEffect, useRef} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';

/** What a form knows of the places in it: rows by their labels, and sections by a name. */
interface FormPlaces {
  places: Map<string, View>;
  /** The place that was refused last. */
  refused?: string;
  /** Why. */
  message?: string;
  /** The user corrects it. */
  forgive: () => void;
}

export const FormPlacesContext = createContext<FormPlaces>({places: new Map(), forgive: () => {}});

interface FormPlaceProps {
  name?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Something in a form to which `FormScroll` can lead the user: `form.current?.scrollTo('end')`. */
export const FormPlace = ({name, style, children}: FormPlaceProps) => {
  const {places} = useContext(FormPlacesContext);
  const view = useRef<View>(null);
  useEffect(() => {
    if (!name || !view.current) return undefined;
    places.set(name, view.current);
    return () => {
      places.delete(name);
    };
  }, [name, places]);
  return (
    <View ref={view} collapsable={false} style={style}>
      {children}
    </View>
  );
};
