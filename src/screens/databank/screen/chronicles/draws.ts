// The chronicle of the latest draws.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { RARITY } from '../../../../art/icons/rarity.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { CONES } from '../../../../core/content/cones.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { openWarpHistory } from '../../../../draws/screen/history.ts'
import { warpName, warpWhen } from '../../../../draws/screen/log-entry.ts'
import { C } from '../../../../shell/constants.ts'
import type { Game } from '../../../../world/game.ts'
import type { WarpLogEntry } from '../../../../world/state.ts'
import { rarityTone } from '../panels.ts'
import { drawNote } from './draw-note.ts'
import { type BankTab, centred, drawRule, LEFT, MIDDLE, RIGHT, TITLE } from './tab.ts'

const ICON = 16

function drawIcon(c: Context, game: Game, { kind, id, rar }: WarpLogEntry, x: number, y: number): void {
  if (kind === 'char' && CHARS[id]) {
    rect(c, RARITY[rar], x - 1, y - 1, ICON + 2, ICON + 2)
    Gfx.drawPortraitSoon(c, lookOf(id, game), x, y, ICON)
  } else if (CONES[id]) Gfx.drawConeCard(c, id, x + 2, y, 12, ICON, { info: false })
}

export const draws: BankTab = {
  label: 'Прыжки',
  icon: 'warp',
  empty: 'Сделайте Прыжок, чтобы увидеть историю.',

  rows: (game) =>
    game.state.warpLog.map((entry) => ({
      label: warpName(entry),
      col: rarityTone(entry.rar),
      right: '★'.repeat(entry.rar),
      rcol: RARITY[entry.rar],
      icon: (c, x, y) => drawIcon(c, game, entry, x, y - ICON / 2),
      iconW: 22,
    })),

  stats: ({ state }) => `Записей: ${state.warpLog.length}`,

  detail({ ui, sel }, c, game) {
    const { warpLog } = game.state
    const entry = warpLog[sel]
    const { kind, id, rar, n, pity, at } = entry
    const note = drawNote(warpLog, sel)
    if (kind === 'char' && CHARS[id])
      ui.portraitCard(c, lookOf(id, game), 450, 62, 72, { elem: CHARS[id].elem, border: RARITY[rar] })
    else if (CONES[id]) Gfx.drawConeCard(c, id, 456, 60, 60, 84)
    centred(ui, warpName(entry), 154, 16, { ...TITLE, col: rarityTone(rar) })
    ui.text('★'.repeat(rar), MIDDLE, 190, { align: 'center', col: RARITY[rar] })
    drawRule(c, 210)
    const facts = [
      ['Прыжок №', String(n)],
      ['Итог', note.text, note.col],
      ['Гарант', `${pity || 1}-й прыжок`],
      ['Время', at ? warpWhen(entry) : 'недавно'],
    ]
    facts.forEach(([label, value, col], i) => {
      ui.text(label, LEFT, 224 + 22 * i, { size: 11, col: C.sub })
      ui.text(value, RIGHT, 224 + 22 * i, { size: 11, align: 'right', col })
    })
  },

  action: { label: 'Вся история', icon: 'warp', run: ({ ui, sel }, { state }) => openWarpHistory(ui, state.warpLog[sel].ban) },
}
