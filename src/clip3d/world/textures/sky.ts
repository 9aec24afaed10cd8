// The summer sky of the clip: a gradient full of heaped clouds, made to run around the horizon without a seam.
import type { Context } from '../../../art/canvas.ts'
import { rand } from '../../p3d/math.ts'
import type { SlowPainter } from '../../types.ts'

const CLOUDS = 90
/** Clouds so near to a side edge are seen at the other one too. */
const EDGE = 160

const SHADOW = '#a9d3dc'
const BODY = '#fffaf0'
const GLOW = '#ffe0c6'

export function skyTex(top: string, mid: string, low: string, seed: number): SlowPainter {
  return function* (g, w, h) {
    const air = g.createLinearGradient(0, 0, 0, h)
    air.addColorStop(0, top)
    air.addColorStop(0.55, mid)
    air.addColorStop(1, low)
    g.fillStyle = air
    g.fillRect(0, 0, w, h)

    const random = rand(seed)
    const clouds = Array.from({ length: CLOUDS }, () => scatter(random, w, h))
    // The lower ones rise before those above them.
    clouds.sort((a, b) => a.y - b.y)
    for (const [i, one] of clouds.entries()) {
      cloud(g, one, one.x)
      if (one.x < EDGE) cloud(g, one, one.x + w)
      if (one.x > w - EDGE) cloud(g, one, one.x - w)
      if (i % 15 === 14) yield
    }
    sheen(g, w, h)
  }
}

interface Cloud {
  x: number
  y: number
  scale: number
  alpha: number
  puffs: readonly { x: number; y: number; r: number }[]
}

/** A heap of nine puffs somewhere in the sky, larger toward the horizon. */
function scatter(random: () => number, w: number, h: number): Cloud {
  const y = h * (0.1 + 0.82 * random())
  const scale = (0.18 + 0.32 * random()) * (0.6 + y / h)
  const x = w * random()
  const alpha = 0.82 + 0.18 * random()
  const puffs = Array.from({ length: 9 }, (_, k) => {
    const off = Math.abs(k - 4)
    return { x: 20 * (k - 4) + 14 * (random() - 0.5), y: -7 * (4 - off) + 10 * (random() - 0.5), r: 30 - 3 * off + 12 * random() }
  })
  return { x, y, scale, alpha, puffs }
}

function cloud(g: Context, { y, scale, alpha, puffs }: Cloud, x: number): void {
  const layer = (colour: string, opacity: number, dx: number, dy: number, size: number): void => {
    g.fillStyle = colour
    g.globalAlpha = opacity * alpha
    g.beginPath()
    for (const puff of puffs) {
      g.moveTo(puff.x + dx + puff.r * size, puff.y + dy)
      g.arc(puff.x + dx, puff.y + dy, puff.r * size, 0, Math.PI * 2)
    }
    g.fill()
  }
  g.save()
  g.translate(x, y)
  g.scale(scale, scale * 0.55)
  layer(SHADOW, 0.85, 4, 12, 1)
  layer(BODY, 1, 0, 0, 0.92)
  layer(GLOW, 0.5, -6, -8, 0.5)
  g.restore()
}

/** A slanting breath of light that ends before the edges of the picture. */
function sheen(g: Context, w: number, h: number): void {
  g.save()
  g.translate(w * 0.42, h * 0.42)
  g.rotate(-0.5)
  g.scale(w * 0.4, h * 0.3)
  const light = g.createRadialGradient(0, 0, 0, 0, 0, 1)
  light.addColorStop(0, 'rgba(255,255,255,0.18)')
  light.addColorStop(1, 'rgba(255,255,255,0)')
  g.fillStyle = light
  g.fillRect(-1, -1, 2, 2)
  g.restore()
}
