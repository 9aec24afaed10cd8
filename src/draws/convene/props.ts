// What the heroes' scenes hold and stand before: lilies, knives, the net of a dome, ink drawings, figures with a lit edge.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { bustCanvas } from '../../art/people/bust/bust-canvas.ts'
import type { Look } from '../../art/people/look.ts'
import type { BustOptions, CineStage } from '../../cine/stage.ts'
import { lasting } from '../../core/cache.ts'
import * as Kit from './kit.ts'

const { cl, glow, hx, placed, poly, rgba } = Kit
const { cos, PI, sin, sqrt } = Math
const TURN = 2 * PI

/** A lily whose reach is 1: six curled petals, the light along them, and the long stamens with their tips. */
function lilyPaths(): Record<'petals' | 'lights' | 'stamens' | 'tips', Path2D> {
  const paths = { petals: new Path2D(), lights: new Path2D(), stamens: new Path2D(), tips: new Path2D() }
  for (let i = 0; i < 6; i++) {
    const turned = (d: string): Path2D => new Path2D(d)
    const turn = new DOMMatrix().rotate((180 / PI) * ((i * PI) / 3 + 0.4 * hx(i, 3, 71)))
    paths.petals.addPath(turned('M0 0Q.3-.16 .62-.1C.86-.06 .86.2 .66.17Q.72.06 .56.03Q.3.04 0 0'), turn)
    paths.lights.addPath(turned('M.08-.03Q.32-.13 .6-.08'), turn)
    for (const s of [-1, 1]) {
      paths.stamens.addPath(turned(`M0 0C.45 ${-0.3 * s - 0.05} .9 ${-0.42 * s} 1.08 ${-0.18 * s}`), turn)
      const tip = new Path2D()
      tip.ellipse(1.08, -0.18 * s, 0.03, 0.03, 0, 0, TURN)
      paths.tips.addPath(tip, turn)
    }
  }
  return paths
}

let lilyShape: ReturnType<typeof lilyPaths> | undefined

/** A red spider lily. */
export function lily(g: Context, x: number, y: number, r: number, rot: number, col: string, hi: string, a = 1): void {
  if (r <= 1 || a <= 0) return
  lilyShape ??= lilyPaths()
  const { petals, lights, stamens, tips } = lilyShape
  placed(g, x, y, rot, r, () => {
    g.globalAlpha *= cl(a)
    g.lineCap = 'round'
    g.strokeStyle = col
    g.lineWidth = Math.max(1 / r, 0.012)
    g.stroke(stamens)
    g.fillStyle = col
    g.fill(petals)
    g.strokeStyle = hi
    g.lineWidth = Math.max(1 / r, 0.02)
    g.stroke(lights)
    g.fillStyle = hi
    g.fill(tips)
    glow(g, 0, 0, 0.25, hi, 0.5)
  })
}

/** Petals that fall over the whole stage, or rise at a negative `speed`. */
export function petals(S: CineStage, n: number, speed: number, col = '#e0283c', a = 0.9): void {
  const { g, T } = S
  Kit.drifting(S, n, speed, (x, y, i, life) => {
    const ink = rgba(i % 3 ? col : '#ff8a96', a * sin(PI * life))
    Kit.ell(g, ink, x, y, 2 + 2 * hx(i, 4, 83), 1.4, 2 * T + i)
  })
}

/** A throwing knife, which points up before it is turned. */
export function knife(g: Context, x: number, y: number, len: number, rot: number, a = 1): void {
  placed(g, x, y, rot, len, () => {
    g.globalAlpha *= a
    poly(g, '#16121a', [0, -0.5, 0.08, 0.2, 0, 0.2, -0.08, 0.2])
    poly(g, '#2e242a', [-0.05, 0.2, 0.05, 0.2, 0.05, 0.5, -0.05, 0.5])
    poly(g, '#ff6a5a', [0, -0.5, 0.03, 0.2, 0, 0.2])
  })
}

/** The dome's middle, how far it reaches, and the side of a cell. */
const DOME = { x: 160, y: 130, r: 230, cell: 14 }

/** The net of hexagons, swollen in its middle like a dome that is seen from a little above. */
function hexNet(): Path2D {
  const { r: reach, cell } = DOME
  const net = new Path2D()
  const n = Math.ceil(reach / cell) + 1
  const bent = (px: number, py: number): readonly [number, number] | undefined => {
    const d = Math.hypot(px, py) / reach
    const f = d ? sin((d * PI) / 2) / d : PI / 2
    return d < 1 ? [px * f, 0.86 * py * f] : undefined
  }
  for (let q = -n; q <= n; q++) {
    for (let r = -n; r <= n; r++) {
      const [cx, cy] = [cell * sqrt(3) * (q + r / 2), 1.5 * cell * r]
      if (Math.hypot(cx, cy) > reach) continue
      let drawing = false
      // Three sides of each; its neighbours bring the rest.
      for (let k = 0; k <= 3; k++) {
        const angle = PI / 6 + (k * PI) / 3
        const at = bent(cx + cell * cos(angle), cy + cell * sin(angle))
        if (at && drawing) net.lineTo(...at)
        else if (at) net.moveTo(...at)
        drawing = at !== undefined
      }
    }
  }
  return net
}

/** A dome of hexagons over the whole stage. It closes from its rim inward as `reveal` runs from 0 to 1. */
export function hexDome(g: Context, a: number, reveal = 1): void {
  if (a <= 0 || reveal <= 0) return
  const { x, y, r } = DOME
  g.save()
  if (reveal < 1) {
    const open = r * cos((reveal * PI) / 2)
    g.beginPath()
    g.rect(-Kit.MARGIN, 0, Kit.LW + 2 * Kit.MARGIN, Kit.LH)
    g.ellipse(x, y, open, 0.86 * open, 0, 0, TURN)
    g.clip('evenodd')
  }
  g.globalAlpha *= cl(a)
  Kit.bgLayer(g, 'convene|dome', (own) => {
    own.translate(x, y)
    own.strokeStyle = '#ff8a3a'
    own.stroke(hexNet())
  })
  g.restore()
}

const drawings = lasting(() => new WeakMap<HTMLCanvasElement, HTMLCanvasElement>())
const INK = 0xff080406
const CHALK = 0xffffecf0

/** A drawing of pale lines on black, made of a picture's outline and of its edges. */
function lineArt(source: HTMLCanvasElement): HTMLCanvasElement {
  const known = drawings().get(source)
  if (known) return known
  const { width: w, height: h } = source
  const { data } = context2d(source).getImageData(0, 0, w, h)
  const inside = (x: number, y: number): boolean => x >= 0 && y >= 0 && x < w && y < h && data[4 * (y * w + x) + 3] >= 128
  const light = (x: number, y: number): number => {
    const at = 4 * (y * w + x)
    return 0.3 * data[at] + 0.59 * data[at + 1] + 0.11 * data[at + 2]
  }
  const differs = (x: number, y: number, nx: number, ny: number): boolean =>
    inside(nx, ny) && Math.abs(light(x, y) - light(nx, ny)) > 46
  const image = new ImageData(w, h)
  const pixels = new Uint32Array(image.data.buffer)
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      if (inside(x, y)) pixels[y * w + x] = differs(x, y, x + 1, y) || differs(x, y, x, y + 1) ? CHALK : INK
      else if (inside(x - 1, y) || inside(x + 1, y) || inside(x, y - 1) || inside(x, y + 1)) pixels[y * w + x] = CHALK
    }
  }
  const canvas = memoryCanvas(w, h)
  context2d(canvas).putImageData(image, 0, 0)
  drawings().set(source, canvas)
  return canvas
}

/** Somebody's portrait as such a drawing. */
export const inkBust = (S: CineStage, hero: Look, size: number): HTMLCanvasElement => lineArt(bustCanvas(S.look(hero), size))

/** A portrait with a coloured light along its left edge. */
export function rimBust(S: CineStage, hero: Look, x: number, y: number, size: number, rim: string, o: BustOptions): void {
  S.bust(hero, x - Math.round(2 * (o.s ?? 1)), y, size, { ...o, tint: rim })
  S.bust(hero, x, y, size, o)
}
