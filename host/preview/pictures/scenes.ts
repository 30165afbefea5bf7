/*
 * Draws service stations and advertisements as SVG pictures of 400 by 300, under the names by
 * which they are looked up. Places are built from a shared outdoor background, truck fronts and
 * white lettering, laid over each other in the order of the string. The activities differ only in
 * their words and two colours, so `banner` makes a drawing function for each of them.
 */
import {svg} from './svg';

/**
 * `x` is the middle of the words and `y` their baseline. The letters are white, so they need a
 * coloured ground drawn before them. The two lines of a banner stand at 146 and 184, near the
 * middle of its height.
 */
const words = (x: number, y: number, size: number, text: string) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="bold" text-anchor="middle" font-family="sans-serif" fill="#fff">${text}</text>`;

/**
 * The hills reach down to y 228 and the ground, drawn last, covers them from 206 on. Swapped, the
 * hills would lie over the ground.
 */
const outdoors = `<rect width="400" height="300" fill="#cfe0ee"/><path d="M0 150l90-34 70 22 90-40 150 40v90H0z" fill="#b3c7d3"/><rect y="206" width="400" height="94" fill="#9a9c9b"/>`;

/**
 * `x` is the left edge of a truck 72 wide, and every part is placed from it, so one number moves
 * the whole. In the truck park the fronts stand 94 apart, as do the painted lines: the truck at 24
 * ends at 96, between the lines at 12 and 106. In the repair shop 83 + 36 = 119 is the middle of
 * the bay from 54 to 184.
 */
const front = (x: number, color: string) =>
  `<rect x="${x}" y="128" width="72" height="92" rx="4" fill="${color}"/><rect x="${x + 8}" y="138" width="56" height="34" fill="#52687a"/>
  <rect x="${x + 6}" y="200" width="60" height="12" fill="#33383d"/><path d="M${x + 8} 220h14v12h-14zM${x + 50} 220h14v12h-14z" fill="#2c2f33"/>`;

/** What an activity is advertised with: it shows cut to a wide band. */
const banner = (title: string, offer: string, from: string, to: string) => () =>
  svg(
    400,
    300,
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <rect width="400" height="300" fill="url(#g)"/><g fill="#fff" opacity=".14"><circle cx="352" cy="110" r="66"/><circle cx="310" cy="208" r="40"/></g>
    ${words(150, 146, 30, title)}${words(150, 184, 18, offer)}`,
  );

/** What the platform shows of its service stations and activities. */
export const scenes: Record<string, () => string> = {
  'service-station': () =>
    svg(
      400,
      300,
      `${outdoors}<rect x="40" y="92" width="320" height="124" fill="#eef1f3"/><rect x="30" y="72" width="340" height="40" fill="#2f6fb3"/>${words(200, 100, 24, '卡友服务站')}
      <path d="M60 132h76v50H60zM264 132h76v50h-76z" fill="#7f9cb5"/><path d="M168 132h64v84h-64z" fill="#52687a"/><path d="M200 132v84" stroke="#eef1f3" stroke-width="3"/>
      <path d="M30 262h60M130 262h60M230 262h60M330 262h60" stroke="#d6d7d2" stroke-width="4"/>`,
    ),
  'truck-park': () =>
    svg(
      400,
      300,
      `${outdoors}${front(24, '#d8402f')}${front(118, '#2f6fb3')}${front(212, '#e8eaec')}${front(306, '#3f8f5f')}
      <path d="M12 232v60M106 232v60M200 232v60M294 232v60M388 232v60" stroke="#e9e9e4" stroke-width="4"/>`,
    ),
  // An indoor scene, so it paints its own wall and floor in place of `outdoors`. The floor begins
  // at 214, and the table comes after the seat in the string so that it stands in front.
  lounge: () =>
    svg(
      400,
      300,
      `<rect width="400" height="300" fill="#f2ead9"/><rect y="214" width="400" height="86" fill="#c9a87c"/><rect x="40" y="40" width="120" height="84" fill="#cfe0ee" stroke="#a98f6b" stroke-width="5"/>
      <path d="M100 40v84" stroke="#a98f6b" stroke-width="4"/><path d="M56 160a12 12 0 0 1 12-12h150a12 12 0 0 1 12 12v50H56z" fill="#4f7f9e"/><path d="M40 180h24v50H40zM222 180h24v50h-24zM60 200h166v30H60z" fill="#416c87"/>
      <rect x="110" y="244" width="100" height="10" fill="#7b5a3a"/><path d="M120 254v28M200 254v28" stroke="#7b5a3a" stroke-width="6"/>
      <rect x="304" y="128" width="48" height="96" rx="4" fill="#fbfcfd"/><path d="M310 128c-6-44 42-44 36 0z" fill="#8fc0dd"/><path d="M316 152h8v8h-8zM332 152h8v8h-8z" fill="#416c87"/>`,
    ),
  'repair-shop': () =>
    svg(
      400,
      300,
      `${outdoors}<rect x="30" y="58" width="340" height="160" fill="#dfe3e6"/><rect x="30" y="58" width="340" height="34" fill="#e08a1e"/>${words(200, 82, 20, '商用车维修')}
      <path d="M54 106h130v112H54zM216 106h130v112H216z" fill="#3a434b"/>${front(83, '#d8402f')}<path d="M216 106h130v46H216z" fill="#7f8b95"/><path d="M216 118h130M216 130h130M216 142h130" stroke="#6c7780" stroke-width="2"/>
      <circle cx="252" cy="206" r="16" fill="#1f2327"/><circle cx="252" cy="206" r="6" fill="#a9b0b5"/><circle cx="290" cy="206" r="16" fill="#1f2327"/><circle cx="290" cy="206" r="6" fill="#a9b0b5"/>`,
    ),
  'activity-fuel': banner('加油立减', '每升最高省 0.8 元', '#ff9b1a', '#fe5b2e'),
  'activity-safety': banner('安全行车月', '无违章送保养券', '#3b6ff0', '#5aa2fc'),
  'activity-welfare': banner('公益星计划', '每单攒一颗星，捐给山区学校', '#e0574f', '#f59a6c'),
  'activity-points': banner('运单换积分', '积分兑换好礼', '#1fb56c', '#53c98f'),
};
