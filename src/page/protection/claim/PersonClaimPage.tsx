/*
 * Builds the form of a claim for personal safety on a draft that starts with the name and phone of
 * the login. As complete is not overridden, saving sends empty fields too, and a refusal by the
 * service shows as a toast. Subclasses add title, key and request.
 */
import {Method} from '../../../core/Method';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {TimeRow} from '../../widget/form/TimeRow';
import {colour} from '../../widget/look';
import {ApplicantRows} from './ApplicantRows';
import {ClaimFormPage} from './ClaimFormPage';

/**
 * Has no fields for the name and phone of the reporter, since reported derives both from the
 * applicant.
 */
export interface PersonClaim {
  applyName: string;
  applyMobile: string;
  applyMobileBackup: string;
  occurrenceTime: string;
  occurrencePlace: string;
  reporterRelation: string;
}

/** Who files the claim also reports the accident. */
export const reported = (claim: PersonClaim) => ({
  ...claim,
  reporterName: claim.applyName,
  reporterMobile: claim.applyMobile,
});

/** The form of a claim for personal safety: a new one, or one that is corrected. What is missing the service tells. */
export abstract class PersonClaimPage extends ClaimFormPage<PersonClaim> {
  /**
   * Must be initialised before draft, which reads it.
   */
  private login = Method.getLogin();
  protected draft = new Draft<PersonClaim>(this, {
    applyName: this.login.memberName ?? '',
    applyMobile: this.login.mobile ?? '',
    applyMobileBackup: '',
    occurrenceTime: '',
    occurrencePlace: '',
    reporterRelation: '',
  });

  /**
   * The format of the time row concerns the display only: 2025-06-12 08:30 shows while 2025-06-12
   * 08:30:00 is sent.
   */
  protected rows() {
    const {draft} = this;
    return (
      <>
        <ApplicantRows
          backupPhone={draft.typed('applyMobileBackup')}
          name={draft.typed('applyName')}
          phone={draft.typed('applyMobile')}
          phoneColour={colour.text}
        />
        <TimeRow
          isPast
          label="事故时间"
          required="before"
          shownAs="YYYY-MM-DD HH:mm"
          value={draft.values.occurrenceTime}
          onChange={occurrenceTime => draft.put({occurrenceTime})}
        />
        <FormRow label="事故地点" required="before">
          <FormInput multiline {...draft.typed('occurrencePlace')} />
        </FormRow>
        <FormRow label="报案人与伤者关系" required="before">
          <FormInput {...draft.typed('reporterRelation')} />
        </FormRow>
      </>
    );
  }
}
