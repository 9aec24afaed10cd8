// Pets, dolls and spirits that help in the skills' films.
import type { Context } from '../../../art/canvas.ts'
import { cl, rgba } from '../../../art/numbers.ts'
import { ell, line, placed, poly, rect } from '../../../art/shapes.ts'
import { shards } from '../../kit/effects.ts'
import { prop, thing } from '../../kit/prop.ts'
import { Ragefleth } from '../../spirits/ragefleth.ts'
import { addGlow } from './props.ts'

const dog = prop((g, { barks }: { barks: boolean }) => {
  for (const leg of [-6, -1, 4]) rect(g, '#e0d8cc', leg, 4, 2, 4)
  ell(g, '#f0e8dc', 0, 0, 9, 6)
  ell(g, '#f0e8dc', 8, -6, 6, 5)
  for (const ear of [3, 8]) poly(g, '#a0603a', [ear, -9, ear + 1, -15, ear + 4, -10])
  rect(g, '#1a1418', 10, -7, 1, 1)
  rect(g, '#1a1418', 13, -5, 2, barks ? 3 : 1)
})

/** A small white dog; `open` makes it bark. */
export const pup = (g: Context, x: number, y: number, open: boolean): void => dog(g, x, y, { barks: open })

/** The round orange pet. */
export const dethain = thing((g) => {
  for (const foot of [-5, 3]) rect(g, '#e07020', foot, 5, 2, 3)
  for (const ear of [-5, 1]) poly(g, '#ff8a20', [ear, -5, ear + 2, -11, ear + 4, -5])
  ell(g, '#ffb040', 0, 0, 9, 7)
  ell(g, '#ffe080', -2, -2, 5, 3)
  ell(g, '#ffd0a0', 8, 1, 3, 2.5)
  rect(g, '#2a1a0a', 3, -2, 1, 2)
})

const doll = prop((g, { up }: { up: number }) => {
  const lift = 18 * up
  poly(g, '#5a3a7a', [0, -3, 7, 12, -7, 12])
  ell(g, '#f4e4dc', 0, -7, 5, 5)
  ell(g, '#7a5aa0', 0, -10.5, 5.5, 3)
  for (const eye of [-2, 2]) rect(g, '#5a3a7a', eye, -7, 1, 2)
  line(g, '#8a6a4a', 1, 6, 0, 10, -lift)
  rect(g, '#f0ecd8', 3, -lift - 12, 14, 12)
  rect(g, '#d03030', 9, -lift - 10, 2, 5)
  rect(g, '#d03030', 9, -lift - 4, 2, 2)
})

/** A little doll that lifts its sign as `k` runs from 0 to 1. */
export const signDoll = (g: Context, x: number, y: number, k: number): void => doll(g, x, y, { up: k })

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
    addGlow(g, x, y, 20 * broken, '#6a9aff', 1 - broken)
  }
  return false
}

/** The spirit `id`, about `h` pixels high, standing on the point; nothing when there is no such spirit. */
export function ragefleth(g: Context, id: string, x: number, y: number, h: number, a: number): void {
  Ragefleth.draw(g, id, x, y, h, { a })
}

const snowman = prop((g) => {
  ell(g, '#f0f8ff', 0, -10, 12, 11)
  ell(g, '#ffffff', 0, -26, 10, 9)
  poly(g, '#3a6ad0', [-10, -32, 0, -50, 10, -32])
  for (const side of [-1, 1]) {
    ell(g, '#3a6ad0', 12 * side, -34, 3, 3)
    rect(g, '#1a1a2a', 4 * side - 1, -29, 2, 3)
  }
  rect(g, '#e04040', -3, -23, 6, 2)
})

/** The round snow spirit in a jester's cap. */
export const zushin = (g: Context, x: number, y: number, s: number, a: number): void => snowman(g, x, y, { s, a })

const knight = prop((g) => {
  const [armour, shade, visor, gold] = ['#d0d8e8', '#8e9ab8', '#2a2c44', '#d8b050']
  poly(g, armour, [-10, 0, -8, -40, 8, -40, 10, 0])
  // The gap between the legs, the skirt's plates, the belt and the breastplate's ridge.
  poly(g, visor, [-2, 0, 0, -14, 2, 0])
  for (const plate of [-12, -17]) rect(g, shade, -9, plate, 18, 1)
  rect(g, '#e04040', -9, -24, 18, 3)
  poly(g, shade, [-8, -38, 0, -26, 8, -38, 0, -30])
  ell(g, '#f0f0f8', 0, -48, 7, 8)
  poly(g, visor, [-6, -50, 0, -48, 6, -50, 5, -46, 0, -45, -5, -46])
  poly(g, '#e04040', [-4, -54, 0, -70, 4, -54])
  for (const side of [-1, 1]) {
    poly(g, shade, [4 * side, -41, 12 * side, -42, 14 * side, -35, 7 * side, -35])
    line(g, '#e8f0ff', 2, 8 * side, -30, 26 * side, -54)
    line(g, gold, 2, 9 * side, -36, 14 * side, -32)
    ell(g, visor, 9 * side, -31, 2, 2)
  }
})

/** The armoured spirit with two swords. */
export const bosy = (g: Context, x: number, y: number, s: number, a: number): void => knight(g, x, y, { s, a })
