import {colors, fluidSvg, svg} from './svg';

const text = (x: number, y: number, size: number, color: string, words: string, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${color}" text-anchor="middle" font-family="sans-serif" ${more}>${words}</text>`;

/** A label with words. It fills the box that it is put in. */
export const label = (words: string, color: string) =>
  fluidSvg(
    `<rect width="100%" height="100%" rx="3" fill="${color}" opacity=".14"/>
    <text x="50%" y="52%" style="font-size:min(68vh,14px,${92 / words.length}vw)" fill="${color}" text-anchor="middle" dominant-baseline="central" font-family="sans-serif">${words}</text>`,
  );

/** The head of a screen or dialog about safety, with a shield. */
export const shieldHead = (title = '', remark = '', from = '#dfe9ff', to = '#f6f9ff', ink = '#2f5fc4') =>
  fluidSvg(
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <rect width="100%" height="100%" fill="url(#g)"/>
    <g font-family="sans-serif" fill="${ink}"><text x="14" y="62%" font-size="20" font-weight="bold">${title}</text><text x="14" y="80%" font-size="13">${remark}</text></g>
    <svg x="68%" y="40%" width="26%" height="52%" viewBox="0 0 24 24"><path d="M12 2l8.5 3v6c0 5.5-3.500 9-8.500 11-5-2-8.500-5.500-8.500-11V5z" fill="${colors.blue}" opacity=".85"/>
    <path d="M8 12l3 3 5.500-6" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
  );

/** The name of a tab, where the host carries it as a picture. */
export const tabName = (words: string, color: string) =>
  svg(120, 40, text(60, 27, 17, color, words, 'font-weight="bold"'));

/** A whole button, where the host carries it as a picture. */
export const buttonWith = (words: string, color: string, width = 268, height = 39) =>
  svg(
    width,
    height,
    `<rect width="${width}" height="${height}" rx="${height / 2}" fill="${color}"/>${text(width / 2, height * 0.64, height * 0.41, colors.white, words)}`,
  );

/** A big round button that is a picture. */
export const roundButton = (words: string, color: string) =>
  svg(
    150,
    150,
    `<circle cx="75" cy="75" r="75" fill="${color}" opacity=".12"/><circle cx="75" cy="75" r="63" fill="${color}"/>${text(75, 84, 26, colors.white, words, 'font-weight="bold"')}`,
  );

/** A round mark with one letter, such as those of the place of loading and of unloading. */
export const letterMark = (letter: string, color: string) =>
  svg(20, 20, `<circle cx="10" cy="10" r="10" fill="${color}"/>${text(10, 14.2, 12, colors.white, letter)}`);

/** The stages of a process across the whole screen, those that are reached in colour. */
export const stages = (names: string[], reached: number) =>
  svg(
    375,
    115,
    names
      .map((name, index) => {
        const x = (375 / names.length) * (index + 0.5);
        const color = index < reached ? colors.blue : colors.grey;
        const line = index
          ? `<path d="M${x - 375 / names.length + 24} 44H${x - 24}" stroke="${color}"/>`
          : '';
        return `${line}<circle cx="${x}" cy="44" r="14" fill="${color}"/>${text(x, 49, 14, colors.white, String(index + 1))}${text(x, 84, 14, color, name)}`;
      })
      .join(''),
  );

/** A remark on what stands above it, until a tap takes it away. */
export const bubble = (words: string) =>
  svg(
    220,
    50,
    `<path d="M22 11l8-9 8 9" fill="${colors.blue}"/><rect y="10" width="190" height="34" rx="6" fill="${colors.blue}"/>
    ${text(83, 32, 14, colors.white, words)}<path d="M168 23l8 8M176 23l-8 8" stroke="#fff" stroke-width="1.5" stroke-linecap="round"/>`,
  );

/** The mark that a clerk's stamp leaves. */
export const stamp = (words: string, color: string) =>
  svg(
    80,
    80,
    `<g transform="rotate(-18 40 40)" opacity=".75"><circle cx="40" cy="40" r="36" fill="none" stroke="${color}" stroke-width="2.5"/>
    <circle cx="40" cy="40" r="31" fill="none" stroke="${color}"/>${text(40, 46, 16, color, words, 'font-weight="bold"')}</g>`,
  );

const result = (color: string, sign: string) =>
  svg(
    120,
    120,
    `<circle cx="60" cy="60" r="56" fill="${color}" opacity=".1"/><circle cx="60" cy="60" r="40" fill="${color}"/>
    <path d="${sign}" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

export const success = () => result(colors.green, 'M43 61l12 12 23-25');
export const failure = () => result(colors.red, 'M47 47l26 26M73 47L47 73');

/** An empty parcel: nothing here yet. */
export const emptyList = () =>
  svg(
    150,
    150,
    `<ellipse cx="75" cy="122" rx="52" ry="8" fill="#eef1f6"/>
    <path d="M33 66l42-16 42 16v42l-42 14-42-14z" fill="#e4eaf4"/><path d="M75 82v40l42-14V66z" fill="#d5deed"/>
    <path d="M33 66l42 16-11 13-43-16zM117 66L75 82l11 13 43-16z" fill="#f0f4fa" stroke="#d5deed"/>
    <path d="M58 38c3-7 12-7 13 0s-9 6-8-1 13-9 22-17" fill="none" stroke="#c6d0e2" stroke-width="2" stroke-dasharray="4 4"/>
    <path d="M84 17l9-3-4 9z" fill="#9db6ec"/>`,
  );

export const portrait = () =>
  svg(
    60,
    60,
    `<circle cx="30" cy="30" r="30" fill="#dfe8fb"/><circle cx="30" cy="24" r="10" fill="#9db6ec"/>
    <path d="M11 53c2-12 10-17 19-17s17 5 19 17a30 30 0 0 1-38 0z" fill="#9db6ec"/>`,
  );

/** The box that waits for a photo. */
export const addPhoto = () =>
  svg(
    100,
    100,
    `<rect x="1" y="1" width="98" height="98" rx="6" fill="#f6f8fb" stroke="#cdd5e2" stroke-dasharray="5 4"/>
    <path d="M32 38h8l4-6h12l4 6h8v26H32z" fill="none" stroke="#a3abb8" stroke-width="3" stroke-linejoin="round"/>
    <circle cx="50" cy="50" r="7.5" fill="none" stroke="#a3abb8" stroke-width="3"/>`,
  );

/** Shows how a photo should look, where it is still to be taken. A `missing` one was asked for in vain. */
export const photoSample = (example: string, missing = false) => {
  const color = missing ? colors.red : colors.blue;
  return svg(
    330,
    155,
    `<rect x="1" y="1" width="328" height="153" rx="8" fill="#f3f7ff" stroke="${color}" stroke-dasharray="6 4"/>
    <image href="${example}" x="14" y="14" width="169" height="127" opacity=".75"/>
    <rect x="14" y="14" width="36" height="18" fill="#000" opacity=".45"/>${text(32, 27, 11, colors.white, '示例')}
    <circle cx="256" cy="62" r="26" fill="${color}"/><path d="M243 56h6l3-4h8l3 4h6v16h-26z" fill="none" stroke="#fff" stroke-width="2.4" stroke-linejoin="round"/>
    <circle cx="256" cy="63" r="4.5" fill="none" stroke="#fff" stroke-width="2.4"/>${text(256, 112, 14, color, missing ? '请上传照片' : '点击上传')}`,
  );
};

/** Words that the host carries as a picture, with a tick before them. */
export const successHeading = (words: string) =>
  svg(
    160,
    30,
    `<image href="${success()}" width="30" height="30"/>${text(94, 22, 20, colors.green, words, 'font-weight="bold"')}`,
  );

/** The mark of the wallet: money that travels by boat. */
export const walletMark = (words: string) =>
  svg(
    120,
    32,
    `<circle cx="15" cy="16" r="14" fill="${colors.blue}"/><path d="M6 17h18l-3 6H9zM14 6v9H8zM16 8v7h5z" fill="#fff"/>
    ${text(70, 23, 20, colors.black, words, 'font-weight="bold"')}`,
  );

/** A band with a promise, half-way up. */
export const promise = (title: string, words: string) =>
  fluidSvg(
    `<rect width="100%" height="100%" fill="#e3ecff"/><svg y="50%" overflow="visible"><g transform="translate(0 -25)">
    <path d="M27 11l13 4v10c0 8-5 13-13 16-8-3-13-8-13-16V15z" fill="${colors.blue}"/><path d="M21 26l5 5 8-10" fill="none" stroke="#fff" stroke-width="2.5"/>
    <g font-family="sans-serif"><text x="50" y="22" font-size="15" font-weight="bold" fill="${colors.blue}">${title}</text><text x="50" y="39" font-size="12" fill="#5b6b8c">${words}</text></g></g></svg>`,
  );

/** What somebody says on the phone, and what to think of it. */
export const phoneCall = (words: string, verdict: string) =>
  svg(
    360,
    160,
    `<rect width="360" height="160" fill="#edf2fd"/><rect x="44" y="26" width="62" height="110" rx="10" fill="#33435c"/><rect x="50" y="38" width="50" height="84" fill="#dfe8fb"/>
    <circle cx="75" cy="70" r="11" fill="#9db6ec"/><path d="M57 104c2-14 9-19 18-19s16 5 18 19z" fill="#9db6ec"/>
    <path d="M126 40h196a8 8 0 0 1 8 8v34a8 8 0 0 1-8 8H140l-16 12 2-12a8 8 0 0 1-8-8V48a8 8 0 0 1 8-8z" fill="#fff"/>${text(224, 70, 15, colors.black, words)}
    <image href="${verdict}" x="196" y="94" width="56" height="56"/>`,
  );

/** Shows how something may look, and says that it is an example. */
export const example = (picture: string) =>
  svg(
    400,
    300,
    `<image href="${picture}" width="400" height="300"/><path d="M0 0h108v40H0z" fill="#000" opacity=".55"/>${text(54, 28, 22, colors.white, '示例')}`,
  );

/** What to do, step by step, on a page as high as a phone. */
export const guide = (steps: [words: string, remark: string][]) =>
  svg(
    375,
    625,
    `<rect width="375" height="625" fill="#fff"/>${steps

      .map(([words, remark], index) => {
        const y = 62 + index * 120;
        const next =
          index < steps.length - 1 ? `<path d="M44 ${y + 26}v68" stroke="#d3dff9" stroke-width="3"/>` : '';
        return `${next}<circle cx="44" cy="${y}" r="18" fill="${colors.blue}"/>${text(44, y + 6, 17, colors.white, String(index + 1))}
        <text x="80" y="${y + 6}" font-size="17" fill="${colors.black}" font-family="sans-serif">${words}</text>
        <text x="80" y="${y + 32}" font-size="14" fill="${colors.grey}" font-family="sans-serif">${remark}</text>`;
      })
      .join('')}`,
  );

/** The first lines of an employment contract, with room at the right for a link. */
export const contractBand = () =>
  svg(
    362,
    90,
    `<rect width="362" height="90" fill="#eaf0fd"/><path d="M24 14h42l14 14v76H24z" fill="#fff" stroke="#c3d3f8"/><path d="M66 14v14h14" fill="none" stroke="#c3d3f8"/>
    <path d="M34 40h36M34 50h36M34 60h24" stroke="#b4c8f6" stroke-width="3"/><text x="98" y="52" font-size="16" font-weight="bold" fill="${colors.black}" font-family="sans-serif">电子雇佣合同</text>`,
    true,
  );

/** What lies behind a head or a card. */
export const backdrop = (from: string, to: string, isUpright = false) =>
  svg(
    100,
    100,
    `<defs><linearGradient id="g" x2="${isUpright ? 0 : 1}" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <rect width="100" height="100" fill="url(#g)"/>`,
    true,
  );

/** Behind two titles, one of which is chosen. */
export const halves = (left: string, right: string) =>
  svg(
    100,
    100,
    `<rect width="50" height="100" fill="${left}"/><rect x="50" width="50" height="100" fill="${right}"/>`,
    true,
  );

/** Any picture that nobody has drawn. The sign shows only where there is room for it. */
export const quietTile = () =>
  svg(
    100,
    100,
    `<style>g{display:none}@media(min-width:56px) and (min-height:40px){g{display:inline}}</style>
    <rect width="100" height="100" rx="8" fill="#e9eef6"/>
    <g fill="none" stroke="#c2ccdc" stroke-width="3" stroke-linejoin="round"><rect x="30" y="34" width="40" height="32" rx="4"/>
    <path d="M32 62l12-13 9 9 6-6 9 10"/><circle cx="59" cy="43" r="2.5"/></g>`,
  );
