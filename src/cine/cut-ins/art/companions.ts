// Pets, dolls and spirits that help in the skills' films.
import type { Context } from '../../../art/canvas.ts'
import { cl, rgba } from '../../../art/numbers.ts'
import { ell, line, placed, poly, rect } from '../../../art/shapes.ts'
import { shards } from '../../kit/effects.ts'
import { Ragefleth } from '../../spirits/ragefleth.ts'
import { shine } from './props.ts'

/** A small white dog; `open` makes it bark. */
export function pup(g: Context, x: number, y: number, open: boolean): void {
  const fur = '#f0e8dc'
  const legs = '#e0d8cc'
  const ears = '#a0603a'
  const dark = '#1a1418'
  placed(g, x, y, 0, 1, () => {
    for (const leg of [-6, -1, 4]) rect(g, legs, leg, 4, 2, 4)
    ell(g, fur, 0, 0, 9, 6)
    ell(g, fur, 8, -6, 6, 5)
    for (const ear of [3, 8]) poly(g, ears, [ear, -9, ear + 1, -15, ear + 4, -10])
    rect(g, dark, 10, -7, 1, 1)
    rect(g, dark, 13, -5, 2, open ? 3 : 1)
  })
}

/** The round orange pet. */
export function dethain(g: Context, x: number, y: number, s: number, rot = 0): void {
  const fur = '#ffb040'
  const furLight = '#ffe080'
  const ears = '#ff8a20'
  const snout = '#ffd0a0'
  const feet = '#e07020'
  placed(g, x, y, rot, s, () => {
    for (const foot of [-5, 3]) rect(g, feet, foot, 5, 2, 3)
    for (const ear of [-5, 1]) poly(g, ears, [ear, -5, ear + 2, -11, ear + 4, -5])
    ell(g, fur, 0, 0, 9, 7)
    ell(g, furLight, -2, -2, 5, 3)
    ell(g, snout, 8, 1, 3, 2.5)
    rect(g, '#2a1a0a', 3, -2, 1, 2)
  })
}

/** A little doll that lifts its sign as `k` runs from 0 to 1. */
export function signDoll(g: Context, x: number, y: number, k: number): void {
  const dress = '#5a3a7a'
  const skin = '#f4e4dc'
  const hair = '#7a5aa0'
  const stick = '#8a6a4a'
  const board = '#f0ecd8'
  const mark = '#d03030'
  const lift = 18 * k
  placed(g, x, y, 0, 1, () => {
    ell(g, 'rgba(0, 0, 0, 0.4)', 0, 12, 9, 2.5)
    poly(g, '#2c1c40', [0, -4, 8, 13, -8, 13])
    poly(g, dress, [0, -3, 7, 12, -7, 12])
    poly(g, 'rgba(16, 8, 40, 0.45)', [1, -3, 7, 12, 1, 12])
    ell(g, '#2c1c40', 0, -8, 6.5, 6.5)
    ell(g, skin, 0, -7, 5, 5)
    ell(g, hair, 0, -10.5, 5.5, 3)
    poly(g, hair, [-9, -11, 0, -24, 9, -11])
    poly(g, 'rgba(16, 8, 40, 0.4)', [0, -24, 9, -11, 1, -11])
    for (const eye of [-2, 2]) rect(g, dress, eye, -7, 1, 2)
    line(g, stick, 1, 6, 0, 10, -lift)
    rect(g, board, 3, -lift - 12, 14, 12)
    rect(g, mark, 9, -lift - 10, 2, 5)
    rect(g, mark, 9, -lift - 4, 2, 2)
  })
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
  Ragefleth.draw(g, id, x, y, h, { a, lit: true })
}

/** The round snow spirit in a jester's cap. */
export function zushin(g: Context, x: number, y: number, s: number, a: number): void {
  const cap = '#3a6ad0'
  placed(g, x, y, 0, s, () => {
    g.globalAlpha *= cl(a)
    ell(g, '#f0f8ff', 0, -10, 12, 11)
    ell(g, '#ffffff', 0, -26, 10, 9)
    poly(g, cap, [-10, -32, 0, -50, 10, -32])
    for (const side of [-1, 1]) {
      ell(g, cap, 12 * side, -34, 3, 3)
      rect(g, '#1a1a2a', 4 * side - 1, -29, 2, 3)
    }
    rect(g, '#e04040', -3, -23, 6, 2)
  })
}

/** The armoured spirit with two swords. */
export function bosy(g: Context, x: number, y: number, s: number, a: number): void {
  const armour = '#d0d8e8'
  const armourShade = '#8e9ab8'
  const visor = '#2a2c44'
  const gold = '#d8b050'
  const helmet = '#f0f0f8'
  const crest = '#e04040'
  const blade = '#e8f0ff'
  placed(g, x, y, 0, s, () => {
    g.globalAlpha *= cl(a)
    poly(g, armour, [-10, 0, -8, -40, 8, -40, 10, 0])
    // The gap between the legs, the skirt's plates, the belt and the breastplate's ridge.
    poly(g, visor, [-2, 0, 0, -14, 2, 0])
    for (const plate of [-12, -17]) rect(g, armourShade, -9, plate, 18, 1)
    rect(g, crest, -9, -24, 18, 3)
    poly(g, armourShade, [-8, -38, 0, -26, 8, -38, 0, -30])
    poly(g, 'rgba(20, 22, 60, 0.4)', [2, 0, 2, -40, 8, -40, 10, 0])
    ell(g, helmet, 0, -48, 7, 8)
    poly(g, visor, [-6, -50, 0, -48, 6, -50, 5, -46, 0, -45, -5, -46])
    poly(g, crest, [-4, -54, 0, -70, 4, -54])
    for (const side of [-1, 1]) {
      poly(g, armourShade, [4 * side, -41, 12 * side, -42, 14 * side, -35, 7 * side, -35])
      line(g, blade, 2, 8 * side, -30, 26 * side, -54)
      line(g, gold, 2, 9 * side, -36, 14 * side, -32)
      ell(g, visor, 9 * side, -31, 2, 2)
    }
  })
}
