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
    const [x, y] = [19 * i - 58, 132 + 16 * hx(i, 1, 35)]
    const coat = ['#4c1c24', '#38202c', '#5c2c20', '#2c1c30'][Math.floor(4 * hx(i, 2, 35))]
    rect(g, coat, x - 9, y + 8, 18, 60)
    ell(g, coat, x, y + 10, 9, 5)
    ell(g, '#7c4438', x, y, 5, 6)
    ell(g, '#c87858', x + (x < 160 ? 1.5 : -1.5), y + 1, 3, 4)
    ell(g, '#1c0a10', x, y - 4, 6, 4)
    // Every third one cheers.
    if (i % 3 === 0)
      for (const side of [-1, 1]) Kit.path(g, coat, 4, [x + 8 * side, y + 12, x + 12 * side, y - 2, x + 9 * side, y - 12])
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

/** A scroll between its two rods, on its cord: paper on brocade, with a shadow where it rolls up. */
export function hangingSheet(g: Context, x: number, y: number, w: number, h: number): void {
  Kit.path(g, '#c8a050', 1, [x + 0.2 * w, y - 3, x + w / 2, y - 13, x + 0.8 * w, y - 3])
  rect(g, '#1c0c14', x - 1, y, w + 2, h)
  rect(g, '#7c2c38', x, y, w, h)
  for (let row = 3; row < h; row += 6) for (const side of [x + 1.5, x + w - 2.5]) rect(g, '#d8a850', side, y + row, 1, 3)
  rect(g, '#f0e4c8', x + 4, y + 5, w - 8, h - 10)
  rect(g, '#fffaec', x + 4, y + 5, 2, h - 10)
  for (const [shade, deep] of [
    [0.3, 2],
    [0.15, 6],
  ])
    rect(g, Kit.rgba('#6a4420', shade), x + 4, y + h - 5 - deep, w - 8, deep)
  for (const rod of [y - 4, y + h - 1]) {
    rect(g, '#1c0c14', x - 7, rod - 1, w + 14, 7)
    rect(g, '#7a3428', x - 6, rod, w + 12, 5)
    rect(g, '#c8745c', x - 6, rod, w + 12, 1)
    for (const knob of [x - 8, x + w + 5]) rect(g, '#d8b050', knob, rod - 1, 3, 7)
  }
}

export function tileTable(g: Context): void {
  Kit.wash(g, '#0c1014', '#28342c')
  // The archive that she ought to be in.
  for (let y = 40; y < 160; y += 30) {
    for (let x = -56; x < 380; x += 8) {
      const height = 14 + 9 * hx(x + 56, y, 38)
      rect(g, ['#5c3830', '#34504c', '#5c5030', '#403850'][Math.floor(4 * hx(x + 56, y, 39))], x, y + 26 - height, 7, height)
      rect(g, '#c8a860', x + 1, y + 30 - height, 5, 1)
    }
    rect(g, '#281c14', 0, y + 26, LW, 3)
  }
  // The table's rail, and the wall that nobody has broken yet.
  rect(g, '#206c44', 0, 160, LW, 50)
  rect(g, '#8a5430', 0, 154, LW, 7)
  rect(g, '#c88850', 0, 154, LW, 1)
  rect(g, '#124028', 0, 161, LW, 3)
  for (let x = -56; x < 380; x += 9) {
    rect(g, '#0c2c1c', x, 168, 9, 14)
    rect(g, '#2c9458', x, 166, 8, 5)
    rect(g, '#f0e8d4', x, 171, 8, 9)
    rect(g, '#fffaf0', x, 171, 8, 1)
  }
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
    // Tiles on the roof, plaster between beams, and lattices before the lamps within.
    for (let tile = 2; tile < 56; tile += 5) Kit.path(g, '#4c2024', 1, [x + 28 + 0.35 * (tile - 28), top - 11, x + tile, top + 1])
    Kit.path(g, '#a8482c', 1, [x - 4, top - 3, x + 14, top - 5, x + 28, top - 14, x + 42, top - 5, x + 60, top - 3])
    rect(g, '#4a1c1c', x + 7, top + 6, 42, 40)
    for (const beam of [4, 27, 50]) rect(g, '#1c080c', x + beam, top + 3, 3, 80)
    for (const storey of [28, 56]) rect(g, '#1c080c', x + 4, top + storey, 48, 3)
    for (const storey of [9, 37])
      for (const pane of [11, 34]) {
        const awake = hx(i + storey, pane, 40) < 0.6
        rect(g, awake ? '#ffb050' : '#301418', x + pane, top + storey, 13, 15)
        for (const bar of [4, 8]) rect(g, '#5c2018', x + pane + bar, top + storey, 1, 15)
        rect(g, '#5c2018', x + pane, top + storey + 7, 13, 1)
        if (awake) rect(g, 'rgba(255, 190, 100, 0.3)', x + pane - 1, top + storey + 16, 15, 2)
      }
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
