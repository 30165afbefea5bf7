import {StyleSheet, Text, View} from 'react-native';
import {copyText} from '../../../core/device/clipboard';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {BottomButton} from '../../widget/BottomButton';
import {FormOptions, FormRow} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {colour, look} from '../../widget/look';
import {leave} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {UILabel} from '../../widget/UILabel';
import {callParty} from '../call/callParty';
import type {EBreachUserName} from '../EBreachUserName';
import {mayCancel} from '../mayCancel';
import {beforeSubmitBreach, submitBreach, weakCheckBeforeSubmitBreach} from './applyRequests';
import type {BreachForm} from './BreachForm';
import {type ApplyStep, BreachFormPage, PAGE_ID} from './BreachFormPage';
import type {ChosenReason} from './ChooseReasonModal';
import {asksRefund, isValidNumber, isWithinThirtyMinutes, submittedMoney} from './fee';
import {Payment} from './Payment';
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

/** The terms may have changed since the form was opened. */
const termsHold: ApplyStep<BreachStart> = async run => {
  const {page, form} = run;
  const {withinThirtyMinutes = 0, exemptionNum = 0} = form.config;
  const request = weakCheckBeforeSubmitBreach({
    breachUserId: Method.getLogin().userId ?? '',
    orderId: page.orderId,
    withinThirtyMinutes,
    exemptionNum,
  });
  const check = await run.load(request, {refused: 'toast'});
  if (!check) return false;
  const objection =
    check.exemptionFlag === '0'
      ? check.exemptionExceptionContent
      : check.withinThirtyMinute === '0' && check.withinThirtyMinutesExceptionContent;
  if (objection === false) return true;
  if (await run.ask({msg: objection, ok: '知道了'})) leave(page);
  return false;
};

/** What the cancellation costs, in words. */
const consequence = (config: EBreachUserName, form: BreachForm) => {
  const exemptions = amount(config.exemptionNum);
  const money = submittedMoney(config, form);
  if (!isWithinThirtyMinutes(config)) {
    return `本次取消将扣除您${money}元违约金，取消运单需要货主确认，建议您主动联系货主沟通一致，请确认是否发起。`;
  }
  return exemptions > 0
    ? `请尽快联系货主告知运单取消。本次违约申请时间在30分钟内，您当前剩余${exemptions}次免责取消运单机会，本次将扣除您一次信用免责次数，成交30分钟内发起将直接取消，请确认是否发起。`
    : `请尽快联系货主告知运单取消。本次将扣除您${money}元违约金，成交30分钟内发起将直接取消，请确认是否发起。`;
};

const confirmed: ApplyStep<BreachStart> = run => {
  const {page, form} = run;
  const callInstead = () => {
    page.onDialogLeftClick();
    page.onContact();
  };
  return run.ask({
    views: (
      <View style={styles.question}>
        <Text style={styles.tip}>{consequence(form.config, form.form)}</Text>
        <Text accessibilityRole="link" style={look.link} onPress={callInstead}>
          联系货主
        </Text>
      </View>
    ),
    cancel: '取消',
    ok: '确认',
  });
};

const sent: ApplyStep<BreachStart> = async run => {
  const {page, form: application} = run;
  const {config, form, fileIds} = application;
  const {userId, userName, userType} = Method.getLogin();
  const request = submitBreach({
    ...config,
    ...form,
    orderId: page.orderId,
    breachUserId: userId,
    breachUserName: userName,
    breachUserType: userType,
    breachType: '2',
    breachMoney: submittedMoney(config, form),
    fileIds,
    isStop: '1',
    canRefundFlag: config.person?.canRefundFlag,
    cancelPersonalInsuranceFlag: form.cancelPersonalInsuranceFlag ?? '0',
  });
  const done = await run.submit(request, {
    refused: reply => page._showMsgDialog(reply.getMsg() || '提交失败'),
  });
  if (done) finish(page, {say: '提交成功'});
  return Boolean(done);
};

/** A carrier whom the platform chose gives the order back before he has loaded. */
export class BreachStart extends BreachFormPage {
  readonly orderId = this.getParams<OrderParams>().orderId ?? '';

  protected askConfig() {
    return beforeSubmitBreach({orderId: this.orderId});
  }

  protected begin({breachMoney}: EBreachUserName) {
    return {breachMoney};
  }

  protected reasonGroups({typeOwner}: EBreachUserName) {
    return [{side: '2', reasons: typeOwner}];
  }

  protected takeReason({reason}: ChosenReason) {
    this.draft.put({breachTypeId: reason.id, breachTypeName: reason.value});
  }

  protected checkForm(form: BreachForm, config: EBreachUserName) {
    if (!form.breachTypeId) return this.form.current?.refuse('申请原因', '请选择申请原因');
    if (asksRefund(config) && !form.cancelPersonalInsuranceFlag) {
      return this.form.current?.refuse('责任方赔偿金额', '请选择人身安全保障是否退保!');
    }
    if (form.consensusFlag !== '1' && !isValidNumber(form.breachMoney)) {
      return this.form.current?.refuse('赔偿对方违约金', '赔偿违约金输入有误，请重新输入');
    }
    return true;
  }

  protected steps({consensusFlag}: BreachForm) {
    const checks = consensusFlag === '1' ? [] : [termsHold, confirmed];
    return [...checks, mayCancel(this.orderId, 'host'), sent];
  }

  onContact = () => {
    const {person} = this.state.config ?? {};
    void callParty(this, {orderId: this.orderId, consultType: 2, consultMobile: person?.breachUserMobile});
  };

  private copyNumber = () => {
    copyText(this.orderId);
    this._showToast('复制成功');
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
            <Text accessibilityRole="link" style={look.link} onPress={this.copyNumber}>
              复制
            </Text>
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
            <FormRow label="双方协商一致减免违约金">
              <FormOptions
                chosenIcon="radio_true"
                options={[
                  {label: '使用', value: '1'},
                  {label: '不使用', value: '0'},
                ]}
                otherIcon="radio_false"
                selected={form.consensusFlag}
                onChange={consensusFlag => this.draft.put({consensusFlag})}
              />
            </FormRow>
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
  question: {gap: 10, paddingHorizontal: 15, paddingBottom: 15},
});
