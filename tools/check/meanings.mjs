// Finds the Russian texts to which two English entries give different meanings: all files feed one dictionary.
import { readFileSync } from 'node:fs'
import { loadEnglish } from './translator.mjs'

const WAY_OUT =
  "A text has one English in the whole game. Where it means two things, write t('Карта', 'Card') in the source in place of an\n" +
  'entry, or word one of the two differently. An entry with the number 1 may differ from one that is written with {0}.'

const ONE = /(?<![\d.,{])1(?![\d%]|[.,]\d)/

/** The clashes among `entries` ({ ru, en }), as { text, first, second }. `enter` is the translation engine's. */
export function findClashes(entries, enter) {
  const templates = new Set(entries.map(({ ru }) => ru).filter((ru) => ru.includes('{0}')))
  const known = { DICT: new Map(), TPL: new Map() }
  const clashes = []
  for (const entry of entries) {
    const says = { DICT: new Map(), TPL: new Map() }
    enter(says, entry.ru, entry.en)
    const rivals = new Set()
    for (const kind of ['DICT', 'TPL']) {
      for (const [text, meaning] of says[kind]) {
        // "1 turn" beside "{0} turns": a template that is written out always holds, and the singular speaks for itself only.
        if (kind === 'TPL' && text !== entry.ru && templates.has(text) && ONE.test(entry.ru)) continue
        const first = known[kind].get(text)
        if (!first) known[kind].set(text, { entry, meaning })
        else if (first.meaning !== meaning && !rivals.has(first.entry)) {
          rivals.add(first.entry)
          clashes.push({ text, first: first.entry, second: entry })
        }
      }
    }
  }
  return clashes
}

/** An entry with its file, and with its line unless the file works it out. */
function place({ file, ru, en }) {
  const key = ru.replaceAll('\n', '\\n')
  const at = readFileSync(file, 'utf8')
    .split('\n')
    .findIndex((line) => line.includes(`'${key}':`) || line.includes(` ${key}:`))
  return `  ${file}${at < 0 ? '' : `:${at + 1}`}  ${JSON.stringify(ru)}: ${JSON.stringify(en)}`
}

/** An English that breaks off: "Ladder to". */
const BREAKS_OFF = /(?:^| )(?:an?|and|are|at|by|for|from|in|into|is|of|the|to|under|with)$/i
const GOES_ON = / (?:в|для|за|из|к|на|от|по|под|с|у)$/i

/** The entries that translate a piece of one text although it is a text of its own elsewhere. `codes` are the sources. */
export function findPieces(entries, codes) {
  return entries.filter(({ ru, en }) => {
    if (!BREAKS_OFF.test(en) || GOES_ON.test(ru)) return false
    const literal = `'${ru}'`
    return codes.filter((code) => code.replaceAll(`t(${literal}`, '').includes(literal)).length > 1
  })
}

const linesOf = (text) => text.split('\n').map((line) => line.trim())

/** The texts of the sources whose only English is that of a line in a longer text. */
export function findBorrowed(entries, codes) {
  const own = new Set(entries.map(({ ru }) => ru))
  const lines = new Set(entries.flatMap(({ ru }) => (ru.includes('\n') ? linesOf(ru) : [])))
  return [...lines].filter((line) => {
    const literal = `'${line}'`
    return /[а-яё]/i.test(line) && !own.has(line) && codes.some((code) => code.replaceAll(`(${literal}, '`, '').includes(literal))
  })
}

const LITERAL = /'(?:[^'\\]|\\.)*'|"(?:[^"\\]|\\.)*"|`(?:[^`\\$]|\\.|\$\{[^{}`]*\})*`/.source
const BILINGUAL = new RegExp(`\\bt\\(\\s*(${LITERAL}),\\s*(${LITERAL}),?\\s*\\)`, 'g')
const PLACE = /\$\{([^}]*)\}/g
const placesOf = (text) => [...text.matchAll(PLACE)].map(([, place]) => place).join()

/** The Russian texts that the sources translate with `t` as the dictionaries do, through `tr`, whatever stands in their places. */
export function findRepeats(tr, codes) {
  const written = (literal) => literal.slice(1, -1).replace(/\\(.)/g, '$1')
  // A number, a word that is English already, and a player's own name between its marks.
  const known = (ru, en) =>
    ['7', '12', 'Map', '\u2060Аня\u2060'].every((said) => tr(ru.replace(PLACE, said)) === en.replace(PLACE, said))
  return codes.flatMap((code) =>
    [...code.matchAll(BILINGUAL)]
      .map((call) => call.slice(1).map(written))
      .flatMap(([ru, en]) => (placesOf(ru) === placesOf(en) && known(ru, en) ? [ru] : [])),
  )
}

/** What is wrong in the game's dictionaries, or nothing. */
export async function twoMeanings(files) {
  const { entries, enter, tr } = await loadEnglish()
  const told = findClashes(entries, enter).flatMap(({ text, first, second }) => [
    JSON.stringify(text),
    place(first),
    place(second),
  ])
  if (told.length) told.push(WAY_OUT)
  const codes = files.map((file) => readFileSync(file, 'utf8'))
  const pieces = findPieces(entries, codes)
  if (pieces.length)
    told.push(...pieces.map(place), 'A piece of a text has no entry under a word that stands elsewhere by itself.')
  const borrowed = findBorrowed(entries, codes)
  if (borrowed.length)
    told.push(`Give these an English of their own, not that of a line in a longer text: ${borrowed.join(', ')}`)
  const repeats = findRepeats(tr, codes)
  if (repeats.length)
    told.push(`The dictionary has this English: write inLang('…') in place of t('…', '…') for ${repeats.join(', ')}`)
  return told.join('\n')
}
