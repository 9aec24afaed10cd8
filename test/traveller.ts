// The part of a player that knows what to do next: which mission leads on, when to grow, and what is worth a detour.
import type { Battle } from '../src/battle/battle.ts'
import { readyLevelCount } from '../src/screens/train/booth/claims.ts'
import { distance } from '../src/world/field/steps.ts'
import { type MissionRow, missionLevel, missionList } from '../src/world/missions/missions.ts'
import { type Destination, destinations } from '../src/world/travel/travel.ts'
import { Crosser } from './crosser.ts'
import { domainFor } from './growing.ts'
import { FRAME, type Goal, keyOf } from './walker.ts'

/** Seconds that a round of the menus takes. */
const BROWSING = 60

/** So many levels below the foes it goes to the domains. */
const BEHIND = 2

/** So many presents are worth a trip to the conductor. */
const PRESENTS = 3

/** Steps that it goes out of its way for a chest or a rest. */
const DETOUR = 12

const MOST_RUNS = 40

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

export abstract class Traveller extends Crosser {
  /** The missions that it follows, whatever else there is to do: their ids begin so. */
  errand = ''
  /** Where it has set out to by itself. */
  place?: Goal
  readonly legs: Leg[] = []
  protected care: Care = 'careless'
  private grownAt = ''
  private foeLevel = 1
  private readonly visited = new Set<string>()

  /** Lets time pass in which nothing happens on the map. */
  protected abstract wait(seconds: number): void
  /** Spends what there is on the party. */
  protected abstract grow(): void
  /** Goes to a place that the phone's map offers. */
  protected abstract ride(place: Destination): void
  /** Plays until nothing holds the player any more. */
  protected abstract settle(): void

  /** Where the phone's map can take it. */
  protected places(): Destination[] {
    const { game } = this
    return destinations(game).filter(
      (place) => game.teleportFor({ x: 0, y: 0, on: true, ...place, kind: place.kind === 'map' ? 'landing' : 'anchor' }).ok,
    )
  }

  /** The next thing that somebody does who is free to go. */
  protected goOn(): void {
    if (!this.followGuide() && !this.prepare() && !this.takeTrain() && !this.detour()) this.explore()
  }

  /** The main line; when that only waits, the missions of the third world, the great ones or those of the companion first. */
  protected mission(): MissionRow | undefined {
    const [first, ...rest] = missionList(this.game)
    if (this.errand) {
      const rows = [first, ...rest].filter((row) => row?.id.startsWith(this.errand))
      // Jobs from the squads' board come before the task of doing three of them.
      return rows.find(({ id }) => id !== 'ks_q5') ?? rows[0]
    }
    if (first?.id === 'main') return first
    const voyage = [first, ...rest].filter((row) => row?.id.startsWith('grethax_'))
    const type = this.care === 'thrifty' ? 'comp' : 'grobrax'
    return voyage.find((row) => row.type === type) ?? voyage[0]
  }

  protected override goal(): Goal {
    if (this.place) return this.place
    const mission = this.mission()
    return mission && mission.id !== 'main' ? { text: mission.text, ...mission.target } : super.goal()
  }

  protected get leg(): Leg {
    const task = this.goal().text
    if (this.legs.at(-1)?.task !== task) this.legs.push({ task, runs: [], fights: [] })
    return this.legs.at(-1)!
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
    this.foeLevel = Math.max(this.foeLevel, mission ? missionLevel(game, mission) : 0)
    this.grow()
    return this.visitTrain()
  }

  /** Goes to the train for the conductor's presents, and to its simulator for what the party lacks, if there is a way back. */
  private visitTrain(): boolean {
    const { game, leg } = this
    const wanted = () => domainFor(game, this.foeLevel - BEHIND)
    const [train, back] = ['express', game.map.id].map((id) => this.places().findLast(({ map }) => map === id))
    const invited = game.cond('?pc_rewards=talk')
    const presents = invited || readyLevelCount(game) >= PRESENTS
    if (!train || !back || !(presents || wanted())) return false
    this.ride(train)
    if (invited) game.runScript('hidreskan_talk')
    this.settle()
    this.grow()
    for (let run = wanted(); run && leg.runs.length < MOST_RUNS; run = wanted()) {
      if (!game.startCalyx(run.id, run.tier)) break
      leg.runs.push(`${run.id} for ${run.why}`)
      this.settle()
      this.grow()
    }
    this.ride(back)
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
    if (left <= 1 || (left < Number.POSITIVE_INFINITY && !this.place && this.mission()?.id === 'main')) return false
    const [best] = this.places().sort((a, b) => legs(a.map) - legs(b.map))
    if (!best || legs(best.map) + 1 >= left) return false
    this.wait(BROWSING)
    this.ride(best)
    this.way = []
    this.forget()
    return true
  }

  /** Walks after somebody who leads the way. */
  private followGuide(): boolean {
    const { game } = this
    if (game.state.lf?.lead?.map !== game.map.id) return false
    const guide = game.map.ents.find(({ kind }) => kind === 'leader')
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
