// Gladryn: the hands race to twelve, and the clock strikes with everything that is in the sky.
import type { Context } from '../../../art/canvas.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { VIOLET } from './props.ts'

const { ell, eIn, eOut, hx, lerp, placed, poly, rect, seg, shine, skyOf, stageEdges } = Kit
const { sin, cos, PI } = Math

const TWELVE = 0.7
const STRIKES = 1

/** The face of the tower's clock, 60 in half its width. */
const dial = Kit.prop((g) => {
  ell(g, '#5c3c7c', 0, 0, 64, 64)
  ell(g, '#d8a848', 0, 0, 60, 60)
  ell(g, '#f4e8ff', 0, 0, 54, 54)
  ell(g, '#dcc8f4', 0, 0, 30, 30)
  ell(g, '#f4e8ff', 0, 0, 27, 27)
  for (let hour = 0; hour < 12; hour++)
    placed(g, 0, 0, (PI * hour) / 6, 1, () => {
      if (hour % 3) rect(g, '#5c3c7c', -1.6, -51, 3.2, 9)
      else poly(g, '#8c3ca8', [-5, -52, 5, -52, 0, -36])
    })
  for (let minute = 0; minute < 60; minute++) placed(g, 0, 0, (PI * minute) / 30, 1, () => rect(g, '#8c6cac', -0.5, -53.4, 1, 3))
})

const pointer = Kit.prop((g, { long }: { long: boolean }) => {
  const r = long ? 48 : 32
  poly(g, '#2c1850', [-3, 8, -4, -0.5 * r, -7, -0.66 * r, 0, -r, 7, -0.66 * r, 4, -0.5 * r, 3, 8])
  poly(g, '#7c54b0', [-1, 8, -2, -0.5 * r, 0, -r, 0, 8])
})

function clock(S: Kit.CineStage, x: number, y: number, s: number, turned: number): void {
  dial(S, x, y, { s })
  pointer(S, x, y, { s, rot: turned / 12, long: false })
  pointer(S, x, y, { s, rot: turned, long: true })
  ell(S.g, '#f0c050', x, y, 4 * s, 4 * s)
}

/** Roofs after the rain, with a tower that the clock belongs to. */
function town(g: Context): void {
  const [left, right] = stageEdges(g)
  skyOf(g, '#120a2c', '#a8588c', [0.5, '#3c2068'], [0.75, '#6c3480'])
  for (const [row, [wall, roof, lit]] of [
    ['#4c2c6c', '#6c4088', '#8c58a4'],
    ['#2c1848', '#442868', '#6c4490'],
  ].entries())
    for (let x = left - 20, i = 0; x < right + 40; x += 34, i++) {
      const [w, y] = [26 + 8 * hx(i, row, 3), 164 + 12 * row - 26 * hx(i, row, 4)]
      rect(g, wall!, x, y, w, 50)
      poly(g, roof!, [x - 3, y + 1, x + 0.5 * w, y - 16, x + w + 3, y + 1])
      poly(g, lit!, [x - 3, y + 1, x + 0.5 * w, y - 16, x + 0.5 * w, y - 12, x + 3, y + 1])
      for (const pane of [5, 15]) if (hx(i, pane, row + 5) > 0.4) rect(g, '#ffd890', x + pane, y + 8, 4, 6)
    }
  Kit.vgrad(g, 188, Kit.LH, [
    [0, '#8c68b0'],
    [0.3, '#4c3078'],
    [1, '#1c0e34'],
  ])
  for (let i = 0; i < 26; i++)
    rect(g, Kit.rgba('#e0c8ff', 0.5), lerp(left, right, hx(i, 1, 9)), 192 + 20 * hx(i, 2, 9), 14 + 20 * hx(i, 3, 9), 1)
}

const tower = Kit.prop((g) => {
  rect(g, '#6c4c8c', -46, -40, 92, 150)
  for (let row = 0; row < 9; row++)
    for (let i = 0; i < 5; i++) rect(g, '#54386c', -44 + 19 * i + (row % 2 ? 9 : 0), -36 + 15 * row, 1.4, 14)
  rect(g, '#8c68ac', -52, -48, 104, 9)
  poly(g, '#442868', [-50, -48, 0, -112, 50, -48])
  poly(g, '#6c4490', [-50, -48, 0, -112, -8, -48])
  rect(g, '#f0c050', -1.5, -126, 3, 16)
})

const CHECKS = poseOf([-4, -8, [-44, 50], [56, 148], [-14, -4], [14, 2]], 'checks the time')

function strikeTheHour(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'gladryn town', town)
  S.lamp({ at: [160, 50], colour: '#e8d0ff', reach: 150, shadow: '#180c34', depth: 0.55 })
  if (t < 0.44) {
    // Three seconds, she said. The clock makes haste.
    tower(S, 220, 110, { s: 1.3 })
    shine(g, 220, 104, 120, '#e8c8ff', 0.5)
    clock(S, 220, 104, 1.12, lerp(-4.6, -1.2, eIn(seg(t, 0, 0.44))) * PI)
    S.fig(P.look, ...Kit.closeUp(82, { pose: CHECKS, v: { mood: 'sly' } }))
    return
  }
  const struck = t - STRIKES
  const turned = lerp(-1.2 * PI, 0, eOut(seg(t, 0.44, TWELVE)))
  Kit.jolted(S, STRIKES, 7, () => {
    tower(S, 160, 94, { s: 0.86 })
    shine(g, 160, 88, 90, VIOLET, 0.5)
    clock(S, 160, 88, 0.74, turned)
    const aim = Kit.victims(S, P, 78, 206, STRIKES, STRIKES + 0.16)
    const top = { x: 160, y: 54 }
    const hers = t < TWELVE ? 'raise' : struck < 0 ? 'lift' : struck < 0.34 ? 'strike' : 'proud'
    Kit.shadow(g, 258, 212, 50)
    const her = [
      258,
      213,
      { k: 2, s: 0.84, flip: true, pose: hers, v: { mouth: struck < 0.34 ? 'open' : undefined, closed: struck >= 0.34 } },
    ] as const
    S.fig(P.look, ...her)
    const hand = Kit.handOf(S, P.look, ...her)
    if (t > TWELVE && struck < 0.2) {
      // The long hand has caught the sky; from there it goes to hers, and from hers to them.
      const beat = Math.floor(11 * t)
      Kit.bolt(g, 176, 22, top.x, top.y, beat, VIOLET, 5)
      if (struck < 0) Kit.bolt(g, top.x, top.y, hand.x, hand.y, beat + 3, VIOLET, 3)
      Kit.impact(g, top.x, top.y, 40, seg(t, TWELVE, TWELVE + 0.34), '#e0b8ff', 2)
    }
    if (struck < 0) {
      if (t > TWELVE) shine(g, hand.x, hand.y, 50, VIOLET, 0.9)
      return
    }
    const left = Kit.waning(struck, 0.04, 0.3)
    Kit.swoosh(g, Kit.rgba(VIOLET, left), 34 * left, 250, 60, 160, 128, 0.5 * PI, lerp(0.6, 1.05, eOut(struck / 0.08)) * PI)
    Kit.swoosh(g, Kit.rgba('#ffffff', left), 12 * left, 250, 60, 160, 128, 0.5 * PI, lerp(0.6, 1.05, eOut(struck / 0.08)) * PI)
    for (const [i, aside] of [-44, 0, 44].entries()) {
      const since = struck - 0.05 * i
      if (since > 0 && since < 0.26)
        Kit.bolt(g, aim.x + aside + 26, 22, aim.x + aside + 18, 200, Math.floor(9 * t) + 5 * i, VIOLET, 5)
      Kit.impact(g, aim.x + aside + 18, 202, 40, seg(since, 0, 0.32), '#e0b8ff', i + 4)
    }
    // Twelve strokes, and each is a ring of bronze in the air.
    for (let i = 0; i < 3; i++) {
      const k = (2.4 * struck + i / 3) % 1
      Kit.swoosh(g, Kit.rgba('#ffe0a0', 1 - k), 6 * (1 - k) + 1, 160, 88, 50 + 90 * k, 50 + 60 * k, 3.6, 5.8)
    }
  })
  Kit.flare(S, '#f0e0ff', 0.5, STRIKES, STRIKES + 0.12)
  if (struck > 0.3) Kit.sparks(g, T, 160 + 52 * cos(3 * T), 88 + 52 * sin(3 * T), 8, 2, '#e0b8ff', 20)
}

export const gladrynUlt = {
  ult: {
    line: 'Шутка. Гром через три секунды.',
    side: 'r',
    d: 1.5,
    sfx: [
      [0.1, 'glint'],
      [0.45, 'whoosh'],
      [0.7, 'swing'],
      [1, 'break'],
      [1.1, 'crit'],
    ],
    act: strikeTheHour,
  },
} satisfies Partial<Kit.HeroFilms>
