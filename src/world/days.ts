// The game's day begins at four in the morning by the player's clock. The clock may be wrong and come back, so what belongs to a
// date waits for it.

export const DAY_RESET_H = 4
const DAY = 86_400_000
/** So many other dates are remembered. */
export const KEPT = 3

/** The number of the day that a moment belongs to, from 1 January 1970; the same date has the same number everywhere. */
export function dayNum(ms: number): number {
  const at = new Date(ms)
  return Date.UTC(at.getFullYear(), at.getMonth(), at.getDate()) / DAY - Number(at.getHours() < DAY_RESET_H)
}

/** The id of that day: year, month and day without leading zeros. */
export function dayKey(ms: number): string {
  const day = new Date(dayNum(ms) * DAY)
  return `${day.getUTCFullYear()}-${day.getUTCMonth() + 1}-${day.getUTCDate()}`
}

/** Whether something that comes once a day was last had today. Older saves name earlier days behind the last one. */
export const hadToday = (day: string | null | undefined, now: number): boolean => day?.split(' ')[0] === dayKey(now)

/** The record of now, for what counts only as long as the number in `key` stays the same. The last ones wait in `was`. */
export function turned<R extends { was?: R[] }>(record: R, key: keyof R, fresh: R): R {
  if (record[key] === fresh[key]) return record
  const { was = [], ...left } = record
  const known = was.find((other) => other[key] === fresh[key])
  return { ...(known ?? fresh), was: [left as R, ...was.filter((other) => other !== known)].slice(0, KEPT) }
}

/** When the next day begins. @public */
export function nextReset(ms: number): number {
  const reset = new Date(ms)
  reset.setHours(DAY_RESET_H, 0, 0, 0)
  if (reset.getTime() <= ms) reset.setDate(reset.getDate() + 1)
  return reset.getTime()
}
