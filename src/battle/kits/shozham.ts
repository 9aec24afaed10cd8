// What follows every action in a party with the players of Shozham, and the cones that were made for them.
import { extend } from '../../core/extend.ts'
import { Battle } from '../battle.ts'
import type { ActionKind } from '../hit-options.ts'
import { alive, atkOf, coneP } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

const CODE = 'Эфирный код'
const PATIENCE = 'Просто надо подождать'
const SWARM = 'Рой метеоритов'

const isOwn = (kind: ActionKind): boolean => kind === 'basic' || kind === 'enhanced' || kind === 'skill' || kind === 'ult'

const shozham = extend(Battle, {
  shozhamAfter(u: BattleUnit, kind: ActionKind, hits: readonly BattleUnit[]): void {
    if (!hits.length) return
    if (kind === 'basic' || kind === 'enhanced') this.flyhusiTalent(u, hits)
    if (isOwn(kind)) {
      const foe = u.charId === 'skofyblak' && hits.find(alive)
      if (foe) this.plantBug(u, foe)
      this.rainCone(u, hits)
    }
    if (kind !== 'fusion') this.patienceCone(u, hits)
  },

  /** The cone `rain` writes its code into one of the foes hit. */
  rainCone(u: BattleUnit, hits: readonly BattleUnit[]): void {
    const chance = coneP(u, 'rain', 2)
    if (!chance) return
    const foes = hits.filter((foe) => alive(foe) && !foe.buffs.some(({ name }) => name === CODE))
    if (!foes.length) return
    const foe = this.rng.pick(foes)
    if (this.rng.chance(this.effectChance(u, foe, chance))) {
      this.addBuff(foe, { s: 'vuln', v: coneP(u, 'rain', 3), turns: 1, name: CODE, debuff: true, src: u })
    }
  },

  /** The cone `patience` makes its wearer faster with every attack and wears the foes down. */
  patienceCone(u: BattleUnit, hits: readonly BattleUnit[]): void {
    const step = coneP(u, 'patience', 3)
    if (!step) return
    u.flags.patience = Math.min(coneP(u, 'patience', 4), (u.flags.patience ?? 0) + 1)
    u.buffs = u.buffs.filter(({ name }) => name !== PATIENCE)
    u.buffs.push({ s: 'spdP', v: step * u.flags.patience, turns: 999, name: PATIENCE })
    for (const foe of hits) {
      if (!alive(foe) || foe.dots.some(({ type }) => type === 'erode')) continue
      this.addDot(u, foe, 'erode', atkOf(u) * coneP(u, 'patience', 1), coneP(u, 'patience', 5))
    }
  },

  /** The cone `dripilam` counts the foes. */
  dripilamRefresh(): void {
    for (const u of this.allies) {
      const step = coneP(u, 'dripilam', 2)
      if (!step) continue
      const v = step * Math.min(5, this.living.length)
      const swarm = u.buffs.find(({ name }) => name === SWARM)
      if (swarm) swarm.v = v
      else u.buffs.push({ s: 'atkP', v, turns: 999, name: SWARM, perm: true })
    }
  },
})

type Shozham = typeof shozham
declare module '../battle.ts' {
  interface Battle extends Shozham {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** Steps of the cone `patience`. */
    patience?: number
  }
}
