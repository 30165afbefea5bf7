/*
 * Gives the components that draw a surface one shared props type.
 */
import type {Surface} from '../../Surface';

export interface SurfaceProps {
  surface: Surface;
}
