// The game's day begins at four in the morning, local time.

export const DAY_RESET_H = 4

/** The id of the day that a moment belongs to: year, month and day without leading zeros. */
export function dayKey(ms: number): string {
  const day = new Date(ms - DAY_RESET_H * 3_600_000)
  return `${day.getFullYear()}-${day.getMonth() + 1}-${day.getDate()}`
}

/** When the next day begins. */
export function nextReset(ms: number): number {
  const reset = new Date(ms)
  reset.setHours(DAY_RESET_H, 0, 0, 0)
  if (reset.getTime() <= ms) reset.setDate(reset.getDate() + 1)
  return reset.getTime()
}
