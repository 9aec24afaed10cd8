// The painter of the spirits that the six from Saihy call: at any height, plain, awakened or as a silhouette.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { cl } from '../../art/numbers.ts'
import { atOnce } from '../../art/pixel-art.ts'
import type { SpiritOpts } from './pen.ts'
import { ART, AWAKE, type SpiritArt } from './table.ts'
import './spirits.en.ts'

/** Holds every figure with its weapon at any swing. */
const FRAME = { x: -72, y: -132, w: 160, h: 156 }
const DENSITY = 2

let buffer: Context | undefined

/** Bright at the upper left, and the colour of night at the lower right. */
function daylight(g: Context): CanvasGradient {
  const light = g.createLinearGradient(-34, -110, 30, 4)
  light.addColorStop(0, 'rgba(255, 248, 220, 0.34)')
  light.addColorStop(0.42, 'rgba(60, 50, 90, 0.06)')
  light.addColorStop(1, 'rgba(8, 6, 34, 0.66)')
  return light
}

/** The figure under a colour, or in the light when there is none. The one buffer serves every call, so it is drawn at once. */
function layer(
  base: SpiritArt,
  o: SpiritOpts,
  fill: string | undefined,
  a: number,
  mode: GlobalCompositeOperation,
): HTMLCanvasElement {
  buffer ??= context2d(memoryCanvas(DENSITY * FRAME.w, DENSITY * FRAME.h))
  const g = buffer
  g.save()
  g.scale(DENSITY, DENSITY)
  g.clearRect(0, 0, FRAME.w, FRAME.h)
  g.translate(-FRAME.x, -FRAME.y)
  atOnce(() => base.draw(g, o))
  g.globalCompositeOperation = mode
  g.globalAlpha = a
  g.fillStyle = fill ?? daylight(g)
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
  const lay = (picture: HTMLCanvasElement): void => g.drawImage(picture, FRAME.x, FRAME.y, FRAME.w, FRAME.h)

  g.save()
  if (o.a !== undefined) g.globalAlpha = cl(o.a)
  g.translate(x, y)
  g.scale((o.flip ? -h : h) / 100, h / 100)
  if (o.tint) lay(layer(base, o, o.tint, 1, 'source-in'))
  else if (awake) {
    awake.back(g, o)
    lay(layer(base, o, ...awake.paint, 'source-atop'))
  } else if (o.lit) lay(layer(base, o, undefined, 1, 'source-atop'))
  else base.draw(g, o)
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
