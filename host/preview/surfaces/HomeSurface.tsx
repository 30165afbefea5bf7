/*
 * Draws the host's home: a header, the sections of one tab and a bar to change tabs. Sections
 * without answers are dropped first, and `Answers` then picks a form for each of the rest. A press
 * there hands the answer's value to `surface.answer`, while the header's button closes the
 * surface.
 */
import {useState} from 'react';
import type {Section} from '../../Surface';
import {icons} from '../pictures/icons';
import {emptyList} from '../pictures/illustrations';
import {colors} from '../pictures/svg';
import {OrderCards} from './OrderCards';
import type {SurfaceProps} from './SurfaceProps';

/** A user who comes back from a screen finds the tab that he left. */
let lastTab = 0;

/** What a user of the host has before him when he opens it. */
export const HomeSurface = ({surface}: SurfaceProps) => {
  const {title, text, tabs = []} = surface.content;
  const [chosen, choose] = useState(lastTab);
  // The remembered index may lie past the end when the tabs are fewer than before, so the first
  // tab steps in. At least one tab is needed, as the next line reads its sections.
  const tab = tabs[chosen] ?? tabs[0];
  // The keys and `Answers` below read `answers[0]`, so empty sections must go before drawing.
  const sections = tab.sections.filter(({answers}) => answers.length);

  return (
    <div className="host-home">
      <header>
        <b>{title.slice(0, 1)}</b>
        <h1>{title}</h1>
        <span>{text}</span>
        <button onClick={() => surface.close()}>All screens</button>
      </header>
      <main key={tab.title}>
        {sections.map(section => (
          <section key={section.answers[0].label}>
            {section.title && <h2>{section.title}</h2>}
            <Answers section={section} surface={surface} />
          </section>
        ))}
        {!sections.length && (
          <p className="host-empty">
            <img alt="" src={emptyList()} />
            暂无{tab.title}
          </p>
        )}
      </main>
      <nav>
        {tabs.map(({title: name, icon}, index) => (
          <button
            key={name}
            aria-current={name === tab.title}
            onClick={() => {
              // The module's variable outlives this component, and the state makes it draw again,
              // so both are set.
              lastTab = index;
              choose(index);
            }}
          >
            <img alt="" src={icons[icon](name === tab.title ? colors.blue : colors.grey)} />
            {name}
          </button>
        ))}
      </nav>
    </div>
  );
};

/**
 * The first answer decides for the whole section: with an order it becomes cards, which skip
 * answers that have none. Otherwise a section with text becomes an invitation, and one without
 * becomes a menu.
 */
const Answers = ({section: {text, answers}, surface}: SurfaceProps & {section: Section}) => {
  if (answers[0].order) return <OrderCards answers={answers} surface={surface} />;
  if (text) {
    return (
      <div className="host-invitation">
        <p>{text}</p>
        {answers.map(({label, value}) => (
          <button key={label} onClick={() => surface.answer(value)}>
            {label}
          </button>
        ))}
      </div>
    );
  }
  return (
    <div className="host-menu">
      {answers.map(({label, note, icon, value}) => (
        <button key={label} className={note && 'figure'} onClick={() => surface.answer(value)}>
          {icon && <img alt="" src={icons[icon](colors.blue)} />}
          {note && <strong>{note}</strong>}
          {label}
        </button>
      ))}
    </div>
  );
};
