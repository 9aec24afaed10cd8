// Watches the puzzles that stand on maps: they can be solved, and whatever a player has moved, every place can still be reached.
import { expect, test } from 'vitest'
import '../src/rules.ts'
import type { EntOf, FieldEnt } from '../src/world/field.ts'
import { Game } from '../src/world/game.ts'
import { DIRS, type MapDef, type Tile } from '../src/world/map-def.ts'
import { expand } from '../src/world/regions/grethax/field-tables.ts'
import type { LeadStart } from '../src/world/regions/grethax/types.ts'
import { MAPS, SCRIPTS } from '../src/world/tables.ts'

/** These give way, or go away. */
const SOFT = new Set<FieldEnt['kind']>(['enemy', 'trigger', 'destr', 'gate', 'foeactor', 'cargo'])

const hasCrossings = ({ lanes, marks = {} }: MapDef): boolean =>
  !!lanes || Object.values(marks).some(({ type }) => type === 'screen')

const around = ({ x, y }: Tile): Tile[] => Object.values(DIRS).map(([dx, dy]) => ({ x: x + dx, y: y + dy }))

/** The hero in a part of the map, with the containers at some places. */
interface Stand {
  cargo: Record<string, number>
  /** What lies open before him. */
  area: Set<string>
}

class Surveyor {
  private readonly game: Game
  /** Every stand by its key, with those that it leads to. */
  readonly found = new Map<string, { stand: Stand; next: Set<string> }>()
  /** Things that cannot be reached in any way. */
  readonly missed: string[]
  private readonly start: string
  private readonly byCargo = new Map<string, string[]>()
  private readonly bare = new Map<string, boolean>()

  constructor(id: string) {
    this.game = new Game({ seed: 1, clock: () => 0 })
    this.game.loadMap(id, null, { silent: true })
    const { map } = this.game
    // Whatever may stand in the way does.
    map.ents = map.ents.filter((ent) => !SOFT.has(ent.kind) || ent.kind === 'cargo')
    this.game.visible = () => true
    const { x, y } = this.game.player
    this.start = this.stand({}, x, y)
    for (const [key, { stand, next }] of this.found) {
      for (const to of this.waysFrom(stand)) next.add(to)
      if (this.found.size > 20_000) throw new Error(`${id}: ${key} is one of too many`)
    }
    const seen = new Set([...this.found.values()].flatMap(({ stand }) => [...stand.area]))
    const near = (ent: Tile) => [ent, ...around(ent)].some(({ x, y }) => seen.has(`${x},${y}`))
    // A large thing is reached wherever one gets to it.
    const reached = new Set(map.ents.filter(near).map((ent) => ('ch' in ent ? ent.ch : ent)))
    const lost = map.ents.filter((ent) => !near(ent) && !reached.has('ch' in ent ? ent.ch : ent))
    this.missed = lost.map(({ kind, x, y }) => `${kind} at ${x}, ${y}`)
  }

  /** Those from which the beginning cannot be reached any more. */
  dead(): string[] {
    const back = new Map<string, string[]>()
    for (const [from, { next }] of this.found) for (const to of next) back.set(to, [...(back.get(to) ?? []), from])
    const safe = new Set([this.start])
    for (const key of safe) for (const from of back.get(key) ?? []) safe.add(from)
    return [...this.found.keys()].filter((key) => !safe.has(key))
  }

  private stand(cargo: Record<string, number>, x: number, y: number): string {
    const { game } = this
    game.lfState().cargo = cargo
    const places = Object.keys(game.map.def.lanes ?? {}).map((lane) => game.laneAt(lane))
    const here = `${x},${y}`
    const same = this.byCargo.get(String(places)) ?? []
    this.byCargo.set(String(places), same)
    const known = same.find((key) => this.found.get(key)?.stand.area.has(here))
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
    this.found.set(key, { stand: { cargo, area }, next: new Set() })
    same.push(key)
    return key
  }

  /** Where no container lies, a tile is the same wherever they are. */
  private isOpen({ x, y }: Tile, key: string): boolean {
    const { game, bare } = this
    if (game.cargoCover()[key] !== undefined) return !game.blocked(x, y)
    const open = bare.get(key) ?? !game.blocked(x, y)
    bare.set(key, open)
    return open
  }

  private *waysFrom({ cargo, area }: Stand): Generator<string> {
    const { game } = this
    const inside = ({ x, y }: Tile): boolean => area.has(`${x},${y}`)
    for (const ent of game.map.ents) {
      const places = around(ent).filter(inside)
      if (ent.kind === 'dispatch') {
        for (const { x, y } of places) {
          for (const by of [1, -1] as const) {
            game.lfState().cargo = { ...cargo }
            game.placePlayer(x, y)
            if (game.moveCargo(ent.def.lane, by) === true) yield this.stand(game.lfState().cargo, x, y)
          }
        }
      } else if (ent.kind === 'screen' && places.length) {
        game.lfState().cargo = cargo
        game.screenOn = () => true
        if (game.useScreen(ent)) yield this.stand(cargo, game.player.x, game.player.y)
      }
    }
  }
}

const CROSSED = Object.entries(MAPS).filter(([, def]) => hasCrossings(def))

test.each(CROSSED.map(([id]) => id))('nobody is shut in on the map %s, and every place has a way', (id) => {
  const survey = new Surveyor(id)
  expect({ dead: survey.dead().slice(0, 5), missed: survey.missed }).toEqual({ dead: [], missed: [] })
})

const placed = (game: Game, kind: 'pyxis' | 'sconce') => game.map.ents.filter((ent) => ent.kind === kind)
const onMap = (id: string): Game => {
  const game = new Game({ seed: 1, clock: () => 0 })
  game.loadMap(id, null, { silent: true })
  return game
}
const mapsWith = (kind: 'pyxis' | 'sconce'): string[] =>
  Object.entries(MAPS).flatMap(([id, def]) => (Object.values(def.marks ?? {}).some(({ type }) => type === kind) ? id : []))

test.each(mapsWith('pyxis'))('the beam boards of the map %s are solved by turning mirrors, and not at once', (id) => {
  const game = onMap(id)
  const pieces = placed(game, 'pyxis') as EntOf<'pyxis'>[]
  for (const emitter of pieces.filter(({ def }) => def.role === 't')) {
    const { board } = emitter.def
    const nodes = game.pyxisCoils(board)
    const mirrors = pieces.filter(({ def }) => def.board === board && def.role === 'r')
    const solved = () => nodes.length > 0 && nodes.every((node) => game.pyxisTrace(emitter).hits.has(node))
    /** Turns the mirrors through all their positions. */
    const search = (i: number): boolean => {
      if (i === mirrors.length) return solved()
      for (let turn = 0; turn < 4; turn++) {
        if (search(i + 1)) return true
        game.usePyxis(mirrors[i])
      }
      return false
    }
    expect([board, solved(), search(0)]).toEqual([board, false, true])
  }
})

test.each(mapsWith('sconce'))('the seals of the map %s have four sconces, and are lifted by their script', (id) => {
  const sconces = (placed(onMap(id), 'sconce') as EntOf<'sconce'>[]).map(({ def }) => def)
  for (const seal of new Set(sconces.map((def) => def.seal))) {
    const own = sconces.filter((def) => def.seal === seal)
    expect(own.map(({ n }) => n).sort(), seal).toEqual([1, 2, 3, 4])
    const steps = SCRIPTS[own.find(({ n }) => n === 4)?.then ?? ''] ?? []
    expect(
      steps.some((step) => typeof step === 'object' && 'flag' in step && step.flag === `lf_seal_${seal}`),
      seal,
    ).toBe(true)
  }
})

test('scents and guides lead over open ground', () => {
  const ways = Object.entries(MAPS).flatMap(([id, def]) => (def.trails ?? []).map(({ path }) => ({ id, path })))
  const placesOf = ({ marks, onEnter }: MapDef) => [...Object.values(marks ?? {}), ...(onEnter ?? [])]
  for (const [script, steps] of Object.entries(SCRIPTS)) {
    for (const step of steps) {
      if (typeof step !== 'object' || !('lines' in step) || step.lines !== 'lfLeadStart') continue
      const { path } = step.arg as LeadStart
      for (const [id, def] of Object.entries(MAPS)) {
        if (placesOf(def).some((place) => 'script' in place && place.script === script)) ways.push({ id, path })
      }
    }
  }
  const barred = ways.flatMap(({ id, path }) => {
    const game = onMap(id)
    return expand(path).flatMap(([x, y]) => (game.blocked(x, y) ? `${id}: ${x}, ${y}` : []))
  })
  expect(barred).toEqual([])
})
