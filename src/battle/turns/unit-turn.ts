// The turn of one unit: what happens to it before it can act, and what ages when it has acted.
import { TUNING } from '../../core/tuning.ts'
import { DOT_ELEM, DOT_NAME } from '../abilities/dots.ts'
import { dropHp } from '../abilities/statuses.ts'
import type { Battle } from '../battle.ts'
import { release } from '../foes/captives.ts'
import { alive, spdOf } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

/** Whether a unit can act in its turn: one that is down stays broken. */
export type TurnStart = 'act' | 'skip' | 'dead' | 'down'

/** A broken foe gets up as its turn begins. What keeps it from that ends the turn. */
function recover(battle: Battle, foe: BattleUnit): 'down' | 'dead' | undefined {
  const down = battle.ask('staysDown', foe)
  if (down) return down
  foe.broken = false
  foe.tough = foe.maxTough
  battle.push({ t: 'recover', u: foe })
}

/** Everybody's rules for the start of an ally's turn. */
function allyWakes(battle: Battle, u: BattleUnit): 'dead' | 'skip' | undefined {
  battle.tell('turn', u)
  battle.tell('begun', u)
  const ended = battle.ask('held', u)
  if (!ended) battle.tell('free', u)
  return ended
}

/** Damage over time strikes and runs out. */
function tickDots(battle: Battle, u: BattleUnit): void {
  const foe = u.side === 'enemy'
  if (u.dots.length) {
    const echo = foe ? battle.sum('dotEcho', u) : 0
    for (const dot of [...u.dots]) {
      if (!alive(u)) break
      const { type, dmg, stacks } = dot
      const src = dot.src ?? u
      const hit = { fixed: dmg * stacks, e: DOT_ELEM[type], isDot: true, dot: true, label: DOT_NAME[type] }
      battle.hit(src, u, 0, hit)
      if (src.side === 'ally') battle.tell('dotTick', src, u, type)
      if (echo) battle.hit(src, u, 0, { ...hit, fixed: hit.fixed * echo, label: 'Отзвук' })
      if (foe && type === 'burn') battle.tell('burn', u, true)
      dot.turns--
    }
    u.dots = u.dots.filter(({ turns }) => turns > 0)
  }
  battle.tell('ticked', u)
}

/** What keeps a unit from acting, most binding first. */
function heldBack(battle: Battle, u: BattleUnit): TurnStart {
  const kept = battle.ask('kept', u)
  if (kept) return kept
  if (u.swallowed) {
    const held = inTheBelly(battle, u)
    if (held) return held
  }
  return hindered(battle, u)
}

/** An ally held by a foe loses health and its turns until the foe lets go. */
function inTheBelly(battle: Battle, u: BattleUnit): 'skip' | 'dead' | null {
  const held = u.swallowed
  if (!held) return null
  const { by } = held
  if (!alive(by) || by.broken || battle.ask('letsGo', by)) {
    release(u)
    return null
  }
  battle.hit(by, u, 0, { fixed: TUNING.swallowDmg * u.maxHp, e: 'phys', isDot: true })
  if (!alive(u)) {
    battle.cleanup()
    return 'dead'
  }
  if (--held.turns > 0) return 'skip'
  release(u)
  return null
}

/** The ice melts and takes the turn with it. */
function thaw(battle: Battle, u: BattleUnit): 'skip' | 'dead' {
  const { frozenDmg, frozenSrc } = u
  u.frozen = 0
  u.frozenDmg = 0
  u.frozenSrc = null
  if (frozenSrc && frozenDmg > 0) battle.hit(frozenSrc, u, 0, { fixed: frozenDmg, e: 'ice', isDot: true, label: 'Разморозка' })
  if (alive(u)) battle.tell('thawed', frozenSrc, u)
  battle.push({ t: 'status', u, text: 'Пропуск хода (лёд)', debuff: true })
  if (alive(u)) return 'skip'
  battle.cleanup()
  return 'dead'
}

/** The states of a unit's own that take its turn. */
function hindered(battle: Battle, u: BattleUnit): TurnStart {
  const held = battle.ask('hindered', u)
  if (held) return held
  if (u.frozen) return thaw(battle, u)
  if (!u.stun) return 'act'
  u.stun = 0
  battle.push({ t: 'status', u, text: 'Пропуск хода', debuff: true })
  return 'skip'
}

/** What happens to a unit before it can act. */
function beginTurn(battle: Battle, u: BattleUnit): TurnStart {
  const ended = u.side === 'ally' ? allyWakes(battle, u) : u.broken && recover(battle, u)
  if (ended) return ended
  tickDots(battle, u)
  if (!alive(u) || u.flags.away) {
    battle.cleanup()
    return 'dead'
  }
  for (const { hot, src } of u.buffs) if (hot) battle.heal(src ?? null, u, hot)
  return heldBack(battle, u)
}

/** Begins a unit's turn, and tells whether it can act. */
export function startTurn(battle: Battle, u: BattleUnit): TurnStart {
  battle.tell('anyTurn', u)
  const begun = beginTurn(battle, u)
  return battle.ask('began', u, begun) ?? begun
}

/** A turn is over: everything that is counted in turns ages. */
export function endTurn(battle: Battle, u: BattleUnit): void {
  battle.ending = u
  battle.tell('ends', u)
  for (const buff of u.buffs) {
    if (buff.skip) buff.skip = false
    else if (buff.turns < 999 && !buff.perm) buff.turns--
  }
  if (u === battle.foeOnTurn) battle.foeOnTurn = null
  for (const buff of [...u.buffs]) if (buff.turns <= 0 && buff.src?.side === 'ally') battle.tell('expire', buff.src, u, buff)
  battle.tell('turnEnd', u)
  for (const buff of u.buffs) if (buff.turns <= 0) dropHp(battle, u, buff)
  u.buffs = u.buffs.filter(({ turns }) => turns > 0)
  if (u.taunt > 0) u.taunt--
  if (u.side === 'enemy') u.flags.provoke = undefined
  battle.tell('aged', u)
  if (u.shieldT > 0 && --u.shieldT === 0) u.shield = 0
  u.av = TUNING.avBase / spdOf(u)
  u.flags.fresh = undefined
  battle.ending = null
}
