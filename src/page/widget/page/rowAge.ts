/** Numbers requests and successes in their order. Their times would not do: the phone's clock may be set back in between. */
let latest = 0;
export const nextMoment = () => ++latest;

const askedAt = new WeakMap<object, number>();

/** To be called with the rows of a reply, and the moment at which they were asked for. */
export const dateRows = (rows: unknown[], moment: number) => {
  for (const row of rows) if (row instanceof Object) askedAt.set(row, moment);
};

const openedAt = new WeakMap<object, number>();

export const dateScreen = (screen: object) => openedAt.set(screen, nextMoment());

/** Whether a screen was open before that moment, so that it still shows what was there before. */
export const isScreenOlder = (screen: object, moment: number) => (openedAt.get(screen) ?? Infinity) < moment;

/** Whether it is a row of a list, and not a screen. */
export const isRow = (place: object) => askedAt.has(place);

/** Whether the row was asked for before that moment, and so does not show yet what happened then. */
export const isRowOlder = (row: object, moment: number) => (askedAt.get(row) ?? Infinity) < moment;
