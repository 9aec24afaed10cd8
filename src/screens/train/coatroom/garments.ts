// The conductor's outfits on the rack: the coat on its hanger, and its hat on the rail above.
import { type Context, crisp } from '../../../art/canvas.ts'
import type { Look } from '../../../art/people/look.ts'
import { ell, path, poly, rect } from '../../../art/shapes.ts'
import { drawThing } from '../../../shell/thing-picture.ts'

/** The picture's size in the room's own pixels, and the hook's place in it. */
const BOX = { w: 26, h: 54, x: 13, y: 18 }

/** A shape of the left half, and its mirror image. */
function pair(g: Context, col: string, points: readonly number[]): void {
  poly(g, col, points)
  poly(
    g,
    col,
    points.map((value, i) => (i % 2 ? value : BOX.w - value)),
  )
}

function coat(g: Context, cloth = '#ffffff', cuff = cloth): void {
  path(g, '#d8d0b8', 1, [13, 17, 13, 21])
  pair(g, cloth, [8, 22, 3, 25, 1, 43, 5, 44, 8, 30])
  pair(g, cuff, [1.2, 40, 0.8, 43.5, 5, 44.5, 5.4, 41])
  poly(g, cloth, [9, 21, 17, 21, 20, 24, 20.5, 51, 5.5, 51, 6, 24])
}

function pajamas(
  g: Context,
  { top, stripe = '#ffffff', bib = stripe, trim = '#ffffff', beard = bib, cap = '#ffffff' }: Look,
): void {
  coat(g, top, stripe)
  for (let x = 7; x < 20; x += 4) rect(g, stripe, x, 24, 2, 27)
  poly(g, bib, [8, 21, 18, 21, 17, 28, 13, 25, 9, 28])
  for (const y of [31, 37, 43]) rect(g, trim, 12, y, 2, 2)
  // The nightcap lies on its band.
  poly(g, cap, [6, 13, 7, 7, 12, 3, 18, 4, 23, 10, 20, 10, 20, 13])
  rect(g, trim, 5, 13, 16, 3)
  ell(g, beard, 23, 12, 2.5, 2.5)
}

function chef(g: Context, { top = '#ffffff', apron = top, trim = '#ffffff', scarf = apron, cap = '#ffffff' }: Look): void {
  coat(g, top)
  for (const x of [10, 15]) for (const y of [27, 31]) rect(g, trim, x, y, 1, 2)
  poly(g, apron, [6.5, 35, 19.5, 35, 20.5, 51, 5.5, 51])
  rect(g, trim, 6, 35, 14, 1)
  rect(g, '#f6eedb', 10, 40, 6, 5)
  poly(g, scarf, [8, 21, 18, 21, 14, 25, 15, 29, 11, 29, 12, 25])
  // The toque.
  for (const [x, y, r] of [
    [8, 6, 4],
    [18, 6, 4],
    [13, 5, 5],
  ])
    ell(g, cap, x, y, r, r)
  rect(g, cap, 8, 7, 10, 6)
  rect(g, apron, 7, 13, 12, 3)
}

function uniform(g: Context, { top = '#ffffff', ear = '#1d1b26', hair = '#ffffff', trim = '#ffffff', beard = hair }: Look): void {
  coat(g, top, trim)
  poly(g, hair, [11, 22, 15, 22, 16, 48, 10, 48])
  for (const y of [27, 32, 37, 42]) rect(g, trim, 12, y, 2, 2)
  rect(g, ear, 5.5, 48, 15, 3)
  pair(g, trim, [3, 25, 8, 22, 9, 24, 4, 27])
  ell(g, beard, 13, 22, 5, 2)
  // The tall cap with its badge and visor.
  poly(g, top, [6, 1, 20, 1, 19, 13, 7, 13])
  for (const y of [1, 11]) rect(g, trim, 6, y, 14, 2)
  ell(g, trim, 13, 7, 3, 3)
  ell(g, '#dde2ea', 13, 7, 1.5, 1.5)
  poly(g, '#1d1b26', [6, 13, 20, 13, 22, 16, 4, 16])
}

/** Hangs from a hook point. */
export function garment(c: Context, look: Look, x: number, y: number): void {
  const cut = look.coat === 'pajamas' ? pajamas : look.coat === 'chef' ? chef : uniform
  c.save()
  c.translate(x, y)
  c.scale(2, 2)
  crisp(c, () => drawThing(c, `garment ${look.coat}`, -BOX.x, -BOX.y, BOX.w, BOX.h, (g) => cut(g, look)))
  c.restore()
}
