/*
 * Offers a new application after a prepayment was refused, built on `PrepaymentPage`. It shows the
 * refusal at the top, adds a video section where the offer asks for one, and ends with what the
 * fee saves this time. Through `rules` it adds a step to the submission that compares the photos
 * and videos in the form with the stored ones and refuses when the required new ones are missing.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {UserType} from '../../common/login/UserType';
import {colour, look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import type {Step} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {BoughtProtection} from '../confirm/orderNotices';
import {ShipmentTeaveFactoryTimeView} from '../form/rows';
import type {ShipmentUI} from '../form/ShipmentUI';
import type {AdvanceInfoRsp} from './AdvanceInfoRsp';
import {PrepaymentPage} from './PrepaymentPage';
import {ShipVideoView} from './ShipVideoView';
import {CouponGift} from './tips';

/** A refused prepayment may want new photos. A video of driver, vehicle and goods will do for theirs. */
const renewed: Step<ShipmentUI> = run => {
  // These fields are filled while the form is checked: `keep` writes the photos and the check of
  // `ShipVideoView` the videos. This step therefore has to run after those.
  const {shipmentsEGoodInfo: order, imagesWaybill, imagesCarPerson, peopleVehicleVideoArrayObj} = run.form;
  // Without an order there is nothing stored to compare with, so the step lets the form pass.
  if (!order) return true;
  // Entries are compared by identity, so an untouched photo must still be the very object from the
  // order; a copy would count as new. With a stored and b added, [a, b] has something new, while
  // [a] and an empty list have not. Taking a photo away is thus no renewal.
  const hasNew = <Entry,>(sent: Entry[] = [], stored: Entry[]) => sent.some(entry => !stored.includes(entry));
  // The two demands are independent. If both flags are "1", a new video settles the second but not
  // the first, which still needs a new document photo. If no video section was shown, the missing
  // list counts as empty.
  const isMissing =
    (order.checkDeliverImage === '1' && !hasNew(imagesWaybill, order.imageJsonObjArr)) ||
    (order.checkPeopleVehicle === '1' &&
      !hasNew(imagesCarPerson, order.imageJsonObjArr2) &&
      !hasNew(peopleVehicleVideoArrayObj, order.peopleVehicleVideoArr));
  return isMissing ? run.refuse('请根据预付驳回原因更新照片') : true;
};

/** Applies once more for a prepayment that was refused. */
export class ReapplyTerracePayPage extends PrepaymentPage {
  protected readonly scene = '2';
  protected readonly sceneAdvance = 1;
  readonly reviewId = 'ReapplyTerracePayPage';
  /**
   * Replaces the empty list of the base class, whose `submit` puts it between the checks and
   * `positioned`.
   */
  protected readonly rules = [renewed];

  render() {
    const {scene} = this.state;
    // The empty object lets the names be taken apart before the scene has loaded; until then
    // `children` stays falsy and the frame has no sections.
    const {shipmentsEGoodInfo: order, advanceInfo: offer} = scene ?? {};
    const videoRule = offer?.peopleVehicleVideoObj;
    return this.frame({
      title: '重新预付',
      button: this.params.advanceState === '2' ? '重新申请预付' : '确认发货',
      submit: this.submit,
      children:
        scene &&
        order &&
        offer &&
        this.sections(scene, {
          head: (
            <>
              {order.advanceReason !== '' && (
                <RefusalReason reason={order.advanceReason} tips={offer.rejectOperTips} />
              )}
              <BoughtProtection order={order} />
            </>
          ),
          goods: order.deliverOutStageFlag === '1' && <ShipmentTeaveFactoryTimeView />,
          photos: videoRule?.showUploadFlag === '1' && (
            <ShipVideoView data={order.peopleVehicleVideoArr} rule={videoRule} />
          ),
          end: UserType.isCarrier() && offer.isCouponShow() && <FeeOffer offer={offer} />,
        }),
    });
  }
}

/** Why it was refused, and what to do about it. */
const RefusalReason = ({reason, tips}: {reason: string; tips: string}) => {
  // Open at first, so the reason is seen without a tap. Folding hides the reason and the tips
  // together.
  const [isOpen, setOpen] = useState(true);
  return (
    <View style={styles.reason}>
      <View style={styles.head}>
        <UIImage source="base_warning_red" style={styles.mark} />
        <Text style={styles.refused}>预付未通过原因提示</Text>
        <UITouchableOpacity hitSlop={10} style={styles.fold} onPress={() => setOpen(!isOpen)}>
          <Text style={look.link}>{isOpen ? '收起' : '展开'}</Text>
        </UITouchableOpacity>
      </View>
      {isOpen && <Text style={styles.text}>{reason}</Text>}
      {isOpen && tips !== '' && (
        <>
          <Text style={look.state}>操作提示：</Text>
          <Text style={styles.text}>{tips}</Text>
        </>
      )}
    </View>
  );
};

/** What is cheaper this time. */
const FeeOffer = ({offer}: {offer: AdvanceInfoRsp}) => {
  const {couponAmountType, couponMoney} = offer;
  // The coupon is a gift for later and not a cut of this fee, so it has its own view.
  if (couponAmountType === '5') return <CouponGift offer={offer} />;
  // For type "2" the number is a rate in tenths: 8 gives 立享8折, which is 80 percent of the price.
  // The other types give an amount, so 5 gives 立减5元. The asterisks around it below mark the part
  // that is highlighted.
  const saved = couponAmountType === '2' ? `立享${couponMoney}折` : `立减${couponMoney}元`;
  return (
    <MarkedText markStyle={styles.refused} style={styles.offer} text={`重新预付专享：限时服务费*${saved}*`} />
  );
};

const styles = StyleSheet.create({
  reason: {gap: 8, padding: 14, backgroundColor: colour.warned},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6},
  mark: {width: 16, height: 16},
  fold: {marginLeft: 'auto'},
  refused: {...look.state, color: colour.refused},
  text: {...look.text, lineHeight: 20},
  offer: {...look.text, padding: 14},
});
