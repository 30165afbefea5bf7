import {createRef, type ReactNode} from 'react';
import {EventBus} from '../../../core/EventBus';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import type {ResultData} from '../../../core/http/ResultData';
import {ButtonRow} from '../../widget/Card';
import type {Draft} from '../../widget/form/Draft';
import {stillComplete} from '../../widget/form/firstSteps';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {quiet} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import {CLAIMS_CHANGED} from '../claims';
import type {StoredClaim} from './StoredClaim';

/** A form that files a claim or changes one. */
export abstract class ClaimFormPage<
  Claim extends object,
  State extends object = object,
> extends BaseCommPage<State> {
  protected abstract draft: Draft<Claim>;
  protected form = createRef<FormHandle>();
  protected abstract title: string;
  protected saveText = '保存';
  /** What must not be sent twice. */
  protected abstract key: string;
  protected abstract request(claim: Claim): {request: () => Promise<BaseResponse<ResultData>>};
  protected abstract rows(): ReactNode;
  /** The claim that is corrected. There is no form before it is loaded. */
  protected stored?: StoredClaim;

  componentDidMount() {
    super.componentDidMount();
    void this.stored?.load();
  }

  /** Photos may still arrive after the press. */
  entered(): object {
    return {...this.draft.values, imageList: undefined};
  }

  /** Asks for what is missing, unless the service does. */
  protected complete(_run: Run<Claim>): boolean | Promise<boolean> {
    return true;
  }

  private save = async () => {
    const {stored} = this;
    // Otherwise an empty claim would be written over the stored one.
    if (stored && !stored.isLoaded) return stored.load();
    const complete = stillComplete<Claim, BaseCommPage>(run => this.complete(run));
    return void Run.start(this as BaseCommPage, this.key, [complete, this.sent], {...this.draft.values});
  };

  private sent: Step<Claim> = async run => {
    const done = await run.submit(() => this.request(run.form).request(), {
      refused: 'toast',
      done: '提交成功',
      onSent: () => EventBus.getInstance().fireEvent(CLAIMS_CHANGED, {}),
    });
    if (done) finish(this, {say: done.resultMsg});
    // Somebody may have taken it meanwhile.
    else void this.stored?.look(quiet);
    return Boolean(done);
  };

  render() {
    const isLoaded = this.stored?.isLoaded !== false;
    return (
      <PageFrame
        bottom={
          <ButtonRow
            actions={[
              {text: '取消', outlined: true, onPress: () => this._goBack()},
              {action: isLoaded ? 'send' : 'load', text: this.saveText, onPress: this.save},
            ]}
          />
        }
        page={this}
        title={this.title}
      >
        <FormScroll ref={this.form}>{isLoaded && this.rows()}</FormScroll>
      </PageFrame>
    );
  }
}
