/*
 * Shows the stored pictures of a licence, or the proofs for a vehicle, and enlarges the one that
 * is pressed. The first screen shares its pictures out among headings chosen by the licence's
 * code, in the order of the list. For some codes it has a link that closes the screen and hands
 * back to its opener, whose callback starts the update. The second screen has one heading and no
 * such link.
 */
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {openPage} from '../../../core/navigation/openPage';
import {mapTo} from '../../../core/utils/objectMapper';
import {CommonItem} from '../../widget/commonPage/CommonItem';
import {Empty} from '../../widget/list/Empty';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UIImagePostItem} from '../../widget/picture/UIImagePostItem';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {LicenseList} from '../records/LicenseList';

/**
 * mapTo fills this from what the opener passed, so the screens work with these fields and
 * defaults.
 */
class PreviewParams {
  static readonly hasTextsOnly = true;
  label?: string;
  licenseCode?: string;
  licensePlateNumber?: string;
  backup1?: string;
  vehicleFlag?: string;
  /**
   * Both screens read it as a list, so it needs this default for a licence without pictures.
   */
  urlList: string[] = [];
}

/** What both screens are opened with. */
type PreviewData = Omit<Partial<PreviewParams>, 'urlList'> & Pick<LicenseList, 'urlList' | 'licenseStatus'>;

/**
 * Registers the parameters of both screens, so that openPage can check what the lists pass.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    CertificateMaterialsPreViewPage: PreviewData;
    ProofMaterialsPreViewPage: PreviewData;
  }
}

/**
 * One card of the preview; the cards take their pictures one after another from the same list.
 */
interface Heading {
  title: string;
  required?: boolean;
  /** How many of the pictures stand under it; without it all that are left. */
  count?: number;
  caption?: string;
}

/** These say themselves what each picture shows. */
const headingsOf = ({licenseCode, backup1, vehicleFlag = '1', label}: PreviewParams): Heading[] => {
  // Used for code '209' alone: backup1 '1' names the plate at the front, anything else the one at
  // the rear.
  const plate = backup1 === '1' ? '车头车牌' : '车尾车牌';
  switch (licenseCode) {
    case '208':
      return [{title: '超限临牌正面照', count: 1}, {title: '超限临牌反面照'}];
    case '209':
      // The first picture goes under the first title and all further ones under the second.
      return [
        {title: '人脸+车牌号照片', required: true, count: 1},
        {title: `${plate}+车身照片`, required: true},
      ];
    case '212':
      // With '2' the first picture shows the front and the rest the rear. The second title is
      // empty, so that card has a caption but no head.
      return vehicleFlag === '2'
        ? [
            {title: '挂车冷藏车', count: 1, caption: '车头车牌+车身'},
            {title: '', caption: '车尾车牌+车身'},
          ]
        : [{title: '普通冷藏车', caption: '车头车牌+车身'}];
    default:
      // Without a label the title is just 照片.
      return [{title: `${label ?? ''}照片`}];
  }
};

/**
 * For these codes the line with the plate number is left out.
 */
const WITHOUT_PLATE = ['209', '212'];
/**
 * The codes that the lists show in a preview while they are in status '6'. A code added there
 * needs an entry here as well, or its preview has no way to the update.
 */
const UPDATABLE = ['101', '102', '204'];

/** The pictures of a stored licence. */
export class CertificateMaterialsPreViewPage extends BaseCommPage {
  params = mapTo(PreviewParams, this.getParams());

  /**
   * The order matters: the opener's callback opens the next screen, and going back after that
   * would close the new one.
   */
  private update = () => {
    // The screen for the update takes the place of this one.
    this._goBack();
    this._setResult();
  };

  private renderPictures() {
    const {urlList} = this.params;
    // Index of the first picture not yet given to a heading.
    let place = 0;
    // A heading without a count asks for the full length, and slice stops at the end of the list.
    // With three pictures and code '209', the first heading takes index 0 and the second asks for
    // 1 to 4 and gets 1 and 2.
    return headingsOf(this.params).map(({title, required, count = urlList.length, caption}) => {
      const first = place;
      place += count;
      const shown = urlList.slice(first, place);
      // A heading with no pictures left is dropped. The cards that remain start at different
      // places, so first can serve as their key.
      if (!shown.length) return null;
      return (
        <View key={first} style={styles.card}>
          {this.renderHeading(title, required)}
          {shown.map((url, index) => (
            <UITouchableOpacity
              key={index}
              accessibilityLabel="查看图片"
              onPress={() => this.enlarge(first + index)}
            >
              <UIImage source={http.imagUrl(url)} style={styles.picture} />
            </UITouchableOpacity>
          ))}
          {caption ? <Text style={[look.label, styles.caption]}>{caption}</Text> : null}
        </View>
      );
    });
  }

  /**
   * An empty title draws no head and thus no link. The updatable codes all have a single heading,
   * so their link appears once.
   */
  private renderHeading(title: string, required = false): ReactNode {
    const mayUpdate = UPDATABLE.includes(this.params.licenseCode ?? '');
    return title ? (
      <View style={styles.head}>
        <Text style={look.name}>
          {title}
          {required && <Text style={look.star}>*</Text>}
        </Text>
        {mayUpdate && (
          <Text accessibilityRole="link" style={look.link} onPress={this.update}>
            {'自主更新 >'}
          </Text>
        )}
      </View>
    ) : null;
  }

  /**
   * Takes the place in the whole list, not in the card: the second picture of a card that starts
   * at 1 has index 2.
   */
  private enlarge(index: number) {
    const urlList = this.params.urlList.map(http.imagUrl);
    openPage('ImagePreViewPage', {urlList, index});
  }

  render() {
    // The plate appears when a number was passed and the code is not in WITHOUT_PLATE.
    const {label, licensePlateNumber, licenseCode = ''} = this.params;
    return (
      <PageFrame page={this} title={label}>
        <ScrollView>
          {licensePlateNumber && !WITHOUT_PLATE.includes(licenseCode) ? (
            <View style={styles.plate}>
              <CommonItem data={[{label: '车牌号码', value1: licensePlateNumber}]} />
            </View>
          ) : null}
          {this.params.urlList.length ? this.renderPictures() : <Empty />}
        </ScrollView>
      </PageFrame>
    );
  }
}

/** The stored proofs that a vehicle belongs to the user. */
export class ProofMaterialsPreViewPage extends BaseCommPage {
  params = mapTo(PreviewParams, this.getParams());

  render() {
    // The user's own list passes no plate number; the line then stays with an empty value.
    const {label = '', licensePlateNumber = '', urlList} = this.params;
    // Made once for both the grid and the viewer, so indexOf finds the pressed address. They are
    // complete here, which is why transformUrl returns them unchanged.
    const addresses = urlList.map(http.imagUrl);
    return (
      <PageFrame page={this} title="证明材料">
        <ScrollView>
          <View style={styles.plate}>
            <CommonItem data={[{label: '车牌号', value1: licensePlateNumber}]} />
          </View>
          <View style={styles.card}>
            <Text style={look.name}>{label}</Text>
            <View style={styles.grid}>
              <UIImagePostItem
                item={addresses}
                lookImagePage={address =>
                  openPage('ImagePreViewPage', {urlList: addresses, index: addresses.indexOf(address)})
                }
                transformUrl={address => address}
              />
            </View>
          </View>
        </ScrollView>
      </PageFrame>
    );
  }
}

/**
 * A picture fills the width and takes its height from the ratio: 290 wide gives 200 high.
 */
const styles = StyleSheet.create({
  card: {gap: 10, marginTop: 8, padding: 14, backgroundColor: colour.card},
  plate: {backgroundColor: colour.card},
  head: {flexDirection: 'row', justifyContent: 'space-between'},
  picture: {width: '100%', aspectRatio: 1.45},
  // It has a margin of its own.
  grid: {margin: -7},
  caption: {textAlign: 'center'},
});
