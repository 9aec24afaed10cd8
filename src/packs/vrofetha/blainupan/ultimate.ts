// Blainupan's ultimate: she listens, crosses the stage in one beat, and the thunder comes after her.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { during, eIn, eOut, flare, hx, lerp, placed, rect, rgba, seg, shine } = Kit
const { sin } = Math

const { VOLT } = Vrofetha

/** The bars of a sound meter, which climb with `volume`. */
function meter(g: Context, T: number, volume: number): void {
  const [left, right] = Kit.stageEdges(g)
  for (let x = left; x < right; x += 10) {
    const height = volume * (20 + 50 * Math.abs(sin(0.05 * x + 9 * T) * sin(0.31 * x - 5 * T)))
    rect(g, rgba(VOLT, 0.2), x, Kit.FLOOR - 12 - height, 7, height)
  }
}

const CROSSES = 0.95

const LISTENS = poseOf([-2, 8, [-44, 50], [40, 176], [-12, -4], [14, 2]], 'listens')
const THROUGH = poseOf([28, -14, [-76, -50], [88, 98], [-58, -66], [70, -8]], 'through him')

function fullVolume(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Vrofetha.stage(g, VOLT)
  S.lamp({ at: [160, 40], colour: '#f0ffb0', reach: 140, shadow: '#10142c', depth: 0.55 })
  if (t < 0.5) {
    // The first bars; she nods, and turns it up.
    const beat = Math.abs(sin(11 * t))
    meter(g, T, 0.6 + 0.7 * seg(t, 0.1, 0.5))
    S.fig(P.look, ...Kit.closeUp(130, { k: 2.3, pose: LISTENS, v: { closed: true, mood: 'smile' } }))
    for (let i = 0; i < 3; i++) {
      const k = (2.2 * t + i / 3) % 1
      for (const side of [-1, 1])
        Kit.swoosh(
          g,
          rgba(VOLT, 1 - k),
          5 * (1 - k) + 1,
          130 + 20 * side,
          78,
          14 + 60 * k,
          12 + 40 * k,
          side > 0 ? -0.7 : 2.44,
          side > 0 ? 0.7 : 3.84,
        )
    }
    shine(g, 130, 80, 40 + 20 * beat, VOLT, 0.16)
    return
  }
  const struck = t - CROSSES
  const dash = eIn(seg(t, 0.74, CROSSES))
  const x = lerp(48, 276, dash)
  Kit.jolted(S, CROSSES, 6, () => {
    meter(g, T, struck < 0 ? 1.3 : 1.3 * Kit.waning(struck, 0, 0.3))
    const aim = Kit.chestOf(Kit.victims(S, P, 180, 206, CROSSES - 0.03, CROSSES + 0.12, CROSSES + 0.26))
    const dashing = during(dash, 0, 1)
    const pose = dash === 0 ? 'poise' : struck < 0.36 ? THROUGH : LISTENS
    for (const back of dashing ? [120, 76, 36] : [])
      S.fig(P.look, x - back * dash, 213, { k: 2, s: 0.84, pose: THROUGH, a: 0.4, tint: VOLT, ta: 0.7 })
    Kit.shadow(g, x, 212, 50)
    S.fig(P.look, x, 213, { k: 2, s: 0.84, pose, v: struck >= 0.36 ? { closed: true, mood: 'smile' } : { mood: 'stern' } })
    const left = Kit.waning(struck, 0.05, 0.32)
    if (struck > -0.06 && left > 0)
      placed(g, aim.x, aim.y, 0.16, 1, () => {
        // Sharp at both ends, and gone at once.
        const out = 130 * eOut(seg(struck, -0.06, 0.02))
        Kit.poly(g, rgba('#a0c010', left), [-out, 0, 0.2 * out, -13 * left, out, 0, 0.2 * out, 8 * left])
        Kit.poly(g, rgba('#ffffff', left), [-0.9 * out, 0, 0.2 * out, -6 * left, 0.96 * out, 0, 0.2 * out, 3 * left])
      })
    // The thunder comes after her.
    for (const [i, at] of [0.04, 0.2].entries()) {
      const since = struck - at
      if (since > 0 && since < 0.18)
        Kit.bolt(g, aim.x + 30 - 50 * i, 20, aim.x - 8 + 16 * i, 204, Math.floor(9 * t) + i, '#b8e020', 7)
      Kit.impact(g, aim.x - 8 + 16 * i, 200, 52, seg(since, 0, 0.3), VOLT, i + 2)
    }
    for (let i = 0; i < 12 && struck > 0; i++) {
      const k = seg(struck, 0, 0.5)
      rect(
        g,
        rgba(i % 2 ? '#ffffff' : VOLT, 1 - k),
        Math.round(aim.x + 130 * (hx(i, 1, 4) - 0.5) * eOut(k)),
        Math.round(aim.y - 60 * hx(i, 2, 4) * eOut(k) + 70 * k * k),
        3,
        3,
      )
    }
  })
  flare(S, '#f4ffc0', 0.5, CROSSES, CROSSES + 0.08)
}

export const blainupanUlt = {
  ult: {
    line: 'Устраняю цель.',
    side: 'l',
    d: 1.5,
    sfx: [
      [0.05, 'tech'],
      [0.35, 'buff'],
      [0.8, 'whoosh'],
      [0.95, 'crit'],
      [1.1, 'break'],
    ],
    act: fullVolume,
  },
} satisfies Partial<Kit.HeroFilms>
