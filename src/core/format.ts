// Numbers as the player reads them.
import { isEn } from './language.ts'

/** A whole number with grouped thousands: 1 234 567, or 1,234,567 in English. */
export function fmt(n: number): string {
  const text = String(Math.round(n) + 0)
  return text.replace(/\B(?=(\d{3})+$)/g, isEn() ? ',' : ' ')
}

/** The local day of a moment: 31.12.2026, or 12/31/2026 in English. */
export function dateText(ms: number): string {
  const date = new Date(ms)
  const [day, month] = [date.getDate(), date.getMonth() + 1].map((n) => String(n).padStart(2, '0'))
  return isEn() ? `${month}/${day}/${date.getFullYear()}` : `${day}.${month}.${date.getFullYear()}`
}

/** A duration in milliseconds as a clock shows it: 4:05, or 1:04:05 from an hour on. */
export function clock(ms: number): string {
  const seconds = Math.max(0, Math.ceil(ms / 1000))
  const two = (n: number): string => String(n).padStart(2, '0')
  const [hours, minutes, rest] = [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
  return hours ? `${hours}:${two(minutes)}:${two(rest)}` : `${minutes}:${two(rest)}`
}
