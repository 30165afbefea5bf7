/*
 * Answers the app's general requests: opening screens, web pages and maps, picking dates, contacts
 * or videos, and reading user and region data. Operations that only show something answer null at
 * once, while the pickers wait for the person's choice. The answers differ in form, some being
 * JSON text and others plain objects, so a change of form here must be matched by the caller.
 */
import {day} from '../backEnd/story/dates';
import {users} from '../backEnd/story/people';
import {photo} from '../backEnd/story/photos';
import {regions} from '../backEnd/regions';
import type {Inputs} from '../backEnd/reply';
import {showSources} from '../home/orders';
import type {HostApp} from '../HostApp';
import {VIDEO} from '../operations/pictures';
import {upload} from '../operations/files';
import {showWeb} from '../operations/webView';
import {openScreens, type Extension} from './extension';
import {skipRouter} from './skipRouter';

/** General screens and tools. */
export const common = (host: HostApp): Extension => {
  const openWeb = ({url, title = ''}: Inputs) => {
    showWeb(host, title, url);
    return null;
  };
  const navigate = (details: Inputs) => {
    host.show({kind: 'map', title: `导航到${details.stationName}`, details});
    return null;
  };

  return {
    ...openScreens(host, {
      openServerPopWindow: '联系客服',
      openLineServerHaveParams: '在线客服',
      openUserAuthent: '身份认证',
      openOilCollectionList: '油品领取',
      openMiniProgram: '微信小程序',
      openOtherWXmin: '微信小程序',
      openSharXWMimi: '分享到微信',
      StartApp: '打开其他应用',
    }),
    SkipRouter: skipRouter(host),
    jumpToFine: () => {
      showSources(host);
      return null;
    },
    // The host's own screens refresh or change their tab: nothing that a person sees here.
    onNativeEvent: () => null,
    refreshOrderList: () => null,
    CheckPackInfo: () => null,

    openWebView: openWeb,
    openX5WebViewNoTitle: openWeb,
    openTencentQianWebView: openWeb,
    openMapNaviPage: navigate,
    openMapNaviPage2: navigate,
    // Both points arrive as JSON text and are parsed before the map is shown, so text that does
    // not parse throws and no map opens.
    openCarHolderMapDetailActivity: ({startPoint, endPoint}) => {
      host.show({kind: 'map', title: '路线服务站', details: [JSON.parse(startPoint), JSON.parse(endPoint)]});
      return null;
    },

    // Without a login the fields taken from it are undefined, and JSON.stringify leaves them out.
    queryUserInfo: () =>
      JSON.stringify({
        userId: host.login?.userId,
        userName: host.login?.memberName,
        provinceName: '江苏省',
        cityName: '苏州市',
        riskAudit: host.login?.riskAudit,
        examineType: host.login?.examineType,
        examineNewType: '1',
        verifyStatus: '1',
        completePercent: '100%',
      }),
    getCityList: () => JSON.stringify(regions),
    translatePinyin: ({words}) => firstLetter(words),

    showStartEndTimePicker: () =>
      host.ask({
        kind: 'screen',
        title: '选择时间',
        answers: [
          {label: '近7天', value: lastDays(7)},
          {label: '近30天', value: lastDays(30)},
        ],
      }),
    // The chosen contact is JSON text of a one-element array; leaving without a choice gives an
    // empty string.
    chooseContact: async () =>
      (await host.ask({
        kind: 'screen',
        title: '选择联系人',
        answers: [users.newCarrier, users.boss, users.newBoss].map(({memberName, mobile}) => ({
          label: memberName,
          value: JSON.stringify([{name: {fullName: memberName}, phoneNumbers: [{phoneNumber: mobile}]}]),
        })),
      })) ?? '',

    openVideos: async ({selectCount}) => {
      const paths = await host.ask({
        kind: 'album',
        title: '选择视频',
        most: Number(selectCount),
        pictures: [VIDEO],
        answers: [{label: '取消'}],
      });
      return paths ? {code: 200, data: JSON.stringify(paths)} : {code: 0, data: ''};
    },
    // The upload's `url` goes out under the name `sigleUrl`.
    upFilExtensionNew: async ({file}) => {
      const {code, url, msg} = await upload(host, file);
      return {code, sigleUrl: url, msg};
    },
    getFileSize: () => ({size: 3_816_204}),
    getWebVideoThumbnail: () => ({code: '200', data: photo('loading-dock'), msg: ''}),
    videoPlay: ({url}) => {
      host.show({kind: 'viewer', title: '播放视频', address: url});
      return null;
    },
  };
};

/**
 * Today counts as one of the days: for 7 the offsets run from -6 to 0.
 */
const lastDays = (count: number) => ({
  startTime: day(1 - count, '00:00:00'),
  endTime: day(0, '23:59:59'),
});

// The first character of each letter, in the order of Chinese collation.
const LETTERS = 'ABCDEFGHJKLMNOPQRSTWXYZ';
/**
 * Must stay in step with LETTERS, 23 entries each. I, U and V are absent because no pinyin
 * syllable begins with them.
 */
const FIRST = '阿八嚓哒妸发旮哈讥咔垃痳拏噢妑七呥扨它穵夕丫帀';

/**
 * Counts the boundary characters that sort at or before the first character; the last of them
 * gives the letter. For 苏州 that is 扨, the 18th, hence S. This relies on the runtime's pinyin
 * collation. Latin words give their own first letter in upper case; digits and empty text give an
 * empty string.
 */
const firstLetter = (words: string) => {
  if (/^[a-z]/i.test(words)) return words[0].toUpperCase();
  const {compare} = new Intl.Collator('zh-Hans-CN');
  const at = [...FIRST].filter(first => compare(first, words.slice(0, 1)) <= 0).length - 1;
  return /^[一-龥]/.test(words) ? (LETTERS[at] ?? '') : '';
};
