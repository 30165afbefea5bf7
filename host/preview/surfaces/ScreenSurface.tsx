import {HostPage} from './HostPage';
import {OrderCards} from './OrderCards';
import type {SurfaceProps} from './SurfaceProps';

/** Any other screen of the host app: a list of orders, or that it opened, and with what. */
export const ScreenSurface = ({surface}: SurfaceProps) => {
  const {answers = []} = surface.content;
  return (
    <HostPage surface={surface}>
      {answers.some(({order}) => order) ? (
        <div className="host-orders">
          <OrderCards answers={answers} surface={surface} />
        </div>
      ) : (
        <div className="host-elsewhere">这里是App自己的页面</div>
      )}
    </HostPage>
  );
};
