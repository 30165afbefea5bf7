import {useState} from 'react';
import type {Section} from '../../Surface';
import {OrderCards} from './OrderCards';
import type {SurfaceProps} from './SurfaceProps';

/** A user who comes back from a screen finds the tab that he left. */
let lastTab = 0;

/** What a user of the host has before him when he opens it. */
export const HomeSurface = ({surface}: SurfaceProps) => {
  const {title, text, tabs = []} = surface.content;
  const [chosen, choose] = useState(lastTab);
  const tab = tabs[chosen] ?? tabs[0];

  return (
    <div className="host-home">
      <header>
        <b>{title.slice(0, 1)}</b>
        <h1>{title}</h1>
        <span>{text}</span>
        <button onClick={() => surface.close()}>All screens</button>
      </header>
      <main key={tab.title}>
        {tab.sections
          .filter(({answers}) => answers.length)
          .map(section => (
            <section key={section.title}>
              {section.title && <h2>{section.title}</h2>}
              <Answers section={section} surface={surface} />
            </section>
          ))}
      </main>
      <nav>
        {tabs.map(({title: name}, index) => (
          <button
            key={name}
            aria-current={name === tab.title}
            onClick={() => {
              lastTab = index;
              choose(index);
            }}
          >
            {name}
          </button>
        ))}
      </nav>
    </div>
  );
};

const Answers = ({section: {answers}, surface}: SurfaceProps & {section: Section}) => {
  if (answers[0].order) return <OrderCards answers={answers} surface={surface} />;
  return (
    <div className="host-menu">
      {answers.map(({label, note, value}) => (
        <button key={label} className={note && 'figure'} onClick={() => surface.answer(value)}>
          {note ? <strong>{note}</strong> : <i>{label.replace('我的', '')[0]}</i>}
          {label}
        </button>
      ))}
    </div>
  );
};
