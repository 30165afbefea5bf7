import type {ReactNode} from 'react';
import {KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

interface FormScrollProps {
  /** Of the box around the rows. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The rows of a form between the title bar and the buttons at the bottom. It stays clear of the keyboard. */
export const FormScroll = ({style, children}: FormScrollProps) => (
  <KeyboardAvoidingView behavior="padding" style={styles.frame}>
    <ScrollView
      contentContainerStyle={[styles.rows, style]}
      // Else the first tap on a button would only close the keyboard.
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  frame: {flex: 1},
  // The ground shows through as the line between two rows.
  rows: {gap: 1, paddingBottom: 20},
});
