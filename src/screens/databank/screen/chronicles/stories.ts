// The chronicles of what is told: rumours, and the story so far.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { RUMORS } from '../../../../core/content/rumors.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ColouredLine } from '../../../../shell/widgets/results.ts'
import { recapLog } from '../../../../world/scenes/recaps.ts'
import { drawWrapped } from '../panels.ts'
import { type BankTab, drawRule, LEFT, paragraph, rowIcon, TITLE } from './tab.ts'

function drawHead(ui: UI, c: Context, icon: string, [note, noteCol]: ColouredLine, [title, col]: ColouredLine): void {
  Gfx.menuIcon(c, icon, LEFT, 58, 28)
  ui.text(note, 402, 60, { size: 10, col: noteCol })
  drawWrapped(ui, title, { x: 402, y: 74, w: 200 }, 15, { ...TITLE, col }, 2)
  drawRule(c, 108)
}

export const rumors: BankTab = {
  label: 'Слухи',
  icon: 'chat',

  rows: ({ state }) =>
    RUMORS.map(({ id, title }) => ({
      ...(state.flags[id]
        ? { label: title, right: 'правда', rcol: C.ok }
        : { label: '???', col: C.dim, right: '-', rcol: C.dim }),
      icon: rowIcon('chat'),
    })),

  stats: ({ state }) => `В силе: ${RUMORS.filter(({ id }) => state.flags[id]).length} / ${RUMORS.length}`,

  detail({ ui, sel }, c, { state }) {
    const { id, title, text, effect } = RUMORS[sel]
    if (!state.flags[id]) {
      drawHead(ui, c, 'chat', ['Слух не проверен', C.dim], ['Неизвестный слух', C.dim])
      paragraph(ui, 'Этот слух ещё не распущен. Поговорите со сплетниками в мире, чтобы узнать подробности.', 120, C.dim)
      return
    }
    drawHead(ui, c, 'chat', ['Слух подтверждён', C.ok], [title, C.gold])
    paragraph(ui, t(`«${text}»`, `"${inLang(text)}"`), 120, '#fff0c0')
    drawRule(c, 206)
    paragraph(ui, 'Эффект в мире:', 218, C.sub)
    paragraph(ui, effect, 236, C.ok)
  },
}

export const recaps: BankTab = {
  label: 'Сюжет',
  icon: 'archive',

  rows: (game) => recapLog(game).map(({ title }, i) => ({ label: title, right: String(i + 1), icon: rowIcon('archive') })),

  stats: (game) => `Записей: ${recapLog(game).length}`,

  detail({ ui, sel, recapLog }, c) {
    const { title, text } = recapLog()[sel]
    drawHead(ui, c, 'archive', [`Запись ${sel + 1}`, C.sub], [title, C.gold])
    paragraph(ui, text, 120, C.cream)
  },

  action: {
    label: 'Пересмотреть',
    icon: 'atlas',
    closed: (s) => !s.atlasOpen(),
    run: (s) => s.openAtlasHere(s.recapLog()[s.sel].id),
  },
}
