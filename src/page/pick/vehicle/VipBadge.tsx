import {http} from '../../../core/http/http';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';

/** Marks who or what is under contract to the platform. */
export const VipBadge = () => <UIImage source={http.imagUrl(pictures.vipCapacity)} style={BADGE} />;

const BADGE = {width: 68, height: 17, marginRight: 6};
