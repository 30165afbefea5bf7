import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {colour, look} from '../../widget/look';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Run, Step} from '../../widget/page/Run';
import {CHECK_WEIGHTS} from '../goods/ShipmentsGoodsView';
import {weighingOf} from '../goods/weights';
import type {ShipmentUI} from './ShipmentUI';

/** A screen keeps what the face check has said: it is asked once. */
export interface FacePage extends BaseCommPage {
  faceIdentifyFlag: string;
}

interface FaceAnswer {
  /** "1": recognised. */
  code?: string | number;
  data?: {idCardNo?: string; idCardName?: string};
}

/** Older host apps have no face check for shipments. */
const FIRST_HOST = 1900;

/**
 * Has the host look at the driver's face, where the order wants it. What the check says goes with the shipment: the back
 * end decides on it.
 */
export const faceChecked = async (
  run: Run<ShipmentUI, FacePage>,
  isWanted: boolean,
  onRecognised?: (face: NonNullable<FaceAnswer['data']>) => void,
) => {
  const {page, form} = run;
  if (isWanted && !page.faceIdentifyFlag && Method.getHostVersion() >= FIRST_HOST) {
    const answer = await run.askBy(() =>
      RouterUtils.skipRouter<FaceAnswer | null>(RouterUrl.FaceRecognitionPage).catch(() => null),
    );
    page.faceIdentifyFlag = String(answer?.code ?? '');
    if (page.faceIdentifyFlag === '1' && answer?.data) onRecognised?.(answer.data);
  }
  form.faceIdentifyFlag = page.faceIdentifyFlag;
  return true;
};

/** Shows the weights once more, where a wrong one is hard to mend. */
export const weightsConfirmed: Step<ShipmentUI> = run => {
  const {shipmentsEGoodInfo: order, goodInfos} = run.form;
  const {grossAndTare, showQuantityShippedNumsFlag} = weighingOf(order ?? {});
  if (!grossAndTare && !showQuantityShippedNumsFlag) return true;

  const [goods] = goodInfos;
  const net = goods?.beforeDeliverCargoWeight ?? '';
  const lines = grossAndTare
    ? [
        `实际发货吨位(毛重)：${goods?.beforeDeliverGrossWeight ?? ''}吨`,
        `实际发货吨位(皮重)：${goods?.beforeDeliverTareWeight ?? ''}吨`,
        `实际发货吨位(净重)：${net}吨`,
      ]
    : [`实际发货吨位：${net}吨`, ...(goods?.packagesNumber ? [`发货数量：${goods.packagesNumber}支`] : [])];
  const kinds: Record<string, string> = {1: '请确认发货吨数是净重！', 2: '请确认发货吨数是理重！'};
  const warning = grossAndTare ? CHECK_WEIGHTS : kinds[order?.calcType ?? ''];
  return run.ask({
    title: '注意',
    views: (
      <View style={styles.lines}>
        {lines.map(line => (
          <Text key={line} style={look.text}>
            {line}
          </Text>
        ))}
        {warning && <Text style={styles.warning}>{warning}</Text>}
      </View>
    ),
    cancel: '返回修改',
    ok: '确认发货',
  });
};

const styles = StyleSheet.create({
  lines: {alignSelf: 'stretch', gap: 6},
  warning: {...look.text, color: colour.waiting},
});
