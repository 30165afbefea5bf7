import {act} from '@testing-library/react-native';
import type {ReactNode, Ref} from 'react';
import {useEffect, useImperativeHandle, useState} from 'react';
import {View} from 'react-native';

interface WebViewProps {
  source: {uri: string};
  onMessage: (event: {nativeEvent: {data: string; url?: string}}) => void;
  onLoadStart: () => void;
  onHttpError: (event: {nativeEvent: {statusCode: number}}) => void;
  onShouldStartLoadWithRequest: (request: {url: string}) => boolean;
  renderError: () => ReactNode;
  ref?: Ref<{injectJavaScript: (script: string) => void; reload: () => void}>;
}

let shown: WebViewProps | undefined;
let fail = () => {};
const scripts: string[] = [];

/** Stands in place of the phone's own web view. */
export const WebView = ({ref, ...props}: WebViewProps) => {
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    shown = props;
    fail = () => setFailed(true);
  });
  useImperativeHandle(ref, () => ({
    injectJavaScript: script => void scripts.push(script),
    reload: () => {
      props.onLoadStart();
      setFailed(false);
    },
  }));
  return <View testID="webPage">{hasFailed && props.renderError()}</View>;
};

/** The web page that the user has before him. */
export const webPage = {
  address: () => shown?.source.uri ?? '',
  /** What the app ran in the page last. */
  script: () => scripts.at(-1),
  /** The page does not load. */
  fail: () => act(async () => fail()),
  /** Its site answers with an error in place of it. */
  refuse: (statusCode: number) => act(async () => shown?.onHttpError({nativeEvent: {statusCode}})),
  /** `from`: the page to which a link has led him since; 'unknown' when the phone does not tell. */
  say: async (method: string, params?: object, from = shown?.source.uri ?? '') => {
    const data = JSON.stringify({method, params});
    const url = from === 'unknown' ? undefined : from;
    await act(async () => shown?.onMessage({nativeEvent: {data, url}}));
  },
  /** He taps a link. True: it opens in the web view. */
  follow: (url: string) => shown?.onShouldStartLoadWithRequest({url}),
};
