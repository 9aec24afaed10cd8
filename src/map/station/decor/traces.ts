// What people do with the station's floors and walls: what they spread out, project, lose and look through.
import { hash } from '../../../core/math.ts'
import type { Overlay } from '../../decor.ts'
import type { Zone } from '../zones.ts'
import * as c from './palette.ts'

const { cos, floor, PI, round, sin } = Math

export const TRACES: Readonly<Record<string, Overlay<Zone>>> = {
  /** Light that falls through an open door, so many tiles wide and long: "4x3". */
  beam: {
    w: 1,
    h: 1,
    draw(P, v) {
      const [w, h] = String(v ?? '2x4')
        .split('x')
        .map((n) => 16 * Number(n))
      for (let y = 0; y < h; y++) {
        const left = 1 - (1 - y / h) ** 1.4
        for (const [inset, a] of [
          [-3, 0.14],
          [0, 0.2],
          [4, 0.16],
        ]) {
          const edge = inset - round(0.34 * y)
          P(edge, y, w - 2 * edge, 1, `rgba(255, 240, 204, ${(a * (1 - left * left)).toFixed(3)})`)
        }
      }
    },
  },
  /** The plan of a defence, drawn by one of the defenders and walked over by the other. */
  plan: {
    w: 4,
    h: 2,
    draw(P) {
      P(2, 3, 62, 29, 'rgba(4, 6, 16, 0.45)')
      P(0, 0, 62, 29, '#e8dcb8')
      P(1, 1, 60, 27, '#f8f0d4')
      for (const x of [20, 41]) {
        P(x, 1, 1, 27, '#d8c89c')
        P(x + 1, 1, 1, 27, '#ffffff')
      }
      const wall = '#3a6a9c'
      for (const [x, y, w, h] of [
        [5, 5, 16, 8],
        [5, 17, 12, 8],
        [26, 4, 11, 9],
        [43, 5, 14, 7],
        [43, 17, 14, 8],
      ]) {
        P(x, y, w, h, wall)
        P(x + 1, y + 1, w - 2, h - 2, '#bcd8ea')
      }
      // Who comes from where, and who stands in the way.
      const red = '#d03a34'
      P.line(31, 13, 31, 20, red, 2)
      P.tri([27, 19, 36, 19, 31, 25], red)
      P.line(43, 14, 37, 17, red, 2)
      P.line(20, 15, 25, 17, red, 2)
      for (const [x, y, colour] of [
        [29, 26, '#2c8a5a'],
        [35, 26, '#e8a030'],
      ] as const) {
        P.oval(x, y, 2, 2, '#5a4a34')
        P.oval(x, y - 1, 2, 2, colour)
      }
      for (const [x, y] of [
        [8, 21],
        [17, 13],
        [24, 22],
        [37, 9],
        [47, 14],
        [56, 8],
      ]) {
        P.oval(x, y, 2, 1, '#7a4c2c')
        for (const dx of [-2, 0, 2]) P(x + dx, y - 3 + (dx ? 1 : 0), 1, 1, '#7a4c2c')
      }
    },
    lights: () => [[31, 12, 42, '#ffe8b8', 0.2]],
  },
  /** A game for four that nobody will leave before it is over. */
  boardgame: {
    w: 2,
    h: 1,
    draw(P) {
      P(-1, 2, 26, 17, 'rgba(10, 4, 16, 0.5)')
      P(-2, 0, 26, 17, '#8a6a3c')
      P(-2, 0, 26, 16, '#f4e8c4')
      const fields = ['#d84a48', '#3c78c0', '#e8a030', '#48985a']
      // The way round, and the moon in the middle.
      for (let i = 0; i < 5; i++) for (const y of [1, 12]) P(-1 + 5 * i, y, 4, 3, fields[(i + y) % 4])
      for (const x of [-1, 19]) for (const y of [5, 9]) P(x, y, 4, 2, fields[(x + y + 4) % 4])
      P.oval(11, 8, 5, 3, '#28346c')
      P.oval(11, 8, 2, 2, '#fff0b0')
      for (const [x, y, colour] of [
        [5, 2, '#d84a48'],
        [20, 7, '#3c78c0'],
      ] as const) {
        P(x, y, 3, 2, '#2a1828')
        P(x, y - 5, 3, 6, colour)
        P(x, y - 5, 1, 2, '#ffffff')
      }
    },
  },
  /** A belt for the post, so many tiles long, with what has been lying on it since the power went. */
  belt: {
    w: 4,
    h: 1,
    draw(P, v) {
      const h = 16 * (Number(v) || 4)
      P(0, 0, 64, h, '#27323c')
      for (let y = 4; y < h; y += 16) {
        for (let i = 0; i < 5; i++) {
          P.line(32, y + i, 8, y + 8 + i, '#384854')
          P.line(32, y + i, 56, y + 8 + i, '#384854')
        }
      }
      for (const x of [0, 59]) {
        P(x, 0, 5, h, c.steelDk)
        P(x, 0, 1, h, c.steelHi)
        P(x + 1, 0, 3, h, c.yellow)
        for (let y = 0; y < h; y += 8) P(x + 1, y, 3, 4, '#3a3420')
      }
      for (let y = 6, i = 0; y < h - 18; y += 21, i++) {
        const x = 8 + floor(26 * hash(i, 1, 81))
        P(x + 2, y + 2, 20, 13, 'rgba(4, 6, 16, 0.5)')
        if (i % 3 === 1) {
          P(x, y, 20, 13, '#8a5c34')
          P(x, y, 20, 11, '#c08a50')
          P(x, y, 20, 1, '#e0b47c')
          P(x + 9, y, 2, 13, '#d0483c')
          P(x, y + 5, 20, 2, '#d0483c')
          P(x + 7, y + 4, 6, 4, '#f07a60')
        } else {
          P(x, y, 20, 13, '#c8bca0')
          P(x, y, 20, 12, '#fbf4e0')
          P.line(x, y, x + 10, y + 7, '#b8a888')
          P.line(x + 19, y, x + 10, y + 7, '#b8a888')
          P.oval(x + 10, y + 6, 2, 2, i % 3 ? '#3a78c0' : '#c83a44')
        }
      }
    },
  },
  /** The clock of a lobby, let into its floor. It has three hours too many. */
  floorclock: {
    w: 8,
    h: 4,
    draw(P, _v, Z) {
      const at = (hour: number, r: number): [number, number] => {
        const angle = (PI * hour) / 6 - PI / 2
        return [round(64 + 57 * r * cos(angle)), round(32 + 27 * r * sin(angle))]
      }
      P.oval(64, 33, 63, 31, 'rgba(10, 14, 40, 0.4)')
      P.oval(64, 32, 62, 31, Z.trimDk)
      P.oval(64, 31, 61, 30, Z.trim)
      P.oval(64, 32, 57, 27, '#16244c')
      P.oval(64, 32, 42, 19, '#203464')
      P.ring(64, 32, 42, 19, '#5c84c4')
      // The hours that went by in a second.
      const lost: number[] = [64, 32]
      for (let hour = 0; hour <= 3; hour += 0.25) lost.push(...at(hour, 0.72))
      P.tri(lost, '#a83c68')
      for (let hour = 0; hour < 3; hour += 0.5) P.line(64, 32, ...at(hour, 0.7), '#e8709c')
      for (let hour = 0; hour < 60; hour++) P.dot(...at(hour / 5, 0.95), '#8aa8dc')
      for (let hour = 0; hour < 12; hour++) {
        const [x, y] = at(hour, 0.86)
        const size = hour % 3 ? 1 : 2
        P(x - size, y - size, 2 * size + 1, 2 * size + 1, Z.trim)
        if (size > 1) P(x - 1, y - 1, 3, 3, '#fff4cc')
      }
      P.line(64, 32, ...at(3, 0.62), '#fff4cc', 3)
      P.line(64, 32, ...at(0, 0.8), '#fff4cc', 2)
      P.oval(64, 32, 4, 3, Z.trim)
      P.oval(64, 31, 2, 1, '#ffffff')
    },
    lights: () => [[64, 32, 62, '#ffdc9c', 0.14]],
  },
  /** What the pistol that judges has thrown onto the floor: itself in profile, and its mark. */
  verdict: {
    w: 5,
    h: 2,
    draw(P) {
      const light = '#7ff0ff'
      P(0, 0, 80, 31, 'rgba(20, 60, 110, 0.72)')
      P(0, 0, 80, 1, light)
      P(0, 30, 80, 1, light)
      for (let y = 3; y < 30; y += 3) P(0, y, 80, 1, 'rgba(127, 240, 255, 0.12)')
      for (const x of [0, 79]) P(x, 0, 1, 31, light)
      // Barrel, drum, grip, and the eye that finds fault.
      P(22, 8, 26, 7, light)
      P(44, 6, 2, 2, light)
      P(12, 7, 15, 10, '#d8fcff')
      P.tri([10, 14, 20, 16, 15, 27, 6, 27], light)
      P.ring(24, 19, 4, 3, light)
      P.oval(19, 12, 3, 3, '#0c2a50')
      P(18, 11, 2, 2, '#ff5a6a')
      P.line(14, 5, 22, 8, '#d8fcff', 2)
      // Seven of ten.
      P(56, 5, 16, 4, '#ffe070')
      P.line(70, 7, 62, 25, '#ffe070', 4)
    },
    lights: () => [[40, 14, 52, '#5ad0ff', 0.3, true]],
  },
  /** A lit window between a booth and the store that is watched from it. */
  lookout: {
    w: 3,
    h: 2,
    draw(P, _v, Z) {
      P(1, 1, 46, 21, Z.trimDk)
      P(1, 1, 46, 1, Z.trim)
      P(3, 3, 42, 17, '#7a5424')
      P(3, 3, 42, 9, '#ffc868')
      P(3, 3, 42, 4, '#ffe4a4')
      // Racks, the lane between them, and a loader.
      for (const [x, w] of [
        [4, 12],
        [34, 10],
      ]) {
        P(x, 5, w, 12, '#4a3018')
        for (let i = 1; i < w - 2; i += 3)
          for (const y of [6, 10, 14]) P(x + i, y, 2, 2, hash(i, y, 84) > 0.5 ? '#c8843c' : '#6a94a8')
      }
      P.tri([20, 12, 30, 12, 36, 20, 14, 20], '#c08c44')
      P(21, 10, 8, 5, '#2c2014')
      P(26, 6, 1, 9, '#2c2014')
      P(24, 3, 1, 14, Z.trimDk)
      P.line(30, 18, 42, 4, 'rgba(255, 255, 255, 0.35)', 2)
      P(1, 20, 46, 2, Z.trim)
    },
    lights: () => [[24, 12, 46, '#ffb850', 0.3]],
  },
}
