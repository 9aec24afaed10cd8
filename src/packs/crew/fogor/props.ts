// What both films of Fogor show.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { rect, shine } = Kit

export function telescope(g: Context): void {
  // Three tubes, each 18 long, start at 0, 14 and 30, so they overlap by 4 and 2, and the last
  // ends at 48.
  for (const [from, half] of [
    [0, 2],
    [14, 3],
    [30, 5],
  ]) {
    rect(g, '#b8862e', from, -half, 18, 2 * half)
    rect(g, '#ffe0a0', from, -half, 18, 1)
    rect(g, '#6a4418', from + 16, -half - 1, 2, 2 * half + 2)
  }
  shine(g, 49, 0, 10, '#bfefff', 0.8)
}
