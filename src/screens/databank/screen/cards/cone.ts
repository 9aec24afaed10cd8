// A cone's card: its picture, its effect at any superimposition, and the memory that it holds.
import { Gfx } from '../../../../art/gfx.ts'
import { CONES } from '../../../../core/content/cones.ts'
import { PATHS } from '../../../../core/elements.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { coneLines } from '../../../../shell/widgets/cone-lines.ts'
import { openConeView } from '../../../roster/cones/view.ts'
import type { BankScreen } from '../bank-screen.ts'
import { rarityTone, TONE } from '../panels.ts'
import type { Card } from './card.ts'

const RANKS = ['I', 'II', 'III', 'IV', 'V']

function nextRank(s: BankScreen): void {
  s.coneRank = (s.coneRank % RANKS.length) + 1
  s.ui.sfx('select')
}

function closeUp({ ui }: BankScreen, id: string): void {
  ui.sfx('select')
  openConeView(ui, id)
}

export const coneCard: Card = {
  body: { top: 98, h: 302, pitch: 14 },

  draw(s, c, box, { id, got }) {
    const { ui } = s
    const { name, rarity, path } = CONES[id]
    const [x, y] = [box.x + 66, box.y]
    Gfx.drawConeCard(c, id, box.x, y + 12, 56, 78)
    ui.text(ui.fitText(name, 12, box.w - 66, true), x, y + 13, { size: 12, bold: true, col: rarityTone(rarity) })
    ui.text(`${'★'.repeat(rarity)} · ${inLang(PATHS[path].name)}`, x, y + 31, { size: 10, col: TONE.gold })
    ui.text(got ? 'Получено в коллекцию' : 'В архиве Окмерай', x, y + 47, { size: 9, col: got ? C.ok : TONE.greyBlue })
    const rank = `${inLang('Наложение')}: ${RANKS[s.coneRank - 1]} (R)`
    ui.button(x, y + 64, 110, 20, rank, () => nextRank(s), { size: 9 })
    ui.button(x + 116, y + 64, 108, 20, 'Крупный план', () => closeUp(s, id), { size: 9 })
  },

  write(body, { ui, coneRank }, { id }) {
    for (const text of coneLines(ui, id, coneRank, body.w, 10)) body.lines.push({ text, style: { size: 10, col: TONE.gold } })
    body.gap().add(CONES[id].desc ?? 'Воспоминание, запечатанное в Световом конусе Окмерай.')
  },

  key(s, { id }, key, code) {
    if (code === 'KeyR') nextRank(s)
    else if (key === 'ok') closeUp(s, id)
  },
}
