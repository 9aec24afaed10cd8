// What `npm run bench` times besides the game's start and its frames.
//
// It stands in files `NAME.bench.ts`, run in Node, and `NAME.browser.bench.ts`, run on the page, beside what they time:
//
//   import type { Benches } from '../bench.ts'
//
//   export default {
//     'portrait, first painting': () => Object.keys(CHARS).map((id) => () => portrait(id)),
//   } satisfies Benches
//
// Each bench returns its pieces of work. Every piece is done once, so what caches keep is timed as it is first made; the
// figure is the mean of all.

export type Benches = Record<string, () => readonly (() => unknown)[]>
