import {readdirSync} from 'node:fs';
import {RouteTable} from './RouteTable';

test('no name stands twice', () => {
  const names = RouteTable.map(({name}) => name);
  expect(new Set(names).size).toBe(names.length);
});

const filesOf = (folder: string) => readdirSync(`${__dirname}/${folder}`).map(file => file.split('.')[0]);

test.each(['opening', 'impatient'])('each feature has its tests in %s/', folder => {
  expect(filesOf(folder)).toEqual(filesOf('routes'));
});
