import {UPDATE_NEEDED} from '../../../core/host/optional';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import type {Run} from '../../widget/page/Run';
import {ReqGetTempToken} from './accountRequests';

/** A way of the host to show a web page. */
type Opener = (address: string) => void;

/** True: the page is open. Without an address the host is too old to have it. */
export const openSigning = (address: string | undefined, open: Opener) => {
  if (address) open(address);
  else Method.showToast(UPDATE_NEEDED);
  return Boolean(address);
};

/** Leads a company to the web page on which it signs a document. */
export const signAsCompany = async (run: Run, documentId: string, open: Opener) => {
  const access = await run.load(new ReqGetTempToken(), {refused: 'toast'});
  if (!access?.token) return access ? run.refuse(access.resultMsg ?? '') : false;
  const base = http.webUrl3()?.replace(/\/+$/, '');
  const query = `type=1&documentId=${documentId}&originFrom=app_android&token=${access.token}`;
  return openSigning(base && `${base}/AMS/mobile/customer/#/contractSign/confirmSign?${query}`, open);
};
