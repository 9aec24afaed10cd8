// The chronicles of what is told: rumours, and the story so far.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { RUMORS } from '../../../../core/content/rumors.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import type { UI } from '../../../../shell/ui.ts'
import { drawLines } from '../../../../shell/widgets/paragraph.ts'
import type { ColouredLine } from '../../../../shell/widgets/results.ts'
import { recapLog } from '../../../../world/scenes/recaps.ts'
import { atlasBeatNode, atlasNode } from '../../../navigation/atlas/model.ts'
import { drawThumb } from '../../../navigation/atlas/screen/thumbs.ts'
import { rumorSign } from '../../../shops/rumor-sign.ts'
import { drawWrapped } from '../panels.ts'
import { type BankTab, drawRule, LEFT, MIDDLE, paragraph, RIGHT, rowIcon, TITLE } from './tab.ts'

/** The picture of a story, between its text and the button. */
const PICTURE = { foot: 382, least: 70, most: 180 }
const PAPER = { sheet: '#e9dfc4', band: '#cdbb8c', ink: '#2e2418' }

/** What the newspaper wrote; returns the y below it. */
function drawCutting(ui: UI, c: Context, text: string): number {
  const lines = ui.wrap(text, RIGHT - LEFT - 24, 11)
  const h = 30 + 15 * lines.length
  rect(c, PAPER.sheet, LEFT, 118, RIGHT - LEFT, h)
  rect(c, PAPER.band, LEFT, 118, RIGHT - LEFT, 14)
  ui.text('ВЕЧЕРНИЙ КАРМАН', MIDDLE, 120, { size: 9, bold: true, serif: true, align: 'center', col: PAPER.ink, shadow: false })
  drawLines(ui, lines, LEFT + 12, 139, 15, { size: 11, col: PAPER.ink, shadow: false })
  return 118 + h + 12
}

function drawHead(ui: UI, c: Context, icon: string, [note, noteCol]: ColouredLine, [title, col]: ColouredLine): void {
  Gfx.menuIcon(c, icon, LEFT, 58, 28)
  ui.text(note, 402, 60, { size: 10, col: noteCol })
  drawWrapped(ui, title, { x: 402, y: 74, w: 200 }, 15, { ...TITLE, col }, 2)
  drawRule(c, 108)
}

export const rumors: BankTab = {
  label: 'Слухи',
  icon: 'chat',

  rowH: 48,
  rows: ({ state }) =>
    RUMORS.map((rumor) => ({
      ...(state.flags[rumor.id]
        ? { label: rumor.title, right: 'правда', rcol: C.ok }
        : { label: '???', col: C.dim, right: '-', rcol: C.dim }),
      iconW: 48,
      icon: (c, x, y) =>
        state.flags[rumor.id] ? rumorSign(c, rumor, x, y - 19, 38) : Gfx.menuIcon(c, 'chat', x + 7, y - 12, 24, C.dim),
    })),

  stats: ({ state }) => `В силе: ${RUMORS.filter(({ id }) => state.flags[id]).length} / ${RUMORS.length}`,

  detail({ ui, sel }, c, game) {
    const { state } = game
    const { id, title, text, effect } = RUMORS[sel]
    if (!state.flags[id]) {
      drawHead(ui, c, 'chat', ['Слух не проверен', C.dim], ['Неизвестный слух', C.dim])
      paragraph(ui, 'Этот слух ещё не распущен. Поговорите со сплетниками в мире, чтобы узнать подробности.', 120, C.dim)
      return
    }
    drawHead(ui, c, 'chat', ['Слух подтверждён', C.ok], [title, C.gold])
    const y = drawCutting(ui, c, t(`«${text}»`, `"${inLang(text)}"`))
    paragraph(ui, 'Эффект в мире:', y, C.sub)
    paragraph(ui, effect, y + 18, C.ok)
    Gfx.drawBust(c, lookOf('queblik', game), MIDDLE - 64, 301, 2)
  },
}

export const recaps: BankTab = {
  label: 'Сюжет',
  icon: 'archive',

  rows: (game) => recapLog(game).map(({ title }, i) => ({ label: title, right: String(i + 1), icon: rowIcon('archive') })),

  stats: (game) => `Записей: ${recapLog(game).length}`,

  detail({ ui, sel, recapLog }, c, game) {
    const { id, title, text } = recapLog()[sel]
    drawHead(ui, c, 'archive', [`Запись ${sel + 1}`, C.sub], [title, C.gold])
    const y = paragraph(ui, text, 120, C.cream) + 10
    const [node, h] = [atlasNode(game, atlasBeatNode(id) ?? ''), Math.min(PICTURE.most, PICTURE.foot - y)]
    if (!node || h < PICTURE.least) return
    const box = { x: LEFT, y: PICTURE.foot - h, w: RIGHT - LEFT, h }
    drawThumb(c, node, game, box, !node.known)
    ui.frameLine(box.x, box.y, box.w, box.h, C.brassDk)
  },

  action: {
    label: 'Пересмотреть',
    icon: 'atlas',
    closed: (s) => !s.atlasOpen(),
    run: (s) => s.openAtlasHere(s.recapLog()[s.sel].id),
  },
}
