// Pets, dolls and spirits that help in the skills' films.
import type { Context } from '../../../art/canvas.ts'
import { cl, rgba } from '../../../art/numbers.ts'
import { ell, line, path, placed, poly, rect } from '../../../art/shapes.ts'
import { shards } from '../../kit/effects.ts'
import { prop, thing } from '../../kit/prop.ts'
import { Ragefleth } from '../../spirits/ragefleth.ts'
import { shine } from './props.ts'

const dog = prop((g, { barks }: { barks: boolean }) => {
  const [fur, shade, patch, dark] = ['#f4ecdf', '#cfc4b6', '#a8643c', '#1a1418']
  path(g, shade, 2.6, [-8, -2, -13, -7, -12, -10])
  for (const leg of [-7, 2]) rect(g, shade, leg, 3, 3, 5)
  for (const leg of [-3, 5]) rect(g, fur, leg, 4, 3, 5)
  ell(g, fur, 0, 0, 9.5, 6)
  ell(g, patch, -3, -2.6, 4, 2.6)
  rect(g, '#d83a3a', 2.6, -4.6, 5, 2.4)
  ell(g, fur, 8, -7, 6.4, 5.4)
  ell(g, shade, 13, -5, 2.6, 2)
  for (const ear of [3, 8]) poly(g, patch, [ear, -10, ear + 1, -16.5, ear + 5, -11])
  rect(g, dark, 9.4, -8.4, 1.6, 1.8)
  rect(g, dark, 14, -6.4, 1.8, 1.4)
  if (barks) poly(g, '#a02838', [10, -3.6, 15, -3.2, 13, -0.6, 10.6, -1])
})

/** A small white dog; `open` makes it bark. */
export const pup = (g: Context, x: number, y: number, open: boolean): void => dog(g, x, y, { barks: open })

/** The round orange pet. */
export const dethain = thing((g) => {
  const [fur, pale, ears, feet, dark] = ['#ffb040', '#ffe494', '#f4842a', '#c8601c', '#2a1a0a']
  path(g, ears, 1.8, [-8, 0, -12, -2, -11, -5, -9, -4])
  for (const foot of [-5.6, 3]) rect(g, feet, foot, 4.6, 3, 3.6)
  for (const ear of [-5, 1]) {
    poly(g, ears, [ear, -5, ear + 2, -12, ear + 5, -5])
    poly(g, pale, [ear + 1.6, -6, ear + 2.4, -9, ear + 3.6, -6])
  }
  ell(g, fur, 0, 0, 9, 7)
  ell(g, pale, 1, 3.4, 5, 2.6)
  ell(g, pale, 8, 1, 3, 2.6)
  for (const hole of [7.4, 9]) rect(g, feet, hole, 0.4, 0.8, 1.4)
  rect(g, feet, -4, -6.4, 5, 1.2)
  rect(g, dark, 3, -2.6, 1.6, 2.4)
})

const doll = prop((g, { up }: { up: number }) => {
  const [dress, skin, hair, night] = ['#5a3a7a', '#f4e4dc', '#7a5aa0', '#2c1c40']
  const lift = 18 * up
  poly(g, dress, [0, -3, 7, 12, -7, 12])
  rect(g, '#e0c060', -6, 8, 12, 1.2)
  rect(g, night, -4, 11, 3, 2)
  rect(g, night, 1, 11, 3, 2)
  ell(g, skin, 0, -7, 5, 5)
  ell(g, hair, 0, -10.5, 5.5, 3)
  poly(g, hair, [-9, -11, 0, -24, 9, -11])
  rect(g, '#e0c060', -6, -13, 12, 1.6)
  for (const eye of [-2.6, 1.4]) rect(g, night, eye, -7.6, 1.4, 2.2)
  line(g, '#8a6a4a', 1.4, 6, 0, 10, -lift)
  rect(g, '#8a6a4a', 2, -lift - 13, 16, 14)
  rect(g, '#f0ecd8', 3, -lift - 12, 14, 12)
  rect(g, '#d03030', 9, -lift - 10, 2, 5)
  rect(g, '#d03030', 9, -lift - 4, 2, 2)
})

/** A little doll that lifts its sign as `k` runs from 0 to 1. */
export function signDoll(g: Context, x: number, y: number, k: number): void {
  ell(g, 'rgba(0, 0, 0, 0.4)', x, y + 12, 9, 2.5)
  doll(g, x, y, { up: k })
}

/** The card that calls a spirit: it spins until the time `at` and breaks. True once it is gone. */
export function rageflethCard(g: Context, x: number, y: number, t: number, at: number): boolean {
  const k = cl(t / at)
  const broken = cl((t - at) / 0.12)
  if (broken >= 1) return true
  placed(g, x, y, 0.1 * Math.sin(20 * t) * (1 - k), 1, () => {
    g.scale(Math.max(0.15, Math.abs(Math.cos(2 * Math.PI * k))), 1)
    rect(g, rgba('#1a3a8a', 1 - broken), -7, -10, 14, 20)
    rect(g, rgba('#e8f0ff', 1 - broken), -6, -9, 12, 18)
    rect(g, rgba('#3a6ad0', 1 - broken), -4, -6, 8, 12)
  })
  if (broken > 0) {
    shards(g, 0.6 * broken, x, y, 10, 4, '#9ac0ff', 26)
    shine(g, x, y, 20 * broken, '#6a9aff', 1 - broken)
  }
  return false
}

/** The spirit `id`, about `h` pixels high, standing on the point; nothing when there is no such spirit. */
export function ragefleth(g: Context, id: string, x: number, y: number, h: number, a: number): void {
  Ragefleth.draw(g, id, x, y, h, { a })
}

const snowman = prop((g) => {
  const [snow, shade, cap, gold, coal] = ['#f4faff', '#c8dcf4', '#3a6ad0', '#f0c850', '#1a1a2a']
  for (const side of [-1, 1])
    path(g, '#6a4630', 1.6, [9 * side, -15, 17 * side, -21, 20 * side, -19, 17 * side, -21, 19 * side, -25])
  ell(g, shade, 0, -9, 13, 11)
  ell(g, snow, 0, -10, 12, 10.6)
  for (const button of [-13, -8]) ell(g, coal, 0, button, 1.2, 1.2)
  ell(g, snow, 0, -26, 10, 9)
  poly(g, '#d83a3a', [-9, -20, 9, -20, 10, -16, -10, -16])
  poly(g, '#a82430', [4, -17, 9, -17, 11, -6, 6, -7])
  for (const [from, to, ink] of [
    [-10, 0, cap],
    [0, 10, '#c8304a'],
  ] as const)
    poly(g, ink, [from, -32, 0, -50, to, -32])
  for (const side of [-1, 1]) {
    path(g, side < 0 ? cap : '#c8304a', 4, [7 * side, -33, 12 * side, -38, 14 * side, -33])
    ell(g, gold, 14 * side, -31.6, 2.4, 2.4)
    rect(g, coal, 4 * side - 1, -29, 2, 3)
  }
  ell(g, gold, 0, -50, 2.6, 2.6)
  rect(g, gold, -10, -34, 20, 2.4)
  poly(g, '#f08a30', [-1, -26, 7, -24.4, -1, -23])
  path(g, coal, 1, [-4, -21.4, 0, -20.4, 4, -21.4])
})

/** The round snow spirit in a jester's cap. */
export const zushin = (g: Context, x: number, y: number, s: number, a: number): void => snowman(g, x, y, { s, a })

const knight = prop((g) => {
  const [armour, shade, visor, gold, crest] = ['#d0d8e8', '#8e9ab8', '#2a2c44', '#d8b050', '#e04040']
  for (const side of [-1, 1]) {
    poly(g, '#eef4ff', [8 * side, -30, 24 * side, -55, 27 * side, -57, 25.4 * side, -53, 10 * side, -29])
    path(g, gold, 2.2, [8 * side, -37, 14 * side, -32])
  }
  poly(g, armour, [-10, 0, -8, -40, 8, -40, 10, 0])
  // The gap between the legs, the skirt's plates, the belt and the breastplate's ridge.
  poly(g, visor, [-2, 0, 0, -14, 2, 0])
  for (const plate of [-12, -17]) rect(g, shade, -9, plate, 18, 1.2)
  rect(g, crest, -9, -24, 18, 3)
  rect(g, gold, -2, -24.6, 4, 4.2)
  poly(g, shade, [-8, -38, 0, -26, 8, -38, 0, -30])
  ell(g, '#f0f0f8', 0, -48, 7, 8)
  poly(g, visor, [-6, -50, 0, -48, 6, -50, 5, -46, 0, -45, -5, -46])
  for (const slit of [-3, 0, 3]) rect(g, shade, slit - 0.4, -44, 0.9, 3)
  poly(g, crest, [-4, -54, 0, -70, 4, -54])
  for (const side of [-1, 1]) {
    poly(g, shade, [4 * side, -41, 12 * side, -42, 14 * side, -35, 7 * side, -35])
    ell(g, visor, 9 * side, -31, 2.4, 2.4)
  }
})

/** The armoured spirit with two swords. */
export const bosy = (g: Context, x: number, y: number, s: number, a: number): void => knight(g, x, y, { s, a })
