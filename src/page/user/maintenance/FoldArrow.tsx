import {UIImage} from '../../widget/picture/UIImage';

/** At the right end of a row that opens a sheet. */
export const FoldArrow = () => <UIImage source="icon_fold" style={{width: 14, height: 8, marginLeft: 10}} />;
