/*
 * Loads the files of one appeal when the page mounts and shows them as a grid of thumbnails. The
 * state starts with no pictures and no note, so the page is blank below its heading until the
 * answer is in. Pressing a picture opens the preview page with the whole list and the index of
 * that picture.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {http} from '../../../core/http/http';
import {openPage} from '../../../core/navigation/openPage';
import {CardHead} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ReqQueryCarrierAppealRecordFiles} from './appealRequests';

interface AttachmentParams {
  appealId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    LocationAppealAttachmentPage: AttachmentParams;
  }
}

const LOST = '附件获取失败,请重试';

/**
 * The note is drawn only while urlList is empty, so both can be set at once without a conflict.
 */
interface AttachmentState {
  /** Full addresses. */
  urlList: string[];
  /** In place of pictures. */
  note: string;
}

/** The pictures that the user sent with an appeal. */
export class LocationAppealAttachmentPage extends BaseCommPage<AttachmentState> {
  private readonly params = this.getParams<AttachmentParams>();
  state: AttachmentState = {urlList: [], note: ''};

  /**
   * The base class has its own mounting work, so super is called before the request starts.
   */
  async componentDidMount() {
    super.componentDidMount();
    const {appealId} = this.params;
    const files = await load(this, new ReqQueryCarrierAppealRecordFiles({appealId}), {lost: LOST});
    // A failed load counts as an empty list. Entries without a fileUrl are dropped before imagUrl
    // is applied, so that no picture is built from an empty path.
    const urls = (files?.rootArray ?? []).map(({fileUrl}) => fileUrl).filter(Boolean);
    // An empty list has two readings: with an answer the note says there are no attachments,
    // without one it says that loading failed.
    this.setState({urlList: urls.map(url => http.imagUrl(url)), note: files ? '暂无附件' : LOST});
  }

  render() {
    const {urlList, note} = this.state;
    return (
      <PageFrame page={this} title="查看附件">
        <ScrollView>
          <View style={styles.section}>
            <CardHead title="附件" />
            {urlList.length ? (
              <View style={styles.grid}>
                {urlList.map((url, index) => (
                  <UITouchableOpacity
                    key={index}
                    accessibilityLabel={`附件${index + 1}`}
                    onPress={() => openPage('ImagePreViewPage', {urlList, index})}
                  >
                    <UIImage resizeMode="cover" source={url} style={styles.picture} />
                  </UITouchableOpacity>
                ))}
              </View>
            ) : (
              <Text style={[look.label, styles.note]}>{note}</Text>
            )}
          </View>
        </ScrollView>
      </PageFrame>
    );
  }
}

/**
 * A row needs 28 for the padding on both sides and 30 for three gaps, 58 in all, which the 60
 * covers. On a width of 375 the side is 78, and 4 × 78 + 30 = 342 fits into the 347 inside the
 * padding. Rounding up could push the fourth picture to the next line.
 */
const SIDE = Math.floor((gScreen_width - 60) / 4);

const styles = StyleSheet.create({
  section: {marginTop: 8, backgroundColor: colour.card},
  // Four in a row.
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 14},
  picture: {width: SIDE, height: SIDE},
  note: {padding: 20, textAlign: 'center'},
});
