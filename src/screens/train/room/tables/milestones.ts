// What the room pays: for stars, for stories of the journal, and the housewarming gift.
import { addEnTables } from '../../../../core/english/tables.ts'

export interface RoomStarReward {
  readonly stars: number
  readonly jade: number
  readonly credits: number
  /** Pieces of `aether2`. */
  readonly aether?: number
  /** Pieces of `exp2`. */
  readonly log?: number
  /** An outfit of the conductor. */
  readonly hidreskan?: string
  readonly title: string
}

export interface RoomLogReward {
  readonly count: number
  readonly jade: number
  readonly credits: number
  readonly title: string
}

const stars: readonly RoomStarReward[] = [
  { stars: 5, jade: 120, credits: 20000, aether: 3, title: 'Черновая отделка' },
  { stars: 10, jade: 120, credits: 25000, log: 4, title: 'Тёплый угол' },
  { stars: 15, jade: 160, credits: 30000, aether: 4, title: 'Половина пути' },
  { stars: 20, jade: 160, credits: 35000, log: 5, title: 'Домашний уют' },
  { stars: 25, jade: 200, credits: 40000, aether: 5, title: 'Последние штрихи' },
  { stars: 30, jade: 240, credits: 50000, hidreskan: 'chef', title: 'Образцовый вагон' },
]

const logs: readonly RoomLogReward[] = [
  { count: 2, jade: 60, credits: 15000, title: 'Первые смены' },
  { count: 4, jade: 80, credits: 20000, title: 'Дружная бригада' },
  { count: 6, jade: 100, credits: 25000, title: 'Полный порядок' },
  { count: 9, jade: 120, credits: 30000, title: 'Мастера уюта' },
  { count: 12, jade: 140, credits: 40000, title: 'Хроника новоселья' },
]

/** The heroes of whom one is the gift. */
// biome-ignore format: a plain list
const chars: readonly string[] = [
  'fogor', 'peretrain', 'kaiskyn', 'brokefas', 'vaiho', 'drahubrem', 'hook', 'queblik', 'greglair', 'taiplo', 'quadyk', 'vaglol',
]

export const ROOM_REWARDS = { stars, logs, chars }

/** The stars from which the gift may be taken. */
export const GIFT_STARS = 10

/** The items of a star milestone, by id. */
export const starItems = ({ aether, log }: RoomStarReward): Record<string, number> => ({
  ...(aether && { aether2: aether }),
  ...(log && { exp2: log }),
})

/** The cells that a star milestone shows, without its outfit. */
export const starGiveList = (row: RoomStarReward): [id: string, n: number][] => [
  ['jade', row.jade],
  ...Object.entries(starItems(row)),
  ['credits', row.credits],
]

addEnTables({ ROOM_REWARDS })
