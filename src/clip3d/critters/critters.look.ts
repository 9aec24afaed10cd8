// The creatures of the closing clip in the states that its cuts use, each from several sides.
import { mkCanvas } from '../../art/canvas.ts'
import type { Looks, Painting } from '../../look.ts'
import { M4, Renderer } from '../p3d/index.ts'
import { stage } from '../script/index.ts'
import type { CatState, CritterMeshes, TadpoleState, ToadState, Vec3 } from '../types.ts'
import { build, drawCat, drawFrog, drawTadpole } from './index.ts'

const SIZE = 200
const TURNS = [0, 0.7, Math.PI / 2, Math.PI, -0.7]

type Draw = (renderer: Renderer, meshes: CritterMeshes, t: number) => void

let studio: { canvas: HTMLCanvasElement; renderer: Renderer; meshes: CritterMeshes } | undefined

/** Five views around the creature, `far` away and aimed at height `y`. */
function around(label: string, far: number, y: number, draw: Draw, high = 0.35): Painting & { label: string } {
  return {
    label,
    size: [SIZE * TURNS.length, SIZE],
    paint(g, time) {
      if (!studio) {
        const canvas = mkCanvas(SIZE * 2, SIZE * 2)
        const renderer = new Renderer(canvas)
        studio = { canvas, renderer, meshes: build(renderer) }
      }
      const { canvas, renderer, meshes } = studio
      for (const [i, turn] of TURNS.entries()) {
        const eye = M4.point(M4.rotY(turn), [0, y + far * high, far])
        renderer.begin({ ...stage(1).env, fogColor: [0.55, 0.75, 0.5] }, { eye, at: [0, y, 0], fov: 30, near: 0.03 })
        draw(renderer, meshes, time)
        g.drawImage(canvas, i * SIZE, 0, SIZE, SIZE)
      }
    },
  }
}

const tadpole = (label: string, state: TadpoleState): Painting & { label: string } =>
  around(label, 1.1, 0.12, (renderer, meshes, t) => drawTadpole(renderer, meshes, { ground: 0, ...state }, t))
const cat = (label: string, state: CatState): Painting & { label: string } =>
  around(label, 0.75, 0.12, (renderer, meshes) => drawCat(renderer, meshes, { ground: 0, ...state }))
const frog = (label: string, state: ToadState): Painting & { label: string } =>
  around(label, 3, 0.45, (renderer, meshes) => drawFrog(renderer, meshes, { ground: 0, ...state }), 0.2)

const LEAP: ToadState['legs'] = [
  [
    [0.55, -0.1, -0.7],
    [0.75, -0.45, -1.35],
  ],
  [
    [-0.45, 0, -0.75],
    [-0.55, -0.4, -1.4],
  ],
]
const REACH: readonly [Vec3, Vec3] = [
  [0.35, 0.5, 0.65],
  [-0.3, 0.6, 0.7],
]

export default {
  // npm run look -- clip-critters
  'clip-critters': () => [
    tadpole('tadpole', {}),
    tadpole('tadpole, in the air', { pos: [0, 0.13, 0], pitch: -0.12, squash: 1.06, lift: 1.1 }),
    tadpole('tadpole, landing', { squash: 0.88, lift: 0.5, wag: -0.4 }),
    tadpole('tadpole, slapping', { wag: -0.95, lift: 0 }),
    tadpole('tadpole, swimming', { swim: true, tint: [1.4, 1.36, 1.5], wag: 0.25, lift: 0.75, ground: undefined }),
    tadpole('tadpole, in foam', { foam: true }),
    cat('cat', {}),
    cat('cat, walking', { walk: true, phase: 1.2, head: [0.08, 0, 0] }),
    cat('cat, sitting', { sit: 0.6 }),
    cat('cat, held', { held: true, ground: undefined, head: [0.2, 0, 0] }),
    frog('pink frog', {}),
    frog('green frog', { kind: 'green' }),
    around(
      'green frog, leaping',
      5,
      0.5,
      (renderer, meshes) =>
        drawFrog(renderer, meshes, { kind: 'green', pitch: 1.05, arms: REACH, legs: LEAP, tongueTo: [0.3, 1.2, 1.6] }),
      0.1,
    ),
  ],
} satisfies Looks
