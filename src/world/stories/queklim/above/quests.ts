// What the people above the ground ask of a guest.
import type { QuestDef } from '../../../../core/content/quests.ts'

export const quests = {
  mu_first: {
    name: 'Первый день',
    giver: 'Докло',
    type: 'adv',
    ch: 'dawn',
    face: 'doklo',
    area: 'j_museum',
    desc: 'Три янтарные записи основателей обрываются на полуслове. Директор музея точно знает, что там дальше, и хочет убедиться.',
    reward: { jade: 40, credits: 4000, items: { ribbon: 1 } },
    steps: {
      one: { text: 'Дослушать запись «Прибытие»', at: 'j_museum:e' },
      two: {
        text: 'Дослушать запись «Совет»',
        at: 'j_museum:f',
        desc: 'Основатели ехали на море. Докло надеется, что хотя бы заседали они как следует.',
      },
      three: {
        text: 'Дослушать запись «Завет»',
        at: 'j_museum:g',
        desc: 'Плана у основателей не было. Остались слова, которые они велели передать потомкам.',
      },
      guide: {
        text: 'Решить с Докло, кто встретит посетителей',
        at: 'j_museum:d',
        desc: 'В музей впервые пришли люди, а экскурсия директора только что устарела.',
      },
    },
  },
  bf_patch: {
    name: 'Белое пятно',
    giver: 'Байфам',
    type: 'adv',
    ch: 'dawn',
    face: 'baifam',
    area: 'j_plains',
    desc: 'На карте Байфам осталось одно белое пятно. Она надеется, что там никого нет.',
    reward: { jade: 40, credits: 3000, items: { thermos: 3 } },
    steps: {
      stakes: {
        text: 'Вбить колышки для Байфам',
        ats: [
          ['bf_stake1', 'j_plains:z'],
          ['bf_stake2', 'j_restricted:z'],
          ['bf_stake3', 'j_pregulast:z'],
        ],
        count: ['bf_stake1', 'bf_stake2', 'bf_stake3'],
        desc: 'Один колышек нужен в снежных полях, другой в Ливекте, третий на перевале Прегуласт. За стену пока пускают не всех, и Байфам не торопит.',
      },
      tent: {
        text: 'Вернуться в палатку Байфам',
        at: 'j_plains:b',
        desc: 'Все три колышка пищат. Посреди пятна оказалась избушка с тёплым чайником.',
      },
    },
  },
  j_suitcase: {
    name: 'Чемодан для мамы',
    giver: 'Вайхо',
    type: 'adv',
    ch: 'dawn',
    face: 'vaiho',
    area: 'j_mabreska',
    desc: 'Вайхо уехала на практику на две недельки и четырнадцать лет собиралась назад. Чемодан почти доехал.',
    reward: { items: { medkit: 2 } },
    steps: { carry: { text: 'Отнести чемодан матери Вайхо', at: 'j_mabreska:<' } },
  },
} satisfies Record<string, QuestDef>
