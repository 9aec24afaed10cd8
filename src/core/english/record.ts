// The English record: everything that the dictionary files add while they load, and the results that `tr` has found.
import { addTemplate } from './templates.ts'

/** `must` is a part that every text of this form has: it spares the expression most texts. */
export type EnglishPattern = readonly [
  expression: RegExp,
  by: string | ((match: string, ...groups: string[]) => string),
  must?: string,
]

/** One entry of the glossary behind the underlined words of a skill text. */
export interface SkillTerm {
  id: string
  title: string
  /** The phrases that count as this term when they stand in a skill text. */
  match: readonly string[]
  desc: string
}

/** Writes a member of a content record so that the switch back to Russian restores it. */
export type OverlaySet = (record: object | undefined, member: string | number, value: unknown) => void

/** Gives content tables English texts that the dictionaries can't give. Every change goes through `set`. */
export type EnglishOverlay = (undo: readonly unknown[], set: OverlaySet, tr: (text: unknown) => string) => void

export const EN = {
  /** Whole strings. */
  DICT: new Map<string, string>(),
  /** Strings with "{0}", "{1}" … in the place of their numbers. */
  TPL: new Map<string, string>(),
  /** Tried in order; the first that matches and changes the text decides. */
  PATTERNS: [] as EnglishPattern[],
  /** Patterns that fit many texts: tried after all others, wherever they were added. */
  FALLBACKS: [] as EnglishPattern[],
  WORDS: new Map<string, string>(),
  SKILL_TERMS: undefined as readonly SkillTerm[] | undefined,
  OVERLAYS: [] as EnglishOverlay[],
}

/** What `tr` has found so far. */
export const translated = new Map<string, string>()

/** What files have added and nobody has needed yet: a game in Russian starts without working it out. */
let waiting: (() => void)[] = []
let edition = 0

/** Grows with every addition to the record. */
export const englishEdition = (): number => edition

function add(entries: () => void): void {
  waiting.push(entries)
  edition++
}

/** Takes up what was added since. `tr` calls it before it looks anything up. */
export function takeUpEnglish(): void {
  if (!waiting.length) return
  const added = waiting
  waiting = []
  for (const entries of added) entries()
  translated.clear()
}

const lines = (text: string): string[] =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)

const FORMS = /\{([^{}|]*)\|([^{}|]*)\}/g

/** The dictionaries and phrases as their files gave them: `npm run check` compares them. */
export const givenEntries: Readonly<Record<string, string>>[] = []

/** Adds translations. A text has one English in the whole game. */
export function addEnDict(entries: Readonly<Record<string, string>>): void {
  givenEntries.push(entries)
  add(() => {
    for (const [ru, en] of Object.entries(entries)) {
      enter(EN, ru, en)
      if (ru.includes('\n')) enterLines(ru, en)
    }
  })
}

/** Writes down all that one entry says: its text, its number template and its forms for both genders. */
export function enter({ DICT, TPL }: Pick<typeof EN, 'DICT' | 'TPL'>, ru: string, en: string): void {
  DICT.set(ru, en)
  addTemplate(TPL, ru, en)
  if (ru.search(FORMS) < 0) return
  // The game may have put in the forms for the hero's gender before the text is shown.
  for (const form of ['$1', '$2']) DICT.set(ru.replace(FORMS, form), en.replace(FORMS, form))
}

/** The lines of a text serve on their own where no entry speaks for them. */
function enterLines(ru: string, en: string): void {
  const [from, to] = [lines(ru), lines(en)]
  if (from.length < 2 || from.length !== to.length) return
  from.forEach((line, i) => {
    if (EN.DICT.has(line)) return
    EN.DICT.set(line, to[i])
    addTemplate(EN.TPL, line, to[i])
  })
}

/** Adds patterns, or what makes them. */
export const addEnPatterns = (patterns: readonly EnglishPattern[] | (() => readonly EnglishPattern[])): void =>
  add(() => void EN.PATTERNS.push(...(typeof patterns === 'function' ? patterns() : patterns)))

export const addEnFallbacks = (patterns: readonly EnglishPattern[]): void => add(() => void EN.FALLBACKS.push(...patterns))

/** @public */
export const addEnWords = (words: Readonly<Record<string, string>>): void =>
  add(() => {
    for (const [ru, en] of Object.entries(words)) EN.WORDS.set(ru.toLowerCase(), en)
  })

export function addEnOverlay(overlay: EnglishOverlay): void {
  EN.OVERLAYS.push(overlay)
}
