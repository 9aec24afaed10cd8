// Films of the snow planet, from the end of the rail to the door that leads back up.
import { glow, lighter } from '../kit.ts'
import { CINES } from '../shots.ts'
import { face, pair, tempo, UPBEAT } from './direction.ts'
import { LOW } from './pieces.ts'
import * as shot from './snow-shots.ts'

const floe = tempo(92)
const gate = tempo(140)
const serene = tempo(80)
const order = tempo(138)

Object.assign(CINES, {
  c_queklim: {
    music: 'floe',
    keepMusic: true,
    shots: [
      {
        d: floe(6) + UPBEAT,
        draw: pair('parlor', 'quainyk', 'hidreskan', { bgo: { planet: true, moving: true } }, [
          { moods: [[0, { mood: 'smile' }]], speaks: [0.4, 2.8] },
        ]),
        sub: [[0.3, 'quainyk|Квеклим-VI. Рельс кончается раньше, чем кофе.']],
        sfx: [
          [0.2, 'horn'],
          [floe(5), 'brake'],
        ],
      },
      {
        d: floe(6),
        draw: face(
          'snow',
          'veklaith',
          { bgo: { ruins: true }, size: 140, side: 'l', dim: 0.1 },
          { moods: [[0, { mood: 'cool' }]], speaks: [0.3, 2.6] },
        ),
        sub: [[0.2, 'veklaith|Рельс кончился. Дальше «Завтра». Записано.']],
        sfx: [[0, 'steam']],
      },
    ],
  },
  c_wall: {
    music: 'trikeshal',
    shots: [
      {
        d: gate(7) + UPBEAT,
        draw: face(
          'snow',
          'trikeshal',
          { bgo: { wall: true }, size: 150, side: 'r', dim: 0.1 },
          { moods: [[0, { mood: 'gentle' }]], speaks: [0.3, 2.4] },
        ),
        sub: [[0.2, 'trikeshal|Шапки застегнули? Тогда держим стену.']],
      },
      {
        d: gate(8),
        draw: shot.wallGuards,
        sub: [[0.5, 'dashas|Мы вообще-то в гости!']],
        sfx: [
          [0.6, 'swing'],
          [0.75, 'swing'],
          [0.9, 'swing'],
        ],
      },
      {
        d: gate(8),
        draw: shot.wallShield,
        sub: [[0.9, 'trikeshal|Гости записаны на завтра.']],
        sfx: [
          [0.35, 'shield'],
          [0.5, 'break'],
        ],
      },
    ],
  },
  c_fort: {
    music: 'serene',
    shots: [
      { d: serene(4) + UPBEAT, draw: shot.reception, sfx: [[0.1, 'door']] },
      {
        d: serene(5),
        draw: face('fort', 'trirasom', { size: 144, dim: 0.15 }, { moods: [[0, { mood: 'gentle' }]], speaks: [0.3, 2.8] }),
        sub: [[0.2, 'trirasom|Садитесь к огню. Когда уходит ваш поезд?']],
      },
      // She looks at what answers her in the hero's chest.
      {
        d: serene(4),
        draw: face(
          'fort',
          'grobrax',
          {
            size: 150,
            dim: 0.3,
            fx: ({ g, t, T }) =>
              lighter(g, () => glow(g, 160, LOW - 6, 70, '#9ae8ff', Math.min(0.7, 0.4 * t) + 0.12 * Math.sin(4 * T))),
          },
          { moods: [[0, { mood: 'calm' }]] },
        ),
        sfx: [[0.3, 'glint']],
      },
    ],
  },
  c_night: {
    music: 'order',
    shots: [
      {
        d: order(8) + UPBEAT,
        draw: face(
          'city',
          'guard',
          { bgo: { night: true }, size: 144, side: 'r' },
          { moods: [[0, { mood: 'stern' }]], speaks: [0.3, 2] },
        ),
        sub: [[0.2, 'guard|Именем завтрашнего дня! Верните лист!']],
        sfx: [[0, 'alarm']],
      },
      {
        d: order(6),
        draw: shot.swing,
        sfx: [
          [0.3, 'swing'],
          [0.45, 'crit'],
        ],
      },
      {
        d: order(9),
        draw: shot.frozen,
        sub: [[0.7, 'dashas|Замрите! Вот так. Спасибо.']],
        sfx: [
          [0.2, 'shield'],
          [0.8, 'shutter'],
        ],
      },
    ],
  },
  c_alley: {
    music: 'order',
    shots: [
      { d: order(5) + UPBEAT, draw: shot.flight, sfx: [[0, 'step']] },
      {
        d: order(11),
        draw: face('alley', 'gabesku', { size: 144, push: 1.12 }, { moods: [[0, { mood: 'gentle' }]], speaks: [0.3, order(10)] }),
        sub: [[0.2, 'gabesku|Достопочтенные беглецы, уважаемый тупик, многоуважаемая урна слева...']],
      },
      {
        d: order(4),
        draw: shot.found,
        sub: [[0, 'gabesku|Огонь.']],
        fadeIn: '#ffffff',
        sfx: [
          [0, 'crit'],
          [0.05, 'rumble'],
        ],
      },
    ],
  },
  c_smoke: {
    shots: [{ d: 2.8, draw: shot.smokescreen, sub: [[0.5, 'queblik|Дым за мой счёт. Люк за ваш.']], sfx: [[0, 'steam']] }],
  },
  c_rifle: {
    shots: [
      { d: 1.6, draw: shot.rifle, sfx: [[0.3, 'crit']] },
      {
        d: 2.8,
        draw: face('under', 'miner', { size: 144, side: 'r' }, { moods: [[0, { mood: 'gentle' }]], speaks: [0.5, 2.2] }),
        sub: [[0.4, 'miner|Спасибо. Мы тут отвыкли.']],
      },
      {
        d: 2.8,
        draw: face(
          'under',
          'gabesku',
          { size: 144 },
          {
            moods: [
              [0, { mood: 'blank' }],
              [0.9, { mood: 'gentle', blush: true }],
            ],
            speaks: [1, 2.2],
          },
        ),
        sub: [[0.9, 'gabesku|Многоуважаемый... Пожалуйста.']],
      },
    ],
  },
  c_blade: {
    shots: [
      {
        d: 2.6,
        draw: face(
          'under',
          'vegyx',
          { size: 150, dim: 0.55 },
          {
            moods: [
              [0, { mood: 'cool' }],
              [2, { mood: 'cool', closed: true }],
            ],
            speaks: [0.3, 1.6],
            still: true,
          },
        ),
        sub: [[0.2, 'vegyx|Тихо. Пять ламп горят.']],
      },
      { d: 2.2, draw: shot.blade, fadeIn: '#e8a8ff', sfx: [[0.35, 'glint']] },
    ],
  },
  c_repair: {
    music: 'serene',
    shots: [
      {
        d: serene(4) + UPBEAT,
        draw: face(
          'rivet',
          'bigroth',
          { bgo: { kind: 'factory' }, size: 132, side: 'l' },
          {
            moods: [
              [0, { mood: 'serious' }],
              [serene(3), { mood: 'gentle' }],
            ],
            speaks: [0.3, 2.2],
          },
        ),
        sub: [[0.2, 'bigroth|Завтра пришло сегодня. Это я говорю. Сама.']],
      },
      {
        d: serene(5),
        draw: shot.repair,
        sub: [[0.4, 'vaiho|Отвёрточка маленькая. Кувалда большая, но это другое.']],
        sfx: [
          [0.4, 'hit'],
          [1.6, 'hit'],
        ],
      },
    ],
  },
} satisfies typeof CINES)
