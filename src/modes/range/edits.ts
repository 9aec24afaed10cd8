// What the player can change in a running battle of the training range.

import { doBreak } from '../../battle/abilities/breaks.ts'
import { stand } from '../../battle/abilities/defeat.ts'
import { purify } from '../../battle/abilities/statuses.ts'
import type { Battle } from '../../battle/battle.ts'
import { alive } from '../../battle/stats.ts'
import { inputBack } from '../../battle/turns/commands.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import { EDIT_LABEL } from './tables.ts'

/** Notes that the battle was changed. Who is said to have done it. */
function rangeSrc(battle: Battle): BattleUnit {
  if (battle.rangeStat) battle.rangeStat.edited = true
  return battle.allies.find(alive) ?? battle.allies[0]
}

/** What an edit leaves open. A foe's fall may have felled the hero whose turn it was: then the battle goes on. */
function settle(battle: Battle): void {
  battle.cleanup()
  if (battle.phase === 'input') inputBack(battle)
}

/** Sets a unit's hit points to a share of the whole, but not below 1. */
export function rangeEditHp(battle: Battle, target: BattleUnit, share: number): void {
  const src = rangeSrc(battle)
  const hp = Math.max(1, Math.round(target.maxHp * share))
  const more = hp - target.hp
  if (more < 0) {
    // The shield would take its part.
    battle.hit(src, target, 0, { raw: target.shield - more, isDot: true, e: src.elem, label: EDIT_LABEL })
  } else if (more > 0) {
    target.hp = hp
    battle.push({ t: 'heal', u: target, v: more, hp })
  }
  settle(battle)
}

export function rangeEditBreak(battle: Battle, target: BattleUnit): boolean {
  if (target.broken) return false
  const src = rangeSrc(battle)
  target.tough = 0
  battle.push({ t: 'tough', u: target, v: 0 })
  doBreak(battle, src, target, src.elem)
  settle(battle)
  return true
}

/** Chooses the next skill of a foe. */
export function rangeEditSkill(battle: Battle, target: BattleUnit, skill: number): void {
  const planned = target.data.skills[skill]
  if (!planned) return
  rangeSrc(battle)
  Object.assign(target, { charging: null, lockTarget: null, planned })
  // The core of a golem would strike first.
  if (target.flags.coreT === 1) target.flags.coreT = 2
  battle.push({ t: 'text', text: `${target.name}: следующий навык ${planned.n}` })
}

/** Has a unit act next. */
export function rangeEditNow(battle: Battle, target: BattleUnit): void {
  rangeSrc(battle)
  target.av = 0
}

export function rangeEditEnergy(battle: Battle): void {
  rangeSrc(battle)
  for (const u of battle.livingAllies) u.energy = u.maxEnergy
}

export function rangeEditSp(battle: Battle): void {
  rangeSrc(battle)
  battle.sp = battle.spMax
}

/** Everybody in the party is up, whole and free of harm. */
export function rangeEditHeal(battle: Battle): void {
  const src = rangeSrc(battle)
  for (const u of battle.allies) {
    if (u.gone) continue
    if (u.dead) {
      Object.assign(u, { dead: false, hp: u.maxHp })
      stand(battle, u)
      battle.push({ t: 'revive', u, hp: u.hp, text: 'Правка: снова в строю' })
      continue
    }
    purify(u)
    battle.heal(src, u, u.maxHp)
  }
  settle(battle)
}

/** Removes every foe: the next wave comes, or the battle is won. */
export function rangeEditWave(battle: Battle): void {
  rangeSrc(battle)
  for (const u of battle.living) {
    Object.assign(u, { hp: 0, dead: true, rewarded: true })
    battle.push({ t: 'kill', u })
  }
  settle(battle)
}
