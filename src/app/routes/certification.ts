import {ImagePreViewPage} from '../../page/certification/ImagePreViewPage';
import type {RouteEntry} from '../../core/navigation/RouteEntry';

export const certification: RouteEntry[] = [
  {title: '图片预览页', name: 'ImagePreViewPage', component: () => ImagePreViewPage},
];
