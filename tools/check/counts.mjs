// npm run check -- counts [PATH...]: every sentence that puts a number before a noun, in both languages.
// They are there to be read: where the number can change, `counted` (src/core/plural.ts) bends the noun.
import { readFileSync } from 'node:fs'
import { parseSync } from 'rolldown/utils'

/** What stands behind a number without being counted. */
const UNCOUNTED =
  /^[ \u00a0](?:и|или|из|на|в|во|за|до|от|по|с|со|к|у|о|об|для|без|при|это|не|раза?|ч|мин|сек|мс|кр|дн|ур|шт|ед|макс|атаки|урона|защиты|энергии|нефрита|золота|опыта|здоровья|больше|меньше|сильнее)(?![а-яё])/

/** A hole that tells its number's noun itself, a share, or no number at all. */
const OTHER_HOLE = /(?:name|text|label|title|who|whom|whose|place)\b|percent|pct|whole\(|share|curve|talent|blows|help|toFixed/i

/** Numbers that no text holds by itself. */
const SAMPLES = [9001, 9002, 9005]
/** Stands for a share: templates know theirs by its number. */
const SHARE = '9009'

/** The templates in `code` whose number is followed by a noun, as { line, ru, en }: functions that fill in a number. */
export function findCounts(file, code) {
  if (!/[а-яё]/i.test(code)) return []
  const found = []
  const source = ({ start, end }) => code.slice(start, end)
  const filled = ({ quasis, expressions }, number, other = '…') =>
    quasis.map(({ value }, i) => value.cooked + (expressions[i] ? hole(source(expressions[i]), number, other) : '')).join('')
  const hole = (expression, number, other) => (OTHER_HOLE.test(expression) ? other : number)

  const counts = ({ quasis, expressions }) =>
    expressions.some((expression, i) => {
      const after = quasis[i + 1].value.cooked
      return /^[ \u00a0][а-яё]/i.test(after) && !UNCOUNTED.test(after) && !OTHER_HOLE.test(source(expression))
    })

  const visit = (node, english) => {
    if (!node || typeof node !== 'object') return
    if (Array.isArray(node)) {
      for (const item of node) visit(item)
      return
    }
    if (node.type === 'TemplateLiteral' && counts(node)) {
      const line = code.slice(0, node.start).split('\n').length
      found.push({ line, ru: (n, other) => filled(node, n, other), en: english && ((n) => filled(english, n)) })
    }
    if (node.type === 'CallExpression' && node.callee.name === 't') {
      const [ru, en] = node.arguments
      visit(ru, en?.type === 'TemplateLiteral' ? en : undefined)
      return
    }
    for (const key in node) if (typeof node[key] === 'object') visit(node[key])
  }
  visit(parseSync(file, code).program)
  return found
}

export async function tellCounts(files) {
  const { loadTranslator } = await import('./translator.mjs')
  const translate = await loadTranslator()
  /** The texts with these numbers, each once: what differs in nothing but the number is told with "#". */
  const forms = (text) => [...new Set(SAMPLES.map((n) => text(n).replaceAll('\n', ' ').replaceAll(String(n), '#')))].join(' | ')
  const inEnglish = (ru, n) => {
    const plain = translate(ru(n))
    return /[а-яё]/i.test(plain) ? translate(ru(n, SHARE)).replaceAll(SHARE, '…') : plain
  }
  for (const file of files) {
    for (const { line, ru, en } of findCounts(file, readFileSync(file, 'utf8'))) {
      console.log(`${file}:${line}\n  ${forms(ru)}\n  ${forms(en ?? ((n) => inEnglish(ru, n)))}`)
    }
  }
}
