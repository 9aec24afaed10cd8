// A unit's stats with what the battle has changed of them.
import { STAT_NAMES, type Stat } from '../../../core/content/stats.ts'
import { decimal, pct, signed, whole } from '../../formats.ts'
import { atkOf, defOf, spdOf, sv } from '../../stats.ts'
import type { BattleUnit } from '../../unit.ts'

export interface StatRow {
  key: string
  label: string
  /** Without and with all that the battle has changed, and the change. */
  base: number
  total: number
  delta: number
  /** The base as it is written, and the change; empty when there is none. */
  text: string
  plus: string
}

/** The stats that the short view shows. */
export const MAIN = ['atk', 'def', 'critR', 'critD', 'spd'] as const

/** Stats that are amounts; the others are shares. */
const FLAT: Readonly<Record<string, ((n: number) => string) | undefined>> = { hp: whole, atk: whole, def: whole, spd: decimal }

const LABEL: Readonly<Record<string, string | undefined>> = { hp: 'Макс. HP', breakEff: 'Эффективность пробития' }
/** Stats that relics know under another key. */
const SAME: Readonly<Record<string, string | undefined>> = { atk: 'atkF', def: 'defF' }

export function statRow(key: string, base: number, total: number, label = LABEL[key]): StatRow {
  const write = FLAT[key] ?? pct
  const step = key === 'spd' ? 10 : key in FLAT ? 1 : 1000
  const delta =
    key in FLAT ? (Math.round(total * step) - Math.round(base * step)) / step : Math.round((total - base) * step) / step
  return {
    key,
    label: label ?? STAT_NAMES[SAME[key] ?? key] ?? key,
    base,
    total,
    delta,
    text: write(base),
    plus: delta ? signed(delta, write) : '',
  }
}

export function allyStats(u: BattleUnit): { main: StatRow[]; all: StatRow[] } {
  const { base } = u
  const share = (key: Stat, label?: string): StatRow => statRow(key, base[key] ?? 0, sv(u, key), label)
  const dmg = `${u.elem}P` as const
  const all = [
    statRow('hp', base.hp ?? u.maxHp, u.maxHp),
    statRow('atk', base.atk ?? 0, atkOf(u)),
    statRow('def', base.def ?? 0, defOf(u)),
    statRow('spd', base.spd, spdOf(u)),
    share('critR'),
    share('critD'),
    share(u.path === 'glaiklor' ? 'glaiklor' : 'breakE'),
    share('ehr'),
    share('res'),
    statRow('err', 1 + (base.err ?? 0), 1 + sv(u, 'err')),
    share('healP'),
    share('dmgP'),
    share(dmg, STAT_NAMES[dmg]),
    share('ultP'),
    share('skillP'),
    share('followP'),
    share('breakEff'),
  ]
  return { main: MAIN.map((key) => all.find((row) => row.key === key)!), all }
}
