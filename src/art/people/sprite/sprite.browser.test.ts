/*
 * These tests paint real sprites through Gfx.spriteCanvas and check the resulting pixels, so they
 * need a browser canvas. Most go through cells(), which reads one pixel for each sprite cell and
 * so compares pictures on the sprite's own grid. The tint test reads raw bytes instead, because it
 * has to look at the colour channels and the alpha separately.
 */
import { expect, it } from 'vitest'
import { CHARS } from '../../../core/content/heroes.ts'
import type { Dir } from '../../../world/map-def.ts'
import { context2d } from '../../canvas.ts'
import { Gfx } from '../../gfx.ts'
import '../index.ts'
import type { Look } from '../look.ts'

const DIRS: readonly Dir[] = ['down', 'left', 'up', 'right']

/** The cells of a sprite from its top left one; each is two pixels wide and high. */
function cells(look: Look, dir: Dir = 'down', frame = 0): { w: number; h: number; at: (x: number, y: number) => number } {
  const { canvas } = context2d(Gfx.spriteCanvas(look, dir, frame))
  // Viewing the bytes as 32-bit numbers packs a pixel into one value. On a little-endian machine
  // the order is alpha, blue, green, red.
  const pixels = new Uint32Array(context2d(canvas).getImageData(0, 0, canvas.width, canvas.height).data.buffer)
  // Reads the top left pixel of a cell: both coordinates are doubled, and each row of pixels is
  // canvas.width entries long.
  return { w: canvas.width / 2, h: canvas.height / 2, at: (x, y) => pixels[2 * y * canvas.width + 2 * x]! }
}

it('tells every hero from any other at walking size', () => {
  const people = Object.entries(CHARS).map(([id, { look }]) => ({ id, look, picture: cells(look) }))
  const differences = (one: ReturnType<typeof cells>, other: ReturnType<typeof cells>): number => {
    let count = 0
    for (let y = 0; y < one.h; y++) for (let x = 0; x < one.w; x++) if (one.at(x, y) !== other.at(x, y)) count++
    return count
  }
  // Slicing from i + 1 compares each pair once. Heroes that share the same look object are left
  // out, as their pictures are bound to match. Collecting names makes a failure say which pair is
  // too similar.
  const alike = people.flatMap((one, i) =>
    people
      .slice(i + 1)
      .filter((other) => other.look !== one.look && differences(one.picture, other.picture) < 60)
      .map((other) => `${one.id} and ${other.id}`),
  )
  expect(alike).toEqual([])
})

it('lifts one foot, then the other', () => {
  const look: Look = { body: 'm', low: 'pants', lower: '#336699', shoes: '#aa2211' }
  // This is the shoe colour #aa2211 as a packed pixel: ff for alpha, then 11, 22 and aa in reverse
  // order.
  const shoe = 0xff1122aa
  const feet = (frame: number): string => {
    const { w, h, at } = cells(look, 'down', frame)
    // The soles stand two rows above the shadow's last row.
    const rows = Array.from({ length: h }, (_, y) =>
      Array.from({ length: w }, (_, x) => (at(x, y) === shoe ? '#' : ' ')).join(''),
    )
    // Rows without a shoe are dropped, but the spaces within a row stay, so the comparisons below
    // also check the columns.
    return rows.filter((row) => row.trim()).join('\n')
  }
  expect(feet(0).trim()).toBe('### ###')
  expect(feet(2)).toBe(feet(0))
  expect(
    feet(1)
      .split('\n')
      .map((row) => row.trim()),
  ).toEqual(['###', '###'])
  // In a step the lifted foot is in the upper row and the standing one in the lower. Reversing the
  // rows of frame 1 must give frame 3, where the feet swap roles.
  expect(feet(1).split('\n').reverse()).toEqual(feet(3).split('\n'))
})

it('shows one-sided things from the side that wears them', () => {
  const patch = (dir: Dir): boolean => {
    const { w, h, at } = cells({ acc: ['eyepatch:#00ff00'] }, dir)
    return Array.from({ length: w * h }, (_, i) => at(i % w, Math.floor(i / w))).includes(0xff00ff00)
  }
  // The result follows the order of DIRS. The patch may show from the front and the left only.
  expect(DIRS.filter(patch)).toEqual(['down', 'left'])
})

it('turns a person into a silhouette and leaves the plain picture as it is', () => {
  const look: Look = { hair: '#c83030' }
  // The area is larger than the canvas; pixels outside it read as transparent in both pictures, so
  // they compare equal.
  const plain = [...new Uint8Array(context2d(Gfx.spriteCanvas(look, 'down', 0)).getImageData(0, 0, 40, 60).data)]
  const g = context2d(Gfx.spriteCanvas(look, 'down', 0, { tint: '#00ff00' }))
  const { data } = g.getImageData(0, 0, 40, 60)
  for (let i = 0; i < data.length; i += 4) {
    expect(data[i + 3]).toBe(plain[i + 3])
    // Colours are checked only where the pixel is opaque, since partly transparent ones, as a
    // shadow may have, can be rounded.
    if (data[i + 3] === 255) expect([data[i], data[i + 1], data[i + 2]]).toEqual([0, 255, 0])
  }
})

it('paints nobody for a style that it does not know', () => {
  const { w, h, at } = cells({ style: 'cage' })
  // A packed value of 0 means a fully transparent cell, so not even a shadow may be painted.
  expect(Array.from({ length: w * h }, (_, i) => at(i % w, Math.floor(i / w))).every((colour) => colour === 0)).toBe(true)
})
