import {TestPage} from '../../page/widget/TestPage';
import type {RouteEntry} from '../../core/navigation/RouteEntry';

export const developer: RouteEntry[] = [{title: '测试页面', name: 'TestPage', component: () => TestPage}];
