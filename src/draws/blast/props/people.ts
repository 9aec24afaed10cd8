// People on the stage: where their hands and eyes are, and what comes over them.
import type { Context } from '../../../art/canvas.ts'
import { bustEye } from '../../../art/people/bust/bust-canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import { lettering } from '../../../art/shapes.ts'
import { SERIF } from '../../../art/stage.ts'
import { arc, type CineStage, ell, type Grasp, grasp, type Point, rect, rgba } from '../../../cine/cut-ins/kit.ts'
import type { BustOptions, FigureOptions, Who } from '../../../cine/stage.ts'

/** An eye of a bust that is drawn with the same arguments, and how many pixels a unit of the bust's grid has. */
export function bustAt(
  look: Look,
  x: number,
  y: number,
  size: number,
  side: 1 | -1,
  { s = 1, flip }: Pick<BustOptions, 's' | 'flip'> = {},
): Point & { u: number } {
  const eye = bustEye(look, side)
  const u = (size * s) / 64
  return { x: x + (flip ? -1 : 1) * (eye.x - 32) * u, y: y - size * s + eye.y * u, u }
}

/** A figure with its shadow on the floor; `s` is a share of twice the figure's grid. */
export function actor(
  S: CineStage,
  who: Who,
  x: number,
  y: number,
  s: number,
  { holds, hands, ...o }: Omit<FigureOptions, 'k' | 's'> & Grasp = {},
): void {
  const fig = { ...o, k: 2, s }
  ell(S.g, 'rgba(0, 0, 0, 0.25)', Math.round(x), Math.round(y), 24 * s, 4.5 * s)
  S.fig(who, x, y, fig)
  grasp(S, who, x, y, fig, { holds, hands })
}

/** A figure with a coloured edge of light on its left. */
export function rimFigure(S: CineStage, who: Who, x: number, y: number, rim: string, o: FigureOptions = {}): void {
  S.fig(who, x - 2, y, { ...o, tint: rim, ta: 1 })
  S.fig(who, x, y, o)
}

/** Tears gush from a bust that is drawn with the same arguments. */
export function tears(
  S: CineStage,
  who: Who,
  x: number,
  y: number,
  size: number,
  a = 1,
  o: Pick<BustOptions, 's' | 'flip'> = {},
): void {
  if (a <= 0) return
  const { g, T } = S
  for (const side of [-1, 1] as const) {
    const eye = bustAt(S.look(who), x, y, size, side, o)
    const { u } = eye
    const out = o.flip ? -side : side
    const left = Math.round(eye.x - 1.2 * u)
    rect(g, rgba('#ffffff', 0.9 * a), left, Math.round(eye.y + 2 * u), Math.max(3, Math.round(2.4 * u)), Math.round(10 * u))
    rect(g, rgba('#8ad0ff', a), left, Math.round(eye.y + 2 * u), 1, Math.round(10 * u))
    for (let i = 0; i < 6; i++) {
      const phase = (2.6 * T + i / 6) % 1
      const [dx, dy] = [out * u * (1.5 + 7 * phase), 2 * u + 14 * u * phase * phase]
      ell(g, rgba('#e8f8ff', a * (1 - 0.6 * phase)), eye.x + dx, eye.y + dy, 1.1 * u, 1.6 * u)
    }
  }
}

/** Heads before the stage, who jump as `joy` runs from 0 to 1. `hold` paints what one of them lifts. */
export function crowd(
  { g, T }: CineStage,
  joy: number,
  pace: number,
  height: number,
  hold?: (x: number, y: number, i: number) => void,
): void {
  const dark = '#140a0c'
  const first = g._wide ? -3 : 0
  for (let i = first; i < (g._wide ? 17 : 14); i++) {
    const x = 10 + 23 * i
    const y = Math.round(226 - height * joy * Math.abs(Math.sin(pace * T + 0.7 * i)))
    ell(g, dark, x, y, 10, 9)
    rect(g, dark, x - 9, y + 6, 18, 24)
    hold?.(x, y, i)
  }
}

/** The mug that one of them lifts. */
export function mug(g: Context, x: number, y: number): void {
  rect(g, '#140a0c', x - 8, y + 8, 6, 14)
  rect(g, '#b87a38', x - 4, y, 8, 10)
  rect(g, '#fff4dc', x - 5, y - 2, 10, 4)
  arc(g, '#b87a38', 1.5, x + 5, y + 5, 2.5, 3)
}

/** A loud word and its dark twin behind it. */
export function shout(g: Context, text: string, x: number, y: number, size: number, col: string, a = 1, dark = '#1a0c06'): void {
  if (a <= 0) return
  const font = `bold ${size}px ${SERIF}`
  const off = size > 12 ? 2 : 1
  lettering(g, text, x + off, y + off, font, rgba(dark, a))
  lettering(g, text, x, y, font, rgba(col, a))
}
