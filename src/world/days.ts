// The game's day begins at four in the morning by the player's clock. The clock may be wrong and come back, so what belongs to a
// date waits for it.

export const DAY_RESET_H = 4
const DAY = 86_400_000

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

/** Of the days on which something was had, so many are remembered. */
const DAYS_KEPT = 4

/** Whether something that comes once a day was had today. `days` are the ids of the last ones, the latest first. */
export const hadToday = (days: string | null | undefined, now: number): boolean => !!days?.split(' ').includes(dayKey(now))

/** The same days, with today. */
export const withToday = (days: string | null | undefined, now: number): string =>
  [dayKey(now), ...(days?.split(' ') ?? [])].slice(0, DAYS_KEPT).join(' ')

/** The record of now, for what counts only as long as the number in `key` stays the same. The one before waits behind it. */
export function turned<R extends { was?: R }>(record: R, key: keyof R, fresh: R): R {
  const { was, ...left } = record
  return { ...(was?.[key] === fresh[key] ? was : fresh), was: left as R }
}

/** When the next day begins. */
export function nextReset(ms: number): number {
  const reset = new Date(ms)
  reset.setHours(DAY_RESET_H, 0, 0, 0)
  if (reset.getTime() <= ms) reset.setDate(reset.getDate() + 1)
  return reset.getTime()
}
