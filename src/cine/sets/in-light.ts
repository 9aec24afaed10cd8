// People in the light of their place: a bright edge towards its lamp, and its shadow's colour on the far side.
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import { mix, rgb } from '../../art/colours.ts'
import { OPAQUE } from '../../art/pixels.ts'
import type { LampSide } from '../../art/prop-pixels.ts'
import { canvasCache } from '../../core/cache.ts'
import type { PlaceLight } from './finish.ts'

/** A pixel that is less than this is nothing. */
const FAINTEST = 0x1000000
/** How a pixel takes the light: bits that add up. */
const BRIGHT = 1
const SHADED = 2
const DARK = 4

type Tones = Pick<PlaceLight, 'colour' | 'shadow' | 'depth'>

/** The side of a lamp that is `dx` to the right and `dy` further down. */
export const lampSide = (dx: number, dy: number): LampSide => (Math.abs(dx) < -0.3 * dy ? 0 : dx < 0 ? -1 : 1)

const copies = canvasCache(10)
const numbers = new WeakMap<HTMLCanvasElement, number>()
let count = 0

function numberOf(canvas: HTMLCanvasElement): number {
  const known = numbers.get(canvas)
  if (known) return known
  numbers.set(canvas, ++count)
  return count
}

/** What is left of each channel under a colour that `deep` of the light has. */
const dimmed = (colour: string, deep: number): readonly number[] => rgb(mix('#ffffff', colour, deep)).map((value) => value / 255)

/** A figure is half as wide as it is high, and as tall as a head's picture is wide. */
const unitOf = ({ width, height }: HTMLCanvasElement): number => Math.max(width, height / 1.5) / 64

function relit(
  canvas: HTMLCanvasElement,
  { colour, shadow, depth }: Tones,
  side: LampSide,
  edge: number,
  unit: number,
): HTMLCanvasElement {
  const { width, height } = canvas
  const image = context2d(canvas).getImageData(0, 0, width, height)
  const { data } = image
  const pixels = new Uint32Array(data.buffer)
  const all = dimmed(mix(colour, shadow, 0.5), 0.16 * depth)
  // Straight from the side, so that it keeps out of the face.
  const wide = side * Math.max(1, Math.round(2.4 * unit))
  const narrow = side * Math.max(1, Math.round(1.2 * unit))
  const [far, farther] = [dimmed(shadow, 0.35 * depth), dimmed(shadow, 0.55 * depth)]
  const lamp = rgb(colour)
  // Neighbours mostly share their colour and their light.
  let lastPixel = 0
  let lastLight = 0
  let lastTone = 0
  for (let at = 0, x = 0, above = -edge * width; at < pixels.length; at++, x++) {
    if (x === width) {
      x = 0
      above += width
    }
    const pixel = pixels[at]!
    if (pixel < FAINTEST) continue
    let light = 0
    // What is thin has no room for edges.
    if (pixel >= OPAQUE) {
      const near = x + side * edge
      const beyond = near + 2 * side * edge
      // A slope that turns away from the lamp would catch light on each of its steps.
      const hidden =
        above >= 0 &&
        ((near >= 0 && near < width && pixels[above + near]! >= FAINTEST) ||
          (beyond >= 0 && beyond < width && pixels[above + beyond]! >= FAINTEST))
      if (!hidden) light = BRIGHT
      if (side && (x < wide || x - wide >= width || pixels[at - wide]! < FAINTEST)) light |= SHADED
      if (side && (x < narrow || x - narrow >= width || pixels[at - narrow]! < FAINTEST)) light |= DARK
    }
    if (pixel !== lastPixel || light !== lastLight) {
      for (let i = 0; i < 3; i++) {
        let value = data[4 * at + i]! * all[i]!
        if (light & SHADED) value *= far[i]!
        if (light & DARK) value *= farther[i]!
        data[4 * at + i] = light & BRIGHT ? 0.15 * value + 0.85 * lamp[i]! : value
      }
      lastPixel = pixel
      lastLight = light
      lastTone = pixels[at]!
    }
    pixels[at] = lastTone
  }
  const copy = memoryCanvas(width, height)
  context2d(copy).putImageData(image, 0, 0)
  return copy
}

/**
 * A copy of somebody's picture in the place's light, whose edge is `edge` pixels wide. `now` takes one that is lit from another side
 * rather than paint it: who turns over in the air has the lamp on each side for a moment. `unit` is the 64th part of a head's picture.
 */
export function inLight(
  canvas: HTMLCanvasElement,
  light: Tones,
  side: LampSide,
  edge: number,
  now = false,
  unit = unitOf(canvas),
): HTMLCanvasElement {
  if (!canvas.width || !canvas.height) return canvas
  const key = `${numberOf(canvas)}|${light.colour}|${light.shadow}|${edge}|`
  const sides = now ? [side, 0, -1, 1] : []
  const seen = sides.find((one) => copies.peek(key + one)) ?? side
  return copies.get(key + seen, () => relit(canvas, light, side, edge, unit))
}
