// The relic section of the character screen: six slots around the figure, and the panel of the chosen one.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { RELIC_SLOTS } from '../../../core/content/relics.ts'
import { STAT_NAMES } from '../../../core/content/stats.ts'
import { inLang } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { isDirection, type Key } from '../../../shell/keys.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import type { SetRow } from '../../../shell/widgets/ability-rows.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { fmtStat, relicLabel } from '../../../shell/widgets/stat-lines.ts'
import type { Relic } from '../../../world/goods.ts'
import type { Dir } from '../../../world/map-def.ts'
import { autoEquip, unequipRelic } from '../../../world/roster/relics.ts'
import { openRelicPick } from '../inventory/relic-pick.ts'
import { PAD, panelTitle, TINT } from './panel.ts'
import type { CharScreen } from './record.ts'
import type { HeroView } from './view.ts'

const BOX = 46
const COLUMN_X = [190, 382]
const ROW_Y = [112, 204, 312]
/** The column and the row of each slot. */
const relicGrid = [
  [0, 0],
  [0, 1],
  [1, 0],
  [1, 1],
  [0, 2],
  [1, 2],
] as const
const relicSlotRects = relicGrid.map(([column, row]) => [COLUMN_X[column], ROW_Y[row]])

const SLOT_LOOKS = {
  cavern: { box: 'rgba(10, 14, 44, 0.9)', edge: '#6674a8', label: C.sub },
  planar: { box: 'rgba(40, 18, 72, 0.9)', edge: '#a070e8', label: TINT.lilac },
} as const

export function autoRelics(ui: UI, key: string, quietly = false): void {
  autoEquip(ui.game!, key)
  ui.sfx('confirm')
  if (!quietly) ui.toast('Реликвии подобраны автоматически.')
}

function takeOff(ui: UI, s: CharScreen): void {
  unequipRelic(ui.game!, s.k, RELIC_SLOTS[s.slot].key)
  ui.sfx('cancel')
}

function moveSlot(slot: number, dir: Dir): number {
  const [column, row] = relicGrid[slot]
  const [toColumn, toRow] = dir === 'left' || dir === 'right' ? [1 - column, row] : [column, (row + (dir === 'up' ? 2 : 1)) % 3]
  return relicGrid.findIndex(([x, y]) => x === toColumn && y === toRow)
}

/** True when the key was the section's own. */
export function relicsKey(ui: UI, s: CharScreen, key: Key | undefined, code: string): boolean {
  if (code === 'KeyA') autoRelics(ui, s.k, s.slotFocus)
  else if (!s.slotFocus) return false
  else if (isDirection(key)) {
    s.slot = moveSlot(s.slot, key)
    ui.sfx('select')
  } else if (key === 'ok') openRelicPick(ui, s.k, s.slot)
  else if (code === 'Delete' || code === 'KeyX') takeOff(ui, s)
  else if (key === 'back') {
    s.slotFocus = false
    ui.sfx('cancel')
  }
  return true
}

export function drawRelicSlots(ui: UI, c: Context, s: CharScreen, hero: HeroView): void {
  RELIC_SLOTS.forEach(({ key, name, kind }, i) => {
    const [x, y] = relicSlotRects[i]
    const look = SLOT_LOOKS[kind]
    const relic = hero.relics[key]
    const selected = i === s.slot
    c.fillStyle = look.box
    c.fillRect(x, y, BOX, BOX)
    Gfx.itemIcon(c, `relic:${key}`, x + 3, y + 3, BOX - 6, relic?.set ?? 'none')
    if (!relic) {
      c.fillStyle = 'rgba(8, 10, 34, 0.6)'
      c.fillRect(x, y, BOX, BOX)
    }
    const edge = !selected ? look.edge : s.slotFocus ? C.brassHi : C.brass
    ui.frameLine(x, y, BOX, BOX, edge)
    if (selected) ui.frameLine(x - 1, y - 1, BOX + 2, BOX + 2, edge)
    if (kind === 'planar') for (const corner of [0, BOX]) ui.diamond(x + corner, y + corner, 3.5, look.edge, '#1c0c34')
    if (relic) {
      const level = `+${relic.lvl}`
      const w = ui.measure(level, 10, true) + 5
      c.fillStyle = 'rgba(4, 5, 14, 0.8)'
      c.fillRect(x + BOX - 2 - w, y + BOX - 14, w, 12)
      ui.text(level, x + BOX - 4, y + BOX - 13, { size: 10, bold: true, align: 'right', col: C.gold })
    }
    ui.text(name, x + BOX / 2, y + BOX + 5, { size: 11, bold: selected, align: 'center', col: selected ? C.gold : look.label })
    ui.hit(x, y, BOX, BOX + 16, () => {
      s.slot = i
      s.slotFocus = true
      openRelicPick(ui, s.k, i)
    })
  })
}

/** Returns the y under it. */
function drawPiece(ui: UI, c: Context, x: number, y: number, w: number, relic: Relic): number {
  const { name, main } = relicLabel(relic)
  Gfx.rarityCell(c, x, y, 44, 44, 4)
  Gfx.itemIcon(c, `relic:${relic.slot}`, x + 2, y + 2, 40, relic.set)
  paragraph(ui, name, x + 50, y + 1, w - 48, 2, { size: 11, step: 13, bold: true })
  ui.text(`+${relic.lvl}`, x + 50, y + 30, { size: 13, bold: true, col: C.gold })
  ui.text(main, x, y + 53, { size: 11, bold: true, col: C.gold, within: w, stop: true })
  relic.subs.forEach(([stat, value], i) => {
    const top = y + 73 + 14 * i
    ui.text(`· ${inLang(STAT_NAMES[stat])} ${fmtStat(stat, value)}`, x, top, { size: 11, col: TINT.light })
  })
  return y + 73 + 14 * relic.subs.length
}

function drawSets(ui: UI, x: number, top: number, w: number, bottom: number, sets: readonly SetRow[]): void {
  if (!sets.length) paragraph(ui, 'Нет надетых реликвий.', x, top, w, 99, { size: 11, step: 13, col: C.sub })
  let y = top
  const add = (text: string, col: string, bold = false): void => {
    y = paragraph(ui, text, x, y, w, Math.min(2, Math.floor((bottom - y) / 12)), { size: 10, step: 12, col, bold })
  }
  for (const { head, col, lines } of sets) {
    add(head, col, true)
    for (const [text, tone] of lines) add(text, tone)
    y += 4
  }
}

export function panelRelic(ui: UI, c: Context, s: CharScreen, panel: Zone, hero: HeroView, sets: readonly SetRow[]): void {
  const [x, w] = [panel.x + PAD, panel.w - 2 * PAD]
  const { key, name, full, kind } = RELIC_SLOTS[s.slot]
  const relic = hero.relics[key]
  const buttonY = panel.y + panel.h - 34
  panelTitle(ui, panel, kind === 'planar' ? 'Украшения' : 'Реликвии')
  ui.text(`${inLang('Слот')}: ${inLang(full ?? name)}`, x, panel.y + 31, { size: 10, col: C.sub })
  let y = panel.y + 48
  if (relic) {
    ui.button(x + w - 52, y + 28, 56, 19, 'Снять', () => takeOff(ui, s), { size: 10 })
    y = drawPiece(ui, c, x, y, w, relic)
  } else {
    c.fillStyle = TINT.well
    c.fillRect(x - 4, y, w + 8, 44)
    ui.text('Слот пуст.', x + w / 2, y + 16, { align: 'center', col: C.sub })
    y += 48
  }
  ui.text('Комплекты', x, y + 5, { bold: true, serif: true, col: C.gold })
  drawSets(ui, x, y + 23, w, buttonY - 2, sets)
  ui.button(x - 4, buttonY, w + 8, 24, 'Подобрать автоматически', () => autoRelics(ui, s.k), { icon: 'relic', size: 11 })
}
