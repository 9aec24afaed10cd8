// The dossier section of the character screen: a profile, stories and voice lines.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { C, SCROLL_W } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI, Zone } from '../../../shell/ui.ts'
import { fullName, type InfoRow } from './info-rows.ts'
import { INFO_ROW, PAD, rule, scrollBy, settle, TINT } from './panel.ts'
import type { CharScreen } from './record.ts'
import type { HeroView } from './view.ts'

const INFO_PAGES = ['Профиль', 'Истории', 'Реплики']

/** How much narrower than the panel its text is. */
export const INFO_MARGIN = 44

function showPage(ui: UI, s: CharScreen, page: number): void {
  s.infoPage = (page + INFO_PAGES.length) % INFO_PAGES.length
  ui.sfx('select')
}

export function infoKey(ui: UI, s: CharScreen, key: Key | undefined, code: string): void {
  if (key === 'up' || key === 'down') scrollBy(s.infoSc, key === 'up' ? -2 : 2)
  else if (code === 'PageUp' || code === 'PageDown') scrollBy(s.infoSc, ((s.infoVis ?? 10) - 1) * (code === 'PageUp' ? -1 : 1))
  else if (code === 'KeyQ' || code === 'KeyE') s.switchChar(code === 'KeyQ' ? -1 : 1)
  else if (key === 'left' || key === 'right') showPage(ui, s, s.infoPage + (key === 'left' ? -1 : 1))
  else if (key === 'back') {
    s.infoFocus = false
    ui.sfx('cancel')
  }
}

function drawText(ui: UI, s: CharScreen, { x, y, w, h }: Zone, rows: readonly InfoRow[]): void {
  const visible = Math.floor(h / INFO_ROW)
  const owner = `${s.k}:${s.infoPage}`
  if (s.infoFor !== owner) s.infoSc.top = 0
  s.infoFor = owner
  s.infoVis = visible
  const first = settle(s.infoSc, rows.length, visible)
  rows.slice(first, first + visible).forEach((row, i) => {
    const { text, size = 11, bold, serif, col, x: indent = 0 } = row
    const top = y + i * INFO_ROW
    if (row.rule) rule(ui, x + 2, top + INFO_ROW - 1, w - SCROLL_W - 10)
    if (row.lock) ui.diamond(x + 4, top + 6, 3, '#10142e', C.dim)
    if (text) ui.text(text, x + 2 + indent, top + (row.rule ? -1 : 12 - size), { size, bold, serif, col })
  })
  if (rows.length > visible) ui.scrollBar(x + w - SCROLL_W, y, h, s.infoSc, rows.length, visible)
  ui.wheelZone(x, y, w, h, (step) => scrollBy(s.infoSc, 3 * step))
  if (s.infoFocus) ui.frameLine(x - 4, y - 4, w + 8, h + 7, TINT.rule)
}

export function panelInfo(ui: UI, c: Context, s: CharScreen, panel: Zone, hero: HeroView, rows: readonly InfoRow[]): void {
  const [x, w] = [panel.x + PAD, panel.w - 2 * PAD]
  const name = ui.wrap(fullName(hero), w - 26, 15, true, true).slice(0, 2)
  for (const [i, line] of name.entries())
    ui.text(line, x, panel.y + 12 + 17 * i, { size: 15, bold: true, serif: true, col: C.gold })
  Gfx.elemIcon(c, hero.kit.elem, x + w - 10, panel.y + 21, 10)
  const y = panel.y + 19 + 17 * Math.max(1, name.length)
  const pitch = (w + 2) / INFO_PAGES.length
  INFO_PAGES.forEach((label, i) => {
    ui.button(x + i * pitch, y, pitch - 2, 22, label, () => showPage(ui, s, i), { size: 11, active: i === s.infoPage })
  })
  rule(ui, x, y + 26, w)
  drawText(ui, s, { x, y: y + 34, w, h: panel.y + panel.h - 12 - y - 34 }, rows)
}
