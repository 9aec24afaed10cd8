// Every cut of the closing clip: nine moments each, from its first frame to its last.
import { mkCanvas } from '../art/canvas.ts'
import type { Looks } from '../look.ts'
import { MIVVEL } from './mivvel.ts'
import { Renderer } from './p3d/index.ts'
import type { ClipScene } from './types.ts'

const [W, H] = [640, 360]
/** How many moments stand in a row, and how many rows there are. */
const GRID = 3
const FRAME = 1 / 60

let film: { canvas: HTMLCanvasElement; scene: ClipScene } | undefined

function frame(t: number): HTMLCanvasElement {
  if (!film) {
    const canvas = mkCanvas(W, H)
    film = { canvas, scene: MIVVEL.create(new Renderer(canvas)) }
  }
  film.scene.render(t)
  return film.canvas
}

export default {
  // npm run look -- clip-cuts/5 --size 2
  'clip-cuts': () =>
    MIVVEL.cuts.map((start, cut) => {
      const length = (MIVVEL.cuts[cut + 1] ?? MIVVEL.duration) - start
      return {
        label: String(cut),
        size: [(W * GRID) / 2, (H * GRID) / 2],
        paint: (g, time) => {
          for (let i = 0; i < GRID * GRID; i++) {
            const t = start + (i / (GRID * GRID - 1)) * (length - FRAME) + time
            g.drawImage(frame(t), ((i % GRID) * W) / 2, (Math.floor(i / GRID) * H) / 2, W / 2, H / 2)
          }
        },
      }
    }),
} satisfies Looks
