// The trace of this page. A second copy of the game on it changes nothing.
import { Trace } from './trace.ts'

export const trace = new Trace()
if (!globalThis.BugTrace) {
  trace.start()
  globalThis.BugTrace = trace
}
