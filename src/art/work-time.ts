// The time that work on pictures takes, for whoever spreads it over frames.
import type { Steps } from './pixel-art.ts'

/** So many steps a frame at most, for a clock that is too coarse to tell. */
const MOST = 40
/** A long step begins only where a frame has spent no more than this part of its share: otherwise it gets the next one. */
const ALMOST_NOTHING = 0.2

let clock = (): number => performance.now()

/** In milliseconds. */
export const workTime = (): number => clock()

/** Whether work that began at `start` has had its share of the frame, before the step that its steps have announced. */
export const enough = (start: number, share: number, step: 'long' | undefined): boolean =>
  clock() - start > (step ? ALMOST_NOTHING * share : share)

/** Does steps until they have taken about `share` milliseconds; true when all are done. */
export function workOn(steps: Steps<unknown>, share: number): boolean {
  const start = clock()
  for (let count = 0; count < MOST; count++) {
    const step = steps.next()
    if (step.done) return true
    if (enough(start, share, step.value)) return false
  }
  return false
}

/** For tools whose page stands still between frames: their work goes by another clock than the page. */
export function setWorkClock(now: () => number): void {
  clock = now
}
