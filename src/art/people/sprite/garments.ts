// The clothes of walking sprites round the body: coat tails, skirts, the trunk, collars and the skirts of coats.
import { dark, light, mix } from '../../colours.ts'
import type { Look } from '../look.ts'
import { cape, staff, witchCapeInside } from './behind.ts'
import type { Doll } from './doll.ts'

/** What lies under the trunk: skirts, capes, a staff. */
export function lowerGarments(doll: Doll): void {
  // The order below is the order of layers: what is painted later covers what came before, and the
  // trunk is meant to go over all of it.
  const { R, look, tones, flat, view, oy } = doll
  const { lower, skin, top } = tones
  /** Rows as wide as the lower garment. */
  const rows = (row: number, h: number, colour: string, wider = 0): void =>
    R((flat ? 4 : 5) - wider, row, (flat ? 9 : 7) + 2 * wider, h, colour)

  // The result of worn is both the test and the colour. From the side, flat makes it false and no
  // tails are painted.
  const tail = flat && doll.worn('tails', top)
  if (tail) {
    const colour = view === 'front' ? dark(tail, 0.2) : tail
    // Adding oy to the start and taking it from the height keeps the hem in row 19: rows 15 to 19
    // for a tall person, 18 and 19 for a small one.
    R(3, 15 + oy, 1, 5 - oy, colour)
    R(13, 15 + oy, 1, 5 - oy, colour)
    if (view === 'back') R(4, 15, 9, 4, tail)
  }
  // Skirts start in row 15 whatever the person's size: the short one ends in row 17, the long one
  // in row 20.
  if (look.low === 'skirt' || look.low === 'long') rows(15, look.low === 'skirt' ? 3 : 6, lower)
  const ruffle = look.low === 'skirt' && doll.worn('ruffle3', '#f4f4f8')
  if (ruffle) {
    // The ruffle shows as a line in row 16, above a hem that is one column wider at each end.
    rows(16, 1, ruffle)
    rows(17, 1, lower, 1)
  }
  if (look.coat === 'avia') {
    R(5, 15, 7, 2, top)
    if (flat) R(5, 17, 3, 1, skin)
    R(flat ? 9 : 6, 17, 3, 1, skin)
  }
  const plaid = look.low === 'skirt' && doll.worn('plaid', tones.trim)
  // Comes after the ruffle, so its cross line replaces the ruffle's row 16.
  if (plaid) {
    rows(16, 1, plaid)
    for (const x of [6, 10]) R(x, 15, 1, 3, plaid)
  }
  pantLines(doll)
  const bows = flat && doll.worn('stockbow', '#e26396')
  if (bows) for (const x of [5, 9]) R(x, 18, 3, 1, bows)
  if (look.low === 'ballgown') ballgown(doll)
  if (look.low === 'gown') gown(doll)
  if (look.coat === 'cape') cape(doll)
  witchCapeInside(doll)
  if (flat) staff(doll)
  if (look.low === 'shorts') R(5, 15, 7, 2, lower)
  if (look.low === 'slit') {
    // The apron overlaps each side panel by one column, so no gap opens between them. It ends in
    // row 17 while the panels go on to 21, which leaves the legs in view between them.
    const apron = look.apron || dark(lower, 0.5)
    R(flat ? 3 : 4, 15, 3, 7, lower)
    R(flat ? 11 : 10, 15, 3, 7, tones.lowerSh)
    R(flat ? 5 : 6, 15, flat ? 7 : 5, 3, apron)
  }
}

function pantLines(doll: Doll): void {
  const { R, look, tones, flat, legA, legB } = doll
  const neon = look.low === 'pants' && doll.worn('neon', tones.trim)
  if (neon) {
    if (flat) {
      // Column 5 is the first of one leg and 11 the last of the other, so the lines run down the
      // outer edges. From the side the single line runs down the rear edge.
      R(5, 17, 1, 3, neon)
      R(11, 17, 1, 3, look.neon2 || '#5ae8f8')
    } else R(doll.facing(10, 6), 17, 1, 3, neon)
  }
  if (flat && doll.has('flare')) {
    // One cell outside each leg, raised with it by legA or legB so that the flare does not come
    // off a lifted foot.
    R(4, 20 - legA, 1, 1, tones.lower)
    R(12, 20 - legB, 1, 1, tones.lowerSh)
  }
}

function ballgown({ R, look, tones, flat, view }: Doll): void {
  const { lower, lowerSh } = tones
  R(3, 15, 11, 7, lower)
  R(flat ? 10 : 3, 15, flat ? 4 : 2, 7, lowerSh)
  R(3, 18, 11, 1, light(lower, 0.4))
  if (look.roseCol && view !== 'back') {
    R(5, 16, 1, 1, look.roseCol)
    R(9, 17, 1, 1, look.roseCol)
    R(11, 20, 1, 1, look.roseCol)
  }
}

/**
 * The slit is over the person's right leg, so skin shows from the front and in the right view,
 * while the left and back views have only cloth.
 */
function gown({ R, tones, view }: Doll): void {
  const { lower, lowerSh, skin } = tones
  const red = '#c02830'
  R(4, 15, 9, 6, lower)
  switch (view) {
    case 'front':
      R(5, 17, 2, 4, skin)
      R(4, 19, 1, 2, red)
      R(7, 17, 1, 4, mix(lower, red, 0.75))
      return R(10, 15, 2, 6, lowerSh)
    case 'right':
      R(5, 17, 2, 4, skin)
      return R(4, 18, 1, 3, red)
    case 'left':
      return R(10, 15, 3, 6, lowerSh)
    case 'back':
      R(4, 19, 9, 2, mix(lower, red, 0.3))
  }
}

/**
 * Coats that leave the garment beneath in sight: with these the trunk takes the inner colour
 * instead of the coat's own.
 */
const INNER: readonly Look['coat'][] = ['shrug', 'cape', 'hoodcape', 'crusader']

export function trunk(doll: Doll): void {
  // The trunk ends in row 15 for each size, hence the height 16 - top: 5 rows for top = 11, but 2
  // for a small person's 14.
  const { R, look, tones, flat, male, top, tx, tw } = doll
  const colour = INNER.includes(look.coat) ? tones.inner : tones.top
  if (!flat) R(4, top, 9, 16 - top, colour)
  else {
    R(tx, top, tw, 16 - top, colour)
    if (male) {
      R(tx, top, 1, 1, tones.topHi)
      R(tx + tw - 1, top, 1, 1, tones.topSh)
      R(tx + 1, 15, tw - 2, 1, tones.topSh)
    }
  }
  if (look.coat === 'dress' && look.collar === 'bare' && doll.view !== 'back') R(5, top, 7, 1, tones.skin)
  // The skin replaces the middle of the trim and dips one cell lower, so the trim is left only at
  // columns 6 and 10.
  if (look.collar === 'scoop' && doll.view === 'front') {
    R(6, top, 5, 1, tones.trim)
    R(7, top, 3, 1, tones.skin)
    R(8, top + 1, 1, 1, tones.skin)
  }
  // Both go over the finished trunk, because coat skirts may repaint its rows 14 and 15 and the
  // capes lie on its shoulders.
  coatSkirt(doll)
  shoulderCapes(doll)
}

function coatSkirt(doll: Doll): void {
  const { R, look, tones, flat, view, tx, tw } = doll
  const { top, trim, lower } = tones
  const below = look.coatLow || top
  const x = flat ? 3 : 4
  const w = flat ? 11 : 9
  // A coat without a case here ends at the waist and gets no skirt.
  switch (look.coat) {
    case 'long':
    case 'mid':
      return R(x, 15, w, 3, below)
    case 'parka':
      // The belt and the trim replace the first and last of these three rows, so the coat's own
      // colour stays only in row 16.
      R(x, 15, w, 3, below)
      R(x, 15, w, 1, look.belt || '#6a4430')
      return R(x, 17, w, 1, trim)
    case 'split':
      return splitSkirt(doll)
    case 'tabard':
      R(5, 15, 7, 1, top)
      return R(5, 16, 7, 1, trim)
    case 'robe':
      R(x, 15, w, 4, top)
      R(x, 18, w, 1, look.cloud || '#d4ecf2')
      if (view === 'front') R(7, 15, 3, 3, lower)
      R(flat ? tx : 4, 14, flat ? tw : 9, 1, look.sash || '#1e1e26')
      if (view !== 'back') R(flat ? 6 : doll.facing(5, 8), 14, flat ? 5 : 4, 1, look.belt || '#7cc0e2')
  }
}

function splitSkirt(doll: Doll): void {
  const { R, look, tones, flat, view } = doll
  const colour = look.coatLow || tones.top
  const shade = dark(colour, 0.22)
  // From the front the panels leave columns 7 to 9 free, where the garment beneath shows. The
  // edges go on the inner columns, 6 and 10.
  if (view === 'front') {
    R(3, 15, 4, 4, colour)
    R(3, 15, 1, 1, light(colour, 0.15))
    R(10, 15, 4, 4, shade)
    const edge = look.edge || look.lining || colour
    R(6, 15, 1, 4, edge)
    R(10, 15, 1, 4, edge)
  } else if (view === 'back') {
    R(3, 15, 11, 4, colour)
    R(8, 15, 1, 4, dark(colour, 0.3))
  } else {
    R(4, 15, 9, 4, colour)
    // The shade falls on the rear three columns: 10 to 12 when the person faces left, 4 to 6 when
    // facing right.
    R(doll.facing(10, 4), 15, 3, 4, shade)
  }
  R(flat ? 3 : 4, 14, flat ? 11 : 9, 1, dark(colour, 0.12))
}

function shoulderCapes(doll: Doll): void {
  const { R, flat, view, top } = doll
  // The names left and right go by the picture from the front. Seen from behind the columns swap,
  // and each side view shows only the cape on the shoulder turned to the viewer.
  const left = doll.worn('shcape', '#8a3040')
  if (left) {
    if (flat) R(view === 'front' ? 2 : 13, top + 1, view === 'front' ? 1 : 2, 7, left)
    else if (view === 'right') R(4, top, 4, 8, left)
  }
  const right = doll.worn('sidecape', '#8a3040')
  if (right) {
    if (flat) R(view === 'front' ? 14 : 2, top + 1, view === 'front' ? 1 : 2, 7, right)
    else if (view === 'left') R(9, top, 4, 8, right)
  }
}
