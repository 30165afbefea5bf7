import {nextMoment} from '../../widget/page/rowAge';
import type {CheckName, CheckValues} from './licenceCheck';

/** A licence on paper, or the one that a government app shows. */
export const CredentialsTab = {Paper: 0, Digital: 1} as const;
export type CredentialsTab = (typeof CredentialsTab)[keyof typeof CredentialsTab];

interface Entry {
  value: string;
  /** When the user entered it; 0 for what was stored or read from a picture. */
  typedAt: number;
}

/**
 * What is known of a licence: stored, read from its pictures, or entered by the user. Nothing that arrives late overwrites
 * what he has entered since it was asked for.
 */
export class LicenceForm {
  tab: CredentialsTab = CredentialsTab.Paper;
  private readonly entries = new Map<string, Entry>();
  /** When the user chose the pictures that are on their way. */
  private readonly chosenAt = new Map<string, number>();
  /** When the user did something last. */
  private moment = 0;
  private isTurned = false;

  /** These have a value for each tab: as a rule the picture alone. */
  constructor(private readonly twofold: readonly CheckName[] = []) {}

  value(name: CheckName, tab = this.tab) {
    return this.entries.get(this.key(name, tab))?.value ?? '';
  }

  /** The user has chosen a picture. He may type on until it has been uploaded. */
  choose(name: CheckName, tab = this.tab) {
    const key = this.key(name, tab);
    this.moment = nextMoment();
    if (!this.chosenAt.has(key)) this.chosenAt.set(key, this.moment);
  }

  /** The picture has been uploaded. Gives the moment when the user chose it, for what is read from it. */
  take(name: CheckName, url: string, tab = this.tab) {
    const key = this.key(name, tab);
    const chosenAt = this.chosenAt.get(key) ?? nextMoment();
    this.chosenAt.delete(key);
    this.entries.set(key, {value: url, typedAt: chosenAt});
    return chosenAt;
  }

  type(name: CheckName, value: string, tab = this.tab) {
    const typedAt = nextMoment();
    // To look at a date and confirm it changes nothing.
    if (value !== this.value(name, tab)) this.moment = typedAt;
    this.entries.set(this.key(name, tab), {value, typedAt});
  }

  /**
   * Changes with whatever the user does, but not when his picture arrives or the back end corrects a value. Undefined before
   * he has done anything.
   */
  entered() {
    return this.moment ? [this.tab, this.moment] : undefined;
  }

  /** From the picture of the moment `since`. */
  read(values: CheckValues, since: number, tab = this.tab) {
    for (const [name, value] of Object.entries(values) as [CheckName, string][]) {
      const key = this.key(name, tab);
      const typedAt = this.entries.get(key)?.typedAt ?? 0;
      if (typedAt <= since) this.entries.set(key, {value, typedAt: 0});
    }
  }

  /** The back end has corrected what was sent. What the user has typed since stays. */
  correct(name: CheckName, sent: string, value: string) {
    const key = this.key(name, this.tab);
    const entry = this.entries.get(key);
    if (entry?.value === sent) this.entries.set(key, {...entry, value});
  }

  /** The user has turned to that tab, and stays there. */
  turnTo(tab: CredentialsTab) {
    this.tab = tab;
    this.isTurned = true;
  }

  /** From the back end, as the screen opens. */
  store(values: CheckValues, tab: CredentialsTab = this.tab) {
    const isInUse = this.isTurned || this.moment > 0;
    if (!isInUse) this.tab = tab;
    for (const [name, value] of Object.entries(values) as [CheckName, string][]) {
      const key = this.key(name, tab);
      if (!this.entries.has(key)) this.entries.set(key, {value, typedAt: 0});
    }
  }

  /** Whether the user has entered anything. */
  isTouched() {
    return [...this.entries.values()].some(({typedAt}) => typedAt > 0);
  }

  /** Whether the user has entered this value, on whichever tab. */
  isEntered(name: CheckName) {
    return [CredentialsTab.Paper, CredentialsTab.Digital].some(tab =>
      Boolean(this.entries.get(this.key(name, tab))?.typedAt),
    );
  }

  /** All values, those of the chosen tab. */
  body(): CheckValues {
    const names = new Set([...this.entries.keys()].map(key => key.split(' ')[0] as CheckName));
    return Object.fromEntries([...names].map(name => [name, this.value(name)]));
  }

  /** Whether each tab has a value of its own. */
  isTwofold(name: CheckName) {
    return this.twofold.includes(name);
  }

  private key(name: CheckName, tab: CredentialsTab) {
    return tab === CredentialsTab.Digital && this.isTwofold(name) ? `${name} digital` : name;
  }
}

/** The slot of a picture on one of the tabs. */
export const slotName = (name: CheckName, tab: CredentialsTab) => `${name} ${tab}`;
