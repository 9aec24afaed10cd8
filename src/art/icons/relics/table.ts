// Which painting stands for a relic piece: the one of its set, or the plain one of its slot in the set's colour.
import type { SlotKey } from '../../../core/content/relics.ts'
import type { IconPainter } from '../raster.ts'
import { ROPE_MOTIF, SPHERE_MOTIF } from './motifs.ts'
import { genius, thief, thunder } from './sets/dreamers.ts'
import { champion, firesmith, knight } from './sets/fighters.ts'
import type { Pieces } from './sets/piece.ts'
import { boklil, station, zequex } from './sets/planar.ts'
import { musketeer, passerby, wastelander } from './sets/travellers.ts'
import { eagle, glacial } from './sets/wild.ts'
import { RELIC_ART } from './slots.ts'

/** The paintings of each set. */
export const RELIC_PIECE: Record<string, Pieces> = {
  passerby,
  musketeer,
  knight,
  thief,
  firesmith,
  glacial,
  thunder,
  eagle,
  genius,
  wastelander,
  champion,
  station,
  zequex,
  boklil,
}

/** The key colour of each set. */
export const SET_COL: Readonly<Record<string, string>> = {
  passerby: '#8e3a32',
  musketeer: '#8e6450',
  knight: '#d6d1c6',
  thief: '#2440a8',
  firesmith: '#d0402c',
  glacial: '#f6f0e6',
  thunder: '#4c2eb4',
  eagle: '#9c9eb6',
  genius: '#1ce4fa',
  wastelander: '#bca98d',
  champion: '#dcc492',
  station: '#c4d0e8',
  zequex: '#46b8a0',
  boklil: '#e8963a',
}

const of = <T>(table: Readonly<Record<string, T>>, id: string): T | undefined =>
  Object.hasOwn(table, id) ? table[id] : undefined

/** The painter of a piece and the key that its pictures are kept under; nothing for a slot that there isn't. */
export function relicArt(slot: string, set = 'none'): { key: string; art: IconPainter } | undefined {
  if (!Object.hasOwn(RELIC_ART, slot)) return
  const key = slot as SlotKey
  const own = of(RELIC_PIECE, set)?.[key]
  if (own) return { key: `relic|${set}|${slot}`, art: own }
  const known = of(SET_COL, set)
  const col = known ?? '#a0a8c0'
  const motif = slot === 'sphere' ? of(SPHERE_MOTIF, set) : slot === 'rope' ? of(ROPE_MOTIF, set) : undefined
  return { key: `relic|${slot}|${col}|${known ? set : 'none'}`, art: (p) => RELIC_ART[key](p, col, motif) }
}
