// How reward pages write a time and list a gift.
import type { GiveRecord } from '../../../core/content/rewards.ts'
import { t } from '../../../core/language.ts'

const twoDigits = (...parts: number[]): string[] => parts.map((n) => String(n).padStart(2, '0'))

/** A time left: 04:59:07. */
export function clockText(ms: number): string {
  const s = Math.max(0, Math.floor(ms / 1000))
  return twoDigits(Math.floor(s / 3600), Math.floor(s / 60) % 60, s % 60).join(':')
}

/** The same on a small card: whole hours, and minutes with seconds in the last one. */
export function waitText(ms: number): string {
  const s = Math.max(0, Math.ceil(ms / 1000))
  if (s >= 3600) return t(`Через ${Math.ceil(s / 3600)} ч`, `In ${Math.ceil(s / 3600)} h`)
  return t('Через ', 'In ') + twoDigits(Math.floor(s / 60), s % 60).join(':')
}

/** The ink of stamps and postmarks. */
export const STAMP_RED = '#d0343e'

/** The items of a gift with their counts, and its jade last. */
export function rewardList({ items, jade }: GiveRecord): [id: string, count: number][] {
  const list = Object.entries(items ?? {})
  return jade ? [...list, ['jade', jade]] : list
}
