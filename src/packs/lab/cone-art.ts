// The paintings on the cones of the closed test.
import { dark } from '../../art/colours.ts'
import type { ConeScene } from '../../art/cones/brush.ts'
import { polar, tapered } from '../../art/cones/pens.ts'
import { portrait } from '../../art/cones/people.ts'
import { GOLD_LIGHT, paper } from '../../art/cones/props.ts'
import { CONE_SCENES } from '../../art/cones/scene-table.ts'
import { backdrop, rays, sparkles } from '../../art/cones/scenery.ts'

/** A reviewer among the pages that she has marked in red. */
const davezovade: ConeScene = (b) => {
  backdrop(b, ['#140c30', '#38246c', '#6848a8'], '#d0b0ff')
  b.stars(40, 42, 0, 140)
  for (let i = 0; i < 7; i++) {
    // The angle goes from 2.9 to 6.5 in steps of 0.6, which leaves the lower part of the ring free
    // for the portrait. The tilt runs along with it from -0.9 to 0.9, so the middle page (i = 3)
    // hangs straight.
    const [x, y] = polar(50, 66, 2.9 + 0.6 * i, 38, 46)
    paper(b, x, y, 0.3 * (i - 3), 2)
    // A tick: a short stroke down to the right, then a long one up.
    b.line('#e02840', [x - 3, y + 3, x, y + 6, x + 6, y - 3], 1.3)
  }
  b.front()
  portrait(b, 'loplas', 50, 88, 74, { mood: 'sly' })
}

/** A list of presents that has no end. */
const zader: ConeScene = (b) => {
  backdrop(b, ['#38102c', '#8c3048', '#e88868'], '#ffd8a0')
  rays(b, 40, 64, 14, '#ffe8c0')
  sparkles(b, 9, 21, '#ffe8a8')
  b.poly(
    '#faf0d8',
    tapered(
      [80, 14, 80, 60, 80, 126],
      24,
      () => 11,
      (t) => 4 * Math.sin(8 * t),
    ),
  )
  // The written rows swing by the same 4 as the strip of paper, so that they stay on it; change
  // both swings together. Widths alternate between 11 for odd rows and 14 for even ones, like
  // lines of uneven length. The rows run from y 22 to y 102.
  for (let i = 1; i < 12; i++) b.rect('#a08868', 73 - 4 * Math.sin(0.64 * i), 14 + 8 * i, 14 - 3 * (i % 2), 1.2)
  b.line('#d8b880', [68, 14, 92, 14], 5)
  b.front()
  portrait(b, 'rebozhyx', 38, 80, 70)
  // The boxes come after the portrait, to stand in front of her. Each is 26 wide and reaches down
  // to 142, and their centres are 32 apart, which leaves gaps of 6. Only the height differs,
  // through top.
  for (const [x, top, wrapping] of [
    [16, 114, '#48a8d8'],
    [80, 108, '#58b868'],
    [48, 120, '#e84868'],
  ] as const) {
    b.shape(wrapping, dark(wrapping, 0.5), [x - 13, top, x + 13, top, x + 13, 142, x - 13, 142])
    b.rect(GOLD_LIGHT, x - 2, top, 4, 34)
    // Two loops make the bow. The side flips both the offset and the tilt, so they mirror each
    // other.
    for (const side of [-1, 1]) b.ring(GOLD_LIGHT, x + 5 * side, top - 3, 4.6, 2.2, 1.6, -0.5 * side)
  }
}

// Importing the module is enough to add both scenes to the shared table. The shorthand makes the
// constants' names the keys, and these are the cone ids that fights use, so renaming a constant
// would lose its picture.
Object.assign(CONE_SCENES, { davezovade, zader })
