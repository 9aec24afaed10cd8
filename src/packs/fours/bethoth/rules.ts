// Bethoth: attacks on the foe who bears her Burden hit harder and bring skill points. The Burden outlives her.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, healthiest, round3, spdOf } from '../../../battle/stats.ts'
import { gift, giftName, sp1 } from '../../../battle/trace-tools.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { GAIN, holds, levelRatio, OWN, strip, strongest } from '../../tools.ts'
import { fours, withBethoth } from '../tools.ts'
import { BURDEN, EDICT, SANCTION } from './row.ts'

const numbers = tuning({ burdenHits: 2, burdenTrig: 2, sanctionDmg: 0.3 })

const THANKS = 'Благодарность суда'

/** A foe has fallen to the party. */
function bethothKill(battle: Battle, u: BattleUnit, killer: BattleUnit, foe: BattleUnit): void {
  if (battle.hasBonus(u, 'a4') && burdened(foe) && (foe.flags.burdenTrig ?? 0) <= 1) {
    sp1(battle, u, `${giftName(u, 'a4')}: очко навыка +1`)
  }
  if (!battle.eidOn(u, 1) || !holds(killer, EDICT) || u.flags.calledIn === battle.actSerial) return
  u.flags.calledIn = battle.actSerial
  battle.hasten(u, 0.15)
}

export const burdened = (foe: BattleUnit): boolean => holds(foe, BURDEN)

/** An attack of `u` on the burdened foe goes on record. */
function burdenCount(battle: Battle, u: BattleUnit, foe: BattleUnit): void {
  const { flags } = foe
  battle.addBuff(u, { s: 'dmgP', v: sanction(battle, flags.burdenBy), turns: 2, name: SANCTION }, true)
  flags.burdenN = (flags.burdenN ?? 0) + 1
  if (flags.burdenN < TUNING.burdenHits) return
  flags.burdenN = 0
  flags.burdenTrig = (flags.burdenTrig ?? 0) + 1
  battle.push({ t: 'status', u: foe, text: battle.sp < battle.spMax ? `${BURDEN}: очко навыка +1` : BURDEN, col: GAIN })
  battle.gainSp(1)
  const judge = battle.ally('bethoth')
  if (!judge || battle.hasBonus(judge, 'a2')) battle.addBuff(u, { s: 'atkP', v: 0.1, turns: 1, name: THANKS }, true)
  if (judge && battle.hasBonus(judge, 'a6')) battle.gainEnergy(judge, 2)
  if (flags.burdenTrig < TUNING.burdenTrig) return
  strip(foe, BURDEN)
  battle.push({ t: 'status', u: foe, text: 'Ноша снята' })
}

/** Moves the Burden to this foe, and the count starts anew. */
export function burden(battle: Battle, src: BattleUnit, foe: BattleUnit): void {
  if (!alive(foe)) return
  // A foe that the blow has felled still counts as burdened when the blow is put on record.
  for (const other of battle.living) if (other !== foe) strip(other, BURDEN)
  Object.assign(foe.flags, { burdenBy: src, burdenN: 0, burdenTrig: 0 })
  battle.addBuff(foe, { s: 'burden', v: 0, turns: 99, name: BURDEN, debuff: true, src })
}

/** The damage bonus against a foe whom `placer` has burdened. */
export function sanction(battle: Battle, placer?: BattleUnit): number {
  return (placer && battle.ask('sanction', placer)) || TUNING.sanctionDmg
}

fours({
  // The first attack has the bonus already; from then on the buff carries it.
  dmg(battle, src, foe, { kind }) {
    const { burdenBy } = foe.flags
    return burdenBy && src.side === 'ally' && OWN.has(kind) && burdened(foe) && !holds(src, SANCTION)
      ? sanction(battle, burdenBy)
      : 0
  },
})

withBethoth({
  reply(battle, actor, kind, hits) {
    const foe = OWN.has(kind) && hits.find((hit) => burdened(hit))
    if (foe) burdenCount(battle, actor, foe)
  },
})

kit('bethoth', {
  autoTarget: (_battle, _u, foes) => foes.find((foe) => burdened(foe)),
  auto: (battle) => ({
    skill: battle.sp >= 1 && !battle.living.some((foe) => burdened(foe)),
    target: healthiest(battle),
  }),
  holdUlt: (battle) => battle.livingAllies.length < 2,
  ultTarget: (battle, u) => strongest(battle.livingAllies, u),

  sanction: (battle, u) => round3(TUNING.sanctionDmg * battle.traceTalent(u) + (battle.eidOn(u, 6) ? 0.1 : 0)),

  edict: (battle, u) => ({
    spd: 0.2 * levelRatio(u, 'ult', true),
    atk: round3(0.6 * levelRatio(u, 'ult')),
    turns: battle.eidOn(u, 4) ? 1 : 0,
  }),

  act(battle, u, kind) {
    if (kind === 'skill' && battle.eidOn(u, 2)) battle.addBuff(u, gift(u, 2, 'spdP', 0.2, 1))
  },

  kill: (battle, u, foe) => bethothKill(battle, u, u, foe),
  allyKill: bethothKill,
})

effects({
  burden(battle, _f, src, { targets: { main } }) {
    const foe = alive(main) ? main : battle.living[0]
    if (foe) burden(battle, src, foe)
  },

  edict(battle, _f, src, { actor, targets }) {
    // Players aim ultimates at foes only.
    const u = (targets.ally === actor ? strongest(battle.livingAllies, actor) : targets.ally) ?? actor
    const { spd = 0.2, atk = 0.6, turns: more = 0 } = battle.ask('edict', src) ?? {}
    const turns = 2 + more
    battle.addBuff(u, { s: 'spd', v: Math.round(spdOf(src) * spd), turns, name: EDICT, src })
    battle.addBuff(u, { s: 'atkP', v: atk, turns, name: `${EDICT}: атака`, src }, true)
  },
})

techniques({
  bethothTech(battle, src) {
    const foe = battle.rng.pick(battle.living)
    if (foe) burden(battle, src, foe)
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** The Burden for the main target; speed and attack for the chosen ally. */
    burden: true
    edict: true
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    burden: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** The damage bonus against her convict. */
    sanction(): number
    /** Her ultimate: the share of her speed, the attack, turns more. */
    edict(): { spd: number; atk: number; turns: number }
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Of a foe: who burdened it, attacks towards the next skill point, points so far. */
    burdenBy?: BattleUnit
    burdenN?: number
    burdenTrig?: number
    /** The action in which a kill last brought her turn closer. */
    calledIn?: number
  }
}
