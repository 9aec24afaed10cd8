// Quainyk: a beam that she calls down from orbit.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { arc, backdrop, ell, eOut, FLOOR, flare, foeCenter, foes, jolted } = Kit
const { lerp, lighter, line, placed, poly, rect, rgba, seg, shine, shockRing } = Kit
const CUT = 0.85

function craft(g: Context, x: number, y: number): void {
  const gold = '#d8b050'
  const brass = '#8a6428'
  placed(g, x, y, 0, 1, () => {
    rect(g, brass, -20, -2, 40, 3)
    for (const left of [-52, 18]) {
      rect(g, '#a8c0e8', left - 1, -9, 36, 17)
      for (let cell = 0; cell < 10; cell++) rect(g, '#2a50b0', left + 7 * (cell % 5), cell < 5 ? -8 : 0, 6, 7)
    }
    line(g, gold, 1, 5, -12, 9, -24)
    poly(g, brass, [-5, 9, 5, 9, 9, 18, -9, 18])
    poly(g, gold, [-8, -14, 8, -14, 12, -9, 12, 7, 8, 11, -8, 11, -12, 7, -12, -9])
    rect(g, '#fff0b0', -9, -9, 2, 16)
    rect(g, '#a83a20', -12, -3, 24, 4)
    ell(g, '#fff0d0', 0, -1, 2.5, 2.5)
  })
}

function beam(g: Context, col: string, x: number, top: number, bottom: number, half: number): void {
  lighter(g, () => {
    for (const share of [1.2, 1, 0.7])
      rect(g, rgba(col, share > 1 ? 0.15 : 0.35), x - share * half, top, 2 * share * half, bottom - top)
    rect(g, rgba('#fff0d0', 0.7), x - 0.35 * half, top, 0.7 * half, bottom - top)
  })
}

function inOrbit(S: Kit.CineStage): void {
  const { g, t, T } = S
  const charge = seg(t, 0.15, 0.55)
  const fired = eOut(seg(t, 0.55, 0.75))
  const y = Math.round(70 + 1.5 * Math.sin(3 * T) - 4 * fired)
  S.bg('space', T, { tint: 'queklim', planet: { x: 160, y: 340, r: 180, kind: 'queklim' } })
  if (fired > 0) {
    beam(g, '#ff8a30', 160, y + 18, 186, 12 * fired)
    shine(g, 160, 186, 70 * fired, '#ff8a30', 1)
    lighter(g, () => arc(g, rgba('#fff0d0', 0.8), 2, 160, 186, 220 * (t - 0.55), 40 * (t - 0.55)))
  }
  craft(g, 160, y)
  shine(g, 160, y + 20, 6 + 28 * charge, '#ff9a40', charge)
  shockRing(g, '#ff9a40', 1, 160, y + 20, 44 * (1 - ((2 * charge) % 1)), charge < 1 ? charge : 0)
}

function onTheGround(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const { x, y } = foeCenter(P)
  const half = lerp(30, 70, eOut(seg(t, CUT, CUT + 0.3)))
  backdrop(S, P, 0.3, '#2a0800')
  jolted(S, CUT + 0.1, 3, () => {
    beam(g, '#ff7a20', x, 0, y + 36, half + Math.sin(50 * T))
    ell(g, '#ffb060', x, y + 36, 1.2 * half, 0.2 * half)
    foes(S, P, { flash: 0.5 })
    shine(g, x, y + 36, 1.6 * half, '#ff7a20', 0.5)
    for (const at of [CUT, 1.15]) {
      const k = seg(t, at, at + 0.4)
      lighter(g, () => arc(g, rgba('#fff0d0', 1 - k), 3, x, y + 36, 190 * k, 36 * k))
    }
  })
  Kit.embers(g, 2 * T, 60, 2, x - 110, x + 110, FLOOR)
  flare(S, '#ffffff', 1, CUT, CUT + 0.14)
}

const fireFromOrbit = (S: Kit.CineStage, P: Kit.CutInProps): void => (S.t < CUT ? inOrbit(S) : onTheGround(S, P))

export const quainykUlt = {
  ult: {
    line: 'Конечная, просьба выйти.',
    side: 'r',
    d: 1.55,
    sfx: [
      [0.1, 'tech'],
      [0.55, 'warp'],
      [0.9, 'crit'],
      [1, 'rumble'],
    ],
    act: fireFromOrbit,
  },
} satisfies Partial<Kit.HeroFilms>
