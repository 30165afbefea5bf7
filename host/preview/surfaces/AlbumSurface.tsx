/*
 * Offers the surface's pictures as a grid and keeps the chosen ones in local state, in the order
 * they were tapped. The surface hears nothing until the user finishes, when the whole list goes to
 * `surface.choose`; cancelling just closes it.
 */
import {useState} from 'react';
import {hostPictureUrl} from '../pictures/hostPictureUrl';
import type {SurfaceProps} from './SurfaceProps';

/** Camera and album in one: a photo is "taken" by choosing it. */
export const AlbumSurface = ({surface}: SurfaceProps) => {
  // Content that gives no `most` lets one picture be chosen.
  const {title, pictures = [], most = 1} = surface.content;
  const [chosen, setChosen] = useState<string[]>([]);

  // With `most` at 3, a fourth picture is ignored until a chosen one is tapped off, which moves
  // the later numbers down by one. With `most` at 1, a new tap replaces the choice.
  const toggle = (picture: string) => {
    if (chosen.includes(picture)) setChosen(chosen.filter(each => each !== picture));
    else if (most === 1) setChosen([picture]);
    else if (chosen.length < most) setChosen([...chosen, picture]);
  };

  return (
    <div className="host-page">
      <header>
        <button onClick={() => surface.close()}>取消</button>
        <h1>{title}</h1>
        <button className="main" disabled={!chosen.length} onClick={() => surface.choose(chosen)}>
          {chosen.length && most > 1 ? `完成(${chosen.length}/${most})` : '完成'}
        </button>
      </header>
      <div className="host-album">
        {pictures.map((picture, index) => (
          <button
            key={picture}
            aria-label={`照片${index + 1}`}
            aria-pressed={chosen.includes(picture)}
            onClick={() => toggle(picture)}
            style={{backgroundImage: `url("${hostPictureUrl(picture)}")`}}
          >
            <i>{chosen.includes(picture) ? chosen.indexOf(picture) + 1 : ''}</i>
          </button>
        ))}
      </div>
    </div>
  );
};
