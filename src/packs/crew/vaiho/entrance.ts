// Something lies down on Vaiho's bed of its own accord at last, and she admits it at once.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { addEntrance } from '../../scene-kit.ts'

const { rect, seg } = Kit
const GREEN = '#a0ffb8'
const CLINIC = { kind: 'clinic' }

function bed(g: Context): void {
  Kit.shadow(g, 196, 194, 80)
  for (const x of [162, 226]) rect(g, '#48301c', x, 164, 4, 30)
  rect(g, '#7a5030', 161, 178, 70, 6)
  rect(g, '#c8d8c8', 166, 173, 60, 5)
  Kit.ell(g, '#ffffff', 175, 171, 9, 4)
}

const admission: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.zoom(g, 230, 190, 1.2 + 0.15 * k, () => {
    S.soft('under', T, CLINIC, 0.3)
    Kit.shine(g, 216, 176, 70, '#ffc070', 0.3)
    bed(g)
    Kit.walker(S, P, 'left', 0, 252, 196 - 5 * Math.sin(Math.PI * seg(k, 0.85, 1.1)))
    Kit.fly(S, P, k, 0.3, 1, [150, 30], [196, 168], { lift: -10, s: 1.1 })
  })
}

const caseHistory: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  S.soft('under', T, CLINIC, 0.35)
  Kit.shine(g, 200, 120, 130, GREEN, 0.2)
  S.bust(P.look, 224, Kit.BASELINE, 164, {
    v: k < 0.5 ? { mood: 'serious', blush: false } : { mood: 'smile', closed: k > 0.7, blush: true },
  })
  Kit.zoom(g, 114, 206, 1.5, () => Kit.clipboard(g, 104, 168, -0.1, seg(k, 0.1, 0.6), P))
  Kit.crosses(g, T, 104, 200, 160, 8, GREEN)
}

/** Her bottles and jars behind glass, 100 wide and 116 high. */
const pharmacy = Kit.thing((g) => {
  rect(g, '#6a4428', -50, -116, 100, 116)
  rect(g, '#a87848', -53, -119, 106, 5)
  for (let row = 0; row < 4; row++) {
    const shelf = -86 + 27 * row
    rect(g, '#241810', -46, shelf - 23, 92, 23)
    rect(g, '#a87848', -47, shelf, 94, 3)
    for (let i = 0; i < 9; i++) {
      const [x, kind] = [-44 + 10.2 * i, Kit.hx(i, row, 55)]
      const col = ['#58b878', '#d86858', '#58a0d8', '#e0b858', '#b878c8'][Math.floor(5 * kind)]
      const h = 10 + Math.round(8 * Kit.hx(i, row, 56))
      rect(g, '#d8e8e0', x + 2, shelf - h - 3, 4, 4)
      rect(g, col, x, shelf - h, 8, h)
      rect(g, '#fff8e8', x + 1, shelf - 0.6 * h, 6, 4)
    }
  }
  rect(g, '#c89860', -1, -114, 2, 114)
})

/** A made bed with its rails, 92 wide. */
const sickbed = Kit.thing((g) => {
  for (const [x, up] of [
    [-46, 42],
    [42, 60],
  ]) {
    rect(g, '#c8ccd0', x, -up, 4, up)
    Kit.ell(g, '#e8c060', x + 2, -up, 3, 3)
  }
  for (const up of [54, 44]) rect(g, '#c8ccd0', 30, -up, 14, 2)
  rect(g, '#8a9098', -44, -20, 88, 5)
  rect(g, '#e8ece8', -43, -30, 86, 11)
  Kit.poly(g, '#ffffff', [18, -32, 22, -42, 40, -42, 42, -31])
  Kit.poly(g, '#4c9c70', [-44, -34, 16, -36, 18, -14, -44, -12])
  Kit.poly(g, '#e8f4ec', [8, -36, 17, -36, 18, -14, 9, -13])
  rect(g, '#ffffff', -25, -30, 4, 12)
  rect(g, '#ffffff', -29, -26, 12, 4)
})

/** Boards, under a beam with its lamp. */
function ward(g: Context): void {
  Kit.wash(g, '#1c100c', '#6a4428')
  for (let x = -58; x < 380; x += 19) rect(g, 'rgba(12, 6, 4, 0.45)', x, 20, 2, 162)
  rect(g, '#4c2c18', 0, 14, Kit.LW, 8)
  rect(g, '#9c6838', 0, 14, Kit.LW, 1)
  rect(g, '#2a1a10', 159.5, 22, 1, 16)
  Kit.poly(g, '#3c7c58', [148, 46, 154, 37, 166, 37, 172, 46])
  Kit.ell(g, '#fff0b0', 160, 47, 8, 4)
  Kit.ground(g, 182, '#5c3c24', '#24140c', 'rgba(0, 0, 0, 0.35)')
}

const surgeryHours: Kit.Shot = (S, P, k) => {
  const { g, T } = S
  Kit.settle(g, k, 1, () => {
    ward(g)
    Kit.kalvoss(g, 262, 26)
    pharmacy(g, 66, 146)
    sickbed(g, 266, 186)
    Kit.shine(g, 160, 30, 130, '#ffc070', 0.35 + 0.04 * Math.sin(11 * T))
    Kit.stand(g, GREEN)
    Kit.presents(S, P, -1)
  })
}

addEntrance('vaiho', {
  d: 3.2,
  line: 'Билетик здоров. А вот вы бледненький. Куда же вы? Дверку я уже заперла.',
  sfx: [
    [0.35, 'whoosh'],
    [1, 'ticket'],
    [1.25, 'shuffle'],
    [1.65, 'glint'],
    [2.1, 'heal'],
  ],
  act: Kit.shots([1.1, 2.1], [admission, caseHistory, surgeryHours]),
})
