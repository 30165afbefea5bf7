import {load, query, quiet} from '../../widget/page/exchange';
import {UIDialog} from '../../widget/page/UIDialog';
import {ReqQueryStartPlaceLocationBetweenOrderPlaceWarningFlag} from '../form/deliverRequests';
import type {FormPage} from '../form/FormPage';
import type {ShipmentsEGoodInfoRsp} from '../form/ShipmentsEGoodInfoRsp';
import {ReqCarrierContacterCheck, ReqQueryColdChainPromptDialogFlag} from './confirmRequests';
import {ShipmentsContactDialog} from './ShipmentsContactDialog';
import {WaybillColdChainViewDialog} from './WaybillColdChainViewDialog';

/** What the driver should know before he fills in the form: at most one notice, the gravest. */
export const showOpeningNotice = async (page: FormPage, order: ShipmentsEGoodInfoRsp) => {
  const {orderId, highCargoMoneyFlag} = order;
  if (highCargoMoneyFlag === '1') {
    const contact = await load(page, new ReqCarrierContacterCheck(), quiet);
    if (contact?.contacterPhoneExist === '0' || contact?.contacterPhoneSame === '1') {
      return page.askView(give => <ShipmentsContactDialog onNext={give} />);
    }
  }

  const needs = await load(page, new ReqQueryColdChainPromptDialogFlag({orderId}), quiet);
  if (needs?.coldChainJson) {
    const record = needs.coldChainJson;
    return page.askView(give => <WaybillColdChainViewDialog eDeliverReceive={record} onClose={give} />);
  }

  const {longitude, latitude} = page.position;
  const where = {orderId, longitude, latitude};
  const reply = await query(new ReqQueryStartPlaceLocationBetweenOrderPlaceWarningFlag(where), quiet);
  if (!reply || (reply.isSuccess() && reply.data.vehicleLocationWarningFlag !== '1')) return undefined;
  const words = reply.isSuccess() ? reply.data.vehicleLocationWarningMsg : reply.getMsg();
  // The notice may come late, and must not take the place of a question that the user is just answering.
  return page.askView(give => (
    <UIDialog
      dismiss={give}
      model={1}
      msg={words || '请确认车辆位置是否正确'}
      okTxt="我知道了"
      rightOnClick={give}
      title="提醒"
    />
  ));
};
