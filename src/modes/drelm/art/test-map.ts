// A stage map with one of each: free, selected, breaking, locked.
import type { DrelmMapInfo } from './stage-map.ts'

export const STAGES: DrelmMapInfo = {
  sel: 1,
  stages: [
    { n: 1, open: true, clear: true, quick: false, best: 40000, stars: 3, free: true },
    { n: 2, open: true, clear: false, quick: false, best: 20000, stars: 1, free: false },
    { n: 3, open: true, clear: true, quick: false, best: 40000, stars: 3, free: true, breaking: true, breakT: 0.5 },
    { n: 4, open: false, clear: false, quick: false, best: 0, stars: 0, free: false },
  ],
}
