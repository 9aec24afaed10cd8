// Lithux: the shadow behind him opens six eyes and takes his place.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'

/**
 * Draws the cut-in of the ultimate from the clock alone, in three stages that follow one another.
 * Until 0.85 a dark shadow grows behind the hero, by 1.05 the painted nightmare has replaced him,
 * and until 1.6 it roars with rings and sparks. `unveilTheNightmare` works out the progress of
 * each stage and passes it to the two helpers, which keep no state. Later calls paint over earlier
 * ones, so the sky and the cells must come first.
 */
const { dying, eOut, flash, FLOOR, hero, hexCorners, lerp, LW, path, placed, rgba, seg, addGlow, shockRing, skyOf } = Kit

/** The nightmare is painted once, as it stands at last, whole between the bands. Its shadow grows beyond that, with all eyes above him. */
const WHOLE = 192

/** In hundredths of its size. */
const EYES = [
  [44.6, 19],
  [46.2, 24.4],
  [45.6, 30],
  [55.4, 19],
  [53.8, 24.4],
  [54.4, 30],
]
/**
 * Colour and final radius. All three rings start together at one centre and drift apart because
 * each grows towards its own size.
 */
const ROARS = [
  ['#ffb060', 170],
  ['#c890ff', 200],
  ['#c890ff', 230],
] as const

function honeycomb(g: Context, a: number): void {
  for (let row = -4; row <= 4; row++) {
    for (let column = -7; column <= 7; column++) {
      // For cells of radius 14, columns are 1.73 radii apart and rows 1.5, with odd rows shifted
      // by half a cell.
      const dx = 24.25 * (column + (row % 2 ? 0.5 : 0))
      const dy = 21 * row
      // Distance from the centre, where 1 is the rim of an ellipse 156 wide and 100 high to each
      // side. Opacity falls from 1.1 of `a` in the middle to 0.1 of it at the rim.
      const out = Math.hypot(dx / 156, dy / 100)
      // Half of every cell: its neighbours draw the rest.
      if (out < 1) path(g, rgba('#ff7a3a', a * (1.1 - out)), 1, hexCorners(160 + dx, 130 + dy, 14).slice(0, 8))
    }
  }
}

function nightmare(S: Kit.CineStage, grown: number, turned: number): void {
  const { g } = S
  // The shadow swells from 150 to 236, then settles to 192 as `turned` reaches 1. The scale goes
  // from about 1.23 back to exactly 1, so the finished picture stands at its own size.
  const size = lerp(lerp(150, 236, grown), WHOLE, turned)
  const feet = 226
  placed(g, 160, feet, 0, size / WHOLE, () => {
    // The shadow stays underneath until the painted figure is fully opaque, so no gap shows during
    // the change.
    if (turned < 1) S.foe('lithux_nightmare', 0, 0, WHOLE, { a: 0.18 + 0.3 * grown, tint: '#0a0410', ta: 0.75 })
    if (turned > 0) S.foe('lithux_nightmare', 0, 0, WHOLE, { a: turned })
  })
  for (const [x, y] of EYES)
    addGlow(g, 160 + ((x - 50) * size) / 100, feet + ((y - 100) * size) / 100, 6, '#ffe040', 0.4 + 0.6 * grown)
}

function unveilTheNightmare(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const grown = eOut(seg(t, 0.25, 0.85))
  const turned = seg(t, 0.85, 1.05)
  const roar = eOut(seg(t, 1.05, 1.6))
  const roaring = dying(t, 1.05, 1.6)

  skyOf(g, '#05040c', '#2a1006', [0.6, '#1a0a14'])
  honeycomb(g, 0.25 + 0.5 * grown)
  Kit.embers(g, T, 30, 1, 0, LW, FLOOR, '#ffb060')
  Kit.embers(g, T, 30, 2, 0, LW, FLOOR, '#ff6a20')
  nightmare(S, grown, turned)
  if (turned < 1) hero(S, P, 160, 262, { a: 1 - turned })
  // The sine is 0 at both ends of the change and 1 halfway, so the flash hides the moment when
  // hero and nightmare are both half visible.
  if (turned > 0 && turned < 1) flash(g, '#f0e0ff', 0.75 * S.flashFrom(0.85) * Math.sin(Math.PI * turned))
  addGlow(g, 160, 110, 150 * roar, '#a060ff', 0.6 * roaring)
  for (const [col, r] of ROARS) shockRing(g, col, 3, 160, 110, r * roar, roaring)
  if (roaring > 0) Kit.sparks(g, T, 160, 110, 30, 4, '#ffb060', 140)
}

// The length of 1.6 is also where the roar ends, and the `break` sound at 0.85 marks the start of
// the change. New timings in `unveilTheNightmare` have to be carried over here.
Kit.addFilms('scar', {
  ult: {
    line: 'Жил-был ягнёнок. И вот он уснул…',
    side: 'r',
    d: 1.6,
    sfx: [
      [0.1, 'glint'],
      [0.4, 'rumble'],
      [0.85, 'break'],
      [1.15, 'crit'],
    ],
    act: unveilTheNightmare,
  },
})
