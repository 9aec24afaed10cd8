// The music catalog: every track and song of the game once, by album.
import { SONGS } from '../../audio/song-table.ts'
import { TRACKS } from '../../audio/tracks.ts'
import { RECORD_ALBUMS, RECORD_PARTS, RECORDS, type RecordDef, titleOf } from '../../core/content/records.ts'
import { afterLangSwitch } from '../../core/english/tables.ts'
import { inLang } from '../../core/language.ts'

export type MusicVariant = readonly [label: string, song: string, voice?: string]

export interface MusicEntry {
  /** The id of the track or song. */
  readonly key: string
  readonly kind: 'track' | 'song'
  readonly rec?: RecordDef
  /** In the language of now. */
  readonly name: string
  readonly album: string
  readonly part: keyof typeof PART_NAMES
  /** Other tracks that play the same file. */
  readonly alias: string[]
  readonly vars?: { readonly label: string; readonly list: readonly MusicVariant[] }
  /** Where else it is heard. */
  readonly note?: string
}

export const PART_NAMES = { ...RECORD_PARTS, song: 'Песни' }
const PART_ORDER = Object.keys(PART_NAMES)

export interface MusicGroup {
  id: string
  name: string
  col: string
}

const EVENTS: MusicGroup = { id: 'events', name: 'Прыжки событий', col: 'rgb(232, 138, 208)' }
const GROUPS: readonly MusicGroup[] = [...RECORD_ALBUMS, EVENTS]

export const groupOf = (album: string): MusicGroup => GROUPS.find(({ id }) => id === album) ?? EVENTS

/** Music without a record. */
const EXTRA: Readonly<Record<string, Partial<Pick<MusicEntry, 'name' | 'album' | 'part' | 'vars' | 'note'>>>> = {
  sim: {
    name: 'Симуляция',
    album: 'kaiskyn',
    part: 'place',
    note: 'Терминалы Тестового вагона: «Рубеж Экспресса», «Сискайм» и «Полигон».',
  },
  dungeon: { name: 'Подземелье', album: 'grevrar', part: 'place' },
  title: { name: 'Заставка' },
  final: { name: 'Финал' },
  signal: {
    name: 'Stay Tuned',
    vars: {
      label: 'Вокал',
      list: [
        ['Без вокала', 'signal'],
        ['Мужской', 'signal', 'm'],
        ['Женский', 'signal', 'f'],
      ],
    },
    note: 'Плавокс: ролик и появление агентов, поёт голос выпавшего агента.',
  },
  aria: { name: 'A Voice Next Door', note: 'Шудре: ролик и появление героев.' },
  dusaith: {
    name: 'Dusaith!',
    vars: {
      label: 'Фрагмент',
      list: [
        ['Песня целиком', 'dusaith'],
        ['Вступление лобби', 'dusaithLobby'],
      ],
    },
    note: 'Тромито: вступление по кругу на экране баннера, песня во время прыжка.',
  },
  shozhim: { name: 'Тема Шожим', note: 'Тромито: появление Шожим.' },
  blipefor: { name: 'Тема Блипефор', note: 'Тромито: появление Блипефор.' },
  klidryfax: { name: 'Тема Клидрифакс', note: 'Тромито: появление Клидрифакс.' },
  mivvelEd: { name: 'Squad Exchange', album: 'grevrar', note: 'Титры события «Обмен отрядами».' },
}

/** Where music with a record is heard, beside its places in the tables. */
const NOTES: Readonly<Record<string, string>> = {
  menu: 'Титульный экран и выход в титры.',
  battle: 'Все бои Зебрер.',
}

function build(): MusicEntry[] {
  const entries: MusicEntry[] = RECORDS.map((rec) => {
    const { track: key, album, part } = rec
    return { key, kind: 'track', rec, name: titleOf(rec), album, part, alias: [], note: NOTES[key] ?? EXTRA[key]?.note }
  })
  for (const [key, { midi }] of Object.entries(TRACKS)) {
    if (RECORDS.some(({ track }) => track === key)) continue
    const twin = midi && entries.find((entry) => TRACKS[entry.key]?.midi === midi)
    if (twin) {
      twin.alias.push(key)
      continue
    }
    const { name = key, album = 'story', part = 'story', note = NOTES[key] } = EXTRA[key] ?? {}
    entries.push({ key, kind: 'track', name: inLang(name), album, part, alias: [], note })
  }
  const variants = Object.values(EXTRA).flatMap(({ vars }) => vars?.list.map(([, song]) => song) ?? [])
  for (const key of Object.keys(SONGS)) {
    const { name = key, album = EVENTS.id, vars, note } = EXTRA[key] ?? {}
    if (vars || !variants.includes(key)) {
      entries.push({ key, kind: 'song', name: inLang(name), album, part: 'song', alias: [], vars, note })
    }
  }
  const place = ({ album, part }: MusicEntry): number => GROUPS.indexOf(groupOf(album)) * 10 + PART_ORDER.indexOf(part)
  return entries.sort((a, b) => place(a) - place(b))
}

let list: MusicEntry[] | undefined
afterLangSwitch(() => {
  list = undefined
})

export function debugMusicList(): readonly MusicEntry[] {
  list ??= build()
  return list
}

/** Every id under which it is played. */
export const keysOf = ({ key, alias, vars }: MusicEntry): string[] => [
  ...new Set([key, ...alias, ...(vars?.list.map(([, song]) => song) ?? [])]),
]

export const entryOf = (id: string): MusicEntry | undefined => debugMusicList().find((entry) => keysOf(entry).includes(id))

export const nameOf = (id: string): string => entryOf(id)?.name ?? id
