type Listener = () => void;

/** All who want to know when something changes, such as components by `useSyncExternalStore`. */
export class Listeners {
  private readonly all = new Set<Listener>();

  /** Returns what ends it. */
  follow = (listener: Listener) => {
    this.all.add(listener);
    return () => {
      this.all.delete(listener);
    };
  };

  isFollowed = () => this.all.size > 0;

  tell = () => {
    for (const listener of this.all) listener();
  };
}
