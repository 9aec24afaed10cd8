// Nouns after numbers, which Russian bends in three ways and English in two.
import { fmt } from './format.ts'
import { t } from './language.ts'

/** 'ход|хода|ходов': after 1, 2 and 5. */
export type RuForms = `${string}|${string}|${string}`
/** 'turn|turns': after 1 and after any other number. */
export type EnForms = `${string}|${string}`

/** The form of a Russian noun after a whole number. */
export function plural(n: number, one: string, few: string, many: string): string {
  const tens = Math.abs(n) % 100
  const ones = tens % 10
  if (tens > 10 && tens < 20) return many
  return ones === 1 ? one : ones > 1 && ones < 5 ? few : many
}

/** The noun alone, as the number before it wants it in the current language. */
export function nounAfter(n: number, ru: RuForms, en: EnForms): string {
  const [one, few, many] = ru.split('|')
  return t(plural(n, one, few, many), en.split('|')[Math.abs(n) === 1 ? 0 : 1])
}

/** A whole number with its noun: "21 ход", "21 turns". */
export const counted = (n: number, ru: RuForms, en: EnForms): string => `${fmt(n)} ${nounAfter(n, ru, en)}`
