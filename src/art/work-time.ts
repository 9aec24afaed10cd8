// The time that work on pictures takes, for whoever spreads it over frames.

let clock = (): number => performance.now()

/** In milliseconds. */
export const workTime = (): number => clock()

/** For tools whose page stands still between frames: their work goes by another clock than the page. */
export function setWorkClock(now: () => number): void {
  clock = now
}
