// Players of the memory challenge, for the scenes and tests of its screens. No English: no player reads this.
import type { UI } from '../../../shell/ui.ts'
import { vusk } from '../teams.ts'
import type { Stars } from '../types.ts'

/** The mode is open, and so many stages of the first series are cleared. */
export function openHall(ui: UI, cleared = 0): void {
  const game = ui.game!
  Object.assign(game.state.flags, { vusk_met: true, lf_thequenes_done: true })
  const record = vusk(game)
  record.st = {}
  record.got = []
  for (let n = 1; n <= cleared; n++) {
    const stars: Stars = [true, n % 3 > 0, n % 4 > 0]
    record.st[n] = { clear: true, stars, best: 6 + ((5 * n) % 11) }
  }
}
