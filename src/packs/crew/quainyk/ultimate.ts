// Quainyk: a beam that she calls down from orbit.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { backdrop, ell, eOut, FLOOR, foeCenter, foes, lerp, lighter, line, placed, poly, rect, rgba, seg, addGlow } = Kit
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

function beam(g: Context, col: string, x: number, top: number, half: number): void {
  lighter(g, () => {
    rect(g, rgba(col, 0.7), x - half, top, 2 * half, Kit.LH - top)
    rect(g, rgba('#fff0d0', 0.7), x - 0.35 * half, top, 0.7 * half, Kit.LH - top)
  })
}

function inOrbit(S: Kit.CineStage): void {
  const { g, t, T } = S
  const charge = seg(t, 0.15, 0.55)
  const y = Math.round(70 + 1.5 * Math.sin(3 * T))
  S.bg('space', T, { planet: { x: 160, y: 340, r: 180, kind: 'queklim' } })
  if (t > 0.55) beam(g, '#ff8a30', 160, y + 18, 12 * eOut(seg(t, 0.55, 0.75)))
  craft(g, 160, y)
  addGlow(g, 160, y + 20, 6 + 28 * charge, '#ff9a40', charge)
}

function onTheGround(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  backdrop(S, P, 0.3, '#2a0800')
  foes(S, P, { flash: 0.5 })
  beam(g, '#ff7a20', foeCenter(P).x, 0, lerp(30, 70, eOut(seg(t, CUT, CUT + 0.3))))
  Kit.embers(g, T, 60, 2, 0, Kit.LW, FLOOR)
  Kit.flare(S, '#ffffff', 1, CUT, CUT + 0.14)
}

const fireFromOrbit = (S: Kit.CineStage, P: Kit.CutInProps): void => (S.t < CUT ? inOrbit(S) : onTheGround(S, P))

Kit.addFilms('quainyk', {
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
})
