/*
 * Runs the screen of a licence from a description that a function supplies. The values live in a
 * `LicenceForm` outside React's state, so changes to it are followed by a state change or a forced
 * redraw where they have to show. Stored data and readings arrive late and are merged so that what
 * the user has entered since stays. A picture goes from its slot into the form, then to its
 * reader, and ends as field values or as a refusal. A tap on the button starts a run of steps with
 * the values of that moment.
 */
import {createRef} from 'react';
import {Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {onEvent} from '../../../core/tracking/Tracking';
import {taps} from '../../../core/usePress';
import {WheelPicker} from '../../../core/wheel/WheelPicker';
import {ReqQueryDictConfig} from '../../common/dictConfig';
import {BottomButton} from '../../widget/BottomButton';
import {FormRow} from '../../widget/form/FormRow';
import {type FormHandle, FormScroll} from '../../widget/form/FormScroll';
import {look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run} from '../../widget/page/Run';
import {allArrived} from '../../widget/picture/allArrived';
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
import type {CheckName, CheckValues, LincenseTipInfo} from './licenceCheck';
import {LicenceCard} from './LicenceCard';
import {LicenceFields} from './LicenceFields';
import {CredentialsTab, LicenceForm, slotName} from './LicenceForm';
import {OcrFailTipDialog} from './OcrFailTipDialog';
import {LONGEST_READING_MS} from './readingOf';
import {checked, complete, known, picturesRead, saved} from './saving';
import {StoredPapers} from './StoredPapers';

interface LicenceState extends HelpLinks {
  reason?: string;
  /**
   * What was found wrong with a picture, under the picture's name.
   */
  findings: CheckValues;
  /**
   * Pictures that need not be there; their slots are not drawn.
   */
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
abstract class LicencePage extends BaseCommPage<LicenceState> {
  /** Asked when the screen opens, and again once the stored licence is there. */
  protected abstract describe(opening: Opening, stored: Stored): Licence;

  opening = openingOf(this.getParams<LicenceParams>());
  /**
   * These initialisers depend on their order: the description needs the opening, and the form
   * needs the description. The stored licence is not there yet, hence the empty facts.
   */
  licence = this.describe(this.opening, {});
  /**
   * The names with a value for each tab are fixed here. A later description that makes other names
   * twofold does not change the form.
   */
  form = new LicenceForm(twofoldNames(this.licence));
  scroll = createRef<FormHandle>();
  slots = new Map<string, SlotHandle | null>();
  state: LicenceState = {findings: {}, unasked: [], tips: {}, keyboard: 0};
  stored = new StoredPapers(
    this,
    async () => this.licence.load?.(),
    stored => this.showStored(stored),
  );

  /** What the licence is described by. */
  private facts: Stored = {};
  /** The pictures that are being read, under their slots. */
  private readonly unread = new Map<string, string>();
  /**
   * The number of the latest tap when a reading last ended. At -1, before the first reading, a tap
   * numbered 0 or more counts as later.
   */
  private tapAtLastReading = -1;
  private guide?: BehaviorGuideHelper;
  /**
   * Counted over all pictures of the screen together, not for each one.
   */
  private failures = 0;
  private readonly limits: Record<string, number> = {};

  componentDidMount() {
    super.componentDidMount();
    const {scope} = this.licence;
    // A description that does not set `isGuided` gets the guide only when the user comes from the
    // certification.
    if (scope && (this.licence.isGuided ?? this.opening.from === 'certification')) {
      this.guide = new BehaviorGuideHelper(scope, links => this.setState(links as LicenceState));
      void this.guide.start();
    }
    void this.loadLimits();
    void this.stored.load();
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.guide?.destroy();
    // The wheel is opened by a call and is not part of what `render` gives, so it is closed here
    // explicitly.
    WheelPicker.hide();
  }

  /**
   * Merges the stored licence into the screen. The result tells whether this changed what would be
   * sent or brought an explanation of a fault to show.
   */
  private showStored(stored: Stored) {
    // Has to be taken before the new description, because the body depends on both the form and
    // the cards of the description.
    const before = JSON.stringify(this.body());
    this.describeAnew(stored);
    const {reason, findings = {}, unasked = [], isFixed} = stored;
    const isFirst = !this.form.isTouched();
    // What was found at fault is told until the user has another picture.
    const open = this.pictures().filter(({name}) => !this.form.isEntered(name));
    this.form.store(stored.values ?? {}, stored.tab);
    this.setState({
      reason: open.length ? reason : undefined,
      findings: Object.fromEntries(open.map(({name}) => [name, findings[name]])),
    });
    // Once the user has entered something, a late answer no longer changes which pictures are
    // asked for or whether they can be deleted.
    if (isFirst) this.setState({unasked, isFixed});
    this.forceUpdate();
    const isExplained = open.some(({name}) => reason || findings[name]);
    return isExplained || JSON.stringify(this.body()) !== before;
  }

  /**
   * Keeps the facts as well, so that `turnTyped` can change one of them and describe the licence
   * again with the rest unchanged.
   */
  private describeAnew(facts: Stored) {
    this.facts = facts;
    this.licence = this.describe(this.opening, facts);
  }

  /**
   * An arrow function, because `render` calls it detached from the page. The form is left alone,
   * so values already entered survive the switch.
   */
  private turnTyped = () => {
    this.describeAnew({...this.facts, isTyped: !this.facts.isTyped});
    this.forceUpdate();
  };

  /** How often a picture may fail until the user can send it all the same. */
  private async loadLimits() {
    if (!this.pictures().some(({unreadable}) => unreadable)) return;
    // If this fails, `limits` stays empty and `refusePicture` falls back on the limit in the
    // description.
    const config = await load(
      undefined,
      new ReqQueryDictConfig({dictCode: 'LICENSE_UPLOAD_VALIDATE_SETTINGS'}),
      quiet,
    );
    for (const {dictKey, value} of config?.records ?? []) {
      // Used for an entry without a value: 2 if its key starts with VEHICLE, otherwise 3.
      const standard = dictKey.startsWith('VEHICLE') ? 2 : 3;
      this.limits[dictKey] = value ? parseInt(value, 10) : standard;
    }
  }

  private pictures() {
    return this.licence.cards.flatMap(({pictures}) => pictures);
  }

  /** The pictures that must be there, with the slot's own template and messages. */
  askedPictures() {
    const {unasked} = this.state;
    return this.pictures().filter(({name}) => !unasked.includes(name));
  }

  private hasPicture() {
    return this.pictures().some(({name}) => this.form.value(name));
  }

  /** As a rule there is nothing to correct before a picture has been taken. */
  private shownFields() {
    const {fields = []} = this.licence;
    // `picture` decides when a field shows: false means from the start, a name means once that
    // picture or the field itself has a value, and nothing means once there is any picture.
    return fields.filter(({name, picture}) => {
      if (picture === false) return true;
      // A field keeps its value when the picture is deleted.
      return picture ? this.form.value(picture) || this.form.value(name) : this.hasPicture();
    });
  }

  entered() {
    return this.form.entered();
  }

  /** What is checked and sent. */
  body(): CheckValues {
    // For each card with an electronic form, its flag tells the chosen tab: "0" for paper, "1" for
    // electronic. The flags are spread last, so they replace a form value of the same name.
    const flags = this.licence.cards.flatMap(({digital}) =>
      digital ? [[digital.flag, String(this.form.tab)]] : [],
    );
    return {...this.form.body(), ...Object.fromEntries(flags)};
  }

  // ---- Pictures ----

  private askedSlots() {
    // A picture with one value for both tabs is looked up under the paper slot, whichever tab is
    // open. For the others the open tab counts, so an upload on the hidden tab is not waited for.
    return this.askedPictures().map(({name}) =>
      slotName(name, this.form.isTwofold(name) ? this.form.tab : CredentialsTab.Paper),
    );
  }

  /** Waits for the pictures that are on their way. */
  arrived(run: Run) {
    const slots = this.askedSlots().map(slot => this.slots.get(slot));
    return allArrived(run, slots);
  }

  /** Whether the user had what the pictures say before him at that tap. */
  hasSeenReadings(tap: number) {
    // If the latest tap was number 7 when a reading ended, tap 7 came too early to have seen the
    // result, and tap 8 is the first that counts.
    return tap > this.tapAtLastReading && !this.askedSlots().some(slot => this.unread.has(slot));
  }

  private async read(picture: Picture, tab: CredentialsTab, url: string) {
    const slot = slotName(picture.name, tab);
    this.unread.set(slot, url);
    const end = () => {
      // The address is compared so that a slow reading of a replaced picture does not remove the
      // mark of the new one.
      if (this.unread.get(slot) === url) this.unread.delete(slot);
    };
    // After this time the slot no longer counts as being read, though the reading itself goes on
    // and its result is still used.
    const patience = setTimeout(end, LONGEST_READING_MS);
    try {
      // The `await` is needed: without it the `finally` block would run at once and remove the
      // mark while the picture is still being read.
      return await picture.read!(url, tab, this.form);
    } finally {
      clearTimeout(patience);
      end();
      this.tapAtLastReading = taps.latest();
    }
  }

  takePicture = async (picture: Picture, tab: CredentialsTab, url: string) => {
    // The moment of choice, not of arrival. A field typed after it keeps its value when the
    // reading comes in.
    const since = this.form.take(picture.name, url, tab);
    this.setState(({findings}) => ({
      reason: undefined,
      findings: {...findings, [picture.name]: ''},
      isFixed: false,
      tips: {},
    }));
    this.guide?.recordUpload(picture.name);
    if (!picture.read) return;
    const reading = await this.read(picture, tab, url);
    // The user has replaced or deleted it meanwhile.
    if (!this.isUIWorking() || this.form.value(picture.name, tab) !== url) return;
    // A reader that gives nothing means the picture could not be read. Without an `unreadable`
    // description the picture then simply stays.
    if (reading) {
      this.form.read(reading.values, since, tab);
      // A reading that says nothing about `unasked` leaves the earlier list in force.
      this.setState(({unasked}) => ({unasked: reading.unasked ?? unasked}));
      this.forceUpdate();
    } else if (picture.unreadable) {
      await this.refusePicture(picture, picture.unreadable, tab);
    }
  };

  deletePicture = ({name, clears = []}: Picture, tab: CredentialsTab) => {
    this.unread.delete(slotName(name, tab));
    // An empty value entered by the user, not a removed entry: stored data that arrives later
    // cannot bring the picture back, and a reading still under way finds another address and is
    // dropped.
    this.form.type(name, '', tab);
    // Deleting an electronic licence clears only the fields of its own.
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
    // Without a limit from either source it is Infinity, so the user is never offered to go on
    // with the picture.
    const limit = this.limits[unreadable.dictKey] ?? unreadable.limit ?? Infinity;
    // With a limit of 2, failures 1 and 2 empty the slot at once. The third gives 3 > 2, so the
    // picture stays and the dialog offers to continue.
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
    // To continue or to close the dialog changes nothing more: the picture is kept or gone as
    // decided above.
    if (answer !== 'again') return;
    onEvent({pageId, tableId: `${pageId}_cxsczj`});
    empty();
    // The dialog has to be gone before the camera opens.
    setTimeout(() => this.slots.get(slotName(picture.name, tab))?.triggerUpload(), 100);
  }

  chooseTab = (tab: CredentialsTab) => {
    this.licence.cards.forEach(({digital}) => digital?.onTab?.(tab));
    // Marks the tab as the user's choice, so that stored data arriving later does not turn it
    // back.
    this.form.turnTo(tab);
    this.setState({tips: {}});
    this.forceUpdate();
  };

  // ---- Fields ----

  enter = (name: CheckName, value: string) => {
    this.form.type(name, value);
    // State is set only if there is a tip to remove, which spares a redraw on each keystroke.
    if (this.state.tips[`${name}Text`]) this.setState(({tips}) => ({tips: {...tips, [`${name}Text`]: ''}}));
  };

  /**
   * Scrolls in the callback because the empty space at the bottom must have been drawn first. A
   * height of 0 takes the space away without scrolling.
   */
  makeRoom = (keyboard: number) =>
    this.setState({keyboard}, () => keyboard && this.scroll.current?.scrollTo(LanguageType.getTxt('车牌号')));

  submit = () => {
    const {kind, scope} = this.licence;
    if (scope) CertificationEvent.onEvent21088(scope, licenceEvents.submit);
    const key = `licence ${kind} ${this.opening.vehicleId}`;
    void Run.start(this as LicencePage, key, [picturesRead, known, complete, checked, saved], this.body());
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
    const {title, pageId, notice, plateNumber, heading, scope, cards, footer} = licence;
    // The default applies only when no text is given; an empty text leaves the screen without a
    // button.
    const {button = '提交上传', right} = licence;
    const asked = this.askedPictures();
    return (
      <PageFrame
        bottom={
          button && (
            <BottomButton
              action={this.stored.action()}
              text={LanguageType.getTxt(button)}
              onPress={this.submit}
            />
          )
        }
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
          {heading && (
            <FormRow label={LanguageType.getTxt(heading.title)} required="after">
              {heading.link && (
                <Text
                  accessibilityRole="link"
                  style={look.link}
                  onPress={() => (heading.onLink ?? this.turnTyped)(this)}
                >
                  {heading.link}
                </Text>
              )}
            </FormRow>
          )}
          {cards.map(card => {
            // Compares the picture objects themselves, which works because both lists come from
            // the same description.
            const pictures = card.pictures.filter(picture => asked.includes(picture));
            // A card with no picture left to ask for disappears. The key comes from the unfiltered
            // card, so it stays the same when the first picture is no longer asked for.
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
          <LicenceFields fields={this.shownFields()} page={this} tips={tips} />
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
    /**
     * Has to remain a method: the base class calls it while its own fields are being set up, when
     * a field of this subclass would not exist yet.
     */
    protected describe(opening: Opening, stored: Stored) {
      return describe(opening, stored);
    }
  };

/**
 * A card with an electronic form, a picture a and `twofold` [b] gives [a, b]; a card without one
 * gives nothing, even if it lists `twofold` names.
 */
const twofoldNames = ({cards}: Licence) =>
  cards.flatMap(({digital, pictures, twofold = []}) =>
    digital ? [...pictures.map(({name}) => name), ...twofold] : [],
  );

/**
 * Can stand below the class because it is read only when a page is drawn, after the module has
 * run.
 */
const PLATE = {...look.name, padding: 14};
