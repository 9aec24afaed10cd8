// A plain copy of a record that stays small.
import { isRecord } from '../../core/outside-data.ts'

const MOST_ENTRIES = 12
const MOST_KEYS = 40

export function flat(value: unknown, depth: number): unknown {
  if (Array.isArray(value)) {
    const short = depth > 0 && value.length <= MOST_ENTRIES
    return short ? value.map((entry) => flat(entry, depth - 1)) : `[${value.length}]`
  }
  if (!isRecord(value)) return value
  const kept = Object.entries(value).slice(0, MOST_KEYS)
  return Object.fromEntries(
    kept.flatMap(([key, inner]) => {
      if (typeof inner === 'function') return []
      return [[key, depth > 0 || !isRecord(inner) ? flat(inner, depth - 1) : '{…}']]
    }),
  )
}
