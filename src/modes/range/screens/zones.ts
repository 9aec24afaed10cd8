// What can be chosen on the range's table: every cell, line and button with its place. Keys move by these places, and clicks fall
// into them.
import { ENEMIES } from '../../../core/content/foes.ts'
import { ELEMENT_KEYS, type ElementId } from '../../../core/elements.ts'
import type { Zone } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { rangeExtra } from '../catalog.ts'
import { mechsOf } from '../foes.ts'
import { rangeOf } from '../record.ts'
import { rangeRows } from '../rows.ts'
import { COND, HACKS, TUN } from '../tables.ts'
import type { RangeCondKey, RangeFlag, RangeHackKey, RangeMech, RangeMulKey, RangeNumKey } from '../types.ts'

export type RangeTab = 'row' | 'fight' | 'hack'
export type RangeRowAct = 'dummy' | 'copy' | 'reset' | 'drop'

export type RangeZone = Zone & { id: string } & (
    | { kind: 'wave'; wave: number }
    | { kind: 'name' | 'weak' | 'add' | 'act'; row: number }
    | { kind: 'lvl'; row: number; key: 'lvl' }
    | { kind: 'mul'; row: number; key: RangeMulKey }
    | { kind: 'num'; row: number; key: RangeNumKey }
    | { kind: 'flag'; row: number; key: RangeFlag; mech?: RangeMech }
    | { kind: 'elem'; row: number; elem: ElementId }
    | { kind: 'act2'; row: number; act: RangeRowAct; label: string }
    | { kind: 'cond'; key: RangeCondKey; label: string }
    | { kind: 'hack'; key: RangeHackKey; label: string; text: string }
    | { kind: 'batch'; n: number }
    | { kind: 'wadd' }
    | { kind: 'extra' | 'team' | 'seed' | 'go' }
  )
export type RangeZoneOf<Kind extends RangeZone['kind']> = Extract<RangeZone, { kind: Kind }>

export const ROW = { y: 188, h: 22 } as const

const CELLS = [
  { kind: 'lvl', key: 'lvl', x: 216, w: 38 },
  { kind: 'mul', key: 'hp', x: 254, w: 46 },
  { kind: 'mul', key: 'atk', x: 362, w: 46 },
  { kind: 'mul', key: 'def', x: 458, w: 40 },
  { kind: 'num', key: 'spd', x: 498, w: 36 },
  { kind: 'num', key: 'tough', x: 534, w: 40 },
] as const

const ACTS = [
  ['dummy', 'Манекен'],
  ['copy', 'Копия'],
  ['reset', 'Сбросить'],
  ['drop', 'Убрать'],
] as const

const line = (row: number): Zone => ({ x: 12, y: 324 + 20 * row, w: 232, h: 19 })

function tableZones(game: Game): RangeZone[] {
  const { waves } = rangeOf(game)
  const tabs = waves.map((_, wave): RangeZone => ({ id: `w${wave}`, kind: 'wave', wave, x: 6 + 66 * wave, y: 28, w: 62, h: 18 }))
  const count = rangeRows(game).length
  const rows = Array.from({ length: count }, (_, row): RangeZone[] => {
    const place = { row, y: ROW.y + ROW.h * row, h: 21 }
    return [
      { id: `c${row}_name`, kind: 'name', ...place, x: 26, w: 188 },
      ...CELLS.map((cell) => ({ id: `c${row}_${cell.key}`, ...cell, ...place })),
      { id: `c${row}_weak`, kind: 'weak', ...place, x: 574, w: 58 },
    ]
  })
  return [
    ...tabs,
    ...(waves.length < TUN.maxWaves
      ? [{ id: 'wadd', kind: 'wadd', x: 6 + 66 * waves.length, y: 28, w: 24, h: 18 } as const]
      : []),
    ...rows.flat(),
    ...(count < TUN.maxRows
      ? [{ id: 'add', kind: 'add', row: count, x: 26, y: ROW.y + ROW.h * count, w: 188, h: 21 } as const]
      : []),
  ]
}

function rowZones(game: Game, row: number): RangeZone[] {
  const found = rangeRows(game)[row]
  if (!found) return []
  return [
    { id: 'f_hpStart', kind: 'num', row, key: 'hpStart', ...line(0) },
    { id: 'f_res', kind: 'num', row, key: 'res', ...line(1) },
    { id: 'f_act', kind: 'act', row, ...line(2) },
    { id: 'f_immortal', kind: 'flag', row, key: 'immortal', ...line(3) },
    ...mechsOf(ENEMIES[found.id]).map(
      (mech, i): RangeZone => ({ id: `f_${mech.key}`, kind: 'flag', row, key: mech.key, mech, ...line(4 + i) }),
    ),
    ...ELEMENT_KEYS.map(
      (elem, i): RangeZone => ({ id: `e_${elem}`, kind: 'elem', row, elem, x: 254 + 32 * i, y: 326, w: 30, h: 42 }),
    ),
    ...ACTS.map(([act, label], i): RangeZone => {
      const place = { x: 254 + 112 * (i % 2), y: 380 + 24 * Math.floor(i / 2), w: 108, h: 21 }
      return { id: `a_${act}`, kind: 'act2', row, act, label, ...place }
    }),
  ]
}

function fightZones(game: Game): RangeZone[] {
  return [
    ...(rangeExtra(game) ? [{ id: 'k_extra', kind: 'extra', x: 240, y: 302, w: 250, h: 19 } as const] : []),
    { id: 'team', kind: 'team', x: 10, y: 324, w: 150, h: 122 },
    ...COND.map(({ key, label }, i): RangeZone => {
      const place = { x: i < 6 ? 166 : 330, y: 324 + 20 * (i % 6), w: 160, h: 19 }
      return { id: `k_${key}`, kind: 'cond', key, label, ...place }
    }),
    { id: 'k_seed', kind: 'seed', x: 330, y: 424, w: 160, h: 19 },
  ]
}

const hackZones = (): RangeZone[] =>
  HACKS.map(({ key, label, text }, i) => {
    return { id: `h_${key}`, kind: 'hack', key, label, text, x: 12, y: 324 + 30 * i, w: 200, h: 21 }
  })

/** In this order ties are broken, and the focus falls back. */
export const zonesOf = (game: Game, tab: RangeTab, row: number): RangeZone[] => [
  ...tableZones(game),
  ...(tab === 'row' ? rowZones(game, row) : tab === 'fight' ? fightZones(game) : hackZones()),
  { id: 'b20', kind: 'batch', n: 20, x: 502, y: 328, w: 62, h: 24 },
  { id: 'b100', kind: 'batch', n: 100, x: 568, y: 328, w: 62, h: 24 },
  { id: 'go', kind: 'go', x: 502, y: 360, w: 128, h: 60 },
]
