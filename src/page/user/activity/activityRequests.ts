import {number, pagedService} from '../../../core/http/service';

export class RspQueryActivityListData {
  activityId = '';
  /** "27": it has a picture of its own for the list. */
  activityType = '';
  themeUrl = '';
  backGroundUrl = '';
  /** Where it leads: a full address, a path below the host's web base, or nothing. */
  picLinkUrl = '';
}

export class ReqQueryActivityListData extends pagedService(
  'mms-app/activity/queryActivityListData',
  {queryType: '1', nowPage: number, pageSize: 10},
  RspQueryActivityListData,
) {}
