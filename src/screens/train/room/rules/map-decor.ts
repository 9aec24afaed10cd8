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
  Object.assign(map, { decor: [...(map.decor ?? []), ...FIXED, ...variants(), ...trophies()] })
}
