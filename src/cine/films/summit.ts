// Films of the last evening: the summit, the place between the dates, and the morning.
import { CINES } from '../shots.ts'
import { inAmber, poker } from './camp.ts'
import { FULL, face, tempo, travel, UPBEAT } from './direction.ts'
import * as founders from './founders-shots.ts'
import * as morning from './morning-shots.ts'
import { digit } from './pieces.ts'
import * as shot from './summit-shots.ts'

const keeper = tempo(126)
const breach = tempo(144)
const ghost = tempo(66)
const hymn = tempo(76)

Object.assign(CINES, {
  c_stoker: {
    music: 'trirasom',
    shots: [
      {
        d: keeper(8) + UPBEAT,
        draw: shot.awakening,
        sub: [[0.6, 'trirasom|Вставай. Отнесём город во вчера.']],
        sfx: [
          [0, 'rumble'],
          [1.6, 'rumble'],
        ],
      },
      {
        d: keeper(7),
        draw(S) {
          shot.orbit(S)
          // She counts in cups.
          digit(S.g, Math.max(0, 2 - Math.floor(S.t / 0.6)), 40, 132, '#9af0ff')
        },
        sub: [[0.3, 'quainyk|До цели две чашки. Простите за расстояние.']],
        sfx: [
          [0, 'tech'],
          [1.2, 'warp'],
        ],
      },
      {
        d: keeper(6),
        draw: shot.severed,
        fadeIn: '#ffffff',
        sfx: [
          [0, 'crit'],
          [0.35, 'rumble'],
        ],
      },
    ],
  },
  c_ramp: {
    music: 'breach',
    shots: [
      {
        d: breach(6) + UPBEAT,
        draw: shot.ramp,
        sub: [[0.3, 'dashas|Беги! Снимаю на ходу!']],
        sfx: [
          [0.5, 'turret'],
          [0.8, 'break'],
          [0.9, 'turret'],
          [1.2, 'break'],
        ],
      },
      {
        d: breach(4),
        draw: travel(shot.caught, [176, 122, 1.06], [182, 118, 1.12]),
        sub: [[0.5, 'vegyx|Тихо. Держу.']],
        sfx: [[0.1, 'swing']],
      },
      {
        d: breach(6),
        draw: travel(shot.lifted, [156, 122, 1.04], [176, 118, 1.1]),
        sub: [[0.3, 'gabesku|Наверх.']],
        sfx: [[0.3, 'whoosh']],
      },
    ],
  },
  c_struck: {
    music: 'ghost',
    shots: [
      {
        d: ghost(4) + UPBEAT,
        draw: face(
          'hill',
          'trirasom',
          { bgo: { summit: true }, size: 144, x: 140, holds: shot.frostSpear },
          { moods: [[0, { mood: 'gentle' }]], speaks: [0.3, 2.4] },
        ),
        sub: [[0.2, 'trirasom|Простите нас. Нам нужен ещё один вечер.']],
      },
      {
        d: 3.1,
        draw: shot.struck,
        sfx: [
          [0.1, 'swing'],
          [0.45, 'crit'],
        ],
      },
    ],
  },
  c_amber: {
    music: 'fate',
    keepMusic: true,
    shots: [
      {
        d: 5.2,
        draw: inAmber(travel(founders.watch, [136, 134, 1.2], [122, 140, 1.36])),
        sub: [[0.2, 'townswoman=Чей-то вечер|Ложись. Я посижу с огнём.']],
        sfx: [[0.05, 'glint']],
      },
      { d: 2, draw: inAmber(founders.stoker), sfx: [[0.05, 'glint']] },
      {
        d: 3.2,
        draw: inAmber(
          face(
            'camp',
            'miner',
            { size: 144, side: 'l', dim: 0.1, holds: (S) => poker(S, 0, 0, { rot: 0.15, s: 2 }) },
            { moods: [[0, { mood: 'gentle' }]], speaks: [0.2, 2.4] },
          ),
        ),
        sub: [[0.1, 'miner=Первый истопник|Кочерга ещё тёплая. Твоя смена.']],
      },
      {
        d: 4.2,
        draw: shot.ignition,
        sfx: [
          [0.8, 'rift'],
          [1.7, 'break'],
        ],
      },
    ],
  },
  c_poker: {
    music: 'trirasom',
    keepMusic: true,
    shots: [
      {
        d: keeper(5) + UPBEAT,
        draw: face(
          'hill',
          'grobrax',
          {
            bgo: { summit: true },
            size: 150,
            fx: shot.kindled(keeper(2)),
          },
          {
            moods: [
              [0, { closed: true }],
              [keeper(2), { mood: 'serious' }],
            ],
            still: true,
          },
        ),
        sfx: [[keeper(2), 'rift']],
      },
      { d: keeper(8), draw: shot.comeback, sub: [[0.3, 'dashas|Дубль... Нет. Это уже не дубль.']] },
    ],
  },
  c_sisters: {
    music: 'evanescent',
    keepMusic: true,
    shots: [
      { d: ghost(4) + UPBEAT, draw: shot.towardHer, sub: [[0.3, 'gabesku|Достопочтенная Скевдара... Сестра. Руку.']] },
      {
        d: ghost(4),
        draw: face(
          'hill',
          'trirasom',
          { bgo: { summit: true }, size: 144, fx: shot.lightening },
          {
            moods: [
              [0, { mood: 'gentle' }],
              [ghost(3.2), { mood: 'gentle', closed: true }],
            ],
            speaks: [0.3, 2.6],
          },
        ),
        sub: [[0.2, 'trirasom|Мы засиделись. Иди. Праздник сегодня.']],
      },
      { d: ghost(3), draw: shot.farewell, sfx: [[0.8, 'sparkle']] },
      {
        d: ghost(4),
        draw: face(
          'hill',
          'gabesku',
          { bgo: { summit: true }, size: 146, fx: shot.tear },
          {
            moods: [
              [0, { mood: 'blank' }],
              [ghost(1), { closed: true }],
              [ghost(3), { mood: 'serious' }],
            ],
            still: true,
          },
        ),
      },
    ],
  },
  c_morning: {
    music: 'paean',
    shots: [
      { d: hymn(4) + UPBEAT, draw: morning.sunrise },
      { d: hymn(4), draw: travel(morning.fullSquare, FULL, [160, 128, 1.2]) },
      {
        d: hymn(4),
        draw: face(
          'black',
          'gabesku',
          {
            under: morning.overTheRoofs,
            size: 146,
          },
          {
            moods: [
              [0, { closed: true, mood: 'gentle' }],
              [hymn(1), { mood: 'smile' }],
            ],
            speaks: [hymn(1.5), hymn(2.2)],
            still: true,
          },
        ),
        sub: [[hymn(1.5), 'gabesku|Сегодня.']],
      },
      {
        d: hymn(3),
        draw: morning.garlands,
        sfx: [
          [0, 'lever'],
          [0.6, 'sparkle'],
        ],
      },
      {
        d: hymn(4),
        draw: morning.cheer,
        sfx: [
          [0, 'cheer'],
          [1.4, 'clap'],
        ],
      },
      {
        d: hymn(2.5),
        draw: morning.together('brokefas', 'trikeshal', [
          { moods: [[0, { mood: 'smile' }]], speaks: [0, 1] },
          { moods: [[0, { mood: 'gentle', closed: true }]] },
        ]),
        sub: [[0.1, 'brokefas|Мелкий, ты без шапки!']],
      },
      {
        d: hymn(2.5),
        draw: morning.together('hook', 'bigroth', [
          { moods: [[0, { mood: 'smile', mouth: 'open' }]] },
          { moods: [[0, { mood: 'smile', blush: true }]], speaks: [0.2, 1.4] },
        ]),
        sub: [[0.1, 'bigroth|Можно подойти поближе. Всем.']],
      },
      {
        d: hymn(5),
        draw: morning.flyover,
        sfx: [
          [0.1, 'horn'],
          [1.2, 'cheer'],
        ],
      },
      { d: hymn(3), draw: morning.travellers },
      { d: hymn(6), draw: morning.firstLamp, sub: [[2, 'vegyx|Одна.']], sfx: [[1.3, 'glint']] },
      { d: hymn(4), draw: travel(morning.newLeaf, FULL, [160, 122, 1.15]) },
    ],
  },
} satisfies typeof CINES)
