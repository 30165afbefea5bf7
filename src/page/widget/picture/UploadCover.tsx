/*
 * Darkens a picture while its upload runs or after it has failed; `pointerEvents="none"` lets taps
 * through to what lies beneath, so the cover itself can't start the retry that its failure text
 * asks for.
 */
import {ActivityIndicator, StyleSheet, Text, View} from 'react-native';
import {colour} from '../look';

/** Lies over a picture that the back end does not have yet. */
export const UploadCover = ({hasFailed}: {hasFailed: boolean}) => (
  <View pointerEvents="none" style={styles.cover}>
    {hasFailed ? (
      <Text style={styles.failed}>{'失败\n重试'}</Text>
    ) : (
      <ActivityIndicator color={colour.card} />
    )}
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  failed: {
    paddingHorizontal: 5,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 14,
    color: colour.card,
    backgroundColor: colour.refused,
  },
});
