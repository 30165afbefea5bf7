import {Elsewhere} from './Elsewhere';
import {HostPage} from './HostPage';
import {OrderCards} from './OrderCards';
import type {SurfaceProps} from './SurfaceProps';

/** Any other screen of the host app: a list of orders, or that it opened. */
export const ScreenSurface = ({surface}: SurfaceProps) => {
  const {title, answers = []} = surface.content;
  return (
    <HostPage surface={surface}>
      {answers.some(({order}) => order) && (
        <div className="host-orders">
          <OrderCards answers={answers} surface={surface} />
        </div>
      )}
      {/* More are a list to choose from. */}
      {answers.length <= 2 && <Elsewhere icon="device" text={`这里由App显示“${title}”`} />}
    </HostPage>
  );
};
