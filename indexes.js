const { readFileSync, statSync } = require('node:fs')
const { dirname, join, resolve } = require('node:path')

/**
 * Folders whose index only names what their files offer. An import from one goes straight to the file, so that the start
 * of the app loads only what its first screens use: `babel.config.js` makes `../widgets?Field` of it, and the resolvers
 * of the bundler and of the unit tests ask here where that lies now.
 */
const folders = ['src/widgets', 'src/asset/icons'].map((folder) => join(__dirname, folder))

/** The folder with an index that a file imports so, if it is one. */
const indexedFolder = (source, file) => {
  const folder = source.startsWith('.') && resolve(dirname(file), source)
  return folders.includes(folder) ? folder : undefined
}

const read = new Map()

/** The file of each name that the folder offers. */
function namesIn(folder) {
  const index = join(folder, 'index.ts')
  const time = statSync(index).mtimeMs
  if (read.get(folder)?.time !== time) {
    const lines = [...readFileSync(index, 'utf8').matchAll(/export \{([^}]+)\} from '(.+?)'/g)]
    const files = lines.flatMap(([, names, file]) => names.split(',').map((name) => [name.trim(), file]))
    read.set(folder, { time, files: new Map(files) })
  }
  return read.get(folder).files
}

/** What an import means; the same unless it names something of an index. */
function fileBehind(source, file) {
  const [path, name] = source.split('?')
  const folder = name && indexedFolder(path, file)
  const found = folder && namesIn(folder).get(name)
  return found ? join(folder, found) : source
}

module.exports = { indexedFolder, fileBehind }
