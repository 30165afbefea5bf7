import {PassageNotice} from '../../widget/page/PassageNotice';
import {query, quiet} from '../../widget/page/exchange';
import type {Step} from '../../widget/page/Run';
import {UICustomViewsDialog} from '../../widget/page/UICustomViewsDialog';
import {faceChecked, type FacePage} from '../form/questions';
import type {ShipmentUI} from '../form/ShipmentUI';
import {ReqFaceRecognitionForUpgrade} from './confirmRequests';

const PAPERS =
  '由于您的货主有管理需求，平台将通过系统对接形式提供您的承运方身份信息（身份证、驾驶证、从业资格证）、车辆信息（行驶证、道路运输证）给该货主，便于该货主内部经营管理使用。如您充分理解上述信息的收集、使用场景并且同意后再进行确认发货。';

/** Some shippers get the papers of driver and vehicle: the carrier is asked each time. */
export const consented: Step<ShipmentUI> = async run =>
  run.form.shipmentsEGoodInfo?.haveAuthorize !== '1' ||
  Boolean(
    await run.askView<true>(give => (
      <UICustomViewsDialog
        dismiss={give}
        views={<PassageNotice deed="发货" text={PAPERS} onAgree={() => give(true)} onRefuse={give} />}
      />
    )),
  );

export const recognised: Step<ShipmentUI, FacePage> = run => {
  const {orderId, shipmentsEGoodInfo} = run.form;
  return faceChecked(
    run,
    shipmentsEGoodInfo?.faceIdentifyFlag === '1',
    ({idCardNo = '', idCardName = ''}) =>
      void query(new ReqFaceRecognitionForUpgrade({idCardNo, idCardName, orderNo: orderId}), quiet),
  );
};
