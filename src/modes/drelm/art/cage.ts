// The covered cage whose storyteller nobody sees: in portraits, on the field, and as the small bird that marks it on maps.
import { type Context, context2d, crisp, mkCanvas } from '../../../art/canvas.ts'
import { Gfx, GfxKit } from '../../../art/gfx.ts'
import { pen, type TilePen } from '../../../art/tile-pen.ts'
import { wrap } from '../../../core/extend.ts'
import { CAGE, DRELM_PIN } from './cage-rows.ts'
import { blit, kept, sprite } from './pictures.ts'

function paintBust(P: TilePen): void {
  P.ell(32, 34, 28, 30, 'rgba(150, 120, 230, 0.16)')
  // The ring that it hangs by.
  P.ring(32, 5, 4, 4, '#8a6a28')
  P.ring(32, 4, 4, 4, '#d8b050')
  P(31, 8, 3, 4, '#d8b050')
  P(33, 8, 1, 4, '#8a6a28')
  // The roof.
  P.tri([32, 11, 55, 20, 9, 20], '#1c2a40')
  P.tri([32, 11, 32, 20, 12, 19], '#2a3c58')
  // The cloth.
  P(10, 19, 22, 37, '#2a4a66')
  P(32, 19, 22, 37, '#1e3650')
  P.tri([32, 19, 36, 30, 28, 30], '#0e1a2c')
  for (let y = 22; y < 46; y += 5) {
    for (let x = 13; x < 52; x += 7) if (x < 28 || x > 35) P(x, y, 3, 1, x < 32 ? '#3a6a80' : '#2c526c')
  }
  P(10, 46, 22, 9, '#1a3048')
  P(32, 46, 22, 9, '#14263c')
  for (const [x, y, dx, dy] of [
    [10, 19, 6, 6],
    [54, 19, -6, 6],
    [10, 55, 6, -6],
    [54, 55, -6, -6],
  ]) {
    P.tri([x, y, x + dx, y, x, y + dy], '#ffe08a')
  }
  // The light behind the cloth.
  P.ell(32, 36, 11, 14, 'rgba(170, 140, 255, 0.28)')
  P(30, 22, 4, 32, 'rgba(200, 170, 255, 0.55)')
  P(31, 24, 2, 28, '#f4eeff')
  // Feet, and what was shed.
  for (const x of [14, 46]) {
    P(x, 55, 5, 6, '#5a3a24')
    P(x, 55, 5, 1, '#8a6040')
  }
  for (const x of [4, 52]) {
    P(x, 61, 8, 1, '#a8d8ff')
    P(x + 1, 60, 6, 1, '#f0f8ff')
  }
}

/** The cage as a bust of 64 × 64 pixels. */
export const cageBust = (): HTMLCanvasElement =>
  kept('cagebust', () => {
    const canvas = mkCanvas(64, 64)
    paintBust(pen(context2d(canvas)))
    return canvas
  })

/** The part of a number behind the comma, also for one below zero. */
const part = (v: number): number => v - Math.floor(v)

/** The cage on the tile whose corner is at (x, y). */
function drawCage(c: Context, x: number, y: number, phase: number, t: number): void {
  const { round, sin } = Math
  const bar = (colour: string, bx: number, by: number, w: number, h: number): void => {
    c.fillStyle = colour
    c.fillRect(bx, by, w, h)
  }
  const pulse = 0.5 + 0.5 * sin(2.4 * t + phase)
  const top = y - 34
  const light = c.createRadialGradient(x + 16, top + 30, 2, x + 16, top + 30, 34)
  light.addColorStop(0, `rgba(190, 160, 255, ${0.28 + 0.16 * pulse})`)
  light.addColorStop(1, 'rgba(190, 160, 255, 0)')
  c.fillStyle = light
  c.fillRect(x - 18, top - 4, 68, 68)
  blit(c, sprite('drelmcage', CAGE), x, top, 2)
  bar(`rgba(200, 170, 255, ${0.45 + 0.3 * pulse})`, x + 13, top + 20, 6, 24)
  bar('#f4eeff', x + 15, top + 18, 2, 28)
  for (let i = 0; i < 2; i++) {
    const life = part(0.5 * t + 0.5 * i + phase)
    const fx = x + 8 + 16 * i + round(4 * sin(9 * life + i))
    const fy = top + 36 + round(24 * life)
    c.save()
    c.globalAlpha *= 1 - life
    bar('#f0f8ff', fx, fy, 5, 1)
    bar('#a8d8ff', fx + 1, fy + 1, 4, 1)
    c.restore()
  }
  Gfx.mapIcon(c, 'drelm', x + 8, top - 18 + round(2 * sin(2.2 * t + phase)), 16)
}

wrap(
  GfxKit,
  'drawPortrait',
  (previous) =>
    function (g, look, x, y, size) {
      if (look?.style !== 'cage') return previous.call(this, g, look, x, y, size)
      crisp(g, () => g.drawImage(cageBust(), Math.round(x), Math.round(y), Math.round(size), Math.round(size)))
    },
)

wrap(
  GfxKit,
  'drawBust',
  (previous) =>
    function (g, look, x, y, scale) {
      if (look?.style === 'cage') blit(g, cageBust(), x, y, scale ?? 2)
      else previous.call(this, g, look, x, y, scale)
    },
)

wrap(
  GfxKit,
  'drawObject',
  (previous) =>
    function (c, kind, x, y, state, t) {
      if (kind === 'drelmcage') drawCage(c, x, y, state.phase ?? 0, t)
      else previous.call(this, c, kind, x, y, state, t)
    },
)

wrap(
  GfxKit,
  'mapIcon',
  (previous) =>
    function (c, id, x, y, size) {
      if (id === 'drelm') blit(c, sprite('drelmpin', DRELM_PIN), x, y, (size || 16) / 16)
      else previous.call(this, c, id, x, y, size)
    },
)
