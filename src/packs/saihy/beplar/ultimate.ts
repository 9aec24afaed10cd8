// Beplar's ultimate: everything must go, and the whirlwind takes him at his word.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { eOut, hx, lerp, poly, rect, seg, shine } = Kit
const { sin, cos, PI } = Math

const BLOWS = 0.62
const TAKEN = 1.2
const WIND = ['#2c8c74', '#4cc49a', '#8cf0c4', '#e0fff0'] as const

const tag = Kit.prop((g, { dear }: { dear: boolean }) => {
  poly(g, dear ? '#ffd840' : '#fffdf4', [-13, 0, -7, -7, 13, -7, 13, 7, -7, 7])
  Kit.ell(g, '#5c3c30', -8, 0, 1.6, 1.6)
  Kit.path(g, '#d0242e', 1.8, [0, 4.6, 7, -4.6])
  rect(g, '#d0242e', -2, -4.6, 3.4, 3.4)
  rect(g, '#d0242e', 6, 1.4, 3.4, 3.4)
})

/** A funnel of air from the point up, its far or its near half. */
function funnel(g: Context, T: number, x: number, y: number, h: number, w: number, near: boolean): void {
  const n = 11
  for (let i = 0; i < n; i++) {
    const up = i / (n - 1)
    const [at, half] = [x + 0.12 * w * sin(5 * T - 4 * up) * up, w * (0.1 + 0.44 * up ** 1.3)]
    const row = y - h * up
    if (!near) Kit.ell(g, Kit.rgba(WIND[i % 2]!, 0.42), at, row, half, 0.2 * half + 5)
    const turn = 11 * T + 1.9 * i
    const from = (near ? 0.1 : PI + 0.1) + 0.5 * sin(turn)
    Kit.swoosh(
      g,
      Kit.rgba(WIND[near ? 2 + (i % 2) : 1]!, near ? 0.9 : 0.8),
      6 + 6 * up,
      at,
      row,
      half,
      0.2 * half + 3,
      from,
      from + 2.4,
    )
  }
}

const SWEEPS = poseOf([-20, -10, [-128, -160], [150, 120], [-70, -110], [62, 110]], 'swept off his feet')

function everythingMustGo(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  Saihy.store(g)
  const tags = (n: number, fall: number): void => {
    for (let i = 0; i < n; i++) {
      const k = (fall * (0.7 + 0.6 * hx(i, 1, 4)) + hx(i, 2, 4)) % 1
      tag(S, lerp(-30, 350, hx(i, 3, 4)), 20 + 200 * k, { s: 0.8 + 0.4 * hx(i, 4, 4), rot: 4 * k + i, dear: i % 2 === 0 })
    }
  }
  if (t < 0.42) {
    // The sign beside him says where, and he says how much.
    tags(9, t)
    S.fig(P.look, ...Kit.closeUp(252, { k: 2.3, pose: 'cheer', v: { mouth: 'open', mood: 'smile' } }))
    return
  }
  const wind = eOut(seg(t, BLOWS, 0.86))
  if (t < TAKEN) {
    Kit.flash(g, '#0c2c40', 0.35 + 0.2 * wind)
    const middle = 226
    // His double throws one star, and where it lands the wind rises.
    Saihy.double(S, 'saiplyr', 66, 156, 1, { swing: t < 0.52 ? 1.9 : 0.5 })
    const k = seg(t, 0.5, BLOWS)
    const star = Kit.thrown({ x: 110, y: 104 }, { x: middle, y: 196 }, k, 26)
    const lifted = seg(t, 0.74, TAKEN)
    if (wind > 0) funnel(g, T, middle, 206, 170 * wind, 190 * wind, false)
    for (const [i, one] of P.foes.slice(0, 3).entries()) {
      const angle = 9 * lifted + 2.1 * i
      const around = seg(lifted, 0, 0.3)
      const [x, y] = [
        middle + lerp(46 * (i - 1), 52 * cos(angle), around),
        206 - lerp(0, 34 + 34 * i, eOut(lifted)) + 10 * sin(angle) * around,
      ]
      Kit.placed(g, x, y - 32, 5 * lifted * (i % 2 ? -1 : 1), 1, () =>
        Kit.foe(S, one, { x: 0, y: 32, scale: 66 / one.s, hit: t > BLOWS ? (t - BLOWS) % 0.4 : -1, aloft: lifted > 0 }),
      )
    }
    if (lifted > 0) Saihy.bicycle(g, middle + 66 * cos(8 * lifted + 2), 150 - 50 * lifted, 9 * lifted, 1.1, 20 * T)
    if (wind > 0) funnel(g, T, middle, 206, 170 * wind, 190 * wind, true)
    if (k > 0 && k < 1) {
      Kit.fireTail(g, star.x, star.y, 0.7, 60, 7, '#ffe080')
      Kit.star5(g, star.x, star.y, 13, 20 * T, '#ffd030')
    }
    Kit.impact(g, middle, 200, 70, seg(t, BLOWS, BLOWS + 0.3), '#8cf0c4', 3)
    tags(7, 2 * t)
    return
  }
  // From below: all of it goes round up there, and so does he.
  const gone = t - TAKEN
  Kit.skyOf(g, '#8c4c5c', '#f4b070', [0.5, '#d88060'])
  shine(g, 160, 118, 120, '#e0fff0', 0.7)
  for (let i = 8; i > 0; i--) {
    const r = 24 * i
    Kit.ell(g, Kit.rgba(WIND[i % 2 ? 0 : 1]!, 0.3), 160 + 6 * sin(5 * T + i), 120, 1.25 * r, 0.86 * r)
    Kit.swoosh(
      g,
      Kit.rgba(WIND[2 + (i % 2)]!, 0.9),
      4 + i,
      160 + 6 * sin(5 * T + i),
      120,
      1.25 * r,
      0.86 * r,
      7 * T + 2.3 * i,
      7 * T + 2.3 * i + 2.6,
    )
  }
  const at = (i: number, r: number): Kit.Point => ({ x: 160 + 1.3 * r * cos(5 * gone + i), y: 122 + 0.8 * r * sin(5 * gone + i) })
  for (const [i, one] of P.foes.slice(0, 3).entries()) {
    const { x, y } = at(2.1 * i + 0.6, 92)
    Kit.placed(g, x, y, 7 * gone + 2 * i, 1, () => Kit.foe(S, one, { x: 0, y: 26, scale: 56 / one.s, aloft: true }))
  }
  const bike = at(3.9, 96)
  Saihy.bicycle(g, bike.x, bike.y, 8 * gone, 1.3, 20 * T)
  for (let i = 0; i < 14; i++) {
    const { x, y } = at(1.7 * i, 50 + 8 * (i % 9))
    tag(S, x, y, { s: 0.9, rot: 6 * gone + i, dear: i % 2 === 0 })
  }
  Kit.placed(g, 160, 122, lerp(-0.5, 1.4, gone / 0.5), lerp(1.12, 0.84, gone / 0.5), () =>
    S.fig(P.look, 0, 62, { k: 2, s: 0.8, pose: SWEEPS, v: { mouth: 'open', mood: 'smile' } }),
  )
}

export const beplarUlt = {
  ult: {
    line: 'Сметаем всё! Включая продавца!',
    side: 'r',
    v: { mouth: 'open' },
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'whoosh'],
      [0.95, 'ult'],
      [1.2, 'whoosh'],
      [1.4, 'crit'],
    ],
    act: everythingMustGo,
  },
} satisfies Partial<Kit.HeroFilms>
