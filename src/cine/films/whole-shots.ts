// Shots that are whole in themselves: a dream, and an old recording in amber.

import type { Look } from '../../art/people/look.ts'
import { BAR, between, glow, hx, LH, LW, lerp, lighter, poly, rect, rgba, shadow, sm, snowfall, vgrad, vignette } from '../kit.ts'
import type { Shot } from '../shots.ts'
import type { CineStage, Who } from '../stage.ts'
import { acting } from './direction.ts'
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

/** Who stands in a recording: a person, or a foe in their place. */
export type Recorded = readonly [who: Who, x: number, flip?: boolean, foe?: string]

const AMBER = { tint: '#ffb040', ta: 0.2 }

/** A winter night round a fire, as amber keeps it. */
function campfire({ g, T }: CineStage, fire: number): void {
  vgrad(g, 0, 176, [
    [0, '#1c0e04'],
    [1, '#5a3410'],
  ])
  for (let i = -2; i < 11; i++) {
    const [x, h] = [34 * i + 10, 34 + 30 * hx(i, 4, 73)]
    for (const [up, w] of [
      [0, 17],
      [0.34, 13],
      [0.62, 9],
    ] as const)
      poly(g, '#2c1808', [x - w, 172 - up * h, x, 172 - (up + 0.5) * h, x + w, 172 - up * h])
  }
  vgrad(g, 170, LH, [
    [0, '#b88040'],
    [1, '#7a4c1c'],
  ])
  lighter(g, () => {
    glow(g, fire, 178, 130, '#ff9a30', 0.6 + 0.06 * Math.sin(9 * T))
    for (let i = 0; i < 7; i++) {
      const phase = (1.4 * T + i / 7) % 1
      const x = fire - 10 + 4 * i + 3 * Math.sin(8 * T + i)
      poly(g, rgba('#ffc860', 1 - phase), [x - 5, 190 - 30 * phase, x, 172 - 44 * phase, x + 5, 190 - 30 * phase])
    }
  })
  for (const tilt of [-0.25, 0.25]) {
    g.save()
    g.translate(fire, 191)
    g.rotate(tilt)
    rect(g, '#2c1808', -20, -3, 40, 6)
    g.restore()
  }
  snowfall(g, T, 70, 9, { speed: 18, wind: 8, a: 0.6 })
}

/** A recording in amber that flickers with age, with one line after the other. Its last line is for a face. */
export function archive(lines: readonly string[], cast: readonly Recorded[]): Shot {
  // The fire burns where nobody stands before it.
  const room = (place: number): number => Math.min(...cast.map(([, x]) => Math.abs(x - place)))
  const fire = [160, 212, 120, 262, 50].reduce((best, place) => (room(place) > room(best) + 8 ? place : best))
  const last = 0.2 + 3.2 * (lines.length - 1)
  const speaker = lines.at(-1)!.split('=')[0]
  const smiles = acting(speaker, { moods: [[0, { mood: 'smile' }]], speaks: [0, 2.2] })
  return {
    d: 2 + 3.2 * lines.length,
    sub: lines.map((line, i) => [0.2 + 3.2 * i, line]),
    sfx: [[0.05, 'glint']],
    draw(S) {
      const { g, t, T } = S
      campfire(S, fire)
      S.lamp({ at: [fire, 150], colour: '#ffe0a0', reach: 130, shadow: '#3a1c08', depth: 0.7 })
      const close = lines.length > 1 && t > last
      for (const [i, [who, x, flip, foe]] of cast.entries()) {
        const lost = hx(Math.floor(14 * T), i, 2) > 0.94 ? 0.35 : 0
        const a = 0.92 + 0.06 * Math.sin(9 * T + i) - lost
        if (foe) S.foe(foe, x, 214, 120, { ...AMBER, flip, a })
        else if (!close) {
          const speaks = lines[Math.max(0, Math.floor((t - 0.2) / 3.2))]?.startsWith(`${who}=`)
          shadow(g, x, 212, 46)
          S.fig(who, x, 212, {
            ...AMBER,
            flip,
            a,
            k: 2,
            s: 0.78,
            pose: speaks ? between('stand', 'reach', 0.4 + 0.2 * Math.sin(3 * T)) : 'stand',
          })
        }
      }
      if (close) S.bust(speaker, 160, LOW, 150, { ...AMBER, s: lerp(1, 1.06, sm((t - last) / 4)), v: smiles(t - last) })
      rect(g, rgba('#ff9a20', 0.08), 0, 0, LW, LH)
      for (let y = BAR; y < LH - BAR; y += 2) rect(g, rgba('#000000', 0.12), 0, y, LW, 1)
      rect(g, rgba('#ffd080', 0.08 + 0.05 * Math.sin(20 * T)), 0, BAR + ((60 * T) % 180), LW, 6)
      vignette(g, 0.6)
    },
  }
}
