// Objectives are saved as the player reads them. These pairs recognise one that was saved in the other language.
import { englishEdition } from './record.ts'
import { tr } from './translate.ts'

const toEnglish = new Map<string, string>()
const toRussian = new Map<string, string>()
const sources: (() => Iterable<string>)[] = []
let builtFrom = -1

/** Names a place where Russian objectives stand: it is read when the pairs are made. */
export function addObjectives(source: () => Iterable<string>): void {
  sources.push(source)
  builtFrom = -1
}

export function registerObjective(ru: string): void {
  const en = tr(ru)
  if (en === ru) return
  toEnglish.set(ru, en)
  toRussian.set(en, ru)
}

/** Makes the pairs, unless nothing changed since. */
export function ensureObjMap(): void {
  if (builtFrom === englishEdition()) return
  builtFrom = englishEdition()
  for (const source of sources) for (const objective of source()) registerObjective(objective)
}

export const englishObjective = (ru: string): string | undefined => toEnglish.get(ru)
export const russianObjective = (en: string): string | undefined => toRussian.get(en)

/** The same objective in the other language. */
export function objAlt(objective: string | undefined): string | undefined {
  if (!objective) return undefined
  ensureObjMap()
  return toEnglish.get(objective) ?? toRussian.get(objective)
}
