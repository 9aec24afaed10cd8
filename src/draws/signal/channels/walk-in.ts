// What the television shows of heroes without a programme: they walk into their own picture and greet whoever watches.
import { eOut, LH, LW, lerp, seg } from '../../../art/numbers.ts'
import { between } from '../../../art/people/figure/pose.ts'
import { glow, rect } from '../../../art/shapes.ts'
import { elementLamp } from '../../../cine/cut-ins/art/stage.ts'
import { shadow, walking } from '../../../cine/kit/people.ts'
import { layer } from '../../../cine/kit/pictures.ts'
import * as Eidolons from '../../../cine/pictures/gallery.ts'
import { Cache } from '../../../core/cache.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import { getLang } from '../../../core/language.ts'
import type { BeatPainter } from '../../film/beats.ts'
import type { ChannelClip } from './table.ts'

const GREETS = ['lift', 'cheer', 'open'] as const
const FLOOR = 258
/** Seconds of the way in. */
const WAY = 0.8

/** The picture is a little larger than the screen, and glides past. */
const WIDE = Math.round(1.15 * LW)
const behind = (key: string): HTMLCanvasElement =>
  layer(`walk-in|${key}|${getLang()}`, WIDE, LH, (own) => {
    own.drawImage(Eidolons.pic(key).raw, 0, -0.1 * LH, WIDE, 1.15 * LH)
    rect(own, 'rgba(6, 10, 28, 0.35)', 0, 0, WIDE, LH)
  })

const walkIn =
  (id: string): BeatPainter =>
  (S, hero) => {
    const { g, t } = S
    const hex = ELEMENTS[CHARS[id].elem].col
    const place = id === 'grobrax_p' ? 'grobrax' : id
    const came = eOut(seg(t, 0, WAY))
    g.drawImage(behind(Eidolons.keyOf(place, S.game)), Math.round(lerp(0, LW - WIDE, t / 4)), 0)
    const x = lerp(24, 148, came)
    elementLamp(S, hex, x)
    glow(g, x, 110, 90, hex, 0.5)
    shadow(g, x, FLOOR - 2, 70)
    const pose = t < WAY ? walking(t, 3) : between('stand', GREETS[id.length % GREETS.length], (t - WAY) / 0.2)
    S.fig(hero, x, FLOOR, { k: 2, s: 1.3, pose, v: t < WAY ? undefined : { mood: 'smile' } })
  }

const clips = new Cache<readonly ChannelClip[]>(100)

export const walkInOf = (id: string): readonly ChannelClip[] =>
  clips.get(id, () => [
    { key: 'own', ch: '', len: 4, light: '#a0c8ff', fx: { noise: 0.03, ghost: 0.12, wobble: 0.2 }, paint: walkIn(id) },
  ])
