const texts = import.meta.glob<string>('../../../src/app/routes/*.ts', {
  eager: true,
  query: '?raw',
  import: 'default',
});
const routes = Object.values(texts).join('\n');

/** The file that a screen stands in, as the route lists have it. */
export const sourceOf = (page: string) => {
  const component = routes.match(RegExp(`name: '${page}',\\s+component: \\(\\) => (\\w+)`))?.[1];
  const file = routes.match(RegExp(`import {[^}]*\\b${component}\\b[^}]*} from '../../(.+)'`))?.[1];
  return component && file && `src/${file}.tsx`;
};
