/*
 * Shows one picture over the full width of the screen, scrollable because it can be taller than
 * the screen.
 */
import {ScrollView} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {Method} from '../../../core/Method';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';

/** Shows where a driver finds his electronic licence. */
export class QueryElectronicDriverPage extends BaseCommPage {
  render() {
    return (
      <PageFrame clickRight={Method.openLineServer} page={this} rightText="客服" title="如何查询电子版?">
        <ScrollView>
          <UIImage source="img_query_electronic_driver" style={PICTURE} />
        </ScrollView>
      </PageFrame>
    );
  }
}

/**
 * Keeps the proportion of 375 to 625, so a width of 750 gives a height of 1250. Render reads it
 * after the module has loaded, so it may stand below the class.
 */
const PICTURE = {width: gScreen_width, height: (gScreen_width * 625) / 375};
