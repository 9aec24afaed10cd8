// What drives and rolls on the snow planet.
import type { DecorDef } from '../../decor.ts'

type Paint = readonly [base: string, lit: string, dark: string]

const RAILCARS: Readonly<Record<string, Paint | undefined>> = {
  bronze: ['#8a6a3a', '#b8925a', '#5a4422'],
  beacon: ['#2a4a7a', '#4a6aa0', '#18304a'],
  lantern: ['#d8a830', '#f0c860', '#8a6a1a'],
}

const RED: Paint = ['#a02a2a', '#d05a4a', '#601818']

export const VEHICLES: Readonly<Record<string, DecorDef>> = {
  /** Seen from above; it drives downward. */
  tram: {
    w: 2,
    h: 4,
    up: 14,
    draw(P) {
      P.shadow(16, 74, 15, 3)
      P(15, 0, 2, 12, '#2a2c34')
      P(10, 0, 12, 2, '#2a2c34')
      P(1, 12, 30, 62, '#c84a2a')
      P(1, 12, 30, 2, '#e8805a')
      P(1, 72, 30, 2, '#6a2010')
      P(4, 8, 24, 6, '#3a3e48')
      for (let y = 18; y <= 63; y += 9) {
        P(2, y, 4, 6, '#a8c8e0')
        P(26, y, 4, 6, '#a8c8e0')
      }
      P(6, 16, 20, 54, '#d86040')
      P(6, 16, 20, 1, '#f0a080')
      P(6, 42, 20, 2, '#e8d0a0')
      P(8, 71, 16, 3, '#ffe8a0')
      P(8, 71, 16, 1, '#ffffff')
    },
  },
  car: {
    w: 2,
    h: 1,
    up: 9,
    draw(P, v) {
      const [body, lit, dark] = v === 'red' ? RED : (['#2a4a6a', '#4a6a8a', '#18304a'] as const)
      P.shadow(16, 21, 15, 3)
      P(7, 4, 16, 7, dark)
      P(8, 5, 6, 5, '#a8c8e0')
      P(16, 5, 6, 5, '#a8c8e0')
      P(8, 5, 2, 5, '#dceefa')
      P(2, 10, 28, 9, body)
      P(2, 10, 28, 1, lit)
      P(2, 17, 28, 2, dark)
      P(15, 11, 1, 6, dark)
      P(28, 12, 2, 3, '#ffe8a0')
      for (const x of [8, 24]) {
        P.oval(x, 19, 3, 3, '#16181e')
        P.oval(x, 19, 1, 1, '#8a909c')
      }
      P(7, 2, 16, 2, '#eef4fb')
      P(9, 1, 11, 1, '#ffffff')
      P(3, 9, 4, 1, '#eef4fb')
    },
  },
  railcar: {
    w: 2,
    h: 1,
    up: 8,
    draw(P, v) {
      const [body, lit, dark] = RAILCARS[v ?? ''] ?? RED
      P(0, 18, 32, 5, '#4a3a5a')
      for (let x = 1; x < 32; x += 5) P(x, 19, 2, 4, '#33263f')
      P(0, 18, 32, 1, '#8a909c')
      P.shadow(16, 18, 14, 2)
      P(3, 6, 26, 10, body)
      P(3, 6, 26, 1, lit)
      P(3, 14, 26, 2, dark)
      P(5, 3, 22, 3, dark)
      P(5, 3, 22, 1, lit)
      for (const x of [6, 13, 20]) {
        P(x, 8, 5, 4, '#ffe0a0')
        P(x, 8, 5, 1, '#fff4d8')
      }
      for (const x of [8, 23]) {
        P.oval(x, 17, 2, 2, '#16181e')
        P(x, 17, 1, 1, '#8a909c')
      }
      if (v !== 'lantern') return
      P(14, 0, 4, 3, '#fff4c0')
      P(13, 2, 6, 1, '#8a6a1a')
    },
    lights: (v) => (v === 'lantern' ? [[16, -6, 22, '#ffd890', 0.3]] : []),
  },
  cannon: {
    w: 1,
    h: 1,
    up: 9,
    draw(P) {
      P.shadow(8, 22, 8, 2)
      P.line(4, 14, 13, 3, '#2a2c34', 3)
      P.line(4, 13, 12, 3, '#5a5e6a')
      P.line(5, 17, 0, 21, '#4a3020', 2)
      for (const x of [5, 11]) {
        P.oval(x, 18, 4, 4, '#2e1c10')
        P.oval(x, 18, 3, 3, '#5a3a24')
        P(x, 15, 1, 7, '#8a6038')
        P(x - 3, 18, 7, 1, '#8a6038')
      }
    },
  },
}
