/*
 * Draws one filed claim and offers the actions that its state still allows. State and product pick
 * the badge and the screens from lookup tables, and the service's flags add further buttons. The
 * screens are opened with the claim as their item. The card keeps no state of its own: after a
 * cancellation it fires CLAIMS_CHANGED and relies on the list to bring the claim anew.
 */
import {StyleSheet, View} from 'react-native';
import {EventBus} from '../../../core/EventBus';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {CardActions} from '../../widget/Card';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {submit} from '../../widget/page/Run';
import {UIImage} from '../../widget/picture/UIImage';
import {Section} from '../../widget/Section';
import {
  CANCELLED,
  CARGO,
  claimKey,
  CLAIMS_CHANGED,
  FREIGHT,
  HANDLED,
  HANDLING,
  PENDING,
  productNames,
  SAFETY,
} from '../claims';
import {ReqCancelApply, type RspQueryApplyListParams} from './claimLists';
import {confirmAmount} from './confirmAmount';
import {ServiceRow} from './ServiceRow';

const goodsScreens = {progress: 'ApplyProgressGoodPage', correction: 'ApplyEditGoodInsurancePage'} as const;
const screens = {
  [CARGO]: goodsScreens,
  [SAFETY]: {progress: 'ApplyProgressPersonPage', correction: 'ApplyEditPersonInsurancePage'},
  [FREIGHT]: goodsScreens,
} as const;

const badges: Partial<Record<string, [says: string, picture: string]>> = {
  [PENDING]: ['待处理', 'apply_protection_to_handle'],
  [HANDLING]: ['处理中', 'apply_protection_handling'],
  [HANDLED]: ['已处理', 'apply_protection_handled'],
  [CANCELLED]: ['已取消', 'apply_protection_cancel'],
};
/**
 * Stands apart from the badges because it depends on the product as well as on the state.
 */
const reported = ['已报案', 'apply_protection_reported'] as const;

const askToCancel = (page: BaseCommPage, claim: RspQueryApplyListParams) =>
  Method.showDialog({
    title: '取消申请',
    message: '取消后，您的保障申请将失效',
    cancelText: '放弃操作',
    // Runs only once the user has agreed. The event waits for the answer to the cancellation, as
    // lists loaded earlier could still show the old state.
    okAction: async () => {
      const {id, policyProductType: productType} = claim;
      const cancellation = new ReqCancelApply({id, productType});
      await submit(page, claimKey(id), cancellation, {refused: 'host', row: claim});
      // After a refusal, too: somebody may have taken the claim meanwhile.
      EventBus.getInstance().fireEvent(CLAIMS_CHANGED, {});
    },
  });

/** A claim that was filed, and what can still be done with it. */
export const ClaimCard = ({claim, page}: {claim: RspQueryApplyListParams; page: BaseCommPage}) => {
  const {policyProductType: product, state} = claim;
  // State "2" with product "2" shows as reported, while state "2" with product "1" shows as being
  // handled. A state without a badge falls back to the empty array, which leaves both names
  // undefined, and no picture is drawn.
  const [says, picture] = (state === HANDLING && product === SAFETY ? reported : badges[state]) ?? [];
  const isPending = state === PENDING;
  // With the supply flag "1", states "1" and "2" get the button; "3" and "4" do not, whatever the
  // flag says.
  const mayAdd = claim.carrierSupplyState === '1' && (isPending || state === HANDLING);

  const open = (screen: 'progress' | 'correction') => {
    // The cast only satisfies the compiler: product is whatever text the service sent, so the
    // lookup can miss, and the press then does nothing.
    const found = screens[product as keyof typeof screens];
    if (found) openPage(found[screen], {item: claim});
  };
  return (
    <Section
      rows={[
        {
          label: '运单号',
          value1: claim.orderId,
          uniqueComponent: picture && (
            <UIImage accessibilityLabel={says} source={picture} style={styles.badge} />
          ),
        },
        (product === CARGO || product === FREIGHT) && {label: '货物名称', value1: claim.cargoName},
        {label: '货主名称', value1: claim.consignorName},
      ]}
    >
      {productNames[product] && (
        <View style={styles.service}>
          <ServiceRow {...claim} product={product} />
        </View>
      )}
      <CardActions
        actions={[
          claim.showConfirmBtnFlag === '1' && {
            text: '理赔金额确认',
            outlined: true,
            onPress: () => void confirmAmount(page, claim),
          },
          isPending && {text: '修改', outlined: true, onPress: () => open('correction')},
          isPending && {text: '取消', outlined: true, onPress: () => askToCancel(page, claim)},
          mayAdd && {
            text: '补充资料',
            outlined: true,
            onPress: () => openPage('ApplySupplementDataPage', {item: claim}),
          },
          {text: '查看详情', onPress: () => open('progress')},
        ]}
      />
    </Section>
  );
};

const styles = StyleSheet.create({badge: {width: 40, height: 18}, service: {paddingHorizontal: 14}});
