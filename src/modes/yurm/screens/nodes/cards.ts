// What the dialogs of the nodes share: cards side by side, of which one is chosen.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { OpenScreen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { sizeFor } from '../../../../shell/widgets/text.ts'
import { bondName, bondOf } from '../../tables/bonds.ts'
import { UNITS } from '../../tables/units.ts'
import type { UnitId, YurmMerge } from '../../types.ts'
import { unitName } from '../board/names.ts'

/** Left and right go round. True when the key was one of them. */
export function stepCards(ui: UI, screen: OpenScreen, key: Key | undefined, count: number): boolean {
  if (!count || (key !== 'left' && key !== 'right')) return false
  screen.sel = (screen.sel + (key === 'right' ? 1 : count - 1)) % count
  ui.sfx('select')
  return true
}

/** The first click chooses a card, the next one takes it. */
export function clickCard(ui: UI, screen: OpenScreen, at: number, take: () => void): void {
  if (at === screen.sel) return take()
  screen.sel = at
  ui.sfx('select')
}

/** Tells who has reached a new star. */
export function tellMerges(ui: UI, merges: readonly YurmMerge[]): void {
  for (const { id, star } of merges) ui.toast(`${unitName(ui.game!, id)}: ${star}★`)
}

/** The first bonds of a hero, one under the other. */
export function drawBonds(ui: UI, id: UnitId, x: number, y: number, w: number, step = 13): void {
  UNITS[id].bonds.slice(0, 3).forEach((key, i) => {
    const bond = bondOf(key)
    const name = inLang(bondName(key))
    const size = sizeFor(ui, name, w)
    ui.text(name, x + w / 2, y + step * i, { size, bold: !!bond, align: 'center', col: bond?.col ?? C.dim, within: w })
  })
}

/** The back of a dark card, framed in gold when it is chosen. */
export function drawCardBack(ui: UI, c: Context, x: number, y: number, w: number, h: number, border: string, lit: boolean): void {
  rect(c, lit ? '#1c2858' : '#0a1030', x, y, w, h)
  rect(c, 'rgba(255, 255, 255, 0.05)', x, y, w, 24)
  ui.frameLine(x, y, w, h, border)
  if (lit) ui.frameLine(x + 1, y + 1, w - 2, h - 2, border)
}
