// How Glaiklor skills are played. A hero's skill names its routine; without a name its steps are taken one by one.
import type { GlaiklorSkill, GlaiklorStep } from '../../core/content/heroes.ts'
import { TUNING } from '../../core/tuning.ts'
import type { Battle } from '../battle.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

type Runner = (battle: Battle, u: BattleUnit, skill: GlaiklorSkill) => void

const HANDS = ['камень', 'ножницы', 'бумага'] as const
export type Hand = (typeof HANDS)[number]

const goesOn = (battle: Battle): boolean => !battle.over && battle.enemies.some(alive)

function step(battle: Battle, u: BattleUnit, f: GlaiklorStep): void {
  switch (f.k) {
    case 'elAll':
      for (const foe of battle.living) battle.elHit(u, foe, f.m, { tough: f.tough ?? 0 })
      return
    case 'elOne': {
      const foe = battle.healthiest()
      if (foe) battle.elHit(u, foe, f.m, { tough: f.tough ?? 0 })
      return
    }
    case 'elBounce':
      for (let n = 0; n < f.n && goesOn(battle); n++) {
        battle.elHit(u, battle.rng.pick(battle.living), f.m, { tough: f.tough ?? 0 })
      }
      return
    case 'punch':
      battle.gainPunch(f.v, u)
  }
}

/** Rock, paper, scissors with the foes. What is thrown is only shown: luck decides. */
function pugrigreRps(battle: Battle, u: BattleUnit): void {
  const rounds = battle.kitFx(u, 'rpsRounds') || 6
  const rolls = battle.kitFx(u, 'rpsRolls') || 1
  const gain = battle.kitFx(u, 'rpsWin') || 1
  const talent = battle.traceTalent(u)
  for (const foe of battle.living) battle.elHit(u, foe, TUNING.rpsAll * talent, { tough: 10 })
  for (let n = 0; n < rounds && goesOn(battle); n++) {
    const tgt = battle.rng.pick(battle.living)
    let win = false
    for (let roll = 0; roll < rolls; roll++) if (battle.rng() < TUNING.rpsWinChance) win = true
    battle.push({ t: 'rps', u, tgt, win, hand: battle.rng.pick(HANDS) })
    const m = TUNING.rpsRound * talent * (win ? 2 : 1)
    battle.elHit(u, tgt, m, { tough: 3, label: win ? 'Выиграл!' : 'Ничья' })
    if (win) battle.gainPunch(gain, u, true)
  }
}

export const GLAIKLOR_RUN: Record<string, Runner> = {
  fx(battle, u, { fx = [] }) {
    for (const f of fx) if (goesOn(battle)) step(battle, u, f)
  },
  pugrigreRps,
}

declare module '../events.ts' {
  interface BattleEvents {
    /** `u` plays a round with a foe. */
    rps: { u: BattleUnit; tgt: BattleUnit; win: boolean; hand: Hand }
  }
}
declare module '../kit.ts' {
  interface KitMoments {
    /** own: rounds of a game, throws in each, humour for a win. */
    rpsRounds(): number
    rpsRolls(): number
    rpsWin(): number
  }
}
