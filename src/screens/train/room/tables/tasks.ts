// The partners and the tasks of a duty shift.
import { addEnTables } from '../../../../core/english/tables.ts'

/**
 * A task carries exactly one of these. The value 'all' is kept out of the type on purpose of the
 * rows: a partner may have it, a task can't. A new tag stops TAG_INFO from compiling until it has
 * a name and a colour there.
 */
export type RoomTag = 'clean' | 'stock' | 'tech'

export interface RoomCrewDef {
  /** A hero. */
  readonly id: string
  readonly name: string
  readonly tag: RoomTag | 'all'
  /**
   * Text for the reader only. The row has no numeric field for the percentage, so a change of this
   * wording changes no sum by itself.
   */
  readonly bonus: string
  readonly desc: string
}

/**
 * The twelve tasks are split evenly, four to a tag, and each four bring 27600 together: for
 * 'clean' that is 6400 + 5800 + 7200 + 8200. Changing a single `fund` makes one tag worth more
 * than the others before bonuses.
 */
export interface RoomCardDef {
  readonly id: string
  readonly name: string
  readonly tag: RoomTag
  /** What it brings before bonuses. */
  readonly fund: number
  readonly desc: string
}

/**
 * The record type demands an entry for 'all' as well, because a partner's tag is looked up over
 * the wider set than a task's.
 */
export const TAG_INFO: Readonly<Record<RoomTag | 'all', { readonly name: string; readonly col: string }>> = {
  clean: { name: 'Уют и уборка', col: '#e87898' },
  stock: { name: 'Учёт и склад', col: '#58b8e8' },
  tech: { name: 'Ремонт и быт', col: '#f0b848' },
  all: { name: 'Координация', col: '#a890f0' },
}

// biome-ignore format: one partner a line
export const ROOM_CREW: readonly RoomCrewDef[] = [
  { id: 'dashas', name: 'Дашас', tag: 'clean', bonus: '+30% за уборку', desc: 'Снимает «до» и «после». Ради хорошего «после» отмоет что угодно.' },
  { id: 'veklaith', name: 'Веклайт', tag: 'stock', bonus: '+30% за учёт', desc: 'Знает, где что лежит. Знает и где оно лежало раньше.' },
  { id: 'quainyk', name: 'Квайник', tag: 'tech', bonus: '+30% за ремонт', desc: 'Любая поломка для неё не дальше двух чашек.' },
  { id: 'lablun', name: 'Лаблун', tag: 'all', bonus: '+20% за любое дело', desc: 'Раскадрует смену заранее. Тяжёлое при нём ничего не весит.' },
]

// biome-ignore format: one task a line
export const ROOM_CARDS: readonly RoomCardDef[] = [
  { id: 'windows', name: 'Протереть окна', tag: 'clean', fund: 6400, desc: 'Половина созвездий по левому борту оказалась пылью.' },
  { id: 'plants', name: 'Полить пальмы', tag: 'clean', fund: 5800, desc: 'Водой. Хидрескан подчеркнул это слово дважды.' },
  { id: 'carpet', name: 'Выбить дорожку', tag: 'clean', fund: 7200, desc: 'Она одна на весь поезд. Бита наконец пригодится в быту.' },
  { id: 'mirror', name: 'Отмыть кофейник', tag: 'clean', fund: 8200, desc: 'Работать вдвоём, в перчатках, пока Квайник за пультом.' },
  { id: 'spoons', name: 'Пересчитать ложки', tag: 'stock', fund: 5800, desc: 'Должно быть двадцать одна. Вчера было двадцать три.' },
  { id: 'tickets', name: 'Разобрать билеты', tag: 'stock', fund: 6600, desc: 'По линиям, по датам и по тому, насколько жаль.' },
  { id: 'lost', name: 'Описать находки', tag: 'stock', fund: 7200, desc: 'Девять зонтов, перчатка и чьё-то «до свидания».' },
  { id: 'pantry', name: 'Ревизия кладовой', tag: 'stock', fund: 8000, desc: 'Сверить варенье с ведомостью. На вкус не сверять.' },
  { id: 'bulbs', name: 'Сменить лампочки', tag: 'tech', fund: 6000, desc: 'В третьем вагоне одна мигает по делу. Её не трогать.' },
  { id: 'door', name: 'Смазать двери', tag: 'tech', fund: 6400, desc: 'Кроме кухонной: по её скрипу Хидрескан ведёт учёт.' },
  { id: 'heating', name: 'Продуть отопление', tag: 'tech', fund: 7200, desc: 'В трубах застряла метель с прошлой остановки.' },
  { id: 'coupling', name: 'Подтянуть сцепку', tag: 'tech', fund: 8000, desc: 'Последний вагон стал приезжать на минуту позже.' },
]

// This runs on import and must stay below the three constants, which can't be read before they are
// initialised. The shorthand passes each table under its own name, so renaming a constant also
// renames it for the receiver.
addEnTables({ TAG_INFO, ROOM_CREW, ROOM_CARDS })
