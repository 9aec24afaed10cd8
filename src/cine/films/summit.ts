// Films of the last evening: the summit, the place between the dates, and the morning.
import { glow, lighter } from '../kit.ts'
import { CINES } from '../shots.ts'
import { face, pair, tempo, UPBEAT } from './direction.ts'
import { digit } from './pieces.ts'
import * as shot from './summit-shots.ts'
import { archive } from './whole-shots.ts'

const keeper = tempo(126)
const breach = tempo(144)
const ghost = tempo(66)
const hymn = tempo(76)

const FEAST = { bgo: { sun: true, monument: true } }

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
          digit(S.g, Math.max(0, 2 - Math.floor(S.t / 0.6)), 286, 160, '#9af0ff')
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
        draw: shot.caught,
        sub: [[0.5, 'vegyx|Тихо. Держу.']],
        sfx: [[0.1, 'swing']],
      },
      {
        d: breach(6),
        draw: shot.lifted,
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
          { bgo: { summit: true }, size: 144 },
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
      archive(
        ['townswoman=Чей-то вечер|Ложись. Я посижу с огнём.'],
        [
          ['townswoman', 110],
          ['kid', 210, true],
        ],
      ),
      archive(['miner=Первый истопник|Кочерга ещё тёплая. Твоя смена.'], [['miner', 160]]),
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
            fx: ({ g, T }) => lighter(g, () => glow(g, 230, 150, 120, '#ff9a3a', 0.45 + 0.08 * Math.sin(11 * T))),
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
          { bgo: { summit: true }, size: 144 },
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
          { bgo: { summit: true }, size: 146 },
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
      {
        d: hymn(6) + UPBEAT,
        draw: face(
          'city',
          'gabesku',
          { bgo: { sun: true, fort: true }, size: 146 },
          {
            moods: [
              [0, { closed: true, mood: 'gentle' }],
              [hymn(2), { mood: 'smile' }],
            ],
            speaks: [hymn(4), hymn(4.7)],
            still: true,
          },
        ),
        sub: [[hymn(4), 'gabesku|Сегодня.']],
        sfx: [[hymn(5), 'cheer']],
      },
      {
        d: hymn(4),
        draw: pair('city', 'brokefas', 'trikeshal', FEAST, [
          { moods: [[0, { mood: 'smile' }]], speaks: [0.3, 1.5] },
          { moods: [[0, { mood: 'gentle', closed: true }]] },
        ]),
        sub: [[0.3, 'brokefas|Мелкий, ты без шапки!']],
      },
      {
        d: hymn(4),
        draw: pair('city', 'hook', 'bigroth', FEAST, [
          { moods: [[0, { mood: 'smile', mouth: 'open' }]] },
          { moods: [[0, { mood: 'smile', blush: true }]], speaks: [0.4, 1.8] },
        ]),
        sub: [[0.3, 'bigroth|Можно подойти поближе. Всем.']],
      },
      {
        d: hymn(3),
        draw: shot.flyover,
        sfx: [
          [0.1, 'horn'],
          [1.2, 'cheer'],
        ],
      },
      { d: hymn(5), draw: shot.sunset, sub: [[1.2, 'vegyx|Одна.']] },
    ],
  },
} satisfies typeof CINES)
