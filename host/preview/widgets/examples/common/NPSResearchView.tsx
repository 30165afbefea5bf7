/*
 * Mounts the survey view without props, straight from the render function.
 */
import {NPSResearchView} from '../../../../../src/page/common/nps/NPSResearchView';
import type {WidgetExample} from '../../WidgetExample';

export const example: WidgetExample = {title: 'NPSResearchView', render: () => <NPSResearchView />};
