// What the train Rudazara is known by, whoever paints it: a claret stripe between gold lines, warm windows, the gold star,
// a chimney under a gold cap, a ringed headlamp and a cow-catcher. Only the body's tone is each picture's own.
export const LIVERY = {
  claret: '#8a1a26',
  claretLight: '#c83a44',
  claretDark: '#5c0f18',
  gold: '#d8a848',
  pane: '#ffd890',
  chimney: '#1a1c28',
  lens: '#fff6dc',
  bronze: '#4a3c34',
} as const

/** How far the star's inner corners are from its middle, as a share of its rays. */
export const STAR_WAIST = 0.24

/** The four-point star in whole pixels, `r` of them to each side of the pixel (x, y). `fill` paints a rectangle. */
export function paintStar(
  fill: (x: number, y: number, w: number, h: number, colour: string) => void,
  x: number,
  y: number,
  r: number,
): void {
  for (let row = -r; row <= r; row++) {
    const half = row ? Math.min(r, Math.floor((2 * STAR_WAIST * r) / Math.abs(row))) : r
    fill(x - half, y + row, 2 * half + 1, 1, LIVERY.gold)
  }
  fill(x, y, 1, 1, LIVERY.lens)
}
