// The sets of the closing clip.
export { build } from './build.ts'
export { draw } from './draw.ts'
