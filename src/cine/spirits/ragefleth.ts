// The painter of the spirits that the six from Saihy call: at any height, plain, awakened or as a silhouette.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { cl } from '../../art/numbers.ts'
import { prop } from '../kit/prop.ts'
import { paintStar } from './figures.ts'
import type { SpiritOpts } from './pen.ts'
import { ART, AWAKE } from './table.ts'
import './spirits.en.ts'

/** In the finish of people. */
const figures = Object.fromEntries(
  Object.entries(ART).map(([id, { draw, rest = draw, moves }]) => [
    id,
    prop((g, { swing, eye }: { swing: number; eye?: string }, t) => rest(g, { t, swing, eye }), { fine: 5, ...moves }),
  ]),
)
const star = prop(paintStar, { fine: 5 })

const has = (id: string): boolean => Object.hasOwn(ART, id) || Object.hasOwn(AWAKE, id)

/** The spirit or awakened form `id`, `h` pixels tall, with its feet at the point. */
function draw(g: Context, id: string, x: number, y: number, h: number, o: SpiritOpts = {}): void {
  if (!has(id) || h <= 0) return
  const awake = Object.hasOwn(AWAKE, id) ? AWAKE[id] : undefined
  const { a, flip, t = 0, swing = 0, eye = awake?.eye } = o
  const s = h / 100
  if (awake && !o.tint) {
    g.save()
    if (a !== undefined) g.globalAlpha = cl(a)
    g.translate(x, y)
    g.scale(flip ? -s : s, s)
    awake.back(g, o)
    g.restore()
  }
  const [tint, ta] = o.tint ? [o.tint, 1] : (awake?.paint ?? [])
  const shown = { a, flip, tint, ta, t }
  const base = awake?.base ?? id
  figures[base](g, x, y, { ...shown, s, swing, eye })
  for (const { x: aside, y: up, rot, ...look } of ART[base].stars?.({ t, swing, eye }) ?? [])
    star(g, x + (flip ? -s : s) * aside, y + s * up, { ...shown, ...look, s, rot: flip ? -rot : rot })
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
