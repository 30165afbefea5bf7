/*
 * Draws the box that asks for a photo of a paper, choosing title and sign from the picture's name
 * alone. The name passes two tests in turn: `PAPERS` decides whether it is of a paper at all, then
 * the first matching row of `titles` says which one. `place` puts the drawing together, in red and
 * with a request to try again if the name ends as a wrong one.
 */
import {colors, fluidSvg} from './svg';

type Sign = 'portrait' | 'emblem' | 'truck' | 'lines';

/**
 * `lines` adds nothing here, as its sign is just the grey bars that `place` draws for every paper.
 */
const signs: Record<Sign, string> = {
  portrait:
    '<rect x="146" y="24" width="40" height="48" rx="4" fill="#dfe8fb"/><circle cx="166" cy="41" r="9" fill="#b4c8f6"/><path d="M149 72c1-14 9-18 17-18s16 4 17 18z" fill="#b4c8f6"/>',
  emblem:
    '<circle cx="44" cy="44" r="19" fill="#f6c9c6"/><path d="M44 31l4 9 10 1-7.500 6.500 2.200 10-8.700-5.200-8.700 5.200 2.200-10L30 41l10-1z" fill="#e2685f"/>',
  truck:
    '<path d="M140 30h26v32h-26zM168 40h12l10 11v11h-22z" fill="#b4c8f6"/><circle cx="150" cy="64" r="6" fill="#7fa0ef"/><circle cx="178" cy="64" r="6" fill="#7fa0ef"/>',
  lines: '',
};

/** Where the photo of a paper belongs: which one, what to see on it, and that a tap takes it. */
const place = (title: string, sign: Sign, isWrong: boolean) => {
  const color = isWrong ? colors.red : colors.blue;
  const words = isWrong ? '请重新拍摄' : '点击拍摄';
  // The emblem stands at the left, from x 25 to 63, so the bars begin after it at 76. The other
  // signs begin at 140 or beyond, and bars from 24 that are 104 wide end before them at 128.
  const left = sign === 'emblem' ? 76 : 24;
  return fluidSvg(
    `<rect width="100%" height="100%" rx="8" fill="#eaf0fd"/>
    <svg width="100%" height="100%" viewBox="0 0 210 132"><rect x="8" y="8" width="194" height="116" rx="6" fill="#fff" stroke="#c3d3f8"/>
    ${signs[sign]}<g fill="#d3dff9"><rect x="${left}" y="28" width="${sign === 'lines' ? 160 : 104}" height="7" rx="3.5"/><rect x="${left}" y="46" width="80" height="7" rx="3.5"/></g>
    <circle cx="105" cy="72" r="17" fill="${color}"/><path d="M95 67h5l2.500-4h5l2.500 4h5v12H95z" fill="none" stroke="#fff" stroke-width="2" stroke-linejoin="round"/><circle cx="105" cy="73" r="3.500" fill="none" stroke="#fff" stroke-width="2"/>
    <text x="105" y="108" font-size="12" fill="${color}" text-anchor="middle" font-family="sans-serif">${words}${title}</text></svg>`,
  );
};

const template = 'certification_driver_license_template_diagram';

/**
 * The first match wins, so a new row takes names from those below it. Underscore and `$` keep the
 * numbers apart: a name ending in `diagram_14` does not match `diagram_4$`.
 */
const titles: [RegExp, title: string, sign?: Sign][] = [
  [/diagram_4$|^faren_license|id_card_front/, '身份证人像面', 'portrait'],
  [/diagram_5$|id_card_back/, '身份证国徽面', 'emblem'],
  [/diagram_8$|driving_main|canedit/, '行驶证'],
  [/driving_annual/, '行驶证年检页'],
  [/diagram_(10|14)$|^transport/, '道路运输证'],
  [/diagram_11$/, '道路运输证副页'],
  [/diagram_13$|plate_front/, '临牌正面'],
  [/diagram_12$|plate_back/, '临牌反面'],
  [/diagram_17$|^qualification/, '从业资格证', 'portrait'],
  [/diagram_9$/, '经营许可证'],
  [/diagram_23$/, '本人与车头', 'truck'],
  [/diagram_24$/, '车尾与车身', 'truck'],
  [/business_license/, '营业执照'],
  [new RegExp(`${template}(_25)?$|^driver_licence`), '驾驶证', 'portrait'],
];

const PAPERS =
  /_digital|_annual|^qualification|_main$|template|diagram|_license$|modelpic_new|canedit|^(id_card|driver_licence|transport|temporary_plate)_/;

/** By the name of the picture, if it is of a paper. A digital one is a picture of the screen, but shows the same. */
export const paperPlace = (name: string) => {
  if (!PAPERS.test(name)) return undefined;
  // A name such as `modelpic_new` passes `PAPERS` but matches no row, and gets the general title
  // with plain bars.
  const [, title = '证件', sign = 'lines'] = titles.find(([words]) => words.test(name)) ?? [];
  return place(title, sign, /wrong$|_err$/.test(name));
};
