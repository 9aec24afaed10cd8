// The left column of the character screen: the sections, the favourite mark and the way to the list of heroes.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { C } from '../../../shell/constants.ts'
import { favStar } from '../../../shell/menu/common.ts'
import type { UI } from '../../../shell/ui.ts'
import { eidNew, isFav } from '../../../world/roster/heroes.ts'
import { openCharList } from '../team/grid.ts'
import { rule, TINT } from './panel.ts'
import { type CharScreen, SECTIONS } from './record.ts'

const SEC_Y = 80
const SEC_STEP = 34
const FAV_Y = 326
const LIST_Y = 357
const ROW = { w: 156, h: 32 } as const

/** The round frame of a row's icon; returns the x of its centre. */
function drawDisc(ui: UI, c: Context, y: number, lit: boolean): number {
  const x = ui.left + 28
  c.beginPath()
  c.arc(x, y + ROW.h / 2, 13, 0, Math.PI * 2)
  c.fillStyle = lit ? '#4a3612' : 'rgba(8, 11, 38, 0.8)'
  c.fill()
  c.strokeStyle = lit ? C.brassHi : 'rgba(154, 166, 208, 0.55)'
  c.lineWidth = lit ? 2 : 1
  c.stroke()
  return x
}

function drawRow(ui: UI, c: Context, y: number, current: boolean, run: () => void): void {
  const x = ui.left + 6
  if (current) {
    const glow = c.createLinearGradient(x, 0, x + ROW.w, 0)
    glow.addColorStop(0, `rgba(242, 220, 154, 0.34)`)
    glow.addColorStop(1, 'rgba(242, 220, 154, 0)')
    c.fillStyle = glow
    c.fillRect(x, y, ROW.w, ROW.h)
  }
  if (current) {
    c.fillStyle = C.brass
    c.fillRect(x, y, 3, ROW.h)
  }
  ui.hit(x, y, ROW.w, ROW.h, run)
}

function chooseSection(ui: UI, s: CharScreen, section: number): void {
  s.sec = section
  s.slotFocus = s.starFocus = s.infoFocus = s.skillFocus = s.outfitFocus = s.trFocus = false
  ui.sfx('select')
}

export function drawColumn(ui: UI, c: Context, s: CharScreen): void {
  const game = ui.game!
  const labelX = ui.left + 48
  SECTIONS.forEach(({ id, label, icon }, i) => {
    const y = SEC_Y + i * SEC_STEP
    const current = i === s.sec
    drawRow(ui, c, y, current, () => chooseSection(ui, s, i))
    const x = drawDisc(ui, c, y, current)
    Gfx.menuIcon(c, icon, x - 9, y + 7, 18, current ? C.gold : TINT.light)
    ui.text(label, labelX, y + 9, { size: 13, bold: current, col: current ? C.gold : C.cream })
    if (id === 'eidolons' && eidNew(game, s.k) > 0) ui.badge(x + 11, y + 6)
  })
  rule(ui, ui.left + 14, FAV_Y - 5, ROW.w - 16)

  const caption = (y: number, label: string, col: string, key: string): void => {
    ui.text(label, labelX, y + 10, { size: 11, col })
    ui.keycap(ui.left + 140, y + 9, key)
  }
  const favourite = isFav(game, s.k)
  drawRow(ui, c, FAV_Y, false, () => s.toggleFav())
  favStar(c, drawDisc(ui, c, FAV_Y, false), FAV_Y + 16.5, 9, favourite)
  caption(FAV_Y, favourite ? 'В избранном' : 'В избранное', favourite ? C.gold : TINT.light, 'F')

  drawRow(ui, c, LIST_Y, false, () => openCharList(ui, s))
  Gfx.menuIcon(c, 'team', drawDisc(ui, c, LIST_Y, false) - 9, LIST_Y + 7, 18, TINT.light)
  caption(LIST_Y, 'Все персонажи', TINT.light, 'L')
}
