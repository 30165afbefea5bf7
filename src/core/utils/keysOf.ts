/**
 * Keys for what is drawn of a list: each entry is known by what it says, never by its place. So a finger on one of them
 * presses no other when the list changes under it. Some services name an entry twice: the second gets a number.
 */
export const keysOf = <Entry>(
  entries: readonly Entry[],
  say: (entry: Entry) => unknown = entry => JSON.stringify(entry),
) => {
  const counts = new Map<unknown, number>();
  return entries.map(entry => {
    const said = say(entry);
    const count = counts.get(said) ?? 0;
    counts.set(said, count + 1);
    return count ? `${said} ${count}` : String(said);
  });
};
