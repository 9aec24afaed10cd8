// The time that work on pictures takes, for whoever spreads it over frames.
import type { Steps } from './pixel-art.ts'

/** So many steps a frame at most, for a clock that is too coarse to tell. */
const MOST = 40
/** A long step begins only where a frame has spent no more than so much: otherwise it gets the next one. */
const ALMOST_NOTHING = 1.5

let clock = (): number => performance.now()

/** In milliseconds. */
export const workTime = (): number => clock()

/** Does steps until they have taken about `share` milliseconds; true when all are done. */
export function workOn(steps: Steps<unknown>, share: number): boolean {
  const start = clock()
  for (let count = 0; count < MOST; count++) {
    const { done, value } = steps.next()
    if (done) return true
    if (clock() - start > (value === 'long' ? ALMOST_NOTHING : share)) return false
  }
  return false
}

/** For tools whose page stands still between frames: their work goes by another clock than the page. */
export function setWorkClock(now: () => number): void {
  clock = now
}
