// What stands for a foe whose picture is missing: a body in the foe's two colours.
import { Gfx } from '../../art/gfx.ts'
import type { EnemyDef } from '../../core/content/foes.ts'

type Context = CanvasRenderingContext2D

/** With its feet at (x, y). */
export function drawStandIn(c: Context, { col }: EnemyDef, x: number, y: number, size: number, alpha = 1, flash = 0): void {
  const [dark, light] = [col[0] || '#3a2a4a', col[1] || '#8a6ab8']
  const blob = (colour: string, cy: number, rx: number, ry: number, cx = 0) => {
    c.beginPath()
    c.ellipse(x + cx * size, y - cy * size, rx * size, ry * size, 0, 0, Math.PI * 2)
    c.fillStyle = colour
    c.fill()
  }
  c.save()
  c.globalAlpha = alpha
  blob('#100a18', 0.34, 0.29, 0.35)
  blob(dark, 0.34, 0.27, 0.33)
  blob(light, 0.4, 0.2, 0.22, -0.04)
  blob('#100a18', 0.72, 0.18, 0.17)
  blob(dark, 0.72, 0.16, 0.15)
  blob('#fff4c8', 0.73, 0.03, 0.03, -0.09)
  blob('#fff4c8', 0.73, 0.03, 0.03, 0.03)
  if (flash) {
    c.globalAlpha = flash
    blob('#ffffff', 0.34, 0.27, 0.33)
    blob('#ffffff', 0.72, 0.16, 0.15)
  }
  c.restore()
}

/** A foe's square icon without a border. */
export function foeIcon(c: Context, foe: EnemyDef, x: number, y: number, size: number): void {
  if (Gfx.foeIcon) {
    Gfx.foeIcon(c, foe, x, y, size, { border: false })
    return
  }
  c.save()
  c.beginPath()
  c.rect(x, y, size, size)
  c.clip()
  drawStandIn(c, foe, x + size * 0.55, y + size * 1.55, size * 1.6)
  c.restore()
}
