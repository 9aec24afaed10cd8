// Materials that come in lines of three tiers: `sasil1`, `sasil2`, `sasil3`.
import { glint } from '../../kit.ts'
import type { IconPainter, IconPen } from '../../raster.ts'
import { BLADES, type MaterialPainter } from './blades.ts'
import { CHARMS } from './charms.ts'
import { SPOILS } from './spoils.ts'

/** Line to painter. */
export const MAT_ART: Readonly<Record<string, MaterialPainter>> = { ...BLADES, ...CHARMS, ...SPOILS }

export const MATERIALS: Readonly<Record<string, IconPainter>> = Object.fromEntries(
  Object.entries(MAT_ART).flatMap(([line, paint]) =>
    ([1, 2, 3] as const).map((tier) => [
      `${line}${tier}`,
      (p: IconPen) => {
        paint(p, tier)
        glint(p, tier)
      },
    ]),
  ),
)
