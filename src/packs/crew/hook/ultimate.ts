// Todrem: she has an idea, and it falls from the sky on fire.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eIn, ell, eOut, flare, hx, lerp, path, placed, poly, seg, shine } = Kit

/** When her shovel meets the rock, and where; then it comes down among them. */
const BATTED = 0.82
const MEETS = { x: 150, y: 112 }
const LANDS = 1
export const FLAME = '#ff7a20'

/** A rock that glows in its cracks, 26 in half its width. */
const meteor = Kit.prop((g) => {
  poly(g, '#5c3830', [-26, -4, -20, -19, -5, -26, 12, -23, 24, -12, 26, 5, 17, 20, 1, 26, -15, 21, -25, 9])
  poly(g, '#8c5c48', [-24, -4, -19, -17, -5, -24, 10, -21, 4, -10, -10, -4, -16, 6])
  for (const [x, y, r] of [
    [-8, -13, 5],
    [11, 3, 6],
    [-9, 11, 4],
  ] as const) {
    ell(g, '#3c201c', x, y, r, r * 0.8)
    ell(g, '#5c3830', x + 1, y + 1, r * 0.7, r * 0.5)
  }
  for (const crack of [
    [-25, 2, -14, 0, -8, 5, 2, 1, 4, -10, 14, -14],
    [2, 1, 8, 12, 18, 15],
    [-8, 5, -6, 20],
  ]) {
    path(g, '#ff7a20', 3.4, crack)
    path(g, '#fff0a0', 1.4, crack)
  }
})

/** Over her shoulder, with the free hand up: she has an idea. */
const INSPIRED = poseOf([-6, -10, [-122, -172], [44, 120], [-14, -4], [14, 2]], 'has an idea')
const READY = poseOf([-14, 12, [-60, -116], [-46, -150], [-32, -14], [36, 8]], 'ready to bat')
const BATS = poseOf([20, -8, [64, 80], [70, 86], [-44, -50], [46, -4]], 'bats it on')

function fly(S: Kit.CineStage, { x, y }: Kit.Point, heading: number, s: number): void {
  const { g, t, T } = S
  Kit.fireTail(g, x, y, heading, 150 * s, 27 * s, FLAME)
  shine(g, x, y, 70 * s, FLAME, 0.8)
  for (let i = 0; i < 6; i++) {
    const back = 12 + 13 * i
    Kit.billow(g, x - back * s * Math.cos(heading), y - back * s * Math.sin(heading), (34 - 4 * i) * s, Kit.FIRE, {
      k: 0.1 + 0.12 * i,
      seed: i + Math.floor(14 * T),
      flat: 1,
    })
  }
  meteor(S, x, y, { s, grows: true, rot: 7 * t })
}

function callTheFireball(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  backdrop(S, P, 0.55, '#1a0800')
  const dig = (place: Kit.Stance, rot: number, len: number): Kit.Point =>
    Kit.wielding(
      S,
      P,
      place,
      (hand, other) =>
        Kit.shovel(g, other ? (hand!.x + other.x) / 2 : hand!.x, other ? (hand!.y + other.y) / 2 : hand!.y, rot, len, 1),
      place[2].pose === INSPIRED ? [1] : [1, -1],
    )
  if (t < 0.42) {
    const k = eIn(seg(t, 0, 0.46))
    if (k > 0) fly(S, { x: lerp(330, 232, k), y: lerp(10, 84, k) }, 2.4, lerp(0.3, 1.3, k))
    dig([104, 284 - 8 * Kit.hump(seg(t, 0.04, 0.2)), { k: 2.6, pose: INSPIRED, v: { mouth: 'open', mood: 'smile' } }], -0.35, 74)
    return
  }
  const struck = t - LANDS
  const swing = eOut(seg(t, BATTED - 0.1, BATTED))
  Kit.jolted(S, struck > 0 ? LANDS : BATTED, struck > 0 ? 8 : 4, () => {
    if (struck > 0) {
      const k = eOut(seg(struck, 0, 0.12))
      for (const [ink, w, y] of [
        ['#5c2c1c', 1, 0],
        ['#ff7a20', 0.86, 1],
        ['#2c100c', 0.76, 2],
      ] as const)
        ell(g, ink, 256, 204 + y, 78 * w * k, 13 * w * k)
    }
    const aim = Kit.victims(S, P, 256, 206, LANDS + 0.02)
    const glad = struck > 0.12
    const place: Kit.Stance = [
      70,
      213 - (glad ? 12 * Math.abs(Math.sin(12 * t)) : 0),
      { k: 2, s: 0.86, pose: glad ? INSPIRED : swing > 0 ? BATS : READY, v: { mouth: 'open', mood: 'smile' } },
    ]
    Kit.shadow(g, 70, 212, 50)
    dig(place, glad ? -0.35 : swing > 0 ? lerp(-1.7, -0.15, swing) : -2.2, 52)
    const left = Kit.waning(t, BATTED, 1.04)
    if (swing > 0 && left > 0) Kit.swoosh(g, Kit.rgba('#ffe0b0', left), 26 * left, 78, 126, 80, 66, -2, lerp(-1.9, -0.1, swing))
    if (struck < 0) {
      const [from, to, k] =
        t < BATTED ? [{ x: 330, y: 0 }, MEETS, eIn(seg(t, 0.3, BATTED))] : [MEETS, { x: aim.x, y: 176 }, seg(t, BATTED, LANDS)]
      fly(S, { x: lerp(from.x, to.x, k), y: lerp(from.y, to.y, k) }, Math.atan2(to.y - from.y, to.x - from.x), 0.8)
      Kit.impact(g, MEETS.x, MEETS.y, 64, seg(t, BATTED, BATTED + 0.24), '#ffd070', 2)
      return
    }
    Kit.billow(g, aim.x, 184 - 60 * struck, 76, Kit.SMOKE, {
      k: seg(struck, 0.04, 0.5),
      a: 0.7 * Kit.waning(struck, 0.16, 0.36),
      seed: 5,
    })
    Kit.impact(g, aim.x, 190, 96, seg(struck, 0, 0.35), '#ffa040', 4)
    for (let i = 0; i < 12; i++) {
      const k = seg(struck, 0, 0.36)
      const [side, up] = [(hx(i, 1, 7) - 0.5) * 190 * eOut(k), 96 * hx(i, 2, 7) * Math.sin(Math.PI * k)]
      placed(g, aim.x + side, 204 - up, 8 * k + i, 1, () => poly(g, i % 2 ? '#5c3830' : '#ff9a30', [-5, -3, 3, -5, 6, 1, -1, 5]))
    }
    Kit.flames(g, aim.x, Kit.FLOOR + 2, 130, 46 * eOut(struck / 0.14), T)
  })
  flare(S, '#ffd0a0', 0.5, LANDS, LANDS + 0.1)
}

export const hookUlt = {
  ult: {
    line: 'Мрак объявляет катаклизьму!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.35,
    sfx: [
      [0.1, 'confirm'],
      [0.5, 'whoosh'],
      [1, 'break'],
    ],
    act: callTheFireball,
  },
} satisfies Partial<Kit.HeroFilms>
