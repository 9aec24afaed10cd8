// Tiboth's ultimate: the Star Knight's own three kicks, and the star from the opening titles.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { eOut, hx, lerp, placed, poly, seg, shine } = Kit
const { sin, cos, PI } = Math
const { GOLD } = Vrofetha

/** When each kick lands, and to which side. */
const KICKS = [
  [0.7, 1],
  [0.85, -1],
  [1, 1],
] as const
const POSES_AT = 1.25

const HIGH = poseOf([-22, 10, [-70, -110], [-34, 20], [-4, 4], [108, 100]], 'kicks high')
const WINDS = poseOf([14, -6, [-80, -60], [50, 110], [-30, -50], [50, -40]], 'winds up')
const KNIGHT = poseOf([-6, -4, [-60, 60], [130, 158], [-30, -12], [44, 6]], 'the pose of the titles')

/** A star like a cut stone: each point has a lit and a shaded side. */
const gem = Kit.prop((g) => {
  const at = (i: number, r: number): [number, number] => [r * sin((PI * i) / 5), -r * cos((PI * i) / 5)]
  for (let i = 0; i < 10; i += 2) {
    const [tip, before, after] = [at(i, 50), at(i - 1, 22), at(i + 1, 22)]
    poly(g, i > 1 && i < 7 ? '#d88a18' : '#f0b028', [0, 0, ...tip, ...after])
    poly(g, i > 3 && i < 9 ? '#ffd050' : '#fff0a0', [0, 0, ...before, ...tip])
  }
  poly(g, '#fffbe0', [0, -8, 3, -2, 9, 0, 3, 3, 0, 10, -3, 3, -9, 0, -3, -2])
})

function starlight(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Vrofetha.stage(g, GOLD)
  S.lamp({ at: [160, 30], colour: '#fff0b0', reach: 140, shadow: '#14123c', depth: 0.55 })
  if (t < 0.44) {
    // As in the titles: on one knee, then the eyes.
    Kit.lightCone(g, '#fff4c0', 0.3, 160, 160, 90)
    const up = t > 0.26
    for (let i = 0; i < 8; i++) {
      const k = seg(t, 0.02 * i, 0.3 + 0.02 * i)
      const [angle, r] = [0.8 * i + 3 * k, 130 * (1 - k) + 30]
      gem(S, 160 + r * cos(angle), 120 + 0.6 * r * sin(angle), { s: 0.16 + 0.1 * k, grows: true, rot: 4 * k })
    }
    S.fig(P.look, 160, up ? 266 : 240, { k: 2.4, pose: up ? WINDS : 'kneel', v: up ? { mood: 'stern' } : { closed: true } })
    return
  }
  const burst = t - POSES_AT
  const last = KICKS.findLast(([at]) => t >= at - 0.07)
  const since = last ? t - last[0] : -1
  Kit.jolted(S, burst > 0 ? POSES_AT : (last?.[0] ?? 9), burst > 0 ? 6 : 3, () => {
    if (burst > 0) {
      const grown = eOut(burst / 0.16)
      shine(g, 160, 110, 170 * grown, GOLD, 0.8)
      gem(S, 160, 112, { s: 1.9 * grown, grows: true, rot: lerp(-1.2, 0, grown) })
    }
    for (let i = 0; i < 14 && burst > 0; i++) {
      const way = 50 + eOut(burst / 0.4) * (70 + 60 * hx(i, 1, 8))
      const angle = (PI * i) / 7
      placed(g, 160 + way * cos(angle), 116 + 0.62 * way * sin(angle), 0, 1, () =>
        gem(S, 0, 0, { s: 0.24 * Kit.waning(burst, 0.2, 0.5), grows: true, rot: 3 * T + i }),
      )
    }
    Kit.around(S, P, 160, ...KICKS.map(([at]) => at), POSES_AT + 0.05)
    const flip = last ? last[1] < 0 : false
    const kicking = since > -0.07 && since < 0.09
    // He goes to meet them, and is back in the middle for the end.
    const x = 160 + (kicking ? 20 * (flip ? -1 : 1) : 0)
    const hop = burst > 0 ? 0 : 12 * Math.abs(sin(PI * seg(since, -0.07, 0.09)))
    Kit.shadow(g, x, 212, 50)
    const pose = burst > 0 ? KNIGHT : kicking ? HIGH : WINDS
    S.fig(P.look, x, 213 - hop, {
      k: 2,
      s: 0.82,
      flip: burst > 0 ? false : flip,
      pose,
      v: { mouth: 'open', mood: burst > 0 ? 'smile' : 'stern' },
    })
    for (const [i, [at, side]] of KICKS.entries()) {
      const hit = t - at
      if (hit < -0.06 || hit > 0.3) continue
      const foot = { x: 160 + 78 * side, y: 124 }
      const left = Kit.waning(hit, 0.02, 0.2)
      const [from, to] = side > 0 ? [1.5, -0.2] : [1.64, 3.34]
      Kit.swoosh(g, Kit.rgba('#ffe080', left), 18 * left, 160, 132, 68, 60, from, lerp(from, to, seg(hit, -0.06, 0)))
      Kit.impact(g, foot.x + 12 * side, foot.y + 18, 42, seg(hit, 0, 0.3), '#ffd040', i + 1)
      for (let j = 0; j < 5; j++) {
        const way = 20 + 60 * eOut(seg(hit, 0, 0.3))
        const angle = (side > 0 ? 0 : PI) + 0.5 * (j - 2)
        if (hit > 0)
          gem(S, foot.x + way * cos(angle), foot.y + 18 + way * sin(angle), { s: 0.2 * left, grows: true, rot: 6 * hit + j })
      }
    }
  })
  Kit.flare(S, '#fff0c0', 0.5, POSES_AT, POSES_AT + 0.1)
}

export const tibothUlt = {
  ult: {
    line: 'Сияй, звёздный свет!',
    side: 'l',
    d: 1.6,
    sfx: [
      [0.05, 'ult'],
      [0.45, 'swing'],
      [0.7, 'crit'],
      [0.85, 'crit'],
      [1, 'crit'],
      [1.35, 'star4'],
    ],
    act: starlight,
  },
} satisfies Partial<Kit.HeroFilms>
