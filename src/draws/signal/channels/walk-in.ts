// What the television shows of heroes without a programme: their own picture, in which they do what they are known for.
import { context2d, memoryCanvas } from '../../../art/canvas.ts'
import { light } from '../../../art/colours.ts'
import { LH, LW, lerp, rgba, seg } from '../../../art/numbers.ts'
import { between } from '../../../art/people/figure/pose.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { rect } from '../../../art/shapes.ts'
import { shine } from '../../../cine/cut-ins/art/props.ts'
import { elementLamp } from '../../../cine/cut-ins/art/stage.ts'
import { handOf, shadow } from '../../../cine/kit/people.ts'
import { layer } from '../../../cine/kit/pictures.ts'
import * as Eidolons from '../../../cine/pictures/gallery.ts'
import { Cache } from '../../../core/cache.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import { getLang } from '../../../core/language.ts'
import type { BeatPainter } from '../../film/beats.ts'
import { DEEDS, type Deed } from './deeds.ts'
import { rim } from './props/crowd.ts'
import type { ChannelClip } from './table.ts'

const FLOOR = 228
/** When they do it. */
const AT = 0.6

/** The picture is a little larger than the screen, and glides past. */
const WIDE = Math.round(1.15 * LW)
const SOFT = 3
/** Out of focus: whatever stands in it is behind the hero, and no part of them. */
const behind = (key: string): HTMLCanvasElement =>
  layer(`deed|${key}|${getLang()}`, WIDE, LH, (own) => {
    const small = memoryCanvas(Math.round(WIDE / SOFT), LH / SOFT)
    const { width, height } = small
    context2d(small).drawImage(Eidolons.pic(key).raw, 0, -0.1 * height, width, 1.15 * height)
    own.imageSmoothingEnabled = true
    own.drawImage(small, 0, 0, WIDE, LH)
    rect(own, 'rgba(6, 10, 28, 0.25)', 0, 0, WIDE, LH)
  })

const GREETING: Deed = { to: 'open' }

const doing =
  (id: string): BeatPainter =>
  (S, hero) => {
    const { g, T } = S
    const { from = 'stand', to, x = 150, v, then, free, see = 0, ...deed } = DEEDS[id] ?? GREETING
    const t = S.t - AT
    if (id === 'grobrax_p') S.bg('hill', T)
    else {
      const size = (WIDE - see) / WIDE
      const left = Math.round(lerp(see, WIDE - size * LW, S.t / 4))
      g.drawImage(behind(Eidolons.keyOf(id, S.game)), left, (1 - size) * LH, size * LW, size * LH, 0, 0, LW, LH)
    }
    const { col } = ELEMENTS[CHARS[id].elem]
    elementLamp(S, col, x)
    const worn = { ...(free && { acc: lookWithout(hero, free).acc }), ...(t >= 0 && then?.()) }
    const how = { k: 2, s: 0.92, pose: between(from, to, seg(t, -0.1, 0)), v: { ...worn, ...v } }
    const done = { g, S, T, t, k: Math.sqrt(seg(t, 0, 0.5)), hand: handOf(S, hero, x, FLOOR, how), x, y: FLOOR - 96 }
    // The place darkens, and a light behind them shows who does it.
    rect(g, rgba('#060a1c', 0.35 * done.k), 0, 0, LW, LH)
    shine(g, x, FLOOR - 106, 120, light(col, 0.45), 0.3 + 0.45 * done.k)
    deed.behind?.(done)
    shadow(g, x, FLOOR - 1, 70)
    rim(S, hero, x, FLOOR, how, light(col, 0.5))
    S.fig(hero, x, FLOOR, how)
    deed.before?.(done)
  }

const clips = new Cache<readonly ChannelClip[]>(100)

export const walkInOf = (id: string): readonly ChannelClip[] =>
  clips.get(id, () => [
    { key: 'own', ch: '', len: 4, light: '#a0c8ff', fx: { noise: 0.02, ghost: 0.06, wobble: 0.2 }, paint: doing(id) },
  ])
