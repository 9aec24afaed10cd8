// Plagyl: every burn that bites leaves Gazofe, and her ultimate makes them all bite at once.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, atkOf, round3 } from '../../../battle/stats.ts'
import { again, gift, lands } from '../../../battle/trace-tools.ts'
import type { BattleDot, BattleUnit } from '../../../battle/unit.ts'
import type { AbilityEffect } from '../../../core/content/abilities.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { best, byLevel, levelRatio } from '../../tools.ts'
import { fours } from '../tools.ts'
import { KISS, SET_OFF, STACK } from './row.ts'

const numbers = tuning({ kissVuln: 0.07, kissMax: 3, kissTurns: 3 })

const FIREWORKS = 'Фейерверк'

const burnOf = ({ dots }: BattleUnit): BattleDot | undefined => dots.find(({ type }) => type === 'burn')

/** The hit that setting off a burn deals. */
function firework(battle: Battle, actor: BattleUnit, { v }: AbilityEffect, { dmg, stacks }: BattleDot): HitOptions {
  return {
    fixed: dmg * stacks * (battle.ask('burstV', actor) || Number(v)),
    e: 'fire',
    isDot: true,
    dot: true,
    label: FIREWORKS,
  }
}

/** One more stack, and all of them last anew. */
export function gazofe(battle: Battle, src: BattleUnit, foe: BattleUnit, sure: boolean): void {
  if (!alive(foe) || foe.side !== 'enemy' || !(sure || lands(battle, src, foe, 1))) return
  const { v = TUNING.kissVuln, max = 0 } = battle.ask('kiss', src) ?? {}
  const before = foe.buffs.find(({ name }) => name === KISS)?.n ?? 0
  const n = Math.min(TUNING.kissMax + max, before + 1)
  battle.addBuff(foe, { s: 'vuln', v: round3(v * n), turns: TUNING.kissTurns, name: KISS, debuff: true, src, n }, before > 0)
}

fours({
  burn(battle, foe) {
    const u = battle.ally('plagyl')
    if (u) gazofe(battle, u, foe, false)
  },
})

kit('plagyl', {
  enter(battle, u) {
    if (alive(u) && battle.hasBonus(u, 'a4')) battle.advance(u, 0.25)
  },

  auto(battle) {
    const foes = battle.living
    const cold = (foe: BattleUnit): boolean => !burnOf(foe)
    const target = best(foes.filter(cold), (foe) => battle.adjacent(foes, foe).filter(cold).length)
    return { skill: battle.sp >= 1 && !!target, target }
  },

  burstV: (_battle, u) => byLevel(u, 'ult', SET_OFF),
  kiss: (battle, u) => ({ v: byLevel(u, 'talent', STACK), max: battle.eidOn(u, 6) ? 1 : 0 }),
  dmg: (battle, u, foe) => (burnOf(foe) && battle.hasBonus(u, 'a6') ? 0.2 : 0),

  act(battle, u, kind, { main, adj }) {
    if (!main || (kind !== 'basic' && kind !== 'skill')) return
    for (const foe of [main, ...adj].filter(alive)) {
      if (kind === 'basic' && battle.hasBonus(u, 'a2') && lands(battle, u, foe, 0.8)) {
        battle.addDot(u, foe, 'burn', atkOf(u) * TUNING.plagylBurn * levelRatio(u, 'skill'), 2)
      }
      if (kind === 'skill' && battle.eidOn(u, 1) && lands(battle, u, foe, 1)) {
        battle.addBuff(foe, { debuff: true, ...gift(u, 1, 'res', -0.1, 2) })
      }
      const burn = burnOf(foe)
      if (burn?.src !== u || burn.e2 || !battle.eidOn(u, 2)) continue
      burn.dmg += atkOf(u) * 0.4
      burn.e2 = true
    }
  },

  dotTick(battle, u, _foe, type) {
    if (type === 'burn' && battle.eidOn(u, 4)) battle.gainEnergy(u, 2)
  },
})

effects({
  burnBurst(battle, f, src, { actor, hits }) {
    for (const foe of hits) {
      const burn = alive(foe) && foe.side === 'enemy' && burnOf(foe)
      if (!burn) continue
      battle.hit(burn.src ?? src, foe, 0, firework(battle, actor, f, burn))
      battle.tell('burn', foe, false)
    }
  },

  kissAll(battle) {
    const u = battle.ally('plagyl')
    if (u) for (const foe of battle.living) gazofe(battle, u, foe, true)
  },
})

previews({
  burnBurst(battle, f, src, { action: { actor, targets }, add }) {
    for (const foe of targets.all) {
      const burn = burnOf(foe)
      if (burn) add(burn.src ?? src, foe, 0, firework(battle, actor, f, burn))
    }
  },
})

techniques({
  plagylTech(battle, src) {
    for (let n = 0; n < 4; n++) {
      const foe = again(battle, src, 0.5, { e: 'fire', tough: 5, kind: 'tech' })
      if (foe) gazofe(battle, src, foe, true)
    }
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Sets off `v` of the burns of the foes hit; Gazofe for every foe. */
    burnBurst: true
    kissAll: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The share of a burn that her ultimate sets off; one stack of Gazofe, and stacks more at most. */
    burstV(): number
    kiss(): { v: number; max: number }
  }
}
declare module '../../../battle/unit.ts' {
  interface BattleBuff {
    /** Stacks. */
    n?: number
  }
  interface BattleDot {
    /** She has fed this burn already. */
    e2?: boolean
  }
}
