import {act} from '@testing-library/react-native';
import type {Ref} from 'react';
import {useEffect, useImperativeHandle} from 'react';
import {View} from 'react-native';

interface WebViewProps {
  source: {uri: string};
  onMessage: (event: {nativeEvent: {data: string; url: string}}) => void;
  ref?: Ref<{injectJavaScript: (script: string) => void}>;
}

let shown: WebViewProps | undefined;
const scripts: string[] = [];

/** Stands in place of the phone's own web view. */
export const WebView = ({ref, ...props}: WebViewProps) => {
  useEffect(() => {
    shown = props;
  });
  useImperativeHandle(ref, () => ({injectJavaScript: script => void scripts.push(script)}));
  return <View testID="webPage" />;
};

/** The web page that the user has before him. */
export const webPage = {
  address: () => shown?.source.uri ?? '',
  /** What the app ran in the page last. */
  script: () => scripts.at(-1),
  /** `url`: the page to which a link has led him since. */
  say: async (method: string, params?: object, url = shown?.source.uri ?? '') => {
    const data = JSON.stringify({method, params});
    await act(async () => shown?.onMessage({nativeEvent: {data, url}}));
  },
};
