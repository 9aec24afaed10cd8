// Films of the ship-city, from the guest on the sofa to the shore in its own hold.
import type { Look } from '../../../art/people/look.ts'
import { CINES } from '../../shots.ts'
import { face, pair, tempo, UPBEAT } from '../direction.ts'
import * as shot from './commission-shots.ts'
import * as harbour from './harbour-shots.ts'
import { woodDragon } from './props.ts'
import * as root from './root-shots.ts'
import * as water from './water-shots.ts'

const mystery = tempo(94)
const foresight = tempo(88)
const mist = tempo(66)
const threat = tempo(116)
const gleam = tempo(146)
const paean = tempo(76)
const roots = tempo(104)
const heart = tempo(156)
const waltz = tempo(84)
const moon = tempo(72)
const cumulus = tempo(104)

/** Down to his eyebrows, for eleven years. */
const HATTED: Look = { mood: 'cool', acc: ['ushanka:#2c3c68'] }

Object.assign(CINES, {
  c_lf_call: {
    music: 'mystery',
    shots: [
      {
        d: mystery(6) + UPBEAT,
        draw: shot.guest,
        sub: [[1, 'flyhusi|Гретакс. Пока не поздно.']],
        sfx: [[0.1, 'glint']],
      },
      {
        d: mystery(7),
        draw: shot.arrival,
        sub: [[0.5, 'flyhusi|Город под парусом. Ваш выход слева.']],
        sfx: [
          [0.3, 'horn'],
          [1.8, 'brake'],
        ],
      },
      {
        d: mystery(6),
        draw: face(
          'lf_prison',
          'flyhusi',
          { size: 148, side: 'r', dim: 0.1 },
          { moods: [[0, { mood: 'sly' }]], speaks: [0.3, 2.6] },
        ),
        sub: [[0.2, 'flyhusi|Меня там арестовывают. Пока вполголоса.']],
      },
    ],
  },
  c_lf_question: {
    music: 'foresight',
    shots: [
      {
        d: foresight(5) + UPBEAT,
        draw: shot.threads,
        sub: [[0.4, 'flyhusi|Тише. Она набирает воздух.']],
        sfx: [
          [1.1, 'glint'],
          [1.6, 'scan'],
        ],
      },
      {
        d: foresight(5),
        draw: shot.diviner,
        sub: [[0.7, 'nemok|Ответ вам понравился. Та половина, что была.']],
        sfx: [[0, 'sparkle']],
      },
      {
        d: foresight(6),
        draw: face(
          'lf_matrix',
          'grobrax',
          { size: 140, dim: 0.1, tint: '#6ae0ff', ta: 0.18 },
          { moods: [[0, { mood: 'calm' }]] },
        ),
        sub: [[0.2, '@=Машина ответов|Там, куда обещали рельс. Первая шпала лежит в га...']],
        sfx: [
          [0.2, 'text'],
          [3.2, 'beep'],
        ],
      },
      {
        d: foresight(4),
        draw: shot.thrown,
        sub: [[0.5, 'flyhusi|Стража вступила без знака. С начала, пожалуйста.']],
        sfx: [
          [0, 'crit'],
          [0.35, 'hit'],
        ],
      },
    ],
  },
  c_lf_deer: {
    music: 'evanescent',
    shots: [
      {
        d: mist(4) + UPBEAT,
        draw: shot.dream,
        sub: [[0.8, 'lovos|Смотри, молот. Вот что мы жгли.']],
        sfx: [[0.2, 'rumble']],
      },
      { d: mist(3), draw: shot.sap, sfx: [[0.3, 'sparkle']] },
      {
        d: mist(4),
        draw: shot.deer,
        sub: [[0.6, 'dashas|Он не падает. Он облетает, как осенью!']],
        sfx: [[0.2, 'whoosh']],
      },
      {
        d: mist(4),
        draw: face(
          'lf_delve',
          'lovos',
          { size: 144, side: 'l', dim: 0.1 },
          {
            moods: [
              [0, { mood: 'serious' }],
              [2.8, { mood: 'serious', closed: true }],
            ],
            speaks: [0.4, 2.6],
          },
        ),
        sub: [[0.3, 'lovos|Клещи просят прощения. Я с ними.']],
      },
    ],
  },
  c_lf_price: {
    music: 'threat',
    shots: [
      {
        d: threat(7) + UPBEAT,
        draw: shot.soldier,
        sub: [[0.2, 'taiplo|Солдат просил отдых. Я не стала торговаться.']],
        sfx: [[1.5, 'rift']],
      },
      {
        d: threat(6),
        draw: face('lf_furnace', 'quainyk', { size: 148, side: 'l' }, { moods: [[0, { mood: 'stern' }]], speaks: [0.2, 2.2] }),
        sub: [[0.1, 'quainyk|Тайпло взяла бы с него задаток.']],
      },
      {
        d: threat(5),
        draw: shot.snap,
        sfx: [
          [0.85, 'snap'],
          [1, 'whoosh'],
        ],
      },
      { d: threat(4), draw: shot.blaze, sfx: [[0, 'rumble']] },
      {
        d: threat(8),
        draw: shot.behindTheFace,
        sub: [[1.1, 'thequenes|Теквенес. Садовница. Перерыв окончен.']],
      },
    ],
  },
  c_lf_altar: {
    music: 'gleaming',
    shots: [
      {
        d: gleam(7) + UPBEAT,
        draw: face('lf_altar', 'skazhegy', { size: 150, side: 'r' }, { moods: [[0, { mood: 'stern' }]], speaks: [0.3, 2.2] }),
        sub: [[0.2, 'skazhegy|Отойди. Я говорю не с тобой.']],
      },
      {
        d: gleam(7),
        draw: water.lunge,
        sfx: [
          [1.1, 'swing'],
          [1.2, 'crit'],
        ],
      },
      {
        d: gleam(7),
        draw: face(
          'lf_altar',
          'veklaith',
          { size: 150, side: 'l' },
          {
            moods: [
              [0, HATTED],
              [1.2, { mood: 'cool' }],
              [2.2, { mood: 'cool', closed: true }],
            ],
            speaks: [0.2, 1.9],
            still: true,
          },
        ),
        sub: [[0.1, 'veklaith|Шапка мешает. Снята. Записано.']],
      },
      {
        d: gleam(9),
        draw: water.horns,
        sfx: [
          [0.9, 'splash'],
          [1.3, 'sparkle'],
        ],
      },
      {
        d: gleam(9),
        draw: water.lieutenant,
        sub: [[0.3, 'bigar|Стоять! Мечи, вас тоже касается!']],
        sfx: [[0, 'swing']],
      },
    ],
  },
  c_lf_sea: {
    music: 'paean',
    shots: [
      {
        d: paean(5) + UPBEAT,
        draw: water.heir,
        sub: [[0.5, 'drefledux|Это я. Прости, что так долго.']],
        sfx: [[0.2, 'splash']],
      },
      {
        d: paean(5),
        draw: water.parting,
        sub: [[0.9, 'quainyk|Слева вода, справа вода. Нам прямо.']],
        sfx: [
          [0, 'rumble'],
          [1.4, 'splash'],
        ],
      },
      {
        d: paean(6),
        draw: water.causeway,
        sub: [[0.6, 'drefledux|Осторожно, ступенька. Я падал с неё в шесть лет.']],
      },
    ],
  },
  c_lf_roots: {
    music: 'morvek1',
    shots: [
      {
        d: roots(6) + UPBEAT,
        draw: root.called,
        sub: [[0.5, 'thequenes|Дерево встало. Я тоже.']],
        sfx: [[0, 'rumble']],
      },
      { d: roots(6), draw: root.gardener, sfx: [[0, 'rift']] },
      {
        d: roots(6),
        draw: face(
          'lf_rootsbg',
          'quainyk',
          { size: 120, x: 64, dim: 0.1, under: ({ g, T }) => woodDragon(g, T) },
          { moods: [[0, { mood: 'serious' }]], speaks: [0.7, 2.6] },
        ),
        sub: [[0.6, 'quainyk|Корень поперёк пути. И он на нас смотрит.']],
        sfx: [
          [0, 'rumble'],
          [0.9, 'hiss'],
        ],
      },
      {
        d: roots(6),
        draw: root.general,
        sub: [[0.3, 'klehogyth|Хороший ход, госпожа. Теперь мой.']],
        sfx: [[0.1, 'buff']],
      },
    ],
  },
  c_lf_spear: {
    music: 'morvek3',
    shots: [
      {
        d: heart(8) + UPBEAT,
        draw: root.redEye,
        sub: [[0.4, 'thequenes|Смелее. Мне давно пора.']],
        sfx: [[0, 'rift']],
      },
      {
        d: heart(7),
        draw: face(
          'lf_rootsbg',
          'drefledux',
          { size: 150, side: 'l' },
          { moods: [[0, { mood: 'serious' }]], speaks: [0.2, 1.8] },
        ),
        sub: [[0.1, 'drefledux|Простите. Я аккуратно.']],
      },
      {
        d: heart(8),
        draw: root.spear,
        sfx: [
          [0, 'swing'],
          [0.4, 'crit'],
          [0.5, 'break'],
        ],
      },
    ],
  },
  c_lf_garden: {
    music: 'erstwhile',
    shots: [
      {
        d: waltz(6) + UPBEAT,
        draw: root.rest,
        sub: [[0.8, 'thequenes|Вот и руки свободны.']],
        sfx: [[0.2, 'whoosh']],
      },
      { d: waltz(6), draw: root.garden, sfx: [[0.4, 'sparkle']] },
      {
        d: waltz(6),
        draw: harbour.empties,
        sub: [[1, 'quavrol|Тара возвратная. Сад остаётся.']],
        sfx: [[0.2, 'step']],
      },
    ],
  },
  c_lf_lanterns: {
    music: 'moonlight',
    shots: [
      {
        d: moon(5) + UPBEAT,
        draw: harbour.presents,
        sub: [[0.6, 'vaglol|Ни одного красного! До самого берега!']],
        sfx: [[0.1, 'whoosh']],
      },
      {
        d: moon(5),
        draw: face(
          'lf_plaza',
          'klehogyth',
          { size: 140, side: 'r', dim: 0.05 },
          { moods: [[0, { mood: 'gentle' }]], speaks: [0.3, 3.4] },
        ),
        sub: [[0.2, 'klehogyth|Мы всегда провожали берега. Сегодня провожаем почту.']],
      },
      {
        d: moon(6),
        draw: harbour.lanterns,
        sub: [[0.8, 'quadyk|Двадцать четыре, двадцать пять, двадцать шесть. Все летят!']],
      },
    ],
  },
  c_lf_leave: {
    music: 'cumulus',
    shots: [
      {
        d: cumulus(7) + UPBEAT,
        draw: harbour.farewell,
        sub: [[0.4, 'quadyk|Доброе дело номер восемь: не плачу!']],
      },
      { d: cumulus(5), draw: harbour.departure, sfx: [[0, 'whoosh']] },
      {
        d: cumulus(8),
        draw: pair('parlor', 'grobrax', 'hidreskan', { bgo: { moving: true } }, [
          {
            moods: [
              [0, { mood: 'calm' }],
              [2.4, { mood: 'smile' }],
            ],
          },
          { speaks: [0.3, 3.2] },
        ]),
        sub: [[0.2, 'hidreskan|Все пассажиры на местах. Хидрескан пересчитал. Сошлось.']],
        sfx: [[0.1, 'horn']],
      },
    ],
  },
  // Before every ride, and so without a word.
  c_lf_skiff: { shots: [{ d: 2.5, draw: harbour.departure, sfx: [[0, 'whoosh']] }] },
} satisfies typeof CINES)
