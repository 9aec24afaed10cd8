// The numbers that the memory challenge is tuned by.
import { CYCLES } from '../cycles.ts'
import type { VuskKind } from './types.ts'

export const TUN = {
  /** Nominal levels of the first and last stage of the first series, and the foes' levels that they stand for. */
  lvlFrom: [32, 65],
  lvlTo: [18, 49],
  /** The foes' hit points in the stages of the first series. */
  hp: [1, 1.15, 1.3, 1.3, 1.4, 3.6, 4.4, 2.2, 2.8, 3.8, 3.6, 3.8, 3.4, 2.4, 2.2],
  /** Added to the foes' attack with every stage. */
  atkRamp: 0.02,
  ...CYCLES,
  /** Stars a tier. */
  insignia: 3,
  shopDays: 42,
  /** Echo bonuses a week, and what one is worth. */
  echoWeek: 3,
  echoLucent: 10,
} as const

/** Cycles for a stage, and how many have to be left for the first two stars. */
export const KINDS: Readonly<Record<VuskKind, { readonly budget: number; readonly goals: readonly [number, number] }>> = {
  one: { budget: 20, goals: [10, 14] },
  pair: { budget: 20, goals: [8, 12] },
  nodes: { budget: 30, goals: [12, 18] },
}

/** The foes' level of a nominal level in the first series. */
export function lvlOf(nominal: number): number {
  const [[from, last], [to, top]] = [TUN.lvlFrom, TUN.lvlTo]
  return Math.round(to + ((nominal - from) * (top - to)) / (last - from))
}
