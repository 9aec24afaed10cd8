/*
 * Checks how small maps show in the lands of `KIT`: roof or face, windows and doors, and the floor
 * under props. The maps are written as rows of letters, `mapLayout` turns them into layouts, and a
 * fresh `Ground` answers for single tiles.
 */
import { expect, test } from 'vitest'
import { mapLayout } from '../../world/field/layout.ts'
import type { MapDef } from '../../world/map-def.ts'
import { MAPS } from '../../world/tables.ts'
import { KIT, LANDS } from '../queklim/kit.ts'
import { Ground } from './ground.ts'

/**
 * The map is entered in `MAPS` just for the call of `mapLayout`, which gets nothing but its id.
 * The id spells out land, rows and settings, so that different maps have different ids.
 */
function ground(land: string, rows: string[], def: Partial<MapDef> = {}): Ground {
  const id = `ground test ${land} ${rows.join('/')} ${JSON.stringify(def)}`
  MAPS[id] = { name: id, land, rows, ...def }
  const layout = mapLayout(id)!
  delete MAPS[id]
  return new Ground(layout, KIT, LANDS[land])
}

/** How a column of tiles shows from top to bottom: r(oof), h(igh), l(ow), or nothing. */
const column = (land: string, tiles: string, def?: Partial<MapDef>): string => {
  const at = ground(land, [...tiles], def)
  return [...tiles].map((_, y) => at.role(0, y)?.[0] ?? '.').join('')
}

// In the first case row 2 finds open ground three tiles below and is still a face; row 1 would
// need a fourth storey.
test.each([
  ['three storeys and a roof', 'city', '#####..', {}, 'rrhhl..'],
  ['the storeys of the map count before those of the land', 'city', '#####..', { storeys: 1 }, 'rrrrl..'],
  ['two storeys where nobody says how many', 'cavern', 'HHHHH..', {}, 'rrrhl..'],
  ['a cliff is two tiles high at most', 'plains', 'RRRRR..', { storeys: 4 }, 'rrrhl..'],
  ['a wall that runs out of the map has no face', 'city', '..#####', {}, '..rrrrr'],
  ['a house on a rock has none either', 'city', 'HHHRR..', {}, 'rrrhl..'],
])('%s', (_what, land, tiles, def, shown) => {
  expect(column(land, tiles, def)).toBe(shown)
})

test('windows go up and down the wall for three tiles, doors stay doors', () => {
  const at = ground('city', [...'HHHHWHHHHQ.'])
  expect([...Array(10).keys()].map((y) => at.face(0, y))).toEqual(['house', ...Array(7).fill('window'), 'house', 'housedoor'])
})

test('the floor under a prop goes on as beside it', () => {
  // The first prop takes the floor on its left, which is asked first. The other two find none
  // beside them and take the map's own.
  const at = ground('city', ['_L,', '#T#', '~B~'], { floor: '"' })
  expect([at.floor(1, 0), at.floor(1, 1), at.floor(1, 2)]).toEqual(['road', 'floor3', 'floor3'])
})
