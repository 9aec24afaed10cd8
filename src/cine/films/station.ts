// The films of the space station, from the siege to the train's departure.
import { CINES } from '../shots.ts'
import { face, tempo, UPBEAT } from './direction.ts'
import * as heroes from './heroes-shots.ts'
import * as siege from './siege-shots.ts'
import { trackOfLight } from './track-of-light.ts'

const breach = tempo(144)
const waltz = tempo(168)
const chip = tempo(108)
const mystery = tempo(94)
const fate = tempo(130)
const crew = tempo(76)
const beast = tempo(152)
const quiet = tempo(66)
const theme = tempo(84)

Object.assign(CINES, {
  c_siege: {
    music: 'breach',
    shots: [
      {
        d: breach(8) + UPBEAT,
        draw: siege.attack,
        sub: [[0.3, 'officer|Внимание. Это не учения. Учения были вчера.']],
        sfx: [
          [0.1, 'alarm'],
          [1.2, 'rumble'],
        ],
      },
      {
        d: breach(8),
        draw: siege.blast,
        sub: [[0, 'scientist|Я почти закон...']],
        sfx: [
          [0.8, 'break_obj'],
          [0.85, 'rumble'],
        ],
      },
      { d: breach(6), draw: siege.pods, sub: [[0.1, 'peretrain|Капсулы. Быстро. Все.']], sfx: [[0, 'alarm']] },
      { d: breach(8), draw: siege.entrance, sfx: [[0.1, 'door']] },
      {
        d: breach(8),
        draw: face(
          'station',
          'flyhusi',
          { bgo: { fire: true }, size: 150 },
          {
            moods: [
              [0, { mood: 'cool' }],
              [2, { mood: 'sly' }],
            ],
            speaks: [0.3, 1.9],
          },
        ),
        sub: [[0.2, 'flyhusi|Не торопитесь. Я тоже не буду.']],
      },
    ],
  },
  c_bulkhead: {
    music: 'flyhusi',
    shots: [
      { d: waltz(6) + UPBEAT, draw: siege.faceToFace, sub: [[0.8, 'flyhusi|Раз.']], sfx: [[0, 'door']] },
      {
        d: waltz(6),
        draw: siege.twoStrokes,
        sub: [[0.35, 'flyhusi|И два. Пауза.']],
        sfx: [
          [0.35, 'swing'],
          [0.65, 'crit'],
          [0.7, 'break'],
        ],
      },
    ],
  },
  c_skofy: {
    music: 'sim',
    shots: [
      {
        d: chip(6),
        draw: siege.hacked,
        sub: [[0.2, 'skofyblak|Идёт обновление. Не выключайте станцию.']],
        sfx: [[0, 'scan']],
      },
      { d: chip(4), draw: siege.panels, sub: [[0.3, 'skofyblak|Установлено.']], sfx: [[0.2, 'beep']] },
    ],
  },
  c_vault: {
    music: 'mystery',
    shots: [
      {
        d: mystery(6) + UPBEAT,
        draw: siege.showcase,
        sub: [[0.4, 'skofyblak|Витрина закрыта паролем. Была.']],
        sfx: [[0.2, 'tech']],
      },
      { d: mystery(6), draw: siege.vessels, sub: [[0.6, 'flyhusi|Двое. Нам нужен один.']] },
    ],
  },
  c_core: {
    music: 'fate',
    shots: [
      { d: fate(8) + UPBEAT, draw: siege.chosen, sub: [[0.3, 'flyhusi|Слушай, груз. Сейчас будет громко, потом тихо.']] },
      {
        d: fate(8),
        draw: siege.heart,
        sub: [[0.1, 'flyhusi|Тебя найдут. Скажут «садись». Садись.']],
        sfx: [
          [0.3, 'tech'],
          [2.2, 'warp'],
        ],
      },
    ],
  },
  c_wake: {
    music: 'express',
    shots: [
      { d: crew(4) + UPBEAT, draw: heroes.firstFace, sub: [[0.3, 'veklaith|Дышит. Глаза открываются. Записано.']] },
      { d: crew(4), draw: heroes.secondFace, sub: [[0.4, 'dashas|Не моргай! Хотя моргай, так живее.']], sfx: [[0.1, 'swing']] },
    ],
  },
  c_shield: { shots: [{ d: 1.9, draw: siege.iceShield, sub: [[0.6, 'dashas|Снято!']], sfx: [[0.45, 'shield']] }] },
  c_hall: {
    music: 'breach',
    shots: [
      { d: breach(6) + UPBEAT, draw: heroes.surrounded, sub: [[0.3, 'peretrain|Четверо. Мало.']] },
      { d: breach(5), draw: heroes.thrust, sub: [[0.5, 'veklaith|Трое. Записано.']], sfx: [[0.3, 'swing']] },
    ],
  },
  c_drones: {
    music: 'express',
    shots: [
      { d: crew(4) + UPBEAT, draw: heroes.drones, sfx: [[0, 'whoosh']] },
      {
        d: crew(5),
        draw: heroes.conductor,
        sub: [[0.4, 'quainyk|Доброе утро. Кофе горячий, путь свободен. Пока что.']],
        sfx: [[0, 'steam']],
      },
    ],
  },
  c_doom: {
    music: 'doomsday',
    keepMusic: true,
    shots: [
      {
        d: beast(8) + UPBEAT,
        draw: heroes.arrival,
        sub: [[0.2, 'officer|К платформе подходит... Это не поезд.']],
        sfx: [[0, 'rumble']],
      },
      { d: beast(8), draw: heroes.impact, sfx: [[0.85, 'rumble']] },
      { d: beast(8), draw: heroes.roar, sub: [[0.9, 'dashas|На это у меня версий нет!']], sfx: [[0.3, 'rumble']] },
    ],
  },
  c_fall: {
    music: 'evanescent',
    keepMusic: true,
    shots: [
      { d: quiet(3) + UPBEAT, draw: heroes.collapse, sub: [[0.3, 'dashas|Стой! Это не дубль, слышишь?']] },
      {
        d: quiet(5),
        draw: heroes.lullaby,
        sub: [[0.4, 'lablun|Кадр первый: вы светитесь. Кадр второй: уже нет.']],
        sfx: [[1.2, 'glint']],
      },
    ],
  },
  c_leave: {
    music: 'menu',
    keepMusic: true,
    shots: [
      { d: theme(4) + UPBEAT, draw: heroes.departure, sfx: [[0, 'horn']] },
      {
        d: theme(8),
        draw: trackOfLight,
        sub: [[0.6, 'quainyk|Держите чашки. Поручни для новичков.']],
        sfx: [[0, 'warp']],
      },
    ],
  },
} satisfies typeof CINES)
