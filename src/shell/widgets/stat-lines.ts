// What the screens of heroes, cones and relics share: the gems of ascension, and how a stat is written.
import type { Context } from '../../art/canvas.ts'
import { decimal, pct } from '../../battle/formats.ts'
import { RELIC_SETS, RELIC_SLOTS, type SlotKey } from '../../core/content/relics.ts'
import { STAT_NAMES, statEntries } from '../../core/content/stats.ts'
import { inLang } from '../../core/language.ts'
import type { Relic } from '../../world/goods.ts'
import { C } from '../constants.ts'
import type { UI } from '../ui.ts'

const PHASES = 6
const WHOLE_STATS = new Set(['hp', 'atk', 'def', 'hpF', 'atkF', 'defF'])

/** Beside a value in percent the name needs no sign of its own. */
function statName(stat: string): string {
  const name = STAT_NAMES[stat] ?? stat
  return inLang(name).replace(/\s?%$/, '')
}

/** A gem for each phase, the first `n` lit. The first is centred on (x, y). */
export function ascGems(
  ui: UI,
  _c: Context,
  x: number,
  y: number,
  n: number,
  { r = 3, step = 9 }: { r?: number; step?: number } = {},
): void {
  for (let i = 0; i < PHASES; i++) {
    const at = x + i * step
    if (i >= n) {
      ui.diamond(at, y, r, '#10142e', C.dim)
      continue
    }
    ui.diamond(at, y, r + 0.5, C.brassHi, C.brassDk)
    ui.diamond(at, y - r / 4, r / 2.5, '#fffbe8')
  }
}

/** Without a sign: "120", "4,5", "12,3%". */
export function fmtStat(stat: string, value: number): string {
  if (WHOLE_STATS.has(stat)) return String(Math.round(value))
  return stat === 'spd' || stat === 'spdF' ? decimal(value) : pct(value)
}

/** A stat and what is added to it, in the current language: "Атака +12%". */
export function statLine(stat: string, value: number): string {
  return `${statName(stat)} +${fmtStat(stat, value)}`
}

export function relicLabel({ set, slot, main, mv }: Relic): { name: string; slot: string; main: string } {
  const def = RELIC_SETS[set]
  return {
    name: def?.pieces?.[slot as SlotKey] ?? def?.name ?? set,
    slot: RELIC_SLOTS.find(({ key }) => key === slot)?.name ?? slot,
    main: statLine(main, mv),
  }
}

/** What so many pieces of a set give in all, without a full stop. */
export function setBonusText(set: string, pieces: number): string {
  return statEntries(RELIC_SETS[set]?.bonus ?? {})
    .map(([stat, value]) => statLine(stat, pieces >= 4 ? 2 * value : value))
    .join(', ')
}
