// The event's rules, in a window over the hub.
import type { Context } from '../../../../../art/canvas.ts'
import { Gfx } from '../../../../../art/gfx.ts'
import { inLang } from '../../../../../core/language.ts'
import { C, HGT, W } from '../../../../../shell/constants.ts'
import { richText, richWrap, type Segment } from '../../../../../shell/widgets/text.ts'
import { drawFundIcon } from '../../art/glyphs.ts'
import type { RoomEvent, RoomPage } from '../event.ts'
import { veil } from '../parts.ts'
import { drawHub } from './hub.ts'

const PARAGRAPHS = [
  '1. Ваша комната делится на шесть жилых зон: Спальня, Ванная, Прихожая, Гостиная, Игровая и Галерея редкостей.',
  '2. В каждой зоне пять этапов обустройства, всего 30★. Каждый этап оплачивается из Фонда Экспресса и сразу меняет комнату на втором этаже.',
  '3. В разделе «Начать дежурство» идут смены по 4 хода с одним из напарников: Дашас, Веклайт, Квайник или Лаблун. Задачи с одним тегом подряд дают Фонду бонус за комбо, а конец смены открывает историю в журнале дежурств.',
  '4. На странице «Заказать декор» и у стендов галереи можно бесплатно и сколько угодно менять расцветку мебели, сувениры и трофеи из пройденных миров.',
  '5. На 10★ открывается выбор персонажа 4★. На 30★ вас ждут новоселье со всем экипажем, снимок для стены Дашас и поварской наряд Хидрескан.',
]

/** Of each rule. */
const ICONS: readonly ((c: Context, x: number, y: number) => void)[] = [
  (c, x, y) => Gfx.menuIcon(c, 'gcosmic', x - 11, y - 11, 22, C.brassHi),
  (c, x, y) => drawFundIcon(c, x, y, 10),
  (c, x, y) => Gfx.menuIcon(c, 'mission', x - 11, y - 11, 22, C.brassHi),
  (c, x, y) => Gfx.menuIcon(c, 'outfit', x - 11, y - 11, 22, C.brassHi),
  (c, x, y) => Gfx.menuIcon(c, 'gift', x - 11, y - 11, 22, C.brassHi),
]
const TEXT = { x: 134, w: 412, size: 11, step: 15, gap: 9 }

/** Names and stars stand out. */
const marked = (text: string): Segment[] =>
  inLang(text)
    .split(/(«[^»]*»|"[^"]*"|\d+★)/)
    .map((t, i) => ({ t, hot: i % 2 === 1 }))

function drawRules(s: RoomEvent, c: Context): void {
  const { ui } = s
  const close = (): void => s.setMode('hub')
  drawHub(s, c, true)
  veil(ui, c, 'rgba(2,3,12,0.72)')
  // The hub is only a picture here.
  ui.hit(0, 0, W, HGT, () => {})
  const rules = PARAGRAPHS.map((text) => richWrap(ui, marked(text), TEXT.w, TEXT.size))
  const h = rules.reduce((sum, { length }) => sum + TEXT.step * length + TEXT.gap, 88)
  const top = Math.round((HGT - h) / 2)
  ui.win(80, top, 480, h, { title: 'Правила: Идеи декора для космического дома' })
  ui.closeBtn(530, top + 8, close)
  let y = top + 34
  rules.forEach((text, i) => {
    ICONS[i](c, 110, y + (TEXT.step * text.length) / 2 - 2)
    for (const line of text) {
      richText(ui, line, TEXT.x, y, TEXT)
      y += TEXT.step
    }
    y += TEXT.gap
  })
  ui.button(240, top + h - 42, 160, 26, 'Понятно', close, { bold: true, active: true })
}

export const RULES: RoomPage = {
  draw: drawRules,
  key(s, key) {
    if (key === 'back' || key === 'ok') s.setMode('hub')
  },
}
