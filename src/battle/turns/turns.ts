// The clock of a battle: whoever is closest to a turn takes it.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { DOT_ELEM, DOT_NAME } from '../abilities/dots.ts'
import { dropHp } from '../abilities/statuses.ts'
import { Battle } from '../battle.ts'
import { release } from '../foes/captives.ts'
import { alive, spdOf, sv } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

/** Whether a unit can act in its turn: one that is down stays broken. */
export type TurnStart = 'act' | 'skip' | 'dead' | 'down'

/** Turns served in one go. After them the next call goes on. */
const MOST_TURNS = 500
/** Values as close as this are equal. */
const NEAR = 1e-9

/** Allies go before foes and foes before summons when they are as close. */
function nextUnit(battle: Battle): BattleUnit | null {
  let best: BattleUnit | null = null
  for (const list of [battle.allies, battle.enemies, battle.summons]) {
    for (const u of list) if (alive(u) && (!best || u.av < best.av - NEAR)) best = u
  }
  return best
}

/** Waits for the command of an ally, unless a chain attack comes first. */
function awaitCommand(battle: Battle, u: BattleUnit, extra = false): void {
  battle.current = u
  const ask = () => {
    battle.phase = 'input'
    battle.push({ t: 'turn', u, ...(extra && { extra }) })
  }
  if (!battle.ask('pause', ask)) ask()
}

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

/** The leader of the last wave has had enough. */
function leaderYields(battle: Battle): boolean {
  const { endAt } = battle.opts
  const leader = endAt ? battle.enemies.find(({ id }) => id === leadId(battle)) : undefined
  return !!leader && !leader.dead && leader.hp <= leader.maxHp * (endAt ?? 0)
}

/** The first foe of the last wave. */
export function leadId(battle: Battle): string {
  return battle.waves.at(-1)?.[0]?.split(':')[0] ?? ''
}

/** Nobody is left to act. */
function checkEnd(battle: Battle): void {
  if (!battle.over) battle.finish(false)
}

export function passTime(battle: Battle, d: number): void {
  for (const list of [battle.allies, battle.enemies, battle.summons]) {
    for (const u of list) if (alive(u)) u.av = Math.max(0, u.av - d)
  }
  battle.round++
  battle.clock += d
  battle.tell('tick', d)
}

/** Begins an ally's turn; true when the battle now waits. */
export function allyTurn(battle: Battle, u: BattleUnit): boolean {
  const begun = startTurn(battle, u)
  if (battle.over) return true
  if (begun !== 'act') {
    if (begun === 'skip') {
      battle.tell('skipped', u)
      endTurn(battle, u)
      battle.cleanup()
    } else if (alive(u)) u.av = TUNING.avBase / spdOf(u) // Away: the next turn is a whole one further.
    return battle.over
  }
  battle.tell('command', u)
  awaitCommand(battle, u)
  return true
}

function serveTurns(battle: Battle): void {
  for (let n = 0; n < MOST_TURNS && !battle.over; n++) {
    const { extra } = battle
    battle.extra = null
    if (alive(extra)) {
      extra.flags.inExtra = true
      awaitCommand(battle, extra, true)
      return
    }
    const u = nextUnit(battle)
    if (!u) return checkEnd(battle)
    passTime(battle, u.av)
    if (battle.over) return
    // The time that has passed can be the end of whoever was next.
    if (!alive(u)) continue
    battle.push(battle.orderSnap(u))
    battle.tell('served')
    if (u.summon) {
      summonTurn(battle, u)
      battle.cleanup()
    } else if (u.side === 'enemy') {
      battle.enemyTurn(u)
      battle.cleanup()
    } else if (allyTurn(battle, u)) return
  }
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

/** Serves turns until an ally's command is awaited or the battle ends. */
export function step(battle: Battle): void {
  serveTurns(battle)
  battle.tell('waits')
}

/** Begins a unit's turn, and tells whether it can act. */
export function startTurn(battle: Battle, u: BattleUnit): TurnStart {
  battle.tell('anyTurn', u)
  const begun = beginTurn(battle, u)
  return battle.ask('began', u, begun) ?? begun
}

/** A turn is over: everything that is counted in turns ages. */
export function endTurn(battle: Battle, u: BattleUnit): void {
  battle.tell('ends', u)
  for (const buff of u.buffs) {
    if (buff.skip) buff.skip = false
    else if (buff.turns < 999 && !buff.perm) buff.turns--
  }
  for (const buff of [...u.buffs]) if (buff.turns <= 0 && buff.src?.side === 'ally') battle.tell('expire', buff.src, u, buff)
  battle.tell('turnEnd', u)
  for (const buff of u.buffs) if (buff.turns <= 0) dropHp(battle, u, buff)
  u.buffs = u.buffs.filter(({ turns }) => turns > 0)
  if (u.taunt > 0) u.taunt--
  if (u.side === 'enemy') u.flags.provoke = undefined
  battle.tell('aged', u)
  if (u.shieldT > 0 && --u.shieldT === 0) u.shield = 0
  u.av = TUNING.avBase / spdOf(u)
}

/** A summon acts, and sets its own next action value: one that stays at 0 acts again at once. */
export function summonTurn(battle: Battle, summon: BattleUnit): void {
  if (alive(summon.owner)) battle.tell('summonActs', summon.owner)
  battle.tell('summonTurn', summon)
  battle.tell('summonDone', summon)
}

const turns = extend(Battle, {
  /** Settles what an action or turn has left open: prisoners, bursts, the next wave, the end. */
  cleanup(): void {
    if (this.over) return
    this.tell('refill')
    this.tell('cleanup')
    if (this.over) return
    for (const u of this.allies) if (u.swallowed && !(alive(u) && alive(u.swallowed.by))) release(u)
    this.tell('setOff')
    if (this.over) return
    this.tell('settle')
    if (this.over) return
    if (!this.allies.some(alive)) return this.finish(false)
    const last = this.wave >= this.waves.length - 1
    if (last && leaderYields(this)) return this.finish(true)
    if (this.enemies.some(alive)) return
    if (last) return this.finish(true)
    this.wave++
    this.spawnWave()
  },

  gainEnergy(u: BattleUnit, amount: number): void {
    if (u.side === 'ally' && alive(u)) u.energy = Math.min(u.maxEnergy, u.energy + amount * (1 + sv(u, 'err')))
  },
})

type Turns = typeof turns
declare module '../battle.ts' {
  interface Battle extends Turns {}
}
