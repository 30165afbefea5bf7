import {Fragment, PureComponent, type ReactNode} from 'react';
import {reportError} from '../../../core/errorReport';
import {gLog} from '../../../core/gLog';
import {Listeners} from '../../../core/Listeners';
import {Method} from '../../../core/Method';
import {hostParams} from '../../../core/navigation/hostParams';
import {loggedParams} from '../../../core/navigation/paramsLog';
import {closeScreen, replaceScreen} from '../../../core/navigation/closeScreen';
import {leaveFrom} from '../../../core/navigation/inFront';
import type {ScreenProps} from '../../../core/navigation/RouteEntry';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import type {DataOf, ScreenName} from '../../../core/navigation/ScreenName';
import {SafeJson} from '../../../core/utils/SafeJson';
import {GOES_ON, REFUSED} from '../../../core/words';
import {DialogBuilder, dialogOf, type PageDialogParams, type Question} from './DialogBuilder';
import {DialogViewBuilder} from './DialogViewBuilder';
import {PassageNotice} from './PassageNotice';
import {dateScreen} from './rowAge';
import {UICustomViewsDialog} from './UICustomViewsDialog';
import {UIDialog} from './UIDialog';
import {tellUnsent} from './unsent';

interface Sheet {
  id: number;
  view: ReactNode;
  close: () => void;
}

let sheetCount = 0;

/** What the state of every screen holds beside its own fields. */
interface DialogFlags {
  dialogShow?: boolean;
  customViewDialog?: boolean;
}

/**
 * The base of every screen:
 *
 *   export class HomeClockPage extends BaseCommPage<ClockState> {
 *     params = this.getParams<{orderId?: string}>();
 *     state: ClockState = {address: ''};
 *
 *     render() {
 *       return (
 *         <PageFrame page={this} title="打卡">
 *           ...
 *         </PageFrame>
 *       );
 *     }
 *   }
 */
export class BaseCommPage<State extends object = object> extends PureComponent<ScreenProps, State> {
  onUIWorking = true;
  onUIWorkingListener?: (working: boolean) => void;
  /** The dialogs shown now or last. */
  mDialog = new DialogBuilder();
  mCustomViewDialog?: DialogViewBuilder;
  /** Drawn by `askView`, the latest on top. */
  private sheets: Sheet[] = [];
  private readonly leaving = new Listeners();

  constructor(props: ScreenProps) {
    super(props);
    dateScreen(this);
    this.state = {dialogShow: false, customViewDialog: false} as DialogFlags as State;
  }

  /** What the user has entered, except in the sections of a form. If it changes after a press, that press sends nothing. */
  entered?(): unknown;

  /** True for a form that may be sent again later, such as a correction. A shipment or a receipt is confirmed only once. */
  isRepeatable = false;

  // ---- Life of the screen ----

  componentDidMount() {
    this.setWorking(true);
  }

  componentWillUnmount() {
    this.setWorking(false);
    this.leaving.tell();
    // Code that waits for the answer to a dialog would wait for ever.
    if ((this.state as DialogFlags).dialogShow) void runEvent(this.mDialog.onDismissEvent);
    for (const {close} of this.sheets) close();
  }

  /** Calls the listener once the user has left this screen for good. Returns what ends that. */
  whenLeft = this.leaving.follow;

  /** Whether a late result may still be applied. */
  isUIWorking() {
    return this.onUIWorking;
  }

  /** @deprecated Take `whenLeft`. */
  setOnUIWorkingListener(listener?: (working: boolean) => void) {
    this.onUIWorkingListener = listener;
  }

  private setWorking(working: boolean) {
    this.onUIWorking = working;
    this.onUIWorkingListener?.(working);
  }

  // ---- Dialogs and messages ----

  /** The screen's dialogs. `PageFrame` places them; a screen without one does it itself, or they never show. */
  initCommView() {
    const {mDialog: dialog, mCustomViewDialog: view} = this;
    const {dialogShow, customViewDialog} = this.state as DialogFlags;
    return (
      <>
        {customViewDialog && view && (
          <UICustomViewsDialog {...view} dismiss={() => this.onCustomDialogDismiss(view)} />
        )}
        {dialogShow && (
          <UIDialog
            {...dialog}
            leftOnClick={() => this.onDialogLeftClick(dialog)}
            rightOnClick={() => this.onDialogRightClick(dialog)}
            dismiss={() => this.closeDialog(dialog, dialog.onDismissEvent)}
          />
        )}
        {this.sheets.map(({id, view}) => (
          <Fragment key={id}>{view}</Fragment>
        ))}
      </>
    );
  }

  /** @deprecated Take `initCommView`. */
  _initCommView() {
    return this.initCommView();
  }

  /** Shows the dialog, in place of the one that may be up. */
  _showDialog(dialog: DialogBuilder) {
    if (dialog instanceof DialogBuilder) {
      const {mDialog: earlier} = this;
      if ((this.state as DialogFlags).dialogShow && earlier !== dialog) void runEvent(earlier.onDismissEvent);
      this.mDialog = dialog;
      this.showDialogs({dialogShow: true});
    }
  }

  /**
   * A notice with one button, as a rule the message of a failed reply, which may have none. A user who has left the
   * screen, and its dialogs with it, is told by a toast.
   */
  _showMsgDialog(text?: string | null) {
    const msg = text || REFUSED;
    if (this.onUIWorking) this.showDialogFromParams({msg, mode: 1});
    else this._showToast(msg);
  }

  showDialogFromParams(params: PageDialogParams) {
    this._showDialog(dialogOf(params));
  }

  /**
   * Asks the user something. True: he goes on. The back key, a tap beside the dialog and leaving the screen are a "no".
   * What changes something asks by its `Run`.
   *
   *   if (await this.ask({msg: '确定离开吗？', cancel: '取消'})) this._goBack();
   */
  ask(question: Question, holdClose?: (close: () => void) => void) {
    return new Promise<boolean>(resolve => {
      if (!this.onUIWorking) return resolve(false);
      const {title, msg, views, ok, onOk, cancel, onCancel, canBack, hasCross} = question;
      const answer = (event: () => Promise<boolean>) => () =>
        event()
          .catch(reportError)
          .then(goesOn => resolve(goesOn === true));
      const dialog = dialogOf({
        title,
        msg: msg || GOES_ON,
        views,
        mode: cancel ? 2 : 1,
        rightTxt: ok,
        rightOnClick: answer(async () => (await onOk?.()) !== false),
        leftTxt: cancel,
        leftOnClick: answer(async () => (await onCancel?.()) === true),
        cancel: canBack,
      });
      dialog.showCloseIcon = hasCross;
      dialog.onDismissEvent = () => resolve(false);
      holdClose?.(() => this.closeDialog(dialog, dialog.onDismissEvent));
      this._showDialog(dialog);
    });
  }

  /**
   * Shows a sheet and waits for what it gives; undefined when the user closes it. It is drawn once, so it keeps its own
   * state.
   *
   *   const password = await this.askView<string>(give => <PayPasswordDialog onClose={give} onSubmit={give} />);
   */
  askView<Answer>(
    draw: (give: (answer?: Answer) => void) => ReactNode,
    holdClose?: (close: () => void) => void,
  ) {
    return new Promise<Answer | undefined>(resolve => {
      if (!this.onUIWorking) return resolve(undefined);
      const close = () => {
        this.sheets = this.sheets.filter(each => each !== sheet);
        if (this.onUIWorking) this.forceUpdate();
        // A sheet may close first and hand over the choice after that.
        void Promise.resolve().then(() => resolve(undefined));
      };
      const give = (answer?: Answer) => {
        if (answer !== undefined) resolve(answer);
        close();
      };
      const sheet: Sheet = {id: sheetCount++, view: draw(give), close};
      this.sheets = [...this.sheets, sheet];
      holdClose?.(close);
      this.forceUpdate();
    });
  }

  /** Shows a dialog that draws itself. It is independent of the message dialog: both can be up. */
  _showViewDialog(dialog: DialogViewBuilder) {
    if (dialog instanceof DialogViewBuilder) {
      dialog.onDismissEvent = () => this.onCustomDialogDismiss(dialog);
      this.mCustomViewDialog = dialog;
      this.showDialogs({customViewDialog: true});
    }
  }

  /**
   * Tells what the shipper's yard asks of a driver, and goes on with `action` once he agrees.
   *
   * @deprecated Show a `PassageNotice` by `askView` of a `Run`.
   */
  showTarvoPrivacyDialog(text?: string | null, action?: () => unknown) {
    const dialog = new DialogViewBuilder();
    dialog.views = (
      <PassageNotice
        text={text}
        onAgree={() => {
          if (this.isViewShown(dialog)) {
            dialog.onDismiss();
            setTimeout(() => runEvent(action), 100);
          }
        }}
        onRefuse={() => dialog.onDismiss()}
      />
    );
    this._showViewDialog(dialog);
  }

  // A press runs 300 ms after its tap. Meanwhile another press may have closed the dialog, or another dialog may have taken
  // its place: then this button does nothing.

  onDialogRightClick = (dialog = this.mDialog) => this.closeDialog(dialog, dialog.onOkEvent);
  onDialogLeftClick = (dialog = this.mDialog) => this.closeDialog(dialog, dialog.onCancelEvent);

  onCustomDialogDismiss = (dialog = this.mCustomViewDialog) => {
    if (dialog === this.mCustomViewDialog) {
      this.showDialogs({customViewDialog: false});
    }
  };

  private closeDialog(dialog: DialogBuilder, event?: () => unknown) {
    if ((this.state as DialogFlags).dialogShow && dialog === this.mDialog) {
      this.showDialogs({dialogShow: false}, () => runEvent(event));
    }
  }

  private isViewShown(dialog?: DialogViewBuilder) {
    return Boolean((this.state as DialogFlags).customViewDialog) && dialog === this.mCustomViewDialog;
  }

  private showDialogs(flags: DialogFlags, then?: () => void) {
    this.setState(flags as State, then);
    // Another dialog in the place of a shown one changes no state.
    this.forceUpdate();
  }

  _showToast(text: unknown) {
    Method.showToast(text);
  }

  /** @deprecated `Run` and `load` show the overlay, and see that it comes down again. */
  _showWaitDialog() {
    Method.showWaitDialog();
  }

  /** @deprecated See `_showWaitDialog`. */
  _dismissWait() {
    Method.hideWaitDialog();
  }

  // ---- Other screens ----

  /** What the screen was opened with; without that, the host's start data. */
  getParams<Params extends object = Record<string, unknown>>(): Params {
    const {route, exreaData} = this.props;
    const given = route.params ?? exreaData;
    if (!given) {
      return {} as Params;
    }
    gLog(`页面传参:${loggedParams(given)}`);
    return (typeof given === 'string' ? hostParams(SafeJson.parse(given)) : given) as Params;
  }

  /** The start data of a screen that gets a bare number in place of a record. */
  getBareParam(): string | undefined {
    const {route, exreaData} = this.props;
    const given: unknown = route.params;
    return typeof given === 'string' ? given : exreaData;
  }

  _getParams<Params extends object = Record<string, unknown>>() {
    return this.props.route.params as Params | undefined;
  }

  /** @deprecated Take `Method.getIntent`. */
  _getIntent(key: string) {
    return Method.getIntent(key);
  }

  /** @deprecated Take `openPage`. */
  _openPageWithParams<Name extends ScreenName>(page: Name, data?: DataOf<Name>) {
    void RouterUtils.skipRouter(RouterUrl.ReactPage, {page, data});
  }

  /** @deprecated Take `openPage`. */
  _openPageWithCallBack<Result>(name: ScreenName, callBack: (result: Result) => void) {
    this._openPageWithCallBackAndParams(name, {}, callBack);
  }

  /** @deprecated Take `openPage`. Here the callback joins the caller's own record. */
  _openPageWithCallBackAndParams<Name extends ScreenName, Result>(
    name: Name,
    params: DataOf<Name>,
    callBack: (result: Result) => void,
  ) {
    this._openPageWithParams(name, Object.assign(params, {callBack}));
  }

  /** Opens the screen in place of this one. */
  _openPageExit(name: ScreenName) {
    this._openPageExit2(name);
  }

  _openPageExit2<Name extends ScreenName>(name: Name, params?: DataOf<Name>) {
    tellUnsent(this);
    replaceScreen(this.props, name, params);
  }

  /** Closes this screen, and with the last one the whole screen set. After a wait see `leave`. */
  _goBack() {
    closeScreen(this.props);
  }

  /** What the opener passed to get this screen's result. */
  getCallBack<Result>() {
    return this._getParams<{callBack?: (result: Result) => void}>()?.callBack;
  }

  _setResult(value?: unknown) {
    this.getCallBack()?.(value);
  }

  _setResultGoBack(value?: unknown) {
    this._setResult(value);
    if (this.props.navigation.canGoBack()) this._goBack();
  }

  /** Closes the whole screen set. */
  _finish() {
    tellUnsent(this);
    leaveFrom(this.props);
  }

  /** Closes the whole screen set, with a result for the host's screen that opened it. */
  _setResultAndFinish(value: unknown) {
    leaveFrom(this.props, () => Method.setResultAndFinish(value));
  }
}

/** If a dialog's event threw an error, React would take down all screens. */
const runEvent = async (event?: () => unknown) => {
  try {
    await event?.();
  } catch (failure) {
    reportError(failure);
  }
};
