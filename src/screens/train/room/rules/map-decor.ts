// Everything that can ever stand in the room is placed on its map once, each piece under the condition that shows it.
import type { DecorPlacement } from '../../../../world/map-def.ts'
import { MAPS } from '../../../../world/tables.ts'
import { ROOM_SLOTS, ROOM_TROPHIES } from '../tables/index.ts'

export const ROOM_MAP = 'express_room'

const STAND_COLUMNS = [25, 29, 33]
const STAND_ROW = 12

const FIXED: readonly DecorPlacement[] = [
  ['rm_clutter', 4, 5, 'tall', '!%rm_built_bed_1'],
  ['rm_clutter', 14, 4, null, '!%rm_built_bath_1'],
  ['rm_clutter', 15, 11, null, '!%rm_built_hall_1'],
  ['rm_clutter', 25, 6, 'tall', '!%rm_built_liv_1'],
  ['rm_clutter', 33, 6, null, '!%rm_built_game_1'],
  ['rm_clutter', 29, 12, 'tall', '!%rm_built_gal_1'],
  ['rm_bed', 3, 3, null, '%rm_built_bed_1'],
  ['rm_shower', 18, 3, null, '%rm_built_bath_3'],
  ['flamp', 17, 10, null, '%rm_built_hall_1'],
  ['flamp', 20, 10, null, '%rm_built_hall_1'],
  ['rm_candy', 27, 3, null, '%rm_built_liv_3'],
  ...STAND_COLUMNS.map((x, i): DecorPlacement => ['rm_stand', x, STAND_ROW, null, `%rm_built_gal_${i + 1}`]),
  ...STAND_COLUMNS.map((x): DecorPlacement => ['spot', x + 1, STAND_ROW - 1, null, '%rm_built_gal_5']),
]

/** What makes a zone lived in comes along with its builds. */
const COMFORTS: readonly DecorPlacement[] = [
  ['rm_rug', 2, 5, '5x2 sand', '%rm_built_bed_3'],
  ['rm_rug', 2, 7, '7x3 teal', '%rm_built_bed_3'],
  ['rm_rug', 3, 10, '5x3 red', '%rm_built_bed_4'],
  ['armchair', 4, 11, 'r', '%rm_built_bed_4'],
  ['chesstable', 5, 11, null, '%rm_built_bed_4'],
  ['armchair', 6, 11, null, '%rm_built_bed_4'],
  ['potpalm', 2, 13, null, '%rm_built_bed_5'],
  ['stool', 18, 6, null, '%rm_built_bath_4'],
  ['potpalm', 12, 7, null, '%rm_built_bath_5'],
  ['rm_rug', 17, 11, '4x3 navy', '%rm_built_hall_5'],
  ['shrubbox', 11, 10, null, '%rm_built_hall_5'],
  ['potpalm', 21, 3, null, '%rm_built_liv_3'],
  ['picture', 28, 1, 'cup', '%rm_built_liv_4'],
  ['potpalm', 30, 3, null, '%rm_built_liv_4'],
  ['rm_rug', 22, 5, '7x4 sand', '%rm_built_liv_5'],
  ['rm_rug', 32, 5, '4x3 plum', '%rm_built_game_4'],
  ['picture', 35, 1, null, '%rm_built_game_5'],
  ['rm_rug', 25, 13, '11x1 red', '%rm_built_gal_4'],
  ['shrubbox', 36, 10, null, '%rm_built_gal_5'],
]

/** The tile of each slot. Its picture is `rm_` and the slot. */
// biome-ignore format: one zone a line
const PLACES: Readonly<Record<string, readonly [x: number, y: number]>> = {
  pillow: [3, 3], nstand: [7, 3], desk: [8, 3], bsofa: [4, 8], bench: [4, 6], wallart: [8, 2], sill: [2, 2],
  tub: [12, 3], vanity: [15, 3], towel: [18, 4], bathmat: [15, 5],
  mat: [18, 12], coat: [14, 11], screen: [21, 10], hplant: [23, 11],
  fridge: [22, 3], minibar: [24, 3], buffet: [28, 3], island: [24, 6],
  pcdesk: [31, 3], arcade: [33, 3], bgshelf: [35, 3], beans: [33, 6], neon: [32, 2],
  vitrines: [29, 10],
}

const variants = (): DecorPlacement[] =>
  ROOM_SLOTS.filter(({ id }) => id in PLACES).flatMap(({ id: slot, items }) =>
    items.map(({ id }): DecorPlacement => [`rm_${slot}`, ...PLACES[slot], id, `%rm_slot_${slot}_${id}`]),
  )

const trophies = (): DecorPlacement[] =>
  STAND_COLUMNS.flatMap((x, i) =>
    ROOM_TROPHIES.map(({ id }): DecorPlacement => ['rm_trophy', x, STAND_ROW, id, `%rm_stand_${i + 1}_${id}`]),
  )

export function initRoomMapDecor(): void {
  const map = MAPS[ROOM_MAP]
  if (!map || map.decor?.includes(FIXED[0])) return
  Object.assign(map, { decor: [...(map.decor ?? []), ...COMFORTS, ...FIXED, ...variants(), ...trophies()] })
}

const ofSize = (w: number, h: number, kinds: string) => kinds.split(' ').map((kind) => [kind, [w, h]] as const)

/** The tiles that a piece takes from the floor. What lies flat, hangs on a wall or stands on another piece takes none. */
export const FOOTPRINTS: ReadonlyMap<string, readonly [w: number, h: number]> = new Map([
  ...ofSize(1, 1, 'rm_nstand rm_shower rm_towel rm_hplant rm_fridge rm_candy flamp armchair chesstable stool potpalm shrubbox'),
  ...ofSize(2, 1, 'rm_clutter rm_desk rm_bench rm_vanity rm_coat rm_screen rm_buffet'),
  ...ofSize(2, 1, 'rm_pcdesk rm_arcade rm_bgshelf rm_beans rm_vitrines'),
  ...ofSize(3, 1, 'rm_bsofa rm_minibar rm_island rm_stand'),
  ...ofSize(3, 2, 'rm_bed rm_tub'),
])
