// Klidryfax's two gynoids: one summon that fires at the foe with the signature, and at all foes as a squad.
import type { Battle } from '../../../battle/battle.ts'
import { OF_SUMMONS } from '../../../battle/cones/passives.ts'
import { effects, kit } from '../../../battle/kit.ts'
import { alive, coneP, healthiest, round3 } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { applause } from '../applause.ts'
import { GYNOIDS, SIG } from '../titles.ts'

const numbers = tuning({
  klidryfaxGynoid: 0.7,
  gynoidSpd: 96,
  /** What is left of a shot when they fire at everybody, and for how many of their turns they do. */
  klidryfaxSquad: 0.5,
  klidryfaxSquadTurns: 2,
})

/** Moves the signature to this foe. */
export function setSig(battle: Battle, foe: BattleUnit): void {
  if (!alive(foe)) return
  const last = battle.tromitoSig
  if (last && last !== foe) last.buffs = last.buffs.filter(({ name }) => name !== SIG)
  battle.tromitoSig = foe
  const src = battle.ally('klidryfax')
  const v = round3(TUNING.klidryfaxMark + ((src && battle.ask('sigUp', src)) || 0))
  battle.addBuff(foe, { s: 'vuln', v, turns: 999, name: SIG, debuff: true, perm: true, src }, true)
  battle.push({ t: 'mark', u: foe, text: SIG })
}

export function gynoids(battle: Battle): BattleUnit[] {
  return battle.summons.filter((u) => u.id === 'gynoids' && alive(u))
}

function leave(battle: Battle, u: BattleUnit): true {
  u.gone = true
  battle.summons = battle.summons.filter((summon) => summon !== u)
  battle.push({ t: 'gynoids', u, owner: u.owner, on: false })
  return true
}

function fire(battle: Battle, u: BattleUnit, owner: BattleUnit): void {
  const target = alive(battle.tromitoSig) ? battle.tromitoSig : healthiest(battle)
  if (target && target !== battle.tromitoSig) setSig(battle, target)
  const squad = u.flags.squad ?? 0
  battle.push({ t: 'act', u, name: squad ? 'Залп отряда' : 'Вежливый выстрел', kind: 'summon' })
  if (squad) u.flags.squad = squad - 1
  if (!target) return
  const m = TUNING.klidryfaxGynoid * battle.traceTalent(owner) * (squad ? TUNING.klidryfaxSquad : 1)
  const extraBonus = coneP(owner, 'dusaithperydem', 2)
  for (const foe of squad ? battle.living : [target]) {
    battle.hit(owner, foe, m, { e: 'quant', tough: squad ? 5 : 10, kind: 'gynoid', side: 'gynoid', label: GYNOIDS, extraBonus })
  }
  battle.tell('gynoidHit', owner)
}

kit('gynoids', {
  ownerDown: leave,

  summonTurn(battle, u) {
    if (!alive(u.owner)) return leave(battle, u)
    battle.beginAction(u, 'summon')
    fire(battle, u, u.owner)
    battle.endAction()
    battle.cleanup()
    u.av = TUNING.avBase / u.base.spd
    return true
  },
})

OF_SUMMONS.add('gynoid')

effects({
  squad(battle, _f, src) {
    for (const { flags } of gynoids(battle)) flags.squad = TUNING.klidryfaxSquadTurns
    applause(battle, src)
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** The gynoids fire at every foe for a while. */
    squad: true
  }
}
declare module '../../../battle/hit-options.ts' {
  interface ActionKinds {
    gynoid: true
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    gynoids: { u: BattleUnit; owner: BattleUnit | null; on: boolean }
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own, of their owner: the share added to their speed; they have fired. */
    gynoidSpd(): number
    gynoidHit(): void
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Turns for which the gynoids still fire as a squad. */
    squad?: number
  }
}
