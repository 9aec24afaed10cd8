// Loplas's ultimate: her hand stops the clock, and all that has fallen stands still over them.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Lab from '../scenes/props.ts'

const { eIn, eOut, hx, lerp, placed, poly, seg, shine } = Kit
const { sin, cos, PI } = Math

/** Time stands still from the first of these to the second. */
const STOPS = 0.6
const GOES = 0.98
const SPEARS = 9

/** A clock of light, lying in the air over the floor; its hands turn by `turned`. */
function clock({ g }: Kit.CineStage, x: number, y: number, r: number, flat: number, turned: number, a: number): void {
  const at = (angle: number, share: number): Kit.Point => ({
    x: x + r * share * sin(angle),
    y: y - r * share * flat * cos(angle),
  })
  const band = (from: number, to: number, ink: string): void => {
    const outer = Kit.alongEllipse(x, y, r * from, r * from * flat)
    Kit.outlines(g, Kit.rgba(ink, a), [outer, Kit.alongEllipse(x, y, r * to, r * to * flat, 0, 2 * PI, 0)])
  }
  band(1, 0.95, '#e8dcff')
  band(0.93, 0.7, '#5a3cb0')
  band(0.7, 0.67, '#c8a8ff')
  for (let i = 0; i < 12; i++) {
    const angle = (PI * i) / 6
    const [p, q, side] = [at(angle, 0.9), at(angle, 0.74), at(angle + 0.05, 0.82)]
    const other = at(angle - 0.05, 0.82)
    poly(g, Kit.rgba(i % 3 ? '#b89aff' : '#ffffff', a), [p.x, p.y, side.x, side.y, q.x, q.y, other.x, other.y])
  }
  for (const [angle, long, ink] of [
    [turned / 12, 0.45, '#b89aff'],
    [turned, 0.64, '#ffffff'],
  ] as const) {
    const [tip, left, right, tail] = [at(angle, long), at(angle + PI / 2, 0.04), at(angle - PI / 2, 0.04), at(angle + PI, 0.1)]
    poly(g, Kit.rgba(ink, a), [tip.x, tip.y, left.x, left.y, tail.x, tail.y, right.x, right.y])
  }
}

const HALTS = poseOf([6, -6, [-44, 50], [84, 88], [-22, -12], [24, 0]], 'halts it')
const DISMISSES = poseOf([-4, 6, [-46, 52], [60, 20], [-14, -4], [16, 2]], 'lets it fall')

function readOut(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Lab.towerNight(g, T, 176)
  S.lamp({ at: [200, 60], colour: '#d8c8ff', reach: 140, shadow: '#100a28', depth: 0.55 })
  // The hands run, and stop under hers.
  const turned = t < STOPS ? 16 * eOut(seg(t, 0, STOPS)) : t < GOES ? 16 : 16 + 30 * (t - GOES)
  if (t < 0.4) {
    shine(g, 196, 110, 130, '#9a7aff', 0.7)
    clock(S, 206, 112, 78 * eOut(seg(t, 0.02, 0.24)), 1, turned, 1)
    S.fig(P.look, ...Kit.closeUp(96, { k: 2.2, pose: t < 0.12 ? 'stand' : 'reach', v: { mood: 'serious' } }))
    return
  }
  const falls = t - GOES
  const still = t > STOPS && falls < 0
  Kit.jolted(S, GOES + 0.08, 6, () => {
    const aim = Kit.rowOf(P, 232, 204).middle
    shine(g, aim, 80, 130, '#9a7aff', 0.6)
    clock(S, aim, 70, 104, 0.3, turned, 1)
    if (still) Kit.flash(g, '#1c1444', 0.36)
    Kit.victims(S, P, 232, 204, GOES + 0.09, GOES + 0.2)
    for (let i = 0; i < SPEARS; i++) {
      // They come down, hang in the air as long as she likes, and then all of them land.
      const x = aim - 84 + 21 * ((5 * i) % SPEARS)
      const hangs = 108 + 26 * hx(i, 1, 151)
      const lands = 198 + 8 * hx(i, 2, 151)
      const drop = eIn(seg(falls, 0.012 * i, 0.07 + 0.012 * i))
      const y = falls < 0 ? lerp(-30, hangs, eOut(seg(t, 0.42 + 0.014 * i, STOPS))) : lerp(hangs, lands, drop)
      const s = 1.5 + 0.7 * hx(i, 3, 151)
      if (falls > 0 && drop < 1) Kit.fireTail(g, x, y - 20, PI / 2, 90, 8, '#a8d8ff')
      Lab.iceSpear(g, x, y, s, 1)
      if (still) shine(g, x, y - 14, 18 + 3 * sin(8 * T + i), '#c8e8ff', 0.6)
      if (i % 2 === 0) Kit.impact(g, x, lands, 40, seg(falls, 0.07 + 0.012 * i, 0.36), '#a8d8ff', i + 1)
    }
    const her = t < STOPS - 0.06 ? 'raise' : still ? HALTS : DISMISSES
    Kit.shadow(g, 60, 212, 50)
    S.fig(P.look, 60, 213, {
      k: 2,
      s: 0.82,
      pose: her,
      v: her === DISMISSES ? { closed: true } : { mood: 'serious', mouth: still ? 'open' : undefined },
    })
    if (still) {
      const hand = Kit.handOf(S, P.look, 60, 213, { k: 2, s: 0.82, pose: HALTS })
      Kit.impact(g, hand.x + 6, hand.y, 36, seg(t, STOPS, STOPS + 0.28), '#e8dcff', 2)
      for (let i = 0; i < 3; i++) {
        const k = seg(t, STOPS + 0.03 * i, STOPS + 0.3 + 0.03 * i)
        if (k > 0 && k < 1)
          Kit.swoosh(g, Kit.rgba('#e8dcff', 1 - k), 7 * (1 - k) + 1, hand.x, hand.y, 30 + 170 * k, 20 + 90 * k, -0.7, 0.7)
      }
    }
  })
  if (falls > 0)
    for (let i = 0; i < 8; i++)
      placed(g, 160 + 140 * cos(i), 150 - 80 * falls * hx(i, 1, 9), 3 * t + i, 1, () =>
        poly(g, Kit.rgba('#e8f4ff', Kit.waning(falls, 0.2, 0.55)), [-3, 0, 0, -5, 3, 0, 0, 5]),
      )
}

export const loplasUlt = {
  ult: {
    line: 'Вопросы есть? Ответ: уже нет.',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.1, 'tech'],
      [0.35, 'ult'],
      [0.85, 'whoosh'],
      [1.05, 'crit'],
      [1.2, 'crit'],
      [1.35, 'break'],
    ],
    act: readOut,
  },
} satisfies Partial<Kit.HeroFilms>
