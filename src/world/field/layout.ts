// How the written rows of a map become tiles and marked places.
import type { MapLayout } from '../field.ts'
import type { MapDef, Tile } from '../map-def.ts'
import { MAPS, TILES } from '../tables.ts'

export const tileKey = (x: number, y: number): string => `${x},${y}`

const isTile = (ch: string | undefined): ch is string => ch !== undefined && Object.hasOwn(TILES, ch)

/** The floor under a mark. On painted maps it is the one met most often next to it. */
export function markFloor(def: MapDef, x: number, y: number): string {
  const usual = def.floor ?? '.'
  if (!def.car && !def.zone && !def.land) return usual
  const near = [def.rows[y]?.[x - 1], def.rows[y]?.[x + 1], def.rows[y - 1]?.[x], def.rows[y + 1]?.[x]].filter(
    (ch) => isTile(ch) && !TILES[ch].solid && TILES[ch].kind !== 'door',
  ) as string[]
  let best = usual
  let most = 0
  for (const ch of near) {
    const count = near.filter((other) => other === ch).length
    if (count > most) [best, most] = [ch, count]
  }
  return best
}

export interface Rows {
  w: number
  h: number
  tiles: string[]
  marks: Record<string, Tile[]>
}

/** Splits the rows into tiles and marks, and calls `place` for every mark in reading order. */
export function readRows(def: MapDef, place: (ch: string, x: number, y: number) => void): Rows {
  const marks: Record<string, Tile[]> = {}
  const tiles = def.rows.map((row, y) => {
    let out = ''
    for (let x = 0; x < row.length; x++) {
      const ch = row[x]
      if (isTile(ch)) {
        out += ch
        continue
      }
      out += def.marks?.[ch]?.tile ?? markFloor(def, x, y)
      marks[ch] ??= []
      marks[ch].push({ x, y })
      place(ch, x, y)
    }
    return out
  })
  return { w: Math.max(0, ...def.rows.map((row) => row.length)), h: def.rows.length, tiles, marks }
}

const isDigit = (ch: string): boolean => ch >= '0' && ch <= '9'

/** What a mark character places: digits are enemies, "a", "c" and "d" have a meaning where the map gives them none. */
export function placedKind(def: MapDef, ch: string): string | undefined {
  if (isDigit(ch)) return 'enemy'
  return def.marks?.[ch]?.type ?? { a: 'anchor', c: 'chest', d: 'destr' }[ch]
}

export const anchorName = (def: MapDef, index: number): string => def.anchors?.[index] ?? 'Якорь'

const layouts = new Map<string, MapLayout>()

/** A map as the charts read it. */
export function mapLayout(id: string): MapLayout | undefined {
  const known = layouts.get(id)
  if (known || !Object.hasOwn(MAPS, id)) return known
  const def = MAPS[id]
  const chests: MapLayout['chests'][number][] = []
  const anchors: MapLayout['anchors'][number][] = []
  const rows = readRows(def, (ch, x, y) => {
    const kind = placedKind(def, ch)
    if (kind === 'chest') chests.push({ x, y, key: `${id}:${chests.length}`, def: def.chests?.[chests.length] ?? {} })
    if (kind === 'anchor') anchors.push({ x, y, key: `${id}:${anchors.length}`, name: anchorName(def, anchors.length) })
  })
  const layout = { id, def, ...rows, chests, anchors }
  layouts.set(id, layout)
  return layout
}

export const forgetLayouts = (): void => layouts.clear()

const toHalf = (value: number): number => Math.round(value * 2) / 2

/** The middle of some tiles, to the nearest half tile. */
export function centreOf(tiles: readonly Tile[]): Tile {
  const sum = (axis: 'x' | 'y') => tiles.reduce((total, tile) => total + tile[axis], 0)
  return { x: toHalf(sum('x') / tiles.length), y: toHalf(sum('y') / tiles.length) }
}
