// What a hero is worth: the kit's own stats, and with cone, relics, sets and traces.
import { coneLegacyMul, coneParam, coneStats, coneStatsAt } from '../../core/cones.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { RELIC_SETS } from '../../core/content/relics.ts'
import { type Stat, type StatSheet, statEntries } from '../../core/content/stats.ts'
import { TRACES } from '../../core/content/traces.ts'
import { extend } from '../../core/extend.ts'
import { statAt } from '../../core/growth.ts'
import type { ConeEffect, StatBlock } from '../battle-options.ts'
import { Game } from '../game.ts'
import type { ConeItem, Relic } from '../goods.ts'
import { statAsc } from '../growth/phases.ts'
import { traceStats } from '../growth/traces.ts'

/** A kit without equipment. Each eidolon adds 4%, unless the kit's eidolons do something else. */
export function baseStats(kit: string, lvl: number, eid = 0, asc?: number): StatBlock {
  const { base } = CHARS[kit]
  const more = TRACES[kit]?.eidFx ? 1 : 1 + 0.04 * Math.min(6, eid)
  const at = (value: number) => Math.round(statAt(value, lvl, asc) * more)
  return {
    hp: at(base.hp),
    atk: at(base.atk),
    def: at(base.def),
    spd: base.spd,
    critR: 0.05,
    critD: 0.5,
    breakE: 0,
    ehr: 0,
    res: 0,
    healP: 0,
    err: 0,
    dmgP: 0,
    ultP: 0,
  }
}

/** The relics that a hero wears. */
export function relicsOf(game: Game, key: string): Relic[] {
  const worn = new Set(Object.values(game.state.roster[key]?.relics ?? {}))
  return worn.size ? game.state.inv.relics.filter((relic) => worn.has(relic.uid)) : []
}

/** Pieces worn, by set. */
export function setCounts(game: Game, key: string, worn?: readonly Relic[]): Record<string, number> {
  const counts: Record<string, number> = {}
  for (const { set } of worn ?? relicsOf(game, key)) counts[set] = (counts[set] ?? 0) + 1
  return counts
}

/** The passive of the worn cone; it sleeps on a hero of another Path. */
export function coneEffect(game: Game, key: string): ConeEffect | null {
  const cone = coneWornBy(game, key)
  const card = cone && CONES[cone.id]
  return cone && card && card.path === CHARS[game.kitOf(key)].path ? { id: cone.id, sup: cone.sup || 1 } : null
}

/** The planar sets whose effect acts in battle, with the number of pieces. */
export function planarSets(game: Game, key: string): Record<string, number> {
  return Object.fromEntries(Object.entries(setCounts(game, key)).filter(([set, count]) => count >= 2 && RELIC_SETS[set]?.planar))
}

/** Whether the hero is fast or sharp enough for the further effect of a planar set. */
export function setCondOn(game: Game, key: string, set: string, block?: StatBlock): boolean {
  const cond = RELIC_SETS[set]?.cond
  if (!cond) return true
  const { spd, critR = 0 } = block ?? game.charStats(key)
  // Shares that add up to half a chance may lack a breath of it.
  return (cond.s === 'spd' ? Math.floor(spd) : critR + 1e-9) >= cond.v
}

/** The owned cone that a hero wears. */
export function coneWornBy(game: Game, key: string): ConeItem | undefined {
  const uid = game.state.roster[key]?.cone
  return uid ? game.state.inv.cones.find((cone) => cone.uid === uid) : undefined
}

const stats = extend(Game, {
  /** Everything together, as a battle receives it. */
  charStats(key: string): StatBlock {
    const entry = this.state.roster[key]
    const kit = this.kitOf(key)
    const block = baseStats(kit, entry.lvl, entry.eid, statAsc(this, key))
    const speed = block.spd
    const folded = { hpP: 0, atkP: 0, defP: 0, spdP: 0, hpF: 0, atkF: 0, defF: 0 }
    const add = (stat: Stat, value: number): void => {
      const into: StatSheet = stat in folded ? folded : block
      into[stat] = (into[stat] ?? 0) + value
    }

    const cone = coneWornBy(this, key)
    const card = cone && CONES[cone.id]
    if (cone && card) {
      const own = cone.lvl ? coneStatsAt(cone.id, cone.lvl, cone.asc ?? 0) : coneStats(cone.id, entry.lvl)
      add('hpF', own.hp)
      add('atkF', own.atk)
      add('defF', own.def)
      if (card.path === CHARS[kit].path) {
        for (const [stat, value] of statEntries(card.bonus)) {
          add(stat, card.p ? coneParam(cone.id, value, cone.sup) : value * coneLegacyMul(cone.sup))
        }
      }
    }
    const relics = relicsOf(this, key)
    for (const relic of relics) {
      add(relic.main, relic.mv)
      for (const [stat, value] of relic.subs) add(stat, value)
    }
    for (const [set, count] of Object.entries(setCounts(this, key, relics))) {
      if (count < 2) continue
      for (const [stat, value] of statEntries(RELIC_SETS[set]?.bonus ?? {})) add(stat, count >= 4 ? 2 * value : value)
    }
    for (const [stat, value] of traceStats(this, key)) add(stat, value)

    for (const stat of ['hp', 'atk', 'def'] as const)
      block[stat] = Math.round(block[stat] * (1 + folded[`${stat}P`]) + folded[`${stat}F`])
    block.spd = Math.round((block.spd + speed * folded.spdP + (block.spdF ?? 0)) * 10) / 10
    return block
  },
})

type Stats = typeof stats
declare module '../game.ts' {
  interface Game extends Stats {}
}
