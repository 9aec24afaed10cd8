// Keeps a game that a test has played among the saves that old-saves.test.ts loads for ever.
import { writeFileSync } from 'node:fs'
import { recordOf } from '../src/shell/saves/store.ts'
import type { Game } from '../src/world/game.ts'

/** The name of the save to keep, if any. */
export const { KEEP_SAVE } = process.env

/** Does nothing without `KEEP_SAVE`, and never replaces a save. */
export function keepSave(game: Game): void {
  if (!KEEP_SAVE) return
  const slots = { auto: recordOf(game, KEEP_SAVE) }
  writeFileSync(new URL(`saves/${KEEP_SAVE}.json`, import.meta.url), JSON.stringify({ slots }), { flag: 'wx' })
}
