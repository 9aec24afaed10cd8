// What the television shows of heroes without a programme: they walk into their own picture and greet whoever watches.
import { eOut, LH, LW, lerp, seg } from '../../../art/numbers.ts'
import { between } from '../../../art/people/figure/pose.ts'
import { flash, glow, vignette } from '../../../art/shapes.ts'
import { elementLamp } from '../../../cine/cut-ins/art/stage.ts'
import { shadow, walking } from '../../../cine/kit/people.ts'
import * as Eidolons from '../../../cine/pictures/gallery.ts'
import { Cache } from '../../../core/cache.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import type { BeatPainter } from '../../film/beats.ts'
import type { ChannelClip } from './table.ts'

const GREETS = ['lift', 'cheer', 'open'] as const
const FLOOR = 258
/** Seconds of the way in. */
const WAY = 0.8

const walkIn =
  (id: string): BeatPainter =>
  (S, hero) => {
    const { g, t } = S
    const hex = ELEMENTS[CHARS[id].elem].col
    const place = id === 'grobrax_p' ? 'grobrax' : id
    const came = eOut(seg(t, 0, WAY))
    // The picture is a little larger than the screen, and glides past.
    const picture = Eidolons.liveFrame(Eidolons.keyOf(place, S.game), t, 1, 1)
    g.drawImage(picture, lerp(0, -0.15 * LW, t / 4), -0.1 * LH, 1.15 * LW, 1.15 * LH)
    vignette(g, 0.5)
    flash(g, '#060a1c', 0.25)
    elementLamp(S, hex)
    const x = lerp(-30, 148, came)
    glow(g, x, 120, 120, hex, 0.45)
    shadow(g, x, FLOOR - 2, 70)
    const pose = t < WAY ? walking(t, 3) : between('stand', GREETS[id.length % GREETS.length], (t - WAY) / 0.2)
    S.fig(hero, x, FLOOR, { k: 2, s: 1.3, pose, v: t < WAY ? undefined : { mood: 'smile' } })
  }

const clips = new Cache<readonly ChannelClip[]>(100)

export const walkInOf = (id: string): readonly ChannelClip[] =>
  clips.get(id, () => [
    { key: 'own', ch: '', len: 4, light: '#a0c8ff', fx: { noise: 0.03, ghost: 0.12, wobble: 0.2 }, paint: walkIn(id) },
  ])
