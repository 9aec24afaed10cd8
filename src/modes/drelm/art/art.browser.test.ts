/*
 * Checks the art of the score attack in a browser, by properties of the pixels and not by stored
 * pictures. Sprites are held against their sizes and palettes, and the outline against a small
 * mask made by hand. Foes and the stage map are painted on empty canvases and compared with a
 * second painting that differs in one respect. The imports without names are there for what
 * loading them does.
 */
import { expect, test } from 'vitest'
import '../../../art/foes/index.ts'
import '../../../art/icons/index.ts'
import '../../../art/people/index.ts'
import '../../../map/index.ts'
import './index.ts'
import { context2d, memoryCanvas } from '../../../art/canvas.ts'
import type { FoeLike } from '../../../art/foes/table.ts'
import { Gfx } from '../../../art/gfx.ts'
import { EMBLEMS, GIFT, ICONS, WING } from './badge-rows.ts'
import { CAGE, DRELM_PIN } from './cage-rows.ts'
import { outsideMask } from './foe-looks.ts'
import type { RowArt } from './pictures.ts'
import { DRELMMap } from './stage-map.ts'
import { STAGES } from './test-map.ts'

/** The pixels of a painting on an empty canvas. */
function pixels(w: number, h: number, paint: (g: CanvasRenderingContext2D) => void): Uint32Array {
  const g = context2d(memoryCanvas(w, h))
  paint(g)
  // Each pixel becomes one number, and an untouched one is 0, so painted pixels can be counted as
  // truthy values.
  return new Uint32Array(g.getImageData(0, 0, w, h).data.buffer)
}

test('the rows of every sprite have one length and only letters that have a colour', () => {
  const sprites: [art: RowArt, w: number, h: number][] = [
    ...Object.values(ICONS).map((art): [RowArt, number, number] => [art, 16, 16]),
    ...Object.values(EMBLEMS).map((art): [RowArt, number, number] => [art, 14, 14]),
    [WING, 16, 14],
    [GIFT, 16, 12],
    [CAGE, 16, 26],
    [DRELM_PIN, 16, 16],
  ]
  for (const [{ rows, pal }, w, h] of sprites) {
    expect(rows.map((row) => row.length)).toEqual(new Array(h).fill(w))
    // A dot stands for an empty pixel; any other letter needs a colour in the palette.
    expect([...rows.join('')].filter((letter) => letter !== '.' && !pal[letter])).toEqual([])
  }
})

test('an outline lies beside the figure, which is what is opaque enough', () => {
  // In a grid four wide, the values 41, 40 and 255 lie at (1, 1), (2, 1) and (1, 2). 41 is still
  // figure and 40 is not, so the pixel with 40 is itself part of the outline. Diagonal neighbours
  // stay empty.
  const alpha = [0, 0, 0, 0, 0, 41, 40, 0, 0, 255, 0, 0, 0, 0, 0, 0]
  const mask = outsideMask(new Uint8ClampedArray(alpha.flatMap((a) => [9, 9, 9, a])), 4)
  expect([...mask]).toEqual([0, 1, 0, 0, 1, 0, 1, 0, 1, 0, 1, 0, 0, 1, 0, 0])
})

test('a marked foe rises from its feet and never glows; any other is drawn as always', () => {
  // Its glow is wider than the figure.
  const spawn: FoeLike = { id: 'blyhynir' }
  // Counts the painted pixels in each of the 160 rows, which shows both the height reached and the
  // width.
  const rows = (foe: FoeLike): number[] => {
    const seen = pixels(160, 160, (g) => Gfx.drawEnemy(g, foe, 80, 130, 100))
    return Array.from({ length: 160 }, (_, y) => seen.subarray(160 * y, 160 * (y + 1)).filter(Boolean).length)
  }
  const plain = rows(spawn)
  for (const mark of [{ drelmGhost: true }, { drelmRim: true }]) {
    const whole = rows({ ...spawn, ...mark })
    const half = rows({ ...spawn, ...mark, drelmIn: 0.5 })
    expect(Math.max(...whole)).toBeLessThan(Math.max(...plain))
    // Half risen, the foe lacks everything above row 78, while the rows below match the whole
    // figure. It is thus uncovered in place and neither squeezed nor moved.
    expect(half).toEqual(whole.map((count, y) => (y < 78 ? 0 : count)))
    const unseen = rows({ ...spawn, ...mark, drelmIn: 0 })
    expect(unseen.slice(0, 128)).toEqual(new Array(128).fill(0))
  }
  // Without one of the two marks, drelmIn changes nothing.
  expect(rows({ ...spawn, drelmIn: 0.5 })).toEqual(plain)
})

test('the terrace is painted once for each size and camera', () => {
  // toBe compares the canvas objects themselves, so an equal picture painted anew would fail.
  const low = Gfx.bgCanvas('drelm', 640, 480)
  const high = Gfx.bgCanvas('drelm', 640, 480, true)
  expect(Gfx.bgCanvas('drelm', 640, 480)).toBe(low)
  expect(high).not.toBe(low)
  expect(Gfx.bgCanvas('grx_night', 640, 480)).not.toBe(low)
  expect([high.width, Gfx.bgCanvas('drelm', 120, 90).width]).toEqual([640, 120])
})

test('in both layouts every bird sits where its plate is', () => {
  for (const w of [640, 854]) {
    // With no stage free the two paintings differ only by what the stages add, so a changed pixel
    // at a place shows that something was drawn there.
    const draw = (stages: typeof STAGES.stages) =>
      pixels(w, 480, (g) => DRELMMap.draw(g, w, 480, { sel: 0, stages: stages.map((stage) => ({ ...stage, free: false })) }, 0))
    const [empty, full] = [draw([]), draw(STAGES.stages)]
    const moved = STAGES.stages.map((_, i) => {
      const [x, y] = DRELMMap.placeOf(i)
      // placeOf answers in the layout 640 wide; the wider one is centred, which adds 107 columns
      // at 854.
      const at = w * y + x + (w - 640) / 2
      return full[at] !== empty[at]
    })
    expect(moved).toEqual([true, true, true, true])
  }
  expect(DRELMMap.cost()).toBe(132)
})
