/*
 * Puts an iframe behind the few props and the one ref method that are declared here. Addresses on
 * `.example` hosts get a page built by `signingPage`, while others load from their own address.
 * What the frame posts goes to `onMessage`.
 */
import {forwardRef, useEffect, useImperativeHandle, useRef} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {signingPage} from './signingPage';

interface WebViewProps {
  source: {uri: string};
  style?: StyleProp<ViewStyle>;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onMessage?: (event: {nativeEvent: {data: string}}) => void;
}

/** Stands in for react-native-webview, which has no web build. */
export const WebView = forwardRef<{injectJavaScript: (script: string) => void}, WebViewProps>(
  ({source: {uri}, style, onLoadStart, onLoadEnd, onMessage}, ref) => {
    const frame = useRef<HTMLIFrameElement>(null);
    // The web addresses of the stand-in lead nowhere.
    const isSample = new URL(uri).hostname.endsWith('.example');

    useImperativeHandle(ref, () => ({
      injectJavaScript: (script: string) => {
        const page = frame.current?.contentWindow as (Window & {eval: (script: string) => void}) | null;
        // A page given as `srcDoc` shares the origin of this one, so its `eval` can be reached.
        // The browser would refuse that for a page of another origin.
        if (isSample) page?.eval(script);
      },
    }));

    useEffect(() => {
      const receive = ({source, data}: MessageEvent) => {
        // Messages from other frames reach the same window, so the sender is compared. A posted
        // object would become `[object Object]`, so pages must post strings.
        if (source === frame.current?.contentWindow) onMessage?.({nativeEvent: {data: String(data)}});
      };
      window.addEventListener('message', receive);
      return () => window.removeEventListener('message', receive);
    }, [onMessage]);

    // The ref holds the callback of the first render, so the effect below depends on the address
    // alone.
    const started = useRef(onLoadStart);
    useEffect(() => started.current?.(), [uri]);

    return (
      <iframe
        onLoad={onLoadEnd}
        ref={frame}
        src={isSample ? undefined : uri}
        srcDoc={isSample ? signingPage(uri) : undefined}
        style={{border: 0, flex: 1, ...(StyleSheet.flatten(style) as object)}}
        title="网页"
      />
    );
  },
);

export default WebView;
