// The ring puzzles: hexagonal boards on which pivots turn the modules around them, and terminals with rings of eight positions.
import type { Place } from './types.ts'

/** The neighbours of a cell, [q, r], clockwise from the top. */
export const HEX: readonly Place[] = [
  [0, -1],
  [1, -1],
  [1, 0],
  [0, 1],
  [-1, 1],
  [-1, 0],
]

/** Glyphs by cell, "q,r". */
export type Glyphs = Readonly<Record<string, string>>

export interface AbacusDef {
  readonly title: string
  /** The pivots in the order in which they are selected. */
  readonly axes: readonly Place[]
  readonly modules: Glyphs
  /** Where the module of each glyph has to lie. */
  readonly bases: Glyphs
  readonly tips: readonly string[]
}

export const ABACUS: Readonly<Record<string, AbacusDef>> = {
  gate1: {
    title: 'Нефритовая схема: первая подложка',
    axes: [
      [0, 0],
      [0, 1],
    ],
    modules: { '0,-1': 'a' },
    bases: { '0,2': 'a' },
    tips: [
      'Это вычислительный модуль, который можно перемещать.',
      'Выберите основу оси, чтобы переместить вычислительные модули вокруг неё.',
      'Переместите все вычислительные модули на соответствующие базы для нормального функционирования подложки.',
    ],
  },
  gate2: {
    title: 'Нефритовая схема: вторая подложка',
    axes: [
      [0, 0],
      [2, -1],
      [1, 1],
    ],
    modules: { '-1,0': 'a', '1,2': 'b' },
    bases: { '3,-1': 'a', '0,-1': 'b' },
    tips: [
      'Теперь модулей два, а у оси три основы. Одна ось двигает все модули вокруг себя сразу.',
      'Греглайр: «Если один модуль уже на месте, не трогайте его ось без необходимости».',
    ],
  },
}

/** The cells around a pivot, other pivots left out. */
export function abacusRing({ axes }: AbacusDef, [q, r]: Place): string[] {
  const pivots = new Set(axes.map(String))
  return HEX.map(([dq, dr]) => `${q + dq},${r + dr}`).filter((cell) => !pivots.has(cell))
}

/** Every cell on which a module can lie. */
export const abacusCells = (def: AbacusDef): string[] => [...new Set(def.axes.flatMap((pivot) => abacusRing(def, pivot)))]

/** The modules after a turn of a pivot: each one around it moves on by a cell. */
export function abacusTurn(def: AbacusDef, mods: Glyphs, i: number): Glyphs {
  const ring = abacusRing(def, def.axes[i])
  const turned = Object.fromEntries(Object.entries(mods).filter(([cell]) => !ring.includes(cell)))
  ring.forEach((cell, k) => {
    if (mods[cell]) turned[ring[(k + 1) % ring.length]] = mods[cell]
  })
  return turned
}

export const abacusDone = ({ bases }: AbacusDef, mods: Glyphs): boolean =>
  Object.entries(bases).every(([cell, glyph]) => mods[cell] === glyph)

export interface MutareDef {
  readonly title: string
  /** Positions of a ring. */
  readonly steps: number
  /** Where each ring begins, the innermost first. */
  readonly start: readonly number[]
  /** By how much a handle moves which rings. */
  readonly handles: readonly (readonly (readonly [ring: number, step: number])[])[]
  readonly names: readonly string[]
  readonly tip: string
}

export const MUTARE: Readonly<Record<string, MutareDef>> = {
  t: {
    title: 'Временной терминал',
    steps: 8,
    start: [3, 6],
    handles: [[[0, 1]], [[1, 1]]],
    names: ['Внутреннее кольцо', 'Внешнее кольцо'],
    tip: 'Совместите части знака с образцом на стеле. Кольца вращаются независимо.',
  },
  s: {
    title: 'Пространственный терминал',
    steps: 8,
    start: [2, 5, 3],
    handles: [
      [[0, 1]],
      [[1, 1]],
      [
        [2, 1],
        [1, 1],
      ],
    ],
    names: ['Внутреннее кольцо', 'Среднее кольцо', 'Внешнее и среднее'],
    tip: 'Третья ручка тянет за собой среднее кольцо. Начинайте с внешнего.',
  },
  k: {
    title: 'Кармический терминал',
    steps: 8,
    start: [3, 6, 0],
    handles: [
      [
        [0, 1],
        [1, 1],
      ],
      [[1, -1]],
    ],
    names: ['Внутреннее и среднее', 'Среднее назад'],
    tip: 'Внешнее кольцо закреплено: оно и задаёт верное положение. Первая ручка двигает сразу два кольца.',
  },
}

/** The positions after a handle was moved forward, or back with -1. */
export function mutareTurn({ steps, handles }: MutareDef, pos: readonly number[], i: number, dir: 1 | -1 = 1): number[] {
  const turned = [...pos]
  for (const [ring, step] of handles[i]) turned[ring] = (((turned[ring] + step * dir) % steps) + steps) % steps
  return turned
}

export const mutareDone = (pos: readonly number[]): boolean => pos.every((position) => position === 0)
