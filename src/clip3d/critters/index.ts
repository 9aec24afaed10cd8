// The creatures of the closing clip: the tadpole, the winged cat and the two giant frogs.
import { mesh } from '../kit.ts'
import type { Renderer } from '../p3d/index.ts'
import type { CritterMeshes } from '../types.ts'
import { catMeshes } from './cat.ts'
import { frogMeshes } from './frog.ts'
import { tadpoleMeshes } from './tadpole.ts'

export { catMatrix, drawCat } from './cat.ts'
export { CAT, FROGS, TAD } from './colours.ts'
export { drawFrog } from './frog.ts'
export { drawShadow } from './shadow.ts'
export { drawTadpole, tadMatrix } from './tadpole.ts'

export const build = (renderer: Renderer): CritterMeshes => ({
  r: renderer,
  ...tadpoleMeshes(renderer),
  cat: catMeshes(renderer),
  frogs: frogMeshes(renderer),
  shadow: mesh(renderer, (b) => b.disc(1, 18, [0.1, 0.16, 0.08])),
})
