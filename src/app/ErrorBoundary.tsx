import {Component, type PropsWithChildren} from 'react';
import {StyleSheet, Text} from 'react-native';
import {reportRenderFailure} from '../core/errorReport';

/** Once its content cannot be drawn, all that is left is to reopen the screens. */
export class ErrorBoundary extends Component<PropsWithChildren, {failed: boolean}> {
  state = {failed: false};

  static getDerivedStateFromError() {
    return {failed: true};
  }

  componentDidCatch(error: unknown) {
    reportRenderFailure(error);
  }

  render() {
    return this.state.failed ? (
      <Text style={styles.notice}>应用遇到问题，请退出应用，重新打开。</Text>
    ) : (
      this.props.children
    );
  }
}

const styles = StyleSheet.create({
  notice: {
    textAlign: 'center',
    paddingVertical: 30,
    paddingHorizontal: 15,
  },
});
