/*
 * Shows the page in an iframe and carries text both ways through window messages.
 */
import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react';
import type {WebPageProps} from './WebPage';

/** In the browser, the page lies in a frame. */
export const WebPage = ({url, onMessage, ref}: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    // The browser delivers the text only if the frame still shows a page of the origin `to`.
    answer: (text, to) => frame.current?.contentWindow?.postMessage(text, to),
  }));
  const hear = useEffectEvent(({source, data, origin}: MessageEvent) => {
    // The window also hears messages from elsewhere, so only text from this very frame counts.
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data, origin);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  return <iframe ref={frame} src={url} style={{flex: 1, border: 0}} title="网页" />;
};
