// Films of the station under siege, until the hero has a heart.
import { ell, glow, lighter, line, rgba, seg } from '../kit.ts'
import { CINES, type ShotPainter } from '../shots.ts'
import { face, tempo, UPBEAT } from './direction.ts'
import { LOW } from './pieces.ts'
import * as shot from './siege-shots.ts'

// Each piece begins with four bars; then its theme comes in, and something happens on the screen.
const breach = tempo(144)
const waltz = tempo(168)
const chip = tempo(108)
const mystery = tempo(94)
const fate = tempo(130)

/** A bubble of gum that grows, bursts and leaves a few shreds. */
const gum =
  (from: number, burst: number): ShotPainter =>
  ({ g, t }) => {
    const [x, y] = [160, LOW - 48]
    if (t < burst) {
      const r = 19 * seg(t, from, burst) ** 0.7
      ell(g, rgba('#ff8ac8', 0.92), x, y + 0.3 * r, r, r)
      ell(g, rgba('#ffffff', 0.7), x - 0.35 * r, y - 0.1 * r, 0.22 * r, 0.16 * r, -0.6)
      return
    }
    const k = seg(t, burst, burst + 0.25)
    if (k >= 1) return
    for (let i = 0; i < 8; i++) {
      const [c, s] = [Math.cos(0.8 * i), Math.sin(0.8 * i)]
      line(g, rgba('#ff8ac8', 1 - k), 2, x + 14 * c, y + 4 + 14 * s, x + (16 + 14 * k) * c, y + 4 + (16 + 14 * k) * s)
    }
  }

Object.assign(CINES, {
  c_siege: {
    music: 'breach',
    shots: [
      {
        d: breach(8) + UPBEAT,
        draw: shot.attack,
        sub: [[0.3, 'officer|Внимание. Это не учения. Учения были вчера.']],
        sfx: [
          [0.2, 'alarm'],
          [1.4, 'rumble'],
        ],
      },
      {
        d: breach(6),
        draw: face(
          'station',
          'scientist',
          { bgo: { kind: 'control', alert: true }, size: 140, side: 'l' },
          {
            moods: [
              [0, { mood: 'serious' }],
              [1.9, { mood: 'blank' }],
            ],
            speaks: [0.2, 1.8],
          },
        ),
        sub: [[0.1, 'scientist|Я почти закон...']],
        sfx: [[0.1, 'text']],
      },
      {
        d: breach(6),
        draw: shot.blast,
        sfx: [
          [0.8, 'break_obj'],
          [0.85, 'rumble'],
        ],
      },
      { d: breach(6), draw: shot.pods, sub: [[0.1, 'peretrain|Капсулы. Быстро. Все.']], sfx: [[0, 'alarm']] },
      { d: breach(8), draw: shot.entrance, sfx: [[0.1, 'door']] },
      {
        d: breach(8),
        draw: face(
          'station',
          'flyhusi',
          { bgo: { fire: true }, size: 150 },
          {
            moods: [
              [0, { mood: 'cool' }],
              [2.1, { mood: 'sly' }],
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
      {
        d: waltz(6) + UPBEAT,
        draw: face(
          'station',
          'flyhusi',
          { size: 150, dim: 0.5 },
          {
            moods: [
              [0, { closed: true }],
              [waltz(3), { mood: 'cool' }],
            ],
            still: true,
          },
        ),
        sfx: [[0.4, 'rumble']],
      },
      { d: waltz(6), draw: shot.faceToFace, sub: [[0.7, 'flyhusi|Раз.']], sfx: [[0, 'door']] },
      {
        d: waltz(6),
        draw: shot.twoStrokes,
        sub: [[0.65, 'flyhusi|И два. Пауза.']],
        sfx: [
          [0.35, 'swing'],
          [0.65, 'crit'],
          [0.7, 'break'],
        ],
      },
      {
        d: waltz(6),
        draw: face(
          'station',
          'flyhusi',
          { size: 150, dim: 0.35 },
          {
            moods: [
              [0, { mood: 'cool' }],
              [waltz(2), { mood: 'gentle', closed: true }],
            ],
            still: true,
          },
        ),
      },
    ],
  },
  c_skofy: {
    music: 'sim',
    shots: [
      {
        d: chip(6),
        draw: shot.hacked,
        sub: [[0.2, 'skofyblak|Идёт обновление. Не выключайте станцию.']],
        sfx: [
          [0, 'scan'],
          [chip(4), 'beep'],
        ],
      },
      { d: chip(4), draw: shot.panels, sfx: [[0.1, 'tech']] },
      {
        d: chip(6),
        draw: face(
          'station',
          'skofyblak',
          { size: 144, fx: gum(chip(1), chip(4)) },
          {
            moods: [
              [0, { mood: 'flat' }],
              [chip(4), { mood: 'sly' }],
            ],
          },
        ),
        sub: [[chip(4), 'skofyblak|Установлено.']],
        sfx: [[chip(4), 'snap']],
      },
    ],
  },
  c_vault: {
    music: 'mystery',
    shots: [
      {
        d: mystery(6) + UPBEAT,
        draw: shot.showcase,
        sub: [[0.4, 'skofyblak|Витрина закрыта паролем. Была.']],
        sfx: [
          [0.2, 'tech'],
          [2.6, 'beep'],
        ],
      },
      { d: mystery(4), draw: shot.vessels, sfx: [[0, 'steam']] },
      {
        d: mystery(5),
        draw: face(
          'station',
          'flyhusi',
          {
            bgo: { kind: 'vault' },
            size: 140,
            side: 'l',
            fx: ({ g, T }) => lighter(g, () => glow(g, 250, 120, 130, '#8a7aff', 0.2 + 0.05 * Math.sin(3 * T))),
          },
          { moods: [[0, { mood: 'cool' }]], speaks: [0.4, 2] },
        ),
        sub: [[0.3, 'flyhusi|Двое. Нам нужен один.']],
      },
    ],
  },
  c_core: {
    music: 'fate',
    shots: [
      { d: fate(8) + UPBEAT, draw: shot.chosen, sub: [[0.3, 'flyhusi|Слушай, груз. Сейчас будет громко, потом тихо.']] },
      {
        d: fate(8),
        draw: face(
          'station',
          'flyhusi',
          {
            bgo: { kind: 'vault', orb: 0 },
            size: 150,
            side: 'r',
            flip: true,
            // The orb in her hands lights her from below.
            fx: ({ g, T }) => lighter(g, () => glow(g, 190, LOW, 110, '#9ae8ff', 0.4 + 0.06 * Math.sin(3 * T))),
          },
          { moods: [[0, { mood: 'gentle' }]], speaks: [0.2, 2.6] },
        ),
        sub: [[0.1, 'flyhusi|Тебя найдут и скажут: «Садись»... Садись.']],
      },
      {
        d: fate(8),
        draw: shot.heart,
        sfx: [
          [0.3, 'tech'],
          [2.2, 'warp'],
        ],
      },
    ],
  },
} satisfies typeof CINES)
