/*
 * Compares source files and folder listings with the route table, so that a screen or feature
 * added in one place is not forgotten in another.
 */
import {readdirSync, readFileSync} from 'node:fs';
import {RouteTable} from './RouteTable';

test('each screen name stands in one list', () => {
  const source = readFileSync(`${__dirname}/../core/navigation/ScreenName.ts`, 'utf8');
  // Finds only names written as `  | 'Name'`, one to a line with two spaces before the bar.
  const names = Array.from(source.matchAll(/^ {2}\| '(\w+)'/gm), ([, name]) => name);
  expect(RouteTable.map(({name}) => name).sort()).toEqual(names.sort());
});

const filesOf = (folder: string) => readdirSync(`${__dirname}/${folder}`).map(file => file.split('.')[0]);

test.each(['opening', 'impatient'])('each feature has its tests in %s/', folder => {
  expect(filesOf(folder)).toEqual(filesOf('routes'));
});
