// How a kit is written down: its numbers once, what they do, and what the board tells of them.
import type { Steps, UnitId } from '../types.ts'
import type { KitRow } from './types.ts'

/** A paragraph. Each "#" stands for the next number as a share, each "@" for it as it is. */
export type KitLine = readonly [text: string, ...numbers: (Steps | number)[]]

export interface Kit {
  readonly row: KitRow
  readonly lines: readonly KitLine[]
}
export type Kits = Readonly<Record<UnitId, Kit>>

/** The rules and the texts are made of the same numbers, so that no text can differ from them. */
export const kit = <const V extends object>(
  values: V,
  row: (values: V) => KitRow,
  lines: (values: V) => readonly KitLine[],
): Kit => ({ row: row(values), lines: lines(values) })

/** Small numbers keep decimals. */
const plain = (value: number): number => (value < 10 ? Math.round(value * 100) / 100 : Math.round(value))
/** So do small shares. */
const percent = (share: number): number => (share < 0.2 ? Math.round(share * 1000) / 10 : Math.round(share * 100))

function written(value: Steps | number, as: (one: number) => number, comma: string): string {
  const each = typeof value === 'number' ? [value] : value
  const texts = each.map((one) => String(as(one)).replace('.', comma))
  return new Set(texts).size === 1 ? texts[0] : texts.join('/')
}

/** A paragraph with its numbers, one for each star where they differ. */
export function put([text, ...numbers]: KitLine, comma = ','): string {
  const left = [...numbers]
  return text.replace(/[#@]/g, (sign) => {
    const value = left.shift() ?? 0
    return sign === '#' ? `${written(value, percent, comma)}%` : written(value, plain, comma)
  })
}

/** A list multiplied by the same number. */
export const times = (steps: Steps, k: number): Steps => steps.map((step) => Math.round(step * k * 1000) / 1000)

/** What a blow is worth at each star: of the cheap units, of costs 3 and 4, and of cost 5, whose last star is a leap. */
export const cheap = (m: number): Steps => times([1, 1.25, 1.8, 2.8], m)
export const dear = (m: number): Steps => times([1, 1.25, 1.8], m)
export const grand = (m: number): Steps => times([1, 1.25, 5], m)
/** Of cheap units whose blows stop growing before their last star. */
export const S4: Steps = [2, 2.5, 3, 3]
