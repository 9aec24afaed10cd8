// Keeps a game that a test has played among the saves that old-saves.test.ts loads for ever.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { recordOf } from '../src/shell/saves/slot-records.ts'
import type { Game } from '../src/world/game.ts'
import { OWN_CHECKS } from '../src/world/state.ts'

const FOLDER = new URL('saves/', import.meta.url)

/** The name of the save to keep, if any. */
export const { KEEP_SAVE } = process.env

/** The records that features keep in the state, and that no kept save holds with anything in them. */
function unkept(): string[] {
  const saves = readdirSync(FOLDER).map((name) => readFileSync(new URL(name, FOLDER), 'utf8'))
  return [...OWN_CHECKS.keys()].filter(
    (key) => !saves.some((text) => new RegExp(`"${key}":(?!\\{\\}|\\[\\]|null|"")`).test(text)),
  )
}

/** Does nothing without `KEEP_SAVE`, and never replaces a save. */
export function keepSave(game: Game): void {
  if (!KEEP_SAVE) return
  const slots = { auto: recordOf(game, { play: KEEP_SAVE }) }
  writeFileSync(new URL(`${KEEP_SAVE}.json`, FOLDER), JSON.stringify({ slots }), { flag: 'wx' })
  const missing = unkept()
  if (missing.length)
    process.stderr.write(`\ntest/saves/${KEEP_SAVE}.json is written. No kept save holds yet: ${missing.join(', ')}\n`)
}
