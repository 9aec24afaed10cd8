// What the people and the machines below the ground ask of a guest.
import type { QuestDef } from '../../../../core/content/quests.ts'

/**
 * Defines the side quests as plain data: who gives each one, where it is played, what it pays and
 * which steps it goes through. The keys are more than labels, since state.quests maps a quest id
 * to the key of its current step, so renaming one affects whatever stores or compares it. A step
 * names its place as 'map:mark' in `at`; the one step with two places lists flag and place pairs
 * in `ats` and the same flags in `count`, so progress there is 0, 1 or 2 switchboards. `satisfies`
 * checks the shape yet keeps the exact keys for callers.
 */
export const quests = {
  un_magic: {
    name: 'Ящик на два дня',
    giver: 'Зегам',
    type: 'adv',
    ch: 'winter',
    face: 'zegam',
    area: 'u_gumbrel',
    desc: 'Бывший боксёр Клефару показывает фокусы. Вещи у него исчезают превосходно. На этом фокус кончается.',
    reward: { jade: 30, credits: 2500, items: { exp1: 3 } },
    steps: {
      show: { text: 'Посмотреть фокус Клефару', at: 'u_gumbrel:f' },
      fight: {
        text: 'Справиться с тем, что лезет из ящика',
        at: 'u_gumbrel:f',
        desc: 'В дне ящика трещина Панефокс. Клефару сидит на крышке, но долго не просидит.',
      },
      box: {
        text: 'Осмотреть ящик вместе с Клефару',
        at: 'u_gumbrel:f',
        desc: 'Ящик притих. Половника по-прежнему нет, а Тофекс подошёл подозрительно близко.',
      },
    },
  },
  un_carts: {
    name: 'Экзамен мастера',
    giver: 'Сибе',
    type: 'adv',
    ch: 'winter',
    face: 'sibe',
    area: 'u_mine',
    desc: 'Стрелки на сортировке стоят неверно с той ночи, когда не вернулась смена. Сибе хочет, чтобы путь был готов.',
    reward: { jade: 60, credits: 6000, items: { exp2: 3, praise: 1 } },
    steps: {
      day1: { text: 'Перевести с Сибе первые три стрелки', at: 'u_mine:c' },
      day2: {
        text: 'На другой день разобрать с Сибе разъезды',
        at: 'u_mine:c',
        desc: 'Больше одного билета в день не сдают: так завёл мастер. Сибе ждёт на сортировке на следующий день.',
      },
      day3: {
        text: 'На третий день подать состав вниз',
        at: 'u_mine:c',
        desc: 'Остался последний билет и последние три стрелки. Сдавать его тоже положено в отдельный день.',
      },
    },
  },
  ri_screen: {
    name: 'Передача без названия',
    giver: 'Голос',
    type: 'adv',
    ch: 'dawn',
    face: 'kid',
    area: 'u_rivet',
    desc: 'Человек в пальто объявляет по телевизору ужин, и ужин появляется. Приют хочет сказать спасибо, но не знает кому.',
    reward: { jade: 30, credits: 2500 },
    steps: {
      watch: { text: 'Посмотреть передачу в приюте', at: 'u_rivet2:t' },
      door: { text: 'Осмотреть ужин у дверей приюта', at: 'u_rivet:J' },
      parcel: {
        text: 'Отнести письмо Квеблик в Мабреску',
        at: 'j_mabreska:q',
        desc: 'Все улики ведут к одному лотку. Квеблик встанет за него, когда откроется дорога наверх.',
      },
    },
  },
  pz_cook: {
    name: 'Человек по четвергам',
    giver: 'Кулинарный гений № 123',
    type: 'adv',
    ch: 'dawn',
    face: 'robot',
    area: 'u_pazuren',
    desc: 'Повар из Пазурена сварил сто двадцать два безупречных супа и мечтает об одном плохом.',
    reward: { credits: 2500, items: { soup: 3, exp2: 2 } },
    steps: {
      salt: { text: 'Узнать, что за беда у повара', at: 'u_pazuren:k' },
      power: {
        text: 'Дать плите полный ток',
        ats: [
          ['mf_pazuren', 'u_pazuren:m'],
          ['mf_pazuren2', 'u_pazuren:n'],
        ],
        count: ['mf_pazuren', 'mf_pazuren2'],
        desc: 'Соль не помогла. Суп должен пригореть, а для этого нужны оба щитка станции.',
      },
      taste: { text: 'Попробовать суп номер 123', at: 'u_pazuren:k' },
    },
  },
} satisfies Record<string, QuestDef>
