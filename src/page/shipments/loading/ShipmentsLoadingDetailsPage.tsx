/*
 * Shows the layers of an order for looking only: the cards get neither `choose` nor `action`, so
 * nothing on them can be pressed. The list calls `load` for its request, which is built from the
 * order id in the page's parameters, and draws each layer with `renderLayer`.
 */
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {type EOrderBatchNo, ReqQueryOrderBatchNo} from './batchRequests';
import {LayerCard} from './LayerCard';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ShipmentsLoadingDetailsPage: {orderId?: string};
  }
}

/** Which batch lies on which layer of the truck. */
export class ShipmentsLoadingDetailsPage extends BaseCommPage {
  params = this.getParams<ScreenData['ShipmentsLoadingDetailsPage']>();

  render() {
    const {orderId = ''} = this.params;
    return (
      <PageFrame page={this} title="装运明细和装车顺序">
        <UIFlatListView
          ends="short"
          load={() => loadLayers(orderId)}
          pageSize={1000}
          renderItemView={renderLayer}
        />
      </PageFrame>
    );
  }
}

/**
 * Takes no page number or size, unlike the request for choosing a batch.
 */
const loadLayers = (orderId: string) => new ReqQueryOrderBatchNo({orderId});

const renderLayer = (layer: EOrderBatchNo) => <LayerCard layer={layer} />;
