import { expect, it } from 'vitest'
import { context2d, mkCanvas } from '../canvas.ts'
import { mix, rgb } from '../colours.ts'
import { Gfx } from '../gfx.ts'
import './index.ts'
import { expMark } from './items/parts.ts'
import { ITEM_ART } from './items/table.ts'
import { fine, halo, rays } from './kit.ts'
import { type IconPainter, SIL, sized } from './raster.ts'

const data = (canvas: HTMLCanvasElement): Uint8ClampedArray =>
  context2d(canvas).getImageData(0, 0, canvas.width, canvas.height).data

/** The pixels of a picture that are there, as `x,y` with their colours. */
function seen(canvas: HTMLCanvasElement): Map<string, string> {
  const pixels = data(canvas)
  const found = new Map<string, string>()
  for (let at = 0; at < pixels.length; at += 4) {
    if (pixels[at + 3])
      found.set(`${(at / 4) % canvas.width},${Math.floor(at / 4 / canvas.width)}`, `${pixels.slice(at, at + 3)}`)
  }
  return found
}

const drawn = (draw: (g: CanvasRenderingContext2D) => void, size = 32): Map<string, string> => {
  const canvas = mkCanvas(size, size)
  draw(context2d(canvas))
  return seen(canvas)
}

/** Samples at the edge of a shape may be off by one. */
const isNear = (colour: string, wanted: readonly string[]): boolean =>
  wanted.some((other) => rgb(other).every((value, i) => Math.abs(value - Number(colour.split(',')[i])) <= 4))

it('makes an icon at the size that is asked for', () => {
  for (const [size, made] of [
    [undefined, 32],
    [0, 32],
    [5, 8],
    [20.4, 20],
  ] as const)
    expect(Gfx.itemCanvas('jade', undefined, size).width).toBe(made)
  expect(Gfx.itemCanvas('nothing')).toBe(Gfx.itemCanvas('constructor'))
})

it('shows what is unknown as a shape without colours or glow', () => {
  for (const id of ['exp3', 'rcp_spark']) {
    const shape = drawn((g) => Gfx.itemSilhouette(g, id, 0, 0))
    expect(shape.size, id).toBeGreaterThan(200)
    expect(
      [...shape.values()].filter((colour) => !isNear(colour, [SIL, mix(SIL, '#150e1c', 0.74)])),
      id,
    ).toEqual([])
  }
  const nobody = (draw: typeof Gfx.itemIcon) => drawn((g) => draw.call(Gfx, g, 'nothing', 0, 0))
  expect(nobody(Gfx.itemSilhouette)).toEqual(nobody(Gfx.itemIcon))
})

it('leaves fine details out below 32 pixels', () => {
  const art: IconPainter = (p) => fine(p, () => p.rect('#ffffff', 0, 0, 32, 32))
  expect(seen(sized('test|fine', 31, art)).size).toBe(0)
  expect(seen(sized('test|fine', 32, art)).size).toBe(32 * 32)
})

it('keeps the letters on books legible wherever they stand', () => {
  for (const x of [6, 6.5, 17.6]) {
    const letters = seen(sized(`test|exp${x}`, 32, (p) => expMark(p, x, x, '#ff0000')))
    expect([...letters.values()].filter((colour) => colour === '255,0,0').length).toBe(28)
  }
})

it('lays glows and rays behind the icon, in their dither', () => {
  const places = (key: string, art: IconPainter) =>
    [...seen(sized(`test|${key}`, 32, art)).keys()].map((place) => place.split(',').map(Number))
  const fromMiddle = ([x, y]: readonly number[]) => [x + 0.5 - 16, y + 0.5 - 16]
  const band = places('ring', (p) => halo(p, '#ff0000', 16, 16, 15, { ring: 0.14, step: 3 }))
  expect(band.length).toBeGreaterThan(10)
  expect(band.every(([x, y]) => x % 2 === 0 && y % 2 === 0 && Math.hypot(...fromMiddle([x, y])) >= 12.9)).toBe(true)
  const beams = places('rays', (p) => rays(p, '#ff0000', 16, 16, 4, 14, 4))
  expect(beams.length).toBeGreaterThan(20)
  expect(beams.map(fromMiddle).every(([x, y]) => Math.abs(Math.abs(x) - Math.abs(y)) <= 1)).toBe(true)
})

it('draws markers and signs at any size', () => {
  for (const draw of [
    (g: CanvasRenderingContext2D, size: number) => Gfx.mapIcon(g, 'player', 0, 0, size),
    (g: CanvasRenderingContext2D, size: number) => Gfx.statIcon(g, 'hp', 0, 0, size),
  ])
    expect(drawn((g) => draw(g, 12.6))).toEqual(drawn((g) => draw(g, 13)))
})

it('cuts holes into signs of one colour', () => {
  const sign = drawn((g) => Gfx.statIcon(g, 'res', 0, 0, 16, '#40ff80'), 16)
  expect(sign.has('7,7')).toBe(false)
  expect([...sign.values()].filter((colour) => !isNear(colour, ['#40ff80']))).toEqual([])
  const smooth = context2d(mkCanvas(8, 8))
  Gfx.statIcon(smooth, 'res', 0, 0)
  expect(smooth.imageSmoothingEnabled).toBe(true)
})

it('spreads the icons of a full bag over frames, but gives a picture off the page all of them', async () => {
  const ids = Object.keys(ITEM_ART)
  const canvas = mkCanvas(57, 57)
  const g = context2d(canvas)
  const frame = (): number =>
    ids.filter((id) => {
      g.clearRect(0, 0, 57, 57)
      Gfx.itemIcon(g, id, 0, 0, 57)
      return data(canvas).some((value) => value)
    }).length
  document.body.append(canvas)
  let shown = frame()
  expect(shown).toBeGreaterThan(0)
  expect(shown).toBeLessThan(ids.length)
  for (let i = 0; i < ids.length && shown < ids.length; i++) {
    await Promise.resolve()
    const now = frame()
    expect(now).toBeGreaterThan(shown)
    shown = now
  }
  expect(shown).toBe(ids.length)
  expect(drawn((c) => Gfx.itemIcon(c, 'jade', 0, 0, 58), 58).size).toBeGreaterThan(0)
})
