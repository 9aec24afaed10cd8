// The painter of every foe.
import { fireSpawn, iceSpawn, thunderSpawn, windSpawn } from './spawns.ts'
import type { FoePainter } from './table.ts'

/** By art id. Later files add rows to it and to `FOE_META`; every row there without a `figure` needs its painter here. */
export const FOE_ART: Record<string, FoePainter> = {
  blyhynir: fireSpawn,
  quaine: iceSpawn,
  rezuteth: thunderSpawn,
  votroth: windSpawn,
}
