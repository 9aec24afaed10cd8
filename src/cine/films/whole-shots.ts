// Shots that are whole in themselves: a dream, and an old recording in amber.
import type { Context } from '../../art/canvas.ts'
import type { Look } from '../../art/people/look.ts'
import { bgLayer } from '../kit/pictures.ts'
import {
  BAR,
  between,
  ell,
  eOut,
  glow,
  grip,
  handOf,
  hx,
  LH,
  LW,
  lerp,
  lighter,
  path,
  placed,
  poly,
  rect,
  rgba,
  seg,
  shadow,
  sm,
  snowfall,
  vgrad,
  vignette,
} from '../kit.ts'
import type { Shot } from '../shots.ts'
import type { FigureOptions, Who } from '../stage.ts'
import { acting } from './direction.ts'
import { flames } from './grethax/brush.ts'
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

const AMBER = { tint: '#ffb040', ta: 0.16 }

/** A winter night as amber keeps it: firs under snow, a sledge, and the ground bright around the fire. */
function winterNight(g: Context): void {
  vgrad(g, 0, 160, [
    [0, '#241206'],
    [1, '#7a4818'],
  ])
  for (let i = 0; i < 60; i++)
    rect(g, rgba('#ffe0a0', 0.2 + 0.6 * hx(i, 1, 75)), -60 + 440 * hx(i, 2, 75), 120 * hx(i, 3, 75), 1, 1)
  poly(g, '#5c3412', [-60, 160, -60, 118, 10, 84, 60, 112, 120, 74, 190, 118, 250, 88, 320, 116, 380, 96, 380, 160])
  for (let i = -2; i < 12; i++) {
    const [x, h] = [32 * i + 12 * hx(i + 9, 5, 73), 46 + 34 * hx(i + 9, 4, 73)]
    rect(g, '#241206', x - 2, 150, 4, 16)
    for (const [up, w] of [
      [0, 19],
      [0.3, 15],
      [0.58, 10],
    ] as const) {
      const [foot, tip] = [158 - up * h, 158 - (up + 0.5) * h]
      poly(g, '#38200c', [x - w, foot, x, tip, x + w, foot])
      poly(g, '#e0a860', [
        x - 0.7 * w,
        lerp(foot, tip, 0.28),
        x,
        tip,
        x + 0.5 * w,
        lerp(foot, tip, 0.45),
        x,
        lerp(foot, tip, 0.6),
      ])
    }
  }
  vgrad(g, 156, LH, [
    [0, '#e8b468'],
    [0.5, '#c08840'],
    [1, '#84541f'],
  ])
  for (let i = 0; i < 14; i++) {
    const y = 162 + 50 * hx(i, 2, 76)
    ell(g, rgba('#fff0c8', 0.28), -60 + 440 * hx(i, 1, 76), y, 20 + 22 * hx(i, 3, 76), 2.5)
    ell(g, rgba('#5c3412', 0.2), -60 + 440 * hx(i, 4, 76), y + 5, 26, 2.5)
  }
  // What they had brought along.
  rect(g, '#38200c', 262, 136, 34, 24)
  rect(g, '#9a6a34', 264, 138, 30, 20)
  rect(g, '#38200c', 278, 138, 2, 20)
  rect(g, '#6a3c18', 268, 122, 22, 15)
  rect(g, '#fff0c8', 262, 134, 34, 3)
  rect(g, '#fff0c8', 267, 120, 24, 3)
  path(g, '#38200c', 3, [252, 164, 300, 164, 308, 158])
}

/** A fire on the point. */
function campfire(g: Context, T: number, x: number, y: number): void {
  lighter(g, () => glow(g, x, y - 12, 120, '#ffa040', 0.5 + 0.05 * Math.sin(9 * T)))
  ell(g, '#5c3412', x, y + 2, 27, 6)
  for (const tilt of [-0.25, 0.25]) placed(g, x, y, tilt, 1, () => rect(g, '#2c1808', -20, -3, 40, 6))
  flames(g, T, 12, x - 15, x + 15, y, 46, ['#d8400c', '#ff8a20', '#ffd880'])
}

/** How those look who are not speaking: they have come for the fire. */
const COLD = ['push', 'kneel', 'reach'] as const

export interface ArchiveOptions {
  /** Everybody lifts a hand, one after the other. */
  readonly vote?: boolean
  /** Whoever has the last line yawns first. */
  readonly yawn?: boolean
  /** The sun rises, and sleepers sit up. */
  readonly dawn?: boolean
  /** Lies by the fire; whoever speaks sits there. */
  readonly asleep?: Who
  /** Has a poker in the hand, still warm. */
  readonly poker?: Who
}

/** The first sun over the firs, `k` of the way up. */
function sunrise(g: Context, k: number): void {
  lighter(g, () => {
    glow(g, 70, 150 - 40 * k, 60 + 190 * k, '#ffc070', 0.9 * k)
    glow(g, 70, 150 - 40 * k, 26, '#fff4d0', k)
    rect(g, rgba('#ffd890', 0.22 * k), -60, 158, 440, 82)
  })
}

/** A recording in amber that flickers with age, with one line after the other. Its last line is for a face. */
export function archive(
  lines: readonly string[],
  cast: readonly Recorded[],
  { vote, yawn, dawn, asleep, poker }: ArchiveOptions = {},
): Shot {
  // The fire burns where nobody stands before it; a crowd gets it in front.
  const room = (place: number): number => Math.min(...cast.map(([, x]) => Math.abs(x - place)))
  const free = [160, 212, 120, 262, 50].reduce((best, place) => (room(place) > room(best) + 8 ? place : best))
  const crowded = room(free) < 40
  const fire = crowded ? 132 : free
  const last = 0.2 + 3.2 * (lines.length - 1)
  const speaker = lines.at(-1)!.split('=')[0]
  const smiles = acting(speaker, {
    moods: [
      [0, yawn ? { closed: true, mouth: 'open' } : { mood: 'smile' }],
      [0.9, { mood: 'smile' }],
    ],
    speaks: [yawn ? 1 : 0, 2.6],
    still: yawn,
  })
  const acts = (t: number, T: number, who: Who, i: number, speaks: boolean): FigureOptions => {
    if (who === asleep) return { pose: 'lie', v: { closed: true } }
    if (vote) return { pose: between('stand', 'lift', eOut(seg(t, 0.2 + 0.25 * i, 0.5 + 0.25 * i))) }
    if (dawn && !speaks) {
      const up = eOut(seg(t, 0.8 + 0.5 * i, 1.4 + 0.5 * i))
      return { pose: between('lie', 'sink', up), v: { closed: up < 1 } }
    }
    if (speaks) return { pose: asleep ? 'kneel' : between('stand', 'reach', 0.5 + 0.25 * Math.sin(3 * T)) }
    const cold = COLD[i % 3]!
    return { pose: between('stand', cold, cold === 'kneel' ? 1 : 0.5) }
  }
  return {
    d: 2 + 3.2 * lines.length,
    sub: lines.map((line, i) => [0.2 + 3.2 * i, line]),
    sfx: [[0.05, 'glint']],
    draw(S) {
      const { g, t, T } = S
      bgLayer(g, 'amber-night', winterNight)
      if (dawn) sunrise(g, sm(t / 3))
      if (!crowded) campfire(g, T, fire, 188)
      S.lamp({ at: [fire, 150], colour: '#ffe0a0', reach: 130, shadow: '#5a300c', depth: 0.6 })
      const close = lines.length > 1 && t > last
      const spoken = lines.findLast((_, i) => t >= 0.2 + 3.2 * i) ?? lines[0]
      for (const [i, [who, x, flip, foe]] of cast.entries()) {
        const lost = hx(Math.floor(14 * T), i, 2) > 0.96 ? 0.3 : 0
        const a = 1 - lost
        if (foe) S.foe(foe, x, 204, 120, { ...AMBER, flip, a })
        else if (!close) {
          const speaks = spoken.startsWith(`${who}=`)
          // One sleeper lies behind the other, and who votes lifts the outer arm.
          const y = dawn && !speaks ? 180 + 13 * i : 201
          const o = { ...AMBER, a, k: 2, s: 0.72, flip: vote ? x < 160 : x > fire, ...acts(t, T, who, i, speaks) }
          shadow(g, x, y, 46)
          S.fig(who, x, y, o)
          if (who !== poker) continue
          const hand = handOf(S, who, x, y, o)
          placed(g, hand.x, hand.y, 0.3, 1, () => {
            rect(g, '#2c1c14', -1, -44, 4, 62)
            lighter(g, () => glow(g, 0, -42, 16, '#ff7a20', 0.9))
            rect(g, '#ffb060', -1, -46, 4, 14)
          })
          grip(S, who, x, y, o)
        }
      }
      if (crowded) campfire(g, T, fire, 206)
      if (close) S.bust(speaker, 160, LOW, 150, { ...AMBER, s: lerp(1, 1.06, sm((t - last) / 4)), v: smiles(t - last) })
      snowfall(g, T, 70, 9, { speed: 18, wind: 8, a: 0.7 })
      // Facets of the amber around it all.
      for (const [side, at] of [
        [-1, 0],
        [1, LW],
      ] as const) {
        const out = g._wide ? at + 53 * side : at
        poly(g, rgba('#ffc060', 0.2), [out, 0, out - 46 * side, 0, out - 16 * side, 96, out, 130])
        poly(g, rgba('#fff0c0', 0.16), [out, LH, out - 60 * side, LH, out - 22 * side, 150, out, 110])
      }
      for (let y = BAR; y < LH - BAR; y += 2) rect(g, rgba('#000000', 0.07), 0, y, LW, 1)
      rect(g, rgba('#ffd080', 0.07 + 0.04 * Math.sin(20 * T)), 0, BAR + ((60 * T) % 180), LW, 6)
      vignette(g, 0.5, '#2a1000')
    },
  }
}
