import {http} from '../../../core/http/http';
import {pictures} from '../picture/serverPictures';
import {UIImage} from '../picture/UIImage';

/** At the right end of a row that leads elsewhere. */
export const RightArrow = () => (
  <UIImage
    placeholder="base_right_arrow_gray"
    source={http.imagUrl(pictures.rightArrow)}
    style={{width: 12, height: 12}}
  />
);
