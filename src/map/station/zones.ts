// The colours of the station's zones: each has one light and one thing that stands out against it.
import type { Tones } from '../../art/tile-pen.ts'

export interface Zone {
  readonly floor: Tones
  /** Glass plates in the floor. */
  readonly glass: Tones
  readonly accent: Tones
  /** Gratings, stairs, door jambs, posts. */
  readonly metal: Tones
  readonly mat: Tones
  /** The upper and the lower half of a wall's face. */
  readonly high: Tones
  readonly low: Tones
  readonly trim: string
  readonly trimDk: string
  /** Strips of light. */
  readonly strip: string
  /** Joints between plates. */
  readonly seam: string
  /** Behind glass, and the depth of shafts. */
  readonly void: string
  readonly roof: string
  readonly roofHi: string
  /** The colour of white ground far from every lamp. */
  readonly gloom: string
  /** A shade over the whole view, thin where a light shines. */
  readonly dusk?: string | null
}

const control: Zone = {
  floor: ['#97a3b6', '#a7b2c4', '#8793a8'],
  glass: ['#2f5f86', '#5c9cc8', '#234a6c'],
  accent: ['#3a4a68', '#4a5c7e', '#2e3c56'],
  metal: ['#7a879c', '#a6b4c8', '#4c586c'],
  mat: ['#39486a', '#465780', '#2e3b58'],
  high: ['#c4cedd', '#dde5ef', '#8f9db3'],
  low: ['#a9b6c9', '#c6d1e0', '#75839a'],
  trim: '#e9c477',
  trimDk: '#8e7442',
  strip: '#7fe4ff',
  seam: '#8c98ac',
  void: '#060a1c',
  roof: '#2a3450',
  roofHi: '#3b4868',
  gloom: '#d0d6ea',
  dusk: 'rgba(16, 22, 66, 0.24)',
}

/** The first entry serves for every zone that has none. */
export const ZONES: Readonly<Record<string, Zone | undefined>> & { readonly control: Zone } = {
  control,
  /** The star hall and the vault: night blue and brass, lit from the vault. */
  base: {
    floor: ['#9ba7c6', '#abb7d3', '#8b97b8'],
    glass: ['#2c5288', '#6294d0', '#234572'],
    accent: ['#8b7699', '#9b87a8', '#7f6a8d'],
    metal: ['#a6b0c8', '#c0c9dc', '#8d99b6'],
    mat: ['#b5a593', '#c4b5a4', '#a69684'],
    high: ['#525e82', '#6b78a0', '#394363'],
    low: ['#465173', '#5f6c92', '#303956'],
    trim: '#d9ab5e',
    trimDk: '#7c6036',
    strip: '#8ad4ff',
    seam: '#8f9bbb',
    void: '#060a1c',
    roof: '#2e2a4c',
    roofHi: '#413c66',
    gloom: '#cccee8',
    dusk: 'rgba(18, 16, 64, 0.28)',
  },
  /** Crates under amber lamps. */
  storage: {
    floor: ['#a9a59d', '#b7b3ab', '#99958c'],
    glass: ['#4c5a5e', '#7c9094', '#3a464a'],
    accent: ['#94754c', '#a6875c', '#84673f'],
    metal: ['#98948c', '#b0aca4', '#86827b'],
    mat: ['#aaa294', '#b9b1a3', '#9b9385'],
    high: ['#62564a', '#7a6c5e', '#443b32'],
    low: ['#554a3f', '#6c5f51', '#3a322a'],
    trim: '#e2a03c',
    trimDk: '#7e5a26',
    strip: '#ffc46a',
    seam: '#9d998f',
    void: '#08080e',
    roof: '#3a322e',
    roofHi: '#4d433c',
    gloom: '#dad6d0',
    dusk: 'rgba(34, 24, 30, 0.22)',
  },
  /** The platform: steel and yellow. */
  supply: {
    floor: ['#a2afb4', '#b1bdc2', '#93a1a7'],
    glass: ['#3c6672', '#6ca4b0', '#2d4f5a'],
    accent: ['#8c7d5a', '#a29270', '#746746'],
    metal: ['#82929a', '#a0b0b7', '#6f7f87'],
    mat: ['#3e5460', '#4b6472', '#33464f'],
    high: ['#aab8ba', '#c6d2d3', '#7a898c'],
    low: ['#93a2a5', '#b0bec0', '#66757a'],
    trim: '#f0c24a',
    trimDk: '#86702c',
    strip: '#a6f0e4',
    seam: '#98a5ab',
    void: '#060a1c',
    roof: '#2b3940',
    roofHi: '#3c4c55',
    gloom: '#cad4de',
    dusk: 'rgba(14, 28, 60, 0.24)',
  },
  /** Violet, gold, and many glass eyes. */
  office: {
    floor: ['#8a789f', '#9987ae', '#7b6990'],
    glass: ['#4c3c7e', '#8068c0', '#3a2e64'],
    accent: ['#6e4a3c', '#845c4a', '#5a3c30'],
    metal: ['#7c6a94', '#a894c0', '#4c3f5e'],
    mat: ['#6e2a50', '#863c64', '#5a2040'],
    high: ['#8e76a8', '#a992c4', '#66527e'],
    low: ['#7a6494', '#9680b0', '#57456c'],
    trim: '#e6bc62',
    trimDk: '#86682e',
    strip: '#f2b4ff',
    seam: '#7f6d94',
    void: '#0c0818',
    roof: '#35264c',
    roofHi: '#483663',
    gloom: '#d6cae4',
    dusk: 'rgba(40, 10, 60, 0.26)',
  },
}
