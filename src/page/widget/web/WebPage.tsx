import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {Linking, StyleSheet, Text, View} from 'react-native';
import {WebView} from 'react-native-webview';
import {siteOf} from '../../../core/http/webPage';
import {loggedParams} from '../../../core/navigation/paramsLog';
import {ButtonRow} from '../Card';
import {colour, look} from '../look';

export interface WebPageHandle {
  /** Posts the text, exactly as it is, to the page if it is still one of the site `to`: a link may have led elsewhere. */
  answer: (text: string, to: string) => void;
}

export interface WebPageProps {
  url: string;
  /** What a page says, as it came, and its address, which is '' when the phone does not know it. */
  onMessage: (text: string, from: string) => void;
  /** Leaves the screen: a page that did not load has no way back of its own. */
  onBack: () => void;
  /** Takes a line on each thing that happens: what goes wrong in the page can't be seen otherwise. */
  log: (line: string) => void;
  ref?: Ref<WebPageHandle>;
}

/** What a web view can show. Any other link, such as one to a phone number, is for the phone. */
const WEB_PAGE = /^(https?|about|data|blob):/i;

/** One of the platform's own web pages, which draws the whole screen and talks with the app. */
export const WebPage = ({url, onMessage, onBack, log, ref}: WebPageProps) => {
  const view = useRef<WebView>(null);
  /** The site has answered with an error in place of the page, and the web view would show that. */
  const [isRefused, setRefused] = useState(false);
  useImperativeHandle(ref, () => ({
    answer: (text, to) => {
      // JSON leaves two line ends that a script does not allow within a text.
      const literal = JSON.stringify(text).replace(/[\u2028\u2029]/g, end =>
        end === '\u2028' ? '\\u2028' : '\\u2029',
      );
      // The page that asked may lie in a frame, and the script runs in the page around it, which may be of another site.
      const isSame = `window.location.origin === ${JSON.stringify(siteOf(to))}`;
      view.current?.injectJavaScript(`${isSame} && window.postMessage(${literal}, '*'); true;`);
    },
  }));

  const openLink = (link: string) => {
    Linking.openURL(link).catch(() => log('手机无法打开网页中的链接'));
    return false;
  };

  const failure = (
    <View style={styles.failed}>
      <Text style={[look.text, styles.reason]}>页面加载失败，请检查网络后重试</Text>
      <ButtonRow
        actions={[
          {text: '返回', outlined: true, onPress: onBack},
          {text: '重新加载', onPress: () => view.current?.reload()},
        ]}
      />
    </View>
  );
  return (
    <>
      <WebView
        cacheEnabled={false}
        domStorageEnabled
        mixedContentMode="always"
        originWhitelist={['*']}
        ref={view}
        renderError={() => failure}
        scalesPageToFit
        source={{uri: url}}
        style={styles.page}
        onError={({nativeEvent}) => log(`web加载异常:${loggedParams(nativeEvent)}`)}
        onHttpError={({nativeEvent}) => {
          log(`web加载异常:${loggedParams(nativeEvent)}`);
          setRefused(true);
        }}
        onLoadEnd={() => log('WebView加载结束')}
        onLoadStart={() => {
          log('WebView开始加载');
          setRefused(false);
        }}
        onMessage={({nativeEvent: {data, url: from}}) => {
          if (!data) return;
          log(`接受消息:${loggedParams(data)}`);
          onMessage(data, from ?? '');
        }}
        onShouldStartLoadWithRequest={({url: link}) => WEB_PAGE.test(link) || openLink(link)}
      />
      {isRefused && failure}
    </>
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
