import {createRef} from 'react';
import {findPosition} from '../../../core/host/location';
import type {HostPosition} from '../../../core/host/OpenNativeModule';
import {Method} from '../../../core/Method';
import {BottomButton} from '../../widget/BottomButton';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {FormSections, FormSectionsContext} from '../../widget/form/FormSections';
import {Empty} from '../../widget/list/Empty';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {BlueTitle} from '../../widget/page/BlueTitle';
import {PageFrame, type PageFrameProps} from '../../widget/page/PageFrame';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/** Where the phone is as long as a form is open. Without a position both stay absent. */
class Position {
  longitude?: string;
  latitude?: string;
  private search?: ReturnType<typeof findPosition>;

  /** Ends with the first answer, with or without a position. */
  follow = () => findPosition(this.take);

  /** For a press. A further one joins the search: begun anew each time, it would never end where the phone finds nothing. */
  find = () =>
    (this.search ??= this.follow().finally(() => {
      this.search = undefined;
    }));

  private take = (position: HostPosition | null) => {
    if (!position) return;
    this.longitude = position.longitude;
    this.latitude = position.latitude;
  };
}

interface FormFrame extends Pick<PageFrameProps, 'head' | 'onBack' | 'pageId' | 'pageParams' | 'children'> {
  title: string;
  /** The plain title bar. */
  plain?: boolean;
  /** What sends the form. Without it there is nothing to send. */
  button?: string;
  submit?: () => void;
}

/**
 * The base of the forms for shipments and receipts. Such a screen opens with the order, shows its sections, and sends them
 * in the steps of a run:
 *
 *   submit = () => Run.start(this, `ship ${orderId}`, [located, this.checked(), send], new ShipmentUI());
 */
export abstract class FormPage<State extends object = object> extends BaseCommPage<State> {
  readonly form = createRef<FormHandle>();
  readonly position = new Position();
  private readonly registry = new FormSections(this.form);
  /** The last attempt to load what the form shows. */
  private opening?: 'under way' | 'over';

  protected checked = this.registry.checked;

  componentDidMount() {
    super.componentDidMount();
    void this.load();
  }

  /** Loads what the form shows. */
  protected abstract open(): Promise<unknown>;

  private load = async () => {
    // The form may have come since the tap.
    if (!this.registry.isEmpty()) return undefined;
    if (this.opening === 'under way') return Method.showToast('加载中，请稍候');
    this.opening = 'under way';
    await this.open().finally(() => {
      this.opening = 'over';
      this.forceUpdate();
    });
  };

  /** Without `children` there is nothing to send yet: a press loads it again. */
  frame({title, plain = false, button, submit, children, ...frame}: FormFrame) {
    // A user who taps until the form appears must not send it unread.
    const press = children ? {action: 'send', onPress: submit} : {action: 'load', onPress: this.load};
    return (
      <PageFrame
        bottom={button && <BottomButton text={button} {...press} />}
        head={plain ? undefined : <BlueTitle clickBack={frame.onBack} isShowCustomer={false} title={title} />}
        page={this}
        title={title}
        {...frame}
      >
        <FormSectionsContext value={this.registry}>
          <FormScroll ref={this.form}>
            {children || (this.opening === 'over' && <NotLoaded load={this.load} />)}
          </FormScroll>
        </FormSectionsContext>
      </PageFrame>
    );
  }
}

const NotLoaded = ({load}: {load: () => void}) => (
  <UITouchableOpacity onPress={load}>
    <Empty title="加载失败，点击重试" />
  </UITouchableOpacity>
);
