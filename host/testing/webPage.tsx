import {act} from '@testing-library/react-native';
import type {ReactNode, Ref} from 'react';
import {useEffect, useImperativeHandle, useState} from 'react';
import {View} from 'react-native';

interface WebViewProps {
  source: {uri: string};
  onMessage: (event: {nativeEvent: {data: string; url: string}}) => void;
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
    reload: () => setFailed(false),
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
  /** `url`: the page to which a link has led him since. */
  say: async (method: string, params?: object, url = shown?.source.uri ?? '') => {
    const data = JSON.stringify({method, params});
    await act(async () => shown?.onMessage({nativeEvent: {data, url}}));
  },
};
