import {createRef, type RefObject} from 'react';
import {findPosition} from '../../../core/host/location';
import type {HostPosition} from '../../../core/host/OpenNativeModule';
import {BottomButton} from '../../widget/BottomButton';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame, type PageFrameProps} from '../../widget/page/PageFrame';
import type {Step} from '../../widget/page/Run';
import {BlueTitle} from './BlueTitle';

/** Where the phone is as long as a form is open. Without a position both stay absent. */
export class Position {
  longitude?: string;
  latitude?: string;

  /** Ends with the first answer, with or without a position. */
  follow = () => findPosition(this.take);

  private take = (position: HostPosition | null) => {
    if (!position) return;
    this.longitude = position.longitude;
    this.latitude = position.latitude;
  };
}

/** A part of a form, as its screen sees it through a ref. */
export interface FormSection<Form> {
  /** Writes its values into the form. Otherwise it has told what is wrong, and answers false or at which place. */
  check(form: Form): boolean | string;
}

/** For a section that consists of others. The first that is wrong ends it. */
export const checkAll = <Form,>(form: Form, ...sections: RefObject<FormSection<Form> | null>[]) => {
  for (const {current} of sections) {
    // One that the order does without has nothing to say.
    const outcome = current?.check(form) ?? true;
    if (outcome !== true) return outcome;
  }
  return true;
};

export type Checked<Form> = [place: string, section: RefObject<FormSection<Form> | null>];

interface FormFrame extends Pick<PageFrameProps, 'onBack' | 'pageId' | 'pageParams' | 'children'> {
  title: string;
  /** The plain title bar. */
  plain?: boolean;
  /** What sends the form. Without it there is nothing to send. */
  button?: string;
  submit?: () => void;
  /** Once these are changed, it asks before it is left. */
  photos?: RefObject<{isChanged: () => boolean} | null>;
}

/**
 * The base of the forms for shipments and receipts. Such a screen loads the order, shows its sections, and sends them in
 * the steps of a run:
 *
 *   submit = () => Run.start(this, `ship ${orderId}`, [located, this.checked(['goods', this.goods], …), send], new ShipmentUI());
 */
export abstract class FormPage<State extends object = object> extends BaseCommPage<State> {
  readonly form = createRef<FormHandle>();
  readonly position = new Position();
  protected leaveQuestion = '确认发货未完成，您确认要离开？';

  protected mayLeave = () => this.ask({msg: this.leaveQuestion, cancel: '取消'});

  /** Has the sections write into the form, in this order. The first that is wrong is shown to the user. */
  checked<Form>(...sections: Checked<Form>[]): Step<Form> {
    return ({form}) => {
      for (const [place, section] of sections) {
        const outcome = checkAll(form, section);
        if (outcome !== true) {
          this.form.current?.scrollTo(outcome || place);
          return false;
        }
      }
      return true;
    };
  }

  private leaveWithout = async ({current}: NonNullable<FormFrame['photos']>) => {
    if (!current?.isChanged() || (await this.mayLeave())) this._goBack();
  };

  frame({title, plain = false, button, submit, photos, children, ...frame}: FormFrame) {
    const onBack = frame.onBack ?? (photos && (() => void this.leaveWithout(photos)));
    return (
      <PageFrame
        bottom={button && <BottomButton text={button} onPress={submit} />}
        head={plain ? undefined : <BlueTitle title={title} onBack={onBack} />}
        page={this}
        title={title}
        {...frame}
        onBack={onBack}
      >
        <FormScroll ref={this.form}>{children}</FormScroll>
      </PageFrame>
    );
  }
}
