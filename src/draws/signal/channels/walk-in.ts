// What the television shows of heroes without a programme: their own picture, in which they do what they are known for.
import { lerp } from '../../../art/numbers.ts'
import { Cache } from '../../../core/cache.ts'
import type { BeatPainter } from '../../film/beats.ts'
import { deed, home } from '../../intros/at-home.ts'
import { DEEDS } from '../../intros/deeds.ts'
import type { ChannelClip } from './table.ts'

/** When they do it. */
const AT = 0.6

const doing =
  (id: string): BeatPainter =>
  (S, hero) => {
    // The picture is a little larger than the screen, and glides past.
    const { near = 1.15, pan = 0 } = DEEDS[id] ?? {}
    home(S, id, { near, pan: lerp(pan, 1, S.t / 4) })
    deed(S, hero, id, S.t - AT)
  }

const clips = new Cache<readonly ChannelClip[]>(100)

export const walkInOf = (id: string): readonly ChannelClip[] =>
  clips.get(id, () => [
    { key: 'own', ch: '', len: 4, light: '#a0c8ff', fx: { noise: 0.02, ghost: 0.06, wobble: 0.2 }, paint: doing(id) },
  ])
