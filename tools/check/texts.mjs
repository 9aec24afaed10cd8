// Finds the texts that stay Russian in English mode.
import { parseSync } from 'rolldown/utils'

/**
 * A comment that takes texts out of the search when no player sees them: behind a text it stands for its line,
 * on a line of its own for the whole declaration, property or statement below it.
 */
const NO_ENGLISH = /^[\s*]*no English\b/i

const CYRILLIC = /[\u0400-\u04ff]/

/** What may stand in the holes of a template; one that comes out clean is enough. */
const SAMPLES = ['3', 'Ranver', '+12%', '1:30', 'Ranver Aldun']

/** Calls that compare a text instead of showing it. */
const COMPARING = new Set([
  'includes',
  'startsWith',
  'endsWith',
  'indexOf',
  'lastIndexOf',
  'split',
  'replace',
  'replaceAll',
  'has',
  'get',
])

/** Calls that take a text in both languages: the place of the Russian one among their arguments. */
const BILINGUAL = { t: 0, nounAfter: 1, counted: 1 }

const HOLE = Symbol('hole')

/** The texts of `code` that `translate` leaves with Cyrillic, as { line, text }. */
export function findUntranslated(file, code, translate) {
  if (!CYRILLIC.test(code)) return []
  const { program, comments, errors } = parseSync(file, code)
  if (errors.length) throw new Error(`${file}: ${errors[0].message}`)
  const found = []
  const excused = excuses(code, comments)
  const clean = (text) => !CYRILLIC.test(text) || !CYRILLIC.test(translate(text))

  const report = (node, text) => found.push({ line: lineAt(code, node.start), text })

  const checkTemplate = (node) => {
    for (const parts of variants(node)) {
      let holes = 0
      const shown = parts.map((part) => (part === HOLE ? `{${holes++}}` : part)).join('')
      if (CYRILLIC.test(shown) && !fillings(parts).some(clean)) return report(node, shown)
    }
  }

  const visit = (node) => {
    if (!node || typeof node !== 'object') return
    if (Array.isArray(node)) return node.forEach(visit)
    if (excused(node)) return
    switch (node.type) {
      case 'Literal':
        if (typeof node.value === 'string' && !clean(node.value)) report(node, node.value)
        return
      case 'TemplateLiteral':
        checkTemplate(node)
        return node.expressions.forEach(visitHole)
      case 'ObjectExpression': {
        const bilingual = node.properties.some(({ key }) => key?.name === 'en')
        return visit(node.properties.filter(({ key }) => !bilingual || key?.name !== 'ru'))
      }
      case 'Property':
      case 'PropertyDefinition':
        if (node.computed) visit(node.key)
        return visit(node.value)
      case 'BinaryExpression':
        if (node.operator !== '+') return [node.left, node.right].filter((side) => side.type !== 'Literal').forEach(visit)
        break
      case 'SwitchCase':
        return visit(node.consequent)
      case 'MemberExpression':
        if (node.property.type !== 'Literal') visit(node.property)
        return visit(node.object)
      case 'CallExpression': {
        const { callee } = node
        const russian = callee.type === 'Identifier' && Object.hasOwn(BILINGUAL, callee.name) ? BILINGUAL[callee.name] : -1
        const bilingual = russian >= 0 && node.arguments.length === russian + 2
        const compares =
          callee.type === 'MemberExpression' && COMPARING.has(callee.property.name) && node.arguments[0]?.type === 'Literal'
        visit(callee)
        return visit(node.arguments.filter((_, i) => i !== (bilingual ? russian : compares ? 0 : -1)))
      }
      case 'TSAsExpression':
      case 'TSSatisfiesExpression':
      case 'TSNonNullExpression':
        return visit(node.expression)
      case 'ImportDeclaration':
        return
    }
    if (node.type?.startsWith('TS') && node.type !== 'TSEnumDeclaration') return
    for (const key in node) if (typeof node[key] === 'object') visit(node[key])
  }

  /** Texts that a hole chooses between were judged as a part of their template. */
  const visitHole = (node) => {
    if (node.type === 'Literal') return
    if (node.type === 'ConditionalExpression') {
      visit(node.test)
      visitHole(node.consequent)
      return visitHole(node.alternate)
    }
    if (node.type === 'LogicalExpression') {
      visit(node.left)
      return visitHole(node.right)
    }
    if (node.type === 'TemplateLiteral') return node.expressions.forEach(visitHole)
    visit(node)
  }

  visit(program.body)
  return found
}

/** Every text that a template can make, as lists of parts, its free holes as HOLE. */
function variants(node) {
  if (node.type === 'Literal') return [[String(node.value)]]
  if (node.type === 'ConditionalExpression') return [...variants(node.consequent), ...variants(node.alternate)]
  if (node.type === 'LogicalExpression') return [node.operator === '&&' ? [''] : [HOLE], ...variants(node.right)]
  if (node.type !== 'TemplateLiteral') return [[HOLE]]
  let all = [[]]
  node.quasis.forEach(({ value }, i) => {
    const holes = node.expressions[i] ? variants(node.expressions[i]) : [[]]
    const kept = all.length * holes.length > 64 ? holes.slice(0, 1) : holes
    all = all.flatMap((parts) => kept.map((hole) => [...parts, value.cooked, ...hole]))
  })
  return all
}

/** The parts joined with each sample in all holes, and with numbers and words mixed. */
function fillings(parts) {
  const holes = parts.filter((part) => part === HOLE).length
  const fill = (sample) => {
    let i = 0
    return parts.map((part) => (part === HOLE ? sample(i++) : part)).join('')
  }
  if (holes === 0) return [fill()]
  const mixes = holes > 1 && holes <= 5 ? 2 ** holes - 2 : 0
  return [
    ...SAMPLES.map((sample) => fill(() => sample)),
    ...Array.from({ length: mixes }, (_, mix) => fill((hole) => SAMPLES[((mix + 1) >> hole) & 1])),
  ]
}

/** Tells whether a node is excused by a comment. */
function excuses(code, comments) {
  const lines = new Set()
  const starts = new Set()
  const ends = new Map(comments.map(({ start, end }) => [start, end]))
  for (const { start, end, value } of comments) {
    if (!NO_ENGLISH.test(value)) continue
    const lineStart = code.lastIndexOf('\n', start - 1) + 1
    if (code.slice(lineStart, start).trim()) {
      lines.add(lineAt(code, start))
      continue
    }
    let next = end
    while (/\s/.test(code[next] ?? '') || ends.has(next)) next = ends.get(next) ?? next + 1
    starts.add(next)
  }
  if (!lines.size && !starts.size) return () => false
  return (node) =>
    starts.has(node.start) ||
    (lines.size > 0 && (node.type === 'Literal' || node.type === 'TemplateLiteral') && lines.has(lineAt(code, node.start)))
}

function lineAt(code, offset) {
  let line = 1
  for (let at = code.indexOf('\n'); at !== -1 && at < offset; at = code.indexOf('\n', at + 1)) line++
  return line
}
