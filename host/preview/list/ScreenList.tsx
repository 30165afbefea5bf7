/*
 * Lists the sample screens by feature, with a search and, if wanted, the options for opening them.
 * Only the search text is state here; the options belong to the caller. Every entry is a real link
 * whose address carries the language, user and conditions, and a click may be taken over by
 * `onOpen` to use the phone that is already there.
 */
import {type MouseEvent, useState} from 'react';
import {RouteTable} from '../../../src/app/RouteTable';
import {writeAddress, type PreviewAddress} from '../address';
import {screens} from '../screens';
import {ListOptions} from './ListOptions';

const titles = Object.fromEntries(RouteTable.map(({name, title}) => [name, title]));

/** What the features are about whose names do not say it. */
const meanings: Record<string, string> = {
  pick: 'taking an order',
  offer: 'bidding',
  source: 'finding cargo',
  shipments: 'loading',
  bill: 'unloading',
  violate: 'cancelling',
  protection: 'claims',
  capacity: 'contracted trucks',
  user: 'all else',
};

export interface ScreenListProps {
  options: PreviewAddress;
  onChange: (options: PreviewAddress) => void;
  /** A host that the page has brought itself takes no options. */
  hasOptions: boolean;
  /**
   * Opens a screen, or the home, on the phone that is there. Without it, or where it answers false, the link leads to a new
   * page, on which nothing has been done yet.
   */
  onOpen?: (page?: string) => boolean;
}

export const ScreenList = ({options, onChange, hasOptions, onOpen}: ScreenListProps) => {
  const [search, setSearch] = useState('');
  const {language, user, conditions, page: current} = options;

  // With Ctrl, Meta or Shift held, `onOpen` is not even asked, so the browser can open its new tab
  // or window. On a plain click the link is stopped only if `onOpen` answers true; without it the
  // result is undefined and the link is followed.
  const open = (event: MouseEvent, page?: string) => {
    const isPlain = !event.ctrlKey && !event.metaKey && !event.shiftKey;
    if (isPlain && onOpen?.(page)) event.preventDefault();
  };

  const words = search.trim().toLowerCase();
  // The search is matched as one piece of text, not word by word, so 'bidding' finds the screens
  // of `offer` through its meaning. An empty search is contained in every text and keeps them all.
  // Features left without a name drop out.
  const found = Object.entries(screens)
    .map(([feature, samples]) => ({
      feature,
      names: Object.keys(samples).filter(name =>
        `${feature} ${meanings[feature] ?? ''} ${titles[name]} ${name}`.toLowerCase().includes(words),
      ),
    }))
    .filter(({names}) => names.length);

  // A feature is unfolded during a search, or when it holds the current page. On the home
  // `current` is undefined, and the '' in its place matches no name.
  return (
    <main className="list">
      <header>
        <p>The screens of a carrier app. Use the phone, or open any of them here.</p>
        <a href={writeAddress({language, user, conditions})} onClick={event => open(event)}>
          The app’s home
        </a>
        <a href={writeAddress({language, user, conditions, widgets: true})}>Widgets</a>
        <input
          aria-label="Search"
          onChange={event => setSearch(event.target.value)}
          placeholder={`Search ${RouteTable.length} screens`}
          type="search"
          value={search}
        />
        {hasOptions && <ListOptions onChange={onChange} options={options} />}
      </header>
      <div className="features">
        {found.map(({feature, names}) => (
          <details key={feature} open={words !== '' || names.includes(current ?? '')}>
            <summary>
              {feature} <small>{[meanings[feature], names.length].filter(Boolean).join(', ')}</small>
            </summary>
            {names.map(name => (
              <a
                key={name}
                aria-current={name === current}
                href={writeAddress({language, user, conditions, page: name})}
                onClick={event => open(event, name)}
              >
                {titles[name]} <small>{name}</small>
              </a>
            ))}
          </details>
        ))}
      </div>
      {!found.length && <p className="nothing">No screen has “{search}” in its title or name.</p>}
    </main>
  );
};
