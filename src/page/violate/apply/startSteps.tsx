/*
 * Checks, confirms and sends the cancellation that a carrier starts himself. The terms are
 * compared with the service first, then the user is told what it will cost him, and then the
 * application goes out. The steps share the run's form and page, and the amount in the question
 * and in the request comes from the same `submittedMoney`, so the two agree as long as the form
 * doesn't change in between.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {amount} from '../../../core/utils/NumUtil';
import {REFUSED} from '../../../core/words';
import {look} from '../../widget/look';
import {finish} from '../../widget/page/finish';
import type {EBreachUserName} from '../EBreachUserName';
import {submitBreach, weakCheckBeforeSubmitBreach} from './applyRequests';
import type {BreachForm} from './BreachForm';
import type {ApplyStep, BreachFormPage} from './BreachFormPage';
import {isWithinThirtyMinutes, submittedMoney} from './fee';

/** The terms may have changed since the form was opened. */
export const termsHold: ApplyStep = async run => {
  const {page, form} = run;
  // Sends the terms as the form was opened with them, so that the service can compare them with
  // what holds now.
  const request = weakCheckBeforeSubmitBreach({
    breachUserId: Method.getLogin().userId ?? '',
    orderId: page.orderId,
    withinThirtyMinutes: form.config.withinThirtyMinutes ?? 0,
    exemptionNum: form.config.exemptionNum ?? 0,
  });
  const check = await run.load(request, {refused: 'toast'});
  if (!check) return false;
  // The result is false just when there is no objection. An `exemptionFlag` of '0' without a text
  // gives undefined, which still counts as one and is shown as `REFUSED`.
  const objection =
    check.exemptionFlag === '0'
      ? check.exemptionExceptionContent
      : check.withinThirtyMinute === '0' && check.withinThirtyMinutesExceptionContent;
  if (objection === false) return true;
  // The page closes on 知道了 alone, but the submission ends either way, because its terms no longer
  // hold.
  if (await run.ask({msg: objection || REFUSED, ok: '知道了'})) page._goBack();
  return false;
};

/** What the cancellation costs, in words. */
const consequence = (config: EBreachUserName, form: BreachForm) => {
  const exemptions = amount(config.exemptionNum);
  const money = submittedMoney(config, form);
  // Exemptions count within the thirty minutes and not after: with 3 left, a late cancellation
  // still names the money.
  if (!isWithinThirtyMinutes(config)) {
    return `本次取消将扣除您${money}元违约金，取消运单需要货主确认，建议您主动联系货主沟通一致，请确认是否发起。`;
  }
  // With 2 exemptions and a fee of 200, the text speaks of using up one of the 2 and names no sum,
  // though `applied` still sends the 200.
  return exemptions > 0
    ? `请尽快联系货主告知运单取消。本次违约申请时间在30分钟内，您当前剩余${exemptions}次免责取消运单机会，本次将扣除您一次信用免责次数，成交30分钟内发起将直接取消，请确认是否发起。`
    : `请尽快联系货主告知运单取消。本次将扣除您${money}元违约金，成交30分钟内发起将直接取消，请确认是否发起。`;
};

/** Calls the shipper. */
interface CallingPage extends BreachFormPage {
  onContact: () => void;
}

export const confirmed: ApplyStep<CallingPage> = run => {
  const {page, form} = run;
  // The dialog's left button is run first, then the call.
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

export const applied: ApplyStep = async run => {
  const {page, form: application} = run;
  const {config, form} = application;
  const {userId, userName, userType} = Method.getLogin();
  // The photos' ids are read when `run.submit` calls this, not when the step begins. Later keys
  // win: `submittedMoney` replaces the amount spread in from the form, so an agreed cancellation
  // sends 0 even if 200 was entered.
  const request = () =>
    submitBreach({
      ...config,
      ...form,
      orderId: page.orderId,
      breachUserId: userId,
      breachUserName: userName,
      breachUserType: userType,
      breachType: '2',
      breachMoney: submittedMoney(config, form),
      fileIds: application.fileIds,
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

const styles = StyleSheet.create({
  question: {gap: 10},
  tip: {...look.text, lineHeight: 20},
});
