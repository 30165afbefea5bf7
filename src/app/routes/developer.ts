/*
 * Registers the test page as the only route in its table.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {TestPage} from '../../page/widget/page/TestPage';

export const developer: RouteEntry[] = [{title: '测试页面', name: 'TestPage', component: () => TestPage}];
