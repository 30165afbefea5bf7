import {createRef} from 'react';
import {Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {EventBus} from '../../../core/EventBus';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {onEvent} from '../../../core/tracking/Tracking';
import {WheelPicker} from '../../../core/wheel/WheelPicker';
import {ReqQueryDictConfig} from '../../common/dictConfig';
import {BottomButton} from '../../widget/BottomButton';
import {FormRow} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, load, quiet} from '../../widget/page/exchange';
import {finish} from '../../widget/page/finish';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step} from '../../widget/page/Run';
import type {SlotHandle} from '../../widget/picture/UIImageSingleFileView';
import {BehaviorGuideHelper, type HelpLinks} from '../help/BehaviorGuideHelper';
import {CertificationEvent, licenceEvents} from '../help/CertificationEvent';
import {CertificationGuideView} from '../help/CertificationGuideView';
import {
  type Licence,
  type LicenceParams,
  type Opening,
  openingOf,
  type Picture,
  type Stored,
  type Unreadable,
} from './licence';
import {
  type CheckName,
  type CheckValues,
  type LincenseTipInfo,
  ReqLicenseInputAccuracyCheck,
} from './licenceCheck';
import {LicenceCard} from './LicenceCard';
import {LicenceFields} from './LicenceFields';
import {CredentialsTab, LicenceForm, slotName} from './LicenceForm';
import {OcrFailTipDialog} from './OcrFailTipDialog';

interface LicenceState extends HelpLinks {
  reason?: string;
  findings: CheckValues;
  unasked: CheckName[];
  isFixed?: boolean;
  tips: LincenseTipInfo;
  /** Covered by the plate keyboard. */
  keyboard: number;
}

/**
 * The screen of every licence: it takes the pictures, has them read, lets the user correct what was misread, and has it
 * checked and saved. What differs is told by the licence's description.
 */
export abstract class LicencePage extends BaseCommPage<LicenceState> {
  /** Asked when the screen opens, and again once the stored licence is there. */
  protected abstract describe(opening: Opening, stored: Stored): Licence;

  opening = openingOf(this.getParams<LicenceParams>());
  licence = this.describe(this.opening, {});
  form = new LicenceForm(twofoldNames(this.licence));
  scroll = createRef<FormHandle>();
  slots = new Map<string, SlotHandle | null>();
  state: LicenceState = {findings: {}, unasked: [], tips: {}, keyboard: 0};

  private guide?: BehaviorGuideHelper;
  private failures = 0;
  private readonly limits: Record<string, number> = {};

  componentDidMount() {
    super.componentDidMount();
    const {scope} = this.licence;
    if (scope && (this.licence.isGuided ?? this.opening.from === 'certification')) {
      this.guide = new BehaviorGuideHelper(scope, links => this.setState(links as LicenceState));
      void this.guide.start();
    }
    void this.loadLimits();
    void this.loadStored();
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.guide?.destroy();
    WheelPicker.hide();
  }

  private async loadStored() {
    const stored = await this.licence.load?.();
    if (!stored || !this.isUIWorking()) return;
    this.licence = this.describe(this.opening, stored);
    const isFirst = !this.form.isTouched();
    this.form.store(stored.values ?? {}, stored.tab);
    if (isFirst) {
      const {reason, findings = {}, unasked = [], isFixed} = stored;
      this.setState({reason, findings, unasked, isFixed});
    }
    this.forceUpdate();
  }

  /** How often a picture may fail until the user can send it all the same. */
  private async loadLimits() {
    if (!this.pictures().some(({unreadable}) => unreadable)) return;
    const config = await load(
      undefined,
      new ReqQueryDictConfig({dictCode: 'LICENSE_UPLOAD_VALIDATE_SETTINGS'}),
      quiet,
    );
    for (const {dictKey, value} of config?.records ?? []) {
      const standard = dictKey.startsWith('VEHICLE') ? 2 : 3;
      this.limits[dictKey] = value ? parseInt(value, 10) : standard;
    }
  }

  private pictures() {
    return this.licence.cards.flatMap(({pictures}) => pictures);
  }

  /** Those that must be there, with the slot's own template and messages. */
  askedPictures() {
    const {unasked} = this.state;
    return this.pictures().filter(({name}) => !unasked.includes(name));
  }

  /** Before there is a picture nothing is known, and nothing can be corrected. */
  hasPicture() {
    return this.pictures().some(({name}) => this.form.value(name));
  }

  /** What is checked and sent. */
  private body(): CheckValues {
    const flags = this.licence.cards.flatMap(({digital}) =>
      digital ? [[digital.flag, String(this.form.tab)]] : [],
    );
    return {...this.form.body(), ...Object.fromEntries(flags)};
  }

  // ---- Pictures ----

  /** Whether none is on its way. Else the user has been told. */
  hasUploaded() {
    const slots = this.askedPictures().map(({name}) => {
      const tab = this.form.isTwofold(name) ? this.form.tab : CredentialsTab.Paper;
      return this.slots.get(slotName(name, tab));
    });
    return slots.every(slot => slot?.check() ?? true);
  }

  takePicture = async (picture: Picture, tab: CredentialsTab, url: string) => {
    const since = this.form.type(picture.name, url, tab);
    this.setState(({findings}) => ({
      reason: undefined,
      findings: {...findings, [picture.name]: ''},
      isFixed: false,
      tips: {},
    }));
    this.guide?.recordUpload(picture.name);
    if (!picture.read) return;
    const reading = await picture.read(url, tab, this.form);
    // The user has replaced or deleted it meanwhile.
    if (!this.isUIWorking() || this.form.value(picture.name, tab) !== url) return;
    if (reading) {
      this.form.read(reading.values, since, tab);
      this.setState(({unasked}) => ({unasked: reading.unasked ?? unasked}));
      this.forceUpdate();
    } else if (picture.unreadable) {
      await this.refusePicture(picture, picture.unreadable, tab);
    }
  };

  deletePicture = ({name, clears = []}: Picture, tab: CredentialsTab) => {
    this.form.type(name, '', tab);
    // What both forms share stays with an electronic one.
    clears
      .filter(each => tab === CredentialsTab.Paper || this.form.isTwofold(each))
      .forEach(each => this.form.type(each, '', tab));
    this.forceUpdate();
  };

  private async refusePicture(picture: Picture, unreadable: Unreadable, tab: CredentialsTab) {
    const isDigital = tab === CredentialsTab.Digital;
    if (!isDigital || unreadable.countsDigital) this.failures += 1;
    // The user enters by hand what an electronic licence says.
    if (isDigital) return;
    const limit = this.limits[unreadable.dictKey] ?? unreadable.limit ?? Infinity;
    const mayContinue = this.failures > limit;
    // What else was uploaded and entered stays.
    const empty = () => this.deletePicture({...picture, clears: []}, tab);
    if (mayContinue) this.setState({unasked: []});
    else empty();

    const {image, mainTip, pageId, canBack} = unreadable;
    onEvent({pageId, event: 'view'});
    const answer = await this.askView<'again' | 'continue'>(give => (
      <OcrFailTipDialog
        image={image}
        mainTip={mainTip}
        showContinue={mayContinue}
        onCancel={canBack ? () => give() : undefined}
        onContinueUpload={() => give('continue')}
        onResetUpload={() => give('again')}
      />
    ));
    if (answer === 'continue') onEvent({pageId, tableId: `${pageId}_wzdlrytj`});
    if (answer !== 'again') return;
    onEvent({pageId, tableId: `${pageId}_cxsczj`});
    empty();
    // The dialog has to be gone before the camera opens.
    setTimeout(() => this.slots.get(slotName(picture.name, tab))?.triggerUpload(), 100);
  }

  chooseTab = (tab: CredentialsTab) => {
    this.licence.cards.forEach(({digital}) => digital?.onTab?.(tab));
    this.form.turnTo(tab);
    this.setState({tips: {}});
    this.forceUpdate();
  };

  // ---- Fields ----

  enter = (name: CheckName, value: string) => {
    this.form.type(name, value);
    if (this.state.tips[`${name}Text`]) this.setState(({tips}) => ({tips: {...tips, [`${name}Text`]: ''}}));
  };

  makeRoom = (keyboard: number) =>
    this.setState({keyboard}, () => keyboard && this.scroll.current?.scrollTo(LanguageType.getTxt('车牌号')));

  submit = () => {
    const {kind, scope} = this.licence;
    if (scope) CertificationEvent.onEvent21088(scope, licenceEvents.submit);
    const key = `licence ${kind} ${this.opening.vehicleId}`;
    void Run.start(this as LicencePage, key, [complete, checkedAndSaved], this.body());
  };

  private leaveByArrow = () => {
    const {scope} = this.licence;
    if (scope) CertificationEvent.onEvent21088(scope, licenceEvents.back);
    this._goBack();
  };

  render() {
    const {licence, form} = this;
    const {
      reason = '',
      findings,
      isFixed,
      tips,
      keyboard,
      showCustomerService,
      showOperationGuide,
    } = this.state;
    const {title, pageId, notice, plateNumber, scope, cards, footer, button = '提交上传', right} = licence;
    const asked = this.askedPictures();
    return (
      <PageFrame
        bottom={button && <BottomButton text={LanguageType.getTxt(button)} onPress={this.submit} />}
        clickRight={right && (() => right.onPress(this))}
        page={this}
        pageId={pageId}
        rightText={right?.text}
        title={LanguageType.getTxt(title)}
        onBack={this.leaveByArrow}
      >
        <FormScroll ref={this.scroll}>
          <Notice closable refused text={notice} />
          {plateNumber ? <Text style={PLATE}>{plateNumber}</Text> : null}
          {cards.map(card => {
            const pictures = card.pictures.filter(picture => asked.includes(picture));
            return pictures.length ? (
              <LicenceCard
                key={card.pictures[0].name}
                card={{...card, pictures}}
                form={form}
                isFixed={isFixed}
                page={this}
                reason={[reason, ...pictures.map(({name}) => findings[name] ?? '')]}
              />
            ) : null;
          })}
          {this.hasPicture() && licence.confirm && (
            <FormRow label={LanguageType.getTxt('确认信息')} note={licence.confirm} required="after" />
          )}
          {this.hasPicture() && <LicenceFields fields={licence.fields ?? []} page={this} tips={tips} />}
          {footer?.(this)}
          {scope && (
            <CertificationGuideView
              monitorScope={scope}
              showCustomerService={showCustomerService}
              showOperationGuide={showOperationGuide}
            />
          )}
          <View style={{height: keyboard}} />
        </FormScroll>
      </PageFrame>
    );
  }
}

/** The whole screen of a licence. */
export const licencePage = (describe: (opening: Opening, stored: Stored) => Licence) =>
  class extends LicencePage {
    protected describe(opening: Opening, stored: Stored) {
      return describe(opening, stored);
    }
  };

const twofoldNames = ({cards}: Licence) =>
  cards.flatMap(({digital, pictures, twofold = []}) =>
    digital ? [...pictures.map(({name}) => name), ...twofold] : [],
  );

const complete: Step<CheckValues, LicencePage> = run => {
  const {page, form} = run;
  const tell = (text: string) => {
    Method.showToast(text);
    return false;
  };
  if (!page.hasUploaded()) return false;
  const picture = page.askedPictures().find(({name}) => !form[name]);
  if (picture) {
    const isDigital = page.form.tab === CredentialsTab.Digital;
    const text = (isDigital && picture.missingDigital) || picture.missing;
    return picture.isToldInDialog ? run.refuse(text) : tell(text);
  }
  const field = page.licence.fields?.find(({name, missing}) => missing && !form[name]?.trim());
  if (!field?.missing) return true;
  return page.scroll.current?.refuse(LanguageType.getTxt(field.label), field.missing) ?? tell(field.missing);
};

const checkedAndSaved: Step<CheckValues, LicencePage> = async run => {
  const {page, form} = run;
  const {check, refuse, save, next, done, event, leavesAll, wrongFields} = page.licence;
  if (!check && !save) return run.go(next ?? []);
  const refusal = refuse?.(form);
  let tips: LincenseTipInfo | undefined;
  const reply = await run.send(async () => {
    const checked = check && (await new ReqLicenseInputAccuracyCheck(check(form)).request());
    if (checked && !checked.isSuccess()) {
      tips = checked.data?.data ?? {};
      return checked;
    }
    Object.assign(form, corrected(checked?.data?.data));
    const saving = refusal ? undefined : save?.(form);
    return saving ? saving.request() : checked!;
  });
  if (!reply) return false;
  if (!reply.isSuccess()) {
    page.setState({tips: tips ?? {}});
    const wrong = page.licence.fields?.find(({name}) => tips?.[`${name}Text`]);
    if (!wrong) return run.refuse({msg: reply.getMsg()});
    run.tellWhoHasLeft(tips?.[`${wrong.name}Text`]);
    if (wrongFields) Method.showToast(wrongFields);
    // The user may be looking at the pictures above the fields.
    page.scroll.current?.scrollTo(LanguageType.getTxt(wrong.label));
    return false;
  }
  if (refusal) return run.refuse(refusal);
  if (next) return run.go(next);
  if (event) EventBus.getInstance().fireEvent(event, {});
  if (leavesAll && isShown(page)) RouterUtils.skipPopToPop();
  finish(page, {
    say: done ?? reply.getMsg(),
    back: !leavesAll,
    callBack: () => page._setResult(),
    event: Constant.event_certification_refresh,
    payload: {},
  });
  return true;
};

/** The back end may know the holder's name better. */
const corrected = (values: LincenseTipInfo = {}): CheckValues => {
  const {idCardName, qualificationLicName} = values;
  return {...(idCardName && {idCardName}), ...(qualificationLicName && {qualificationLicName})};
};

const PLATE = {...look.name, padding: 14};
