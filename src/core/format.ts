// Numbers as the player reads them.
import { isEn } from './language.ts'

/** A whole number with grouped thousands: 1 234 567, or 1,234,567 in English. */
export function fmt(n: number): string {
  const text = String(Math.round(n) + 0)
  return text.replace(/\B(?=(\d{3})+$)/g, isEn() ? ',' : ' ')
}
