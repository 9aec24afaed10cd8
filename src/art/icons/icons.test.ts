import { expect, test } from 'vitest'
import { BANNERS } from '../../core/content/banners.ts'
import { ITEMS } from '../../core/content/items.ts'
import { MISSION_TYPES } from '../../core/content/missions.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import { STAT_NAMES } from '../../core/content/stats.ts'
import { ELEMENT_KEYS, PATHS } from '../../core/elements.ts'
import { sample } from './emblems/curve.ts'
import { ELEM_ART } from './emblems/element-art.ts'
import { pathShapes } from './emblems/emblems.ts'
import { PATH_ART } from './emblems/path-art.ts'
import { ITEM_ART } from './items/table.ts'
import { MAP_ART } from './map-markers.ts'
import { MENU_ART } from './menu/table.ts'
import { RELIC_PIECE, SET_COL } from './relics/table.ts'
import { STAT_ART } from './stats.ts'

const lacking = (ids: readonly string[], art: object): string[] => ids.filter((id) => !Object.hasOwn(art, id))

test('everything has its icon', () => {
  const counted = ['jade', 'credits', 'starlight', 'embers', 'power', 'frag', 'tp']
  const passes = Object.values(BANNERS).map(({ pass }) => pass)
  expect(lacking([...Object.getOwnPropertyNames(ITEMS), ...counted, ...passes], ITEM_ART), 'items').toEqual([])
  expect(lacking(Object.keys(PATHS), PATH_ART), 'Paths').toEqual([])
  expect(lacking(ELEMENT_KEYS, ELEM_ART), 'elements').toEqual([])
  const stats = Object.keys(STAT_NAMES).map((stat) => (stat in STAT_ART ? stat : stat.replace(/[FP]$/, '')))
  expect(lacking(stats, STAT_ART), 'stats').toEqual([])
  const types = Object.values(MISSION_TYPES)
  expect(
    lacking(
      types.map(({ icon }) => icon),
      MENU_ART,
    ),
    'missions',
  ).toEqual([])
  expect(
    lacking(
      types.map(({ map }) => map),
      MAP_ART,
    ),
    'missions on the map',
  ).toEqual([])
  const pieces = Object.entries(RELIC_SETS).flatMap(([set, { planar = false }]) =>
    RELIC_SLOTS.filter(({ kind }) => (kind === 'planar') === planar).map(({ key }) => [set, key] as const),
  )
  expect(pieces.filter(([set, slot]) => !RELIC_PIECE[set]?.[slot]).map(String), 'relic pieces').toEqual([])
  expect(lacking(Object.keys(RELIC_SETS), SET_COL), 'relic sets').toEqual([])
})

test('the outlines of a Path follow its emblem, turned and mirrored parts too', () => {
  expect(pathShapes('nobody')).toEqual([])
  const shapes = Object.keys(PATHS).map((path) => pathShapes(path))
  for (const shape of shapes.flat()) {
    expect(shape.pts.length).toBeGreaterThan(1)
    for (const place of shape.pts.flat()) expect(Math.abs(place - 16)).toBeLessThan(17)
  }
  const eyes = pathShapes('sasil').filter(({ every }) => every === 6)
  expect(eyes.map(({ pts }) => pts.length)).toEqual([24, 24])
})

test('a curve is read as text', () => {
  expect(sample('M0 0 1-2 .5 3')).toEqual([0, 0, 1, -2, 0.5, 3])
  expect(sample('M0,0 Q10,0 10,10Z M4 4', 2)).toEqual([0, 0, 7.5, 2.5, 10, 10, 4, 4])
})
