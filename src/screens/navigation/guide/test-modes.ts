// Made-up modes, for the scenes and tests of the guide's pages about them. No English: no player reads this.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { HGT, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'

export function addTestModes(ui: UI): void {
  const tiers = Array.from({ length: 15 }, (_, i) => ({ need: 3 * i + 3, ready: i < 6, got: i < 4 }))
  const { state } = ui.game!
  for (const flag of ['quov_open', 'quov_clear_1', 'first_trikeshal']) state.flags[flag] = true
  delete state.flags.quov_clear_2
  state.quovPaths = ['glaiqua', 'vagren', 'glaiklor']
  state.quovClaims = [{ world: 1, sets: [{ set: 'station', rl: 3 }] }]
  Object.assign(ui.game!, {
    vuskOpen: () => true,
    vuskFirstSeries: () => ({ id: 'first', name: 'Memory of Winter', stages: tiers.map((_, i) => ({ n: i + 1 })) }),
    vuskTotal: () => 19,
    vuskRec: (n: number) => ({ clear: n <= 7 }),
    vuskTiers: () => tiers,
  })
  const backdrop = (id: string) => (c: Context) => c.drawImage(Gfx.bgCanvas(id, W, HGT), 0, 0)
  Object.assign(ui, { vuskBackdrop: backdrop('memory') })
}
