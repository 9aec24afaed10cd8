/*
 * Tests two rules of Car on one small plan: which decor placements turn a passage into wall, and
 * when a lone column counts as high. Small helpers build a car around a single placement, and the
 * tests then ask isWall or role about fixed tiles.
 */
import { expect, test } from 'vitest'
import type { DecorPlacement, MapDef } from '../../world/map-def.ts'
import type { TileMap } from '../layer.ts'
import { Car } from './car.ts'

const ROWS = [
  '#######', //
  '#.....#',
  '#..#..#',
  '#..#..#',
  '###D###',
  '###D###',
  '#.....#',
  '#.....#',
  '#######',
]

function car(def: Partial<MapDef>): Car {
  const map: TileMap = { id: 'test', def: { name: 'test', rows: ROWS, car: 'cabin', ...def }, w: 7, h: 9, tiles: ROWS }
  return new Car(map)
}

const door = (...placement: DecorPlacement): Partial<MapDef> => ({ decor: [placement] })

test('a door that stays shut belongs to the wall, two tiles of it', () => {
  const walls = (def: Partial<MapDef>): boolean[] => [4, 5].map((y) => car(def).isWall(3, y))
  expect(walls(door('cdoor', 3, 4))).toEqual([true, true])
  // The end door is placed at row 3 yet fills rows 4 and 5, one tile lower than its anchor.
  expect(walls(door('door', 3, 3, 'end'))).toEqual([true, true])
  expect(walls(door('cdoor', 3, 4, 'open'))).toEqual([false, false])
  // One that may open is only a picture over its passage.
  expect(walls(door('cdoor', 3, 4, null, 'key'))).toEqual([false, false])
})

test('a lone column is high only in the own room', () => {
  const column = (id: string): unknown => {
    // With the D tiles gone, column 3 is wall at rows 2 and 3 and open at row 4.
    const rows = ROWS.map((row) => row.replaceAll('D', '.'))
    return new Car({ id, def: { name: id, rows, car: id }, w: 7, h: 9, tiles: rows }).role(3, 2)
  }
  expect([column('cabin'), column('room')]).toEqual(['roof', 'high'])
})
