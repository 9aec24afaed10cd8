// The player's settings: their defaults, and how a stored record is laid over them.
import type { Lang } from '../core/language.ts'
import { clamp } from '../core/math.ts'
import { isRecord } from '../core/outside-data.ts'
import { ASPECTS, RES } from './constants.ts'
import { lsGet, lsSet, OPT_KEY } from './local-store.ts'

/** When a film plays: always, the first time in a battle, or never. */
export type FilmMode = 'on' | 'first' | 'off'

export const FILM_MODES: readonly { readonly id: FilmMode; readonly tag: string }[] = [
  { id: 'on', tag: 'Всегда' },
  { id: 'first', tag: 'Первая в бою' },
  { id: 'off', tag: 'Выкл.' },
]

export interface Options {
  /** Volumes from 0 to 1. */
  sfx: number
  music: number
  /** 1 to 3. */
  battleSpeed: number
  /** 1 to 5: the dialogue box types 30 characters a second times this. */
  textSpeed: number
  /** The id of a resolution preset. */
  res: string
  aspect: string
  ultCine: FilmMode
  fusionCine: FilmMode
  skinCine: FilmMode
  followCine: 'on' | 'off'
  bigText: 'on' | 'off'
  /** Empty until the language layer fills it in. */
  lang?: Lang
}

const FILM_MODE_IDS = FILM_MODES.map(({ id }) => id)
const SWITCH = ['on', 'off'] as const

const oneOf =
  (values: readonly unknown[]) =>
  (value: unknown): boolean =>
    values.includes(value)
const between =
  (a: number, b: number) =>
  (value: unknown): boolean =>
    typeof value === 'number' && clamp(value, a, b) === value

const VALID: Record<keyof Options, (value: unknown) => boolean> = {
  sfx: between(0, 1),
  music: between(0, 1),
  battleSpeed: between(1, 3),
  textSpeed: between(1, 5),
  res: oneOf(RES.map(({ id }) => id)),
  aspect: oneOf(ASPECTS.map(({ id }) => id)),
  ultCine: oneOf(FILM_MODE_IDS),
  fusionCine: oneOf(FILM_MODE_IDS),
  skinCine: oneOf(FILM_MODE_IDS),
  followCine: oneOf(SWITCH),
  bigText: oneOf(SWITCH),
  lang: oneOf(['ru', 'en']),
}

const defaultOptions = (phone: boolean): Options => ({
  sfx: 0.6,
  music: 0.35,
  battleSpeed: 1,
  textSpeed: 2,
  res: '640',
  aspect: '4:3',
  ultCine: 'on',
  fusionCine: 'on',
  skinCine: 'first',
  followCine: 'on',
  bigText: phone ? 'on' : 'off',
})

/** The defaults with a stored record laid over them. Values that make no sense are passed over, unknown fields are kept. */
function mergeOptions(defaults: Options, stored: unknown): Options {
  if (!isRecord(stored)) return defaults
  const sound = Object.entries(stored).filter(([key, value]) => !(key in VALID) || VALID[key as keyof Options](value))
  return { ...defaults, ...Object.fromEntries(sound) }
}

const readOptions = (phone: boolean): Options => mergeOptions(defaultOptions(phone), lsGet(OPT_KEY))

/** What this page has last read or stored. */
let known: Partial<Options> = {}

/** Those of the player at this device. */
export function playerOptions(): Options {
  const options = readOptions('ZlkAndroid' in globalThis)
  // The language layer fills in what the player never chose.
  known = { lang: 'ru', ...options }
  return options
}

/** Another page of the game may have stored its own meanwhile: of this one's, only what was changed here replaces them. */
export function storeOptions(options: Options): boolean {
  const changed = Object.entries(options).filter(([key, value]) => known[key as keyof Options] !== value)
  const stored = mergeOptions(options, lsGet(OPT_KEY))
  if (!lsSet(OPT_KEY, { ...stored, ...Object.fromEntries(changed) })) return false
  known = { ...options }
  return true
}
