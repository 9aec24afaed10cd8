// The English form of a Russian text: a dictionary entry, or pieces that the dictionary knows put together again.
import { withoutGender } from './gender.ts'
import { EN, type EnglishPattern, takeUpEnglish, translated } from './record.ts'
import { decimalPoints, fromTemplate } from './templates.ts'

const KEPT = 25_000
const CYRILLIC = /[\u0400-\u04ff]/
/** Keeps a number with its noun; no entry is written with it. */
const NO_BREAK = '\u00a0'

/** Stands around each of a player's own words and is never seen. */
const AS_WRITTEN = '\u2060'
/** A text that was cut may have lost the second mark. */
const WRITTEN = /\u2060[^\u2060]*(?:\u2060|$)/g

/** Whether the game's own words in it are Russian. */
export const hasCyrillic = (text: string): boolean => CYRILLIC.test(text.includes(AS_WRITTEN) ? text.replace(WRITTEN, '') : text)

/** What a player wrote. It keeps its letters wherever it is shown, although they may make a word that the game translates. */
export const asWritten = (text: string): string => text.replace(/\S*[\u0400-\u04ff]\S*/g, `${AS_WRITTEN}$&${AS_WRITTEN}`)

/** Translates a text. A repeated text costs one look-up. What no rule knows stays Russian. */
export function tr(value: unknown): string {
  if (typeof value !== 'string') return value === undefined || value === null ? '' : String(value)
  takeUpEnglish()
  const known = translated.get(value)
  if (known !== undefined) return known
  if (!CYRILLIC.test(value)) return EN.DICT.get(value) ?? value
  if (!hasCyrillic(value)) return innerQuotes(value) ?? value
  const result = EN.DICT.get(value) ?? (value.includes('\n') ? value.split('\n').map(tr).join('\n') : undefined)
  if (result !== undefined) {
    translated.set(value, result)
    return result
  }
  if (value.includes(NO_BREAK)) {
    const plain = tr(value.replaceAll(NO_BREAK, ' '))
    translated.set(value, plain)
    return plain
  }
  const core = value.trim()
  const start = value.indexOf(core)
  const english = EN.DICT.get(core) ?? translateCore(core)
  const whole = decimalPoints(value.slice(0, start) + english + value.slice(start + core.length))
  if (translated.size > KEPT) translated.clear()
  translated.set(value, whole)
  return whole
}

function translateCore(text: string): string {
  const spoken = speakerLine(text)
  if (spoken !== undefined) return spoken
  let rest = text
  if (text.includes('{')) {
    rest = withoutGender(text, tr)
    const entry = rest === text ? undefined : EN.DICT.get(rest)
    if (entry !== undefined) return entry
  }
  for (const rule of RULES) {
    const result = rule(rest)
    if (result !== undefined) return result
  }
  return rest
}

const clean = (result: string): string | undefined => (hasCyrillic(result) ? undefined : result)

/** Translates the display name of a speaker: `guard=Стражник`. */
function speakerName(head: string): string {
  const name = head.indexOf('=') + 1
  return name ? head.slice(0, name) + tr(head.slice(name)) : head
}

function speakerLine(text: string): string | undefined {
  const bar = text.indexOf('|')
  if (bar < 0 || bar === text.length - 1 || text[0] === '{') return undefined
  const head = text.slice(0, bar)
  if (head.includes('{') || !(head.length <= 2 || /^[\w@?]+$/.test(head) || head.includes('='))) return undefined
  const name = speakerName(head)
  const body = tr(text.slice(bar + 1))
  return hasCyrillic(body) || (name.includes('=') && hasCyrillic(name)) ? undefined : `${name}|${body}`
}

type Rule = (text: string) => string | undefined

function otherCase(text: string): string | undefined {
  const [first, rest] = [text[0], text.slice(1)]
  const lower = EN.DICT.get(first.toLowerCase() + rest)
  if (lower !== undefined) return lower.slice(0, 1).toUpperCase() + lower.slice(1)
  const upper = EN.DICT.get(first.toUpperCase() + rest)
  // An abbreviation keeps its capitals: "урон" is "DMG", not "dMG".
  if (upper === undefined || /^[A-Z]{2}/.test(upper)) return upper
  return upper.slice(0, 1).toLowerCase() + upper.slice(1)
}

function wrapped(text: string): string | undefined {
  const quoted = /^«([^«»]*)»$/.exec(text)
  if (quoted) return clean(`"${tr(quoted[1])}"`)
  const kept = /^(\[)([^[]*)(\])$/.exec(text) ?? /^(\()([^(]*)(\))$/.exec(text) ?? /^(— )(.*)( —)$/.exec(text)
  return kept ? clean(kept[1] + tr(kept[2]) + kept[3]) : undefined
}

const LEAD = /^((?:[\^>~#]\s*)|(?:[•·▶◆★☆✦✧✓✗▲▼+-]|\d+[.)])\s+)(.+)$/

function afterLead(text: string): string | undefined {
  const parts = LEAD.exec(text)
  return parts ? clean(parts[1] + tr(parts[2])) : undefined
}

function beforeCount(text: string): string | undefined {
  const parts = /^(.+)( ×\d+)$/.exec(text)
  return parts ? clean(tr(parts[1]) + parts[2]) : undefined
}

function byPattern(patterns: readonly EnglishPattern[], text: string): string | undefined {
  for (const [expression, by, must] of patterns) {
    if (must && !text.includes(must)) continue
    const result = typeof by === 'string' ? text.replace(expression, by) : text.replace(expression, by)
    if (result !== text) return hasCyrillic(result) ? tr(result) : decimalPoints(result)
  }
  return undefined
}

const STOP = /\.\s+(?=[А-ЯЁA-Z«"[])/g
const SHORTENED =
  /(?<![а-яёa-z])(?:крит|макс|мин|ур|ед|сопр|восст|физ|огн|лёд|лед|элк|втр|квн|мнм|осн|сосед|отск|пасс|абс|сек|х)$/i

function split(text: string, everywhere: boolean): string[] {
  const parts: string[] = []
  let from = 0
  for (const stop of text.matchAll(STOP)) {
    if (!everywhere && SHORTENED.test(text.slice(from, stop.index))) continue
    parts.push(text.slice(from, stop.index + 1))
    from = stop.index + stop[0].length
  }
  parts.push(text.slice(from))
  return parts
}

function sentences(text: string): string | undefined {
  const parts = split(text, false)
  const result = parts.length > 1 ? clean(parts.map(tr).join(' ')) : undefined
  if (result !== undefined) return result
  // "на 2 х. Снимает…": an abbreviation may end a sentence after all.
  const all = split(text, true)
  return all.length > parts.length ? clean(all.map(tr).join(' ')) : undefined
}

const SEPARATORS = [' · ', ' — ', ' / ', ' | ', '; ', ': ', ', ', ' + ']

function separated(text: string): string | undefined {
  for (const separator of SEPARATORS) {
    const parts = text.split(separator)
    if (parts.filter(Boolean).length < 2) continue
    const result = clean(parts.map(tr).join(separator))
    if (result !== undefined) return result
  }
  return undefined
}

function innerParenthesis(text: string): string | undefined {
  const parts = /^(.*?)\s*\(([^()]*)\)(.*)$/.exec(text)
  if (!parts || !hasCyrillic(parts[1] + parts[2])) return undefined
  const head = parts[1] && `${tr(parts[1])} `
  return clean(`${head}(${tr(parts[2])})${tr(parts[3])}`)
}

const innerQuotes: Rule = (text) =>
  text.includes('«') ? clean(text.replace(/«([^«»]*)»/g, (_, inside: string) => `"${tr(inside)}"`)) : undefined

function finalMarks(text: string): string | undefined {
  const parts = /^(.*?)([.!?:;…]+)$/.exec(text)
  const entry = parts && EN.DICT.get(parts[1])
  return entry ? entry + parts[2] : undefined
}

const RULES: readonly Rule[] = [
  otherCase,
  (text) => fromTemplate(EN.TPL, text),
  wrapped,
  afterLead,
  beforeCount,
  (text) => byPattern(EN.PATTERNS, text),
  (text) => byPattern(EN.FALLBACKS, text),
  sentences,
  separated,
  innerParenthesis,
  innerQuotes,
  finalMarks,
]

/** A line of a script: "speaker=name|text", or only a text. Labels stay. */
export function translateScriptLine(line: string): string {
  if (line[0] === '#') return line
  const bar = line.indexOf('|')
  return bar < 0 ? tr(line) : `${speakerName(line.slice(0, bar))}|${tr(line.slice(bar + 1))}`
}
