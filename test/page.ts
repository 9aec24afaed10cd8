// Runs before the tests that have a page.
import { setWorkClock } from '../src/art/work-time.ts'

// Pictures take no time: how many are painted in a frame depends on no machine.
setWorkClock(() => 0)
