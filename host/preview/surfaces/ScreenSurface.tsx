import {HostPage} from './HostPage';
import type {SurfaceProps} from './SurfaceProps';

/** Any other screen of the host app, a web view included: that it opened, and with what. */
export const ScreenSurface = ({surface}: SurfaceProps) => (
  <HostPage surface={surface}>
    <div className="host-elsewhere">
      {surface.kind === 'web' ? surface.content.address : '这里是App自己的页面'}
    </div>
  </HostPage>
);
