// The hair of walking sprites: behind the body, on the head, beside the face.
import { dark, mix } from '../../colours.ts'
import type { Colour, Look } from '../look.ts'
import type { Doll } from './doll.ts'

/** Between the hair and its shade, for strands on the hair. */
const strand = ({ tones: { hair, hairSh } }: Doll): Colour => mix(hair, hairSh, 0.45)

/** What hangs behind the body. Rows that end on the back stay where they are for a small person. */
export function backHair(doll: Doll): void {
  const { R, look, tones, flat, oy } = doll
  const { hair, hairSh, tips } = tones
  // Flicked and layered hair hangs in a tone halfway to the shade; the other styles use the full
  // shade where they paint with this colour.
  const colour = look.back === 'flick' || look.back === 'layer' ? mix(hair, hairSh, 0.5) : hairSh
  // The argument is the last row covered, whatever the size: fall(16) paints rows 5 to 16, or 8 to
  // 16 when oy is 3.
  const fall = (to: number): void => {
    if (flat) R(3, 5 + oy, 10, to - 4 - oy, colour)
    else R(doll.facing(9, 3), 5 + oy, 5, to - 4 - oy, colour)
  }
  // Single columns just outside the fall's 3 to 12, so they widen it from the front and back and
  // do nothing from the side.
  const strands = (row: number, h: number, c = colour): void => {
    if (!flat) return
    R(2, row, 1, h, c)
    R(13, row, 1, h, c)
  }
  switch (look.back) {
    case 'long':
      return fall(16)
    case 'hime':
      return fall(20)
    case 'wave':
      fall(16)
      return strands(9 + oy, 7)
    case 'flow':
      if (!flat) return fall(18)
      fall(17)
      // Each pair is where a tip starts and where it ends: two cells in row 18 narrow to one in
      // row 19, at the outer column.
      for (const [x, end] of [
        [3, 3],
        [11, 12],
      ] as const) {
        R(x, 18, 2, 1, colour)
        R(end, 19, 1, 1, colour)
      }
      return
    case 'layer':
      if (!flat) {
        fall(16)
        R(doll.facing(10, 3), 17, 4, 1, colour)
        return
      }
      fall(15)
      strands(9 + oy, 6)
      R(1, 14 + oy, 1, 1, colour)
      R(14, 14 + oy, 1, 1, colour)
      return
    case 'shoulder':
    case 'flick':
    case 'tail':
      return shortFall(doll, colour)
    case 'twin':
    case 'braids':
      if (!flat) R(doll.facing(9, 3), 5 + oy, 3, 11 - oy, hair)
      else if (look.back === 'twin') {
        // Twin tails end in row 15 for each size. The braids below keep their 14 rows instead, so
        // a small person's hang three rows lower.
        R(1, 5 + oy, 3, 11 - oy, hair)
        R(12, 5 + oy, 3, 11 - oy, hair)
      } else {
        for (const x of [1, 14]) {
          R(x, 6 + oy, 2, 14, hairSh)
          for (const row of [9, 13, 17]) R(x, row + oy, 2, 1, dark(hairSh, 0.25))
        }
      }
      return
    case 'twinwave':
      if (!flat) return R(doll.facing(10, 3), 3 + oy, 4, 14 - oy, hair)
      for (const [x, end] of [
        [0, 1],
        [13, 13],
      ] as const) {
        R(x, 3 + oy, 3, 14 - oy, hair)
        // The last row is two cells wide instead of three and keeps the inner columns, 1 and 2 or
        // 13 and 14.
        R(end, 17, 2, 1, hairSh)
      }
      return
    case 'side': {
      // The other side is used only from the front; from behind the tail is in column 0 either
      // way.
      const right = look.sideR && doll.view === 'front'
      if (!flat) return R(doll.facing(10, 2), 1 + oy, 4, 10, hair)
      R(right ? 12 : 0, 1 + oy, 4, 10, hair)
      const lotus = doll.worn('lotus', '#f0a0b8')
      // The flower sits where the tail meets the head and overlaps the tail's inner column, so it
      // has to come after the tail.
      if (lotus) R(right ? 11 : 3, oy, 2, 2, lotus)
      return
    }
    case 'hightail': {
      // Without tips this stays falsy and the tail keeps one colour. With them the last four rows
      // are coloured, 12 to 15 for a tall person. From behind, this style adds nothing here.
      const end = tips && dark(tips, 0.1)
      if (!flat) {
        R(doll.facing(12, 2), 2 + oy, 3, 14, hair)
        if (end) R(doll.facing(12, 2), 12 + oy, 3, 4, end)
      } else if (doll.view === 'front') {
        R(1, 3 + oy, 2, 13, hair)
        R(2, 2 + oy, 2, 2, hair)
        if (end) R(1, 12 + oy, 2, 4, end)
      }
    }
  }
}

function shortFall(doll: Doll, colour: Colour): void {
  const { R, look, tones, flat, oy } = doll
  // From the front a tail is hidden and from behind it is a narrow strip. From the side it goes on
  // to the same fall as shoulder hair.
  if (look.back === 'tail' && flat) {
    if (doll.view === 'back') R(7, 8 + oy, 3, 8, tones.hair)
    return
  }
  const ends = look.back === 'flick' && tones.tips ? dark(tones.tips, 0.18) : null
  if (flat) {
    R(3, 5 + oy, 10, 8, colour)
    if (look.back !== 'flick') return
    R(2, 11 + oy, 1, 2, colour)
    R(13, 11 + oy, 1, 2, colour)
    // The tips cover the last two rows of the fall and also the outer cells just painted, so the
    // flick ends in one colour from column 2 to 13.
    if (ends) R(2, 11 + oy, 12, 2, ends)
  } else {
    R(doll.facing(9, 3), 5 + oy, 4, 8, colour)
    if (!ends) return
    R(doll.facing(9, 3), 11 + oy, 4, 2, ends)
    R(doll.facing(13, 2), 11 + oy, 1, 1, ends)
  }
}

/** The hair on top, with what stands up from it. */
export function cap({ R, look, tones, flat, hy, view }: Doll): void {
  const { hair } = tones
  R(3, hy, 11, 3, hair)
  const { crown, ahoge } = look
  // The column at the back of the head, for loose hair in a side view.
  const tuft = view === 'left' ? 13 : 3
  // Only one branch applies: wind comes before a curl, a curl before spikes, and any other ahoge
  // shares the last branch with a messy crown.
  if (crown === 'wind') {
    if (flat) {
      R(2, hy + 1, 1, 2, hair)
      R(14, hy + 1, 1, 2, hair)
    } else R(tuft, hy + 1, 1, 2, hair)
  } else if (ahoge === 'curl') R(8, hy - 1, 2, 1, hair)
  else if (crown === 'spiky') {
    R(5, hy - 1, 1, 1, hair)
    R(8, hy - 2, 2, 2, hair)
    R(10, hy - 1, 2, 1, hair)
    if (flat) {
      R(2, hy + 1, 1, 2, hair)
      R(14, hy + 3, 1, 2, hair)
    } else R(tuft, hy + 1, 1, 2, hair)
  } else if (crown === 'messy' || ahoge) {
    R(4, hy - 1, 2, 1, hair)
    R(11, hy - 1, 2, 1, hair)
    const rise = crown === 'messy' ? 1 : 2
    // Starting at hy - rise keeps its foot on the hair: one row high for a messy crown, two
    // otherwise, which with hy = 2 means rows 0 and 1.
    R(8, hy - rise, 2, rise, hair)
  }
}

/** The back of the head. */
export function behindHead(doll: Doll): void {
  const { R, look, tones, hy } = doll
  const { hair, tips } = tones
  const shade = strand(doll)
  // Nine rows reach down to the trunk, which starts at hy + 9. Nape and short hair stop a row
  // earlier and leave the neck free.
  R(3, hy, 11, look.back === 'nape' || look.back === 'short' ? 8 : 9, hair)
  // A style without a case keeps only the plain block above. In the others the strands come after
  // the hair they lie on.
  switch (look.back) {
    case 'wolf':
      R(4, hy + 9, 2, 1, hair)
      R(11, hy + 9, 2, 1, hair)
      R(8, hy + 2, 1, 6, shade)
      return
    case 'flick':
      R(3, hy + 2, 1, 5, shade)
      R(13, hy + 2, 1, 5, shade)
      R(8, hy + 1, 1, 5, shade)
      if (tips) R(3, hy + 7, 11, 2, tips)
      return
    case 'wave':
      R(3, hy + 8, 11, 6, hair)
      R(2, hy + 9, 13, 4, hair)
      R(4, hy + 14, 3, 1, hair)
      R(9, hy + 14, 3, 1, hair)
      R(6, hy + 2, 1, 11, shade)
      R(10, hy + 3, 1, 10, shade)
      if (tips) {
        // Painted after the strands, so the tips also hide the strands' lower ends.
        R(3, hy + 11, 11, 3, tips)
        R(2, hy + 11, 13, 2, tips)
      }
      return
    case 'layer':
      R(2, hy + 8, 13, 3, hair)
      R(4, hy + 11, 2, 1, hair)
      R(7, hy + 11, 3, 1, hair)
      R(11, hy + 11, 2, 1, hair)
      R(5, hy + 3, 1, 8, shade)
      R(11, hy + 3, 1, 8, shade)
      R(8, hy + 2, 1, 9, shade)
      return
  }
}

/** Locks beside the face, the fringe, the streak. */
export function frontHair(doll: Doll): void {
  // The streak goes last because it lies across both the locks and the fringe.
  sideLocks(doll)
  fringe(doll)
  streak(doll)
}

function sideLocks(doll: Doll): void {
  const { R, look, tones, hy } = doll
  const { hair, hairSh, tips } = tones
  const shade = strand(doll)
  // The hair on top fills the rows from hy to hy + 2, so locks begin at hy + 3, directly below it.
  const locks = (h: number): void => {
    R(3, hy + 3, 2, h, hair)
    R(12, hy + 3, 2, h, hair)
  }
  const pair = (left: number, right: number, row: number, h: number, colour: Colour): void => {
    R(left, hy + row, 1, h, colour)
    R(right, hy + row, 1, h, colour)
  }
  switch (look.sides) {
    case 'none':
      return
    case 'flick': {
      // Without tips the ends take the hair colour, and only the mixed row at hy + 7 sets them
      // apart. That row must follow the ends, since it replaces their first row.
      const ends = tips ?? hair
      locks(6)
      pair(3, 13, 3, 4, shade)
      R(12, hy, 2, 3, shade)
      R(3, hy + 7, 2, 2, ends)
      R(12, hy + 7, 2, 2, ends)
      return pair(3, 13, 7, 1, mix(ends, hairSh, 0.3))
    }
    case 'feather':
      locks(5)
      pair(2, 14, 4, 2, hair)
      return pair(4, 12, 4, 4, shade)
    case 'wave':
      locks(9)
      pair(2, 14, 6, 5, hair)
      pair(3, 13, 4, 6, shade)
      if (tips) {
        // Rows 10 and 11 below hy: the end of the nine-row locks, together with the outer column
        // beside them.
        R(2, hy + 10, 2, 2, tips)
        R(13, hy + 10, 2, 2, tips)
      }
      return
    case 'layer':
      locks(8)
      pair(2, 14, 7, 3, hair)
      pair(3, 13, 4, 5, shade)
      return R(12, hy, 2, 3, shade)
    default:
      // Long locks get six rows; an unset or otherwise unlisted value gets three.
      locks(look.sides === 'long' ? 6 : 3)
  }
}

function fringe({ R, look, tones: { hair }, hy }: Doll): void {
  // Rows count from hy, and row 3 is the first one below the hair on top, where the forehead
  // begins.
  const at = (x: number, row: number, w: number, h = 1): void => R(x, hy + row, w, h, hair)
  switch (look.bangs) {
    case 'neat':
    case 'parted':
      return
    case 'blunt':
      return at(4, 3, 9)
    case 'eye':
      at(5, 3, 4, 2)
      return at(10, 3, 2)
    case 'hide':
      at(4, 3, 5, 2)
      return at(10, 3, 2)
    case 'swoop':
      at(5, 3, 5)
      at(8, 4, 2)
      return at(4, 3, 1, 2)
    case 'sweep':
      at(8, 3, 1, 2)
      at(5, 3, 2, 2)
      break
    case 'wisp':
      // Wisp and sweep both go on to the two pieces below. These leave column 8 open between them,
      // and this strand fills it, one row longer.
      at(8, 3, 1, 2)
  }
  at(5, 3, 3)
  at(9, 3, 2)
}

const STREAKS: Readonly<Record<string, number>> = { r: 11, c: 7 }

/**
 * The shape decides before the side: lock and under stay in column 4 whatever streakSide says.
 */
function streak({ R, look, tones, hy }: Doll): void {
  if (!tones.streak) return
  if (look.streakShape === 'lock') R(4, hy + 2, 1, 7, tones.streak)
  else if (look.streakShape === 'under') R(4, hy + 6, 1, 3, tones.streak)
  else if (look.streakSide === 'c') R(7, hy + 2, 1, 2, tones.streak)
  else R(STREAKS[look.streakSide ?? ''] ?? 4, hy + 2, 2, look.sides === 'long' ? 7 : 3, tones.streak)
}

/**
 * Rows of the lock in a side view. Styles that are not listed, such as none, get no lock, and
 * sideHair stops before it.
 */
const SIDE_LOCKS: Readonly<Partial<Record<NonNullable<Look['sides']>, number>>> = {
  long: 5,
  layer: 7,
  wave: 7,
  feather: 4,
  flick: 4,
}

/** The head's hair from the side. */
export function sideHair(doll: Doll): void {
  const { R, look, tones, hy } = doll
  const { hair, tips } = tones
  // Covers the rear of the head: columns 8 to 12 facing left, 4 to 8 facing right. The two starts
  // mirror each other by 17 - x - w, which a change to the width must keep.
  R(doll.facing(8, 4), hy + 2, 5, 5, hair)
  R(doll.facing(4, 11), hy + 3, 2, 1, hair)
  const lock = look.sides && SIDE_LOCKS[look.sides]
  if (!lock) return
  const x = doll.facing(11, 4)
  R(x, hy + 4, 2, lock, hair)
  if (look.sides === 'feather') R(doll.facing(13, 3), hy + 5, 1, 2, hair)
  // The flick's lock is 4 rows from hy + 4, so these tips replace exactly its last two.
  if (look.sides === 'flick') R(x, hy + 6, 2, 2, tips ?? hair)
}
