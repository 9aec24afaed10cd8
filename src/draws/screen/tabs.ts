// The tabs of the draw screen, their channels, and the words that each banner has for its draws.
import type { BannerId } from '../../core/content/banners.ts'

/** A tab goes by the id of its first channel. */
export const BANNER_TABS: readonly (readonly [id: string, label: string])[] = [
  ['ev', 'Прыжок события'],
  ['sig', 'Поиск сигнала'],
  ['conv', 'Призыв прилива'],
  ['guild', 'Гильдия'],
  ['mid', 'Ночной канал'],
  ['con', 'Тромито'],
  ['std', 'Стандартный прыжок'],
]

/** The heroes' channel, then that of their cones. */
export const CHANNELS: Readonly<Record<string, readonly [heroes: string, cones: string] | undefined>> = {
  ev: ['ev', 'cone'],
  sig: ['sig', 'amp'],
  conv: ['conv', 'forge'],
  guild: ['guild', 'wiz'],
  mid: ['mid', 'comp'],
  con: ['con', 'alley'],
}

export const tabOf = (ban: string): string => BANNER_TABS.find(([tab]) => CHANNELS[tab]?.includes(ban))?.[0] ?? ban
export const coneBan = (ban: string): boolean => CHANNELS[tabOf(ban)]?.[1] === ban
export const signalBan = (ban: string): boolean => tabOf(ban) === 'sig'
/** @public */
export const conveneBan = (ban: string): boolean => tabOf(ban) === 'conv'
/** @public */
export const guildBan = (ban: string): boolean => tabOf(ban) === 'guild'
/** @public */
export const midBan = (ban: string): boolean => tabOf(ban) === 'mid'
export const conBan = (ban: string): boolean => tabOf(ban) === 'con'

/** The entry `step` places from `current`, round and round. */
export const around = <T>(list: readonly T[], current: T, step: number): T =>
  list[(list.indexOf(current) + step + list.length) % list.length]

export function tabBeside(ban: string, step: number): string {
  const tabs = BANNER_TABS.map(([id]) => id)
  return around(tabs, tabOf(ban), step)
}

type Ticket = readonly [lacking: string, label: string]
const SPECIAL: Ticket = ['особых пропусков', 'Особые пропуски ']
const TAPES: Ticket = ['брельдин', 'Брельдины ']
const CRYSTALS: Ticket = ['кервалитов высшей пробы', 'Кервалиты ']
const KEYS: Ticket = ['мефайквских ключей', 'Ключи ']
const BADGES: Ticket = ['бейджей', 'Бейджи ']

/** A banner's pass after "Не хватает", and before its count. */
export const TICKETS: Readonly<Record<string, Ticket>> = {
  std: ['звёздных пропусков', 'Пропуски '],
  ev: SPECIAL,
  cone: SPECIAL,
  sig: TAPES,
  amp: TAPES,
  conv: ['тульвесс', 'Тульвессы '],
  forge: ['тевлик', 'Тевлики '],
  guild: CRYSTALS,
  wiz: CRYSTALS,
  mid: KEYS,
  comp: KEYS,
  con: BADGES,
  alley: BADGES,
} satisfies Record<BannerId, Ticket>

interface BannerWords {
  /** On the two buttons. */
  pull: string
  /** In the key hints: what Enter does, and what the arrows choose. */
  enter: string
  star?: string
}

export const WORDS: Readonly<Record<string, BannerWords>> = {
  std: { pull: 'Прыжок', enter: 'Прыжок' },
  ev: { pull: 'Прыжок', enter: 'Прыжок', star: 'Герой' },
  cone: { pull: 'Прыжок', enter: 'Прыжок', star: 'Конус' },
  sig: { pull: 'Поиск', enter: 'Поиск', star: 'Агент' },
  amp: { pull: 'Поиск', enter: 'Поиск', star: 'Конус' },
  conv: { pull: 'Призыв', enter: 'Призыв', star: 'Резонатор' },
  forge: { pull: 'Призыв', enter: 'Призыв', star: 'Конус' },
  guild: { pull: 'Набор', enter: 'Набор', star: 'Героиня' },
  wiz: { pull: 'Купить', enter: 'Набор', star: 'Конус' },
  mid: { pull: 'Прыжок', enter: 'Прыжок', star: 'Герой' },
  comp: { pull: 'Прыжок', enter: 'Прыжок', star: 'Конус' },
  con: { pull: 'На сцену', enter: 'Прыжок', star: 'Героиня' },
  alley: { pull: 'Купить', enter: 'Прыжок', star: 'Принт' },
} satisfies Record<BannerId, BannerWords>

export const RANK: Readonly<Record<number, string>> = { 5: 'S', 4: 'A', 3: 'B' }
export const RANK_COL: Readonly<Record<number, string>> = { 5: '#ffb030', 4: '#c060ff', 3: '#40a8ff' }
export const RAR_TXT: Readonly<Record<number, string>> = { 5: '#ffd875', 4: '#d4aaff', 3: '#b4c8ee' }

/** The signal banners tell rarities by letters. */
export const rarityMark = (ban: string, rar: number): string => (signalBan(ban) ? RANK[rar] : `${rar}★`)
