const { readFileSync } = require('node:fs')
const { dirname, join, relative, resolve } = require('node:path')

/** Phones have the whole app in one file: there `import()` is a plain `require`, and what it gives is ready at once. */
const importIsRequire = ({ types: t }) => ({
  visitor: {
    CallExpression({ node }) {
      if (node.callee.type === 'Import') node.callee = t.identifier('require')
    },
    ImportExpression(path) {
      path.replaceWith(t.callExpression(t.identifier('require'), [path.node.source]))
    },
  },
})

/** Folders whose index only names what its files offer. */
const indexes = new Map(
  ['src/widgets', 'src/asset/icons'].map((folder) => {
    const text = readFileSync(join(__dirname, folder, 'index.ts'), 'utf8')
    const lines = [...text.matchAll(/export \{([^}]+)\} from '(.+?)'/g)]
    const files = lines.flatMap(([, names, file]) => names.split(',').map((name) => [name.trim(), file]))
    return [join(__dirname, folder), new Map(files.filter(([name]) => name))]
  }),
)

/** An import from such an index goes straight to the file: the start of the app loads only what its first screens use. */
const skipIndexes = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers, importKind } = path.node
      const folder = source.value.startsWith('.') && resolve(dirname(filename), source.value)
      const files = folder && indexes.get(folder)
      // All of them at once: only the gallery asks so.
      if (!files || importKind === 'type' || t.isImportNamespaceSpecifier(specifiers[0])) return
      path.replaceWithMultiple(
        specifiers
          .filter((each) => each.importKind !== 'type')
          .map((each) => {
            const file = files.get(each.imported.name)
            if (!file) throw path.buildCodeFrameError(`${source.value} does not offer ${each.imported.name}`)
            const from = relative(dirname(filename), join(folder, file))
            return t.importDeclaration([each], t.stringLiteral(from.startsWith('.') ? from : `./${from}`))
          }),
      )
    },
  },
})

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  return { presets: ['babel-preset-expo'], plugins: [skipIndexes, ...(isWeb ? [] : [importIsRequire])] }
}
