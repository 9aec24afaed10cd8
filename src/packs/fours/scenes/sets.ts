// The places where the pack's heroes are seen, in their entrances, ultimates and pictures alike.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { lanternR, ropes } from '../../../draws/intros/props/trades.ts'

const { hx, LW, rect } = Kit

/** The ring under its lamp. */
export function boxingHall(g: Context): void {
  Kit.wash(g, '#180608', '#3c1014')
  Kit.ground(g, 186, '#6a5450', '#342428')
  ropes(g, 150)
  Kit.spotlight(g, 160, 160, 110, '#ffe8d0', 0.3)
}

/** The hall where the hunted are brought in; its pillars stand `step` apart. */
export function pillarHall(g: Context, step = 58): void {
  Kit.wash(g, '#0c0a1c', '#342c58')
  Kit.addGlow(g, 160, 170, 170, '#8a60f0', 0.2)
  for (let x = 10 - step; x < 380; x += step) {
    rect(g, '#100c20', x, 0, 14, 196)
    rect(g, '#302850', x + 11, 0, 2, 196)
    rect(g, '#100c20', x - 3, 186, 20, 10)
  }
  Kit.ground(g, 196, '#201a38', '#0a0814', Kit.rgba('#d8d0f0', 0.12))
}

export function courtRoom(g: Context): void {
  Kit.wash(g, '#180a1c', '#48203c')
  for (let x = -32; x < 380; x += 42) rect(g, '#140814', x, 0, 5, 190)
  Kit.ground(g, 190, '#281424', '#0e060e', 'rgba(0, 0, 0, 0.4)')
  Kit.addGlow(g, 160, 100, 160, '#c06888', 0.25)
}

/** A sheet between its two rods. */
export function hangingSheet(g: Context, x: number, y: number, w: number, h: number): void {
  rect(g, '#f0e4c8', x, y, w, h)
  for (const rod of [y - 3, y + h]) rect(g, '#7a3428', x - 4, rod, w + 8, 3)
}

/** A green table in the dark. */
export function tileTable(g: Context): void {
  Kit.wash(g, '#061410', '#12301f')
  rect(g, '#206c44', 0, 160, LW, 50)
  rect(g, '#124028', 0, 160, LW, 4)
  Kit.ground(g, 210, '#6a4224', '#382010')
}

export function kiteSky(g: Context, T: number, clouds = 5): void {
  Kit.wash(g, '#3478d0', '#f4dcac')
  g.globalAlpha = 0.55
  for (let i = 0; i < clouds; i++)
    Kit.cloud(g, (((520 / clouds) * i + 10 * T) % 520) - 100, 56 + 110 * hx(i, 1, 39), 22 + 18 * hx(i, 2, 39))
  g.globalAlpha = 1
}

function alleyLanterns(g: Context, T: number): void {
  rect(g, '#140608', 0, 31, LW, 1)
  for (let i = -1; i < 10; i++) lanternR(g, 16 + 36 * i, 41, 1, T, i, true)
}

/** A night street under its lanterns. */
export function alley(g: Context, T: number): void {
  Kit.wash(g, '#1c060c', '#7c2418')
  Kit.ground(g, 196, '#5c3420', '#28140c', 'rgba(0, 0, 0, 0.3)')
  alleyLanterns(g, T)
}
