// What events do to the stage as a whole: a line in the message box, large words, a jolt.
import { inLang } from '../../core/language.ts'
import type { BattleUnit } from '../unit.ts'
import type { BattleScreenState } from './state.ts'

/** Letters a second. Whoever watches a fight reads no faster. */
const READS = 20

/** Shows a line at once. What was said before anybody acted comes back after it. */
export function interrupt(bt: BattleScreenState, text: string, seconds: number, warn = false): void {
  const { msg, msgT, msgWarn, msgOpens } = bt
  if (msgT > 0 && msgOpens) bt.said.unshift({ msg, msgT, msgWarn, msgOpens })
  Object.assign(bt, { msg: text, msgT: seconds, msgWarn: warn, msgOpens: false, msgWaited: false })
}

/** Tells what happens in the fight. The line stands for `least` seconds, and longer where it can't be read in them. */
export function say(bt: BattleScreenState, text: string, least = 1.6, warn = false): void {
  const seconds = Math.max(least, inLang(text).length / READS)
  const opens = !bt.banner
  // Much is told all at once, most of it before anybody acts: each line waits for the one before.
  if (bt.msgT > 0 && (opens || bt.telling)) bt.said.push({ msg: text, msgT: seconds, msgWarn: warn, msgOpens: opens })
  else {
    interrupt(bt, text, seconds, warn)
    bt.msgOpens = opens
    // The fight has gone on: what it warned of may be over.
    bt.said = bt.said.filter((line) => line.msgOpens || !line.msgWarn)
  }
  bt.telling = !opens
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
