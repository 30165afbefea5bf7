type Listener<T = never> = (payload: T) => void;

/** The one table of named listeners through which screens tell each other of choices and changes. */
export class EventBus {
  private static instance?: EventBus;
  private static readonly eventListeners = new Map<string, Listener[]>();

  constructor() {
    EventBus.instance ??= this;
    return EventBus.instance;
  }

  static getInstance(): EventBus {
    return EventBus.instance ?? new EventBus();
  }

  fireEvent(name: string, payload?: unknown) {
    const listeners = EventBus.eventListeners.get(name) ?? [];
    // A listener may add or remove others: the copy keeps the order, and the list tells who is still registered.
    const turns = [...listeners];
    for (const listener of turns) {
      if (typeof listener === 'function' && listeners.includes(listener)) {
        listener(payload as never);
      }
    }
  }

  /** Returns what ends this one registration. */
  addListener<T>(name: string, listener: Listener<T>) {
    const listeners = EventBus.eventListeners.get(name) ?? [];
    listeners.push(listener);
    EventBus.eventListeners.set(name, listeners);
    let isOn = true;
    return () => {
      const place = isOn ? listeners.indexOf(listener) : -1;
      isOn = false;
      if (place >= 0) listeners.splice(place, 1);
      this.forgetIfEmpty(name, listeners);
    };
  }

  /** Undoes all registrations of the listener, under whatever names it was added. */
  removeListener<T>(listener: Listener<T>) {
    for (const [name, listeners] of EventBus.eventListeners) {
      this._remove(listeners, listener);
      this.forgetIfEmpty(name, listeners);
    }
  }

  private forgetIfEmpty(name: string, listeners: Listener[]) {
    // A new list may have begun under the name since this one was forgotten.
    if (!listeners.length && EventBus.eventListeners.get(name) === listeners) {
      EventBus.eventListeners.delete(name);
    }
  }

  private _remove(listeners: Listener[], listener: Listener) {
    for (let i = listeners.length - 1; i >= 0; i--) {
      if (listeners[i] === listener) {
        listeners.splice(i, 1);
      }
    }
  }
}
