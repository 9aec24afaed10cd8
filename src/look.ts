// Scenes for `npm run look`: pictures of a painter or a sheet of them, drawn by the real page.
//
// A scene stands in a file `NAME.look.ts` beside what it shows:
//
//   import type { Looks } from '../look.ts'
//
//   export default {
//     // npm run look -- cone-card
//     'cone-card': { size: [120, 168], paint: (g) => drawCard(g, CONES.ranver) },
//
//     // npm run look -- heroes           all on one sheet, each with its label
//     // npm run look -- heroes/lablun    one of them alone
//     heroes: () => Object.keys(CHARS).map((id) => ({ label: id, size: [96, 96], paint: (g) => portrait(g, id) })),
//   } satisfies Looks
//
// `g` is a clean canvas of `size`; `time` is in seconds and moves on with `--frames 8 --every 0.25`.

export type Paint = (g: CanvasRenderingContext2D, time: number, width: number, height: number) => void

/** One picture of a painter. */
export interface Painting {
  /** Width and height in logical pixels. */
  size: readonly [number, number]
  paint: Paint
  /** What lies behind it; a dark checkerboard otherwise, so that transparent places are seen. */
  back?: string
}

/** Many paintings on one sheet. */
export type Sheet = () => readonly (Painting & { label: string })[]

export type Look = Painting | Sheet

export type Looks = Record<string, Look>
