// Every painted surface of the clip's sets: its painter, its size, and whether it ends at its edges or goes on.
import type { SlowPainter, TexturePainter, WorldTexture } from '../../types.ts'
import { texMountains, texTrees } from './distance.ts'
import { texCarving, texCeiling, texMansion, texPlaque, texTiles, texVelvet } from './house.ts'
import { texFlags, texGrass, texSandy, texWaterTop } from './land.ts'
import { skyTex } from './sky.ts'

export interface Surface {
  paint: TexturePainter | SlowPainter
  w: number
  h: number
  clamp?: boolean
}

export const SURFACES: Record<WorldTexture, Surface> = {
  skyTeal: { paint: skyTex('#1cbcb0', '#4ed8cc', '#c4f6ec', 701), w: 1024, h: 512 },
  skyBlue: { paint: skyTex('#3a8ee0', '#6ab8ec', '#d8f0fa', 733), w: 1024, h: 512 },
  grass: { paint: texGrass, w: 512, h: 512 },
  flags: { paint: texFlags, w: 512, h: 512 },
  tiles: { paint: texTiles, w: 512, h: 512 },
  velvet: { paint: texVelvet, w: 512, h: 256 },
  carving: { paint: texCarving, w: 512, h: 128 },
  mansion: { paint: texMansion, w: 1024, h: 512, clamp: true },
  trees: { paint: texTrees, w: 512, h: 256, clamp: true },
  mountains: { paint: texMountains, w: 1024, h: 256 },
  waterTop: { paint: texWaterTop, w: 256, h: 256 },
  sandy: { paint: texSandy, w: 512, h: 512 },
  ceiling: { paint: texCeiling, w: 512, h: 512, clamp: true },
  plaque: { paint: texPlaque, w: 128, h: 128, clamp: true },
}
