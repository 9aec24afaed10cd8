// A player for the long way, without a page: walks where the objective leads, fights what it meets on auto-battle, and grows
// its party between tasks. It has nothing that the game has not paid it. It moves containers, lights lamps and turns mirrors;
// puzzles on a screen of their own count as solved.
import { Battle } from '../src/battle/battle.ts'
import { autoStep } from '../src/battle/turns/auto.ts'
import { canAct } from '../src/battle/turns/commands.ts'
import { retryBattle } from '../src/world/battles/ending.ts'
import { Game } from '../src/world/game.ts'
import type { Dir } from '../src/world/map-def.ts'
import { partyLevel } from '../src/world/missions/missions.ts'
import { exchangeBoard, exchangeTake } from '../src/world/other-worlds/baitre/board.ts'
import { moveCargo } from '../src/world/other-worlds/grethax/lanes.ts'
import { restParty } from '../src/world/roster/health.ts'
import type { GameState } from '../src/world/state.ts'
import { type Destination, travel } from '../src/world/travel/travel.ts'
import { grow, outfit } from './growing.ts'
import { type Care, type Fight, Traveller } from './traveller.ts'
import { FRAME } from './walker.ts'

/** Seconds that a line and a decision in a battle take. */
const READING = 4
const DECIDING = 3

const MOST_DECISIONS = 1500
const MOST_LOSSES = 8
const MOST_TURNS = 200_000

export function fightOut(battle: Battle, decide: () => unknown = () => autoStep(battle)): number {
  battle.start()
  let decisions = 0
  for (; decisions < MOST_DECISIONS && !battle.over; decisions++) decide()
  return decisions
}

export function wonOnAuto({ options }: Fight, seed: number): boolean {
  const battle = new Battle({ ...structuredClone(options), seed })
  fightOut(battle)
  return !!battle.result?.win
}

/** Whether somebody who only ever confirms the basic attack wins this fight. */
export function wonByPressingOk({ options }: Fight, seed: number): boolean {
  const battle = new Battle({ ...structuredClone(options), seed })
  fightOut(battle, () => (canAct(battle) && battle.act('basic', battle.living[0])) || autoStep(battle))
  return !!battle.result?.win
}

export class Voyager extends Traveller {
  readonly game: Game
  private now = Date.UTC(2026, 11, 26, 9)
  private held?: Dir

  /** Without a stored state it begins a new game. */
  constructor(seed: number, care: Care, state?: GameState) {
    super()
    this.care = care
    this.game = new Game({ seed, clock: () => this.now, state, fresh: !state })
  }

  playTo(flag: string): void {
    this.playUntil(({ flags }) => flags[flag])
  }

  playUntil(there: (state: GameState) => unknown): void {
    const { game } = this
    for (let turns = 0; game.busy() || !there(game.state); turns++) {
      if (turns > MOST_TURNS) throw new Error(`Lost the way at "${this.goal().text}"`)
      game.events.length = 0
      if (game.busy()) this.attend()
      else this.goOn()
    }
  }

  private attend(): void {
    if (this.game.battle) this.fight()
    else if (this.game.pending) this.answer()
    else this.pass(FRAME)
  }

  protected settle(): void {
    while (this.game.busy()) this.attend()
  }

  protected grow(): void {
    grow(this.game, this.care === 'keen')
  }

  protected ride(place: Destination): void {
    travel(this.game, place)
  }

  /** A fight beside the story, as it would begin for the party of this moment. The journey itself is not touched. */
  sideFight(encId: string): Fight {
    const game = new Game({ seed: 1, clock: () => this.now, state: structuredClone(this.game.serialize()) })
    outfit(game)
    game.startBattle({ kind: 'scene', encId })
    const { enc, opts } = game.battleCtx!
    return { id: encId, boss: !!enc?.boss, level: partyLevel(game), losses: 0, options: structuredClone(opts) }
  }

  protected wait(seconds: number): void {
    this.now += 1000 * seconds
    this.game.state.time += seconds
  }

  protected say(): void {}

  protected pass(seconds: number): void {
    this.now += Math.round(1000 * seconds)
    this.game.update(seconds, { dir: this.held })
  }

  protected hold(dir: Dir): void {
    this.held = dir
  }

  protected letGo(): void {
    this.held = undefined
  }

  protected face(dir: Dir): void {
    this.game.update(FRAME, { dir })
  }

  protected use(): void {
    this.game.interact()
    this.pass(FRAME)
  }

  protected choose(labels: readonly string[]): number {
    return Math.max(0, this.stopAmong(labels))
  }

  private answer(): void {
    const { game } = this
    const { pending } = game
    this.letGo()
    this.wait(READING)
    if (pending?.type === 'choice') game.resume(this.choose(pending.options.map(([label]) => label)))
    else if (pending?.type === 'ui' && pending.ui === 'ksboard')
      game.resume(exchangeBoard().find(({ id }) => exchangeTake(game, id))?.id)
    else {
      if (pending?.type === 'ui' && pending.ui === 'anchor') restParty(game)
      if (pending?.type === 'ui' && pending.ui === 'lfdispatch') this.shiftCargo((lane, by) => moveCargo(game, lane, by) === true)
      game.resume(pending?.type === 'ui')
    }
  }

  /** Tries again until the fight is won. */
  private fight(): void {
    const { game, leg } = this
    const { encId, enc, calyx, opts } = game.battleCtx!
    const id = encId ?? calyx?.id ?? game.map.id
    const fight = { id, boss: !!enc?.boss, level: partyLevel(game), losses: 0, options: structuredClone(opts) }
    leg.fights.push(fight)
    this.letGo()
    for (; ; retryBattle(game)) {
      this.wait(DECIDING * fightOut(game.battle!))
      if (game.endBattle()?.win) return game.afterBattle()
      if (++fight.losses > MOST_LOSSES) throw new Error(`${id} can't be won at level ${partyLevel(game)}`)
      outfit(game)
    }
  }
}
