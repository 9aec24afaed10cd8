import { expect, it } from 'vitest'
import { CHARS } from '../../../core/content/heroes.ts'
import { context2d, mkCanvas } from '../../canvas.ts'
import { Gfx } from '../../gfx.ts'
import '../../../load.ts'
import type { Look } from '../look.ts'
import { bustCanvas } from './bust-canvas.ts'

const pixels = (look: Look, size: number): Uint32Array =>
  new Uint32Array(context2d(bustCanvas(look, size)).getImageData(0, 0, size, size).data.buffer)

it('tells every hero from any other at 48 pixels', () => {
  const faces = Object.entries(CHARS).map(([id, { look }]) => ({ id, look, picture: pixels(look, 48) }))
  const alike = faces.flatMap((one, i) =>
    faces
      .slice(i + 1)
      .filter(
        (other) => other.look !== one.look && other.picture.filter((pixel, at) => pixel !== one.picture[at]).length < 48 * 12,
      )
      .map((other) => `${one.id} and ${other.id}`),
  )
  expect(alike).toEqual([])
})

it('moves the whole bust down by its shift', () => {
  const look: Look = { hair: '#c83030', bangs: 'blunt' }
  const plain = pixels(look, 64)
  const low = pixels({ ...look, bustY: 4 }, 64)
  expect([...low.subarray(4 * 64)]).toEqual([...plain.subarray(0, 60 * 64)])
})

it('paints equal looks once, and nothing for a style that nobody knows', () => {
  const look: Look = { hair: '#123456' }
  expect(bustCanvas({ ...look }, 32)).toBe(bustCanvas(look, 32))
  expect(pixels({ style: 'cage' }, 32).every((pixel) => pixel === 0)).toBe(true)
})

it('spreads new faces over frames until all are there', async () => {
  const g = context2d(mkCanvas(64, 64))
  const looks = Array.from({ length: 60 }, (_, i): Look => ({ hair: `#0000${(16 + i).toString(16)}` }))
  const frame = (): number => looks.filter((look) => Gfx.drawPortraitSoon(g, look, 0, 0, 16)).length
  const first = frame()
  expect(first).toBeGreaterThan(0)
  expect(first).toBeLessThan(60)
  let shown = first
  for (let i = 0; i < 60 && shown < 60; i++) {
    await Promise.resolve()
    const now = frame()
    expect(now).toBeGreaterThan(shown)
    shown = now
  }
  expect(shown).toBe(60)
})
