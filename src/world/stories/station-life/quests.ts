// What the station asks of somebody who comes back.
import type { MissionChapter } from '../../../core/content/missions.ts'
import type { QuestDef } from '../../../core/content/quests.ts'

export const chapters = {
  crown: { type: 'grobrax', label: 'Продолжение освоения: Космическая станция «Кайскин»', name: 'Пирог с громом' },
  s6: { type: 'adv', label: 'Приключения: Космическая станция «Кайскин»', name: 'Второй сосуд' },
} satisfies Record<string, MissionChapter>

export const quests = {
  st_rift: {
    name: 'Командировка сквозь стену',
    giver: 'Зизет',
    type: 'adv',
    ch: 's6',
    face: 'zyzeth',
    area: 'vo_storage2',
    desc: 'Вома прогрызли дыру между мирами. Двое из Майскайзо хотят её закрыть, но сначала оформить.',
    reward: { jade: 40, credits: 3000, items: { exp1: 3 } },
    steps: {
      look: { text: 'Посмотреть, кто стоит у дыры в стене', at: 'vo_storage2:r' },
      mimic: { text: 'Найти на складе лишнюю посылку', at: 'vo_storage2:m' },
      close: { text: 'Отнести посылку к дыре', at: 'vo_storage2:r' },
    },
  },
  s6_vessel: {
    name: 'Бирка для второго',
    giver: 'Панфа',
    type: 'adv',
    ch: 's6',
    face: 'staff_cook',
    area: 'vo_control',
    desc: 'Кто-то на станции доделывает по ночам чужую работу. Медленно, зато навсегда. Спасибо говорят не тому.',
    reward: { jade: 40, credits: 4000 },
    steps: {
      supper: { text: 'Узнать у Панфа, за что спасибо', at: 'vo_supply:q' },
      shelf: { text: 'Осмотреть новую полку в Тумрабет', at: 'vo_storage:b' },
      case: { text: 'Проверить витрину в офисе Кайскин', at: 'vo_office:p' },
      wait: { text: 'Дождаться ночи у главного пульта', at: 'vo_control:s' },
    },
  },
  st_allclear: {
    name: 'Отбой',
    giver: 'Орсел',
    type: 'adv',
    ch: 's6',
    face: 'staff_ops',
    area: 'vo_control',
    desc: 'Эвакуацию объявили и забыли отменить. Отменить может только тот, кто объявлял.',
    reward: { jade: 40, credits: 5000, items: { exp2: 2 } },
    steps: {
      ask: { text: 'Поговорить с Орсел у главного пульта', at: 'vo_control:b' },
      boxes: {
        text: 'Собрать подписи за последние коробки',
        ats: [
          ['st_box1', 'vo_control:q'],
          ['st_box3', 'vo_control:i'],
          ['st_box2', 'vo_supply:q'],
          ['st_box4', 'vo_base:p'],
        ],
        count: ['st_box1', 'st_box2', 'st_box3', 'st_box4'],
      },
      voice: { text: 'Найти дежурного, который объявил эвакуацию', at: 'vo_supply:y' },
      mic: { text: 'Объявить отбой с главного пульта', at: 'vo_control:s' },
    },
  },
  rotodram_star: {
    name: 'Восемь ходов чая',
    giver: 'Ротодрам',
    type: 'grobrax',
    ch: 'crown',
    face: 'rotodram',
    area: 'vo_storage2',
    desc: 'За стеклом снова и снова вылупляется то, что живёт восемь ходов. Ротодрам не может на это смотреть.',
    reward: { jade: 60, credits: 8000, items: { exp3: 2 } },
    steps: {
      talk: { text: 'Спросить Кайскин о Ротодрам', at: 'vo_office:h' },
      cake: { text: 'Взять у Панфа чай для Ротодрам', at: 'vo_supply:q' },
      door: { text: 'Отнести чай на дальний склад', at: 'vo_storage2:z' },
      after: { text: 'Проверить, не осталось ли нового яйца', at: 'vo_storage2:z' },
    },
  },
} satisfies Record<string, QuestDef>
