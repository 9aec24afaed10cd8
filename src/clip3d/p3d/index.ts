// A small 3-D kit: math, meshes and the renderer.
export { Builder } from './builder.ts'
export { M4, rand, rgb, shade, V3 } from './math.ts'
export { cookieMatrix, Renderer } from './renderer.ts'
