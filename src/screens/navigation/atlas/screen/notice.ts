// The notice, shown once, that the phone has an atlas now.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { C, W } from '../../../../shell/constants.ts'
import { NEWS } from '../../../../shell/news.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { LATER, OPEN, pushNews } from '../../../phone/news.ts'
import { atlasOpen, atlasState } from '../model.ts'

const BOX = { x: W / 2 - 220, y: 132, w: 440, h: 176 }
const TEXT =
  'Книга под шестерёнкой открывает карту пройденных миссий и встреч. Любую сцену можно пересмотреть и ответить в ней иначе: прохождение от этого не изменится.'

function drawNotice(ui: UI, c: Context, sel: number, choose: (button: number) => void): void {
  const { x, y, w, h } = BOX
  shadeStage(ui, c, 0.55)
  ui.win(x, y, w, h, { title: 'Новое в телефоне' })
  Gfx.menuIcon(c, 'atlas', x + 22, y + 26, 48, C.gold)
  ui.text('Атлас переплетения судеб', x + 88, y + 24, { size: 17, bold: true, serif: true, col: C.gold })
  paragraph(ui, TEXT, x + 88, y + 52, 330, 5)
  ui.button(x + 66, y + h - 44, 170, 28, 'Открыть атлас', () => choose(OPEN), { bold: true, active: sel === OPEN })
  ui.button(x + 248, y + h - 44, 126, 28, 'Позже', () => choose(LATER), { active: sel === LATER })
}

export function openAtlasNotice(ui: UI): void {
  atlasState(ui.game!).noted = true
  pushNews(ui, 'atlas notice', drawNotice, () => ui.openAtlas())
}

NEWS.push({
  at: 3,
  mark: 'atlas',
  due: (game) => atlasOpen(game) && !atlasState(game).noted && !game.replay,
  open: openAtlasNotice,
})
