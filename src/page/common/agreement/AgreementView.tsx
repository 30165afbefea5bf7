import {type Ref, useEffect, useEffectEvent, useImperativeHandle, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {http, isHandled} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {TextUtils} from '../../../core/utils/TextUtils';
import {NO_NETWORK} from '../../../core/words';
import {useCheck} from '../../widget/form/useCheck';
import {askAgain} from '../../widget/page/askAgain';
import {type ExchangeOptions, query, tellRefusal} from '../../widget/page/exchange';
import {useFallback} from '../../widget/page/useFallback';
import {AgreementRow} from './AgreementRow';
import {EAgreementType} from './EAgreementType';
import {type PrePayData, PrePayDialog} from './PrePayDialog';
import {agreementsOf, type ContentIds, type Integrity, ReqQueryPlateFormTreatyList4App} from './treaties';

export interface AgreementHandle {
  /**
   * Whether the user has agreed to all that is shown. If not, he has been told what to do. `turned` are nodes that are
   * about to be shown or hidden.
   */
  check: (turned?: Record<string, boolean>) => Promise<boolean>;
  /** Shows the agreements of a node, when the user takes the service that they are for. */
  showKey: (key: string) => void;
  hiddenKey: (key: string) => void;
}

export interface AgreementViewProps {
  /** The nodes (`EAgreementType`) whose agreements are shown. */
  keys: readonly string[];
  /** Which of these show, if not all that the platform shows at first. */
  shown?: Record<string, boolean>;
  /** The screen's own entries. They stand after those of the platform. */
  extraContentIds?: ContentIds[];
  /** Puts the screen's own entries first. */
  extrasFirst?: boolean;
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
  style?: StyleProp<ViewStyle>;
  ref?: Ref<AgreementHandle>;
}

const idOf = ({nodename, contentId, contentDescAlias}: ContentIds) =>
  `${nodename ?? ''} ${contentId ?? contentDescAlias}`;

/**
 * The row in which the user agrees to the platform's agreements for a step. His tick counts for those that he saw with it: a
 * further agreement takes it off.
 *
 *   <AgreementView keys={[EAgreementType.SHIP, EAgreementType.INSURANCE]} ref={this.agreements} />
 *   ...
 *   this.agreements.current?.showKey(EAgreementType.INSURANCE);
 *   if (await this.agreements.current?.check()) this.submit();
 */
export const AgreementView = ({
  keys,
  shown,
  extraContentIds = [],
  extrasFirst = false,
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
  style,
  ref,
}: AgreementViewProps) => {
  /** The agreements that the tick is for. A row that is ticked from the start has it for all that are shown. */
  const [ticked, setTicked] = useState<string[] | 'all' | undefined>(showChoosed ? 'all' : undefined);
  const [explaining, setExplaining] = useState(false);
  /** Undefined as long as it is not known which there are. */
  const [nodes, setNodes] = useState<Integrity[]>();
  const [isLoading, setLoading] = useState(true);

  // Kept by node and not in the entries: a service may be taken before its agreements have arrived.
  const [turned, setTurned] = useState<Record<string, boolean>>({});
  const turnTo = (isShown: boolean) => (key: string) => setTurned(before => ({...before, [key]: isShown}));

  const shownOf = (known: Integrity[] = [], next: Record<string, boolean> = {}) => {
    const isShown = {...shown, ...turned, ...next};
    const listed = agreementsOf(known, keys, userType);
    return (extrasFirst ? [...extraContentIds, ...listed] : [...listed, ...extraContentIds]).filter(
      ({nodename, hookShow}) => isShown[nodename ?? ''] ?? hookShow,
    );
  };
  const isTickedFor = (all: ContentIds[]) =>
    ticked === 'all' || (ticked !== undefined && all.every(each => ticked.includes(idOf(each))));
  const isAskedFor = (all: ContentIds[]) => alwaysAsk || all.length > 0;
  const agreements = shownOf(nodes);

  const finish = useEffectEvent((reply?: BaseResponse<Integrity>) => {
    if (reply && isHandled(reply)) {
      setNodes(reply.dataArray ?? []);
    } else if (alwaysAsk) {
      Method.showToast(reply?.msg ?? NO_NETWORK);
    }
    setLoading(false);
    onAgreementComplete?.();
  });
  useEffect(() => askAgain(new ReqQueryPlateFormTreatyList4App(), reply => finish(reply)), []);

  /** Asks once more for what the network has held back until now. */
  const find = async ({refused = 'toast', lost}: ExchangeOptions<BaseResponse<Integrity>> = {}) => {
    const reply = await query(new ReqQueryPlateFormTreatyList4App(), {lost});
    if (!reply) return undefined;
    if (!isHandled(reply)) {
      tellRefusal(undefined, reply, refused);
      return undefined;
    }
    const found = reply.dataArray ?? [];
    setNodes(found);
    return found;
  };
  const orNone = useFallback<Integrity[]>([]);
  const check = async (next?: Record<string, boolean>) => {
    // The user can't agree to what he has not seen yet.
    if (isLoading) {
      Method.showToast('协议加载中，请稍候');
      return false;
    }
    const known = nodes ?? (await orNone(find));
    if (!known) return false;
    const all = shownOf(known, next);
    const hasAgreed = isTickedFor(all) || !isAskedFor(all);
    if (!hasAgreed) Method.showToast(unticked);
    return hasAgreed;
  };
  useCheck(() => check(), {holds: () => isTickedFor(agreements)});
  useImperativeHandle(ref, () => ({
    check,
    showKey: turnTo(true),
    hiddenKey: turnTo(false),
  }));

  const track = (tableId: string) => {
    if (tracked) onEvent({pageId: 'qdy', tableId, requestParam: {orderid: orderId}});
  };

  const turn = (value: boolean) => {
    setTicked(value ? agreements.map(idOf) : undefined);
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

  if (!isAskedFor(agreements)) return null;
  return (
    <>
      <AgreementRow
        bubble={bubble}
        checked={isTickedFor(agreements)}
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
