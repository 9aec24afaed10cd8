// The light in which a hero stands: a glow of the element, a dial with the sign of the Path, rising sparks, a mirroring floor.
import { type Context, context2d, mkCanvas } from '../../../art/canvas.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import { isPainted } from '../../../art/people/memo.ts'
import { FEET, FIGURE_SCALE } from '../../../art/stage.ts'
import { canvasCache } from '../../../core/cache.ts'
import type { CharDef } from '../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import { hash } from '../../../core/math.ts'

const TURN = Math.PI * 2
const GLOW = 170
const DIAL = { y: 232, r: 122, sign: 180, ticks: 48 } as const
const SPARKS = 18
/** A figure's first painting takes at least this long: one to a frame. */
const FIGURE_MS = 10
const MIRROR = { h: 44, alpha: 0.3 } as const

const glows = canvasCache(1)
const signsSeen = new Set<string>()
const mirrors = new WeakMap<HTMLCanvasElement, HTMLCanvasElement>()

function paintGlow(col: string): HTMLCanvasElement {
  const canvas = mkCanvas(2 * GLOW, 2 * GLOW)
  const g = context2d(canvas)
  const light = g.createRadialGradient(GLOW, GLOW, 0, GLOW, GLOW, GLOW)
  light.addColorStop(0, `${col}66`)
  light.addColorStop(0.45, `${col}2c`)
  light.addColorStop(0.8, `${col}08`)
  light.addColorStop(1, `${col}00`)
  g.fillStyle = light
  g.fillRect(0, 0, 2 * GLOW, 2 * GLOW)
  return canvas
}

/** A soft light of `w` by `h` around (x, y). */
export function drawGlow(c: Context, col: string, x: number, y: number, w = 2 * GLOW, h = w): void {
  c.drawImage(
    glows.get(col, () => paintGlow(col)),
    x - w / 2,
    y - h / 2,
    w,
    h,
  )
}

function drawDial(c: Context, kit: CharDef, x: number, time: number): void {
  const { y, r, sign, ticks } = DIAL
  const { col } = ELEMENTS[kit.elem]
  c.save()
  c.translate(x, y)
  c.globalAlpha = 0.14
  const drawSign = (): void => {
    Gfx.pathIcon(c, kit.path, -sign / 2, -sign / 2 - 10, sign, col)
    signsSeen.add(kit.path + col)
  }
  if (signsSeen.has(kit.path + col)) drawSign()
  else paintSoon(drawSign)

  c.strokeStyle = col
  c.lineWidth = 1
  c.globalAlpha = 0.4
  c.beginPath()
  c.arc(0, 0, r, 0, TURN)
  c.stroke()
  c.beginPath()
  for (let i = 0; i < ticks; i++) {
    const angle = (i / ticks) * TURN + time * 0.03
    const inner = r - (i % 4 ? 4 : 10)
    c.moveTo(Math.cos(angle) * inner, Math.sin(angle) * inner)
    c.lineTo(Math.cos(angle) * r, Math.sin(angle) * r)
  }
  c.stroke()

  // As many brass arcs as the hero has stars.
  c.strokeStyle = '#f2dc9a'
  c.globalAlpha = 0.5
  c.lineWidth = 1.5
  for (let i = 0; i < kit.rarity; i++) {
    const from = (i / kit.rarity) * TURN - time * 0.05
    c.beginPath()
    c.arc(0, 0, r + 7, from, from + (0.62 * TURN) / kit.rarity)
    c.stroke()
  }
  c.restore()
}

function drawSparks(c: Context, col: string, x: number, time: number): void {
  c.fillStyle = col
  for (let i = 0; i < SPARKS; i++) {
    const life = (time * (0.05 + 0.06 * hash(i, 1, 21)) + hash(i, 2, 21)) % 1
    const across = (hash(i, 3, 21) - 0.5) * 230 + Math.sin(time * 0.7 + i) * 6
    const size = i % 3 ? 2 : 3
    c.globalAlpha = 0.8 * Math.sin(life * Math.PI)
    c.fillRect(x + across, FEET.y - life * 340, size, size)
  }
  c.globalAlpha = 1
}

/** What lies behind the hero; a section that has a drawing of its own there goes without the dial. */
export function drawHalo(c: Context, kit: CharDef, x: number, time: number, dial: boolean): void {
  const { col } = ELEMENTS[kit.elem]
  drawGlow(c, col, x, DIAL.y + 16)
  if (dial) drawDial(c, kit, x, time)
  drawSparks(c, col, x, time)
}

/** The figure's legs upside down, fading with the distance from its feet. */
function mirrorOf(look: Look): HTMLCanvasElement {
  const figure = Gfx.figureCanvas(look, FIGURE_SCALE)
  const known = mirrors.get(figure)
  if (known) return known
  const canvas = mkCanvas(figure.width, MIRROR.h)
  const g = context2d(canvas)
  g.save()
  g.scale(1, -1)
  Gfx.drawFigure(g, look, figure.width / 2, 0, FIGURE_SCALE)
  g.restore()
  const fade = g.createLinearGradient(0, 0, 0, MIRROR.h)
  fade.addColorStop(0, `rgba(0, 0, 0, ${MIRROR.alpha})`)
  fade.addColorStop(1, 'rgba(0, 0, 0, 0)')
  g.globalCompositeOperation = 'destination-in'
  g.fillStyle = fade
  g.fillRect(0, 0, figure.width, MIRROR.h)
  mirrors.set(figure, canvas)
  return canvas
}

/** The figure with its shadow and its reflection. One that is seen for the first time may come a frame or two later. */
export function drawStanding(c: Context, look: Look, x: number, y: number, alpha = 1): void {
  const mirror = isPainted(look, `f${FIGURE_SCALE}`) ? mirrorOf(look) : paintSoon(() => mirrorOf(look), FIGURE_MS)
  if (!mirror) return
  c.save()
  c.globalAlpha = alpha
  c.drawImage(mirror, Math.round(x - mirror.width / 2), y)
  c.fillStyle = 'rgba(8, 8, 34, 0.4)'
  c.beginPath()
  c.ellipse(x, y - 1, 38, 7, 0, 0, TURN)
  c.fill()
  Gfx.drawFigure(c, look, x, y, FIGURE_SCALE)
  c.restore()
}
