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

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  return { presets: ['babel-preset-expo'], plugins: isWeb ? [] : [importIsRequire] }
}
