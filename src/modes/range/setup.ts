// The set-up of the training range as a whole: kept in slots and in the log, taken up again, undone and compared.
import type { Game } from '../../world/game.ts'
import { cleanWaves } from './cleaning.ts'
import { labelOf } from './foes.ts'
import { rangeFix, rangeKeys, rangeOf, rangeReady } from './record.ts'
import type { RangeRecord, RangeSetup } from './types.ts'
import { hashOf } from './values.ts'

/** What one step back restores. */
type Undo = Pick<RangeRecord, 'waves' | 'wave' | 'extra'> & Pick<RangeRecord['cond'], 'bg' | 'music'>

/** Takes up a set-up that was kept. */
function rangeApply(game: Game, setup: RangeSetup): void {
  const range = rangeOf(game)
  rangeMark(game)
  const { waves, team, own, trialLvl, extra, cond, hack } = setup
  Object.assign(range, structuredClone({ waves, team, own, trialLvl, extra, cond, hack }), { wave: 0 })
  rangeFix(game)
}

/** Keeps the line-up of now for one step back. */
export function rangeMark(game: Game): void {
  const { waves, wave, extra, cond } = rangeOf(game)
  game.rangeUndoText = JSON.stringify({ waves, wave, extra, bg: cond.bg, music: cond.music } satisfies Undo)
}

/** Names the set-up: equal ones can be compared. What changes only the looks of a battle isn't in it. */
export function rangeSetupKey(game: Game): string {
  const { waves, extra, trialLvl, cond } = rangeOf(game)
  const { hp, energy, sp, techs, ambush, contact, cycles } = cond
  // Rows have their fields in one order, whatever was set first.
  const filled = cleanWaves(waves).filter(({ length }) => length)
  const all = [filled, extra.set ?? '', rangeKeys(game), trialLvl, hp, energy, sp, techs, ambush, contact, cycles]
  return hashOf(JSON.stringify(all))
}

export function rangeSnapshot(game: Game): RangeSetup {
  const { waves, team, own, trialLvl, extra, cond, hack } = rangeOf(game)
  return structuredClone({ waves, team, own, trialLvl, extra, cond, hack })
}

/** One step back, and with the next call forward again. */
export function rangeUndo(game: Game): boolean {
  const range = rangeOf(game)
  if (!game.rangeUndoText) return false
  const { bg, music, ...lineUp }: Undo = JSON.parse(game.rangeUndoText)
  rangeMark(game)
  Object.assign(range, lineUp)
  Object.assign(range.cond, { bg, music })
  return true
}

export function rangeLogLoad(game: Game, i: number): boolean {
  const setup = rangeOf(game).log[i]?.setup
  if (!setup) return false
  rangeApply(game, setup)
  return true
}

/** Keeps the set-up in a slot. False without a foe. */
export function rangeMarkSave(game: Game, i: number): boolean {
  const { marks, waves } = rangeOf(game)
  if (!(i in marks) || !rangeReady(game)) return false
  marks[i] = { label: labelOf(waves), setup: rangeSnapshot(game) }
  return true
}

export function rangeMarkLoad(game: Game, i: number): boolean {
  const mark = rangeOf(game).marks[i]
  if (!mark) return false
  rangeApply(game, mark.setup)
  return true
}

export function rangeMarkDrop(game: Game, i: number): boolean {
  const { marks } = rangeOf(game)
  if (!marks[i]) return false
  marks[i] = null
  return true
}

declare module '../../world/game.ts' {
  interface Game {
    rangeUndoText?: string
  }
}
