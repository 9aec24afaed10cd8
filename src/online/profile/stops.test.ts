/*
 * Checks where one arrow press leads on the narrow heroes tab, including a press to the right of
 * the last slot, which stays there.
 */
import { expect, test } from 'vitest'
import { stopFrom, stopsOf, TAB_CHARS } from './stops.ts'

/**
 * Slot 0 keeps its number, as in 'comp0', because ?? passes over undefined but not zero.
 */
const name = ({ id, i }: { id: string; i?: number }): string => id + (i ?? '')

test.each([
  ['avatar', 'right', 'name'],
  ['show1', 'down', 'comp2'],
  ['comp0', 'left', 'sign'],
  ['comp4', 'right', 'comp4'],
  ['bday', 'down', 'sign'],
] as const)('from %s %s leads to %s', (from, dir, to) => {
  const stops = stopsOf(TAB_CHARS, false)
  const at = stops.findIndex((stop) => name(stop) === from)
  expect(name(stops[stopFrom(stops, at, dir)])).toBe(to)
})
