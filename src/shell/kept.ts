// What a screen derives from the state (lists, plans, wrapped texts) is made once and kept until the state may have changed:
//
//   const cones = kept(ui, () => sortCones(game, game.state.inv.cones, screen.sort))   // once, when the screen opens
//   for (const cone of cones()) …                                                     // in `draw` and in `key`
//
// `ui.revision` moves with every key, click, wheel step, drag, paste, opened or closed screen, game event and change of language.
// So the function may read whatever those change, the screen's own selection included. While a key or a click is being handled
// nothing is kept, since the handler may change the state between two readings: read once, outside its loops.
//
// What changes by itself (in `tick`, by the clock, by a message from the network) is named in `inputs`, or calls `ui.changed()`.
import type { UI } from './ui.ts'

/** `inputs` gives a number or a text; the value is also made anew when that differs. */
export function kept<T>(ui: UI, make: () => T, inputs?: () => string | number): () => T {
  let last: { revision: number; inputs: string | number | undefined; value: T } | undefined
  return () => {
    if (ui.handling) return make()
    const now = inputs?.()
    if (last?.revision !== ui.revision || last.inputs !== now) last = { revision: ui.revision, inputs: now, value: make() }
    return last.value
  }
}
