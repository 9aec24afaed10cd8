// How each kind of help shows on an ally.
import type { Context } from '../../../art/canvas.ts'
import { cl, eOut, hx, rgba } from '../../../art/numbers.ts'
import { glow, lighter, line, poly, rect } from '../../../art/shapes.ts'
import { hexShield } from '../../kit/effects.ts'
import type { TeamKind } from '../tables.ts'
import { addGlow, arc, flower } from './props.ts'

/** From the feet of a small figure to its chest. */
export const CHEST = 46

/** The effect on the ally `i` with its feet at the point, `t` seconds after it began; `T` is the film's clock. */
export type TeamEffect = (g: Context, x: number, y: number, t: number, i: number, T: number) => void

/** The veil over the backdrop. */
export const TEAM_TINT: Readonly<Record<TeamKind, string>> = {
  heal: '#04140a',
  shield: '#04101c',
  buff: '#141004',
  speed: '#140804',
  bloom: '#04141a',
  guard: '#140404',
}

export const TEAM_FX: Readonly<Record<TeamKind, TeamEffect>> = {
  heal(g, x, y, t, i, T) {
    addGlow(g, x, y - CHEST, 40, '#60ff90', 0.5 * (1 - 0.6 * cl(t / 0.6)))
    for (let j = 0; j < 5; j++) {
      const phase = (0.8 * T + hx(j, i, 3)) % 1
      const plus = rgba('#a0ffb8', (1 - phase) * cl(4 * t))
      const plusX = Math.round(x + (hx(j, i, 4) - 0.5) * 34)
      const plusY = Math.round(y - 10 - 80 * phase)
      rect(g, plus, plusX - 3, plusY, 7, 1)
      rect(g, plus, plusX, plusY - 3, 1, 7)
    }
  },

  shield: (g, x, y, t, i, T) => hexShield(g, x, y - CHEST, 38 * eOut(t / 0.35), 0.9 * cl(3 * t), T + i, '#9ad8ff'),

  buff(g, x, y, t, i, T) {
    const k = cl(t / 0.5)
    lighter(g, () => {
      arc(g, rgba('#ffd060', 0.8 * (1 - 0.5 * k)), 2, x, y, 26 * eOut(k), 6 * eOut(k))
      glow(g, x, y - CHEST, 34, '#ffd060', 0.35 * (1 - 0.5 * k))
    })
    for (let j = 0; j < 3; j++) {
      const phase = (1.1 * T + j / 3 + 0.2 * i) % 1
      const arrow = rgba('#ffe080', (1 - phase) * cl(4 * t))
      const tipX = Math.round(x + 14 * (j - 1))
      const tipY = Math.round(y - 30 - 60 * phase)
      poly(g, arrow, [tipX, tipY - 5, tipX + 4, tipY, tipX - 4, tipY])
      rect(g, arrow, tipX - 1, tipY, 2, 5)
    }
  },

  speed(g, x, y, t, i, T) {
    TEAM_FX.buff(g, x, y, t, i, T)
    lighter(g, () => {
      for (let j = 0; j < 5; j++) {
        const from = x - 30 - ((120 * T + 23 * j) % 40)
        const height = y - 20 - 14 * j
        line(g, rgba('#ffb070', 0.6 * cl(3 * t)), 1, from, height, from + 16 + 20 * hx(j, i, 5), height)
      }
    })
  },

  bloom(g, x, y, t, _i, T) {
    const k = eOut(t / 0.5)
    for (let j = 0; j < 6; j++) {
      const angle = (2 * Math.PI * j) / 6 + 1.5 * T
      const petals = j % 2 ? '#f4d8e4' : '#bff0f0'
      flower(g, x + 22 * k * Math.cos(angle), y - 2 + 5 * k * Math.sin(angle), 4, T + j, petals, 0.9 * cl(3 * t))
    }
    addGlow(g, x, y - CHEST, 34, '#8adfff', 0.3 * k)
  },

  guard: (g, x, y, t, _i, T) => hexShield(g, x, y - CHEST, 40 * eOut(t / 0.35), 0.9 * cl(3 * t), T, '#ff8a70'),
}
