// The painter of the spirits that the six from Saihy call: at any height, plain, awakened or as a silhouette.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { cl } from '../../art/numbers.ts'
import { prop } from '../kit/prop.ts'
import type { SpiritOpts } from './pen.ts'
import { ART, AWAKE } from './table.ts'
import './spirits.en.ts'

/** In the finish of people: with a weapon that swings, or with robes that move. */
const swinging = prop((g, { id, swing, eye }: { id: string; swing: number; eye?: string }) => ART[id].draw(g, { swing, eye }), {
  fine: 5,
})
const floating = prop((g, { id, eye }: { id: string; eye?: string }, t) => ART[id].draw(g, { t, eye }), {
  loop: (2 * Math.PI) / 3,
})

const has = (id: string): boolean => Object.hasOwn(ART, id) || Object.hasOwn(AWAKE, id)

/** The spirit or awakened form `id`, `h` pixels tall, with its feet at the point. */
function draw(g: Context, id: string, x: number, y: number, h: number, o: SpiritOpts = {}): void {
  if (!has(id) || h <= 0) return
  const awake = Object.hasOwn(AWAKE, id) ? AWAKE[id] : undefined
  const { a, flip, t, swing, eye = awake?.eye } = o
  if (awake && !o.tint) {
    g.save()
    if (a !== undefined) g.globalAlpha = cl(a)
    g.translate(x, y)
    g.scale((flip ? -h : h) / 100, h / 100)
    awake.back(g, o)
    g.restore()
  }
  const [tint, ta] = o.tint ? [o.tint, 1] : (awake?.paint ?? [])
  const shown = { id: awake?.base ?? id, eye, s: h / 100, a, flip, tint, ta }
  if (swing === undefined) floating(g, x, y, { ...shown, t })
  else swinging(g, x, y, { ...shown, swing })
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
