// The places of the ship-city's films, in both layouts, and what moves in them.
import type { Context } from '../../../art/canvas.ts'
import { LH, LW, WIDE_SHIFT, WIDE_W } from '../../../art/numbers.ts'
import type { Looks, Painting } from '../../../look.ts'
import { BG } from '../../backdrops.ts'
import { dither } from '../../kit/pictures.ts'
import './backdrops.ts'
import { stage } from '../../stage.ts'
import { skiff, woodDragon } from './props.ts'

const picture = (label: string, wide: boolean, paint: (g: Context, t: number) => void): Painting & { label: string } => ({
  label,
  size: [wide ? WIDE_W : LW, LH],
  paint(g, t) {
    // Set anew for each paint, since save and restore cover only the canvas's own state; drifting,
    // for one, reads this flag to choose its span.
    g._wide = wide
    g.save()
    if (wide) g.translate(WIDE_SHIFT, 0)
    // The clock runs two seconds ahead, so a frame asked for at t = 0 shows the scene as it stands
    // at 2.
    paint(g, 2 + t)
    g.restore()
    dither(g)
  },
})

/**
 * The names are read from BG when the inner function is called; the bare import of backdrops.ts
 * has added its places by then.
 */
const places = (wide: boolean) => () =>
  Object.keys(BG)
    .filter((name) => name.startsWith('lf_'))
    .map((name) => picture(name, wide, (g, t) => BG[name](g, t, {})))

export default {
  'grethax-places': () => [
    ...places(false)(),
    picture('skiff', false, (g, t) => {
      BG.lf_sky(g, t, {})
      const S = stage(g, undefined, t)
      skiff(S, 120, 100, { s: 1.4 })
      skiff(S, 250, 160, { s: 0.6 })
    }),
    picture('woodDragon', false, (g, t) => {
      BG.lf_rootsbg(g, t, {})
      woodDragon(g, t)
    }),
  ],
  'grethax-places-wide': places(true),
} satisfies Looks
