/*
 * Checks the station map against the walking grid made from it, the places where heroes appear,
 * and the translation of trial names. The first test compares the map's own coordinates with the
 * grid's free cells and distances; the second lets a live arena push the heroes about. The third
 * switches the language for the whole module state, so it has to switch back to Russian before it
 * ends.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { setLang } from '../../../core/english/switch.ts'
import { hasCyrillic } from '../../../core/english/translate.ts'
import { gridOf } from '../arena/grid.ts'
import { arenaOf } from '../arena/test-arena.ts'
import { perron } from './map.ts'
import { TRIALS } from './progress.ts'

test('the platform has its places, and everything on it can be reached', () => {
  const { w, h, tiles, rifts, turrets, base, plaza } = perron()
  const G = gridOf()
  expect([perron() === G.M, tiles.length, new Set(tiles.map((row) => row.length))]).toEqual([true, h, new Set([w])])
  // Turns a running index back into a cell: with w = 58, index 59 is x 1, y 1. What remains are
  // cells one may stand on but never walk from to the base; a foe there would be stuck.
  const shut = Array.from({ length: w * h }, (_, i) => [i % w, Math.floor(i / w)]).filter(
    ([x, y]) => G.free(x, y) && G.flow[y * w + x] === Infinity,
  )
  expect(shut).toEqual([])
  expect(rifts.w.x < rifts.n.x && rifts.n.x < rifts.e.x && rifts.n.y < rifts.w.y).toBe(true)
  // Column 29 is the middle, so the signs read middle, left, right. The order counts as much as
  // the places, and each turret must block its own cell.
  expect(turrets.map(({ x, y }) => [y, Math.sign(x - 29), G.free(x, y)])).toEqual([
    [20, 0, false],
    [24, -1, false],
    [24, 1, false],
  ])
  // Whoever attacks the train stands beside it, not in it.
  expect(G.free(base.x0, base.y0) || !G.free(base.x0, base.y0 - 1)).toBe(false)
  expect(plaza.y1).toBeLessThanOrEqual(base.y1)
})

test('four heroes appear on free ground beside the shop', () => {
  const A = arenaOf(['grobrax', 'vaiho', 'fogor', 'dashas'])
  for (const h of A.heroes) {
    const { x, y } = h
    // Collision would move a hero who overlaps something solid. The position was copied before the
    // call, so equal coordinates afterwards mean that he had room where he appeared.
    A.collide(h)
    expect([h.x, h.y, A.nearShop(h)]).toEqual([x, y, true])
  }
})

test('trials are named in the language of the game', () => {
  // Eight trials of a run and four of the build mode are written out by hand; the other 24 follow
  // from the tables of heroes and difficulties. A new hero therefore changes this number.
  expect(TRIALS).toHaveLength(36)
  expect(TRIALS[0].name).toMatch(/^Победа: /)
  setLang('en')
  // The names have to be collected while English is on. The language is set back before the
  // comparison, so a failed expectation can't leave English behind.
  const russian = TRIALS.filter(({ name }) => hasCyrillic(name))
  setLang('ru')
  expect(russian).toEqual([])
})
