import {type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState} from 'react';
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {AboveKeyboard} from '../AboveKeyboard';
import {Method} from '../../../core/Method';
import {FormPlacesContext, type PlacedView} from './FormPlace';

export interface FormHandle {
  /** Says what is wrong with the row of that label, marks it and scrolls to it. Always false, for a check to return. */
  refuse: (label: string, message: string) => false;
  /** Leads the user to a row or a `FormPlace`. */
  scrollTo: (name: string) => void;
}

interface FormScrollProps {
  /** Of the box around the rows. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<FormHandle>;
  children?: ReactNode;
}

/** Left free above the place that is scrolled to. */
const HEADROOM = 20;

/**
 * The rows of a form between the title bar and the buttons at the bottom. It stays clear of the keyboard.
 *
 *   if (!money) return this.form.current?.refuse('装卸费金额', '请输入装卸费金额');
 */
export const FormScroll = ({style, ref, children}: FormScrollProps) => {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const [places] = useState(() => new Map<string, PlacedView>());
  const [refused, setRefused] = useState<{refused: string; message: string}>();
  const context = useMemo(
    () => ({places, ...refused, forgive: () => setRefused(undefined)}),
    [places, refused],
  );

  useEffect(() => {
    // Looked for once drawn, since the press may have brought up the row. A form that is still loading has no rows.
    const isMissing = refused && places.size && !places.has(refused.refused);
    if (__DEV__ && isMissing) throw new Error(`The form has no row "${refused.refused}"`);
  }, [places, refused]);

  useImperativeHandle(ref, () => {
    const scrollTo = (name: string) => {
      const place = places.get(name);
      if (!content.current || !place) return;
      place.unfold();
      place.view.measureLayout(content.current, (_left, top) =>
        scroll.current?.scrollTo({y: Math.max(top - HEADROOM, 0)}),
      );
    };
    const refuse = (label: string, message: string) => {
      Method.showToast(message);
      setRefused({refused: label, message});
      scrollTo(label);
      return false as const;
    };
    return {refuse, scrollTo};
  }, [places]);

  return (
    <AboveKeyboard style={styles.frame}>
      <ScrollView
        // Otherwise the first tap on a button would only close the keyboard.
        keyboardShouldPersistTaps="handled"
        ref={scroll}
      >
        <View ref={content} collapsable={false} style={[styles.rows, style]}>
          <FormPlacesContext value={context}>{children}</FormPlacesContext>
        </View>
      </ScrollView>
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  frame: {flex: 1},
  // The ground shows through as the line between two rows.
  rows: {gap: 1, paddingBottom: 20},
});
