/*
 * Builds small signs as SVG pictures from path data and a colour. The makers take the shape first
 * and return a function that waits for the colour, so the table holds functions and no picture is
 * put together while the module loads. Bare lines, discs and chevrons share `stroke`; they differ
 * in the box around the path and in what lies beneath it.
 */
import {colors, svg} from './svg';

type Icon = (color: string) => string;

/**
 * The round ends do more than soften the look: a piece only a tenth of a unit long, such as `v.1`
 * in the question and exclamation signs, comes out as a dot as wide as the stroke.
 */
const stroke = (path: string, color: string, width = 2) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * Left out, `width` goes on as `undefined`, so the default of 2 in `stroke` applies.
 */
const line =
  (path: string, width?: number): Icon =>
  color =>
    svg(24, 24, stroke(path, color, width));

/** A filled circle with a white sign in it. */
const disc =
  (path: string): Icon =>
  color =>
    svg(24, 24, `<circle cx="12" cy="12" r="11" fill="${color}"/>${stroke(path, colors.white)}`);

/** Chevrons are narrow: screens lay them out 10 wide and 18 high. */
const chevron =
  (path: string, width = 10, height = 18): Icon =>
  color =>
    svg(width, height, stroke(path, color, 1.8));

/**
 * Shorter than the bare tick, which spans x 4 to 20: this one runs from 7 to 17.5 and so stays
 * within the disc of radius 11.
 */
const tick = 'M7 12.5l3.5 3.5 7-8';
const cross = 'M8 8l8 8M16 8l-8 8';

/**
 * `satisfies` checks the entries but keeps their exact keys, so a misspelt icon name is a type
 * error. Annotated as a `Record<string, Icon>`, the table would accept any name.
 */
export const icons = {
  left: chevron('M8.5 1.5L1.5 9l7 7.5'),
  right: chevron('M1.5 1.5L8.5 9l-7 7.5'),
  up: chevron('M1.5 8.5L9 1.5l7.5 7', 18, 10),
  down: chevron('M1.5 1.5L9 8.5l7.5-7', 18, 10),
  longArrow: (color: string) => svg(40, 10, stroke('M1 5h37M33 1l5 4-5 4', color, 1.5)),
  swap: line('M4 8h15l-4-4M20 16H5l4 4'),
  cross: line('M5 5l14 14M19 5L5 19'),
  crossDisc: disc(cross),
  tick: line('M4 12.5l5.5 5.5L20 6.5'),
  tickDisc: disc(tick),
  // The white filling hides what lies behind the ring. Half the stroke falls outside the radius,
  // so the edge is at 10.5 + 0.75 = 11.25, still inside the box's 12.
  ring: (color: string) =>
    svg(24, 24, `<circle cx="12" cy="12" r="10.5" fill="#fff" stroke="${color}" stroke-width="1.5"/>`),
  dot: (color: string) =>
    svg(
      24,
      24,
      `<circle cx="12" cy="12" r="11" fill="${color}" opacity=".25"/><circle cx="12" cy="12" r="6" fill="${color}"/>`,
    ),
  question: disc('M9 9.5a3 3 0 1 1 4.3 2.7c-.9.5-1.3 1-1.3 1.9M12 17.4v.1'),
  exclamation: disc('M12 6.5v7M12 17.3v.1'),
  info: disc('M12 10.5v7M12 6.7v.1'),
  warning: line('M12 4l9 16H3zM12 10v5M12 17.4v.1', 1.8),
  home: line('M3.5 11.5L12 4l8.5 7.5M6 9.5V20h12V9.5M10 20v-5.5h4V20', 1.8),
  search: line('M10.5 17a6.5 6.5 0 1 0 0-13 6.5 6.5 0 0 0 0 13zM15.5 15.5L20 20'),
  plus: line('M12 4v16M4 12h16'),
  pencil: line('M4 20l1-4.5L16.5 4 20 7.5 8.5 19zM14 6.5l3.5 3.5'),
  bin: line('M4 7h16M9.5 7V4h5v3M6.5 7l1 13h9l1-13M10.5 11v5.5M13.5 11v5.5', 1.8),
  copy: line('M9 9h11v11H9zM15 9V4H4v11h5', 1.8),
  phone: line(
    'M5 4h4l1.5 5L8 11c1.2 2.4 2.6 3.8 5 5l2-2.5 5 1.5v4c0 .6-.4 1-1 1C11 20 4 13 4 5c0-.6.4-1 1-1z',
    1.8,
  ),
  device: line('M7 2.5h10v19H7zM10.5 18.5h3', 1.7),
  headset: line('M5 14v-2a7 7 0 0 1 14 0v2M5 13h2.5v5H5zM16.5 13H19v5h-2.5zM19 18c0 2-2 3-5 3', 1.8),
  message: line('M4 5h16v11h-8l-4 4v-4H4zM8 9h8M8 12h5', 1.8),
  pin: line(
    'M12 21s-7-6.5-7-11.5a7 7 0 0 1 14 0C19 14.5 12 21 12 21zM12 12a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5z',
    1.8,
  ),
  clock: line('M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18zM12 7v5.5l3.5 2', 1.8),
  person: line('M12 11.5a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM4.5 20.5c.5-4 3.5-6 7.5-6s7 2 7.5 6', 1.8),
  truck: line(
    'M2.5 6h11v11h-11zM13.5 10h4.5l3.5 3.5V17h-8M7 19.5a2 2 0 1 0 0-4 2 2 0 0 0 0 4zM17 19.5a2 2 0 1 0 0-4 2 2 0 0 0 0 4z',
    1.6,
  ),
  paper: line('M6 3h8.5L19 7.5V21H6zM14 3v5h5M9 12.5h7M9 16.5h5', 1.7),
  card: line('M3 6h18v12.5H3zM3 10.5h18M6.5 15h4', 1.7),
  coupon: line('M3 6.5h18V10a2 2 0 0 0 0 4v3.5H3V14a2 2 0 0 0 0-4zM14.5 7v10', 1.7),
  coin: line('M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18zM8.5 7.5L12 12l3.5-4.5M12 12v5.5M9 12.5h6M9 15h6', 1.7),
  drop: line('M12 3s6.5 6.8 6.5 11.3a6.5 6.5 0 0 1-13 0C5.5 9.8 12 3 12 3z', 1.8),
  shield: line('M12 3l7.5 2.5V11c0 5-3 8-7.5 10-4.5-2-7.5-5-7.5-10V5.5zM8.5 12l2.5 2.5L15.5 9.5', 1.7),
  scales: line('M12 4v16M7 20h10M4 7h16M5.5 7L2.5 14h6zM18.5 7l-3 7h6z', 1.7),
  gift: line(
    'M4 11h16v9.5H4zM3 7.5h18V11H3zM12 7.5v13M12 7.5C9 7.5 7 6 8 4.5S12 5 12 7.5c0-2.5 3-4.5 4-3s-1 3-4 3z',
    1.6,
  ),
  eye: line(
    'M2.5 12S6 6 12 6s9.5 6 9.5 6-3.5 6-9.5 6-9.5-6-9.5-6zM12 14.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5z',
    1.7,
  ),
  star: (color: string) =>
    svg(
      24,
      24,
      `<path d="M12 2.5l2.9 6 6.6.9-4.8 4.6 1.2 6.6L12 17.5l-5.9 3.1 1.2-6.6L2.5 9.4l6.6-.9z" fill="${color}"/>`,
    ),
  // Fits `Icon` without a parameter, since TypeScript accepts a function that ignores its
  // arguments.
  play: () =>
    svg(
      24,
      24,
      `<circle cx="12" cy="12" r="11" fill="#0" opacity=".5"/><path d="M9.5 7.5v9l7-4.5z" fill="#fff"/>`,
    ),
  stepLine: (color: string) =>
    svg(2, 24, `<path d="M1 0v24" stroke="${color}" stroke-dasharray="3 2"/>`, true),
} satisfies Record<string, Icon>;
