// Films of the station's rescue, from the hero's first glance to the train's departure.
import { glow, lighter, rgba, seg, vgrad } from '../kit.ts'
import { CINES, type ShotPainter } from '../shots.ts'
import { face, tempo, UPBEAT } from './direction.ts'
import * as shot from './heroes-shots.ts'
import { LOW } from './pieces.ts'
import { iceShield } from './siege-shots.ts'
import { trackOfLight } from './track-of-light.ts'
import { dream } from './whole-shots.ts'

const crew = tempo(76)
const breach = tempo(144)
const beast = tempo(152)
const quiet = tempo(66)
const theme = tempo(84)

/** Something large comes between her and the light. */
const shade: ShotPainter = ({ g, t, d }) => {
  vgrad(g, 0, 240, [
    [0, rgba('#140820', 0.9 * seg(t, 0.3, d))],
    [1, rgba('#140820', 0.35 * seg(t, 0.3, d))],
  ])
}

/** What burns in the hero's chest. */
const burning: ShotPainter = ({ g, t, T }) => {
  lighter(g, () => {
    glow(g, 160, LOW - 10, 70 + 50 * seg(t, 0, 1.8), '#ff4a8a', 0.7 + 0.15 * Math.sin(9 * T))
    glow(g, 160, LOW - 10, 30, '#b050ff', 0.6)
  })
}

Object.assign(CINES, {
  c_wake: {
    music: 'express',
    shots: [
      // What the hero hears without knowing it: the last stop of the line.
      dream('=Далёкий голос|Приезжайте.', null, { d: crew(4) + UPBEAT, voice: true }),
      { d: crew(4), draw: shot.firstFace, sub: [[0.3, 'veklaith|Дышит. Глаза открываются. Записано.']] },
      {
        d: crew(4),
        draw: shot.secondFace,
        sub: [[0.4, 'dashas|Не моргай! Хотя моргай, так живее.']],
        sfx: [[0.1, 'swing']],
      },
    ],
  },
  c_shield: {
    shots: [
      {
        d: 1.9,
        draw: iceShield,
        sfx: [
          [0.45, 'shield'],
          [0.5, 'hit'],
        ],
      },
      {
        d: 1.6,
        draw: face(
          'station',
          'dashas',
          { bgo: { kind: 'tumrabet', alert: true }, size: 144 },
          {
            moods: [
              [0, { mood: 'serious' }],
              [0.4, { mood: 'smile' }],
            ],
            speaks: [0.2, 0.7],
          },
        ),
        sub: [[0.1, 'dashas|Снято!']],
        fadeIn: '#ffffff',
        sfx: [[0, 'shutter']],
      },
    ],
  },
  c_hall: {
    music: 'breach',
    shots: [
      {
        d: breach(6) + UPBEAT,
        draw: face(
          'station',
          'peretrain',
          { bgo: { alert: true }, size: 146, side: 'l' },
          { moods: [[0, { mood: 'stern' }]], speaks: [0.4, 1.3] },
        ),
        sub: [[0.3, 'peretrain|Четверо. Мало.']],
      },
      { d: breach(6), draw: shot.surrounded, sfx: [[0.2, 'hiss']] },
      {
        d: breach(3),
        draw: face(
          'station',
          'veklaith',
          { bgo: { alert: true }, size: 190, push: 1.12 },
          { moods: [[0, { mood: 'stern' }]], still: true },
        ),
      },
      {
        d: breach(6),
        draw: shot.thrust,
        sub: [[0.6, 'veklaith|Трое. Записано.']],
        sfx: [
          [0.3, 'swing'],
          [0.45, 'crit'],
        ],
      },
    ],
  },
  c_drones: {
    music: 'express',
    shots: [
      {
        d: crew(3) + UPBEAT,
        draw: shot.drones,
        sfx: [
          [0, 'whoosh'],
          [0.8, 'turret'],
          [1.1, 'break'],
          [1.35, 'turret'],
          [1.6, 'break'],
        ],
      },
      { d: crew(4), draw: shot.conductor, sfx: [[0, 'steam']] },
      {
        d: crew(5),
        draw: face(
          'station',
          'quainyk',
          { size: 140, side: 'l' },
          {
            moods: [
              [0, { mood: 'smile' }],
              [crew(4), { closed: true, mood: 'smile' }],
            ],
            speaks: [0.3, 2.6],
          },
        ),
        sub: [[0.2, 'quainyk|Доброе утро. Кофе горячий, путь свободен. Пока что.']],
      },
    ],
  },
  c_doom: {
    music: 'doomsday',
    keepMusic: true,
    shots: [
      {
        d: beast(8),
        draw: shot.arrival,
        sub: [[0.2, 'officer|К платформе подходит... Это не поезд.']],
        sfx: [[0.3, 'rumble']],
      },
      {
        d: beast(6),
        draw: face(
          'station',
          'kaiskyn',
          { bgo: { kind: 'platform' }, size: 144, side: 'r', fx: shade },
          {
            moods: [
              [0, { mood: 'flat' }],
              [beast(3), { mood: 'blank' }],
            ],
            still: true,
          },
        ),
      },
      // It lands as the theme comes in.
      {
        d: beast(7),
        draw: shot.impact,
        sfx: [
          [0.2, 'break_obj'],
          [0.85, 'rumble'],
        ],
      },
      { d: beast(6), draw: shot.roar, sfx: [[0.3, 'rumble']] },
      {
        d: beast(6),
        draw: face(
          'station',
          'dashas',
          { bgo: { kind: 'platform', alert: true }, size: 144 },
          { moods: [[0, { mood: 'blank' }]], speaks: [0.2, 1.6] },
        ),
        sub: [[0.1, 'dashas|На это у меня версий нет!']],
      },
    ],
  },
  c_fall: {
    music: 'evanescent',
    keepMusic: true,
    shots: [
      {
        d: quiet(2) + UPBEAT,
        draw: face(
          'station',
          'grobrax',
          { bgo: { kind: 'platform' }, size: 150, dim: 0.5, fx: burning },
          {
            moods: [
              [0, { mood: 'blank' }],
              [quiet(1.6), { closed: true }],
            ],
            still: true,
          },
        ),
        sfx: [[0.3, 'rumble']],
      },
      { d: quiet(3), draw: shot.collapse, sub: [[0.2, 'dashas|Стой! Это не дубль, слышишь?']] },
      {
        d: quiet(5),
        draw: shot.lullaby,
        sub: [[0.4, 'lablun|Кадр первый: вы светитесь. Кадр второй: уже нет.']],
        sfx: [[1.2, 'glint']],
      },
      {
        d: quiet(3),
        draw: face(
          'station',
          'grobrax',
          { bgo: { kind: 'platform' }, size: 150, dim: 0.3 },
          {
            moods: [
              [0, { closed: true }],
              [quiet(1), { mood: 'lazy' }],
              [quiet(2), { mood: 'calm' }],
            ],
            still: true,
          },
        ),
      },
    ],
  },
  c_leave: {
    music: 'menu',
    keepMusic: true,
    shots: [
      { d: theme(4) + UPBEAT, draw: shot.departure, sfx: [[0, 'horn']] },
      {
        d: theme(4),
        draw: face(
          'parlor',
          'grobrax',
          { bgo: { moving: true }, size: 140, side: 'r', drift: -2 },
          {
            moods: [
              [0, { mood: 'calm' }],
              [theme(2), { mood: 'gentle' }],
            ],
          },
        ),
      },
      {
        d: theme(4),
        draw: face(
          'parlor',
          'quainyk',
          { bgo: { moving: true, warp: true }, size: 140, side: 'l' },
          { moods: [[0, { mood: 'smile' }]], speaks: [0.3, 2.2] },
        ),
        sub: [[0.2, 'quainyk|Держите чашки. Поручни для новичков.']],
        sfx: [[1.8, 'warp']],
      },
      // The train is there as the theme comes in.
      {
        d: theme(8),
        draw: trackOfLight,
        fadeIn: '#ffffff',
        sfx: [
          [0, 'whoosh'],
          [theme(4), 'horn'],
          [theme(7), 'warp'],
        ],
      },
    ],
  },
} satisfies typeof CINES)
