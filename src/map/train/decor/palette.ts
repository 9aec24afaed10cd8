// The colours that the train's furniture shares.
import type { Tones } from '../../../art/tile-pen.ts'
export const gold = '#d8a64c'
export const goldHi = '#f8dc92'
export const goldDk = '#8c6028'
export const wood = '#835034'
export const woodHi = '#b07a50'
export const woodDk = '#50301f'
export const navy = '#2d3d6c'
export const navyHi = '#5066a6'
export const navyDk = '#1a2446'
export const coral = '#c4524a'
export const coralHi = '#ea8672'
export const coralDk = '#883038'
export const purple = '#6c4098'
export const purpleHi = '#9e6ccc'
export const purpleDk = '#432660'
export const leaf = '#4a8a4a'
export const leafHi = '#8cc464'
export const leafDk = '#26543a'
export const chrome = '#a8b2c4'
export const chromeHi = '#f0f6fc'
export const chromeDk = '#5c6780'
export const pink = '#f090b6'
export const pinkDk = '#b64e80'

/** Marble, china, bed linen. */
export const cream = '#e8decb'
export const creamHi = '#fff8e8'
export const creamDk = '#b8a990'

export const WOOD: Tones = [wood, woodHi, woodDk]
export const CORAL: Tones = [coral, coralHi, coralDk]
export const PURPLE: Tones = [purple, purpleHi, purpleDk]
