// The painted surfaces of the closing clip, and its sets as the cuts show them, before anybody steps in.
import { mkCanvas } from '../../art/canvas.ts'
import type { Looks } from '../../look.ts'
import { Renderer } from '../p3d/index.ts'
import { CUTS, stage } from '../script/index.ts'
import type { ClipWorld } from '../types.ts'
import { build, draw } from './index.ts'
import { SURFACES } from './textures/table.ts'

const [W, H] = [640, 360]

let studio: { canvas: HTMLCanvasElement; renderer: Renderer; world: ClipWorld } | undefined

function open(): NonNullable<typeof studio> {
  const canvas = mkCanvas(W, H)
  const renderer = new Renderer(canvas)
  return { canvas, renderer, world: build(renderer) }
}

export default {
  'clip-textures': () =>
    Object.entries(SURFACES).map(([label, { paint, w, h }]) => ({
      label,
      size: [w / 2, h / 2],
      paint(g) {
        g.scale(0.5, 0.5)
        Array.from(paint(g, w, h) ?? [])
      },
    })),
  // npm run look -- clip-sets/8
  'clip-sets': () =>
    CUTS.map((start, cut) => ({
      label: String(cut),
      size: [W, H],
      paint(g, time) {
        studio ??= open()
        const { canvas, renderer, world } = studio
        const shown = stage(start + 1 + time)
        renderer.begin(shown.env, { near: 0.03, far: 200, ...shown.camera })
        draw(renderer, world, shown.set, shown.t, shown)
        g.drawImage(canvas, 0, 0)
      },
    })),
} satisfies Looks
