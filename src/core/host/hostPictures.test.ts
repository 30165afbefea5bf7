import {readdirSync, readFileSync} from 'node:fs';
import {hostPictures, isUnknownPicture} from './hostPictures';

const SOURCES = `${__dirname}/../..`;
const files = readdirSync(SOURCES, {recursive: true, encoding: 'utf8'}).filter(file =>
  /(?<!\.test)\.tsx?$/.test(file),
);

const firstWord = (name: string) => name.split('_')[0];
const firstWords = new Set(hostPictures.map(firstWord));
// Usage records begin like this, too.
firstWords.delete('pick');

/** The texts in a source file that name a picture: those that begin like one, and those given to a widget as its `source`. */
const picturesIn = (source: string) => [
  ...Array.from(source.matchAll(/['"]([a-z]+_\w+)['"]/g), ([, name]) => name).filter(name =>
    firstWords.has(firstWord(name)),
  ),
  ...Array.from(source.matchAll(/ source="(\w+)"/g), ([, name]) => name),
];

// A test that opens screens sees only the pictures that it meets, and a phone reports none that it lacks.
test('the host carries every picture that the screens name', () => {
  const unknown = files.flatMap(file =>
    picturesIn(readFileSync(`${SOURCES}/${file}`, 'utf8'))
      .filter(isUnknownPicture)
      .map(name => `${file}: ${name}`),
  );
  expect(unknown).toEqual([]);
});
