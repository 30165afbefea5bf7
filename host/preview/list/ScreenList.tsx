import {useEffect, useState} from 'react';
import {RouteTable} from '../../../src/app/RouteTable';
import {writeAddress, type PreviewAddress} from '../address';
import type {ScreenSample} from '../samples/ScreenSamples';
import {screens} from '../screens';
import './list.css';
import {ListOptions} from './ListOptions';

const titles = Object.fromEntries(RouteTable.map(({name, title}) => [name, title]));
const listed = new Set(Object.values(screens).flatMap(Object.keys));
const other: Record<string, ScreenSample> = Object.fromEntries(
  RouteTable.filter(({name}) => !listed.has(name)).map(({name}) => [name, {}]),
);
const features = Object.entries({...screens, other});

const sampleText = ({data}: ScreenSample) => (typeof data === 'object' ? JSON.stringify(data) : data);

interface Props {
  start: PreviewAddress;
  /** A host that the page has brought itself takes none. */
  hasOptions: boolean;
}

export const ScreenList = ({start, hasOptions}: Props) => {
  const [options, setOptions] = useState(start);
  const [search, setSearch] = useState('');

  // Going back from a screen finds the same options again.
  useEffect(() => window.history.replaceState(null, '', writeAddress(options)), [options]);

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
        <h1>Screens</h1>
        <a href={writeAddress({...options, home: true})}>A driver’s road, from the host’s home</a>
        <a href={writeAddress({...options, widgets: true})}>Widgets</a>
        <input
          aria-label="Search"
          autoFocus
          onChange={event => setSearch(event.target.value)}
          placeholder={`Search ${RouteTable.length} screens`}
          type="search"
          value={search}
        />
      </header>
      <p className="intro">Each opens on a phone, with sample data and a stand-in for the native app.</p>
      {hasOptions && <ListOptions onChange={setOptions} options={options} />}
      <nav aria-label="Features">
        {found.map(({feature}) => (
          <a key={feature} href={`#${feature}`}>
            {feature}
          </a>
        ))}
      </nav>
      <div className="features">
        {found.map(({feature, samples}) => (
          <section key={feature} id={feature}>
            <h2>
              {feature} <small>{samples.length}</small>
            </h2>
            {samples.map(([name, sample]) => (
              <a key={name} href={writeAddress({...options, page: name, data: sampleText(sample)})}>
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
