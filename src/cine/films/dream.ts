// Somebody speaks in a dream.
import type { Look } from '../../art/people/look.ts'
import { lerp, vignette } from '../kit.ts'
import type { Shot } from '../shots.ts'
import type { Who } from '../stage.ts'
import { dreamBg, LOW, voiceGlow } from './pieces.ts'

export interface DreamOptions {
  /** Seconds; 3.2 when absent. */
  readonly d?: number
  /** The voice comes out of the orb. */
  readonly voice?: boolean
  readonly x?: number
  readonly v?: Look
  readonly flip?: boolean
}

/** Somebody speaks in a dream; without `who` only the voice is there. */
export function dream(subtitle: string, who?: Who | null, o: DreamOptions = {}): Shot {
  return {
    d: o.d ?? 3.2,
    sub: [[0.15, subtitle]],
    draw(S) {
      const { g, t, T } = S
      dreamBg(S)
      if (o.voice) voiceGlow(S, 0.6 + 0.4 * Math.sin(3 * T))
      if (who) {
        const push = lerp(1, 1.04, t / 3.2)
        g.save()
        g.translate(o.x ?? 110, LOW)
        g.scale(push, push)
        S.bust(who, 0, 0, 132, { tint: '#4a6ad8', ta: 0.28, v: o.v, flip: o.flip })
        g.restore()
      }
      vignette(g, 0.7, '#000010')
    },
  }
}
