/*
 * Paints small maps of a few rows in a real browser canvas and checks lights, sprites and pixels
 * of the result. Most tests go through layerOf, which wraps rows and a partial definition into a
 * map; the language test keeps one map object, as it must paint the same one repeatedly. The last
 * tests look at decor and tram directly.
 */
import { expect, it } from 'vitest'
import '../index.ts'
import { context2d } from '../../art/canvas.ts'
import { setCurrentLang } from '../../core/language.ts'
import type { MapDef } from '../../world/map-def.ts'
import { windowLit } from '../lands/layer.ts'
import type { TileMap } from '../layer.ts'
import { mapLayer } from '../painted-maps.ts'
import { cutDecor } from '../test-decor.ts'
import { DECOR, LANDS } from './kit.ts'
import { tramSprite } from './tram.ts'

/**
 * Gives every map from layerOf an id of its own, so that none is taken for an earlier one.
 */
let maps = 0
const layerOf = (rows: string[], def: Partial<MapDef>) => {
  const map: TileMap = { id: `land ${maps++}`, def: { name: '', rows, ...def }, w: rows[0].length, h: rows.length, tiles: rows }
  return mapLayer(map)
}

// Centres are listed row by row, as the layer lists its lights: tile (2, 1) gives [40, 24].
it('lets exactly the lit windows shine, and only at night', () => {
  const rows = ['WWWWWWWWWWWW', 'WWWWWWWWWWWW', '............']
  const lit = [0, 1].flatMap((y) =>
    [...Array(12).keys()].filter((x) => windowLit(LANDS.settle, x, y)).map((x) => [16 * x + 8, 16 * y + 8]),
  )
  // Without this an empty list on both sides would pass.
  expect(lit.length).toBeGreaterThan(4)
  expect(layerOf(rows, { land: 'settle' }).lights.map(({ x, y }) => [x, y])).toEqual(lit)
  expect(layerOf(rows, { land: 'city' }).lights).toEqual([])
})

it('writes the sign at the end of the rail anew when the language changes under the open map', () => {
  const rows = ['....', '....', '....']
  const map: TileMap = {
    id: 'end',
    def: { name: '', rows, land: 'plains', decor: [['bufferstop', 0, 1]] },
    w: 4,
    h: 3,
    tiles: rows,
  }
  // The third painting shows that the change works in both directions.
  const [russian, english, back] = (['ru', 'en', 'ru'] as const).map((lang) => {
    setCurrentLang(lang)
    return mapLayer(map).sprites[0].cv.toDataURL()
  })
  expect(english).not.toBe(russian)
  expect(back).toBe(russian)
})

it('paints a land that nobody knows as the city', () => {
  const pixels = (land: string) => {
    const { cv, finish } = layerOf(['####', '####', '....'], { land })
    finish?.()
    return context2d(cv).getImageData(0, 0, cv.width, cv.height).data.join()
  }
  // The second check proves that the two lands can be told apart at all.
  expect(pixels('atlantis')).toBe(pixels('city'))
  expect(pixels('plains')).not.toBe(pixels('city'))
})

it('shows a block only where nothing stands on it', () => {
  const { sprites } = layerOf(['XXX'], { land: 'city', decor: [['bench', 0, 0]] })
  // The bench covers columns 0 and 1, so only the X in column 2 is drawn as a block.
  expect(sprites.map(({ x, w }) => [x, w])).toEqual([
    [2, 1],
    [0, 2],
  ])
})

/** Towns and mountains that go on beside what is seen of them. */
const VIEWS = new Set(['gable', 'skyview', 'vista'])

it('cuts off no piece of decor', () => {
  expect(cutDecor(Object.fromEntries(Object.entries(DECOR).filter(([key]) => !VIEWS.has(key))))).toEqual([])
})

it('makes the tram once', () => {
  expect(tramSprite()).toBe(tramSprite())
  expect([tramSprite().cv.width, tramSprite().cv.height]).toEqual([32, 78])
})
