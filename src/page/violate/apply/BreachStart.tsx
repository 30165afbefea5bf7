/*
 * Draws the cancellation form on which the carrier himself is fixed as the liable side, and fills
 * in the methods that BreachFormPage leaves to its pages. The config from beforeSubmitBreach
 * supplies the first breachMoney, the reasons and the fee. Choices then go into this.draft, and
 * render, checkForm and steps work from the values kept there. The fee shown and the fee checked
 * both come from cancellationFee, so what the user reads is also what is tested.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {BottomButton} from '../../widget/BottomButton';
import {CopyLink} from '../../widget/CopyLink';
import {FormOptions, FormRow} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {colour, look} from '../../widget/look';
import {PageFrame} from '../../widget/page/PageFrame';
import {UILabel} from '../../widget/UILabel';
import {callParty} from '../call/callParty';
import type {EBreachUserName} from '../EBreachUserName';
import {mayCancel} from '../mayCancel';
import {refuseWithoutRefund} from '../RefundRow';
import {beforeSubmitBreach} from './applyRequests';
import type {BreachForm} from './BreachForm';
import {BreachFormPage, PAGE_ID} from './BreachFormPage';
import type {ChosenReason} from './ChooseReasonModal';
import {AgreeReduceBreachFeeTogether} from './AgreeReduceBreachFeeTogether';
import {cancellationFee, isValidNumber, mayRefund} from './fee';
import {Payment} from './Payment';
import {confirmed, applied, termsHold} from './startSteps';
import {LiableSide} from './WhoseDuty';

interface OrderParams {
  orderId?: string;
  sourceId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BreachStart: OrderParams;
  }
}

/** A carrier whom the platform chose gives the order back before he has loaded. */
export class BreachStart extends BreachFormPage {
  readonly orderId = this.getParams<OrderParams>().orderId ?? '';

  protected askConfig() {
    return beforeSubmitBreach({orderId: this.orderId});
  }

  /**
   * Only the fee is taken from the config. Choosing a reason leaves it alone here, because
   * takeReason writes nothing but the reason's id and name.
   */
  protected begin({breachMoney}: EBreachUserName) {
    return {breachMoney};
  }

  /**
   * With a single group there is nothing to tell apart, so it carries no title and the sheet shows
   * no heading. For the same reason takeReason can ignore the side.
   */
  protected reasonGroups({typeOwner}: EBreachUserName) {
    return [{side: '2', reasons: typeOwner}];
  }

  protected takeReason({reason}: ChosenReason) {
    this.draft.put({breachTypeId: reason.id, breachTypeName: reason.value});
  }

  /**
   * The first check that fails ends the method, so the user gets one message at a time, and only a
   * form that passes them all yields true.
   */
  protected checkForm(form: BreachForm, config: EBreachUserName) {
    if (!form.breachTypeId) return this.form.current?.refuse('申请原因', '请选择申请原因');
    // An unanswered choice is undefined or '' and is refused. Both answers, '0' and '1', are
    // non-empty strings and pass, so '0' must not become a number.
    if (mayRefund(config) && !form.cancelPersonalInsuranceFlag) {
      return refuseWithoutRefund(this.form.current);
    }
    if (!isValidNumber(cancellationFee(config, form).shown)) {
      return this.form.current?.refuse('赔偿对方违约金', '赔偿违约金输入有误，请重新输入');
    }
    return true;
  }

  protected steps({consensusFlag}: BreachForm) {
    // Consent to a reduced fee ('1') drops termsHold and confirmed from the list. With any other
    // value, undefined included, they stay in front of mayCancel and applied.
    const checks = consensusFlag === '1' ? [] : [termsHold, confirmed];
    return [...checks, mayCancel(this.orderId, 'host'), applied];
  }

  onContact = () => {
    // The link can be tapped before the config has arrived. The number is then undefined, while
    // the order's id is still passed on.
    const {person} = this.state.config ?? {};
    void callParty(this, {orderId: this.orderId, consultType: 2, consultMobile: person?.breachUserMobile});
  };

  render() {
    const {config} = this.state;
    const {values: form} = this.draft;
    const {memberName, userName} = Method.getLogin();
    return (
      <PageFrame
        bottom={<BottomButton text="确认提交" onPress={this.submit} />}
        page={this}
        pageId={PAGE_ID}
        title="发起申请"
      >
        <FormScroll ref={this.form}>
          <FormRow label="运单号：">
            <Text style={styles.number}>{this.orderId}</Text>
            <CopyLink text={this.orderId} />
          </FormRow>
          <View style={styles.section}>
            <UILabel title="责任方" />
            <LiableSide />
            <Text style={styles.tip}>
              如运单取消为货主责任，请联系货主发起取消，或打开在线客服申请平台介入{' '}
              <Text accessibilityRole="link" style={look.link} onPress={this.onContact}>
                联系货主
              </Text>
            </Text>
            <Text style={look.name}>{memberName || userName}</Text>
          </View>
          <FormRow label="申请类型" required="before">
            <FormOptions options={[{label: '取消运单', value: '1'}]} selected="1" />
          </FormRow>
          {this.reasonRow()}
          {config && amount(config.exemptionNum) === 0 && (
            <AgreeReduceBreachFeeTogether
              chosen={form.consensusFlag}
              onChoose={consensusFlag => this.draft.put({consensusFlag})}
            />
          )}
          {config && (
            <Payment
              config={config}
              form={form}
              onRefund={flag => this.draft.put({cancelPersonalInsuranceFlag: flag})}
            />
          )}
          {this.proofs('请输入违约说明')}
        </FormScroll>
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  number: {...look.text, flex: 1, marginRight: 10, fontSize: 16, textAlign: 'right'},
  section: {gap: 10, paddingHorizontal: 14, paddingBottom: 14, backgroundColor: colour.card},
  tip: {...look.text, lineHeight: 20},
});
