// The scene of every cone, by its id.
//
// To add one, write a `ConeScene` in a file of `scenes/` and name it below; the files in its subfolders export nothing
// but scenes, each under its cone's id, and are taken whole. A pack or a mode keeps its scenes in the `cone-art.ts` of its
// own folder, and merges them as it loads: `Object.assign(CONE_SCENES, { vault, battery })`.
//
//   export const harbour: ConeScene = (b) => {
//     b.sky(['#0a1030', '#3a4a8a'])            // first, so that no pixel stays transparent
//     b.stars(40, 7, 0, 80)
//     b.bust(look('lablun', { closed: true }), 50, 96, 80)
//     b.front()                                // if wanted: all that follows gets a dark outline
//     b.poly('#c8a040', [10, 140, 20, 110, 30, 140])
//   }
//
// The grid is 100 × 140 at every size. brush.ts has the strokes; curves.ts arcs, bows, bands and rounded corners as lists of
// points; pens.ts tapered strokes, scatter and blossoms; scenery.ts land, sky and weather; props.ts gems, roses and the
// like; people.ts `look`, `GIRL`, hands, and `halfLength` for a bust with the body that belongs under it.
// A scene is the same every time: scatter comes from `hash`. What is thinner than 1 unit is lost on the cards
// of a list, so the subject has to read by its large shapes and by light against dark.
//
//   npm run look -- cone-list                      every cone as lists show it
//   npm run look -- cone-small --size 3            every painted one, as small
//   npm run look -- cone-cards                     every painted one, large
//   npm run look -- cone-sizes/amber --size 2      one of them at all the sizes of the game
//   npm run bench                                  tells among the rest what a first painting costs
import type { ConeScene } from './brush.ts'
import { amber } from './scenes/amber.ts'
import { blackHole } from './scenes/black-hole.ts'
import { collapsing } from './scenes/burning-tower.ts'
import { sneering } from './scenes/carnival-mask.ts'
import { chorus } from './scenes/chorus.ts'
import { dripazhe } from './scenes/daisies.ts'
import { postop } from './scenes/doctor.ts'
import { goodluck } from './scenes/fortune.ts'
import { arrows } from './scenes/glade.ts'
import { trend } from './scenes/globe.ts'
import { cornucopia } from './scenes/harvest.ts'
import * as crimson from './scenes/heroes/crimson.ts'
import * as daylight from './scenes/heroes/daylight.ts'
import * as nightSkies from './scenes/heroes/night-skies.ts'
import * as towns from './scenes/heroes/towns.ts'
import * as winter from './scenes/heroes/winter.ts'
import { databank } from './scenes/library.ts'
import { memories } from './scenes/photograph.ts'
import * as dreamers from './scenes/portraits/dreamers.ts'
import * as guardians from './scenes/portraits/guardians.ts'
import * as pairs from './scenes/portraits/pairs.ts'
import { goodnight } from './scenes/sleeper.ts'
import { swordplay } from './scenes/sword-lesson.ts'
import { geniuses } from './scenes/tea.ts'
import * as blades from './scenes/things/blades.ts'
import * as darkPlaces from './scenes/things/dark-places.ts'
import * as heavens from './scenes/things/heavens.ts'
import * as meadows from './scenes/things/meadows.ts'
import * as stillLifes from './scenes/things/still-lifes.ts'
import * as theatre from './scenes/things/theatre.ts'

export const CONE_SCENES: Record<string, ConeScene> = {
  arrows,
  cornucopia,
  collapsing,
  amber,
  void: blackHole,
  chorus,
  databank,
  trend,
  swordplay,
  dripazhe,
  geniuses,
  memories,
  goodnight,
  postop,
  goodluck,
  sneering,
  ...crimson,
  ...daylight,
  ...nightSkies,
  ...towns,
  ...winter,
  ...dreamers,
  ...guardians,
  ...pairs,
  ...blades,
  ...darkPlaces,
  ...heavens,
  ...meadows,
  ...stillLifes,
  ...theatre,
}
