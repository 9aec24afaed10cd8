// The notice, shown once, that the phone has an atlas now.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { C } from '../../../../shell/constants.ts'
import { NEWS } from '../../../../shell/news.ts'
import type { UI, Zone } from '../../../../shell/ui.ts'
import { newsPage, pushNews } from '../../../phone/news.ts'
import { atlasOpen, atlasState } from '../model.ts'
import { drawStill } from './thumbs.ts'

/** Places of the journey, as cards on its thread. */
const PLACES = ['station', 'express', 'queklim']
const CARD = { w: 128, h: 84, gap: 16 }

function drawJourney({ game }: UI, c: Context, { x, y, w, h }: Zone): void {
  rect(c, '#0c1238', x, y, w, h)
  const top = y + (h - CARD.h) / 2
  rect(c, C.brass, x, y + h / 2, w, 1)
  PLACES.forEach((still, i) => {
    const left = x + (w - 3 * CARD.w - 2 * CARD.gap) / 2 + i * (CARD.w + CARD.gap)
    drawStill(c, still, game!, { x: left, y: top, w: CARD.w, h: CARD.h })
    rect(c, C.brassHi, left, top + CARD.h, CARD.w, 2)
  })
}

const drawNotice = newsPage({
  title: 'Новое в телефоне',
  picture: drawJourney,
  heading: 'Атлас переплетения судеб',
  paragraphs: () => [
    'Книга под шестерёнкой открывает карту пройденных миссий и встреч. Любую сцену можно пересмотреть и ответить в ней иначе: прохождение от этого не изменится.',
  ],
  open: 'Открыть атлас',
  later: 'Позже',
})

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
