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
  /** Lies over the whole view. */
  readonly tint?: string
}

const control: Zone = {
  floor: ['#5b6a82', '#66768f', '#4d5b72'],
  glass: ['#2f5f86', '#5c9cc8', '#234a6c'],
  accent: ['#3a4a68', '#4a5c7e', '#2e3c56'],
  metal: ['#7a879c', '#a6b4c8', '#4c586c'],
  mat: ['#39486a', '#465780', '#2e3b58'],
  high: ['#c4cedd', '#dde5ef', '#8f9db3'],
  low: ['#a9b6c9', '#c6d1e0', '#75839a'],
  trim: '#e9c477',
  trimDk: '#8e7442',
  strip: '#7fe4ff',
  seam: '#525f77',
  void: '#060a1c',
  roof: '#1a2236',
  roofHi: '#26304a',
}

/** The first entry serves for every zone that has none. */
export const ZONES: Readonly<Record<string, Zone | undefined>> & { readonly control: Zone } = {
  control,
  /** The star hall and the vault: night blue and brass, lit from the vault. */
  base: {
    floor: ['#3c4768', '#475377', '#333d5a'],
    glass: ['#24406e', '#4a7ab4', '#1b3056'],
    accent: ['#57486a', '#6a587e', '#473a58'],
    metal: ['#66728c', '#94a2ba', '#3f495e'],
    mat: ['#3f4a5e', '#4d5a70', '#343e50'],
    high: ['#8793b2', '#a5b1cd', '#5f6b8a'],
    low: ['#737fa0', '#919dbc', '#515c7a'],
    trim: '#d9ab5e',
    trimDk: '#7c6036',
    strip: '#8ad4ff',
    seam: '#353f5c',
    void: '#060a1c',
    roof: '#141a30',
    roofHi: '#1e2642',
    tint: 'rgba(24, 22, 70, 0.12)',
  },
  /** Crates under amber lamps. */
  storage: {
    floor: ['#5a544e', '#676059', '#4b4641'],
    glass: ['#4c5a5e', '#7c9094', '#3a464a'],
    accent: ['#70583a', '#866a46', '#5a462e'],
    metal: ['#6b665f', '#8d877d', '#433f3a'],
    mat: ['#4e5a54', '#5c6a63', '#414b46'],
    high: ['#8b8072', '#a59988', '#645b50'],
    low: ['#776d60', '#928675', '#544c42'],
    trim: '#e2a03c',
    trimDk: '#7e5a26',
    strip: '#ffc46a',
    seam: '#4a4540',
    void: '#08080e',
    roof: '#211d1b',
    roofHi: '#2f2a27',
    tint: 'rgba(60, 34, 10, 0.14)',
  },
  /** The platform: steel and yellow. */
  supply: {
    floor: ['#5c6a70', '#68777d', '#4e5b61'],
    glass: ['#3c6672', '#6ca4b0', '#2d4f5a'],
    accent: ['#8c7d5a', '#a29270', '#746746'],
    metal: ['#68767c', '#92a2a8', '#414c52'],
    mat: ['#3e5460', '#4b6472', '#33464f'],
    high: ['#aab8ba', '#c6d2d3', '#7a898c'],
    low: ['#93a2a5', '#b0bec0', '#66757a'],
    trim: '#f0c24a',
    trimDk: '#86702c',
    strip: '#a6f0e4',
    seam: '#536167',
    void: '#060a1c',
    roof: '#182127',
    roofHi: '#243038',
  },
  /** Violet, gold, and many glass eyes. */
  office: {
    floor: ['#54426a', '#604d78', '#47375a'],
    glass: ['#4c3c7e', '#8068c0', '#3a2e64'],
    accent: ['#6e4a3c', '#845c4a', '#5a3c30'],
    metal: ['#7c6a94', '#a894c0', '#4c3f5e'],
    mat: ['#6e2a50', '#863c64', '#5a2040'],
    high: ['#8e76a8', '#a992c4', '#66527e'],
    low: ['#7a6494', '#9680b0', '#57456c'],
    trim: '#e6bc62',
    trimDk: '#86682e',
    strip: '#f2b4ff',
    seam: '#493a5e',
    void: '#0c0818',
    roof: '#1c1428',
    roofHi: '#2a1f3a',
    tint: 'rgba(60, 16, 70, 0.1)',
  },
}
