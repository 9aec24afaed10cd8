// The colours of the train's cars: each has one light and one thing that stands out against it.
import type { Tones } from '../../art/tile-pen.ts'

export interface CarPalette {
  /** The tops of walls. */
  readonly roof: string
  readonly roofHi: string
  readonly trim: string
  readonly trimDk: string
  /** The upper and the lower half of a wall's face. */
  readonly high: Tones
  readonly low: Tones
  /** The plain floor. */
  readonly dark: Tones
  /** Lamps and strips of light in the walls and the floor of the test car. */
  readonly glow: string
  /** Lies over the whole view. */
  readonly tint?: string
}

/** Mahogany and brass under amber lamps, and a garden in the middle. */
const parlor: CarPalette = {
  roof: '#1c1016',
  roofHi: '#2a1a20',
  trim: '#dca84e',
  trimDk: '#7c5024',
  high: ['#7a4230', '#935640', '#552c24'],
  low: ['#66352a', '#7f4736', '#43221e'],
  dark: ['#5a382a', '#613e2f', '#4d2f25'],
  glow: '#ffd08a',
  tint: 'rgba(64, 20, 0, 0.1)',
}

/** The first entry serves for every car that has none. */
export const CARS: Readonly<Record<string, CarPalette | undefined>> & { readonly parlor: CarPalette } = {
  parlor,
  /** Night blue panels with brass rays; small lamps over the beds. */
  cabin: {
    roof: '#12131f',
    roofHi: '#1e2032',
    trim: '#d2ac62',
    trimDk: '#6c5432',
    high: ['#34466e', '#52689a', '#24324f'],
    low: ['#2c3a5e', '#435680', '#1e2942'],
    dark: ['#4b3836', '#584442', '#3b2b2b'],
    glow: '#ffd6a0',
    tint: 'rgba(14, 12, 56, 0.14)',
  },
  /** Plum, and a column of orange light. */
  party: {
    roof: '#140c1c',
    roofHi: '#22162e',
    trim: '#e09a48',
    trimDk: '#6c4228',
    high: ['#4c2c5a', '#653e74', '#341e40'],
    low: ['#3f244c', '#573564', '#2a1836'],
    dark: ['#3d2a44', '#4a3552', '#2f2036'],
    glow: '#ff9a4a',
    tint: 'rgba(50, 8, 56, 0.12)',
  },
  /** Steel, and a cold light that comes from below. */
  lab: {
    roof: '#0b0f16',
    roofHi: '#161d28',
    trim: '#6c8aa4',
    trimDk: '#2c3a4a',
    high: ['#34465a', '#4a6078', '#202d3c'],
    low: ['#2c3c4e', '#40546a', '#1a2531'],
    dark: ['#40505f', '#4c5e6e', '#34424f'],
    glow: '#5ad8ff',
    tint: 'rgba(20, 10, 60, 0.08)',
  },
  /** Cream walls and honey-coloured planks. */
  room: {
    roof: '#241914',
    roofHi: '#33251d',
    trim: '#d9a95a',
    trimDk: '#7e5a30',
    high: ['#b9a184', '#d0ba9c', '#8c7459'],
    low: ['#8a6244', '#a47a58', '#63442e'],
    dark: ['#835839', '#8a5e3e', '#775033'],
    glow: '#ffd890',
    tint: 'rgba(70, 34, 0, 0.08)',
  },
}
