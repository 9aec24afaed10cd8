// Finds where one can get on a map whose containers and screens lead from part to part, and by which moves.

import { placePlayer } from '../src/world/field/loading.ts'
import type { EntOf, FieldEnt } from '../src/world/field.ts'
import type { Game } from '../src/world/game.ts'
import { DIRS, type Tile } from '../src/world/map-def.ts'
import { cargoCover, laneAt, moveCargo } from '../src/world/other-worlds/grethax/lanes.ts'
import { screenOn, useScreen } from '../src/world/other-worlds/grethax/seals.ts'
import { grethaxState } from '../src/world/other-worlds/grethax/state.ts'

/** These give way, or go away. */
const SOFT = new Set<FieldEnt['kind']>(['enemy', 'trigger', 'destr', 'gate', 'foeactor', 'cargo'])

const MOST_STANDS = 20_000

const around = ({ x, y }: Tile): Tile[] => Object.values(DIRS).map(([dx, dy]) => ({ x: x + dx, y: y + dy }))

const touches = (area: ReadonlySet<string>, place: Tile): boolean =>
  [place, ...around(place)].some(({ x, y }) => area.has(`${x},${y}`))

/** A container is shifted from a console, or a screen stepped through. */
export interface Move {
  at: EntOf<'dispatch'> | EntOf<'screen'>
  by?: 1 | -1
}

/** The hero in a part of the map, with the containers at some places. */
interface Stand {
  cargo: Record<string, number>
  /** What lies open before him. */
  area: Set<string>
  next: Set<string>
  /** How he got here first. */
  from?: string
  move?: Move
}

export class Surveyor {
  /** Every stand by its key. */
  readonly found = new Map<string, Stand>()
  private readonly game: Game
  private readonly start: string
  private readonly byCargo = new Map<string, string[]>()
  private readonly bare = new Map<string, boolean>()

  /** Looks round from where the hero stands. The game is used up by it. */
  constructor(game: Game) {
    this.game = game
    game.map.ents = game.map.ents.filter((ent) => !SOFT.has(ent.kind) || ent.kind === 'cargo')
    const { x, y } = game.player
    this.start = this.stand({ ...game.state.lf?.cargo }, { x, y })
  }

  /** Follows every way, or as many as it takes to come up to one of the goals; tells the moves that lead there. */
  explore(goals: readonly Tile[] = []): Move[] | null {
    for (const [key, stand] of this.found) {
      if (goals.some((goal) => touches(stand.area, goal))) return this.movesTo(key)
      for (const [to, move] of this.waysFrom(stand)) {
        stand.next.add(to)
        const there = this.found.get(to)!
        if (to !== this.start && !there.move) Object.assign(there, { from: key, move })
      }
      if (this.found.size > MOST_STANDS) throw new Error(`${this.game.map.id}: ${key} is one of too many`)
    }
    return null
  }

  /** Things that cannot be reached in any way. A large one is reached wherever one gets to it. */
  missed(): string[] {
    const { ents } = this.game.map
    const area = new Set([...this.found.values()].flatMap((stand) => [...stand.area]))
    const near = (ent: Tile) => touches(area, ent)
    const reached = new Set(ents.filter(near).map((ent) => ('ch' in ent ? ent.ch : ent)))
    const lost = ents.filter((ent) => !reached.has('ch' in ent ? ent.ch : ent))
    return lost.map(({ kind, x, y }) => `${kind} at ${x}, ${y}`)
  }

  /** Those from which the beginning cannot be reached any more. */
  dead(): string[] {
    const back = new Map<string, string[]>()
    for (const [from, { next }] of this.found) for (const to of next) back.set(to, [...(back.get(to) ?? []), from])
    const safe = new Set([this.start])
    for (const key of safe) for (const from of back.get(key) ?? []) safe.add(from)
    return [...this.found.keys()].filter((key) => !safe.has(key))
  }

  private movesTo(key: string): Move[] {
    const { from, move } = this.found.get(key)!
    return from !== undefined && move ? [...this.movesTo(from), move] : []
  }

  private stand(cargo: Record<string, number>, { x, y }: Tile): string {
    const { game } = this
    grethaxState(game).cargo = cargo
    const places = Object.keys(game.map.def.lanes ?? {}).map((lane) => laneAt(game, lane))
    const here = `${x},${y}`
    const same = this.byCargo.get(String(places)) ?? []
    this.byCargo.set(String(places), same)
    const known = same.find((key) => this.found.get(key)?.area.has(here))
    if (known) return known
    const area = new Set([here])
    const open: Tile[] = [{ x, y }]
    for (const tile of open) {
      for (const to of around(tile)) {
        const key = `${to.x},${to.y}`
        if (area.has(key) || !this.isOpen(to, key)) continue
        area.add(key)
        open.push(to)
      }
    }
    const key = `${places} from ${here}`
    this.found.set(key, { cargo, area, next: new Set() })
    same.push(key)
    return key
  }

  /** Where no container lies, a tile is the same wherever they are. */
  private isOpen({ x, y }: Tile, key: string): boolean {
    const { game, bare } = this
    if (cargoCover(game)[key] !== undefined) return !game.blocked(x, y)
    const open = bare.get(key) ?? !game.blocked(x, y)
    bare.set(key, open)
    return open
  }

  private *waysFrom({ cargo, area }: Stand): Generator<[to: string, move: Move]> {
    const { game } = this
    const inside = ({ x, y }: Tile): boolean => area.has(`${x},${y}`)
    for (const ent of game.map.ents) {
      if (ent.kind !== 'dispatch' && ent.kind !== 'screen') continue
      const places = around(ent).filter(inside)
      if (ent.kind === 'dispatch') {
        for (const { x, y } of places) {
          for (const by of [1, -1] as const) {
            grethaxState(game).cargo = { ...cargo }
            placePlayer(game, x, y)
            if (moveCargo(game, ent.def.lane, by) === true)
              yield [this.stand(grethaxState(game).cargo, { x, y }), { at: ent, by }]
          }
        }
      } else if (places.length && screenOn(game, ent)) {
        grethaxState(game).cargo = cargo
        if (useScreen(game, ent)) yield [this.stand(cargo, game.player), { at: ent }]
      }
    }
  }
}
