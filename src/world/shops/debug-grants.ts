// Gifts for whoever tests the game.
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import { STAT_ROLL, type StatKey } from '../../core/content/stats.ts'
import { extend } from '../../core/extend.ts'
import { ascPhase } from '../../core/growth.ts'
import { clamp } from '../../core/math.ts'
import { TUNING } from '../../core/tuning.ts'
import { Game } from '../game.ts'
import type { ConeItem, Relic } from '../goods.ts'
import { MAX_LVL } from '../levels.ts'
import { powerSync } from '../rewards/stamina.ts'
import { relicMain, relicSub } from '../roster/relic-rolls.ts'
import { newRosterEntry } from '../state.ts'

export interface RelicWish {
  set: string
  slot: string
  main: string
  subs: readonly string[]
  lvl?: number
  /** How lucky the sub-stats are: 0.8 to 1.2. */
  roll?: number
}

/** A hero exactly so. */
export function debugChar(game: Game, id: string, lvl?: number, eid?: number, asc?: number): 'new' | 'set' | null {
  const key = id === 'grobrax_p' ? 'grobrax' : id
  if (!CHARS[key]) return null
  const { roster } = game.state
  const fresh = !roster[key]
  roster[key] ??= newRosterEntry()
  const entry = roster[key]
  const before = entry.eid
  entry.lvl = clamp(Math.round(lvl || 1), 1, MAX_LVL)
  entry.asc = asc === undefined ? ascPhase(entry.lvl) : clamp(asc, Math.max(0, Math.ceil((entry.lvl - 20) / 10)), 6)
  entry.exp = 0
  entry.eid = clamp(Math.round(eid || 0), 0, 6)
  if (entry.eid > before) entry.eidSeen ??= before
  if (entry.eidSeen !== undefined && entry.eidSeen >= entry.eid) delete entry.eidSeen
  entry.hp = null
  return fresh ? 'new' : 'set'
}

export function debugCone(game: Game, id: string, sup?: number, count = 1, lvl?: number): ConeItem[] {
  if (!CONES[id]) return []
  const { state } = game
  const cones = Array.from({ length: Math.max(1, count) }, (): ConeItem => {
    const cone = { uid: state.uid++, id, sup: clamp(Math.round(sup || 1), 1, 5) }
    return lvl ? { ...cone, lvl, exp: 0, asc: ascPhase(lvl) } : cone
  })
  state.inv.cones.push(...cones)
  return cones
}

/** Null for a piece that can't exist. */
export function debugRelic(game: Game, { set, slot, subs, lvl, roll, ...wish }: RelicWish): Relic | null {
  const place = RELIC_SLOTS.find(({ key }) => key === slot)
  const kind = RELIC_SETS[set]?.planar ? 'planar' : 'cavern'
  const main = place?.mains.find((stat) => stat === wish.main)
  if (!RELIC_SETS[set] || place?.kind !== kind || !main) return null
  const level = clamp(Math.round(lvl || 0), 0, 15)
  const stats = [...new Set(subs)].filter((stat): stat is StatKey => stat !== main && stat in STAT_ROLL).slice(0, 4)
  return game.keepRelic({
    set,
    slot,
    main,
    mv: relicMain(main, level),
    subs: stats.map((stat) => [stat, relicSub(stat, level, Math.max(1, 3 * level), roll || 1)]),
    lvl: level,
  })
}

/** Fills the stamina up a little or, with `larger`, a lot. Gives what was added. */
export function debugPower(game: Game, larger = false): number {
  const state = powerSync(game)
  const added = clamp(TUNING.powerTop - state.power, 0, larger ? TUNING.powerMax : TUNING.powerPack)
  state.power += added
  return added
}

const debugGrants = extend(Game, {
  grantDebugJade(): void {
    this.state.jade += TUNING.debugJade
    this.toast(`Отладка: +${TUNING.debugJade} нефрита`)
  },
})

type DebugGrants = typeof debugGrants
declare module '../game.ts' {
  interface Game extends DebugGrants {}
}
