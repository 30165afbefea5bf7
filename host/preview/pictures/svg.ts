/** A drawing as an address that an image can show. A `stretched` one follows any box that it is put in. */
export const svg = (width: number, height: number, body: string, stretched = false) => {
  const fit = stretched ? ' preserveAspectRatio="none"' : '';
  const text = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"${fit}>${body}</svg>`;
  return `data:image/svg+xml,${encodeURIComponent(text)}`;
};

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
