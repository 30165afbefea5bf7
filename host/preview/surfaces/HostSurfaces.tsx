/*
 * Follows the host's list of surfaces and draws each with the component that the table holds for
 * its kind. A component gets its surface as its only prop.
 */
import {useSyncExternalStore, type ComponentType} from 'react';
import type {HostApp} from '../../HostApp';
import type {SurfaceKind} from '../../Surface';
import {AlbumSurface} from './AlbumSurface';
import {DialogSurface} from './DialogSurface';
import {HomeSurface} from './HomeSurface';
import {MapSurface} from './MapSurface';
import {PhoneSurface} from './PhoneSurface';
import {ScreenSurface} from './ScreenSurface';
import type {SurfaceProps} from './SurfaceProps';
import './surfaces.css';
import {ToastSurface} from './ToastSurface';
import {ViewerSurface} from './ViewerSurface';
import {WebSurface} from './WebSurface';

const LoadingSurface = ({surface}: SurfaceProps) => (
  <div className="host-toast">
    <i className="host-spinner" />
    {surface.content.title}
  </div>
);

/**
 * The `Record` type makes a kind without a component a type error.
 */
const kinds: Record<SurfaceKind, ComponentType<SurfaceProps>> = {
  toast: ToastSurface,
  loading: LoadingSurface,
  dialog: DialogSurface,
  album: AlbumSurface,
  viewer: ViewerSurface,
  web: WebSurface,
  map: MapSurface,
  phone: PhoneSurface,
  home: HomeSurface,
  screen: ScreenSurface,
};

/** Everything that the host app shows above the screens, the topmost last. */
export const HostSurfaces = ({host}: {host: HostApp}) => {
  // React compares the lists by identity, so `host.surfaces` must be a new array after a change
  // and the same one between changes.
  const surfaces = useSyncExternalStore(
    listener => host.subscribe(listener),
    () => host.surfaces,
  );
  // The id as key lets a surface keep its own state, such as chosen pictures, while others open or
  // close around it.
  return surfaces.map(surface => {
    const Kind = kinds[surface.kind];
    return <Kind key={surface.id} surface={surface} />;
  });
};
