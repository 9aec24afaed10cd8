// The set-up of the training range as a whole: kept in slots and in the log, taken up again, undone and compared.
import type { Game } from '../../world/game.ts'
import { cleanWaves } from './cleaning.ts'
import { labelOf } from './foes.ts'
import { rangeFix, rangeKeys, rangeOf, rangeReady } from './record.ts'
import type { RangeRecord, RangeSetup } from './types.ts'
import { hashOf, inOrder } from './values.ts'

/** What one step back restores. */
type Undo = Pick<RangeRecord, 'waves' | 'wave' | 'extra'> & Partial<RangeSetup>

/** Takes up a set-up that was kept. */
function rangeApply(game: Game, setup: RangeSetup): void {
  const range = rangeOf(game)
  rangeMark(game, true)
  const { waves, team, own, trialLvl, extra, cond, hack } = setup
  Object.assign(range, structuredClone({ waves, team, own, trialLvl, extra, cond, hack }), { wave: 0 })
  rangeFix(game)
}

/** Keeps the line-up and scenery of now for one step back; `whole`, the team, conditions and hacks too. */
export function rangeMark(game: Game, whole = false): void {
  const { waves, wave, extra, cond } = rangeOf(game)
  const kept = whole ? rangeSnapshot(game) : { waves, extra, cond: { bg: cond.bg, music: cond.music } }
  game.rangeUndoText = JSON.stringify({ ...kept, wave })
}

/** Names the set-up: equal ones can be compared. What changes only the looks of a battle isn't in it. */
export function rangeSetupKey(game: Game): string {
  const { waves, extra, trialLvl, cond } = rangeOf(game)
  const { hp, energy, sp, techs, ambush, contact, cycles } = cond
  // Rows have their fields and elements in one order, whatever was set first.
  const filled = cleanWaves(waves).filter(({ length }) => length)
  const all = [filled, extra.set ?? '', rangeKeys(game), trialLvl, hp, energy, sp, techs, ambush, contact, cycles]
  return hashOf(JSON.stringify(all, (key, value) => (key === 'weak' || key === 'resist' ? inOrder(value) : value)))
}

export function rangeSnapshot(game: Game): RangeSetup {
  const { waves, team, own, trialLvl, extra, cond, hack } = rangeOf(game)
  return structuredClone({ waves, team, own, trialLvl, extra, cond, hack })
}

/** One step back, and with the next call forward again. */
export function rangeUndo(game: Game): boolean {
  const range = rangeOf(game)
  if (!game.rangeUndoText) return false
  const { cond, ...kept }: Undo = JSON.parse(game.rangeUndoText)
  rangeMark(game, !!kept.team)
  Object.assign(range, kept)
  Object.assign(range.cond, cond)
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
