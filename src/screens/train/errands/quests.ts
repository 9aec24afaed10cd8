// What the conductor asks for, and the messages in which he does.
import type { MissionChapter } from '../../../core/content/missions.ts'
import type { QuestDef } from '../../../core/content/quests.ts'
import type { ChatThread } from '../../../world/chats/tables.ts'

export const chapters = {
  adv_express: { type: 'adv', label: 'Приключения: Redezudi zezevira', name: 'Redezudi zezevira' },
} satisfies Record<string, MissionChapter>

const errand = { giver: 'Хидрескан', type: 'adv', ch: 'adv_express', face: 'hidreskan', area: 'express' } as const

export const quests = {
  pc_rewards: {
    ...errand,
    name: 'Подарок с опозданием',
    desc: 'У Хидрескан есть что-то для пассажира, и оно больше не помещается.',
    reward: { items: { pass: 1 } },
    steps: { talk: { text: 'Зайти к Хидрескан в вагон-салон', at: 'express:p' } },
  },
  pc_disc: {
    ...errand,
    name: 'Пластинка наоборот',
    desc: 'На полке забытых вещей нашлась пластинка, которая играет только с конца. Хидрескан уверен, что никогда её не слышал, и почему-то зевает.',
    reward: { credits: 3000, hidreskan: 'pajamas' },
    steps: {
      talk: { text: 'Поставить найденную пластинку', at: 'express:g' },
      brokefas: { text: 'Показать пластинку Брокефас', at: 'j_workshop:k' },
      play: { text: 'Послушать пластинку с начала', at: 'express:g' },
    },
  },
  pc_guests: {
    ...errand,
    name: 'Чужой почерк',
    desc: 'В гостевой книге есть строчка твоим почерком. Чернила старше тебя.',
    reward: { credits: 3000, items: { exp2: 1 } },
    steps: {
      talk: { text: 'Заглянуть в гостевую книгу', at: 'express:r' },
      find: { text: 'Спросить Веклайт в архиве', at: 'express_cabin:s' },
      sign: { text: 'Решить, что делать со строчкой', at: 'express:r' },
    },
  },
  pc_cabins: {
    ...errand,
    name: 'Два ключа',
    desc: 'Проводник обязан осматривать каюты раз в год. В две из них его не пускают так давно, что он стесняется напомнить.',
    reward: { credits: 3000, items: { coffee: 2 } },
    steps: {
      talk: { text: 'Узнать, о чём вздыхает Хидрескан', at: 'express:p' },
      keys: {
        text: 'Получить ключи у Квайник и Лаблун',
        count: ['pc_cabins_quainyk_key', 'pc_cabins_lablun_key'],
        ats: [
          ['pc_cabins_quainyk_key', 'express:q'],
          ['pc_cabins_lablun_key', 'express:w'],
        ],
      },
      report: { text: 'Отнести ключи Хидрескан', at: 'express:p' },
    },
  },
} satisfies Record<string, QuestDef>

export const threads: ChatThread[] = [
  {
    id: 'hidreskan_disc',
    who: 'hidreskan',
    need: '?pc_rewards=done&mabreska_intro',
    alone: true,
    steps: [
      'hidreskan|Подарки съехали с полки, и за ними нашлась пластинка. Без конверта, без хозяина, в пыли.',
      {
        pick: [
          ['Что на ней?', 'hidreskan|Пыль. Хидрескан же написал. А что под пылью, он один слушать боится.'],
          ['Это не моя.', 'hidreskan|Хидрескан знает. Она лежит дольше, чем пассажир бывает.'],
        ],
      },
      'hidreskan|Хидрескан положил её у фонографа и отошёл на безопасное расстояние.',
      { quest: 'pc_disc' },
    ],
  },
  {
    id: 'hidreskan_hand',
    who: 'hidreskan',
    need: '?pc_rewards=done&underworld',
    alone: true,
    steps: [
      'hidreskan|Хидрескан благодарит пассажира за отзыв в гостевой книге.',
      {
        pick: [
          ['Я туда не писал{|а}.', 'hidreskan|Вот и Хидрескан удивился.'],
          ['Пожалуйста. За какой?', 'hidreskan|За короткий. Почерк Хидрескан узнал сразу.'],
        ],
      },
      'hidreskan|Дело в том, что отзыв оставлен девять лет назад.',
      { sticker: 'hidreskan_q', who: 'hidreskan' },
      { quest: 'pc_guests' },
    ],
  },
  {
    id: 'hidreskan_sigh',
    who: 'hidreskan',
    need: '?pc_rewards=done&ending',
    alone: true,
    steps: [
      'hidreskan|Эх.',
      'hidreskan|Это Хидрескан не пассажиру. Это он вздохнул рядом с телефоном.',
      {
        pick: [
          ['Кто обидел Хидрескан?', 'hidreskan|Никто. Две двери. Хидрескан расскажет лично, они могут прочитать.'],
          ['Вздох принят.', 'hidreskan|Есть ещё второй, побольше. Его Хидрескан отдаст лично.'],
        ],
      },
      { quest: 'pc_cabins' },
    ],
  },
]
