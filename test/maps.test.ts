// Watches the written maps: whatever stands on them can be reached on foot.
import { expect, test } from 'vitest'
import '../src/rules.ts'
import { placedKind, readRows } from '../src/world/field/layout.ts'
import { placePlayer } from '../src/world/field/loading.ts'
import { entAt } from '../src/world/field/obstacles.ts'
import { Game } from '../src/world/game.ts'
import { DIRS, type Dir, type MapDef } from '../src/world/map-def.ts'
import { laneBox, trenchAt } from '../src/world/other-worlds/grethax/lanes.ts'
import { MAPS, TILES } from '../src/world/tables.ts'
import { richGame } from '../src/world/test-rich-save.ts'

/** Nobody walks through these, though some of them are gone later. */
const SOLID = new Set(['npc', 'prop', 'chest', 'anchor', 'lever', 'dispatch', 'pyxis', 'sconce', 'screen'])

/** What bars a way until the story takes it away. */
const BARRIERS = ['gatebar', 'sealgate', 'seacover']

/** A door that the story opens, a barrier, or a knot that a beam destroys. */
function isDoor(def: MapDef, ch: string): boolean {
  const mark = def.marks?.[ch]
  if (!mark || !('if' in mark)) return mark?.type === 'pyxis' && mark.role === 'c'
  return mark.tile === 'D' || !!def.decor?.some(([key, , , , cond]) => BARRIERS.includes(key) && cond === mark.if)
}

/** The tiles over which containers can be pushed. */
function crossings(id: string): Set<string> {
  const game = new Game({ seed: 1 })
  game.loadMap(id, null, { silent: true })
  const cells = Object.entries(game.map.def.lanes ?? {}).flatMap(([name, { min, max }]) =>
    Array.from({ length: max - min + 1 }, (_, i) => laneBox(game, name, min + i)).flat(),
  )
  return new Set(cells.filter(([x, y]) => trenchAt(game, x, y)).map(([x, y]) => `${x},${y}`))
}

/** What nobody gets to who starts where the map begins: doors are open, crates broken, bridges built, screens switched on. */
function unreached(id: string, def: MapDef): string[] {
  const things: { ch: string; x: number; y: number; kind: string }[] = []
  const { w, h, tiles } = readRows(def, (ch, x, y) => {
    const kind = placedKind(def, ch)
    if (kind) things.push({ ch, x, y, kind })
  })
  const solid = new Set(things.filter(({ ch, kind }) => SOLID.has(kind) && !isDoor(def, ch)).map(({ x, y }) => `${x},${y}`))
  const start = things.find(({ kind }) => kind === 'spawn') ?? things.find(({ kind }) => kind === 'exit')
  if (!start) return ['the map has no beginning']
  const reached = new Set([`${start.x},${start.y}`])
  const ahead = [start]
  const bridges = crossings(id)
  /** Where one comes out who steps through the screen on a tile. */
  const through = (x: number, y: number): number[][] => {
    const ch = def.rows[y]?.[x]
    const mark = def.marks?.[ch]
    const pair = mark?.type === 'screen' && things.find((thing) => thing.ch === mark.to)
    if (!pair) return []
    const [dx, dy] = DIRS[mark.out ?? 'down']
    return [[pair.x + dx, pair.y + dy]]
  }
  for (const { x, y, ...rest } of ahead) {
    const beside = Object.values(DIRS).map(([dx, dy]) => [x + dx, y + dy])
    for (const [nx, ny] of beside.flatMap((tile) => [tile, ...through(tile[0], tile[1])])) {
      const key = `${nx},${ny}`
      if (nx < 0 || ny < 0 || nx >= w || ny >= h || reached.has(key)) continue
      // Solid things are reached, and end the way.
      reached.add(key)
      if ((!TILES[tiles[ny][nx]]?.solid || bridges.has(key)) && !solid.has(key)) ahead.push({ ...rest, x: nx, y: ny })
    }
  }
  const isReached = ({ x, y }: { x: number; y: number }): boolean => reached.has(`${x},${y}`)
  // A large thing is reached wherever one gets to it.
  const partOf = (thing: (typeof things)[number]): boolean =>
    things.some(
      (other) => other.ch === thing.ch && Math.abs(other.x - thing.x) + Math.abs(other.y - thing.y) === 1 && isReached(other),
    )
  return things.filter((thing) => !isReached(thing) && !partOf(thing)).map(({ ch, x, y }) => `${ch} at ${x}, ${y}`)
}

test.each(Object.entries(MAPS))('everything on the map %s can be reached', (id, def) => {
  expect(new Set(def.rows.map((row) => row.length)).size, 'all rows are equally long').toBe(1)
  const drawn = def.rows.join('')
  expect(Object.keys(def.marks ?? {}).filter((ch) => !drawn.includes(ch))).toEqual([])
  expect(
    Object.keys(def.marks ?? {}).filter((ch) => placedKind(def, ch) === 'enemy' && def.marks?.[ch].type !== 'spawn'),
    'digits are foes',
  ).toEqual([])
  expect(unreached(id, def)).toEqual([])
})

test('one thing answers alike from each of its tiles', () => {
  const split = Object.entries(MAPS).flatMap(([id, def]) => {
    const nameAt = (x: number, y: number): string | undefined => {
      const mark = def.marks?.[def.rows[y]?.[x]]
      return mark && 'hint' in mark ? mark.hint : undefined
    }
    return def.rows.flatMap((row, y) =>
      [...row].flatMap((ch, x) =>
        [[x + 1, y] as const, [x, y + 1] as const].flatMap(([nx, ny]) =>
          nameAt(x, y) && nameAt(x, y) === nameAt(nx, ny) && def.rows[ny][nx] !== ch
            ? `${id}: ${nameAt(x, y)} at ${x}, ${y}`
            : [],
        ),
      ),
    )
  })
  expect(split).toEqual([])
})

test('whoever comes through an exit has room to walk on', () => {
  const game = new Game({ seed: 1 })
  const marks = Object.values(MAPS).flatMap((def) => Object.values(def.marks ?? {}))
  const boxedIn = marks.flatMap((mark) => {
    if (mark.type !== 'exit' || !mark.to || !MAPS[mark.to]) return []
    game.loadMap(mark.to, mark.at, { silent: true })
    const ways = Object.values(DIRS).map(([dx, dy]) => ({ x: game.player.x + dx, y: game.player.y + dy }))
    const free = ways.some(({ x, y }) => !game.blocked(x, y) && !entAt(game, x, y, ({ kind }) => kind === 'exit'))
    return free ? [] : `${mark.to}:${mark.at}`
  })
  expect(boxedIn).toEqual([])
})

test('an exit lets nobody go who only walks along it, and throws nobody back who holds the key', () => {
  const game = richGame()
  /** The maps that a held key leads to. */
  const hold = (dir: Dir, frames: number): string[] => {
    const maps: string[] = []
    for (let i = 0; i < frames && !game.busy(); i++) {
      const { map } = game
      game.update(1 / 30, { dir, hidden: true })
      if (game.busy() || game.map !== map) maps.push(game.map.id)
    }
    return maps
  }
  const thrown = Object.entries(MAPS).flatMap(([id, { rows }]) => {
    game.loadMap(id, null, { silent: true })
    const ways = game.map.ents.flatMap(({ kind, x, y }) =>
      kind === 'exit'
        ? (Object.keys(DIRS) as Dir[]).map((dir) => ({ dir, x, y, from: [x - DIRS[dir][0], y - DIRS[dir][1]] }))
        : [],
    )
    return ways.flatMap(({ dir, x, y, from: [fromX, fromY] }) => {
      Object.assign(game, { script: null, pending: null, scriptQueue: [] })
      game.loadMap(id, null, { silent: true })
      if (game.blocked(fromX, fromY)) return []
      placePlayer(game, fromX, fromY)
      const along = rows[fromY][fromX] === rows[y][x]
      return (along ? hold(dir, 6).length : hold(dir, 45).slice(1).includes(id)) ? `${id} at ${x}, ${y}, ${dir}` : []
    })
  })
  expect(thrown).toEqual([])
})
