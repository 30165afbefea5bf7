import {ActivityIndicator, StyleSheet, Text, View} from 'react-native';
import type {LoadState} from './LoadState';
import {colour, look} from '../look';

export interface FooterProps {
  laoding?: boolean;
  noMore?: boolean;
  loadingText?: string;
  noMoreText?: string;
}

/** What stands under the last row. */
const Footer = ({
  laoding,
  noMore,
  loadingText = '正在加载 ...',
  noMoreText = '没有更多了 ...',
}: FooterProps) => (
  <View style={styles.footer}>
    {laoding && <ActivityIndicator color={colour.hint} size="small" />}
    {(laoding || noMore) && <Text style={styles.text}>{laoding ? loadingText : noMoreText}</Text>}
  </View>
);

interface LoadStateFooterProps extends Pick<FooterProps, 'loadingText' | 'noMoreText'> {
  state?: LoadState;
}

export const LoadStateFooter = ({
  state,
  loadingText = '正在加载更多...',
  noMoreText = '没有更多数据了',
}: LoadStateFooterProps) => (
  <Footer
    laoding={state === 'MORE'}
    loadingText={loadingText}
    noMore={state === 'ALL'}
    noMoreText={noMoreText}
  />
);

const styles = StyleSheet.create({
  // Keeps its height also without a text. Otherwise the list would change its length, React Native would report its end
  // again, and a failed page would be asked for at once, without end.
  footer: {height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5},
  text: look.hint,
});
