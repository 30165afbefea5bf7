/*
 * Draws the album's photos as SVG scenes of 400 by 300, put together from shared pieces of markup.
 * The entries are functions, so a photo is drawn only when it is called for. Within a scene the
 * order of the pieces matters: what comes later in the string covers what came before, so the
 * background goes first and wheels follow the body they belong to. The sample papers are spread in
 * at the end, where one with the same key would replace a photo.
 */
import {papers} from './papers';
import {svg} from './svg';

/**
 * The rectangle fills the whole frame. The hills reach down to y 200, 4 below the upper edge of
 * `yard`, so no strip of sky shows between the two.
 */
const sky =
  '<rect width="400" height="300" fill="#cfe0ee"/><path d="M0 150l70-38 60 26 80-46 90 50 100-30v88H0z" fill="#b3c7d3"/>';
/**
 * Has to come after `sky`, whose rectangle would otherwise cover it.
 */
const yard =
  '<rect y="196" width="400" height="104" fill="#9a9c9b"/><path d="M0 236h400" stroke="#c9cac6" stroke-width="3" stroke-dasharray="34 22"/>';
/**
 * `x` and `y` are the centre. The default height suits the truck seen from the side: the wheel
 * spans y 205 to 239 and overlaps the chassis bar at 204 to 214. Scenes that show a truck from
 * another side pass their own height.
 */
const wheel = (x: number, y = 222) =>
  `<circle cx="${x}" cy="${y}" r="17" fill="#2c2f33"/><circle cx="${x}" cy="${y}" r="7" fill="#a9b0b5"/>`;
/**
 * `x` and `y` are the upper left corner, and the number is centred 37 further right, at half the
 * width of 74. To centre a plate, take 37 from the middle of the vehicle: the rear of the truck
 * has its middle at 200, hence 163.
 */
const plate = (x: number, y: number, number: string) =>
  `<rect x="${x}" y="${y}" width="74" height="20" rx="2" fill="#f3c53a" stroke="#3d3310"/>
  <text x="${x + 37}" y="${y + 15}" font-size="13" font-weight="bold" text-anchor="middle" font-family="sans-serif" fill="#222">${number}</text>`;

/**
 * One size for all, because `sky` and `yard` have their coordinates written for this frame.
 */
const photo = (body: string) => svg(400, 300, body);

/** The photos in the album of the stand-in's phone, by the name of their file. */
export const photos: Record<string, () => string> = {
  // The box spans x 30 to 266 and the cab begins at 274, so the wheels at 76, 116 and 236 stand
  // under the box and the one at 326 under the cab.
  truck: () =>
    photo(
      `${sky}${yard}<rect x="30" y="92" width="236" height="112" fill="#2f6fb3"/><path d="M30 108h236M30 190h236" stroke="#28609c" stroke-width="3"/>
      <path d="M274 204V110h54l34 46v48z" fill="#e8eaec"/><path d="M290 122h32l24 34h-56z" fill="#52687a"/><rect x="346" y="180" width="18" height="10" fill="#f6d76a"/>
      <rect x="30" y="204" width="334" height="10" fill="#44484c"/>${wheel(76)}${wheel(116)}${wheel(236)}${wheel(326)}`,
    ),
  'truck-rear': () =>
    photo(
      `${sky}${yard}<rect x="112" y="52" width="176" height="164" fill="#c9cdd1"/><path d="M200 56v156M126 66h60v136h-60zM214 66h60v136h-60z" fill="none" stroke="#90979d" stroke-width="3"/>
      <rect x="106" y="214" width="188" height="20" fill="#43474b"/>${plate(163, 236, '苏E*****')}<rect x="114" y="218" width="24" height="11" fill="#d6322c"/>
      <rect x="262" y="218" width="24" height="11" fill="#d6322c"/>${wheel(134, 252)}${wheel(266, 252)}`,
    ),
  // Twelve sacks, three rows of four, with row 0 at the bottom since `y` falls by 42 per row: 196,
  // 154, 112. Steps of 58 and 42 leave gaps of 2 around sacks of 56 by 40. The last column starts
  // at 84 + 3 * 58 = 258 and ends at 314, inside the back wall, which ends at 330.
  cargo: () =>
    photo(
      `<rect width="400" height="300" fill="#6d7479"/><path d="M0 0h400L330 60H70z" fill="#878f94"/><path d="M70 60h260v160H70z" fill="#9aa2a7"/><path d="M0 300l70-80h260l70 80z" fill="#7a5c3f"/>
      ${[0, 1, 2]
        .map(row =>
          [0, 1, 2, 3]
            .map(
              column =>
                `<rect x="${84 + column * 58}" y="${196 - row * 42}" width="56" height="40" rx="9" fill="#efe9da" stroke="#cfc7b2"/><path d="M${96 + column * 58} ${216 - row * 42}h32" stroke="#c1453b" stroke-width="5"/>`,
            )
            .join(''),
        )
        .join('')}`,
    ),
  'person-truck': () =>
    photo(
      `${sky}${yard}<path d="M150 214V66h172v148z" fill="#d8402f"/><path d="M166 82h140v58H166z" fill="#4d6272"/><rect x="166" y="158" width="140" height="22" fill="#a82f22"/>
      <rect x="154" y="190" width="26" height="14" fill="#f6e7a6"/><rect x="292" y="190" width="26" height="14" fill="#f6e7a6"/>${plate(199, 196, '苏E*****')}${wheel(172, 228)}${wheel(300, 228)}
      <circle cx="92" cy="116" r="19" fill="#e0b08c"/><path d="M72 112a20 20 0 0 1 40 0z" fill="#f2c230"/><path d="M60 206v-42c0-18 12-26 32-26s32 8 32 26v42z" fill="#ef7d22"/>
      <path d="M76 142v64M108 142v64" stroke="#f6ecc0" stroke-width="6"/><path d="M70 206h18v62H70zM96 206h18v62H96z" fill="#33435c"/>`,
    ),
  'loading-dock': () =>
    photo(
      `<rect width="400" height="300" fill="#dfe3e6"/><path d="M0 0h400v54H0z" fill="#3d6d9e"/><rect x="40" y="84" width="130" height="128" fill="#7f8b95"/><rect x="230" y="84" width="130" height="128" fill="#7f8b95"/>
      <path d="M40 100h130M40 116h130M40 132h130M230 100h130M230 116h130M230 132h130M230 148h130M230 164h130M230 180h130M230 196h130" stroke="#6c7780" stroke-width="2"/>
      <rect x="52" y="144" width="106" height="68" fill="#2b3238"/><rect y="212" width="400" height="88" fill="#a8aaa7"/><rect x="62" y="166" width="40" height="46" fill="#c49a63"/>
      <path d="M104 212v-52h6v46h26v6z" fill="#e3a51c"/><text x="105" y="40" font-size="24" fill="#fff" text-anchor="middle" font-family="sans-serif">3 号月台</text>
      <text x="295" y="40" font-size="24" fill="#fff" text-anchor="middle" font-family="sans-serif">4 号月台</text>`,
    ),
  'id-card': () =>
    photo(
      `<rect width="400" height="300" fill="#56606a"/><rect x="40" y="46" width="320" height="208" rx="14" fill="#dceaf2"/><path d="M40 190c90-50 200 40 320-30v80a14 14 0 0 1-14 14H54a14 14 0 0 1-14-14z" fill="#c9dfea"/>
      <g font-size="15" font-family="sans-serif" fill="#333"><text x="62" y="90">姓名　***</text><text x="62" y="120">性别　男　民族　汉</text><text x="62" y="150">出生　**** 年 ** 月 ** 日</text>
      <text x="62" y="226">公民身份号码　******************</text></g><rect x="262" y="74" width="76" height="100" fill="#f4f7f9"/><circle cx="300" cy="112" r="19" fill="#d9ab89"/><path d="M281 106a19 19 0 0 1 38 0z" fill="#2b2b2b"/>
      <path d="M266 174c2-26 16-36 34-36s32 10 34 36z" fill="#40536d"/>`,
    ),
  'id-card-back': () =>
    photo(
      `<rect width="400" height="300" fill="#56606a"/><rect x="40" y="46" width="320" height="208" rx="14" fill="#dceaf2"/><path d="M40 190c90-50 200 40 320-30v80a14 14 0 0 1-14 14H54a14 14 0 0 1-14-14z" fill="#c9dfea"/>
      <circle cx="94" cy="100" r="28" fill="#d6322c" opacity=".85"/><g font-family="sans-serif" fill="#333"><text x="234" y="98" font-size="18" text-anchor="middle">中华人民共和国</text>
      <text x="234" y="128" font-size="24" font-weight="bold" text-anchor="middle">居民身份证</text><text x="84" y="196" font-size="14">签发机关　苏州市公安局</text><text x="84" y="224" font-size="14">有效期限　2018.04.12-2038.04.12</text></g>`,
    ),
  ...papers,
};
