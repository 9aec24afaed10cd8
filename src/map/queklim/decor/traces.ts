// What people have laid, drawn and left on the ground of the snow planet.
import { mix } from '../../../art/colours.ts'
import { hash } from '../../../core/math.ts'
import type { Overlay } from '../../decor.ts'
import type { LandPalette } from '../../lands/kit.ts'
import { area } from './variants.ts'

const { PI, floor, sin } = Math

export const TRACES: Readonly<Record<string, Overlay<LandPalette>>> = {
  /** The sun that the square is laid with, rubbed pale by fourteen years of standing about. */
  sunstones: {
    w: 11,
    h: 7,
    draw(P, _v, Z) {
      const [stone, lit, dark] = Z.ground3
      const [gold, clay, pale] = [mix(stone, '#e0a040', 0.42), mix(stone, '#b8603c', 0.34), mix(stone, lit, 0.8)]
      const joint = mix(stone, dark, 0.8)
      const [cx, cy] = [88, 56]
      P.oval(cx, cy, 86, 54, joint)
      P.oval(cx, cy, 84, 53, pale)
      P.oval(cx, cy, 79, 49, joint)
      P.oval(cx, cy, 78, 48, stone)
      for (let ray = 0; ray < 14; ray++) {
        const angle = (2 * PI * ray) / 14
        const at = (turn: number, r: number): number[] => [cx + r * Math.cos(angle + turn), cy + 0.62 * r * sin(angle + turn)]
        P.tri([...at(-0.2, 36), ...at(0, ray % 2 ? 62 : 74), ...at(0.2, 36)], ray % 2 ? clay : gold)
      }
      P.oval(cx, cy, 34, 21, joint)
      P.oval(cx, cy, 33, 20, gold)
      P.oval(cx, cy, 27, 16, mix(gold, lit, 0.4))
      // It smiles.
      for (const side of [-1, 1]) P(cx + 9 * side - 1, cy - 6, 3, 3, joint)
      P.arc(cx, cy, 13, 8, 0.4, PI - 0.4, joint)
      // Every slab has a joint.
      for (let i = 0; i < 120; i++) {
        const [x, y] = [floor(170 * hash(i, 1, 255)), floor(108 * hash(i, 2, 255))]
        if (((x - cx + 3) / 80) ** 2 + ((y - cy) / 50) ** 2 < 1) P(x + 3, y, 2 + (i % 4), 1, joint)
      }
    },
  },
  /** Somebody lay down here and waved. */
  snowangel: {
    w: 2,
    h: 2,
    draw(P, _v, Z) {
      const [, lit, dark] = Z.cap ?? Z.ground
      const hollow = mix(dark, '#5a76a4', 0.3)
      P.oval(16, 6, 3, 3, hollow)
      P.oval(16, 16, 4, 7, hollow)
      for (const side of [-1, 1]) {
        P.tri([16, 10, 16 + 13 * side, 5, 16 + 14 * side, 13, 16, 15], hollow)
        P.tri([16, 19, 16 + 2 * side, 28, 16 + 10 * side, 27, 16 + 3 * side, 17], hollow)
        P.line(16 + 13 * side, 13, 16 + 4 * side, 15, lit)
      }
      P(13, 9, 7, 1, lit)
      P(8, 28, 16, 1, lit)
    },
  },
  /** What a feast leaves on the stones. */
  confetti: {
    w: 18,
    h: 7,
    draw(P, v) {
      const [w, h] = area(v, [16, 7])
      for (let i = 0; i < 2 * w * h; i++) {
        const [x, y] = [floor((16 * w - 4) * hash(i, 1, 259)), floor((16 * h - 2) * hash(i, 2, 259))]
        P(x, y, i % 3 ? 2 : 1, 1, ['#e85a5a', '#ffd040', '#5aa8e8', '#ffffff', '#6ac87a'][i % 5])
      }
    },
  },
  /** Hopscotch, a sun, and the way to a treasure. */
  chalkings: {
    w: 6,
    h: 3,
    draw(P) {
      const [white, pink, blue] = ['rgba(250, 246, 236, 0.75)', 'rgba(255, 170, 180, 0.8)', 'rgba(160, 210, 255, 0.8)']
      const frame = (x: number, y: number, colour: string): void => {
        P(x, y, 10, 1, colour)
        P(x, y + 9, 10, 1, colour)
        P(x, y, 1, 10, colour)
        P(x + 9, y, 1, 10, colour)
      }
      for (const [i, [x, y]] of [
        [2, 14],
        [12, 9],
        [12, 19],
        [22, 14],
        [32, 9],
        [32, 19],
        [42, 14],
      ].entries()) {
        frame(x, y, i % 3 === 1 ? pink : white)
        P(x + 4, y + 3, 2, 4, i % 2 ? blue : white)
      }
      P.ring(66, 10, 5, 5, pink)
      for (let i = 0; i < 8; i++) {
        const [dx, dy] = [Math.cos((PI * i) / 4), sin((PI * i) / 4)]
        P.line(Math.round(66 + 7 * dx), Math.round(10 + 7 * dy), Math.round(66 + 10 * dx), Math.round(10 + 10 * dy), pink)
      }
      for (let x = 56; x < 84; x += 4) P(x, Math.round(32 + 4 * sin(x / 5)), 2, 1, white)
      P.line(85, 28, 91, 34, pink, 2)
      P.line(91, 28, 85, 34, pink, 2)
    },
  },
  /** Somebody looks for somebody with a lantern. */
  searchlight: {
    w: 6,
    h: 3,
    draw(P) {
      for (const [grow, a] of [
        [0, 0.2],
        [7, 0.18],
        [13, 0.2],
      ]) {
        P.ell(66, 26, 28 - grow, 17 - grow, `rgba(255, 236, 170, ${a})`)
        P.tri([2, 8, 62, 9 + grow, 54, 43 - grow], `rgba(255, 236, 170, ${0.5 * a})`)
      }
    },
    lights: () => [[66, 26, 40, '#ffe4a0', 0.3, true]],
  },
}
