// The light that falls through the windows of a car onto its floor.
import { type Context, context2d, mkCanvas } from '../../art/canvas.ts'
import { rgb } from '../../art/colours.ts'
import { clamp } from '../../core/math.ts'
import { type Beam, drawPart } from '../layer.ts'
import { glowSprite } from '../lights.ts'
import { LAMP_SPEED, LAMPS } from './road.ts'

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

/** A lamp of the road lights the floor while it passes a window. `road` is the road's pixel at the left end of the map. */
export function drawPassing(
  c: Context,
  beams: readonly Beam[],
  road: number,
  cx: number,
  cy: number,
  t: number,
  vw: number,
): void {
  c.save()
  c.globalCompositeOperation = 'lighter'
  // Where on the map the lamps are seen now.
  const first = ((-(road + LAMP_SPEED * t) % LAMPS) + LAMPS) % LAMPS
  for (let x = first - LAMPS; 2 * x - cx < vw + 200; x += LAMPS) {
    if (2 * x - cx < -200) continue
    const open = beams.reduce((sum, beam) => sum + clamp(1.2 - Math.abs(beam.x + beam.w / 2 - x) / 20, 0, 1), 0)
    if (!open) continue
    c.globalAlpha = 0.34 * Math.min(1, open / 2)
    c.drawImage(glowSprite(64, '#ffbe70'), 2 * x - cx - 110, 2 * beams[0].y - cy - 70, 260, 190)
  }
  c.restore()
}
