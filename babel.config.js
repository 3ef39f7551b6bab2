const { indexedFolder } = require('./indexes')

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

/** An import from an index names what it wants of it, see there. */
const skipIndexes = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers, importKind } = path.node
      if (importKind === 'type' || !indexedFolder(source.value, filename)) return
      // All of them at once: only the gallery asks so.
      if (t.isImportNamespaceSpecifier(specifiers[0])) return
      path.replaceWithMultiple(
        specifiers
          .filter((each) => each.importKind !== 'type')
          .map((each) =>
            t.importDeclaration([each], t.stringLiteral(`${source.value}?${each.imported.name}`)),
          ),
      )
    },
  },
})

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  return { presets: ['babel-preset-expo'], plugins: [skipIndexes, ...(isWeb ? [] : [importIsRequire])] }
}
