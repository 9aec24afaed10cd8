// Made-up modes, for the scenes and tests of the guide's pages about them. No English: no player reads this.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { HGT, W } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import type { RunWorld } from './rules/modes.ts'

const WORLDS = ['station', 'zequex', null].map(
  (set, i): RunWorld => ({
    id: i + 1,
    title: `World ${i + 1}`,
    name: 'A model of the snow',
    lvl: 20 + 10 * i,
    text: 'Thirteen zones of weather that never was, with everybody who never lived in it. '.repeat(2),
    bossName: 'The Last Draft',
    set,
  }),
)

export function addTestModes(ui: UI): void {
  const tiers = Array.from({ length: 15 }, (_, i) => ({ need: 3 * i + 3, ready: i < 6, got: i < 4 }))
  ui.game!.state.flags.quov_open = true
  Object.assign(ui.game!, {
    quovWorlds: () => WORLDS,
    quovWorldOpen: ({ id }: RunWorld) => id !== 3,
    quovFirst: ({ id }: RunWorld) => id !== 1,
    quovReward: (_: RunWorld, first: boolean) => ({ jade: first ? 90 : 30, credits: 12_000, sets: 1, power: first ? 0 : 40 }),
    quovClaims: () => ['first'],
    vuskOpen: () => true,
    vuskFirstSeries: () => ({ id: 'first', name: 'Memory of Winter', stages: tiers.map((_, i) => ({ n: i + 1 })) }),
    vuskTotal: () => 19,
    vuskRec: (n: number) => ({ clear: n <= 7 }),
    vuskTiers: () => tiers,
  })
  const backdrop = (id: string) => (c: Context) => c.drawImage(Gfx.bgCanvas(id, W, HGT), 0, 0)
  Object.assign(ui, { quovBackdrop: backdrop('sim'), vuskBackdrop: backdrop('memory') })
}
