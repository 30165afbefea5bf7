/*
 * Takes a licence from the tap on the button to the end of its screen, in steps that share the
 * form of one run. picturesRead copies the page's values into that form, so the steps that look
 * for gaps, check or save have to come after it. A check that also stores the licence is left to
 * saved, and a mere one to checked, so the same check isn't sent twice in a run. After a save the
 * other screens are told to load the papers anew.
 */
import type {RefObject} from 'react';
import {EventBus} from '../../../core/EventBus';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {ResultData} from '../../../core/http/ResultData';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {taps} from '../../../core/usePress';
import type {FormHandle} from '../../widget/form/FormScroll';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, isUnclear, load, quiet} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import type {Run, Step} from '../../widget/page/Run';
import type {Licence, Picture, Stored} from './licence';
import {
  type CheckValues,
  type LincenseTipInfo,
  ReqLicenseInputAccuracyCheck,
  type ResLicenseInputAccuracyCheck,
} from './licenceCheck';
import {CredentialsTab, type LicenceForm} from './LicenceForm';
import {listenersOf, refreshOthers, sendPaper} from './sendPaper';
import type {StoredPapers} from './StoredPapers';

/**
 * What the steps need of a page. The tips are the back end's hints, each under the name of its
 * field followed by 'Text'.
 */
interface SavedPage extends BaseCommPage<{tips: LincenseTipInfo}> {
  licence: Licence;
  form: LicenceForm;
  scroll: RefObject<FormHandle | null>;
  askedPictures: () => Picture[];
  stored: StoredPapers<Stored>;
  body: () => CheckValues;
  arrived: (run: Run) => Promise<boolean>;
  hasSeenReadings: (tap: number) => boolean;
}

type LicenceStep = Step<CheckValues, SavedPage>;
type LicenceRun = Run<CheckValues, SavedPage>;

/**
 * Gives false, so that a step can tell the user and stop in one expression.
 */
const tell = (text: string) => {
  Method.showToast(text);
  return false;
};

/** Has to be the first step, since it asks what the user had seen when he tapped. */
export const picturesRead: LicenceStep = async run => {
  const {page, form} = run;
  // Taken before the wait below, or a reading that arrives meanwhile would count as seen.
  const tap = taps.handled();
  if (!(await page.arrived(run))) return false;
  // Fills the run's own object, which the later steps read.
  Object.assign(form, page.body());
  return page.hasSeenReadings(tap) || tell('正在识别证件，请核对后再提交');
};

/** Whether the user has seen the stored licence. If it can't be loaded, he may send most licences without that. */
export const known: LicenceStep = async ({page: {stored, licence}}) =>
  (await stored.isSeen()) || (!stored.isLoaded && !licence.needsStored);

export const complete: LicenceStep = run => {
  const {page, form} = run;
  const picture = page.askedPictures().find(({name}) => !form[name]);
  if (picture) {
    const isDigital = page.form.tab === CredentialsTab.Digital;
    const text = (isDigital && picture.missingDigital) || picture.missing;
    return picture.isToldInDialog ? run.refuse(text) : tell(text);
  }
  // A field without a text for its absence may stay empty. One that holds only spaces counts as
  // empty.
  const field = page.licence.fields?.find(({name, missing}) => missing && !form[name]?.trim());
  if (!field?.missing) return true;
  return page.scroll.current?.refuse(LanguageType.getTxt(field.label), field.missing) ?? tell(field.missing);
};

const check = async ({page, form}: LicenceRun, inputs: CheckValues) => {
  const reply = await new ReqLicenseInputAccuracyCheck(inputs).request();
  if (!reply.isSuccess()) return reply;
  // The back end may have corrected the holder's name: then that one is sent on, and shown.
  for (const name of ['idCardName', 'qualificationLicName'] as const) {
    const sent = form[name];
    const corrected = reply.data.data?.[name];
    // Skips a name that this licence doesn't have, and one that the back end left alone.
    if (sent === undefined || !corrected) continue;
    page.form.correct(name, sent, corrected);
    // The request that saves is built from this form, so it must hold the corrected name too: 张善
    // for a typed 张山.
    form[name] = corrected;
  }
  page.forceUpdate();
  return reply;
};

const tellFault = (run: LicenceRun, reply: BaseResponse<ResultData>) => {
  const {page} = run;
  const tips = (reply.data as Partial<ResLicenseInputAccuracyCheck> | undefined)?.data ?? {};
  // Without data this sets an empty object, which clears the hints of an earlier refusal.
  page.setState({tips});
  const {fields, wrongFields} = page.licence;
  const wrong = fields?.find(({name}) => tips[`${name}Text`]);
  if (!wrong) return run.refuse({msg: reply.getMsg()});
  const hint = tips[`${wrong.name}Text`]!;
  // The user may be looking at the pictures above the fields.
  page.scroll.current?.scrollTo(LanguageType.getTxt(wrong.label));
  if (wrongFields) return tell(wrongFields(hint));
  run.tellWhoIsAway(hint);
  return false;
};

const isSaving = (inputs?: CheckValues) => inputs?.isNeedSave === '1';

/** A mere check changes nothing: without an answer the user just presses again. */
export const checked: LicenceStep = async run => {
  const inputs = run.page.licence.check?.(run.form);
  if (!inputs || isSaving(inputs)) return true;
  const reply = await run.query(() => check(run, inputs));
  // No answer gives undefined and so false; a refusal is told first and stops the run as well.
  return reply?.isSuccess() === false ? tellFault(run, reply) : Boolean(reply);
};

/** By the check, or by a request of its own, or by both. */
export const saved: LicenceStep = async run => {
  const {page, form} = run;
  const {licence} = page;
  const inputs = licence.check?.(form);
  const refusal = licence.refuse?.(form);
  // Built only when called, since the check may correct a name in the form before. With a refusal
  // there is nothing to save.
  const saving = () => (refusal ? undefined : licence.save?.(form));

  let reply: BaseResponse<ResultData> | undefined;
  if (isSaving(inputs) || saving()) {
    reply = await sendPaper(run, async () => {
      if (!isSaving(inputs)) return saving()!.request();
      const first = await check(run, inputs!);
      // If the licence has no request of its own, the reply of the check stands for both.
      if (first.isSuccess()) return (await saving()?.request()) ?? first;
      // Such a licence is saved although the check refused it, but not after an unclear answer.
      // The user is still told of the check's refusal.
      if (licence.savesRefused && !isUnclear(first)) await load(undefined, saving()!, quiet);
      return first;
    });
    // The user has been told already.
    if (!reply) return false;
    if (!reply.isSuccess()) {
      if (licence.savesRefused) refreshOthers(page);
      return tellFault(run, reply);
    }
  }
  if (refusal) {
    // The check has stored it all the same.
    refreshOthers(page);
    return run.refuse(refusal);
  }
  // The next screen takes over, so this one isn't finished here.
  if (licence.next) return run.go(licence.next);
  if (licence.event) EventBus.getInstance().fireEvent(licence.event, {});
  if (licence.leavesAll && isShown(page)) RouterUtils.skipPopToPop();
  // When all screens have been left above, going back once more would leave one too many.
  finish(page, {say: licence.done ?? reply?.getMsg(), back: !licence.leavesAll, ...listenersOf(page)});
  return true;
};
