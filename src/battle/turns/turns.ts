// The clock of a battle: whoever is closest to a turn takes it.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { Battle } from '../battle.ts'
import { release } from '../foes/captives.ts'
import { enemyTurn } from '../foes/foes.ts'
import { alive, spdOf, sv } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { followUps } from './after.ts'
import { decideBattle, leaderYields } from './ending.ts'
import { endTurn, startTurn } from './unit-turn.ts'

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

/** Nobody is left to act. */
function checkEnd(battle: Battle): void {
  if (!battle.over) decideBattle(battle, false)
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
      enemyTurn(battle, u)
      battle.cleanup()
    } else if (allyTurn(battle, u)) return
  }
}

/** Serves turns until an ally's command is awaited or the battle ends. */
export function step(battle: Battle): void {
  serveTurns(battle)
  battle.tell('waits')
}

/** A summon acts, and sets its own next action value: one that stays at 0 acts again at once. */
export function summonTurn(battle: Battle, summon: BattleUnit): void {
  if (alive(summon.owner)) battle.tell('summonActs', summon.owner)
  battle.tell('summonTurn', summon)
  if (!battle.over) followUps(battle)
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
    if (!this.allies.some(alive)) return decideBattle(this, false)
    const last = this.wave >= this.waves.length - 1
    if (last && leaderYields(this)) return decideBattle(this, true)
    if (this.enemies.some(alive)) return
    if (last) return decideBattle(this, true)
    this.wave++
    this.spawnWave()
  },

  /** Whoever a blow has just felled gets it too: it may be saved yet. */
  gainEnergy(u: BattleUnit, amount: number): void {
    if (u.side === 'ally' && !u.dead && !u.gone) u.energy = Math.min(u.maxEnergy, u.energy + amount * (1 + sv(u, 'err')))
  },
})

type Turns = typeof turns
declare module '../battle.ts' {
  interface Battle extends Turns {}
}
