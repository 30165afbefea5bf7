import {useEffect, useRef, useState} from 'react';
import {Method} from '../../../core/Method';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import type {PickRun} from '../check/Pick';
import {usePickCheck, useChoice, useForm, useHeld} from '../form/FormContext';
import {payeeIdOf, untilDrawn} from '../form/PickForm';
import {useCharge} from '../money/useCharge';
import {chooseByRebate, remindOfShare, shareAccepted} from './saveShare';
import {isComplete, shareFields, shareText} from './shareFields';
import {isTakenIn} from './shareOffer';
import {type EnergyTermsOptions, useEnergyTerms} from './useEnergyTerms';
import {type EditedShare, useShare} from './useShare';

/** How the user came to take the share, for the back end. */
const takenBy = ({state, takenAtPress}: EditedShare) => {
  if (takenAtPress) return takenAtPress === 'reminded' ? '2' : '1';
  return state === 'taken' ? '1' : '';
};

/** The energy share on a pick or bid form: the terms of the order, what the user takes of them, and its part in the press. */
export const useFormShare = (options: EnergyTermsOptions) => {
  const form = useForm();
  const terms = useEnergyTerms(options);
  const {info, card, hasMotor, canTake, isAskedLater, isInTrial} = terms;

  const {share, lastEdit, change} = useShare(info, terms.offer, useChoice('payee', payeeIdOf));
  useHeld(lastEdit, 'energy');
  const isAskedAtPress = isInTrial && !isAskedLater && !hasMotor && share?.takenAtPress !== 'trial';
  const isTaken = Boolean(card) || (canTake && !isAskedAtPress && isTakenIn(share));
  const part = card ?? share;
  /** What the row tells of a share that the user takes. */
  const told = isTaken && part ? `${part.kind} ${shareText(part)}` : undefined;
  useCharge('energy', told);

  const [missingShare, setMissing] = useState<string>();
  const isConfirmed = useRef(false);

  useEffect(() => {
    form.take(EAgreementType.OIL, isTaken && !isAskedLater);
  }, [form, isAskedLater, isTaken]);

  /**
   * The user confirms once on each form that he takes oil or gas. Any share that came after his tap is named to him, and he
   * may decline it.
   */
  const confirmed = async (run: PickRun, isSeen = true) => {
    if (isSeen && (hasMotor || isConfirmed.current)) return true;
    const unseen = !isSeen && part && shareText(part);
    const question = hasMotor
      ? '此运单部分运费将以电 / 新能源金额结算，请确认。'
      : '此运单部分运费将以油品 / 气品金额结算，无法撤回，请确认。';
    const isAgreed = await run.ask({
      msg: unseen ? question.replace('运费', `运费（${unseen}）`) : question,
      ok: '我知道了',
      cancel: isSeen ? undefined : '取消',
      canBack: false,
    });
    isConfirmed.current ||= isAgreed && !hasMotor;
    return isAgreed;
  };

  usePickCheck('energy', async (pick, run) => {
    const isDrawn = await terms.complete(run, isTaken);
    if (isDrawn === undefined) return false;
    if (!isDrawn) {
      // The section goes by what it shows, so it is asked once more.
      await untilDrawn();
      return run.go([form.sections.checked('energy')]);
    }
    const isSeen = told === run.form.charges.energy;
    // Since his tap the user has lost a share that he took himself. One that the order brought may go: he gets money instead.
    if (!isSeen && !isTaken && lastEdit.state === 'taken') {
      return run.refuse(`优惠加${hasMotor ? '电/新能源' : '油/气'}信息已更新，请确认后重新提交`);
    }
    pick.oilStatus = form.choices.now.config?.oilStatus;
    pick.clearOil();
    if (card) {
      pick.clearOilData();
      Object.assign(pick, card.fields, {
        haveSupportSdOilCard: !isInTrial && Boolean(info?.haveSupportSdOilCard()),
        businessPromotionOilType: info?.businessPromotionOilType,
      });
      return confirmed(run, isSeen);
    }
    if (!info || !share || !canTake || isAskedAtPress) return true;
    if (!isTaken) {
      if (info.force()) Method.showToast(`请选择使用${share.kind === 'gas' ? '气' : '油'}卡`);
      return !info.force();
    }
    if (!info.force() && !isComplete(share)) {
      setMissing(JSON.stringify(share));
      return false;
    }
    Object.assign(pick, shareFields(info, share), {
      haveSupportSdOilCard: true,
      selectOilType: info.force() ? undefined : takenBy(share),
    });
    return confirmed(run, isSeen);
  });

  usePickCheck('energySave', async (pick, run) => {
    if (hasMotor || !info || !share || !canTake) return true;
    if (isTaken) return shareAccepted(run);
    const ratio = await (isAskedAtPress ? chooseByRebate(run) : remindOfShare(run, share.kind));
    if (ratio === undefined) return false;
    // The user would earn nothing by a share. The back end knows whether the order can go without one.
    if (ratio === null) return shareAccepted(run, shareFields(info, {...share, ratio: '', amount: ''}));
    if (!ratio) return true;
    const taken: EditedShare = {
      ...share,
      state: 'taken',
      mode: 'ratio',
      ratio,
      takenAtPress: isAskedAtPress ? 'trial' : 'reminded',
    };
    const fields = {haveSupportSdOilCard: true, selectOilType: takenBy(taken)};
    Object.assign(pick, shareFields(info, taken), fields);
    change(taken);
    // From now on the form shows the share with its agreements, which are checked at the end.
    await untilDrawn();
    form.sections.holdAnew(run, 'energy');
    // In the trial the user has just confirmed the share.
    isConfirmed.current ||= isAskedAtPress;
    return (await shareAccepted(run)) && (await confirmed(run)) && run.go([form.checked(['agreements'])]);
  });

  const isMissing = missingShare === JSON.stringify(share);
  return {terms, share, change, isTaken, isAskedAtPress, isMissing};
};
