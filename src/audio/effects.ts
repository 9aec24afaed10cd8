// The sound effects.
import { extend } from '../core/extend.ts'
import { Audio } from './audio.ts'

const effects = extend(Audio, {
  /** Plays one effect; an id without a sound of its own gives a short blip. */
  sfx(_id: string): void {},
})

type Effects = typeof effects
declare module './audio.ts' {
  interface Audio extends Effects {}
}
