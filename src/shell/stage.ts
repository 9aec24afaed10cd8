// Shading the whole visible stage.
import { HGT } from './constants.ts'
import type { UI } from './ui.ts'

/** Lays a dark veil over everything drawn so far. */
export function shadeStage(ui: UI, c: CanvasRenderingContext2D, alpha: number, colour = '4, 5, 14'): void {
  c.fillStyle = `rgba(${colour}, ${alpha})`
  c.fillRect(ui.left, 0, ui.vw, HGT)
}
