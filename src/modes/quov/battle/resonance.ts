// The resonance of the run's Path: it charges with every turn, and the party fires it between its commands.

import { cleanseFirst, tryFreeze } from '../../../battle/abilities/statuses.ts'
import { Battle } from '../../../battle/battle.ts'
import { alive, atkOf } from '../../../battle/stats.ts'
import { followUps } from '../../../battle/turns/after.ts'
import { canAct, inputBack } from '../../../battle/turns/commands.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { ELEMENT_KEYS } from '../../../core/elements.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { extend } from '../../../core/extend.ts'
import { isRunPath, PATHS } from '../tables.ts'
import type { RunPathId } from '../types.ts'
import { bless, strongestAlly } from './moments.ts'

const LABEL = 'Резонанс'

const DOTS = ['burn', 'shock', 'bleed', 'shear'] as const

/** What each Path does. `m` multiplies its damage. */
const RESONANCES: Readonly<Record<RunPathId, (battle: Battle, src: BattleUnit, m: number) => void>> = {
  glaiqua(battle, src, m) {
    const party = battle.livingAllies
    for (const u of party) battle.giveShield(u, u.maxHp * 0.15, 2)
    const fixed = m * party.reduce((sum, { shield }) => sum + shield, 0)
    for (const foe of battle.living) battle.hit(src, foe, 0, { fixed, e: 'phys', kind: 'res', tough: 15, label: LABEL })
  },
  vagren(battle, src, m) {
    for (const foe of battle.living) {
      battle.hit(src, foe, 1.5 * m, { e: 'ice', kind: 'res', tough: 15 })
      tryFreeze(battle, src, foe, 1)
    }
  },
  zebrath(battle, src, m) {
    const dmg = atkOf(src) * 0.45 * m
    for (const foe of battle.living) {
      for (const type of DOTS) {
        if (alive(foe) && battle.rng.chance(battle.effectChance(src, foe, 1))) battle.addDot(src, foe, type, dmg, 2)
      }
    }
  },
  gadrates(battle, src, m) {
    for (const u of battle.livingAllies) {
      battle.heal(src, u, u.maxHp * 0.3 * m)
      cleanseFirst(battle, u)
    }
  },
  sasil(battle, src, m) {
    for (const foe of battle.living) battle.hit(src, foe, 2.2 * m, { e: 'wind', kind: 'res', tough: 15 })
  },
  shyhax(battle, src, m) {
    const missing = battle.livingAllies.reduce((sum, { hp, maxHp }) => sum + maxHp - hp, 0)
    const fixed = (missing + 0.8 * atkOf(src)) * m
    for (const foe of battle.living) battle.hit(src, foe, 0, { fixed, e: 'fire', kind: 'res', tough: 15, label: LABEL })
  },
  glaiklor(battle, src, m) {
    const party = battle.livingAllies
    const mean = party.reduce((sum, u) => sum + atkOf(u), 0) / Math.max(1, party.length)
    const share = (0.6 * m * mean) / Math.max(1, atkOf(src))
    const hits: BattleUnit[] = []
    for (let n = 0; n < 6; n++) {
      const foe = battle.rng.pick(battle.living)
      if (!foe) break
      hits.push(foe)
      battle.hit(src, foe, share, { e: battle.rng.pick(ELEMENT_KEYS), kind: 'follow', tough: 5, label: LABEL })
    }
    bless(battle, 'follow', { u: src, hits })
  },
}

const resonance = extend(Battle, {
  /** Whether the resonance of the run's Path is ready, and its use. */
  resReady(): boolean {
    const res = this.quov?.res
    return !!res?.on && res.energy >= res.max && !this.over
  },

  resonate(): boolean {
    const { quov } = this
    if (!quov || !isRunPath(quov.path)) return false
    const src = strongestAlly(this)
    if (!src || !canAct(this) || !this.resReady()) return false
    quov.res.energy = 0
    this.phase = 'run'
    this.beginAction(src, 'res')
    this.push({ t: 'act', u: src, name: `Резонанс Пути: ${inRussian(PATHS[quov.path].name)}`, kind: 'res' })
    RESONANCES[quov.path](this, src, quov.res.dmg)
    this.endAction()
    this.cleanup()
    followUps(this)
    inputBack(this)
    return true
  },
})

type Resonance = typeof resonance
declare module '../../../battle/battle.ts' {
  interface Battle extends Resonance {}
}
declare module '../../../battle/hit-options.ts' {
  interface ActionKinds {
    /** The resonance of a run's Path. */
    res: true
  }
}
