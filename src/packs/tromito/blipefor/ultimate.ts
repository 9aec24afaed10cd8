// Blipefor's ultimate: a click of her gadget, and she leaves the stage by a door of her own.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { device, hall, portal, RED } from '../scenes/props.ts'

const { eased, eIn, flare, lerp, poly, rect, seg, shine, waning } = Kit

const EXIT = { x: 274, y: 94 }

/** Where the jewel is shown. */
const PLINTH = 216

const gem = Kit.thing((g) => {
  poly(g, '#ffd040', [0, 0, -10, -11, -5, -18, 5, -18, 10, -11])
  poly(g, '#fff8d0', [-10, -11, -5, -18, 0, -11])
  poly(g, '#ffe88a', [-5, -18, 5, -18, 0, -11])
  poly(g, '#f0a828', [10, -11, 5, -18, 0, -11])
  poly(g, '#d88418', [10, -11, 0, -11, 0, 0])
})

/** It stands on the point. */
function jewel(g: Context, x: number, y: number): void {
  shine(g, x, y - 8, 34, '#ffe070', 0.9)
  gem(g, x, y)
}

const plinth = Kit.prop((g) => {
  const [stone, shade, gold] = ['#b8b0d0', '#8a80a8', '#d8a848']
  rect(g, stone, -10, -34, 20, 32)
  for (const flute of [-7, -1, 5]) rect(g, shade, flute, -31, 2, 26)
  rect(g, '#dcd4ec', -14, -39, 28, 5)
  rect(g, '#b02a48', -10, -42, 20, 3)
  rect(g, stone, -14, -4, 28, 5)
  rect(g, gold, -5, -22, 10, 6)
})

function heist(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const leap = eIn(seg(t, 1, 1.22))
  const out = eased(t, 1.26, 1.42)
  hall(S, RED, () => {
    // What glitters stands at the far end, in a fence of light. One door opens beside her, and another above it.
    plinth(S, PLINTH, 205)
    if (!out) jewel(g, PLINTH, 164)
    for (let i = 0; i < 4; i++) {
      const x = PLINTH - 21 + 14 * i
      Kit.lightBeam(g, '#ff4a6a', 1, { x, y: 116 }, { x, y: 206 }, 0.5 + 0.2 * Math.sin(9 * T + i))
    }
    portal(g, 146, 146, 56 * eased(t, 0.6, 0.9), waning(t, 1.22, 1.35), T)
    portal(g, EXIT.x, EXIT.y, 54 * eased(t, 0.8, 1.1), waning(t, 1.42, 1.6), T)
    const her = {
      s: lerp(0.86, 0.8, out),
      grows: true,
      a: t > 1.26 || t < 1.22 ? 1 : 0,
      pose: out > 0.85 ? 'lift' : leap > 0 ? 'leap' : t > 0.4 ? 'reach' : 'stand',
      v: Kit.during(t, 0.45, 0.7) ? { closed: true } : { mood: 'sly' },
    } satisfies Kit.FigureOptions
    const [x, y] =
      t > 1.26 ? [EXIT.x - 10 * out, lerp(EXIT.y + 66, Kit.WHOLE.y, out)] : [lerp(60, 226, leap), Kit.WHOLE.y - 22 * leap]
    // Whoever steps through the first door isn't seen behind its far edge.
    g.save()
    if (leap > 0 && t < 1.26) {
      g.beginPath()
      g.rect(-60, 0, 206, Kit.LH)
      g.ellipse(146, 146, 32, 52, 0, 0, 2 * Math.PI)
      g.clip()
    }
    const hand = Kit.acted(S, P, x, y, her)
    g.restore()
    if (!leap) {
      device(g, hand.x, hand.y - 4, 1, T)
      shine(g, hand.x, hand.y - 4, 50 * waning(t, 0, 0.4), RED, 0.8)
    }
    // It is hers now.
    if (out > 0.85) {
      jewel(g, hand.x, hand.y)
    }
  })
  flare(S, '#ff3a5a', 0.6, 0.04, 0.25)
}

export const blipeforUlt = {
  ult: {
    line: 'Блестит? Значит, моё...',
    side: 'r',
    d: 1.5,
    team: 'speed',
    sfx: [
      [0.05, 'snap'],
      [0.12, 'ult'],
      [0.5, 'tech'],
      [0.85, 'warp'],
      [1.25, 'whoosh'],
    ],
    act: heist,
  },
} satisfies Partial<Kit.HeroFilms>
