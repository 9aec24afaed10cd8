// A player for the long way, without a page: walks where the objective leads, fights what it meets on auto-battle, and grows
// its party between tasks. It has nothing that the game has not paid it. It moves containers, lights lamps and turns mirrors;
// puzzles on a screen of their own count as solved.
import { Battle } from '../src/battle/battle.ts'
import type { MissionRow } from '../src/screens/phone/missions/missions.ts'
import { distance } from '../src/world/field/steps.ts'
import { Game } from '../src/world/game.ts'
import type { Dir } from '../src/world/map-def.ts'
import type { GameState } from '../src/world/state.ts'
import { Crosser } from './crosser.ts'
import { domainFor, grow, outfit } from './growing.ts'
import { FRAME, type Goal, keyOf } from './walker.ts'

/** Seconds that a line, a decision in a battle and a round of the menus take. */
const READING = 4
const DECIDING = 3
const BROWSING = 60

/** So many levels below the foes it goes to the domains. */
const BEHIND = 2

/** So many presents are worth a trip to the conductor. */
const PRESENTS = 3

/** Steps that it goes out of its way for a chest or a rest. */
const DETOUR = 12

const MOST_DECISIONS = 1500
const MOST_LOSSES = 8
const MOST_RUNS = 40
const MOST_TURNS = 200_000

/** One does all that there is to do, one all but the draws, and one opens no menu until a fight is lost. */
export type Care = 'keen' | 'thrifty' | 'careless'

export interface Fight {
  id: string
  boss: boolean
  level: number
  losses: number
  /** As it began, to be fought again in another way. */
  options: Battle['opts']
}

/** What the player did under one objective. */
export interface Leg {
  task: string
  runs: string[]
  fights: Fight[]
}

export function fightOut(battle: Battle, decide: () => unknown = () => battle.autoStep()): number {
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
  fightOut(battle, () => (battle.canAct() && battle.act('basic', battle.living[0])) || battle.autoStep())
  return !!battle.result?.win
}

export class Voyager extends Crosser {
  readonly game: Game
  readonly legs: Leg[] = []
  private now = Date.UTC(2026, 11, 26, 9)
  private readonly care: Care
  private held?: Dir
  private grownAt = ''
  private foeLevel = 1
  private readonly visited = new Set<string>()
  /** Without a stored state it begins a new game. */
  constructor(seed: number, care: Care, state?: GameState) {
    super()
    this.care = care
    this.game = new Game({ seed, clock: () => this.now, state, fresh: !state })
  }

  playTo(flag: string): void {
    const { game } = this
    for (let turns = 0; game.busy() || !game.state.flags[flag]; turns++) {
      if (turns > MOST_TURNS) throw new Error(`Lost the way at "${this.goal().text}"`)
      game.events.length = 0
      if (game.battle) this.fight()
      else if (game.pending) this.answer()
      else if (game.busy()) this.pass(FRAME)
      else if (!this.followGuide() && !this.prepare() && !this.takeTrain() && !this.detour()) this.explore()
    }
  }

  /** A fight beside the story, as it would begin for the party of this moment. The journey itself is not touched. */
  sideFight(encId: string): Fight {
    const game = new Game({ seed: 1, clock: () => this.now, state: structuredClone(this.game.serialize()) })
    outfit(game)
    game.startBattle({ encId, fromScript: true })
    const { enc, opts } = game.battleCtx!
    return { id: encId, boss: !!enc?.boss, level: game.partyLevel(), losses: 0, options: structuredClone(opts) }
  }

  /** The main line; when that only waits, the missions of the third world, the great ones or those of the companion first. */
  private mission(): MissionRow | undefined {
    const [first, ...rest] = this.game.missionList()
    if (first?.id === 'main') return first
    const voyage = [first, ...rest].filter((row) => row?.id.startsWith('grethax_'))
    const type = this.care === 'thrifty' ? 'comp' : 'grobrax'
    return voyage.find((row) => row.type === type) ?? voyage[0]
  }

  protected override goal(): Goal {
    const mission = this.mission()
    return mission && mission.id !== 'main' ? { text: mission.text, ...mission.target } : super.goal()
  }

  private get leg(): Leg {
    const task = this.goal().text
    if (this.legs.at(-1)?.task !== task) this.legs.push({ task, runs: [], fights: [] })
    return this.legs.at(-1)!
  }

  private wait(seconds: number): void {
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

  private answer(): void {
    const { game } = this
    const { pending } = game
    this.letGo()
    this.wait(READING)
    if (pending?.type === 'choice') game.resume(Math.max(0, this.stopAmong(pending.options.map(([label]) => label))))
    else {
      if (pending?.type === 'ui' && pending.ui === 'anchor') game.rest()
      if (pending?.type === 'ui' && pending.ui === 'lfdispatch') this.shiftCargo((lane, by) => game.moveCargo(lane, by) === true)
      game.resume(pending?.type === 'ui')
    }
  }

  /** Tries again until the fight is won. */
  private fight(): void {
    const { game, leg } = this
    const { encId, enc, calyx, opts } = game.battleCtx!
    const id = encId ?? calyx?.id ?? game.map.id
    const fight = { id, boss: !!enc?.boss, level: game.partyLevel(), losses: 0, options: structuredClone(opts) }
    leg.fights.push(fight)
    this.letGo()
    for (; ; game.retryBattle()) {
      this.wait(DECIDING * fightOut(game.battle!))
      if (game.endBattle()?.win) return game.afterBattle()
      if (++fight.losses > MOST_LOSSES) throw new Error(`${id} can't be won at level ${game.partyLevel()}`)
      outfit(game)
    }
  }

  /** Opens the menus once for each task on each map. True when it has been away. */
  private prepare(): boolean {
    const { game } = this
    const mission = this.mission()
    const place = `${game.map.id} ${this.goal().text}`
    if (place === this.grownAt || game.player.moving) return false
    this.grownAt = place
    if (this.care === 'careless') return false
    this.wait(BROWSING)
    this.foeLevel = Math.max(this.foeLevel, mission ? game.missionLevel(mission) : 0)
    grow(game, this.care === 'keen')
    return this.visitTrain()
  }

  /** Goes to the train for the conductor's presents, and to its simulator for what the party lacks, if there is a way back. */
  private visitTrain(): boolean {
    const { game, leg } = this
    const wanted = () => domainFor(game, this.foeLevel - BEHIND)
    const [train, back] = ['express', game.map.id].map((id) => game.destinations().findLast(({ map }) => map === id))
    const invited = game.cond('?pc_rewards=talk')
    const presents = invited || game.tlReadyCount() >= PRESENTS
    if (!train || !back || !(presents || wanted())) return false
    game.travel(train)
    if (invited) game.runScript('hidreskan_talk')
    while (game.busy()) {
      if (game.pending) this.answer()
      else this.pass(FRAME)
    }
    grow(game, this.care === 'keen')
    for (let run = wanted(); run && leg.runs.length < MOST_RUNS; run = wanted()) {
      if (!game.startCalyx(run.id, run.tier)) break
      leg.runs.push(`${run.id} for ${run.why}`)
      this.fight()
      grow(game, this.care === 'keen')
    }
    game.travel(back)
    this.way = []
    return true
  }

  /** Turns aside for a chest that is near, and for an anchor when somebody is hurt. */
  private detour(): boolean {
    const { game } = this
    const { state, player, map } = game
    const hurt = () => state.party.some((key) => (state.roster[key].hp ?? Infinity) < 0.6 * game.charStats(key).hp)
    const near = map.ents.filter((ent) => {
      if (Math.abs(ent.x - player.x) + Math.abs(ent.y - player.y) > DETOUR / 2) return false
      if (this.visited.has(`${this.grownAt} ${keyOf(ent)}`)) return false
      return ent.kind === 'chest' ? !state.opened[ent.key] && game.visible(ent) : ent.kind === 'anchor' && hurt()
    })
    const [goal] = near
    if (!goal) return false
    this.visited.add(`${this.grownAt} ${keyOf(goal)}`)
    const way = this.path([goal])
    if (!way || way.length > DETOUR) return false
    for (let steps = 0; steps <= 2 * DETOUR && !game.busy() && game.map === map; steps++) {
      this.way = []
      if (!this.goTo([goal]) || !this.way.length) break
      this.step(this.way[0])
    }
    this.way = []
    return true
  }

  /** Over the phone's map it goes where no way leads and, in the third world, where a way was long and is known. */
  private takeTrain(): boolean {
    const { game } = this
    const { map } = this.goal()
    if (!map || this.way.length || game.player.moving) return false
    const legs = (from: string): number => this.route(from, map)?.length ?? Number.POSITIVE_INFINITY
    const left = legs(game.map.id)
    if (left <= 1 || (left < Number.POSITIVE_INFINITY && this.mission()?.id === 'main')) return false
    const [best] = game.destinations().sort((a, b) => legs(a.map) - legs(b.map))
    if (!best || legs(best.map) + 1 >= left) return false
    this.wait(BROWSING)
    game.travel(best)
    this.way = []
    this.forget()
    return true
  }

  /** Walks after somebody who leads the way. */
  private followGuide(): boolean {
    const { game } = this
    if (game.state.lf?.lead?.map !== game.map.id) return false
    const guide = game.map.ents.find(({ kind }) => kind === 'lflead')
    this.way = []
    if (guide && distance(guide, game.player) > 2 && this.goTo([guide]) && this.way.length) this.step(this.way[0])
    else {
      this.letGo()
      this.pass(FRAME)
    }
    this.way = []
    return true
  }
}
