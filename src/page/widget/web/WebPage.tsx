import {type Ref, useImperativeHandle, useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {WebView} from 'react-native-webview';
import {siteOf} from '../../../core/http/webPage';
import {ButtonRow} from '../Card';
import {colour, look} from '../look';

export interface WebPageHandle {
  /** Posts the text, exactly as it is, to the page if it is still one of the site `to`: a link may have led elsewhere. */
  answer: (text: string, to: string) => void;
}

export interface WebPageProps {
  url: string;
  /** What the page says, as it came, and the address from which it does. */
  onMessage: (text: string, from: string) => void;
  /** Leaves the screen: a page that did not load has no way back of its own. */
  onBack: () => void;
  /** Takes a line on each thing that happens: what goes wrong in the page can't be seen otherwise. */
  log: (line: string) => void;
  ref?: Ref<WebPageHandle>;
}

/** One of the platform's own web pages, which draws the whole screen and talks with the app. */
export const WebPage = ({url, onMessage, onBack, log, ref}: WebPageProps) => {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    answer: (text, to) => {
      // JSON leaves two line ends that a script does not allow within a text.
      const literal = JSON.stringify(text).replace(/[\u2028\u2029]/g, end =>
        end === '\u2028' ? '\\u2028' : '\\u2029',
      );
      // The page that asked may lie in a frame of another site's, and the script runs in that one.
      const isForeign = `window.location && window.location.origin !== ${JSON.stringify(siteOf(to))}`;
      view.current?.injectJavaScript(`${isForeign} || window.postMessage(${literal}, '*'); true;`);
    },
  }));
  return (
    <WebView
      cacheEnabled={false}
      domStorageEnabled
      mixedContentMode="always"
      originWhitelist={['*']}
      ref={view}
      renderError={() => (
        <View style={styles.failed}>
          <Text style={[look.text, styles.reason]}>页面加载失败，请检查网络后重试</Text>
          <ButtonRow
            actions={[
              {text: '返回', outlined: true, onPress: onBack},
              {text: '重新加载', onPress: () => view.current?.reload()},
            ]}
          />
        </View>
      )}
      scalesPageToFit
      source={{uri: url}}
      style={styles.page}
      onError={({nativeEvent}) => log(`web加载异常:${JSON.stringify(nativeEvent)}`)}
      onLoadEnd={() => log('WebView加载结束')}
      onLoadStart={() => log('WebView开始加载')}
      onMessage={({nativeEvent: {data, url: from = url}}) => {
        if (!data) return;
        log(`接受消息:${data}`);
        onMessage(data, from);
      }}
    />
  );
};

const styles = StyleSheet.create({
  page: {flex: 1},
  failed: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    gap: 20,
    backgroundColor: colour.card,
  },
  reason: {textAlign: 'center'},
});
