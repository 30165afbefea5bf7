import {type MouseEvent, useState} from 'react';
import {RouteTable} from '../../../src/app/RouteTable';
import {writeAddress, type PreviewAddress} from '../address';
import type {ScreenSample} from '../samples/ScreenSamples';
import {screens} from '../screens';
import {ListOptions} from './ListOptions';

const titles = Object.fromEntries(RouteTable.map(({name, title}) => [name, title]));
const listed = new Set(Object.values(screens).flatMap(Object.keys));
const other: Record<string, ScreenSample> = Object.fromEntries(
  RouteTable.filter(({name}) => !listed.has(name)).map(({name}) => [name, {}]),
);
const features = Object.entries({...screens, other});

const sampleText = ({data}: ScreenSample) => (typeof data === 'object' ? JSON.stringify(data) : data);

export interface ScreenListProps {
  options: PreviewAddress;
  onChange: (options: PreviewAddress) => void;
  /** A host that the page has brought itself takes no options. */
  hasOptions: boolean;
  /** Opens a screen on the phone that is there. Without it, or where it answers false, the link leads to a new page. */
  onOpen?: (page: string, sample: ScreenSample) => boolean;
}

export const ScreenList = ({options, onChange, hasOptions, onOpen}: ScreenListProps) => {
  const [search, setSearch] = useState('');
  const {language, user, conditions, page: current} = options;

  const open = (event: MouseEvent, page: string, sample: ScreenSample) => {
    const isPlain = !event.ctrlKey && !event.metaKey && !event.shiftKey;
    if (isPlain && onOpen?.(page, sample)) event.preventDefault();
  };

  const words = search.trim().toLowerCase();
  const found = features
    .map(([feature, samples]) => ({
      feature,
      samples: Object.entries(samples).filter(
        ([name]) => titles[name] && `${feature} ${titles[name]} ${name}`.toLowerCase().includes(words),
      ),
    }))
    .filter(({samples}) => samples.length);

  return (
    <main className="list">
      <header>
        <a href={writeAddress({language, user, conditions})}>The app’s home</a>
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
        {found.map(({feature, samples}) => (
          <section key={feature} id={feature}>
            <h2>
              {feature} <small>{samples.length}</small>
            </h2>
            {samples.map(([name, sample]) => (
              <a
                key={name}
                aria-current={name === current}
                href={writeAddress({language, user, conditions, page: name, data: sampleText(sample)})}
                onClick={event => open(event, name, sample)}
              >
                {titles[name]} <small>{name}</small>
              </a>
            ))}
          </section>
        ))}
      </div>
      {!found.length && <p className="nothing">No screen has “{search}” in its title or name.</p>}
    </main>
  );
};
