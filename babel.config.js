/** Phones get the whole app in one file: `import()` becomes `require` and gives the module, not a promise. */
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

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  return { presets: ['babel-preset-expo'], plugins: isWeb ? [] : [importIsRequire] }
}
