// The event's rules, in a window over the hub.
import type { Context } from '../../../../../art/canvas.ts'
import { HGT, W } from '../../../../../shell/constants.ts'
import type { RoomEvent, RoomPage } from '../event.ts'
import { lines, veil } from '../parts.ts'
import { drawHub } from './hub.ts'

const PARAGRAPHS = [
  '1. Ваша комната делится на шесть жилых зон: Спальня, Ванная, Прихожая, Гостиная, Игровая и Галерея редкостей.',
  '2. В каждой зоне пять этапов обустройства, всего 30★. Каждый этап оплачивается из Фонда Экспресса и сразу меняет комнату на втором этаже.',
  '3. В разделе «Начать дежурство» идут смены по 4 хода с одним из напарников: Дашас, Веклайт, Квайник или Лаблун. Задачи с одним тегом подряд дают Фонду бонус за комбо, а конец смены открывает историю в журнале дежурств.',
  '4. На странице «Заказать декор» и у стендов галереи можно бесплатно и сколько угодно менять расцветку мебели, сувениры и трофеи из пройденных миров.',
  '5. На 10★ открывается выбор персонажа 4★. На 30★ вас ждут новоселье со всем экипажем, снимок для стены Дашас и поварской наряд Хидрескан.',
]

function drawRules(s: RoomEvent, c: Context): void {
  const { ui } = s
  const close = (): void => s.setMode('hub')
  drawHub(s, c, true)
  veil(ui, c, 'rgba(2,3,12,0.72)')
  // The hub is only a picture here.
  ui.hit(0, 0, W, HGT, () => {})
  ui.win(80, 64, 480, 340, { title: 'Правила: Идеи декора для космического дома', alpha: 1 })
  ui.closeBtn(530, 72, close)
  let y = 98
  for (const text of PARAGRAPHS) y = lines(ui, text, 98, y, 444, { size: 10, step: 14 }) + 6
  ui.button(240, 362, 160, 26, 'Понятно', close, { bold: true, active: true })
}

export const RULES: RoomPage = {
  draw: drawRules,
  key(s, key) {
    if (key === 'back' || key === 'ok') s.setMode('hub')
  },
}
