// Auto-battle: one decision at a time, of those that a player could take.
import { CHARS } from '../../core/content/heroes.ts'
import type { PathId } from '../../core/elements.ts'
import { TUNING } from '../../core/tuning.ts'
import { worstOff } from '../abilities/abilities.ts'
import type { Battle } from '../battle.ts'
import type { AutoChoice } from '../moments.ts'
import { alive, atkOf } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { abilityFor, abilityRaw, canAct, setSkill, skillCost, ultReady } from './commands.ts'
import { step } from './turns.ts'

/** Below this share of its health an ally needs a healer. */
const HURT = 0.6

/** Paths that spend the last skill point. */
const EAGER = new Set<PathId | null>(['sasil', 'nyden', 'shyhax'])

const lowest = (foes: readonly BattleUnit[]): BattleUnit | null =>
  foes.reduce<BattleUnit | null>((best, foe) => (!best || foe.hp < best.hp ? foe : best), null)

/** Whether an ultimate that is ready is kept for later. */
function holdsUlt(battle: Battle, u: BattleUnit): boolean {
  const { ab } = abilityFor(battle, u, 'ult')
  if (u.path === 'gadrates' && ab.target === 'allies' && !ab.support) {
    if (!battle.allies.some((ally) => alive(ally) && ally.hp < ally.maxHp * HURT)) return true
  }
  return !!battle.ask('holdUlt', u)
}

/** The command of the current ally. */
function autoTurn(battle: Battle, u: BattleUnit): boolean {
  const hurt = worstOff(battle.livingAllies) ?? u
  const target = autoTarget(battle, u)
  if (u.kit.skill.revive && battle.sp >= TUNING.reviveSp) {
    const fallen = battle.allies.find(({ dead, gone, trial }) => dead && !gone && !trial)
    // What an event taught the hero may still be chosen.
    if (fallen) setSkill(battle, u, 0)
    if (fallen && battle.act('skill', fallen)) return true
  }
  if (!target) return battle.act('basic', null)
  if (u.kit.skills && u.kit !== CHARS[u.charId]) {
    const on = battle.ask('taughtSkill', u, target)
    if (!on) setSkill(battle, u, 0)
    else if (battle.act('skill', on)) return true
  }
  const choice = battle.ask('auto', u, hurt, target) ?? usualChoice(battle, u, hurt, target)
  if (choice === true) return true
  const { skill, target: on = target, strike } = choice
  if (skill && skillCost(battle, u, on) <= battle.sp && battle.act('skill', on)) return true
  return battle.act('basic', strike ? spared(battle, strike) : autoTarget(battle, u)) || battle.act('skill', on)
}

/** What heroes without rules of their own do. */
function usualChoice(battle: Battle, u: BattleUnit, hurt: BattleUnit, target: BattleUnit): AutoChoice {
  const { ab } = abilityRaw(battle, u, 'skill')
  const helps = (ab.target === 'ally' || ab.target === 'self') && !ab.keepTurn
  if (!helps) return { skill: battle.sp >= (EAGER.has(u.path) ? 1 : 2), target }
  if (u.path === 'gadrates') return { skill: battle.sp >= 1 && hurt.hp < hurt.maxHp * HURT, target: hurt }
  const party = battle.livingAllies
  if (u.path === 'glaiqua') {
    return { skill: battle.sp >= 2 && !party.some(({ shield, taunt }) => shield > 0 || taunt > 0), target: hurt }
  }
  let strongest: BattleUnit | null = null
  for (const ally of party) if (ally !== u && (!strongest || atkOf(ally) > atkOf(strongest))) strongest = ally
  return { skill: battle.sp >= 2, target: strongest ?? u }
}

export function ultTarget(battle: Battle, u: BattleUnit): BattleUnit | null {
  const ally = abilityFor(battle, u, 'ult').ab.target === 'ally'
  return battle.ask('ultTarget', u) ?? (ally ? u : autoTarget(battle, u))
}

/** The foe that a unit attacks when nobody chooses. */
export function autoTarget(battle: Battle, u: BattleUnit): BattleUnit | null {
  const foes = battle.living
  if (!foes.length) return null
  const weak = foes.filter((foe) => !foe.broken && foe.weak.includes(u.elem))
  const target = battle.ask('autoTarget', u, foes) ?? lowest(weak.length ? weak : foes)
  return target && spared(battle, target)
}

/** The foe itself, or another one while striking it is of no use. */
const spared = (battle: Battle, foe: BattleUnit): BattleUnit => battle.ask('spare', foe, battle.living) ?? foe

/** Takes one decision. False when there is none to take. */
export function autoStep(battle: Battle): boolean {
  if (battle.phase === 'choice' && battle.ask('choose')) return true
  if (!battle.over && battle.phase === 'run') {
    step(battle)
    return true
  }
  if (!canAct(battle)) return false
  if (battle.ask('plan') || !canAct(battle)) return true
  for (const u of battle.livingAllies) {
    if (battle.over || !ultReady(battle, u) || holdsUlt(battle, u)) continue
    battle.ult(u, ultTarget(battle, u))
    if (!canAct(battle)) return true
  }
  const u = battle.current
  if (!u) return false
  return !!battle.ask('autoTurn', u) || autoTurn(battle, u)
}
