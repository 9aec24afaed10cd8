// Pictures that nobody has seen yet. A frame that meets many of them at once, as a full bag does, paints some and leaves the
// others to the next frames.

/** Milliseconds of a frame that may go into them. */
const SHARE = 5
let spent = 0

/** Runs `paint`, unless this frame has painted enough: ask again in the next one. */
export function paintSoon<T>(paint: () => T): T | undefined {
  if (spent >= SHARE) return undefined
  // The frame's other work is over when its microtasks run.
  if (spent === 0) queueMicrotask(() => (spent = 0))
  const start = performance.now()
  const painted = paint()
  spent += Math.max(0.1, performance.now() - start)
  return painted
}
