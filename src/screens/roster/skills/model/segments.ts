// Finds the numbers and the terms of the glossary in a text.
import { Cache } from '../../../../core/cache.ts'
import { EN, type SkillTerm } from '../../../../core/english/record.ts'
import { getLang, inLang, isEn, type Lang } from '../../../../core/language.ts'
import { SKILL_TERMS } from './terms.ts'

export interface RichSegment {
  t: string
  /** A number. */
  hot?: boolean
  /** A term, and its colour. */
  ul?: boolean
  col?: string
}

export interface RichText {
  segs: readonly RichSegment[]
  /** Each once, in the order in which they first stand. */
  terms: readonly SkillTerm[]
}

const TERM_COLOUR = '#f4ecd8'

export const glossary = (): readonly SkillTerm[] => (isEn() && EN.SKILL_TERMS) || SKILL_TERMS

/**
 * A Russian term begins a word and takes its ending along, of three letters at most: more is another word. In English every form is
 * listed. Of two the longer wins, and a shared word is the earlier entry's.
 */
function makeScanner(terms: readonly SkillTerm[], lang: Lang) {
  const ending = `\\p{L}{0,${lang === 'en' ? 0 : 3}}(?!\\p{L})`
  const byWord = new Map<string, SkillTerm>()
  for (const term of terms) for (const word of term.match) if (!byWord.has(word)) byWord.set(word, term)
  const words = [...byWord.keys()].sort((a, b) => b.length - a.length).map((word) => word.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'))
  return { byWord, pattern: new RegExp(`(?<!\\p{L})(${words.join('|')})${ending}|[+−-]?\\d+(?:[.,]\\d+)?%?`, 'gu') }
}

const scanners: Partial<Record<Lang, ReturnType<typeof makeScanner>>> = {}
const scanned = new Cache<RichText>(400)

function scan(text: string): RichText {
  const lang = getLang()
  scanners[lang] ??= makeScanner(glossary(), lang)
  const { byWord, pattern } = scanners[lang]
  const segs: RichSegment[] = []
  const terms = new Set<SkillTerm>()
  let from = 0
  for (const { 0: found, 1: word, index } of text.matchAll(pattern)) {
    if (index > from) segs.push({ t: text.slice(from, index) })
    const term = byWord.get(word)
    if (term) terms.add(term)
    segs.push(term ? { t: found, ul: true, col: TERM_COLOUR } : { t: found, hot: true })
    from = index + found.length
  }
  if (from < text.length) segs.push({ t: text.slice(from) })
  return { segs, terms: [...terms] }
}

export const parseRichSegments = (text = ''): RichText => scanned.get(getLang() + text, () => scan(inLang(text)))
