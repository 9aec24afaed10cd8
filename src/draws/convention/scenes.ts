// What stands in the hall: the main stage with its three heroines, and a table in the artists' alley.
import type { Context } from '../../art/canvas.ts'
import { inTurn } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { rgba } from '../../art/numbers.ts'
import { ell, glow, line, poly, rect, vgrad } from '../../art/shapes.ts'
import { BANNERS } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import { percent } from '../../core/trace-texts.ts'
import { TUNING } from '../../core/tuning.ts'
import { C } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { isWide, portrait, standLook, turned } from '../pages/kit.ts'
import type { BannerBox, Choose } from '../screen/families.ts'
import { coneOf } from '../screen/terms.ts'
import { guise } from './guises.ts'
import { beam, crowd, LAMPLIGHT, PAPER, STAMP_RED, TRUSS } from './hall.ts'
import { ALLEY4, COL } from './tromito.ts'

const SPOTS: Readonly<Record<string, number>> = { blipefor: 0, shozhim: 1, klidryfax: 2 }

const GYNOID = { id: 'gynoid', fam: 'automaton' }
const SWITCH_SECONDS = 0.4
const WOOD = '#8a6238'

function drawBoards(c: Context, x: number, y: number, half: number, col: string, time: number): void {
  ell(c, '#0a0818', x, y + 8, half, 22)
  ell(c, '#8a6ac0', x, y + 2, half, 22)
  ell(c, '#6a52a0', x, y, half, 22)
  ell(c, '#2c2254', x, y + 1, half - 3, 21)
  ell(c, '#382c68', x, y + 2, 0.72 * half, 14)
  for (let i = 0; i <= 20; i++) {
    const angle = Math.PI * (1 + i / 20)
    const light = rgba(i % 2 ? LAMPLIGHT : col, 0.6 + 0.4 * Math.sin(3 * time - i))
    ell(c, light, x + (half - 6) * Math.cos(angle), y + 19 * Math.sin(angle), 2, 1.5)
  }
}

function drawEscort(c: Context, x: number, feet: number, time: number): void {
  for (const side of [-44, 44]) Gfx.drawEnemy(c, GYNOID, x + side, feet, 84, { t: time, aura: false })
}

function drawConfetti(c: Context, x: number, y: number, col: string, k: number): void {
  for (let i = 0; i < 14; i++) {
    const [angle, r] = [(i * Math.PI) / 7 + 3 * k, 20 + 60 * k]
    rect(c, rgba(i % 2 ? '#ffffff' : col, 1 - k), x + r * Math.cos(angle) - 2, y + 0.8 * r * Math.sin(angle) - 2, 4, 4)
  }
}

function drawTable(c: Context, x: number, floor: number, w: number, col: string): void {
  const top = floor - 22
  vgrad(
    c,
    top,
    floor + 30,
    [
      [0, '#3a2a62'],
      [1, '#16102c'],
    ],
    x,
    w,
  )
  for (let fold = 10; fold < w; fold += 22) rect(c, 'rgba(0, 0, 0, 0.18)', x + fold, top, 5, 52)
  for (let scallop = 10; scallop < w; scallop += 20) {
    ell(c, col, x + scallop, top + 7, 10, 7)
    ell(c, PAPER, x + scallop, top + 5, 10, 6)
  }
  rect(c, '#fff', x - 2, top - 2, w + 4, 6)
}

function drawEasel(ui: UI, c: Context, x: number, y: number, cone: string, col: string): void {
  glow(c, x + 40, y + 58, 100, col, 0.3)
  for (const side of [-1, 1]) line(c, WOOD, 4, x + 40 + 22 * side, y + 100, x + 40 + 32 * side, y + 132)
  rect(c, rgba(col, 0.35), x - 5, y - 5, 90, 126)
  Gfx.drawConeCard(c, cone, x, y, 80, 116, { info: false })
  rect(c, WOOD, x - 7, y + 117, 94, 4)
  turned(c, x + 76, y + 104, -0.18, () => {
    poly(c, PAPER, [-23, 0, -16, -9, 19, -9, 19, 9, -16, 9])
    ell(c, TRUSS, -16, 0, 1.5, 1.5)
    ui.text(percent(TUNING.coneFeatured), 3, -6, { size: 11, bold: true, align: 'center', col: STAMP_RED, shadow: false })
  })
}

function drawSellers(ui: UI, c: Context, box: BannerBox, star: string, pick: Choose): void {
  const [x, w] = [box.bx + 12, isWide(box) ? 178 : 134]
  Object.entries(BANNERS.alley.stars ?? {}).forEach(([id, { cone = '' }], i) => {
    const [y, on] = [box.by + 140 + 30 * i, id === star]
    rect(c, on ? rgba(COL[id], 0.8) : 'rgba(8, 8, 28, 0.85)', x, y, w, 24)
    ui.frameLine(x, y, w, 24, rgba(on ? '#ffffff' : COL[id], 0.45))
    portrait(ui, c, id, x + 2, y + 2, 20)
    ui.text(ui.fitText(CONES[cone].name, 9, w - 28, on), x + 25, y + 7, { size: 9, bold: on, col: on ? '#fff' : C.sub })
    ui.hit(x, y, w, 24, () => pick(id))
  })
}

export function stageScene(ui: UI, c: Context, box: BannerBox, star: string, pick: Choose): void {
  const time = ui.t
  const [shift, half, spacing] = isWide(box) ? [0, 230, 126] : [5, 190, 100]
  const [centre, feet] = [box.bx + box.bw / 2 + shift, box.by + box.bh - 40]
  const k = Math.min(1, (time - (ui.conFx?.t0 ?? 0)) / SWITCH_SECONDS)
  drawBoards(c, centre, feet, half, COL[star], time)
  for (const id of Object.keys(BANNERS.con.stars ?? {})) {
    const [x, lit] = [centre + (SPOTS[id] - 1) * spacing, id === star]
    if (lit) {
      glow(c, x, feet - 90, 96, COL[id], 0.3 * k)
      beam(c, x, box.by + 32, feet, rgba(COL[id], 0.55), 0.5 + 0.5 * k)
    }
    if (lit && id === 'klidryfax') inTurn(GYNOID, 'escort', () => drawEscort(c, x, feet, time), true)
    ell(c, 'rgba(0, 0, 0, 0.45)', x, feet, 24, 5)
    c.globalAlpha = lit ? 1 : 0.5
    standLook(c, guise(id, lit), x, feet, 1.8)
    c.globalAlpha = 1
    if (lit && k < 1) drawConfetti(c, x, feet - 90, COL[id], k)
    ui.hit(x - 36, feet - 180, 72, 184, () => pick(id))
  }
  crowd(c, box, time, 2)
}

export function alleyScene(ui: UI, c: Context, box: BannerBox, star: string, pick: Choose): void {
  const { bx, by, bw, bh } = box
  const floor = by + bh - 60
  const [left, table, prints] = isWide(box) ? [bx + 200, 420, [16, 72, 352]] : [bx + 150, 310, [4, 52, 262]]
  const seller = left + (isWide(box) ? 128 : 84)
  for (let x = bx + 90; x < bx + bw; x += 110) {
    poly(c, rgba(LAMPLIGHT, 0.045), [x - 6, by + 22, x + 6, by + 22, x + 44, floor, x - 44, floor])
  }
  ALLEY4.forEach((print, i) => {
    rect(c, WOOD, left + prints[i] + 20, floor - 32, 4, 12)
    Gfx.drawConeCard(c, coneOf(print) ?? '', left + prints[i], floor - 92, 44, 62, { info: false })
  })
  drawEasel(ui, c, seller + (isWide(box) ? 116 : 90), by + 78, BANNERS.alley.stars?.[star].cone ?? '', COL[star])
  const look = guise(star, true)
  inTurn(look, 'seller', () => Gfx.drawBust(c, look, seller, floor - 116 + 2 * Math.sin(3 * ui.t), 1.5), true)
  drawTable(c, left, floor, table, COL[star])
  drawSellers(ui, c, box, star, pick)
  crowd(c, box, ui.t, 1)
}
