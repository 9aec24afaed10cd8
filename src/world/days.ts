// The game's day begins at four in the morning by the player's clock.

export const DAY_RESET_H = 4
const DAY = 86_400_000
/** Two clocks on the earth never show dates that are further apart. */
const ZONES = 2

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

/** Whether a stored day lies so far ahead that no journey explains it: the clock was wrong then. */
export const fromWrongClock = (day: number, today: number): boolean => day > today + ZONES

/** When the next day begins. */
export function nextReset(ms: number): number {
  const reset = new Date(ms)
  reset.setHours(DAY_RESET_H, 0, 0, 0)
  if (reset.getTime() <= ms) reset.setDate(reset.getDate() + 1)
  return reset.getTime()
}
