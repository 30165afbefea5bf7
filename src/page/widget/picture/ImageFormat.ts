/** The file format of a picture that the host app carries; its name in small letters is the extension. */
export enum ImageFormat {
  PNG,
  JPG,
  GIF,
  WEBP,
}
