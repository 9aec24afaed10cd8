// The title without its menu: the scene, dark places in it, and the game's name.
import { HGT, SERIF, W } from '../../art/stage.ts'
import { BRAND } from '../../core/brand.ts'
import { draw as drawScene } from './scene.ts'

const NAME_Y = BRAND.standalone ? 44 : 34
const DARK = '2, 3, 14'

/** Dark places for the logo, the menu, the caption and the small print, which stands on the bright side of the planet. */
function darken(c: CanvasRenderingContext2D, left: number): void {
  const right = W - left
  const stops = (fill: CanvasGradient, from: number, to: number): CanvasGradient => {
    fill.addColorStop(0, `rgba(${DARK}, ${from})`)
    fill.addColorStop(1, `rgba(${DARK}, ${to})`)
    return fill
  }
  c.fillStyle = stops(c.createRadialGradient(left + 130, 80, 20, left + 130, 80, 180), 0.55, 0)
  c.fillRect(left, 0, 320, 260)
  c.fillStyle = stops(c.createLinearGradient(right - 180, 0, right, 0), 0, 0.55)
  c.fillRect(right - 180, 0, 180, HGT)
  const patch = (x: number, y: number, flat: number, radius: number, alpha: number): void => {
    c.save()
    c.translate(x, y)
    c.scale(1, flat)
    c.fillStyle = stops(c.createRadialGradient(0, 0, 10, 0, 0, radius), alpha, 0)
    c.fillRect(-radius, -radius, 2 * radius, 2 * radius)
    c.restore()
  }
  patch(280, 396, 0.42, 210, 0.62)
  patch(left + 60, 470, 0.2, 130, 0.8)
}

/** Draws at time `t` (seconds) on a stage that begins at `left`. */
export function drawTitlePicture(c: CanvasRenderingContext2D, t: number, left: number): void {
  drawScene(c, W - 2 * left, HGT, t, left)
  darken(c, left)
  c.font = `bold 40px ${SERIF}`
  c.textAlign = 'left'
  c.textBaseline = 'top'
  c.fillStyle = 'rgba(0, 0, 0, 0.85)'
  c.fillText('ZELKOR', left + 37, NAME_Y + 1)
  c.fillStyle = '#e8d098'
  c.fillText('ZELKOR', left + 36, NAME_Y)
}
