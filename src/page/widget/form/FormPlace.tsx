import {createContext, type ReactNode, useContext, useEffect, useMemo, useRef} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';

/** Where something stands in a form. */
interface Place {
  name?: string;
  /** Shows what is folded away there, or around it. */
  unfold: () => void;
}

export type PlacedView = Place & {view: View};

/** What a form knows of the places in it: rows by their labels, and sections by a name. */
interface FormPlaces {
  places: Map<string, PlacedView>;
  /** The place that was refused last. */
  refused?: string;
  /** Why. */
  message?: string;
  /** Takes the mark away once the user corrects the place. */
  forgive: () => void;
}

export const FormPlacesContext = createContext<FormPlaces>({places: new Map(), forgive: () => {}});

export const PlaceContext = createContext<Place>({unfold: () => {}});

interface FormPlaceProps {
  name?: string;
  /** Called with true before the user is led here: shows what is folded away. */
  unfold?: (isOpen: true) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Something in a form to which `FormScroll` can lead the user: `form.current?.scrollTo('end')`. */
export const FormPlace = ({name, unfold, style, children}: FormPlaceProps) => {
  const {places} = useContext(FormPlacesContext);
  const around = useContext(PlaceContext);
  const view = useRef<View>(null);
  const place = useMemo(
    () => ({
      name: name || around.name,
      unfold: () => {
        around.unfold();
        unfold?.(true);
      },
    }),
    [around, name, unfold],
  );
  useEffect(() => {
    if (!name || !view.current) return undefined;
    places.set(name, {...place, view: view.current});
    return () => {
      places.delete(name);
    };
  }, [name, place, places]);
  return (
    <View ref={view} collapsable={false} style={style}>
      <PlaceContext value={place}>{children}</PlaceContext>
    </View>
  );
};
