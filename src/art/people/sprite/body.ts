// The walking sprite of a person, from the shadow on the ground to the hat.
import type { Dir } from '../../../world/map-def.ts'
import type { Look } from '../look.ts'
import { arms, belts, overTrunk } from './arms.ts'
import { staff, tails, witchCape } from './behind.ts'
import { carried } from './carried.ts'
import type { Cells } from './cells.ts'
import { chest } from './chest.ts'
import { coatCells } from './coat-cells.ts'
import { Doll } from './doll.ts'
import { lowerGarments, trunk } from './garments.ts'
import { backHair } from './hair.ts'
import { head } from './head.ts'
import { headwear } from './headwear.ts'
import { legs } from './legs.ts'

/**
 * Builds one Doll for the look, direction and frame, and hands it to each painter in turn. The
 * order of calls is the order of depth, since later paint replaces earlier cells: back hair and
 * tails lie lowest, arms go over the coat, and the head and headwear come last.
 */
export function spriteBody(cells: Cells, look: Look, dir: Dir, frame: number): void {
  const doll = new Doll(cells, look, dir, frame)
  backHair(doll)
  cells.shadow(4, 22, 8)
  tails(doll)
  legs(doll)
  lowerGarments(doll)
  trunk(doll)
  coatCells(doll)
  chest(doll)
  arms(doll)
  overTrunk(doll)
  belts(doll)
  witchCape(doll)
  // Seen from the side, the staff stands in front of the cape and arms, so it waits until they are
  // painted.
  if (!doll.flat) staff(doll)
  carried(doll)
  head(doll)
  headwear(doll)
}
