/*
 * Draws small scenes with a real graphics context and compares single pixels with colours worked
 * out by hand. Most tests look straight down on a white or coloured square through `shown`, which
 * lays a few changed settings over a shared light and camera. Pixels are read back from the canvas
 * after drawing, and `near` allows for rounding. Each test gets its own renderer, which is given
 * back afterwards.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { mkCanvas } from '../../art/canvas.ts'
import type { DrawOptions, RenderCamera, RenderEnv, Vec3 } from '../types.ts'
import { Builder, M4, Renderer } from './index.ts'

/** The sun from above and light from all around: together just white. */
const LIGHT: RenderEnv = {
  sunDir: [0, -2, 0],
  sunColor: [0.4, 0.4, 0.4],
  ambTop: [0.6, 0.6, 0.6],
  ambBottom: [0, 0, 0],
  fogColor: [0, 0, 1],
  fogNear: 100,
  fogFar: 200,
}
/** Straight down on a floor at height 0. */
const ABOVE: RenderCamera = { eye: [0, 4, 0], at: [0, 0, 0], up: [0, 0, -1], fov: 0 }

let renderer: Renderer
beforeEach(() => {
  renderer = new Renderer(mkCanvas(40, 20))
})
// Browsers keep only a limited number of contexts alive, so each one is released.
afterEach(() => renderer.dispose())

/**
 * A builder is passed, not a function, so the mesh is uploaded at once. The corners run
 * counter-clockwise from above, and their normals are given as straight up.
 */
const floor = (size: number, colour: number | readonly number[] = 0xffffff, y = 0) => {
  const up: Vec3 = [0, 1, 0]
  return renderer.mesh(
    new Builder().quad([-size, y, size], [size, y, size], [size, y, -size], [-size, y, -size], colour, undefined, [
      up,
      up,
      up,
      up,
    ]),
  )
}
/** A pixel from the left and from above. */
function pixel(x: number, y: number): number[] {
  const { gl } = renderer
  const found = new Uint8Array(4)
  // The device counts rows from the bottom, so row 0 of the 20 is asked for as 19.
  gl.readPixels(x, 19 - y, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, found)
  return [...found.slice(0, 3)]
}
function near(x: number, y: number, colour: number[]): void {
  const found = pixel(x, y)
  for (const [i, value] of colour.entries()) {
    expect(Math.abs(found[i] - value), `${found} for ${colour} at ${x}, ${y}`).toBeLessThanOrEqual(2)
  }
}
function shown(env: Partial<RenderEnv>, colour: number | readonly number[], options?: DrawOptions, camera?: RenderCamera): void {
  renderer.begin({ ...LIGHT, ...env }, { ...ABOVE, ...camera })
  renderer.draw(floor(1, colour), undefined, options)
}

test('white under sun and sky is white, and fog comes with distance', () => {
  shown({}, 0xffffff)
  near(20, 10, [255, 255, 255])
  // Beside the floor the cleared background shows, which takes the fog's colour.
  near(2, 10, [0, 0, 255])
  expect(renderer.polys).toBe(2)
  // A field of view of 0 counts as 45 degrees: the floor's edge lies 6 pixels from the middle.
  near(15, 10, [255, 255, 255])
  near(12, 10, [0, 0, 255])
  // The eye is 4 above the middle, so each corner is sqrt(1 + 16 + 1) away and sits halfway
  // through the fog. The middle is nearer, yet it shows the same half, carried over from the
  // corners.
  const corner = Math.sqrt(18)
  shown({ fogNear: corner - 1, fogFar: corner + 1 }, 0xff0000)
  near(20, 10, [128, 0, 128])
  shown({ fogNear: 1, fogFar: 1 }, 0xff0000, { noFog: true })
  near(20, 10, [255, 0, 0])
})

test('colours with light of their own ignore the dark, but not the finish', () => {
  const night: Partial<RenderEnv> = { sunColor: [0, 0, 0], ambTop: [0, 0, 0] }
  shown(night, [1, 0.5, 0, 0])
  near(20, 10, [0, 0, 0])
  shown(night, [1, 0.5, 0, 1])
  near(20, 10, [255, 128, 0])
  shown(night, [1, 0.5, 0, 1], {}, { grade: [1, 0.5, 1, 1] })
  // Blue is 0 and adds nothing. The grey of 0.595 is then multiplied by the grade's first three
  // numbers, which halves green.
  const grey = 255 * (0.3 + 0.59 * 0.5)
  near(20, 10, [grey, grey / 2, grey])
})

test('the first two lamps shine, and one far away less', () => {
  const dark: Partial<RenderEnv> = { sunColor: [0, 0, 0], ambTop: [0, 0, 0] }
  const lamp = (color: Vec3) => ({ pos: [0, 2, 0] as Vec3, color })
  // The black lamp takes the first place and the red one the second; the green third must leave no
  // trace.
  shown({ ...dark, points: [lamp([0, 0, 0]), lamp([0.9, 0, 0]), lamp([0, 0.9, 0])] }, 0xffffff)
  // The corners of the floor are lit, at a slant, and the light runs between them.
  const distance = Math.sqrt(6)
  // Brightness times slant, 2 / sqrt(6), divided by the fading with the squared distance, 1 + 0.35
  // * 6 = 3.1: about 60.
  near(20, 10, [(255 * 0.9 * (2 / distance)) / (1 + 0.35 * 6), 0, 0])
})

test('holes in a texture are cut out, and its upper row lies at the top', () => {
  const texture = renderer.texture(
    4,
    (c, w, h) => {
      c.fillStyle = '#ff0000'
      c.fillRect(0, 0, w, h / 2)
      // Too faint to count as solid, so the background must show here instead of green.
      c.fillStyle = 'rgba(0,255,0,0.3)'
      c.fillRect(0, h / 2, w, h / 2)
    },
    { nearest: true, clamp: true },
  )
  shown({}, 0xffffff, { texture })
  near(20, 6, [255, 0, 0])
  near(20, 13, [0, 0, 255])
})

test('overlapping shadows darken once, and one pass keeps the colours of another', () => {
  renderer.begin(LIGHT, ABOVE)
  renderer.draw(floor(1))
  const shadow: DrawOptions = { flat: [0, 0, 0, 0.5], blend: true, shadow: true }
  renderer.draw(floor(0.6), undefined, shadow)
  renderer.draw(floor(0.3), undefined, shadow)
  // One shadow halves white to 128; darkening twice would give 64.
  near(20, 10, [128, 128, 128])
  near(15, 10, [255, 255, 255])
  // The second pass covers the left half only and has its own middle at x = 10. There half a red
  // is added to the blue that was kept, while pixels 20 and 25 stay as they were.
  renderer.begin(LIGHT, ABOVE, { x: 0, y: 0, w: 20, h: 20 }, true)
  renderer.draw(floor(0.3, 0xff0000), undefined, { alpha: 0.5, additive: true })
  near(25, 10, [255, 255, 255])
  near(20, 10, [128, 128, 128])
  near(10, 10, [128, 0, 255])
})

test('a pattern of light darkens the sun alone, and a draw can do without it', () => {
  const texture = renderer.texture(4, (c, w, h) => {
    c.fillStyle = '#000000'
    c.fillRect(0, 0, w, h)
  })
  const cookie = { texture, matrix: M4.ident(), strength: 0.5 }
  shown({ cookie }, 0xffffff)
  // The black pattern at strength 0.5 takes half of the sun's 0.4 and none of the 0.6 from around:
  // 0.8 * 255 = 204.
  near(20, 10, [204, 204, 204])
  renderer.draw(floor(0.5, 0xffffff, 0.01), undefined, { noCookie: true })
  near(20, 10, [255, 255, 255])
  // Drawn without options, to show that the pattern's strength came back after the draw that did
  // without it. Each floor lies a little higher to cover the last.
  renderer.draw(floor(0.3, 0xffffff, 0.02))
  near(20, 10, [204, 204, 204])
})

test('described meshes wait for their turn or their first drawing, and a lost device is told', () => {
  let built = 0
  const describe = () =>
    renderer.mesh((b) => {
      built++
      b.box(2, 2, 2, 0xffffff)
    })
  renderer.begin(LIGHT, ABOVE)
  renderer.draw(describe())
  near(20, 10, [255, 255, 255])
  for (let i = 0; i < 3; i++) describe()
  expect(built).toBe(1)
  // With no time to spend, `prepare` still takes one step: it runs one function, then stops before
  // the upload.
  expect(renderer.prepare(0)).toBe(false)
  expect(built).toBe(2)
  while (!renderer.prepare(5));
  expect(built).toBe(4)
  renderer.dispose()
  // `dispose` gives up the context, and `begin` reports that instead of drawing nothing.
  expect(() => renderer.begin(LIGHT, ABOVE)).toThrow()
})
