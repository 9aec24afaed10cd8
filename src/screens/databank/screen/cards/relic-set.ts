// A relic set's card: its pieces, its bonuses, and the story of the selected piece.
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { RELIC_SETS } from '../../../../core/content/relics.ts'
import { inLang } from '../../../../core/language.ts'
import { ensureBank, pieceKey } from '../../model/record.ts'
import { slotsOf } from '../../model/sections.ts'
import type { BankScreen } from '../bank-screen.ts'
import { drawDivider, GOLD_LIT } from '../emblems.ts'
import { TONE } from '../panels.ts'
import { type Card, sideways } from './card.ts'

const SIDE = 48
const GAP = 14

/** The selection is kept from set to set, and a planar one has fewer pieces. */
const shownSlot = ({ relicSlot }: BankScreen, set: string): number => relicSlot % slotsOf(set).length

function showSlot(s: BankScreen, slot: number): void {
  s.relicSlot = slot
  s.bodySc.top = 0
}

export const relicCard: Card = {
  body: { top: 116, h: 284, pitch: 15 },

  draw(s, c, box, { id: set, label }) {
    const { ui } = s
    const { relics } = ensureBank(s.game)
    const slots = slotsOf(set)
    const [cx, y] = [box.x + box.w / 2, box.y + 46]
    ui.text(ui.fitText(label, 13, box.w, true), cx, box.y + 14, { size: 13, bold: true, align: 'center', col: TONE.gold })
    drawDivider(c, cx, box.y + 34.5, 0.44 * box.w)
    slots.forEach(({ key, name }, i) => {
      const x = Math.round(cx - (slots.length * (SIDE + GAP) - GAP) / 2) + i * (SIDE + GAP)
      const selected = i === shownSlot(s, set)
      const owned = relics[pieceKey({ set, slot: key })]
      rect(c, selected ? 'rgba(236,208,144,0.2)' : TONE.row, x, y, SIDE, SIDE)
      ui.frameLine(x, y, SIDE, SIDE, selected ? GOLD_LIT : owned ? TONE.greyBlue : TONE.slate)
      if (owned) Gfx.itemIcon(c, `relic:${key}`, x + 4, y + 4, SIDE - 8, set)
      else Gfx.itemSilhouette(c, `relic:${key}`, x + 4, y + 4, SIDE - 8)
      ui.text(name, x + SIDE / 2, y + SIDE + 3, { size: 8, align: 'center', col: owned ? TONE.gold : TONE.grey })
      ui.hit(x, y, SIDE, SIDE + 14, () => {
        showSlot(s, i)
        ui.sfx('select')
      })
    })
  },

  write(body, s, { id }) {
    const { name, desc2, desc4, lore } = RELIC_SETS[id]
    const slot = slotsOf(id)[shownSlot(s, id)]
    if (desc2) body.add(`${inLang('2 предмета')}: ${inLang(desc2)}`, { col: TONE.gold })
    if (desc4) body.add(`${inLang('4 предмета')}: ${inLang(desc4)}`, { col: TONE.gold })
    body.gap().add(lore?.[slot.key] ?? `Реликвия набора «${name}» (${slot.name}), сохранённая в информационном контуре Панефокс.`)
  },

  key(s, { id }, key) {
    const slot = sideways(s, key, shownSlot(s, id), slotsOf(id).length)
    if (slot !== undefined) showSlot(s, slot)
  },
}
