// What a unit is worth in a fight: its kit at the mode's own level and gear, or the player's hero where that one is better.
import { statEntries } from '../../../core/content/stats.ts'
import type { StatBlock } from '../../../world/battle-options.ts'
import type { Game } from '../../../world/game.ts'
import { traceSpec, traceTrialSpec } from '../../../world/growth/traces.ts'
import { baseStats, coneEffect, planarSets } from '../../../world/roster/stats.ts'
import { TUN } from '../tables/tuning.ts'
import { HEAL_POW, PLAIN_POW, SHIELD_POW, STARS, UNITS } from '../tables/units.ts'
import type { UnitId, YurmUnit, YurmUnitStats } from '../types.ts'
import { costOf } from './units.ts'

const tenth = (value: number): number => Math.round(value * 10) / 10

/**
 * Hit points, attack and defence grow by a share, while crit and speed get a flat amount on top. A
 * missing crit value counts as 0, and `base` itself stays as it was.
 */
function geared(base: StatBlock): StatBlock {
  const { hp, atk, def, critR, critD, spd } = TUN.gear
  return {
    ...base,
    hp: base.hp * (1 + hp),
    atk: base.atk * (1 + atk),
    def: base.def * (1 + def),
    critR: (base.critR ?? 0) + critR,
    critD: (base.critD ?? 0) + critD,
    spd: base.spd + spd,
  }
}

/** The better of each stat. */
function better(stats: StatBlock, own: StatBlock): StatBlock {
  // The copy keeps the caller's block unchanged. A stat that `stats` lacks counts as 0, so an own
  // value of 5 gets in and one of 0 doesn't.
  const out = { ...stats }
  for (const [stat, value] of statEntries(own)) if (value > (out[stat] ?? 0)) out[stat] = value
  return out
}

/** The player's hero who stands behind a unit, if it fights as that hero does. */
export const yurmOwnHero = (game: Game, id: UnitId, kit: string): string | null =>
  game.state.roster[id] && game.kitOf(id) === kit ? id : null

/**
 * The kit is levelled and geared first, then the hero's own values may win stat by stat, and the
 * stars multiply last. Both ways lead to a fresh object, so the rounding below doesn't touch the
 * hero.
 */
export function yurmStats(game: Game, u: YurmUnit, place: 'on' | 'off'): YurmUnitStats {
  const { id, pos, role, hpHero, kitOn, kitOff } = UNITS[u.id]
  const kit = place === 'off' ? kitOff : kitOn
  const key = yurmOwnHero(game, id, kit)
  const eid = key ? game.state.roster[key].eid : 0
  const lent = geared(baseStats(kit, TUN.lvl, eid))
  const stats = key ? better(lent, game.charStats(key)) : lent

  // The rows start at one star, so a unit with three stars reads index 2.
  const s = u.star - 1
  const cost = costOf(u)
  const row = STARS[cost]
  stats.hp = Math.round(stats.hp * (1 + (hpHero ? row.hpH : row.hp)[s]))
  stats.atk = Math.round(stats.atk)
  stats.def = Math.round(stats.def)
  stats.spd = tenth(stats.spd * (1 + row.spd[s]))

  // A unit meant for beside the field that stands on it takes `pow` from the row of cost 1, but
  // its health, speed, healing and shields still follow its own cost. The opposite mistake is
  // marked `wrong` and keeps its row.
  const lost = pos === 'off' && place === 'on'
  const { pow, powH } = lost ? STARS[1] : row
  return {
    kit,
    stats,
    eid,
    pow: (hpHero ? powH : pow)[s],
    healPow: role === 'l' ? HEAL_POW[cost][s] : PLAIN_POW,
    shieldPow: role === 's' ? SHIELD_POW[cost][s] : PLAIN_POW,
    tr: key ? traceSpec(game, key, TUN.lvl) : traceTrialSpec(kit, TUN.lvl),
    cone: key ? coneEffect(game, key) : null,
    sets: key ? planarSets(game, key) : null,
    wrong: lost || (pos === 'on' && place === 'off'),
  }
}
