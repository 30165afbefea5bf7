/*
 * Holds the route entry for previewing pictures, with its component behind a function.
 */
import {ImagePreViewPage} from '../../page/certification/ImagePreViewPage';
import type {RouteEntry} from './RouteEntry';

export const certification: RouteEntry[] = [
  {title: '图片预览页', name: 'ImagePreViewPage', component: () => ImagePreViewPage},
];
