import { expect, test } from 'vitest'
import type { MapDef } from '../world/map-def.ts'
import { Ground } from './ground.ts'
import type { TileMap } from './layer.ts'

function ground(rows: string[], def: Partial<MapDef> = {}): Ground {
  const map: TileMap = { id: 'test', def: { name: 'test', rows, ...def }, w: rows[0].length, h: rows.length, tiles: rows }
  return new Ground(map)
}

const LETTERS = { roof: 'r', high: 'h', low: 'l' }

test('a wall shows its face over open floor, two tiles high where it is deep enough', () => {
  const rows = [
    '########', //
    '###WW###',
    '###WW#.#',
    '#......#',
    '#..#...#',
    '#..#...#',
    '#......#',
    '########',
  ]
  const g = ground(rows)
  const seen = rows.map((row, y) => [...row].map((_, x) => LETTERS[g.role(x, y)!] ?? '.').join(''))
  expect(seen).toEqual([
    'rrrrrrhr', //
    'rhhhhhlr',
    'rlllll.r',
    'r......r',
    // A lone column has no upper half.
    'r..r...r',
    'r..l...r',
    'r......r',
    'rrrrrrrr',
  ])
})

test('the floor goes on under furniture', () => {
  const g = ground(['#####', '#,XX#', '#####', '#####', '##X##', '#####', '#####'], { floor: '"' })
  // The left neighbour counts first, then those two tiles away; a block without any floor around takes the map's own.
  expect([g.floorKind(2, 1), g.floorKind(3, 1), g.floorKind(2, 4)]).toEqual(['floor2', 'floor2', 'floor3'])
})
