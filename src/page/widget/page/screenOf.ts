import type {ReactNode} from 'react';
import {BaseCommPage} from './BaseCommPage';

/**
 * A screen that one component draws from top to bottom:
 *
 *   export const OrderCyrPickingPage = screenOf(page => <CarrierPick page={page} />);
 */
export const screenOf = (draw: (page: BaseCommPage) => ReactNode) =>
  class extends BaseCommPage {
    render() {
      return draw(this);
    }
  };
