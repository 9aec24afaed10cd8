// The moments at which the layers of the auto-chess meet, for the layers that are being built: each operation answers here as if
// its layer weren't there. Whoever builds one takes it out of this file; when the file is empty it goes.
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import type { YurmBondExtras, YurmItem, YurmRun } from './types.ts'

const goods = extend(Game, {
  yurmBondEx: (_run: YurmRun): YurmBondExtras => ({}),
  /** What the special units keep of a run: the emblems of the dog, and how many it wears for good. */
  yurmSpecial: (_run: YurmRun): { laiduth: (YurmItem & { perm?: boolean })[]; laiduthPerm?: number } => ({ laiduth: [] }),
})

type Goods = typeof goods
declare module '../../world/game.ts' {
  interface Game extends Goods {}
}
