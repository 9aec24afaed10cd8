// Kaiskyn: her doll spins in a ring of ice, until the true one says a word.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { eIn, eOut, lerp, rect, seg, shine, skyOf } = Kit
const { sin, cos, PI } = Math

const RISES = 0.4
const WORD = 1.02

/** As dolls on a musical box do. */
const TURNS = [
  poseOf([0, 4, [-150, -196], [150, 196], [-4, 0], [16, -70]], 'on one leg'),
  poseOf([0, -4, [-96, -84], [96, 84], [-4, 0], [16, -70]], 'arms wide'),
] as const

function spinTheDoll(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  skyOf(g, '#140c2c', '#7c5cb0', [0.6, '#3c2468'])
  Kit.stars(g, T, 40, 6, 0.8, 150)
  const said = t - WORD
  const ring = (x: number, y: number, rx: number, near: boolean, size: number): void => {
    for (let i = 0; i < 12; i++) {
      const angle = 5 * T + (PI * i) / 6
      const [dx, dy] = [rx * cos(angle), 0.24 * rx * sin(angle)]
      if (dy > 0 !== near) continue
      const aims = Kit.sm(seg(t, WORD - 0.16, WORD - 0.04))
      Kit.crystal(
        g,
        x + dx,
        y + dy + size * 0.5 * (1 - aims),
        size * (0.9 + 0.3 * sin(angle)),
        lerp(-PI / 2, dx > 0 ? 0.1 : PI - 0.1, aims),
      )
    }
  }
  const doll = (x: number, y: number, k: number, s: number): void =>
    S.fig(P.look, x, y, { k, s, behind: Math.floor(7 * t) % 4 === 1, pose: TURNS[Math.floor(3.5 * t) % 2]!, v: { closed: true } })
  if (t < RISES) {
    const grown = eOut(seg(t, 0, 0.2))
    shine(g, 160, 170, 120, '#8adfff', 0.5)
    ring(160, 150, 104 * grown, false, 50)
    doll(160, 266, 2.3, 1)
    ring(160, 150, 104 * grown, true, 50)
    return
  }
  // Behind her toy she bends down herself; one sees no more than her eyes.
  const risen = eOut(seg(t, RISES, 0.66))
  const size = 172
  const foot = lerp(340, 213, risen)
  shine(g, 160, 110, 130, '#b890ff', 0.7 * risen)
  S.bust(P.look, 160, foot, size, { tint: '#1c0e3c', ta: 0.86 })
  const glare = seg(t, 0.66, 0.8)
  for (const side of S.deserted ? [] : [-1, 1]) {
    const [x, y] = [160 + 0.083 * size * side, foot - 0.54 * size]
    shine(g, x, y, 9 + 5 * Kit.dying(t, WORD, 1.3), '#ffd870', 0.8 * glare)
    Kit.poly(g, Kit.rgba('#fff4c0', glare), [x - 7, y - 1, x + 7, y - 2 * side - 1, x + 5, y + 2.4, x - 5, y + 2.4])
  }
  Kit.jolted(S, WORD, 5, () => {
    Kit.around(S, P, 160, WORD + 0.08)
    if (said < 0) ring(160, 176, 62, false, 26)
    Kit.shadow(g, 160, 211, 34)
    if (said < 0) doll(160, 211, 2, 0.5)
    else S.fig(P.look, 160, 211, { k: 2, s: 0.5, pose: 'cheer', v: { mood: 'smile' } })
    if (said < 0) {
      ring(160, 176, 62, true, 26)
      return
    }
    // Brys': all of it goes where she looked.
    for (let i = 0; i < 12; i++) {
      const side = i % 2 ? 1 : -1
      const k = eIn(seg(said, 0.012 * i, 0.08 + 0.012 * i))
      const at = { x: 160 + side * lerp(50, 108 + 4 * (i % 4), k), y: 150 + 8 * (i >> 1) }
      if (k < 1) Kit.fireTail(g, at.x, at.y, side > 0 ? 0 : PI, 60, 6, '#8adfff')
      if (said < 0.3) Kit.crystal(g, at.x - 12 * side, at.y, 28, side > 0 ? 0 : PI, Kit.waning(said, 0.18, 0.3))
    }
    for (const side of [-1, 1]) Kit.impact(g, 160 + 106 * side, 166, 48, seg(said, 0.07, 0.42), '#8adfff', 3 + side)
  })
  Kit.flare(S, '#c8f0ff', 0.4, WORD, WORD + 0.1)
  rect(g, '#140a30', 0, Kit.FLOOR, Kit.LW, 30)
}

export const kaiskynUlt = {
  ult: {
    line: 'Даю одно слово: брысь.',
    side: 'r',
    d: 1.4,
    sfx: [
      [0.15, 'glint'],
      [0.6, 'whoosh'],
      [1.02, 'break'],
    ],
    act: spinTheDoll,
  },
} satisfies Partial<Kit.HeroFilms>
