// Checks of stored data. Saves live for years and come from files that anybody can edit, so nothing in them is believed:
// what has the wrong form is replaced by a first value or left out, and what nobody knows is kept as it is.
import { clamp } from '../../core/math.ts'
import { type Fields, isRecord } from '../../core/outside-data.ts'

/** Gives a copy of what fits, and nothing for what doesn't. */
export type Check = (value: unknown) => unknown

/** Every record has a "constructor" and the like by nature. As a field or an id such a name would be found everywhere. */
const isId = (name: string): boolean => !(name in Object.prototype)

/** More than anybody gathers, and still a number that is written in digits and grows when one is added. */
export const MOST = 1e12

export const number: Check = (value) => (Number.isFinite(value) ? value : undefined)
export const whole: Check = (value) => (Number.isInteger(value) ? value : undefined)
export const between =
  (least: number, most: number): Check =>
  (value) =>
    Number.isFinite(value) ? clamp(Math.round(value as number), least, most) : undefined
/** What is counted up from nothing: money, seconds, experience. */
export const amount: Check = (value) => (Number.isFinite(value) ? clamp(value as number, 0, MOST) : undefined)
export const text: Check = (value) => (typeof value === 'string' ? value : undefined)
export const id: Check = (value) => (typeof value === 'string' && isId(value) ? value : undefined)
export const yesNo: Check = (value) => (typeof value === 'boolean' ? value : undefined)
/** The entry of a set kept as a record. */
export const mark: Check = (value) => (value ? true : undefined)

/** Any plain data. */
export const anything: Check = (value) => {
  if (typeof value !== 'object' || value === null) return value
  if (Array.isArray(value)) return value.map((entry) => anything(entry) ?? null)
  const out: Fields = {}
  for (const key of Object.keys(value)) if (isId(key)) out[key] = anything((value as Fields)[key])
  return out
}

export const oneOf =
  (...values: readonly unknown[]): Check =>
  (value) =>
    values.includes(value) ? value : undefined

export const orNull =
  (check: Check): Check =>
  (value) =>
    value === null ? null : check(value)

/** A list; entries that don't fit are left out, or become `instead`. */
export const listOf =
  (check: Check, instead?: () => unknown): Check =>
  (value) => {
    if (!Array.isArray(value)) return undefined
    const out: unknown[] = []
    for (const entry of value) {
      const checked = check(entry) ?? instead?.()
      if (checked !== undefined) out.push(checked)
    }
    return out
  }

/** A list of which every place is sound. Its length is free, exactly `least`, or from `least` to `most`. */
export const rowOf =
  (check: Check, least = 0, most = least || Number.POSITIVE_INFINITY): Check =>
  (value) => {
    if (!Array.isArray(value) || value.length < least || value.length > most) return undefined
    const row = value.map(check)
    return row.includes(undefined) ? undefined : row
  }

/** A record with keys of any name; entries that don't fit are left out. */
export const mapOf =
  (check: Check): Check =>
  (value) => {
    if (!isRecord(value)) return undefined
    const out: Fields = {}
    for (const key of Object.keys(value)) {
      const checked = isId(key) ? check(value[key]) : undefined
      if (checked !== undefined) out[key] = checked
    }
    return out
  }

/**
 * A record with the fields of `first`, which are completed from it. `more` says more about some fields than their first
 * value can, or names fields that may be missing. Without a fitting field of `needs` the record is worth nothing.
 */
export function recordLike(first: object, more: Readonly<Record<string, Check>> = {}, needs: readonly string[] = []): Check {
  const fields = Object.entries(first).map(([key, initial]) => ({
    key,
    initial,
    check: more[key] ?? like(initial),
    needed: needs.includes(key),
  }))
  const others = new Map(Object.entries(more))
  return (value) => {
    if (!isRecord(value)) return undefined
    const out: Fields = {}
    for (const { key, initial, check, needed } of fields) {
      const checked = check(value[key])
      if (checked === undefined && needed) return undefined
      out[key] = checked === undefined ? anything(initial) : checked
    }
    for (const key of Object.keys(value)) {
      if (key in first || !isId(key)) continue
      const checked = (others.get(key) ?? anything)(value[key])
      if (checked !== undefined) out[key] = checked
    }
    return out
  }
}

/** A record that may keep others of its kind in `was`. */
export const withOthers =
  (check: Check): Check =>
  (value) => {
    const record = check(value)
    return isRecord(record) ? { ...record, was: listOf(check)((value as Fields).was) } : record
  }

type Checks = Readonly<Record<string, Check>>

/** A record with exactly these fields, each of them sound; those of `more` may be missing. */
export const strict =
  (fields: Checks, more: Checks = {}): Check =>
  (value) => {
    if (!isRecord(value)) return undefined
    const out: Fields = {}
    for (const [key, check] of Object.entries({ ...fields, ...more })) {
      if (value[key] === undefined && !(key in fields)) continue
      const checked = check(value[key])
      if (checked === undefined) return undefined
      out[key] = checked
    }
    return out
  }

/** A record of which every entry is sound. */
export const allIn = (check: Check): Check => {
  const read = mapOf(check)
  return (value) => {
    const map = read(value) as object | undefined
    return map && Object.keys(map).length === Object.keys(value as object).length ? map : undefined
  }
}

/** The check that a first value stands for. An empty list or record, and null, may hold anything. */
export function like(first: unknown): Check {
  if (typeof first === 'number') return number
  if (typeof first === 'string') return text
  if (typeof first === 'boolean') return yesNo
  if (Array.isArray(first)) return listOf(anything)
  if (isRecord(first)) return Object.keys(first).length ? recordLike(first) : mapOf(anything)
  return anything
}
