/*
 * Shows pictures side by side in a paging list, each as wide as the screen, with a counter beneath
 * and, if the opener allows it, a delete button. The position in the state follows the scroll
 * offset, and the counter and the deletion both read it from there. A confirmed deletion hands
 * that position to the opener and then closes the screen.
 */
import {FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, Text} from 'react-native';
import {Constant} from '../../../core/Constant';
import {gScreen_width} from '../../../core/device/screen';
import {Method} from '../../../core/Method';
import {BaseCommPage} from '../page/BaseCommPage';
import {PageFrame} from '../page/PageFrame';
import {UITitleView} from '../page/UITitleView';
import {UIImage} from './UIImage';

interface PreviewParams {
  /** Full addresses. */
  urlList?: string[];
  /** The first picture shown. */
  index?: number | string;
  canDelete?: boolean;
  /** Gets the position of the picture that the user deletes. Taking it away is the opener's part. */
  callBack?: (index: number) => void;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ImagePreViewPage: PreviewParams;
  }
}

/** Pictures at full size, turned by a swipe. */
export class ImagePreViewPage extends BaseCommPage<{index: number}> {
  params = this.getParams<PreviewParams>();
  /**
   * An index given as text must become a number: with '2' the counter would otherwise read 21
   * instead of 3.
   */
  state = {index: Number(this.params.index ?? 0)};

  /**
   * Not part of the state, as nothing drawn depends on it. A plain field also changes at once, so
   * a quick second tap finds it set.
   */
  private isAsking = false;

  /**
   * Rounding moves the counter on at half a screen: at a width of 400, an offset of 190 gives 0
   * and 210 gives 1.
   */
  turn = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) =>
    this.setState({index: Math.round(nativeEvent.contentOffset.x / gScreen_width)});

  askToDelete = () => {
    if (this.isAsking) return;
    this.isAsking = true;
    Method.showDialog({
      message: '确定删除图片吗？',
      cancelable: false,
      // Both answers have to clear the flag. If cancelling left it set, further taps on the delete
      // button would do nothing.
      cancelAction: () => (this.isAsking = false),
      okAction: () => {
        this.isAsking = false;
        // Read at the confirmation and reported before the screen goes, counted from 0 although
        // the counter starts at 1.
        this.params.callBack?.(this.state.index);
        this._goBack();
      },
    });
  };

  render() {
    const {urlList = [], canDelete} = this.params;
    const {index} = this.state;
    return (
      <PageFrame
        head={
          <UITitleView
            clickRight={canDelete ? this.askToDelete : undefined}
            rightIcon={
              canDelete && (
                <UIImage accessibilityLabel="删除" source="driver_delete" style={styles.deleteIcon} />
              )
            }
            title="图片预览"
          />
        }
        page={this}
        style={styles.page}
      >
        <FlatList
          horizontal
          pagingEnabled
          data={urlList}
          getItemLayout={(_urls, position) => ({
            length: gScreen_width,
            offset: gScreen_width * position,
            index: position,
          })}
          initialScrollIndex={index}
          keyExtractor={(_url, position) => String(position)}
          renderItem={({item}) => <UIImage source={item} style={styles.picture} />}
          showsHorizontalScrollIndicator={false}
          onScroll={this.turn}
        />
        <Text style={styles.counter}>{`${index + 1} / ${urlList.length}`}</Text>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  page: {backgroundColor: 'black'},
  deleteIcon: {width: 20, height: 20},
  picture: {width: gScreen_width, height: '100%'},
  counter: {
    position: 'absolute',
    bottom: 40,
    alignSelf: 'center',
    fontSize: 16,
    color: Constant.color_white,
  },
});
