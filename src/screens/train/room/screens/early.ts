// The question whether to open the room before the story does.
import { clipped } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { hidreskanOutfitLook } from '../../../../art/people/look-of.ts'
import type { UI } from '../../../../shell/ui.ts'
import { drawStill } from '../../../navigation/atlas/screen/thumbs.ts'
import { newsPage, pushNews } from '../../../phone/news.ts'
import { roomStartEarly, roomSyncGrants } from '../rules/progress.ts'
import { say } from './parts.ts'

const drawEarly = newsPage({
  title: 'Ранний доступ: Космический дом',
  picture({ game }, c, box) {
    drawStill(c, 'express', game!, box)
    clipped(c, box, () => Gfx.drawPortraitSoon(c, hidreskanOutfitLook('chef'), box.x + box.w - 150, box.y + 4, 128))
  },
  paragraphs: () => [
    'Миссия приключений и постоянное событие «Идеи декора для космического дома» откроются прямо сейчас, не дожидаясь завершения главы «Квеклим-VI».',
    'Хидрескан пришлёт сообщение в Семейный чат, а винтовая лестница в Вагоне для вечеринок откроет вход в вашу личную комнату на втором этаже.',
    'Вы также сможете сразу открыть «План обустройства» из окна событий.',
  ],
  open: 'Открыть сейчас',
  later: 'Не сейчас',
})

export function openRoomEarly(ui: UI): void {
  const { game } = ui
  if (!game) return
  pushNews(ui, 'room early', drawEarly, () => {
    if (!roomStartEarly(game)) return
    game.state.flags.room_grant_1 = true
    roomSyncGrants(game)
    say(ui, 'levelup', 'Лестница на второй этаж Вагона для вечеринок открыта!')
  })
}
