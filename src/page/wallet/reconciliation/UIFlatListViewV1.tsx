import {UIFlatListView, type UIFlatListViewProps} from '../../widget/list/UIFlatListView';

/** For the service of the bills, which knows the page by another name. */
export const UIFlatListViewV1 = <Row extends object>(props: UIFlatListViewProps<Row>) => (
  <UIFlatListView pageField="pageNum" {...props} />
);
