// How the arena's screens write times and days.
export { dateText as dateOf } from '../../../../core/format.ts'

/** Seconds as whole minutes and two digits: 1:23. */
export function mmss(seconds: number): string {
  const whole = Math.floor(seconds)
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
}
