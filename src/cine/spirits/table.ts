// Whose spirit is which, and what each becomes when it wakes.
import type { PropMoves } from '../kit/prop.ts'
import { baibli, lanux, pofleflyl, refamai, saiplyr, saiplyrAtRest, saiplyrStars, zoumen } from './figures.ts'
import {
  bothSides,
  type Context,
  disc,
  ell,
  poly,
  ring,
  type SpinningStar,
  type SpiritOpts,
  type SpiritPainter,
  TURN,
  thorn,
} from './pen.ts'

const { sin, cos, PI } = Math

interface Spirit {
  readonly name: string
  readonly owner: string
  readonly col: string
}

export interface SpiritArt extends Spirit {
  readonly draw: SpiritPainter
  /** How it moves by itself. */
  readonly moves?: PropMoves
  /** What turns too fast to be part of its pictures, and the figure without it. */
  readonly stars?: (o: SpiritOpts) => readonly SpinningStar[]
  readonly rest?: SpiritPainter
}

export interface AwakeArt extends Spirit {
  readonly base: string
  /** Laid over the base figure. */
  readonly paint: readonly [col: string, a: number]
  readonly eye: string
  readonly back: SpiritPainter
}

/** `rate` radians a second. */
const sways = (rate: number, pictures: number): PropMoves => ({ loop: TURN / rate, pictures })

export const ART: Readonly<Record<string, SpiritArt>> = {
  pofleflyl: { name: 'Пофлефлил', owner: 'pazhaglyn', col: '#ffd040', draw: pofleflyl },
  saiplyr: {
    name: 'Сайплир',
    owner: 'beplar',
    col: '#5fe0a8',
    draw: saiplyr,
    moves: sways(9, 6),
    stars: saiplyrStars,
    rest: saiplyrAtRest,
  },
  zoumen: { name: 'Зоумен', owner: 'plugris', col: '#8adfff', draw: zoumen, moves: sways(3, 4) },
  refamai: { name: 'Рефамай', owner: 'tregegli', col: '#ff8ab0', draw: refamai, moves: sways(2.4, 8) },
  baibli: { name: 'Байбли', owner: 'bredipal', col: '#ffd040', draw: baibli },
  lanux: { name: 'Ланукс', owner: 'rise', col: '#ffd850', draw: lanux, moves: sways(1.5, 8) },
}

function halo(g: Context, t: number, col: string, y: number, r: number, n: number): void {
  ring(g, col, 2, 0, y, r)
  for (let i = 0; i < n; i++) thorn(g, col, y, 0.4 * t + (TURN * i) / n + 0.08, 0.08, r, r + 9)
}

export const AWAKE: Readonly<Record<string, AwakeArt>> = {
  thessmar: {
    name: 'Тессмар',
    base: 'pofleflyl',
    owner: 'pazhaglyn',
    col: '#ffffff',
    paint: ['#f0f0f8', 0.62],
    eye: '#ff3a3a',
    back(g, { t = 0 }) {
      halo(g, t, '#ffd850', -88, 22, 12)
      ring(g, 'rgba(255, 240, 180, 0.6)', 1, 0, -88, 30)
    },
  },
  savox: {
    name: 'Савокс',
    base: 'saiplyr',
    owner: 'beplar',
    col: '#ff6a3a',
    paint: ['#3a1a1a', 0.55],
    eye: '#ff7a3a',
    back(g, { t = 0 }) {
      ring(g, '#c8242e', 5, 0, -60, 40)
      for (let i = 0; i < 12; i++) thorn(g, '#e8e8f0', -60, 3 * t + (TURN * i) / 12, 0.1, 38, 52)
      for (let i = 0; i < 7; i++)
        poly(g, i % 2 ? '#ffd040' : '#ff8a3a', [-15 + 4 * i, -94, -12 + 4 * i, -112 - 6 * (i % 3), -9 + 4 * i, -94])
    },
  },
  hovraihyr: {
    name: 'Ховрайхир',
    base: 'zoumen',
    owner: 'plugris',
    col: '#ff4a3a',
    paint: ['#d8302a', 0.5],
    eye: '#ffd040',
    back(g, { t = 0 }) {
      for (let i = 0; i < 6; i++) thorn(g, '#d8b050', -60, -PI / 2 + 0.4 * (i - 2.5) + 0.05 * sin(2 * t), PI / 2, 3, 54)
    },
  },
  thadegla: {
    name: 'Тадегла',
    base: 'refamai',
    owner: 'tregegli',
    col: '#ffd040',
    paint: ['#ffd878', 0.5],
    eye: '#c8241e',
    back(g, { t = 0 }) {
      disc(g, 'rgba(255, 200, 80, 0.5)', 0, -78, 30)
      halo(g, t, '#ff8a20', -78, 34, 16)
    },
  },
  quobi: {
    name: 'Квоби',
    base: 'baibli',
    owner: 'bredipal',
    col: '#ff3a2a',
    paint: ['#8a1018', 0.55],
    eye: '#ffe040',
    back(g, { t = 0 }) {
      for (let i = 0; i < 9; i++)
        thorn(g, i % 2 ? '#ffd040' : '#ff6a1a', -66, -PI + (i * PI) / 8, 0.34, 20, 46 + 4 * sin(6 * t + i))
    },
  },
  pugroquy: {
    name: 'Пугрокви',
    base: 'lanux',
    owner: 'rise',
    col: '#ffe080',
    paint: ['#ffe8a0', 0.45],
    eye: '#ff5a9a',
    back(g, { t = 0 }) {
      halo(g, t, '#ffd850', -96, 26, 10)
      for (let i = 0; i < 8; i++) {
        const a = PI * (0.15 + 0.1 * i)
        bothSides(g, () => ell(g, 'rgba(255, 200, 220, 0.8)', 26 * cos(a), -2 - 8 * sin(a), 8, 4, a))
      }
    },
  },
}
