// Training domains: fights that pay materials for stamina.
import { CALYX, CALYX_TIERS, type CalyxDef, calyxOf } from '../../core/content/calyx.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { AETHER_CALYX } from '../../core/content/traces.ts'
import { extend } from '../../core/extend.ts'
import type { BattleStart, CalyxRun } from '../battle-options.ts'
import { Game } from '../game.ts'
import { ascMatNeeded } from '../growth/materials.ts'
import { echoClaim } from '../growth/trace-loot.ts'
import { powerSync } from '../rewards/stamina.ts'

/** Who waits in a domain at a level. Bosses are two levels above it. */
function calyxFoes(
  game: Game,
  { waves, boss, adds = [], pool = [], elite, music }: CalyxDef,
  lvl: number,
): Pick<BattleStart, 'waves' | 'enemies' | 'boss' | 'music'> {
  const at = (id: string) => `${id}:${ENEMIES[id]?.boss ? lvl + 2 : lvl}`
  if (waves) return { waves: waves.map((wave) => wave.map(at)), boss: true, music: music ?? 'boss' }
  if (boss) return { enemies: [`${boss}:${lvl + 2}`, ...adds.map((id) => `${id}:${lvl}`)], boss: true, music: music ?? 'boss' }
  const foes = Array.from({ length: 3 }, () => game.rng.pick(pool))
  if (elite?.length) foes[0] = game.rng.pick(elite)
  return { enemies: foes.map((id) => `${id}:${lvl}`), boss: false, music: music ?? 'battle' }
}

export function calyxList(game: Game): { c: CalyxDef; open: boolean }[] {
  return CALYX.map((c) => ({ c, open: calyxOpen(game, c) }))
}

/** For each difficulty, whether it can be chosen. */
export function tiersOpen(game: Game): boolean[] {
  return CALYX_TIERS.map(({ need }) => game.cond(need))
}

/** The story has opened the domain, and somebody of the crew has a use for it. */
export function calyxOpen(game: Game, { need, owns, ownsMat, mat }: CalyxDef): boolean {
  if (!game.cond(need)) return false
  if (owns && !Object.keys(game.state.roster).some((key) => CHARS[game.kitOf(key)]?.path === owns)) return false
  return !ownsMat || !mat || ascMatNeeded(game, mat)
}

const domains = extend(Game, {
  /** Begins the fight. Its stamina is paid by the victory. A count of runs and a series are for the feature that wraps it. */
  startCalyx(id: string, tier: number, _n?: number, _series?: CalyxRun['run']): boolean {
    const calyx = calyxOf(id)
    const lvl = CALYX_TIERS[tier]?.lvl
    if (!calyx || !lvl || !calyxOpen(this, calyx) || !tiersOpen(this)[tier]) return false
    if (powerSync(this).power < calyx.cost) return false
    const visit = { id, tier, cost: calyx.cost }
    this.startBattle({ kind: 'domain', ...calyxFoes(this, calyx, lvl), lvl, bg: 'sim', calyx: visit, noContact: true })
    return true
  },

  /** Pays a won run and takes its stamina. */
  calyxReward({ id, tier, cost }: CalyxRun): string[] {
    const calyx = calyxOf(id)
    if (!calyx) return []
    const echo = calyx.reward === 'echo'
    if (echo && !echoClaim(this)) return []
    const state = powerSync(this)
    state.power = Math.max(0, state.power - cost)
    const { lvl } = CALYX_TIERS[tier]
    const { sets, mat } = calyx
    const materials = this.traceCalyx(calyx, tier)
    switch (calyx.reward) {
      case 'exp':
        return [...this.give({ items: tier >= 2 ? { exp2: 2 + tier, exp1: 2 } : { exp1: 3 + 2 * tier } }), ...materials]
      case 'credits':
        return [...this.give({ credits: 1500 + 1500 * tier }), ...materials]
      case 'aether':
        return [...this.give({ items: AETHER_CALYX[tier] }), ...materials]
      case 'path':
        return materials
      case 'relic': {
        const relic = 2 + (this.rng() < 0.5 ? 1 : 0)
        const lines = this.give({ relic, lvl: lvl + 6, sets })
        return [...lines, ...this.give({ items: mat ? { [mat]: 2 + tier } : {} }), ...materials]
      }
      case 'echo':
        return [...this.give({ relic: 3, lvl: lvl + 9, jade: 40 }), ...materials]
      default:
        return []
    }
  },
})

type Domains = typeof domains
declare module '../game.ts' {
  interface Game extends Domains {}
}
