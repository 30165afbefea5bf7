const address = (size: string, body: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg"${size}>${body}</svg>`)}`;

/** A drawing as an address that an image can show. A `stretched` one follows any box that it is put in. */
export const svg = (width: number, height: number, body: string, stretched = false) =>
  address(` viewBox="0 0 ${width} ${height}"${stretched ? ' preserveAspectRatio="none"' : ''}`, body);

/** One that has the size of its box, and measures itself by it: in per cent, vw and vh. */
export const fluidSvg = (body: string) => address('', body);

export const colors = {
  blue: '#5086fc',
  red: '#fe4444',
  orange: '#ff9b1a',
  green: '#1fb56c',
  gold: '#c8984b',
  black: '#333333',
  grey: '#a3abb8',
  pale: '#d3d9e3',
  white: '#ffffff',
};
