// Grobrax with the bat: a star falls, and he sends it on to whom it may concern.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, eIn, eOut, lerp, placed, poly, seg, shine } = Kit
const { sin, cos, PI } = Math

export const WHITE = '#ffffff'
export const TRAIL = '#ffe7a0'
export const STAR = '#fff2b0'

const HIT = 0.62
/** The picture holds its breath as they meet. */
const HELD = 0.1
const LANDS = 0.98

/** A star that has seen much: five points with a lit and a dark side, and craters. */
const fallen = Kit.prop((g) => {
  for (let i = 0; i < 10; i += 2) {
    const at = (n: number, r: number): [number, number] => [r * sin((PI * n) / 5), -r * cos((PI * n) / 5)]
    poly(g, i > 1 && i < 7 ? '#d08820' : '#eca838', [0, 0, ...at(i, 30), ...at(i + 1, 15)])
    poly(g, i > 3 && i < 9 ? '#f8c850' : '#fff0a8', [0, 0, ...at(i - 1, 15), ...at(i, 30)])
  }
  for (const side of [-1, 1]) Kit.rect(g, '#5c3410', 4 * side - 1.2, -5, 2.4, 5)
  Kit.path(g, '#5c3410', 1.6, [-4, 4, 0, 6, 4, 4])
})

/** Both hands on the bat, far behind the shoulder, and then far round. */
const STANCE = poseOf([-12, 12, [-64, -118], [-50, -150], [-30, -12], [34, 6]], 'at bat')
const SWINGS = poseOf([18, -8, [62, 78], [70, 84], [-44, -50], [46, -4]], 'swings through')

function strikeTheStar(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  backdrop(S, P, 0.6, '#05040a')
  const v = { mood: 'serious' } as const
  const batted = (place: Kit.Stance, rot: number, s: number): Kit.Point =>
    Kit.wielding(S, P, place, (hand, other) => Kit.bat(g, (hand!.x + other!.x) / 2, (hand!.y + other!.y) / 2, rot, s), [1, -1])
  if (t < 0.42) {
    // He has seen it, and it has seen him.
    const k = eIn(seg(t, 0, 0.5))
    const [x, y, s] = [lerp(300, 236, k), lerp(36, 78, k), lerp(0.4, 1.4, k)]
    Kit.fireTail(g, x, y, 2.3, 150, 22 * s, '#ffb840')
    shine(g, x, y, 70 * s, '#ffd860', 0.8)
    fallen(S, x, y, { s, grows: true, rot: 5 * t })
    batted([104, 266, { k: 2.3, pose: STANCE, v }], -2.1 + 0.05 * sin(20 * t), 2.2)
    return
  }
  const swing = eOut(seg(t, HIT - 0.12, HIT))
  const met = t >= HIT && t < HIT + HELD
  const struck = t - LANDS
  Kit.jolted(S, struck > 0 ? LANDS : HIT, struck > 0 ? 7 : 5, () => {
    const aim = Kit.chestOf(Kit.victims(S, P, 258, 206, LANDS, LANDS + 0.16))
    const meets = { x: 152, y: 112 }
    const done = struck > 0.2
    const place: Kit.Stance = [
      74,
      213,
      { k: 2, s: 0.86, pose: done ? 'proud' : swing > 0 ? SWINGS : STANCE, v: done ? { mood: 'smile' } : v },
    ]
    Kit.shadow(g, 74, 212, 56)
    if (done) {
      Kit.wielding(S, P, place, (hand) => Kit.bat(g, hand!.x, hand!.y, 1.2, 1.5))
    } else batted(place, swing > 0 ? lerp(-1.6, -0.1, swing) : -2.1, 1.6)
    const left = Kit.waning(t, HIT + HELD, HIT + 0.3)
    if (swing > 0 && left > 0) {
      Kit.swoosh(g, Kit.rgba(TRAIL, left), 30 * left, 84, 124, 84, 70, -2, lerp(-1.9, -0.1, swing))
      Kit.swoosh(g, Kit.rgba(WHITE, left), 10 * left, 84, 124, 84, 70, -1.7, lerp(-1.6, -0.1, swing))
    }
    if (met) {
      Kit.speedLines(g, T, meets.x, meets.y, 80, WHITE, 0.9, 46)
      Kit.impact(g, meets.x, meets.y, 74, 0.16, '#ffd860', 2)
      fallen(S, meets.x + 2 * sin(90 * t), meets.y, { s: 0.9, rot: 2 })
      return
    }
    const k = t < HIT ? eIn(seg(t, 0.2, HIT)) : seg(t, HIT + HELD, LANDS)
    const [from, to] = t < HIT ? [{ x: 320, y: 10 }, meets] : [meets, aim]
    const [x, y] = [lerp(from.x, to.x, k), lerp(from.y, to.y, k)]
    if (struck < 0) {
      Kit.fireTail(g, x, y, Math.atan2(to.y - from.y, to.x - from.x), 120, 17, '#ffb840')
      shine(g, x, y, 50, '#ffd860', 0.9)
      fallen(S, x, y, { s: 0.75, rot: 16 * t })
      return
    }
    // It goes through all of them, and up again to where it came from.
    Kit.impact(g, aim.x, aim.y, 88, seg(struck, 0, 0.34), '#ffd860', 4)
    const home = eOut(seg(struck, 0.04, 0.36))
    const up = { x: lerp(aim.x, 226, home), y: lerp(aim.y, 48, home) }
    Kit.fireTail(g, up.x, up.y, -1.9, 90 * (1 - home) + 10, 9, '#ffd860')
    fallen(S, up.x, up.y, { s: lerp(0.75, 0.2, home), grows: true, rot: 16 * t })
    shine(g, up.x, up.y, 26 + 20 * home, STAR, 0.9)
    for (let i = 0; i < 9; i++) {
      const [way, angle] = [100 * eOut(struck / 0.4), 0.7 * i + 0.3]
      placed(g, aim.x + way * cos(angle), aim.y + 0.8 * way * sin(angle), 0, 1, () =>
        Kit.star5(g, 0, 0, 7 * (1 - struck / 0.4), 9 * T + i, STAR),
      )
    }
  })
}

export const grobraxUlt = {
  ult: {
    line: 'Загадывайте, отбиваю!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.35,
    sfx: [
      [0.15, 'glint'],
      [0.62, 'crit'],
      [0.68, 'whoosh'],
    ],
    act: strikeTheStar,
  },
} satisfies Partial<Kit.HeroFilms>
