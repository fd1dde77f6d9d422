/** Tells the linter which folder of the app may be built on which: see "Floors" in docs/architecture.md. */
const path = require('node:path');

const APP = path.join(__dirname, '../app');

/**
 * Takes the first part of the path below app: app/ui/Button.tsx gives 'ui', and a file outside app
 * gives '..'.
 */
const folderOf = file => path.relative(APP, file).split(path.sep)[0];

/**
 * For 'core' and 'ui' the list names what they may import; for the three feature folders only
 * 'dashboard' is forbidden. So 'ui' may import 'core', but not the other way round.
 */
const isUpwards = (from, to) =>
  ['core', 'ui'].includes(from)
    ? !['..', 'core', 'images', 'strings', from].includes(to)
    : ['messages', 'portfolio', 'push'].includes(from) && to === 'dashboard';

const create = context => {
  const check = node => {
    // An export without a source gives '', which the test for a leading dot lets pass.
    const source = node.source?.value ?? '';
    const isType = (node.importKind ?? node.exportKind) === 'type';
    const imported = path.resolve(context.filename, '..', source);
    if (
      source.startsWith('.') &&
      !isType &&
      isUpwards(folderOf(context.filename), folderOf(imported))
    ) {
      const message = 'That lies on a floor above: hand over what is needed, or move it down.';
      context.report({ node, message });
    }
  };
  return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
};

module.exports = { meta: { name: 'house' }, rules: { floors: { create } } };
