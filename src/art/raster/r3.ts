// The 3-D kit as its scenes use it: `import * as R3 from '…/art/raster/r3.ts'`.
export { M, type Matrix, type Vec3 } from './matrix.ts'
export { built, type Face, face, type Mesh, merge, mesh, quad, vert } from './mesh.ts'
export { NEAR, Raster } from './raster.ts'
export { box, cyl, disc, ell, grid, loft, type Outline } from './shapes.ts'
export { type Colour, paint, type Rgb, rgb, type Texture, tex } from './texture.ts'
