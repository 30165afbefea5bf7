/*
 * Tells whether the top layer shows anything beyond its title: words that are not blank, a
 * picture, a text field or an embedded web page.
 */
import {UITitleView} from '../../src/page/widget/page/UITitleView';
import {UITitleWhiteView} from '../../src/page/widget/page/UITitleWhiteView';
import {isDrawnAs, topLayer, type TestElement} from './layers';

/** The title alone is nothing to see. */
export const isAnythingShown = () =>
  topLayer().findAll(element => isContent(element) && !isInTitle(element)).length > 0;

const isContent = (element: TestElement) =>
  (isDrawnAs(element, 'Text') && element.children.some(child => typeof child === 'string' && child.trim())) ||
  ['Image', 'TextInput'].some(name => isDrawnAs(element, name)) ||
  element.props.testID === 'webPage';

/**
 * Climbs from parent to parent until it meets a title view or runs out at the root, so words at
 * any depth within a title are left out.
 */
const isInTitle = ({parent}: TestElement): boolean =>
  parent !== null && (parent.type === UITitleView || parent.type === UITitleWhiteView || isInTitle(parent));
