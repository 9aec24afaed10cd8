// Checks of stored data. Saves live for years and come from files that anybody can edit, so nothing in them is believed:
// what has the wrong form is replaced by a first value or left out, and what nobody knows is kept as it is.

type Plain = Record<string, unknown>

/** Gives a copy of what fits, and nothing for what doesn't. */
export type Check = (value: unknown) => unknown

export const isPlain = (value: unknown): value is Plain => typeof value === 'object' && value !== null && !Array.isArray(value)

/** The fields of a stored record. One that would replace its prototype is no field. */
const fieldsOf = (value: Plain): [string, unknown][] => Object.entries(value).filter(([key]) => key !== '__proto__')

export const number: Check = (value) => (Number.isFinite(value) ? value : undefined)
export const whole: Check = (value) => (Number.isInteger(value) ? value : undefined)
export const text: Check = (value) => (typeof value === 'string' ? value : undefined)
export const yesNo: Check = (value) => (typeof value === 'boolean' ? value : undefined)
/** The entry of a set kept as a record. */
export const mark: Check = (value) => (value ? true : undefined)

/** Any plain data. */
export const anything: Check = (value) => {
  if (Array.isArray(value)) return value.map((entry) => anything(entry) ?? null)
  if (isPlain(value)) return Object.fromEntries(fieldsOf(value).map(([key, entry]) => [key, anything(entry)]))
  return value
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
  (value) =>
    Array.isArray(value) ? value.map((entry) => check(entry) ?? instead?.()).filter((entry) => entry !== undefined) : undefined

/** A record with keys of any name; entries that don't fit are left out. */
export const mapOf =
  (check: Check): Check =>
  (value) => {
    if (!isPlain(value)) return undefined
    const out: Plain = {}
    for (const [key, entry] of fieldsOf(value)) {
      const checked = check(entry)
      if (checked !== undefined) out[key] = checked
    }
    return out
  }

/**
 * A record with the fields of `first`, which are completed from it. `more` says more about some fields than their first
 * value can, or names fields that may be missing. Without a fitting field of `needs` the record is worth nothing.
 */
export function recordLike(first: object, more: Readonly<Record<string, Check>> = {}, needs: readonly string[] = []): Check {
  const checks = new Map(Object.entries(more))
  for (const [key, value] of Object.entries(first)) if (!checks.has(key)) checks.set(key, like(value))
  return (value) => {
    if (!isPlain(value)) return undefined
    const out = anything(first) as Plain
    for (const [key, entry] of fieldsOf(value)) {
      const checked = (checks.get(key) ?? anything)(entry)
      if (checked !== undefined) out[key] = checked
      else if (needs.includes(key)) return undefined
    }
    return needs.every((key) => key in value) ? out : undefined
  }
}

/** The check that a first value stands for. An empty list or record, and null, may hold anything. */
export function like(first: unknown): Check {
  if (typeof first === 'number') return number
  if (typeof first === 'string') return text
  if (typeof first === 'boolean') return yesNo
  if (Array.isArray(first)) return listOf(anything)
  if (isPlain(first)) return Object.keys(first).length ? recordLike(first) : mapOf(anything)
  return anything
}
