import type {icons} from './preview/pictures/icons';

export type SurfaceKind =
  | 'toast'
  | 'loading'
  | 'dialog'
  /** Pictures or videos to choose from, those of the camera too. */
  | 'album'
  /** Pictures or a video to look at. */
  | 'viewer'
  | 'web'
  | 'map'
  | 'phone'
  /** The host's home, from which the user goes on to the screens. */
  | 'home'
  /** Any other native screen or flow. */
  | 'screen';

/** An order as the host's lists show it. */
export interface OrderCard {
  number: string;
  from: string;
  to: string;
  cargo: string;
  price: string;
  notes: string[];
}

/** A button, with what it answers. */
export interface Answer {
  label: string;
  value?: unknown;
  /** What stands there now. */
  note?: string;
  icon?: keyof typeof icons;
  /** Answers on the same order stand on its card. */
  order?: OrderCard;
}

export interface Section {
  title: string;
  /** Why the user should press. */
  text?: string;
  answers: Answer[];
}

export interface SurfaceContent {
  kind: SurfaceKind;
  title: string;
  text?: string;
  /** What the app handed over. The panel beside the phone lists it. */
  details?: object;
  /** The page of a web view. */
  address?: string;
  /** The pictures of an album or a viewer. */
  pictures?: string[];
  /** How many pictures may be chosen. */
  most?: number;
  /** false: only a button ends it, not the back key. */
  cancelable?: boolean;
  answers?: Answer[];
  /** Of the home. */
  tabs?: {title: string; icon: keyof typeof icons; sections: Section[]}[];
}

/** Something that the host app shows above the screens, and what a person can do with it. */
export class Surface {
  constructor(
    readonly id: number,
    readonly content: SurfaceContent,
    /** Ends it with any answer; that of a button comes by `press`. */
    readonly answer: (value: unknown) => Promise<void>,
  ) {}

  get kind(): SurfaceKind {
    return this.content.kind;
  }

  /** All buttons, wherever they stand. */
  get answers(): Answer[] {
    const {answers = [], tabs = []} = this.content;
    return [...answers, ...tabs.flatMap(({sections}) => sections.flatMap(section => section.answers))];
  }

  press(label: string): Promise<void> {
    const button = this.answers.find(each => each.label === label);
    if (!button) throw new Error(`No button "${label}" on ${this}`);
    return this.answer(button.value);
  }

  /** Chooses that many pictures of the album, or the named ones. */
  choose(choice: number | string[] = 1): Promise<void> {
    const {kind, pictures = [], most = 1} = this.content;
    const chosen = typeof choice === 'number' ? pictures.slice(0, choice) : choice;
    if (kind !== 'album') throw new Error(`Nothing to choose on ${this}`);
    if (chosen.length > most) throw new Error(`At most ${most} to choose on ${this}`);
    return this.answer(chosen);
  }

  /** Leaves it without an answer: the back key, or a toast that fades. */
  async close(): Promise<void> {
    if (this.content.cancelable !== false) await this.answer(undefined);
  }

  toString(): string {
    const {kind, title, text} = this.content;
    const buttons = this.answers.map(each => each.label).join(', ');
    return `${kind} "${text ? `${title}: ${text}` : title}" [${buttons}]`;
  }
}
