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
  /** The colour of white ground far from every lamp. */
  readonly gloom: string
  /** A shade over the whole view, thin where a light shines. */
  readonly dusk?: string | null
}

/** Mahogany and brass under amber lamps, and a garden in the middle. */
const parlor: CarPalette = {
  roof: '#1c1016',
  roofHi: '#2a1a20',
  trim: '#dca84e',
  trimDk: '#7c5024',
  high: ['#7a4230', '#935640', '#552c24'],
  low: ['#66352a', '#7f4736', '#43221e'],
  dark: ['#94694a', '#9c7151', '#845c40'],
  glow: '#ffd08a',
  gloom: '#eee2dc',
  dusk: 'rgba(48, 14, 20, 0.26)',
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
    dark: ['#8d7060', '#997c6b', '#7a6052'],
    glow: '#ffd6a0',
    gloom: '#dedeee',
    dusk: 'rgba(12, 10, 52, 0.28)',
  },
  /** Plum, and a column of orange light. */
  party: {
    roof: '#140c1c',
    roofHi: '#22162e',
    trim: '#e09a48',
    trimDk: '#6c4228',
    high: ['#4c2c5a', '#653e74', '#341e40'],
    low: ['#3f244c', '#573564', '#2a1836'],
    dark: ['#7d5a70', '#8b677e', '#6a4b5f'],
    glow: '#ff9a4a',
    gloom: '#e0d4e8',
    dusk: 'rgba(40, 6, 50, 0.28)',
  },
  /** Steel, and a cold light that comes from below. */
  lab: {
    roof: '#0b0f16',
    roofHi: '#161d28',
    trim: '#6c8aa4',
    trimDk: '#2c3a4a',
    high: ['#34465a', '#4a6078', '#202d3c'],
    low: ['#2c3c4e', '#40546a', '#1a2531'],
    dark: ['#7d8d9b', '#8b9ba8', '#6c7c8a'],
    glow: '#5ad8ff',
    gloom: '#dae4ec',
    dusk: 'rgba(14, 10, 56, 0.24)',
  },
  /** Cream walls and honey-coloured planks. */
  room: {
    roof: '#241914',
    roofHi: '#33251d',
    trim: '#d9a95a',
    trimDk: '#7e5a30',
    high: ['#b9a184', '#d0ba9c', '#8c7459'],
    low: ['#8a6244', '#a47a58', '#63442e'],
    dark: ['#a67a52', '#ae845b', '#9a6f49'],
    glow: '#ffd890',
    gloom: '#eee6de',
    dusk: 'rgba(56, 24, 24, 0.2)',
  },
}
