// What is held goes on: an arrow of the pad, or a button that counts.

const DELAY = 320
const EVERY = 90

/** Does something again and again after a moment. Returns what ends it. */
export function repeat(action: () => void): () => void {
  let period: ReturnType<typeof setInterval>
  const delay = setTimeout(() => {
    period = setInterval(action, EVERY)
  }, DELAY)
  return () => {
    clearTimeout(delay)
    clearInterval(period)
  }
}
