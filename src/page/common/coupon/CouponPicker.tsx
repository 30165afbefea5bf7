import {type ComponentType, type ReactNode, useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {PageList} from '../../../core/http/PageList';
import {BottomButton} from '../../widget/BottomButton';
import {UIFlatListView, type UIFlatListViewProps} from '../../widget/list/UIFlatListView';
import {CouponCard, type CouponCardProps} from './CouponCard';
import type {EPickUserCoupon} from './EPickUserCoupon';

export interface CouponPages {
  request: () => Promise<BaseResponse<PageList<EPickUserCoupon>>>;
}

interface CouponPickerProps extends Pick<UIFlatListViewProps<EPickUserCoupon>, 'ends'> {
  load: (nowPage: number) => CouponPages;
  /** The ids of those in use so far. */
  inUse?: string[];
  /** Whether a further one can be used with those chosen. Without it, there is one at most. */
  mayAdd?: (chosen: EPickUserCoupon[], coupon: EPickUserCoupon) => boolean;
  Card?: ComponentType<CouponCardProps>;
  /** Stands above the list. */
  drawHead?: (chosen: EPickUserCoupon[]) => ReactNode;
  onConfirm: (chosen: EPickUserCoupon[]) => void;
}

/** The coupons that fit, of which the user takes one or several. */
export const CouponPicker = ({
  load,
  inUse = [],
  mayAdd,
  Card = CouponCard,
  drawHead,
  onConfirm,
  ends,
}: CouponPickerProps) => {
  const [known, setKnown] = useState<EPickUserCoupon[]>();
  const [ids, setIds] = useState(inUse.filter(id => id !== ''));
  const chosen = known?.filter(({userCouponId}) => ids.includes(userCouponId)) ?? [];

  const choose = (coupon: EPickUserCoupon) => {
    const {userCouponId: id} = coupon;
    if (ids.includes(id)) setIds(ids.filter(each => each !== id));
    else if (!mayAdd) setIds([id]);
    else if (!chosen.length || mayAdd(chosen, coupon)) setIds([...ids, id]);
    else Method.showToast('该优惠券不能与已选的优惠券同时使用');
  };

  /** The answer holds whole coupons, also those chosen on an earlier page. */
  const loadAndRemember = async (nowPage: number) => {
    const reply = await load(nowPage).request();
    const rows = reply.data?.rootArray ?? [];
    if (!rows.length && !reply.isSuccess()) return reply;
    const isNew = ({userCouponId}: EPickUserCoupon) => rows.every(row => row.userCouponId !== userCouponId);
    setKnown((before = []) => {
      const others = before.filter(isNew);
      return nowPage === 1 ? [...rows, ...others] : [...others, ...rows];
    });
    return reply;
  };

  return (
    <>
      {drawHead?.(chosen)}
      <UIFlatListView
        ends={ends}
        extraData={ids}
        load={loadAndRemember}
        renderItemView={coupon => (
          <Card coupon={coupon} isChosen={ids.includes(coupon.userCouponId)} onPress={() => choose(coupon)} />
        )}
      />
      <BottomButton
        // A press before the list is there would give up the coupons in use, which the user has not seen yet.
        enabled={Boolean(known) || !ids.length}
        text={LanguageType.getTxt('确定')}
        onPress={() => onConfirm(chosen)}
      />
    </>
  );
};
