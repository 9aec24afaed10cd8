// What can stand on the gallery's three stands.
import type { Condition } from '../../../../core/content/conditions.ts'
import { addEnTables } from '../../../../core/english/tables.ts'

export interface RoomTrophyDef {
  /**
   * FIRST_TROPHIES refers to this value as a plain string, so the compiler won't notice if a
   * renamed id is left behind there.
   */
  readonly id: string
  readonly name: string
  /** The name of the world that it comes from. */
  readonly world: string
  /**
   * Serves as the key of the English text too, so it has to be edited together with
   * trophies.en.ts.
   */
  readonly desc: string
  /**
   * Left out where a trophy depends on nothing. That holds for exactly the three in
   * FIRST_TROPHIES, so the stands start with pieces that no condition can withhold; a `need` added
   * to one of them would break that.
   */
  readonly need?: Condition
}

/**
 * The first three rows carry no condition and the other six do. Several rows may share a `world`,
 * as 'Квеклим-VI' does, so it can't identify a row; only `id` is distinct throughout.
 */
export const ROOM_TROPHIES: readonly RoomTrophyDef[] = [
  {
    id: 'trash_king',
    name: 'Король мусорных баков',
    world: 'Квеклим-VI',
    desc: 'Бак, корона и яйцо неизвестного назначения. Найдены вместе, в одном переулке. Хидрескан вымыл всё трижды и до сих пор обходит стенд стороной.',
  },
  {
    id: 'express_model',
    name: 'Модель поезда',
    world: 'Rudazara',
    desc: 'Точная копия, один к двумстам. Квайник собирала её одиннадцать лет. На прошлой неделе в окне второго этажа кто-то зажёг свет.',
  },
  {
    id: 'dazazar_gold',
    name: 'Золотая копилка',
    world: 'Вуплимский путь',
    desc: 'Единственная свинка, которая не убежала. Внутри звенит одна монета. На всякий случай стенд запирается.',
  },
  {
    id: 'kaiskyn_curio',
    name: 'Диковины без описи',
    world: 'Станция «Кайскин»',
    need: 'departed',
    desc: 'Кольцо и два шара. Кайскин не помнит, что они делают, и просит сообщить, если сделают.',
  },
  {
    id: 'durnastel',
    name: 'Тёплая руда',
    world: 'Квеклим-VI',
    need: 'mine_done',
    desc: 'Кристалл из нижних шахт. Горняки грели о него руки по очереди, а потом по очереди решили, что в дороге он нужнее.',
  },
  {
    id: 'tresodrun_hand',
    name: 'Запасная рука Тресодрун',
    world: 'Квеклим-VI',
    need: 'rivet_done',
    desc: 'Прислана с запиской: «ОБЪЕКТ ДАЛЕКО. ПРИНЯТЫ МЕРЫ: РУКА. МОЖНО ПОЖАТЬ».',
  },
  {
    id: 'star_skiff',
    name: 'Звёздный ялик',
    world: 'Гретакс',
    need: 'lf_q4_done',
    desc: 'Модель с верфи, между двумя причальными фонарями. В отличие от большого ялика, достроена.',
  },
  {
    id: 'yelm_leaf',
    name: 'Лист старого древа',
    world: 'Гретакс',
    need: 'lf_done',
    desc: 'Первый лист, упавший за всё плавание. К нему приложены печать и справка о том, что падать было разрешено.',
  },
  {
    id: 'pixel_heart',
    name: 'Последняя жизнь',
    world: 'Окрестности Байтре',
    need: 'ks_done',
    desc: 'Жёлтый человечек из восьми точек. Остался лишним, когда все дела в списке вычеркнули. Тратить жалко.',
  },
]

/** What stands there at first, from stand I to stand III. */
export const FIRST_TROPHIES: readonly string[] = ['trash_king', 'express_model', 'dazazar_gold']

// FIRST_TROPHIES stays out of the call because it holds ids and no text to translate. The call has
// to follow the table, which is not readable before its own line has run.
addEnTables({ ROOM_TROPHIES })
