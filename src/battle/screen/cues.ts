// What events do to the stage as a whole: a line in the message box, large words, a jolt.
import type { BattleUnit } from '../unit.ts'
import type { BattleScreenState } from './state.ts'

export function say(bt: BattleScreenState, text: string, seconds = 1.6, warn = false): void {
  const line = { msg: text, msgT: seconds, msgWarn: warn }
  // Much is told before anybody acts, all at once: each line waits for the one before.
  if (bt.msgT > 0 && !bt.banner) bt.said.push(line)
  else Object.assign(bt, line)
}

export function shout(
  bt: BattleScreenState,
  text: string,
  sub: string,
  col: string,
  t: number,
  members?: readonly BattleUnit[],
): void {
  bt.big = { text, sub, col, t, members }
}

export function shakeAtLeast(bt: BattleScreenState, pixels: number): void {
  bt.shake = Math.max(bt.shake, pixels)
}
