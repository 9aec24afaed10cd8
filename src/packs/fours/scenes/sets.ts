// The places where the pack's heroes are seen, in their entrances, ultimates and pictures alike.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { lanternR, ropes } from '../../../draws/intros/props/trades.ts'

const { ell, hx, LW, rect } = Kit

/** The ring under its lamp. */
export function boxingHall(g: Context): void {
  Kit.wash(g, '#180608', '#5c1818')
  // The crowd beyond the ropes.
  for (let i = 0; i < 24; i++) {
    const [x, y] = [19 * i - 58, 138 + 10 * hx(i, 1, 35)]
    ell(g, '#200a0c', x, y, 6, 7)
    ell(g, '#200a0c', x, y + 32, 12, 27)
  }
  Kit.ground(g, 186, '#6a5450', '#342428')
  ropes(g, 150)
  Kit.spotlight(g, 160, 160, 110, '#ffe8d0', 0.3)
}

/** The hall where the hunted are brought in; its pillars stand `step` apart. */
export function pillarHall(g: Context, step = 58): void {
  Kit.wash(g, '#0c0a1c', '#342c58')
  Kit.shine(g, 160, 170, 170, '#8a60f0', 0.2)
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
  Kit.shine(g, 160, 100, 160, '#c06888', 0.25)
}

/** A sheet between its two rods. */
export function hangingSheet(g: Context, x: number, y: number, w: number, h: number): void {
  rect(g, '#f0e4c8', x, y, w, h)
  for (const rod of [y - 3, y + h]) rect(g, '#7a3428', x - 4, rod, w + 8, 3)
}

export function tileTable(g: Context): void {
  Kit.wash(g, '#0c1014', '#28342c')
  // The archive that she ought to be in.
  for (let y = 40; y < 160; y += 30) {
    for (let x = -56; x < 380; x += 8) {
      const height = 14 + 9 * hx(x + 56, y, 38)
      rect(g, height > 19 ? '#2c2820' : '#1c2828', x, y + 26 - height, 7, height)
    }
    rect(g, '#281c14', 0, y + 26, LW, 3)
  }
  rect(g, '#206c44', 0, 160, LW, 50)
  rect(g, '#124028', 0, 160, LW, 4)
  Kit.ground(g, 210, '#6a4224', '#382010')
  Kit.shine(g, 160, 140, 150, '#ffe0a0', 0.22)
}

export function kiteSky(g: Context, T: number, clouds = 5): void {
  Kit.wash(g, '#3478d0', '#f4dcac')
  g.globalAlpha = 0.55
  for (let i = 0; i < clouds; i++)
    Kit.cloud(g, (((520 / clouds) * i + 10 * T) % 520) - 100, 56 + 110 * hx(i, 1, 39), 22 + 18 * hx(i, 2, 39))
  g.globalAlpha = 1
}

export function alleyHouses(g: Context): void {
  Kit.wash(g, '#1c060c', '#7c2418')
  for (let i = 0; i < 8; i++) {
    const [x, top] = [56 * i - 62, 116 + 36 * hx(i, 1, 40)]
    rect(g, '#280c10', x + 4, top, 48, 196 - top)
    Kit.poly(g, '#1c080c', [
      x - 4,
      top - 3,
      x + 14,
      top - 5,
      x + 28,
      top - 14,
      x + 42,
      top - 5,
      x + 60,
      top - 3,
      x + 52,
      top + 3,
      x + 4,
      top + 3,
    ])
    for (const pane of [14, 34]) rect(g, hx(i, pane, 40) < 0.6 ? '#b06028' : '#401818', x + pane, top + 14, 7, 10)
  }
  Kit.ground(g, 196, '#5c3420', '#28140c', 'rgba(0, 0, 0, 0.3)')
}

export function alleyLanterns(g: Context, T: number): void {
  rect(g, '#140608', 0, 31, LW, 1)
  for (let i = -1; i < 10; i++) lanternR(g, 16 + 36 * i, 41, 1, T, i, true)
}

/** A night street under its lanterns. */
export function alley(g: Context, T: number): void {
  alleyHouses(g)
  alleyLanterns(g, T)
}
