// The ready-made line-ups in the training range: one takes the place of the player's own.
import type { Game } from '../../world/game.ts'
import { rangeOf } from './record.ts'
import { idOf, levelIn, rangeSets } from './sets.ts'
import { rangeMark } from './setup.ts'
import { BG, MUSIC } from './tables.ts'
import type { RangeSet } from './types.ts'
import { lvlOf } from './values.ts'

/** Puts a set in the place of the line-up. */
export function rangeLoadSet(game: Game, id: string): boolean {
  const set = rangeSets().find((other) => other.id === id)
  if (!set) return false
  const range = rangeOf(game)
  rangeMark(game)
  range.waves = set.waves.map((wave) => wave.map((entry) => ({ id: idOf(entry), lvl: lvlOf(levelIn(entry)) })))
  const lead = range.waves[0][0]
  if (set.hpStart && lead) lead.hpStart = Math.round(100 * set.hpStart)
  range.wave = 0
  range.extra = set.field || set.allyBuff ? { set: id } : {}
  range.cond.bg = BG.some(({ value }) => value === set.bg) ? set.bg : 'auto'
  range.cond.music = MUSIC.some(({ value }) => value === set.music) ? set.music : 'auto'
  return true
}

/** The set whose field effect or ally buff is in force. */
export function rangeExtra(game: Game): RangeSet | null {
  const { extra } = rangeOf(game)
  return (extra.set && rangeSets().find(({ id }) => id === extra.set)) || null
}
