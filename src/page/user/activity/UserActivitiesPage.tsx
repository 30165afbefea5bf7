/*
 * Lists the platform's activities page by page as banners and opens the web page behind the one
 * pressed. The link of the activity decides what the web page receives: the id alone, a full
 * address, or a path put behind the web base together with the id.
 */
import {StyleSheet} from 'react-native';
import {gScreen_width} from '../../../core/device/screen';
import {UPDATE_NEEDED} from '../../../core/host/optional';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {ReqQueryActivityListData, type RspQueryActivityListData} from './activityRequests';

/** The platform's activities, each behind its banner. */
export class UserActivitiesPage extends BaseCommPage {
  render() {
    return (
      <PageFrame page={this} title="趣味活动">
        <UIFlatListView
          load={nowPage => new ReqQueryActivityListData({nowPage})}
          renderItemView={renderActivity}
        />
      </PageFrame>
    );
  }
}

const renderActivity = (activity: RspQueryActivityListData) => {
  // Type "27" shows its background picture, the others their theme picture.
  const {activityType, backGroundUrl, themeUrl} = activity;
  return (
    <UITouchableOpacity
      accessibilityLabel={`活动${activity.activityId}`}
      style={styles.banner}
      onPress={() => openActivity(activity)}
    >
      <UIImage
        resizeMode="cover"
        source={http.imagUrl(activityType === '27' ? backGroundUrl : themeUrl)}
        style={styles.picture}
      />
    </UITouchableOpacity>
  );
};

const openActivity = ({activityId, picLinkUrl}: RspQueryActivityListData) => {
  if (!picLinkUrl) return openWeb({activityId});
  if (/^https?:\/\//i.test(picLinkUrl)) return openWeb({url: picLinkUrl});
  const base = http.webUrl();
  if (!base) return Method.showToast(UPDATE_NEEDED);
  // Exactly one slash between them: without any, the path could lead to another host.
  const url = `${base.replace(/\/+$/, '')}/${picLinkUrl.replace(/^\/+/, '')}`;
  return openWeb({url, activityId});
};

const openWeb = (page: {url?: string; activityId?: string}) =>
  void RouterUtils.skipRouter(RouterUrl.ActionWebRouter, page);

/**
 * The picture leaves out the banner's margins of 15 on both sides: a screen 375 wide gives 345.
 */
const styles = StyleSheet.create({
  banner: {marginHorizontal: 15, marginTop: 10},
  picture: {width: gScreen_width - 30, height: (gScreen_width * 108) / 345, borderRadius: 8},
});
