// A foe's turn: the move it chooses, whom it strikes, and how the party answers.
import type { EnemyEffect, EnemySkill } from '../../core/content/foes.ts'
import { PATHS } from '../../core/elements.ts'
import { bend, genderOf } from '../../core/forms.ts'
import { inLang, t } from '../../core/language.ts'
import { TUNING } from '../../core/tuning.ts'
import { onZero } from '../abilities/defeat.ts'
import { resisted, tryFreeze } from '../abilities/statuses.ts'
import type { Battle } from '../battle.ts'
import { alive, atkOf, bsum, spdOf } from '../stats.ts'
import { traceFoe } from '../traces.ts'
import { followUps } from '../turns/after.ts'
import { endTurn, startTurn } from '../turns/unit-turn.ts'
import { type BattleUnit, makeEnemy } from '../unit.ts'
import { swallow } from './captives.ts'
import { FOE_EFFECTS, FOE_MOVES } from './own-moves.ts'

/** The move of a foe that has none. */
const IDLE: EnemySkill = { n: '', t: 'self' }

/**
 * An ally who is alive but away can't be struck, so lists of targets go through this rather than
 * through alive.
 */
const here = (u: BattleUnit): boolean => alive(u) && !u.flags.away

/** Chooses a move: the next of the foe's pattern, or one by weight. */
function pickSkill(battle: Battle, foe: BattleUnit): EnemySkill {
  // A forced choice leaves patIdx alone, so the pattern later goes on from the step where it
  // stood.
  const first = battle.ask('firstChoice', foe)
  if (first) return first
  const { pat, skills } = foe.data
  // patIdx only grows and the remainder wraps it: with a pattern of 3 steps, patIdx 4 reads step
  // 1. A step that points at no skill falls back to the first one.
  if (pat?.length) return skills[pat[foe.patIdx++ % pat.length]] ?? skills[0] ?? IDLE
  // Moves without weight are never rolled. A summon with no room drops out before the sum, so its
  // weight goes to the others in proportion.
  const choices = skills.filter((skill) => (skill.w ?? 0) > 0 && (skill.t !== 'summon' || roomFor(battle, skill) > 0))
  if (!choices.length) return skills[0] ?? IDLE
  // With weights 3 and 1, a roll of 0.9 gives r = 3.6; taking off 3 leaves 0.6, taking off 1 goes
  // below zero, so the second move is chosen.
  let r = battle.rng() * choices.reduce((sum, { w = 0 }) => sum + w, 0)
  for (const skill of choices) {
    r -= skill.w ?? 0
    if (r <= 0) return skill
  }
  // Rounding may leave r a hair above zero after the last subtraction.
  return choices[choices.length - 1]
}

/** The move of this turn: one that was charged, one that was planned, or a new choice. What is planned waits for the charged one. */
function nextMove(battle: Battle, foe: BattleUnit): EnemySkill {
  const { skills } = foe.data
  let skill: EnemySkill
  if (foe.charging !== null) {
    skill = skills[foe.charging]
    // Cleared before the move is carried out, because that move may itself set a new charge, and
    // enemyAction reads this field to decide whether the lock stays.
    foe.charging = null
  } else {
    skill = foe.planned ?? pickSkill(battle, foe)
    foe.planned = null
  }
  // An own move replaces a charged or planned one, which is used up all the same. The check for
  // room comes last, so it covers a summon from any source.
  return asItIs(battle, foe, battle.ask('ownMove', foe) ?? skill ?? IDLE)
}

/** What a chosen move comes to now: nobody is called to a full field. */
function asItIs(battle: Battle, foe: BattleUnit, skill: EnemySkill): EnemySkill {
  return skill.t === 'summon' && roomFor(battle, skill) <= 0 ? (foe.data.skills[0] ?? IDLE) : skill
}

/** How many more foes a summoning move can call. */
function roomFor(battle: Battle, { max }: EnemySkill): number {
  // The 1 makes place for the summoner: with max 3 and two foes living there is room for 2, with
  // four living for none. The result can be negative, so callers compare or clamp it.
  return (max || 3) + 1 - battle.living.length
}

/** What a move does besides its hits. */
function sideEffect(battle: Battle, foe: BattleUnit, skill: EnemySkill, effect: EnemyEffect, hit: readonly BattleUnit[]): void {
  const { k, chance = 1, turns = 1, m = 0, v = 0 } = effect
  // Only an effect marked self is looked up among the foes' own; a kind not found there goes on to
  // the usual rules below.
  const own = effect.self && FOE_EFFECTS[k]
  if (own) return own(battle, foe, effect)
  if (k === 'shieldSelf') {
    // The new shield replaces the old one instead of adding to it: m 0.2 of 1000 health makes 200.
    foe.shield = Math.round(foe.maxHp * m)
    foe.shieldT = 3
    battle.push({ t: 'shield', u: foe, v: foe.shield })
    return
  }
  // For any move but 'self' the effects reach only those who were struck, so a move that hit
  // nobody affects nobody here.
  for (const u of skill.t === 'self' ? [foe] : hit) {
    // The blow that came before may have killed the unit.
    if (!alive(u)) continue
    if (k === 'freeze') tryFreeze(battle, foe, u, chance)
    else if (k === 'delay') battle.delay(u, v)
    else if (k === 'swallow') swallow(battle, foe, u)
    else if (k === 'dot' || k === 'debuff') {
      // One roll serves both kinds. Damage over time is reckoned from the foe's attack, not from
      // the damage its blow dealt.
      if (!battle.rng.chance(battle.effectChance(foe, u, chance))) resisted(battle, foe)
      else if (k === 'debuff' && effect.s) {
        battle.addBuff(u, { s: effect.s, v, turns, name: effect.name ?? skill.n, debuff: true, src: foe })
      } else if (effect.type) battle.addDot(foe, u, effect.type, atkOf(foe) * m, turns)
    }
  }
}

/** How much an ally draws a foe's attacks. */
function aggroOf(battle: Battle, u: BattleUnit, foe: BattleUnit): number {
  const path = u.path ? PATHS[u.path].aggro : 100
  // However far aggro is lowered, a tenth stays: a base of 100 with a sum of -0.95 still weighs 10
  // before the other factors.
  return path * Math.max(0.1, 1 + bsum(u, 'aggro')) * battle.times('aggro', u, foe)
}

/** The field itself strikes in some encounters. */
function fieldStrike(battle: Battle, foe: BattleUnit): void {
  const { field } = battle.opts
  if (!field) return
  // Counts the foes' turns that get this far, over the whole battle and not per foe; field.at
  // lists the counts on which the field strikes.
  battle.fieldTurn++
  if (!field.at.includes(battle.fieldTurn)) return
  const line = field.lines?.[battle.fieldStrikes++]
  if (line) battle.push({ t: 'text', text: line })
  battle.push({ t: 'text', text: `${field.name}: ${field.n}!`, warn: true })
  battle.beginAction(foe, 'enemy')
  for (const u of battle.allies.filter(here)) battle.hit(foe, u, field.m, { e: field.e ?? 'phys', kind: 'enemy' })
  battle.endAction()
  battle.cleanup()
}

function playTurn(battle: Battle, foe: BattleUnit): void {
  // Every step from here on may end the battle or kill the foe, which is why both are checked
  // again and again before going on.
  const begun = startTurn(battle, foe)
  if (battle.over) return
  const idle = begun === 'act' && battle.ask('idle', foe)
  if (idle || begun !== 'act') {
    followUps(battle)
    // Follow-ups run even when the foe doesn't act, and they can kill it. Only an idle or skipped
    // turn is ended here; any other outcome of startTurn is left without endTurn.
    if ((idle || begun === 'skip') && !battle.over && alive(foe)) endTurn(battle, foe)
    return
  }
  // Asked before the count rises: with flee 3 the foe goes at the start of a turn once turnsTaken
  // has reached 3. Idle and skipped turns return earlier and don't count.
  if (leaves(battle, foe)) return
  foe.turnsTaken++
  fieldStrike(battle, foe)
  if (battle.over || !alive(foe)) return
  battle.tell('foeTurn', foe)
  if (battle.over || !alive(foe)) return

  // Must be read before nextMove, which clears the charge.
  const charged = foe.charging !== null
  const skill = nextMove(battle, foe)
  battle.tell('foeMove', foe, skill, charged)
  enemyAction(battle, foe, skill)
  if (!battle.over) followUps(battle)
  if (battle.over || !alive(foe)) return
  endTurn(battle, foe)
  // Planned after the turn has ended, so that intentOf has a move to show while the party acts.
  if (analyzed(battle, foe)) planNext(battle, foe)
}

/** Some foes leave after a while, alone or with everybody. */
function leaves(battle: Battle, foe: BattleUnit): boolean {
  const { flee, lifespan, lifeText } = foe.data
  if (flee && foe.turnsTaken >= flee) {
    foe.gone = true
    const text = t(
      bend(`${foe.name} ускакал{|а|о} в варп!`, genderOf(foe.name)),
      `${inLang(foe.name)} has hopped away into the warp!`,
    )
    battle.push({ t: 'flee', u: foe, text })
    return true
  }
  if (!lifespan || foe.turnsTaken < lifespan) return false
  for (const u of battle.living) {
    u.gone = true
    // The others leave with an empty text, and the foe whose time ran out speaks the one line for
    // all.
    if (u !== foe) battle.push({ t: 'flee', u, text: '' })
  }
  battle.push({ t: 'flee', u: foe, text: lifeText ?? `${foe.name} рассыпается.` })
  battle.cleanup()
  return true
}

/** Carries a move out, and lets the party answer it. */
export function enemyAction(battle: Battle, foe: BattleUnit, skill: EnemySkill): void {
  battle.beginAction(foe, 'enemy')
  battle.push({ t: 'act', u: foe, name: skill.n, kind: 'enemy' })
  // Noted before the blows, since they may use the shields up, and answerHits needs to know who
  // had one.
  const shielded = battle.allies.filter(({ shield }) => shield > 0)
  const hit: BattleUnit[] = []
  const strike = (u: BattleUnit, m: number) => {
    if (!alive(u) || battle.over) return
    // A unit struck several times by one move is listed once, so it gets the effects and answers
    // once.
    if (!hit.includes(u)) hit.push(u)
    battle.hit(foe, u, m, { e: skill.e ?? 'phys', kind: 'enemy' })
  }
  move(battle, foe, skill, strike)
  // Must follow the move, because pickTarget and lockBonus read the lock while it is carried out.
  // The lock outlives moves that lock or charge, and is dropped after the blow they prepared.
  if (skill.t !== 'lock' && skill.t !== 'charge' && foe.charging === null) foe.lockTarget = null
  for (const effect of skill.fx ?? []) sideEffect(battle, foe, skill, effect, hit)
  if (skill.self === 'die' && alive(foe)) {
    foe.hp = 0
    onZero(battle, foe, null)
  }
  battle.endAction()
  answerHits(battle, foe, hit, shielded)
}

/** The kinds of move. */
function move(battle: Battle, foe: BattleUnit, skill: EnemySkill, strike: (u: BattleUnit, m: number) => void): void {
  const { m = 1, t } = skill
  switch (t) {
    case 'single':
    case 'blast': {
      // A diverted blow ends here with nobody in the list of those hit, so no answers follow it.
      if (battle.ask('diverted', foe, skill)) return
      const target = pickTarget(battle, foe)
      if (!target) return
      // Neighbours are found before the first blow, so the target's death can't change who counts
      // as beside it.
      const beside = battle.adjacent(t === 'blast' ? battle.allies.filter(here) : battle.livingAllies, target)
      strike(target, m)
      // A blast with m 1.5 deals 0.9 to each neighbour; a single blow spreads only when the skill
      // has a splash.
      const share = t === 'blast' ? 0.6 : skill.splash
      if (share) for (const u of beside.filter(here)) strike(u, m * share)
      return
    }
    case 'all':
      // The answer is not used: unlike a single blow, this one strikes everybody whatever the
      // handlers reply.
      battle.ask('diverted', foe, skill)
      for (const u of battle.allies.filter(here)) strike(u, m * (u === foe.lockTarget ? (skill.lockBonus ?? 1) : 1))
      return
    case 'summon':
      // Room is reckoned once, before anyone arrives, and the list is cut to it.
      for (const id of (skill.summon ?? []).slice(0, Math.max(0, roomFor(battle, skill)))) {
        spawnFoe(battle, id, Math.max(1, foe.lvl - 2), foe)
      }
      return
    case 'charge':
      // next is an index into the foe's skills, and nextMove plays it on the coming turn; without
      // it the first skill is taken.
      foe.charging = skill.next ?? 0
      battle.push({ t: 'text', text: skill.text ?? `${foe.name} готовит мощную атаку!`, warn: true })
      return
    case 'lock': {
      const target = pickTarget(battle, foe)
      if (!target) return
      foe.lockTarget = target
      // Lock and charge are set together, so the coming move is fixed and pickTarget prefers this
      // ally for it.
      foe.charging = skill.next ?? 0
      battle.push({ t: 'lock', u: foe, target, text: `${skill.text ?? 'Цель захвачена!'} Цель: ${target.name}` })
      return
    }
    case 'rally':
      for (const u of battle.living) {
        battle.addBuff(u, { s: 'atkP', v: 0.2, turns: 2, name: 'Приказ' })
        // The caller gets the buff as well but doesn't hurry itself.
        if (u !== foe) battle.advance(u, 0.2)
      }
      return
    case 'self':
      return
    default:
      // A kind that nobody has registered does nothing, and the turn goes on.
      FOE_MOVES[t]?.(battle, foe, skill)
  }
}

/** The ally that a foe attacks. */
export function pickTarget(battle: Battle, foe: BattleUnit): BattleUnit | null {
  const free = battle.allies.filter((u) => here(u) && !u.swallowed && !battle.ask('sheltered', u))
  // When all who stand are swallowed or sheltered, the first of them is taken anyway; null means
  // that nobody is here.
  if (!free.length) return battle.allies.find(here) ?? null
  // The order is the precedence: lock, then a draw, then provocation, all ahead of taunts. A bound
  // target only has to be here, so shelter doesn't protect it.
  const bound = [foe.lockTarget, battle.ask('drawnTo', foe), foe.flags.provoke].find((u) => u && here(u))
  if (bound) return bound
  const taunting = free.filter(({ taunt }) => taunt > 0)
  if (taunting.length) return taunting.length > 1 ? battle.rng.pick(taunting) : taunting[0]
  // Weights of 100 and 300 send three attacks in four to the second ally.
  const weights = free.map((u) => aggroOf(battle, u, foe))
  let r = battle.rng() * weights.reduce((sum, w) => sum + w, 0)
  for (let i = 0; i < free.length; i++) {
    r -= weights[i]
    if (r <= 0) return free[i]
  }
  return free[free.length - 1]
}

/** Whether a unit can't get out of a blow's way. */
export function immobile(battle: Battle, u: BattleUnit): boolean {
  return u.broken || !!u.frozen || !!u.stun || !!battle.ask('immobile', u)
}

/** Whether the intentions of a foe are known. */
export function analyzed(battle: Battle, foe: BattleUnit): boolean {
  return !!battle.ask('analyzed', foe)
}

/** Chooses the next move now, unless it is known: choosing again would skip a step of the foe's pattern. */
export function planNext(battle: Battle, foe: BattleUnit): void {
  foe.planned ??= pickSkill(battle, foe)
}

/** What a foe will do next, when the party knows. */
export function intentOf(battle: Battle, foe: BattleUnit): EnemySkill | null {
  // A foe that is shown but not analyzed may have no plan yet, and then the result is null.
  if (!analyzed(battle, foe) && !battle.ask('shown', foe)) return null
  const skill = foe.charging === null ? foe.planned : foe.data.skills[foe.charging]
  return skill ? asItIs(battle, foe, skill) : null
}

/** A foe joins the running battle. */
export function spawnFoe(battle: Battle, id: string, lvl: number, by: BattleUnit | null): BattleUnit {
  const foe = makeEnemy(id, lvl, battle.enemies.length, 1, battle.opts.foeAtk)
  traceFoe(battle, [foe])
  // A newcomer waits out a full interval of its own speed before it acts; twice the speed halves
  // the wait.
  foe.av = TUNING.avBase / spdOf(foe)
  foe.appear = false
  // Told while the foe is not yet among the enemies; foeJoined follows once it is, so handlers
  // that search the field belong there.
  battle.tell('foeIn', foe)
  battle.enemies.push(foe)
  battle.push(battle.orderSnap(by))
  battle.push({ t: 'summon', u: foe })
  battle.tell('foeJoined', foe, by)
  return foe
}

/** Counters, and everything else that an attack provokes. */
export function answerHits(battle: Battle, foe: BattleUnit, hit: readonly BattleUnit[], shielded: readonly BattleUnit[]): void {
  if (!hit.length || battle.over) return
  // Only those who had a shield before the move and were struck by it.
  const guarded = shielded.filter((u) => hit.includes(u))
  battle.tell('guardCounter', hit, foe, guarded)
  for (const u of hit) if (alive(u)) battle.tell('attacked', u, foe)
  // A second pass, so everybody has answered 'attacked' before the first 'borne'. Life is checked
  // anew, as an answer may have cost it.
  for (const u of hit) if (alive(u)) battle.tell('borne', u, foe)
  battle.tell('attack', hit, foe)
  if (alive(foe) && !battle.over) battle.tell('counter', hit, foe)
}

/** Plays a whole turn of a foe. */
export function enemyTurn(battle: Battle, foe: BattleUnit): void {
  battle.foeOnTurn = foe
  battle.tell('foeWakes', foe)
  if (!battle.over && alive(foe)) playTurn(battle, foe)
  // Cleared before foeDone, which is told even when the foe has died or the battle is over.
  battle.foeOnTurn = null
  battle.tell('foeDone', foe)
}
