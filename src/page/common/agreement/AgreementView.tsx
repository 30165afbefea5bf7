import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {http, isHandled} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {TextUtils} from '../../../core/utils/TextUtils';
import {useCheck} from '../../widget/form/useCheck';
import {askAgain} from '../../widget/page/askAgain';
import {AgreementRow} from './AgreementRow';
import {EAgreementType} from './EAgreementType';
import {type PrePayData, PrePayDialog} from './PrePayDialog';
import {agreementsOf, type ContentIds, type Integrity, ReqQueryPlateFormTreatyList4App} from './treaties';

export interface AgreementHandle {
  /** Whether the user has agreed to all that is shown. If not, he has been told what to do. */
  check: () => boolean;
  /** Shows the agreements of a node, when the user takes the service that they are for. */
  showKey: (key: string) => void;
  hiddenKey: (key: string) => void;
}

export interface AgreementViewProps {
  /** The nodes (`EAgreementType`) whose agreements are shown. */
  keys: readonly string[];
  /** The screen's own entries. They stand after those of the platform. */
  extraContentIds?: ContentIds[];
  /** They stand before them. */
  extrasFirst?: boolean;
  /** "0" hides the agreements on the energy share, and any other value shows them, whenever it changes. */
  showOil?: string;
  /** Whether the box is ticked at first. */
  showChoosed?: boolean;
  /** What an entry with the id `EAgreementType.INTEGRITY` explains. */
  prePayData?: PrePayData;
  /** The list of agreements has arrived, or will not arrive. */
  onAgreementComplete?: () => void;
  orderId?: string;
  /** Only agreements for this role, one of `treatyUsers`. */
  userType?: string;
  /** Shows the names as they are, without adding 《》. */
  plainNames?: boolean;
  /** Asks for the tick even when there is nothing to read, and says why the agreements are missing. */
  alwaysAsk?: boolean;
  /** Asks for the tick at the press. */
  unticked?: string;
  /** False: no bubble asks for the tick. */
  bubble?: boolean;
  /** Reports taps as those of the pick screen. */
  tracked?: boolean;
  onCheck?: (checked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<AgreementHandle>;
}

/**
 * The row in which the user agrees to the platform's agreements for a step.
 *
 *   <AgreementView keys={[EAgreementType.SHIP, EAgreementType.INSURANCE]} ref={this.agreements} />
 *   ...
 *   this.agreements.current?.showKey(EAgreementType.INSURANCE);
 *   if (this.agreements.current?.check()) this.submit();
 */
export const AgreementView = ({
  keys,
  extraContentIds = [],
  extrasFirst = false,
  showOil,
  showChoosed = false,
  prePayData,
  onAgreementComplete,
  orderId,
  userType,
  plainNames = false,
  alwaysAsk = false,
  unticked = '请勾选阅读并勾选协议',
  bubble,
  tracked = true,
  onCheck,
  style,
  ref,
}: AgreementViewProps) => {
  const [checked, setChecked] = useState(showChoosed);
  const [explaining, setExplaining] = useState(false);
  const [nodes, setNodes] = useState<Integrity[]>([]);
  const [isLoaded, setLoaded] = useState(false);

  // Kept by node and not in the entries: a service may be taken before its agreements have arrived.
  const [shown, setShown] = useState<Record<string, boolean>>({});
  const show = (key: string, value: boolean) => setShown(before => ({...before, [key]: value}));
  const [oil, setOil] = useState<string>();
  if (oil !== showOil) {
    setOil(showOil);
    show(EAgreementType.OIL, showOil !== '0');
  }

  const listed = agreementsOf(nodes, keys, userType);
  const agreements = (extrasFirst ? [...extraContentIds, ...listed] : [...listed, ...extraContentIds]).filter(
    ({nodename, hookShow}) => shown[nodename ?? ''] ?? hookShow,
  );
  const isAsked = alwaysAsk || agreements.length > 0;

  const finish = useEffectEvent((reply?: BaseResponse<Integrity>) => {
    if (reply && isHandled(reply)) {
      setNodes(reply.dataArray ?? []);
    } else if (alwaysAsk) {
      Method.showToast(reply?.msg ?? '网络异常，请稍后重试！');
    }
    setLoaded(true);
    onAgreementComplete?.();
  });
  useEffect(() => askAgain(new ReqQueryPlateFormTreatyList4App(), reply => finish(reply)), []);

  const check = () => {
    // Nobody agrees to what he has not seen yet.
    if (!isLoaded) {
      Method.showToast('协议加载中，请稍候');
      return false;
    }
    const agreed = checked || !isAsked;
    if (!agreed) Method.showToast(unticked);
    return agreed;
  };
  useCheck(check, {takes: () => checked});
  useImperativeHandle(ref, () => ({
    check,
    showKey: key => show(key, true),
    hiddenKey: key => show(key, false),
  }));

  const track = (tableId: string) => {
    if (tracked) onEvent({pageId: 'qdy', tableId, requestParam: {orderid: orderId}});
  };

  const turn = (value: boolean) => {
    setChecked(value);
    onCheck?.(value);
    track('qdy_wyydxx');
  };

  const open = (agreement: ContentIds) => {
    const {contentId, url, onPress} = agreement;
    if (onPress) {
      onPress();
    } else if (TextUtils.equals(contentId, EAgreementType.INTEGRITY)) {
      setExplaining(Boolean(prePayData));
    } else if (url) {
      Method.openWeb(agreement.contentDescAlias, url.startsWith('http') ? url : http.url() + url);
    }
    track('qdy_xy');
  };

  const titleOf = ({contentDescAlias: name}: ContentIds) =>
    plainNames || name.includes('《') ? name : `《${name}》`;

  if (!isAsked) return null;
  return (
    <>
      <AgreementRow
        bubble={bubble}
        checked={checked}
        links={agreements.map(agreement => ({title: titleOf(agreement), open: () => open(agreement)}))}
        style={style}
        onCheck={turn}
      />
      {explaining && prePayData && (
        <PrePayDialog prePayData={prePayData} onClose={() => setExplaining(false)} />
      )}
    </>
  );
};
