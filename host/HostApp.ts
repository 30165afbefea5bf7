import type {
  HostCallback,
  HostEvent,
  ELogin,
  HostPosition,
  OpenNativeModule,
} from '../src/core/host/OpenNativeModule';
import type {ScreenName} from '../src/core/navigation/ScreenName';
import {BackEnd, plainPath} from './backEnd/BackEnd';
import type {HostRequest} from './backEnd/reply';
import type {Distortion} from './backEnd/distort';
import {users} from './backEnd/story/people';
import {places} from './backEnd/story/places';
import {optionalOperations} from './optionalOperations';
import {Surface, type SurfaceContent, type SurfaceKind} from './Surface';

/** One call of the app. */
export interface HostCall {
  /** An operation of the bridge module, or one of an extension, such as "Common.openWebView". */
  name: string;
  /** As they crossed the bridge, callbacks left out. */
  args: unknown[];
  /** What it returned or promised, or handed to a callback. */
  answer?: unknown[];
}

/** What differs between the browser and the tests. */
export interface Platform {
  /** Keeps the key-value texts. */
  store: Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;
  /** Hands a record to the app on "NativeEventBus". */
  deliver: (event: HostEvent) => void;
  /** The pictures in the phone's album, as "local paths". */
  album: string[];
  /** Milliseconds before each asynchronous answer. */
  late: number;
  /** Where the platform's web pages are. */
  web: string;
}

export interface Faults {
  /** Milliseconds before each asynchronous answer. */
  late: number;
  /**
   * How exchanges and uploads go. "down" answers a failure with a message, "rejects" fails the call,
   * "garbage" answers no JSON, "empty" answers success without any data, "blank" answers an empty text, "refuses" a
   * business failure, and "loses" does the work, but fails the call. A `Distortion` gets the fields wrong.
   */
  network: 'up' | 'down' | 'rejects' | 'garbage' | 'empty' | Distortion | 'blank' | 'refuses' | 'loses';
  /** The host's own asynchronous answers cannot be read. */
  garbage: boolean;
}

/**
 * Stands in for the native app around the screens. The screens see only `module`. A person or a test sees the rest:
 * what the host shows now, what the app asked of it, and how it is to behave.
 */
export class HostApp {
  /** The bridge module. It stays the same object, since the app takes it once. */
  readonly module = {} as OpenNativeModule;
  readonly backEnd = new BackEnd(() => this.login);

  calls: HostCall[] = [];
  requests: HostRequest[] = [];
  /** Error reports and log lines. */
  reports: string[] = [];
  /** What the host shows now, the topmost last. */
  surfaces: Surface[] = [];
  /** The text of every toast so far. */
  toasts: string[] = [];

  login: ELogin | null = null;
  /** null: the device finds no position. */
  position: HostPosition | null = null;
  gps = true;
  /** The phone grants what the app asks for: camera, storage, position. */
  permitted = true;
  /** The text on the phone's clipboard. */
  copied = '';
  /** The user has left the screens. */
  closed = false;
  /** Entries of the host's cache ("getNativeCache"), and of the cache of server-sent records ("getSseCache"). */
  cache: Record<string, string> = {};
  /** Listeners that the app has registered on pushed topics, by id. */
  channels = new Map<number, string>();
  faults: Faults = {late: 0, network: 'up', garbage: false};

  /** Runs what a person or the host does to the app. The test harness lets the app settle around it. */
  perform: (action: () => void) => Promise<void> = async action => action();

  /** Opens the app with another screen, from one of the host's. Set by the code that runs the app. */
  open: (page: ScreenName, data?: object) => void = () => {};

  private listeners = new Set<() => void>();
  private surfaceCount = 0;

  /** Called by `newHost` alone, which adds the operations. */
  constructor(
    readonly platform: Platform,
    private readonly install: (host: HostApp) => void,
  ) {
    this.reset();
  }

  /** A healthy host app with a signed-in carrier and the sample back end. The key-value texts stay. */
  reset(): void {
    this.calls = [];
    this.requests = [];
    this.reports = [];
    this.surfaces = [];
    this.toasts = [];
    this.login = {...users.carrier};
    this.position = places.suzhou;
    this.gps = true;
    this.permitted = true;
    this.copied = '';
    this.closed = false;
    this.cache = {};
    this.channels.clear();
    this.faults = {late: this.platform.late, network: 'up', garbage: false};
    this.backEnd.reset();
    this.install(this);
    this.changed();
  }

  // ---- What a person or a test asks ----

  /** Calls the listener whenever something above has changed. */
  subscribe(listener: () => void): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  /** The topmost surface of a kind: `host.surface('dialog').press('确定')`. */
  surface(kind: SurfaceKind): Surface {
    const found = this.surfaces.filter(surface => surface.kind === kind).at(-1);
    if (!found) throw new Error(`The host shows no ${kind}, but: ${this.surfaces.join(', ') || 'nothing'}`);
    return found;
  }

  /** The bodies sent to a service path, in order. */
  sent(path: string): HostRequest['body'][] {
    return this.requests.filter(request => request.path === plainPath(path)).map(request => request.body);
  }

  /** The arguments of each call of an operation, such as "callPhone" or "Common.openWebView". */
  called(name: string): unknown[][] {
    return this.calls.filter(call => call.name === name).map(call => call.args);
  }

  /** Pushes a record to the app on "NativeEventBus". */
  sendEvent(event: HostEvent): Promise<void> {
    return this.perform(() => this.platform.deliver(event));
  }

  /** Pushes a list to everybody who listens to a topic. */
  async push(topic: string, list: unknown[]): Promise<void> {
    for (const [taskId, each] of this.channels) {
      if (each === topic) {
        await this.sendEvent({eventName: `event_ws_${topic}`, taskId, data: JSON.stringify(list)});
      }
    }
  }

  /** Takes operations away, as on an older host app; without names all that the app must do without. */
  lack(...names: (keyof typeof optionalOperations)[]): void {
    const lacking = names.length ? names : (Object.keys(optionalOperations) as typeof names);
    for (const name of lacking) delete this.module[name];
  }

  // ---- What the operations are made of ----

  /** The app hands back to the host's own screens. */
  close(): void {
    this.closed = true;
    this.changed();
  }

  changed(): void {
    this.listeners.forEach(listener => listener());
  }

  /** Shows something; `onEnd` gets what the person answered, or nothing when he left it. */
  show<Answer>(content: SurfaceContent, onEnd: (answer?: Answer) => void = () => {}): void {
    const surface = new Surface(++this.surfaceCount, content, answer =>
      this.perform(() => {
        if (this.remove(surface)) onEnd(answer as Answer);
      }),
    );
    this.surfaces = [...this.surfaces, surface];
    this.changed();
  }

  /** Takes a surface away without an answer. */
  remove(surface: Surface): boolean {
    const shown = this.surfaces.includes(surface);
    this.surfaces = this.surfaces.filter(each => each !== surface);
    this.changed();
    return shown;
  }

  /** Shows something and answers the app with what the person answered. */
  ask<Answer>(content: SurfaceContent): Promise<Answer> {
    return new Promise(resolve => {
      this.show<Answer>(content, answer => resolve(this.answer(answer as Answer)));
    });
  }

  async answer<Answer>(value: Answer): Promise<Answer> {
    await this.wait();
    return this.faults.garbage ? (GARBAGE as Answer) : value;
  }

  async callBack(callback: HostCallback, code: number, record: unknown): Promise<void> {
    await this.wait();
    callback(code, this.faults.garbage ? GARBAGE : JSON.stringify(record));
  }

  async wait(): Promise<void> {
    const {late} = this.faults;
    if (late) await new Promise(resolve => setTimeout(resolve, late));
  }
}

const GARBAGE = '<html><body>502 Bad Gateway</body></html>';
