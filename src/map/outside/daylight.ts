// The light that falls through the windows of a car onto its floor.
import { type Context, context2d, mkCanvas } from '../../art/canvas.ts'
import { rgb } from '../../art/colours.ts'
import { clamp } from '../../core/math.ts'
import { type Beam, drawPart } from '../layer.ts'

/** How far it reaches into the room, in layer pixels. */
const REACH = 44

/** The last colour in which the windows of a car were lit, and what that looks like. */
const pictures = new WeakMap<readonly Beam[], { colour: string; cv: HTMLCanvasElement }>()

/** Slanting to the right, and no farther than the wall there. */
function picture(beams: readonly Beam[], colour: string): HTMLCanvasElement {
  const known = pictures.get(beams)
  if (known?.colour === colour) return known.cv
  const cv = mkCanvas(Math.max(...beams.map(({ end }) => end)), Math.max(...beams.map(({ y }) => y)) + REACH)
  const g = context2d(cv)
  const channels = rgb(colour).join(', ')
  for (const { x, y, w, end } of beams) {
    for (let row = 0; row < REACH; row++) {
      const left = x + (row >> 1)
      g.fillStyle = `rgba(${channels}, ${(1 - row / REACH) ** 1.4})`
      g.fillRect(left, y + row, clamp(end - left, 0, w), 1)
    }
  }
  pictures.set(beams, { colour, cv })
  return cv
}

/** What comes in from outside, of this colour and strength. */
export function drawDaylight(
  c: Context,
  beams: readonly Beam[],
  colour: string,
  a: number,
  cx: number,
  cy: number,
  vw: number,
  vh: number,
): void {
  c.save()
  c.globalCompositeOperation = 'lighter'
  c.globalAlpha = a
  drawPart(c, { cv: picture(beams, colour) }, cx, cy, vw, vh)
  c.restore()
}
