// The relic that the form describes, and what the inventory holds of its set.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../../../core/content/relics.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { SET_IDS, setSlots } from '../grants/relic-rules.ts'
import { mainText, subText } from '../grants/relics.ts'
import { openDebugSets, setBonusLines } from '../grants/set-chooser.ts'
import { type DebugMenuState, setColour } from '../state.ts'
import { wrappedTitle } from './previews.ts'

function drawOwned(ui: UI, c: Context, set: string, slotNow: number, x: number, y: number): void {
  const { relics } = ui.game!.state.inv
  rect(c, 'rgba(242, 220, 154, 0.25)', x + 14, y + 238, 268, 1)
  ui.text('Этот комплект в инвентаре', x + 14, y + 246, { size: 10, col: C.sub })
  for (const [i, slot] of setSlots(set).entries()) {
    const [left, top] = [x + 14 + 68 * i, y + 264]
    const count = relics.filter((relic) => relic.set === set && relic.slot === slot.key).length
    c.save()
    if (!count) c.globalAlpha *= 0.35
    Gfx.rarityCell(c, left, top, 40, 40, 4)
    Gfx.itemIcon(c, `relic:${slot.key}`, left + 4, top + 4, 32, set)
    c.restore()
    if (slot === RELIC_SLOTS[slotNow]) {
      for (const inset of [0, 1]) ui.frameLine(left + inset, top + inset, 40 - 2 * inset, 40 - 2 * inset, C.brassHi)
    }
    ui.text(slot.name, left + 20, top + 46, { size: 10, align: 'center' })
    const label = t(`${count} шт.`, `${count} pcs.`)
    ui.text(label, left + 20, top + 59, { size: 10, bold: count > 0, align: 'center', col: count ? C.ok : C.dim })
  }
  const all = t(`Всего реликвий: ${relics.length}`, `Relics in all: ${relics.length}`)
  ui.text(all, x + 14, y + 350, { size: 10, col: C.dim })
}

export function debugRelicPreview(ui: UI, c: Context, state: DebugMenuState, x: number, y: number, w: number): void {
  const { rl } = state
  const set = SET_IDS[rl.set]
  const slot = RELIC_SLOTS[rl.slot]
  Gfx.rarityCell(c, x + 14, y + 14, 80, 80, 5)
  Gfx.itemIcon(c, `relic:${slot.key}`, x + 18, y + 18, 72, set)
  const under = wrappedTitle(ui, RELIC_SETS[set].name, x + 106, y + 16, w - 120, setColour(set))
  ui.hit(x + 14, y + 14, w - 28, Math.max(80, under - y - 12), () => {
    state.row = 0
    openDebugSets(ui, state)
  })
  ui.text(`${inLang(slot.name)} · +${rl.lvl}`, x + 106, under, { size: 11, col: C.sub })

  ui.text(mainText(rl), x + 14, y + 106, { size: 14, bold: true })
  const subs = rl.subs.filter((sub) => sub !== '')
  for (const [i, sub] of subs.entries()) {
    ui.text(`· ${subText(rl, sub)}`, x + 16, y + 130 + 16 * i, { size: 11, col: C.sub })
  }
  if (!subs.length) ui.text('Без дополнительных характеристик', x + 16, y + 130, { size: 11, col: C.dim })

  const lines = setBonusLines(set).flatMap((line = '') => ui.wrap(line, w - 28, 10))
  for (const [i, line] of lines.slice(0, 2).entries()) ui.text(line, x + 14, y + 202 + 14 * i, { size: 10, col: C.ok })
  drawOwned(ui, c, set, rl.slot, x, y)
}
