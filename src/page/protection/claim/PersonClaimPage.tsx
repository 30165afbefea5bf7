import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {ResultData} from '../../../core/http/ResultData';
import {Method} from '../../../core/Method';
import {ButtonRow} from '../../widget/Card';
import {Draft} from '../../widget/form/Draft';
import {FormInput, FormRow} from '../../widget/form/FormRow';
import {FormScroll} from '../../widget/form/FormScroll';
import {TimeRow} from '../../widget/form/TimeRow';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import type {Exchange} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {ApplicantRows} from './ApplicantRows';
import {sendClaim} from './sendClaim';

/** The form of a claim for personal safety: a new one, or one that is corrected. What is missing the service tells. */
export abstract class PersonClaimPage<State extends object = object> extends BaseCommPage<State> {
  private login = Method.getLogin();
  protected draft = new Draft(this, {
    applyName: this.login.memberName ?? '',
    applyMobile: this.login.mobile ?? '',
    applyMobileBackup: '',
    occurrenceTime: '',
    occurrencePlace: '',
    reporterRelation: '',
  });

  protected abstract title: string;
  protected abstract saveText: string;
  /** What must not be sent twice. */
  protected abstract key: string;
  protected abstract claim(): Exchange<BaseResponse<ResultData>>;
  /** False while there is no form yet. */
  protected isReady = () => true;

  protected save = async () => {
    await sendClaim(this, this.key, this.claim());
  };

  /** Who files the claim also reports the accident. */
  protected entered() {
    const {values} = this.draft;
    return {...values, reporterName: values.applyName, reporterMobile: values.applyMobile};
  }

  render() {
    const {draft} = this;
    return (
      <PageFrame
        bottom={
          <ButtonRow
            actions={[
              {text: '取消', outlined: true, onPress: () => this._goBack()},
              {text: this.saveText, onPress: this.save},
            ]}
          />
        }
        page={this}
        title={this.title}
      >
        <FormScroll>
          {this.isReady() && (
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
          )}
        </FormScroll>
      </PageFrame>
    );
  }
}
