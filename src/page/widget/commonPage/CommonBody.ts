import type {ReactElement, ReactNode, Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {ListHandle} from '../list/UIFlatListView';

/** One row of a common page. */
export interface CommonItemE {
  label?: string;
  /** Some services send numbers. */
  value1?: string | number | null;
  value2?: string | number | null;
  /** The colour of the value, where it has a meaning. */
  color?: string;
  /** For the row that the card is about, such as its sum. */
  bold?: boolean;
  /** Makes the value a link. */
  onPress?: () => void;
  /** Stands at the right end. */
  uniqueComponent?: ReactNode;
  /**
   * Draws the whole row in a way of its own. All rows of a page share `show`, which is true at first, and `toggle`, which
   * turns it over. If such a row is the only one of its page, it fills the page and scrolls by itself.
   */
  uniqueAllLabel?: (show: boolean, toggle: () => void) => ReactNode;
  /** Above 0 for a line under the row. */
  lineLength?: number;
  /** 0 hides the row. */
  height?: number;
}

/** The buttons at the bottom of a common page. */
export interface CommonButtonE {
  /** The confirm button alone, over the full width. */
  isOneButton?: boolean;
  ensureText?: string;
  ensureTextColor?: string;
  ensureStyle?: StyleProp<ViewStyle>;
  ensureBorderColor?: string;
  onConfirm?: () => void;
  cancelText?: string;
  cancelTextColor?: string;
  cancelStyle?: StyleProp<ViewStyle>;
  cancelBorderColor?: string;
  onCancel?: () => void;
}

/** Everything that a common page shows. Its screen may change it in place and draw again. */
export class CommonBody<Row extends object = Record<string, unknown>> {
  /** Without a title there is no title bar. */
  title?: string;
  titleColor?: string;
  backgroundColor?: string;
  data?: CommonItemE[];
  hasButton?: boolean;
  ButtonInfo?: CommonButtonE;
  /** Nothing to show: `whitePagePicture` and `whitePageText` take the place of all rows. */
  whitePage?: boolean;
  /** These two also stand for a list without entries. */
  whitePagePicture?: string;
  whitePageText?: string;
  /** Begins with a list that fetches its entries from `uiFlashListPath`. */
  isFlashList?: boolean;
  uiFlashListPath?: string;
  uiFlashListParams?: object;
  uiFlashListRef?: Ref<ListHandle<Row>>;
  /** Give the same function on each render, or all entries are rendered again. */
  renderListItem?: (entry: Row) => ReactElement | null;

  constructor(fields?: CommonBody<Row>) {
    Object.assign(this, fields);
  }
}
