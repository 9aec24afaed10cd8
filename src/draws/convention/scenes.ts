// What stands in the hall: the main stage with its three heroines, and a table in the artists' alley.
import type { Context } from '../../art/canvas.ts'
import { inTurn } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { rgba } from '../../art/numbers.ts'
import { ell, line, poly, rect, turned } from '../../art/shapes.ts'
import { BANNERS } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import { percent } from '../../core/trace-texts.ts'
import { TUNING } from '../../core/tuning.ts'
import { C } from '../../shell/constants.ts'
import type { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import { isWide, portrait, standLook } from '../pages/kit.ts'
import type { BannerBox, Choose } from '../screen/families.ts'
import { coneOf } from '../screen/terms.ts'
import { guise } from './guises.ts'
import { beam, crowd, LAMPLIGHT, PAPER, STAMP_RED } from './hall.ts'
import { ALLEY4, COL } from './tromito.ts'

const SPOTS: Readonly<Record<string, number>> = { blipefor: 0, shozhim: 1, klidryfax: 2 }

const GYNOID = { id: 'gynoid', fam: 'automaton' }
const SWITCH_SECONDS = 0.4
const WOOD = '#8a6238'

function drawBoards(c: Context, x: number, y: number, half: number): void {
  ell(c, '#6a52a0', x, y, half, 22)
  ell(c, '#2c2254', x, y + 1, half - 3, 20)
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

function drawTable(c: Context, x: number, floor: number, w: number): void {
  rect(c, '#2c1e4a', x, floor - 22, w, 52)
  rect(c, '#ffffff', x, floor - 22, w, 5)
}

function drawEasel(ui: UI, c: Context, x: number, y: number, cone: string, col: string): void {
  for (const side of [-1, 1]) line(c, WOOD, 4, x + 40 + 22 * side, y + 100, x + 40 + 32 * side, y + 132)
  rect(c, rgba(col, 0.35), x - 5, y - 5, 90, 126)
  Gfx.drawConeCard(c, cone, x, y, 80, 116, { info: false })
  turned(c, x + 76, y + 104, -0.18, () => {
    rect(c, PAPER, -17, -9, 34, 18)
    ui.text(percent(TUNING.coneFeatured), 0, -6, { size: 11, bold: true, align: 'center', col: STAMP_RED, shadow: false })
  })
}

function drawSellers(ui: UI, c: Context, box: BannerBox, star: string, pick: Choose): void {
  const [x, w] = [box.bx + 18, isWide(box) ? 156 : 112]
  Object.entries(BANNERS.alley.stars ?? {}).forEach(([id, { cone = '' }], i) => {
    const [y, on] = [box.by + 140 + 30 * i, id === star]
    rect(c, on ? rgba(COL[id], 0.8) : 'rgba(8, 8, 28, 0.85)', x, y, w, 24)
    portrait(ui, c, id, x + 2, y + 2, 20)
    // A long name takes two rows.
    const { name } = CONES[cone]
    const top = ui.measure(name, 9, on) > w - 28 ? y + 2 : y + 7
    paragraph(ui, name, x + 25, top, w - 28, 2, { size: 9, step: 10, bold: on, col: on ? '#fff' : C.sub })
    ui.hit(x, y, w, 24, () => pick(id))
  })
}

export function stageScene(ui: UI, c: Context, box: BannerBox, star: string, pick: Choose): void {
  const time = ui.t
  const [shift, half, spacing] = isWide(box) ? [0, 230, 126] : [5, 190, 100]
  const [centre, feet] = [box.bx + box.bw / 2 + shift, box.by + box.bh - 40]
  const k = Math.min(1, (time - (ui.conFx?.t0 ?? 0)) / SWITCH_SECONDS)
  drawBoards(c, centre, feet, half)
  for (const id of Object.keys(BANNERS.con.stars ?? {})) {
    const [x, lit] = [centre + (SPOTS[id] - 1) * spacing, id === star]
    if (lit) beam(c, x, box.by + 32, feet, rgba(COL[id], 0.55), 0.5 + 0.5 * k)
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
  const wide = isWide(box)
  const left = wide ? bx + 92 : bx
  for (let x = bx + 90; x < bx + bw; x += 110) {
    poly(c, rgba(LAMPLIGHT, 0.045), [x - 6, by + 22, x + 6, by + 22, x + 44, floor, x - 44, floor])
  }
  const look = guise(star, true)
  inTurn(look, 'seller', () => Gfx.drawBust(c, look, left + 214, floor - 118 + 2 * Math.sin(3 * ui.t), 1.5), true)
  drawTable(c, left + 120, floor, wide ? 440 : 370)
  drawEasel(ui, c, left + 280, by + 78, BANNERS.alley.stars?.[star].cone ?? '', COL[star])
  ALLEY4.forEach((print, i) => {
    const x = left + (wide ? [130, 204, 460] : [130, 194, 400])[i]
    rect(c, WOOD, x + 20, floor - 32, 4, 12)
    Gfx.drawConeCard(c, coneOf(print) ?? '', x, floor - 92, 44, 62, { info: false })
  })
  drawSellers(ui, c, box, star, pick)
  crowd(c, box, ui.t, 1)
}
