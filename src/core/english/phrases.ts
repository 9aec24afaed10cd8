// Texts around changing names: "Купить «{a}»?" stands for every name in the place of {a}, which is translated on its own.
import { addEnPatterns, type EnglishPattern, givenEntries } from './record.ts'
import { hasCyrillic, tr } from './translate.ts'

const SLOT = /\{([a-z])\}/
/** A slot ends with its sentence, unless it stands in quotes or brackets. */
const WITHIN: Readonly<Record<string, string>> = {
  '«': '((?:[^«»]|«[^«»]*»)+?)',
  '(': '((?:[^()]|\\([^()]*\\))+?)',
  '': '((?:(?!\\.\\s+[А-ЯЁA-Z«]).)+?)',
}

function phrase(ru: string, en: string): EnglishPattern {
  const parts = ru.split(SLOT)
  const slots = parts.filter((_, i) => i % 2 === 1)
  const expression = parts
    .map((part, i) =>
      i % 2 === 0 ? part.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&') : (WITHIN[parts[i - 1].slice(-1)] ?? WITHIN['']),
    )
    .join('')
  const worded = hasCyrillic(ru)
  return [
    new RegExp(`^${expression}$`, 's'),
    (text, ...found) => {
      const result = en.replace(/\{([a-z])\}/g, (_, slot: string) => tr(found[slots.indexOf(slot)]))
      // A phrase of marks alone ("{a} «{b}»") fits too much to decide about names that it doesn't know.
      return worded || !hasCyrillic(result) ? result : text
    },
    parts.filter((_, i) => i % 2 === 0).reduce((longest, part) => (part.length > longest.length ? part : longest)),
  ]
}

/** Adds texts with slots {a} to {z}. The first that matches decides: put the narrower one first. */
export function addEnPhrases(phrases: Readonly<Record<string, string>>): void {
  givenEntries.push(phrases)
  addEnPatterns(() => Object.entries(phrases).map(([ru, en]) => phrase(ru, en)))
}
