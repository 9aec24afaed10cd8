// What stands behind a test heroine, and the glass over it.
import type { Context } from '../../art/canvas.ts'
import { rgba } from '../../art/numbers.ts'
import { hgrad, rect } from '../../art/shapes.ts'
import { hash } from '../../core/math.ts'
import { fillBox, isWide } from '../pages/kit.ts'
import type { BannerBox } from '../screen/families.ts'

export interface LabStyle {
  sky: readonly [top: string, middle: string, bottom: string]
  title: string
  sub: string
  mark: string
}

/**
 * Both sets of colours are keyed by the id of a star of the banner, and the three sky colours run
 * from top to bottom.
 */
const STYLE: Readonly<Record<string, LabStyle>> = {
  loplas: { sky: ['#0c0a24', '#241a4a', '#4a2f78'], title: '#f4eeff', sub: '#c8bcf0', mark: '#c8a8ff' },
  rebozhyx: { sky: ['#2a1408', '#6a3414', '#c88a3a'], title: '#fff6e0', sub: '#f4dcb0', mark: '#ffd890' },
}
/**
 * An id without a row here borrows the colours of loplas, so a new star can be painted before it
 * has its own.
 */
export const styleOf = (star: string): LabStyle => STYLE[star] ?? STYLE.loplas

/** A heroine's own scenery. */
export const BACKDROPS: Record<string, ((c: Context, box: BannerBox, time: number) => void) | undefined> = {}

/**
 * The page puts both the floor shadow and the figure at this x, so they move together when the box
 * is wide.
 */
export const heroineX = (box: BannerBox): number => box.bx + (isWide(box) ? 566 : 452)

/** For a heroine without a scenery. */
export function paintSky(g: Context, box: BannerBox, { sky }: LabStyle): void {
  const { bx, by, bw, bh } = box
  fillBox(g, box, [
    [0, sky[0]],
    [0.6, sky[1]],
    [1, sky[2]],
  ])
  // Place and brightness come from hashes of the index, with 1, 2 and 3 keeping the values apart.
  // No list of stars is stored, and a repaint gives the same sky.
  for (let i = 0; i < 70; i++) {
    const [x, y] = [bx + hash(i, 1, 17) * bw, by + 0.8 * hash(i, 2, 17) * bh]
    rect(g, rgba('#ffffff', 0.2 + 0.7 * hash(i, 3, 17)), Math.round(x), Math.round(y), 1, 1)
  }
}

/** The lines of a cheap monitor, and the shade under the texts. */
export function paintGlass(g: Context, box: BannerBox): void {
  const { bx, by, bw, bh } = box
  // One row in three is darkened: with by = 30 these are 30, 33, 36 and so on, stopping before the
  // bottom edge.
  for (let y = by; y < by + bh; y += 3) rect(g, 'rgba(0, 0, 0, 0.14)', bx, y, bw, 1)
  hgrad(g, bx, bx + (isWide(box) ? 350 : 300), by, by + bh, [
    [0, 'rgba(8, 4, 20, 0.72)'],
    [0.75, 'rgba(8, 4, 20, 0.5)'],
    [1, 'rgba(8, 4, 20, 0)'],
  ])
}
