/*
 * Lint rule that keeps imports between folders going one way. For each import or re-export with a
 * relative path, `check` makes both files relative to the project's root and hands them to
 * `complaint`, which returns the text to report, or undefined if the import is fine.
 */
import path from 'node:path';

/** A folder may import from itself and from those above it in this list. */
const ORDER = [
  'src/core',
  'src/page/widget',
  'src/page/common',
  'src/page/pick',
  'src/page/offer',
  'src/page/source',
  'src/page/shipments',
  'src/page/bill',
  'src/page/wallet',
  'src/page/certification',
  'src/page/driver',
  'src/page/violate',
  'src/page/protection',
  'src/page/capacity',
  'src/page/user',
  // Names all screens, and nothing imports it.
  'src/app',
];

const root = path.resolve(import.meta.dirname, '../..');
/**
 * The slash keeps a folder from matching another whose name merely begins alike.
 */
const isIn = (folder, file) => file.startsWith(`${folder}/`);
const isTest = file => /\.test\.tsx?$/.test(file);

function complaint(importer, imported) {
  if (!isIn('src', importer)) return undefined;
  if (isIn('host', imported)) {
    return isTest(importer) ? undefined : 'Only tests may use the stand-in host.';
  }
  if (!isIn('src', imported)) return undefined;
  // -1 for a file in none of the folders, such as one directly in src.
  const [from, to] = [importer, imported].map(file => ORDER.findIndex(folder => isIn(folder, file)));
  if (from < 0 || to < 0) {
    const file = from < 0 ? importer : imported;
    return `${path.dirname(file)} has no place in the order of folders (scripts/lint/importDirections.mjs).`;
  }
  // From src/core (0) to src/page/bill (7) is reported, the reverse is not.
  return to > from ? `${ORDER[from]} must not import from ${ORDER[to]}, which builds on it.` : undefined;
}

const directions = {
  create(context) {
    const importer = path.relative(root, context.filename);
    const check = ({source}) => {
      // Exports without a source, computed paths and package names pass unchecked.
      if (typeof source?.value !== 'string' || !source.value.startsWith('.')) return;
      const imported = path.relative(root, path.resolve(path.dirname(context.filename), source.value));
      const message = complaint(importer, imported);
      if (message) context.report({node: source, message});
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

export default {meta: {name: 'project'}, rules: {'import-directions': directions}};
