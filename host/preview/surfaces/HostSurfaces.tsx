import type {ComponentType} from 'react';
import type {HostApp} from '../../HostApp';
import type {SurfaceKind} from '../../Surface';
import {useHost} from '../useHost';
import {AlbumSurface} from './AlbumSurface';
import {DialogSurface} from './DialogSurface';
import {MapSurface} from './MapSurface';
import {PhoneSurface} from './PhoneSurface';
import {ScreenSurface} from './ScreenSurface';
import type {SurfaceProps} from './SurfaceProps';
import './surfaces.css';
import {ToastSurface} from './ToastSurface';
import {ViewerSurface} from './ViewerSurface';

const LoadingSurface = ({surface}: SurfaceProps) => (
  <div className="host-toast">
    <i className="host-spinner" />
    {surface.content.title}
  </div>
);

const kinds: Record<SurfaceKind, ComponentType<SurfaceProps>> = {
  toast: ToastSurface,
  loading: LoadingSurface,
  dialog: DialogSurface,
  album: AlbumSurface,
  viewer: ViewerSurface,
  web: ScreenSurface,
  map: MapSurface,
  phone: PhoneSurface,
  screen: ScreenSurface,
};

/** Everything that the host app shows above the screens, the topmost last. */
export const HostSurfaces = ({host}: {host: HostApp}) =>
  useHost(host, ({surfaces}) => surfaces).map(surface => {
    const Kind = kinds[surface.kind];
    return <Kind key={surface.id} surface={surface} />;
  });
