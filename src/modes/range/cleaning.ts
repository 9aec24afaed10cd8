// Whatever is stored for the training range becomes a set-up that can be fought.
import { ENEMIES } from '../../core/content/foes.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { clamp } from '../../core/math.ts'
import { type Fields, isRecord } from '../../core/outside-data.ts'
import { anything, type Check, id, listOf, number, oneOf, recordLike, text, yesNo } from '../../world/saves/checks.ts'
import { actsOf, GAME_ACT, isFoe } from './foes.ts'
import { COND, FLAGS, HACKS, KINDS, LISTS, TUN } from './tables.ts'
import type { RangeCond, RangeHacks, RangeLogEntry, RangeMark, RangeMulKey, RangeRow } from './types.ts'
import { bounded, cleanElems, lvlOf, setValue } from './values.ts'

/**
 * Keys look like `trial:hook`, where `hook` is the kit. `trialKit` cuts off the prefix's length
 * without looking, so ask `isTrial` first.
 */
const TRIAL = 'trial:'

/** Whether a hero's key stands for one that is only lent. */
export const isTrial = (key: string): boolean => key.startsWith(TRIAL)
export const trialKey = (kit: string): string => TRIAL + kit
/** The kit of a trial key. */
export const trialKit = (key: string): string => key.slice(TRIAL.length)
/**
 * Own properties only: a stored `toString` would otherwise pass as a kit.
 */
export const isKit = (kit: string): boolean => Object.hasOwn(CHARS, kit)

const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

/**
 * Builds a new row and copies just what passes, so unknown fields disappear and a bad value leaves
 * the foe as the game has it. The id must already be that of a foe, which `cleanWaves` sees to.
 */
export function cleanRow(from: Fields & { id: string }): RangeRow {
  const def = ENEMIES[from.id]
  const row: RangeRow = { id: from.id, lvl: lvlOf(from.lvl) }
  for (const key of Object.keys(LISTS) as RangeMulKey[]) {
    const value = from[key] as number
    // The cast above checks nothing; this does. A multiplier has to be one of the offered numbers,
    // and a string such as "2" fails.
    if (LISTS[key].includes(value)) setValue(row, key, value)
  }
  for (const key of ['spd', 'hpStart', 'res', 'tough'] as const) {
    const value = from[key]
    if (typeof value !== 'number' || !Number.isFinite(value)) continue
    // Endless toughness has to skip `bounded`, which holds values within limits.
    setValue(row, key, key === 'tough' && value === TUN.inf ? value : bounded(key, value))
  }
  const [weak, resist] = [cleanElems(from.weak), cleanElems(from.resist)]
  // Both lists are needed. An element in both counts as a weakness: weak to ice, resisting ice and
  // fire, leaves fire as the only resistance.
  if (weak && resist) Object.assign(row, { weak, resist: resist.filter((e) => !weak.includes(e)) })
  const { act } = from
  // The usual behaviour is not stored, as a missing `act` means the same. A skill or step that
  // this foe does not have is dropped.
  if (typeof act === 'string' && act !== GAME_ACT && actsOf(def).includes(act)) row.act = act
  for (const flag of FLAGS) if (from[flag] === true) row[flag] = true
  return row
}

/** The waves that are left of stored ones. */
export const cleanWaves = (value: unknown): RangeRow[][] =>
  list(value)
    .filter(Array.isArray)
    .slice(0, TUN.maxWaves)
    .map((wave) =>
      wave
        .filter((row): row is Fields & { id: string } => isRecord(row) && isFoe(row.id))
        .slice(0, TUN.maxRows)
        .map(cleanRow),
    )

/**
 * Text, null and 0 all become the usual level, because NaN and 0 are falsy. The limits come
 * afterwards: with `most` at 80, -5 gives 1 and 95 gives 80.
 */
export const cleanTrialLvl = (value: unknown, most: number): number => clamp(Math.round(Number(value)) || TUN.trialLvl, 1, most)

/**
 * An option that is no longer offered gives way to the usual one. A seed must be a positive safe
 * integer; 0 stands for none, and a batch then draws a fresh one.
 */
export function cleanCond(value: unknown): RangeCond {
  const from = isRecord(value) ? value : {}
  const { seed } = from
  return {
    ...Object.fromEntries(
      COND.map(({ key, options, usual }) => [key, options.find((option) => option.value === from[key])?.value ?? usual]),
    ),
    seed: Number.isSafeInteger(seed) && (seed as number) > 0 ? seed : 0,
  } as RangeCond
}

/**
 * Each hack gets an entry, and nothing but a literal true switches it on.
 */
export const cleanHacks = (value: unknown): RangeHacks =>
  Object.fromEntries(HACKS.map(({ key }) => [key, isRecord(value) && value[key] === true])) as RangeHacks

/** A set-up is looked at when it is loaded again. */
const setup: Check = (value) => (isRecord(value) ? anything(value) : undefined)
const markCheck = recordLike({ label: '' }, { setup }, ['label', 'setup'])
const logCheck = listOf(
  recordLike(
    {
      at: 0,
      key: '',
      label: '',
      kind: 'abort',
      cycles: 1,
      total: 0,
      perCycle: 0,
      seed: 1,
      edited: false,
      hacked: false,
      setup: {},
    },
    { key: id, label: text, kind: oneOf(...Object.keys(KINDS)), at: number, edited: yesNo, setup },
    ['key', 'setup'],
  ),
)

/**
 * The number of places is fixed. A mark that fails becomes null where it stood, so the others keep
 * their places.
 */
export const cleanMarks = (value: unknown): (RangeMark | null)[] =>
  Array.from({ length: TUN.marks }, (_, i) => (markCheck(list(value)[i]) as RangeMark | undefined) ?? null)

/**
 * The check comes before the cut; of what it returns, the first `TUN.logMax` entries stay.
 */
export const cleanLog = (value: unknown): RangeLogEntry[] => (logCheck(list(value)) as RangeLogEntry[]).slice(0, TUN.logMax)
