import {useEffect} from 'react';
import {Elsewhere} from './Elsewhere';
import {HostPage} from './HostPage';
import type {SurfaceProps} from './SurfaceProps';

/** The preview has a page for what is signed, and none else. */
export const WebSurface = ({surface}: SurfaceProps) => {
  const {title, address = ''} = surface.content;
  // The name of an agreement has its own marks.
  const name = !title || title.startsWith('《') ? title : `“${title}”`;
  const isContract = /\/form_h5\/contract\//.test(address);

  useEffect(() => {
    const hear = ({data}: MessageEvent) => {
      const {method} = typeof data === 'string' ? JSON.parse(data) : {};
      if (method) void (method === 'goBack' ? surface.close() : surface.answer(true));
    };
    if (isContract) window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [isContract, surface]);

  return (
    <HostPage surface={surface}>
      {isContract ? (
        <iframe className="host-web" src={address} title="合同" />
      ) : (
        <Elsewhere icon="paper" text={`这里由App打开网页${name}`} />
      )}
    </HostPage>
  );
};
