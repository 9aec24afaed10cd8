// The saved record behind the player's profile card.
import { between, type Check, id, listOf, mapOf, mark, number, oneOf, orNull, recordLike, yesNo } from '../saves/checks.ts'
import { type Marks, ownRecord } from '../state.ts'

export const LOG_MAX = 20
export const NAME_MAX = 12
export const SIGN_MAX = 40

const LOG_KINDS = ['char', 'boss', 'quov', 'yurm'] as const
/** Of a leap year. */
export const MONTH_DAYS = [31, 29, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31]

export interface ProfileLogEntry {
  at: number
  kind: (typeof LOG_KINDS)[number]
  /** A hero, an encounter, a world of the blessing run or a rank of the auto-chess. */
  id: string
}

/** Roster keys; null is an empty place. */
export type Slots = (string | null)[]

export interface Profile {
  sign: string
  bday: { d: number; m: number } | null
  avatar: string | null
  stage: string | null
  /** The showcase and the companions; null until the player arranges them. */
  show: Slots | null
  comp: Slots | null
  /** The newest first. */
  log: ProfileLogEntry[]
  /** The heroes drawn before there was a log have been entered. */
  logFilled?: boolean
  /** Ranks already in the log. */
  yurmWon?: Marks
  showBday?: boolean
}

export const isBirthday = (d: number, m: number): boolean => Number.isInteger(d) && d >= 1 && d <= (MONTH_DAYS[m - 1] ?? 0)

/** A text as one plain line: without unseen characters, towers of accents, or blanks at its ends and in a row. */
export const oneLine = (text: string): string =>
  text
    .normalize()
    .replace(/\s/g, ' ')
    .replace(/[\p{Cc}\p{Cf}\p{Cs}]/gu, '')
    .replace(/(\p{M})\p{M}+/gu, '$1')
    .replace(/ +/g, ' ')
    .trim()

const first = (): Profile => ({ sign: '', bday: null, avatar: null, stage: null, show: null, comp: null, log: [] })

const sign: Check = (value) => (typeof value === 'string' ? [...oneLine(value)].slice(0, SIGN_MAX).join('') : undefined)
const date = recordLike({ d: 1, m: 1 }, { d: between(1, 31), m: between(1, 12) }, ['d', 'm'])
const slots = orNull(listOf(id, () => null))
const logEntry = recordLike({ at: 0, kind: '', id: '' }, { at: number, kind: oneOf(...LOG_KINDS), id }, ['kind', 'id'])

export const profileOf = ownRecord(
  'profile',
  first,
  recordLike(first(), {
    sign,
    bday: orNull(date),
    avatar: orNull(id),
    stage: orNull(id),
    show: slots,
    comp: slots,
    log: listOf(logEntry),
    logFilled: yesNo,
    yurmWon: mapOf(mark),
    showBday: yesNo,
    // Older saves kept the player's number here.
    uid: () => undefined,
  }),
)

declare module '../state.ts' {
  interface GameState {
    profile?: Profile
  }
}
