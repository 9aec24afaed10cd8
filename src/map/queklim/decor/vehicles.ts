// What drives and rolls on the snow planet.
import type { DecorDef } from '../../decor.ts'

type Paint = readonly [base: string, lit: string, dark: string]

const RAILCARS: Readonly<Record<string, Paint | undefined>> = {
  bronze: ['#8a6a3a', '#b8925a', '#5a4422'],
  beacon: ['#2a4a7a', '#4a6aa0', '#18304a'],
  lantern: ['#d8a830', '#f0c860', '#8a6a1a'],
}

const SNOW = '#eef4fb'

const RED: Paint = ['#a02a2a', '#d05a4a', '#601818']

export const VEHICLES: Readonly<Record<string, DecorDef>> = {
  /** It comes down the street: its roof, and its front with the lamp on. */
  tram: {
    w: 2,
    h: 4,
    up: 14,
    draw(P) {
      P.shadow(16, 77, 16, 3)
      // The roof with its vents, and the bow on the wire.
      P(2, 13, 28, 31, '#6e2c20')
      P(3, 12, 26, 31, '#a8452e')
      P(5, 13, 22, 29, '#bc5a3e')
      for (const y of [20, 28, 36]) P(5, y, 22, 1, '#a8452e')
      P(11, 30, 10, 8, '#5a4a48')
      P(11, 30, 10, 2, '#8a7a74')
      for (const x of [9, 22]) P.line(x, 2, 16, 25, '#2a2c34')
      P(6, 0, 20, 2, '#2a2c34')
      P(6, 0, 20, 1, '#8a909c')
      P(4, 12, 9, 5, SNOW)
      P(20, 38, 8, 4, SNOW)
      P(3, 42, 26, 2, SNOW)
      // The front.
      P(1, 44, 30, 31, '#6e1e12')
      P(2, 44, 28, 30, '#c84a2a')
      P(2, 44, 2, 30, '#e8805a')
      P(5, 45, 22, 6, '#16181e')
      for (const [x, w] of [
        [7, 3],
        [11, 5],
        [17, 4],
        [22, 3],
      ])
        P(x, 47, w, 2, '#ffd040')
      P(3, 52, 26, 12, '#3a1a14')
      P(4, 53, 24, 10, '#ffd890')
      P(4, 53, 24, 2, '#fff4d0')
      P(19, 56, 5, 5, '#5a3a34')
      P(18, 60, 7, 3, '#22345c')
      P(18, 55, 7, 2, '#22345c')
      for (const x of [11, 20]) P(x, 53, 1, 10, '#3a1a14')
      P(2, 65, 28, 2, '#f0e0c0')
      P.oval(16, 69, 4, 4, '#8a6a2a')
      P.oval(16, 69, 3, 3, '#fff4c0')
      P(15, 68, 2, 2, '#ffffff')
      for (const x of [5, 24]) P(x, 69, 3, 2, '#ffd070')
      P(0, 73, 32, 3, '#2a2c34')
      P(0, 73, 32, 1, '#8a909c')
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
