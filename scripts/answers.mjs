// Writes src/api/answers.json: the shape of each endpoint's answer, from the types in the features' actions.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { isCallExpression } from 'typescript/ast/is'
import { API, SignatureKind, SymbolFlags, TypeFlags } from 'typescript/sync'

const root = join(import.meta.dirname, '..')
const target = join(root, 'src/api/answers.json')
const api = new API({ cwd: root })
const [{ program, checker }] = api.createSnapshot({ openFiles: [join(root, 'index.ts')] }).getProjects()

/** Marks a list that may be missing: the app then reads it as undefined, and not as an empty list. */
const optional = (shape) => (Array.isArray(shape) ? [shape[0], 'optional'] : shape)
const rank = (shape) => (Array.isArray(shape) ? 3 : typeof shape === 'object' ? 2 : shape === 'flag' ? 1 : 0)

/**
 * Joins the shapes of a field with several types, or of an endpoint with several operations. Text and number
 * give "number": a value that is no number then stays a text in the app.
 */
function merged(one, other) {
  if (!one || !other) return one ?? other
  if (rank(one) !== rank(other)) return rank(one) > rank(other) ? one : other
  if (rank(one) === 3) {
    const list = [merged(one[0], other[0])]
    return one[1] && other[1] ? optional(list) : list
  }
  if (rank(one) < 2) return one === other ? one : 'number'
  const fields = Object.keys({ ...one, ...other }).map((field) => [field, merged(one[field], other[field])])
  return Object.fromEntries(fields)
}

const known = new Map()
function shapeOf(given) {
  if (!known.has(given.id)) known.set(given.id, find(checker.getNonNullableType(given)))
  return known.get(given.id)
}
function find(type) {
  const is = (kind) => type.flags & kind
  if (is(TypeFlags.Boolean | TypeFlags.BooleanLiteral)) return 'flag'
  if (is(TypeFlags.Number | TypeFlags.NumberLiteral)) return 'number'
  if (is(TypeFlags.Union)) return type.getTypes().map(shapeOf).reduce(merged)
  if (checker.isArrayType(type) || checker.isTupleType(type))
    return [checker.getTypeArguments(type).map(shapeOf).reduce(merged)]
  if (
    !is(TypeFlags.Object | TypeFlags.Intersection) ||
    checker.isTypeAssignableTo(type, checker.getStringType())
  )
    return 'text'
  const fields = checker.getPropertiesOfType(type).map((field) => {
    const shape = shapeOf(checker.getTypeOfSymbol(field))
    return [field.name, field.flags & SymbolFlags.Optional ? optional(shape) : shape]
  })
  return Object.fromEntries(fields)
}

const answers = {}
function collect(node) {
  const answer =
    isCallExpression(node) && /^(request|paged)$/.test(node.expression.text) && node.typeArguments?.[1]
  if (answer) {
    const row = checker.getTypeAtLocation(node.arguments[0])
    const endpoint = checker.getTypeOfSymbol(checker.getPropertyOfType(row, 'endpoint'))
    const [choice] = checker.getSignaturesOfType(endpoint, SignatureKind.Call)
    const names = choice ? checker.getReturnTypeOfSignature(choice) : endpoint
    const shape = shapeOf(checker.getTypeAtLocation(answer))
    for (const { value } of names.flags & TypeFlags.Union ? names.getTypes() : [names])
      answers[value] = merged(answers[value], shape)
  }
  node.forEachChild((child) => void collect(child))
}
for (const file of program.getSourceFileNames())
  if (file.endsWith('/actions.ts')) collect(program.getSourceFile(file))
api.close()

/** Leaves texts out: the app reads every field that the file doesn't name as a text. */
const withoutTexts = (field, shape) => (shape === 'text' && field && field !== '0' ? undefined : shape)
const lines = Object.keys(answers)
  .sort()
  .map((name) => `  "${name}": ${JSON.stringify(answers[name], withoutTexts)}`)
const text = `{\n${lines.join(',\n')}\n}\n`
if (readFileSync(target, 'utf8') !== text) writeFileSync(target, text)
