// Every cut of the closing clip as a strip of moments.
import { mkCanvas } from '../art/canvas.ts'
import type { Looks } from '../look.ts'
import { MIVVEL } from './mivvel.ts'
import { Renderer } from './p3d/index.ts'
import type { ClipScene } from './types.ts'

const [W, H] = [640, 360]
/** Moments of each strip. */
const MOMENTS = 4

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
        size: [(W / 2) * MOMENTS, H / 2],
        paint: (g, time) => {
          for (let i = 0; i < MOMENTS; i++) {
            const t = start + ((i + 0.5) / MOMENTS) * length + time
            g.drawImage(frame(t), (i * W) / 2, 0, W / 2, H / 2)
          }
        },
      }
    }),
} satisfies Looks
