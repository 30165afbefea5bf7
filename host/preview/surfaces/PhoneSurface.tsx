/*
 * Draws a sheet for a call to what the title names. Both of its buttons just close the surface;
 * nothing is dialled here.
 */
import type {SurfaceProps} from './SurfaceProps';

export const PhoneSurface = ({surface}: SurfaceProps) => (
  <div className="host-shade bottom">
    <div className="host-sheet">
      <small>拨打电话</small>
      <strong>{surface.content.title}</strong>
      <button className="main" onClick={() => surface.close()}>
        呼叫
      </button>
      <button onClick={() => surface.close()}>取消</button>
    </div>
  </div>
);
