// The quest of the room, and the messages that announce it.
import { QUESTS } from '../../../../core/content/quests.ts'
import { CHAT } from '../../../../world/chats/tables.ts'

QUESTS.room_home = {
  name: 'Комната с адресом',
  giver: 'Хидрескан',
  type: 'adv',
  ch: 'adv_express',
  face: 'hidreskan',
  area: 'express_room',
  desc: 'Багажу положена полка, пассажиру комната. Общее собрание проголосовало за комнату. Пока в ней живут коробки.',
  reward: { jade: 60, credits: 10000 },
  steps: {
    talk: {
      text: 'Подняться к Хидрескан из Вагона для вечеринок',
      ats: [
        ['room_open', 'express_party:t'],
        ['room_met', 'express_room:h'],
      ],
    },
    clean: { text: 'Разобрать коробки вместе с Хидрескан', at: 'express_room:h' },
    build: { text: 'Установить первый предмет по плану обустройства', at: 'express_room:o' },
    duty: { text: 'Отработать смену дежурства', at: 'express_room:o' },
    renovate: { text: 'Обустроить комнату до 15★', at: 'express_room:o' },
    inspect: { text: 'Показать комнату Хидрескан', at: 'express_room:h' },
    finish: { text: 'Завершить обустройство: 30★', at: 'express_room:o' },
    party: { text: 'Отпраздновать новоселье', at: 'express_room:q' },
  },
}

CHAT.THREADS.push({
  id: 'room_invite',
  who: 'hidreskan',
  need: 'ending|room_open',
  alone: true,
  steps: [
    'hidreskan|Всем пассажирам! Общее собрание постановило: {name} получает собственную комнату. Второй этаж, над Вагоном для вечеринок.',
    'dashas|Ура! {name} больше не будет спать на диване в общем вагоне! У меня уже двести кадров, и на всех ноги.',
    'veklaith|Бывший склад запчастей. Коробок сто четырнадцать. Пола не видно. Записано.',
    {
      pick: [
        ['Своя комната? С дверью?', 'hidreskan|С дверью. Хидрескан будет в неё стучать. А потом всё равно входить.'],
        ['Иду к коробкам. Бита со мной.', 'hidreskan|Коробки открываются руками! Хидрескан покажет как.'],
      ],
    },
    'quainyk|Справка по маршруту: первый этап ремонта оплачивает Фонд Экспресса. Дальше своим ходом.',
    'hidreskan|{name}, поднимайтесь по винтовой лестнице в Вагоне для вечеринок. Хидрескан ждёт наверху с планом обустройства.',
    { quest: 'room_home' },
  ],
})
