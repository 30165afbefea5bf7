/*
 * Corrects the loading of one stop on the page that otherwise confirms it, with other texts and
 * another last step. That step sends the fields without a position and without asking the server
 * for a check first. The waybill is refreshed and the page left once the message has been read.
 */
import {leave} from '../../widget/page/exchange';
import {refreshWaybill, toldAndLeft} from '../form/ending';
import {fieldsOf} from '../form/fieldsOf';
import {LOST} from '../form/outcome';
import {ReqUpdateMultiDeliver} from './multiRequests';
import {type LineStep, ShipmentsMultiPage} from './ShipmentsMultiPage';

const changed: LineStep = async run => {
  const {lineId} = run.page.params;
  const done = await run.submit(new ReqUpdateMultiDeliver({...fieldsOf(run), lineId}), LOST);
  if (!done) return false;
  return toldAndLeft(run, done.resultMsg, page => {
    refreshWaybill();
    leave(page);
  });
};

/** Corrects what was loaded at one of several stops. */
export class ShipmentsEditMultiPage extends ShipmentsMultiPage {
  isRepeatable = true;
  protected readonly texts = {title: '发货信息修改', button: '确认修改'};
  protected readonly send = changed;
}
