// The painter of the spirits that the six from Saihy call: at any height, plain, awakened or as a silhouette.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { cl } from '../../art/numbers.ts'
import { atOnce } from '../../art/pixel-art.ts'
import { prop } from '../kit/prop.ts'
import type { SpiritOpts } from './pen.ts'
import { ART, AWAKE, type SpiritArt } from './table.ts'
import './spirits.en.ts'

/** Holds every figure with its weapon at any swing. */
const FRAME = { x: -72, y: -132, w: 160, h: 156 }
const DENSITY = 2

let buffer: Context | undefined

/** In the finish of people: with a weapon that swings, or with robes that move. */
const swinging = prop((g, { id, swing, eye }: { id: string; swing: number; eye?: string }) => ART[id].draw(g, { swing, eye }), {
  fine: 5,
})
const floating = prop((g, { id, eye }: { id: string; eye?: string }, t) => ART[id].draw(g, { t, eye }), {
  loop: (2 * Math.PI) / 3,
})

/** The figure under a colour. The one buffer serves every call, so it is drawn at once. */
function layer(base: SpiritArt, o: SpiritOpts, fill: string, a: number, mode: GlobalCompositeOperation): HTMLCanvasElement {
  buffer ??= context2d(memoryCanvas(DENSITY * FRAME.w, DENSITY * FRAME.h))
  const g = buffer
  g.save()
  g.scale(DENSITY, DENSITY)
  g.clearRect(0, 0, FRAME.w, FRAME.h)
  g.translate(-FRAME.x, -FRAME.y)
  atOnce(() => base.draw(g, o))
  g.globalCompositeOperation = mode
  g.globalAlpha = a
  g.fillStyle = fill
  g.fillRect(FRAME.x, FRAME.y, FRAME.w, FRAME.h)
  g.restore()
  return g.canvas
}

const has = (id: string): boolean => Object.hasOwn(ART, id) || Object.hasOwn(AWAKE, id)

/** The spirit or awakened form `id`, `h` pixels tall, with its feet at the point. */
function draw(g: Context, id: string, x: number, y: number, h: number, options: SpiritOpts = {}): void {
  if (!has(id) || h <= 0) return
  const awake = Object.hasOwn(AWAKE, id) ? AWAKE[id] : undefined
  const base = ART[awake?.base ?? id]
  const o = { ...options, eye: options.eye ?? awake?.eye }
  if (!awake && !o.tint) {
    const { a, flip, t, eye, swing } = o
    const shown = { s: h / 100, a, flip, eye, id }
    if (swing === undefined) floating(g, x, y, { ...shown, t })
    else swinging(g, x, y, { ...shown, swing })
    return
  }
  const lay = (picture: HTMLCanvasElement): void => g.drawImage(picture, FRAME.x, FRAME.y, FRAME.w, FRAME.h)

  g.save()
  if (o.a !== undefined) g.globalAlpha = cl(o.a)
  g.translate(x, y)
  g.scale((o.flip ? -h : h) / 100, h / 100)
  if (o.tint) lay(layer(base, o, o.tint, 1, 'source-in'))
  else if (awake) {
    awake.back(g, o)
    lay(layer(base, o, ...awake.paint, 'source-atop'))
  }
  g.restore()
}

const ownedIn =
  (table: typeof ART | typeof AWAKE) =>
  (hero: string): string | undefined =>
    Object.keys(table).find((id) => table[id].owner === hero)

export const Ragefleth = { ART, AWAKE, draw, has, awakeOf: ownedIn(AWAKE), baseOf: ownedIn(ART) }

declare module '../../art/gfx.ts' {
  interface GfxKit {
    Ragefleth: typeof Ragefleth
  }
}

Gfx.Ragefleth = Ragefleth
