/*
 * Shows one of the surface's pictures at a time, or its address as text when it has none.
 */
import {useState} from 'react';
import {hostPictureUrl} from '../pictures/hostPictureUrl';
import type {SurfaceProps} from './SurfaceProps';

/** A tap beside the two arrows leaves the viewer. */
export const ViewerSurface = ({surface}: SurfaceProps) => {
  const {title, address, pictures = []} = surface.content;
  const [index, setIndex] = useState(0);
  // Adding the length keeps the remainder from going negative: with three pictures, a step back
  // from 0 gives 2. The arrows need two pictures or more, so the divisor is never zero.
  const turn = (step: number) => setIndex((index + step + pictures.length) % pictures.length);

  return (
    <div className="host-viewer" onClick={() => surface.close()}>
      <span>{pictures.length > 1 ? `${index + 1}/${pictures.length}` : title}</span>
      {pictures.length ? <img alt={title} src={hostPictureUrl(pictures[index])} /> : <p>{address}</p>}
      {pictures.length > 1 && (
        <nav onClick={event => event.stopPropagation()}>
          <button aria-label="上一张" onClick={() => turn(-1)}>
            ‹
          </button>
          <button aria-label="下一张" onClick={() => turn(1)}>
            ›
          </button>
        </nav>
      )}
    </div>
  );
};
