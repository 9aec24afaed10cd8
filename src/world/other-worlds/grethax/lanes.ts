// Cargo lanes: containers that consoles shift, and that become bridges over a chasm.
import { wrap } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { tileKey } from '../../field/layout.ts'
import { distance } from '../../field/steps.ts'
import type { FieldMap } from '../../field.ts'
import { Game } from '../../game.ts'
import { DIRS, type Tile } from '../../map-def.ts'
import { TILES } from '../../tables.ts'
import { laneCells } from './field-tables.ts'
import { grethaxState } from './state.ts'
import type { Place } from './types.ts'

/** Why a container doesn't move. */
export type CargoStop = 'limit' | 'player' | 'cargo' | 'foe'

type Cover = Readonly<Record<string, string>>

/** The covered tiles as they were last, with the positions that they belong to. */
let cover: { map: FieldMap; at: readonly number[]; cells: Cover } | null = null

/** Where the hero could walk, with the places of the containers to which that belongs. */
let known: { cells: Cover; tiles: readonly Tile[] } | null = null

/** A target is reached from this many tiles away, across a counter too. No chasm is as narrow. */
const REACH = 2

/** The lane whose container covers a tile, by tile. */
export function cargoCover(game: Game): Cover {
  const { map } = game
  const names = Object.keys(map.def.lanes ?? {})
  const at = names.map((name) => laneAt(game, name))
  if (cover?.map !== map || at.some((position, i) => position !== cover?.at[i])) {
    const cells: Record<string, string> = {}
    for (const name of names) for (const [x, y] of laneBox(game, name)) cells[tileKey(x, y)] = name
    cover = { map, at, cells }
  }
  return cover.cells
}

/** The tiles to which the hero can walk. */
function shore(game: Game): readonly Tile[] {
  const cells = cargoCover(game)
  const { x, y } = game.player
  if (known?.cells === cells && known.tiles.some((tile) => tile.x === x && tile.y === y)) return known.tiles
  const tiles = [{ x, y }]
  const seen = new Set([tileKey(x, y)])
  for (const from of tiles) {
    for (const [dx, dy] of Object.values(DIRS)) {
      const to = { x: from.x + dx, y: from.y + dy }
      const key = tileKey(to.x, to.y)
      if (!seen.has(key) && !game.blocked(to.x, to.y)) tiles.push(to)
      seen.add(key)
    }
  }
  known = { cells, tiles }
  return tiles
}

/** The tiles that a container covers, here or at another position, with the first one in front. */
export function laneBox(game: Game, name: string, at?: number): Place[] {
  const lane = game.map.def.lanes![name]
  const { box, dir, wide = 1 } = lane
  const upright = dir === 'up' || dir === 'down'
  const first = at ?? laneAt(game, name)
  return laneCells(lane)
    .slice(first, first + box)
    .flatMap(([x, y]) => Array.from({ length: Math.max(1, wide) }, (_, k): Place => (upright ? [x + k, y] : [x, y + k])))
}

/** The console that brings the hero nearer to a place to which no way leads on foot. */
export function consoleToward(game: Game, goal: Tile): Tile | undefined {
  const { def, ents } = game.map
  if (!def.lanes) return undefined
  const near = (tile: Tile): boolean => shore(game).some((from) => distance(from, tile) <= REACH)
  if (near(goal)) return undefined
  const consoles = ents.filter((ent) => ent.kind === 'dispatch' && near(ent))
  return consoles.sort((a, b) => distance(a, goal) - distance(b, goal))[0]
}

export function trenchAt(game: Game, x: number, y: number): boolean {
  return TILES[game.map.tiles[y]?.[x]]?.kind === 'chasm'
}

/** Where the container of a lane is. */
export function laneAt(game: Game, name: string): number {
  const { def, id } = game.map
  const { at, min, max } = def.lanes![name]
  return clamp(grethaxState(game).cargo[`${id}:${name}`] ?? at, min, max)
}

/** Moves a container by one position, or says what is in its way. */
export function moveCargo(game: Game, name: string, by: 1 | -1): true | CargoStop {
  const { map, player } = game
  const { min, max } = map.def.lanes![name]
  const next = laneAt(game, name) + by
  if (next < min || next > max) return 'limit'
  const isHero = ([x, y]: Place): boolean => x === player.x && y === player.y
  if (laneBox(game, name).some(isHero)) return 'player'
  const covered = cargoCover(game)
  const box = laneBox(game, name, next)
  for (const cell of box) {
    const [x, y] = cell
    const there = covered[tileKey(x, y)]
    if (there !== undefined && there !== name) return 'cargo'
    if (isHero(cell)) return 'player'
    if (map.ents.some((ent) => ent.kind === 'enemy' && ent.x === x && ent.y === y && game.visible(ent))) return 'foe'
  }
  grethaxState(game).cargo[`${map.id}:${name}`] = next
  for (const ent of map.ents) if (ent.kind === 'cargo' && ent.lane === name) [ent.x, ent.y] = box[0]
  game.sfx('lever')
  return true
}

wrap(
  Game,
  'loadMap',
  (previous) =>
    function (id, at, options) {
      previous.call(this, id, at, options)
      for (const lane of Object.keys(this.map?.def.lanes ?? {})) {
        // A scene on the way in may have loaded another map, or this one again.
        if (this.map.ents.some((ent) => ent.kind === 'cargo' && ent.lane === lane)) continue
        const [[x, y]] = laneBox(this, lane)
        this.map.ents.push({ kind: 'cargo', lane, x, y, ax: x, ay: y })
      }
    },
)

wrap(
  Game,
  'blocked',
  (previous) =>
    function (x, y, placing) {
      const { def, tiles } = this.map
      if (def.lanes && tiles[y]?.[x] !== undefined && cargoCover(this)[tileKey(x, y)] !== undefined) return !trenchAt(this, x, y)
      return previous.call(this, x, y, placing)
    },
)
