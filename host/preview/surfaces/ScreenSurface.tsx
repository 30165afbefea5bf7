import {Elsewhere} from './Elsewhere';
import {HostPage} from './HostPage';
import {OrderCards} from './OrderCards';
import type {SurfaceProps} from './SurfaceProps';

/** Any other screen of the host app: orders, a list to choose from, or that it opened. */
export const ScreenSurface = ({surface}: SurfaceProps) => {
  const {title, text, answers = []} = surface.content;
  const hasOrders = answers.some(({order}) => order);
  return (
    <HostPage surface={surface}>
      {hasOrders && (
        <div className="host-orders">
          <OrderCards answers={answers} surface={surface} />
        </div>
      )}
      {/* More answers than two are a list, which speaks for itself. */}
      {!hasOrders && answers.length <= 2 && (
        <Elsewhere icon={text ? 'tick' : 'device'} text={text ?? `这里由App显示“${title}”`} />
      )}
    </HostPage>
  );
};
