// What the choices of a run have in common: the title, the cursor, and the way out with an answer.
import { C } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { PendingOf } from '../../../world/script.ts'

/** The ids on offer. */
export const offerOf = ({ opts }: PendingOf<'ui'>): readonly string[] =>
  Array.isArray(opts) ? opts.filter((id) => typeof id === 'string') : []

/** The title in the middle of the stage, and what the offer is for. */
export function drawOffer(ui: UI, title: string, why = ''): void {
  const w = Math.round(ui.measure(title, 14, true, true) + 26)
  ui.plate(Math.round(320 - w / 2), 20, title, { plateSize: 14 })
  if (why) ui.text(why, 320, 46, { align: 'center', col: C.sub })
}

/** Left and up go back, right and down on, round and round. */
export function step(ui: UI, screen: { sel: number }, key: Key, count: number): void {
  if (!count) return
  screen.sel = (screen.sel + (key === 'left' || key === 'up' ? count - 1 : 1)) % count
  ui.sfx('select')
}

export function answerRun(ui: UI, screen: Screen, answer: number | readonly number[]): void {
  ui.drop(screen)
  ui.sfx('star4')
  ui.finishPending(answer)
}
