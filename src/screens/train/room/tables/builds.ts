// The six zones of the room and the thirty things that are built in them.
import { addEnTables } from '../../../../core/english/tables.ts'
import type { Tile } from '../../../../world/map-def.ts'

/**
 * One part of the room. Builds and decor slots refer to a zone by its `id`, so a renamed id has to
 * change in `ROOM_BUILDS` and `ROOM_SLOTS` too; the types are plain strings and won't catch a
 * mismatch.
 */
export interface RoomZoneDef {
  readonly id: string
  readonly name: string
  /** The zone's glyph. */
  readonly icon: string
  /** The tile on which a preview centres. */
  readonly cam: Tile
  readonly desc: string
}

/**
 * One purchase, worth a star. Seven of the thirty open no slot, such as `bath_3` and the three
 * stands of the gallery, and leave all four slot fields out. The other 23 open one slot each, and
 * `bed_3` and `bed_5` a second, which makes the 25 rows of `ROOM_SLOTS`.
 */
export interface RoomBuildDef {
  /**
   * The number follows the row's place in its zone, and the prefix is only a short form: `bath_1`
   * belongs to `bathroom` and `liv_1` to `living`. The zone therefore has to be read from `zone`,
   * not cut out of the id.
   */
  readonly id: string
  readonly zone: string
  readonly name: string
  /**
   * Rises from row to row within a zone, from 8000 for `hall_1` up to 36000 for `gal_5`. The
   * thirty costs add up to 630000. The grants of 20000 and 30000 leave 580000, so twelve shifts
   * have to bring in about 48300 each. A changed cost shifts that sum and may break the shift
   * bounds in the story test.
   */
  readonly cost: number
  /** The decor slots that it opens, and what stands in them at first. */
  readonly slot?: string
  /**
   * Has to be the id of the first item in that slot's row, as `stripes` is for `pillow`. The same
   * default is thus written in two tables, and reordering a slot's items means changing it here as
   * well.
   */
  readonly defItem?: string
  /**
   * For a build that puts up two things at once: `bed_3` opens `nstand` for the bedside table and
   * `bench` for the bench. The slot's row names the same build in its `build` field, so both ends
   * must agree.
   */
  readonly extraSlot?: string
  /**
   * Goes with `extraSlot` as `defItem` goes with `slot`: both are set or both are left out, and it
   * too is the first item of its slot.
   */
  readonly extraDef?: string
}

// biome-ignore format: one zone a line
export const ROOM_ZONES: readonly RoomZoneDef[] = [
  { id: 'bedroom', name: 'Спальня', icon: 'bed', cam: { x: 6, y: 6 }, desc: 'Свой угол у панорамного окна: кровать, рабочий стол и диван.' },
  { id: 'bathroom', name: 'Ванная', icon: 'bath', cam: { x: 15, y: 6 }, desc: 'Тёплая комната с глубокой ванной, зеркалом с подсветкой и тропическим душем.' },
  { id: 'hallway', name: 'Прихожая', icon: 'door', cam: { x: 20, y: 11 }, desc: 'Вход с верхней площадки: вешалка, ширма и доска дежурств.' },
  { id: 'living', name: 'Гостиная', icon: 'cup', cam: { x: 25, y: 6 }, desc: 'Гостиная с кухней: холодильник, бар, автомат со сладостями и стол.' },
  { id: 'gameroom', name: 'Игровая', icon: 'pad', cam: { x: 33, y: 6 }, desc: 'Старый компьютер, игровые автоматы и настольные игры.' },
  { id: 'gallery', name: 'Галерея редкостей', icon: 'book', cam: { x: 30, y: 12 }, desc: 'Три стенда и витрина для трофеев из всех миров.' },
]

/** A zone is built in the order of its rows. The two grants and twelve good shifts pay for all of it. */
// biome-ignore format: one build a line
export const ROOM_BUILDS: readonly RoomBuildDef[] = [
  { id: 'bed_1', zone: 'bedroom', name: 'Настоящая кровать', cost: 10000, slot: 'pillow', defItem: 'stripes' },
  { id: 'bed_2', zone: 'bedroom', name: 'Рабочий стол', cost: 15000, slot: 'desk', defItem: 'notes' },
  { id: 'bed_3', zone: 'bedroom', name: 'Тумбочка и банкетка', cost: 20000, slot: 'nstand', defItem: 'lamp', extraSlot: 'bench', extraDef: 'boots' },
  { id: 'bed_4', zone: 'bedroom', name: 'Диван для гостей', cost: 26000, slot: 'bsofa', defItem: 'plaid' },
  { id: 'bed_5', zone: 'bedroom', name: 'Картина и подоконник', cost: 32000, slot: 'wallart', defItem: 'stars', extraSlot: 'sill', extraDef: 'bush' },

  { id: 'bath_1', zone: 'bathroom', name: 'Глубокая ванна', cost: 10000, slot: 'tub', defItem: 'foam' },
  { id: 'bath_2', zone: 'bathroom', name: 'Умывальник с зеркалом', cost: 15000, slot: 'vanity', defItem: 'mugs' },
  { id: 'bath_3', zone: 'bathroom', name: 'Тропический душ', cost: 22000 },
  { id: 'bath_4', zone: 'bathroom', name: 'Сушилка для полотенец', cost: 24000, slot: 'towel', defItem: 'white' },
  { id: 'bath_5', zone: 'bathroom', name: 'Тёплый пол и коврик', cost: 30000, slot: 'bathmat', defItem: 'cloud' },

  { id: 'hall_1', zone: 'hallway', name: 'Торшеры у входа', cost: 8000 },
  { id: 'hall_2', zone: 'hallway', name: 'Коврик с гербом', cost: 12000, slot: 'mat', defItem: 'crest' },
  { id: 'hall_3', zone: 'hallway', name: 'Вешалка со скамьёй', cost: 18000, slot: 'coat', defItem: 'coats' },
  { id: 'hall_4', zone: 'hallway', name: 'Складная ширма', cost: 24000, slot: 'screen', defItem: 'wood' },
  { id: 'hall_5', zone: 'hallway', name: 'Дерево в кадке', cost: 28000, slot: 'hplant', defItem: 'palm' },

  { id: 'liv_1', zone: 'living', name: 'Большой холодильник', cost: 12000, slot: 'fridge', defItem: 'stickers' },
  { id: 'liv_2', zone: 'living', name: 'Бар с кофемашиной', cost: 16000, slot: 'minibar', defItem: 'water' },
  { id: 'liv_3', zone: 'living', name: 'Автомат со сладостями', cost: 20000 },
  { id: 'liv_4', zone: 'living', name: 'Буфет с посудой', cost: 26000, slot: 'buffet', defItem: 'gilt' },
  { id: 'liv_5', zone: 'living', name: 'Общий стол', cost: 34000, slot: 'island', defItem: 'lunch' },

  { id: 'game_1', zone: 'gameroom', name: 'Старый компьютер', cost: 12000, slot: 'pcdesk', defItem: 'teal' },
  { id: 'game_2', zone: 'gameroom', name: 'Игровые автоматы', cost: 18000, slot: 'arcade', defItem: 'space' },
  { id: 'game_3', zone: 'gameroom', name: 'Шкаф настольных игр', cost: 22000, slot: 'bgshelf', defItem: 'routes' },
  { id: 'game_4', zone: 'gameroom', name: 'Кресла-мешки', cost: 26000, slot: 'beans', defItem: 'berry' },
  { id: 'game_5', zone: 'gameroom', name: 'Неоновая вывеска', cost: 32000, slot: 'neon', defItem: 'orbit' },

  { id: 'gal_1', zone: 'gallery', name: 'Стенд I', cost: 12000 },
  { id: 'gal_2', zone: 'gallery', name: 'Стенд II', cost: 18000 },
  { id: 'gal_3', zone: 'gallery', name: 'Стенд III', cost: 24000 },
  { id: 'gal_4', zone: 'gallery', name: 'Центральная витрина', cost: 28000, slot: 'vitrines', defItem: 'crystals' },
  { id: 'gal_5', zone: 'gallery', name: 'Музейный свет', cost: 36000 },
]

// The shorthand makes the constants' names the keys, so renaming a constant also renames the table
// that is registered here. The call has to stay below both tables: a `const` read before its line
// has run throws.
addEnTables({ ROOM_ZONES, ROOM_BUILDS })
