/*
 * Serves the platform's activities, a fixed list, page by page.
 */
import {paged, type Replies} from '../../reply';
import {photo} from '../../story/photos';

/**
 * Type '27' carries its picture in backGroundUrl and leaves themeUrl empty; other types do the
 * reverse. Without a given type an activity gets '3'.
 */
const activity = (activityId: string, picture: string, picLinkUrl: string, activityType = '3') => ({
  activityId,
  activityType,
  themeUrl: activityType === '27' ? '' : photo(picture),
  backGroundUrl: activityType === '27' ? photo(picture) : '',
  picLinkUrl,
});

const activities = [
  activity('2601', 'activity-fuel', 'form_h5/activity/index.html#/fuel'),
  activity('2588', 'activity-safety', 'https://activity.carrier.example/summer', '27'),
  activity('2570', 'activity-points', ''),
];

export const platformActivityReplies = (): Replies => ({
  'mms-app/activity/queryActivityListData': body => paged(body, activities),
});
