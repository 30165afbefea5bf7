/** Where the host keeps its pictures. */
export const PICTURES = 'https://pictures.carrier.example/';

/** A stored photo. The preview draws it by its name; preview/pictures has the names: photos.ts, papers.ts, scenes.ts. */
export const photo = (name: string) => `${PICTURES}${name}.jpg`;
