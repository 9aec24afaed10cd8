// Every cut of the closing clip, four moments each.
import { mkCanvas } from '../art/canvas.ts'
import type { Looks } from '../look.ts'
import { MIVVEL } from './mivvel.ts'
import { Renderer } from './p3d/index.ts'
import type { ClipScene } from './types.ts'

const [W, H] = [640, 360]
/** Where each moment stands on the sheet, in halves. */
const PLACES = [
  [0, 0],
  [1, 0],
  [0, 1],
  [1, 1],
]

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
        size: [W, H],
        paint: (g, time) => {
          for (const [i, [x, y]] of PLACES.entries()) {
            const t = start + ((i + 0.5) / PLACES.length) * length + time
            g.drawImage(frame(t), (x * W) / 2, (y * H) / 2, W / 2, H / 2)
          }
        },
      }
    }),
} satisfies Looks
