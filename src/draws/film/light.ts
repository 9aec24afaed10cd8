// The light in which each rarity comes.
import * as R3 from '../../art/raster/r3.ts'
import { lerp } from '../../core/math.ts'

export const LIGHT: Readonly<Record<number, string>> = { 3: '#5aa8ff', 4: '#c47cff', 5: '#ffcc50' }

export const lightOf = (rarity: number): R3.Rgb => R3.rgb(LIGHT[rarity])

export const blend = (a: R3.Rgb, b: R3.Rgb, k: number): R3.Rgb => [lerp(a[0], b[0], k), lerp(a[1], b[1], k), lerp(a[2], b[2], k)]

/** Mixed toward white. */
export const paled = (col: R3.Rgb, k: number): R3.Rgb => blend(col, [255, 255, 255], k)

export const scaled = ([r, g, b]: R3.Rgb, k: number): R3.Rgb => [Math.min(255, r * k), Math.min(255, g * k), Math.min(255, b * k)]
