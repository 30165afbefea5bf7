import {UIImage} from './picture/UIImage';

/** Says at first sight that it worked, where there is much to read. */
export const SuccessMark = () => <UIImage source="order_success_icon" style={MARK} />;

const MARK = {alignSelf: 'center', width: 96, height: 72} as const;
