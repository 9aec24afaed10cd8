// How blessings are written down: once, with the numbers of level 1. Those of the enhanced one follow from the effects.
import { DECAY } from '../battle/table.ts'
import { BLESSINGS, val } from '../tables.ts'
import type { BlessingDef, QuovEffect, RunPathId } from '../types.ts'

/** A blessing without its Path, and its description at level 1. */
export type BlessingRow = Omit<BlessingDef, 'path' | 'text'> & { readonly text: string }

/** What a card adds to an effect whose name alone says little. */
const NOTES: Partial<Record<NonNullable<QuovEffect['do']>, string>> = {
  grit: 'Единица боевого духа: +3% атаки и защиты, всего до 35.',
  critBoost: 'Единица крит. усиления: +6% шанса крита и +12% крит. урона. Любой удар врага снимает его.',
  advance: 'Единица крит. усиления: +6% шанса крита и +12% крит. урона. Любой удар врага снимает его.',
}

export const NUMBER = /\d+(?:,\d+)?%?/g

const share = (v: number): string => `${String(Math.round(Math.abs(v) * 1000) / 10).replace('.', ',')}%`

/** The numbers of an effect at a level, as its card says them. */
export function numbersOf(f: QuovEffect, lvl: number): string[] {
  const { v = 0, m, hp, turns, n, max, chance, team, below, bonus = 0, cb, stack, cost, boss, dmg } = f
  const of = (value: typeof v): number => val(value, lvl)
  if (f.do === 'dissocFrozen') {
    return [of(chance ?? 0), ...Object.values(DECAY).map((part) => part * (1 + of(bonus)))].map(share)
  }
  const shares = [f.do === 'energy' ? undefined : v, m, hp, chance, team, below, bonus, cost, boss, dmg]
  const counts = [f.do === 'energy' ? v : undefined, n, max, turns, cb, stack]
  return [
    ...shares.filter((value) => value !== undefined && of(value)).map((value) => share(of(value ?? 0))),
    ...counts.filter((value) => value !== undefined).map((value) => String(of(value))),
  ]
}

/** Attacks count as a hero's own actions only. */
const OWN_ONLY = 'Бонус-атаки не в счёт.'

/** The same text with the numbers of the enhanced blessing. */
function enhanced(text: string, fx: readonly QuovEffect[]): string {
  const better = fx.flatMap((f) => numbersOf(f, 2))
  const pairs = fx.flatMap((f) => numbersOf(f, 1)).map((number, i) => [number, better[i]] as const)
  return text.replace(NUMBER, (number) => {
    const at = pairs.findIndex(([base]) => base === number)
    return at < 0 ? number : (pairs.splice(at, 1)[0]?.[1] ?? number)
  })
}

/** Puts the blessings of a Path into the table. */
export function blessings(path: RunPathId, rows: readonly BlessingRow[]): void {
  for (const { text, ...row } of rows) {
    const notes = new Set(row.fx.flatMap((f) => (f.do && NOTES[f.do]) ?? (f.on === 'act' ? OWN_ONLY : [])))
    const texts = [text, enhanced(text, row.fx)].map((said) => [said, ...notes].join(' '))
    BLESSINGS.push({ ...row, path, text: [texts[0] ?? '', texts[1] ?? ''] })
  }
}
