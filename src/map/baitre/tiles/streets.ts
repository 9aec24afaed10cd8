// Streets and squares: cobbles, flags, trodden earth, boards.
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { TileEnv } from '../../lands/kit.ts'
import { seams } from '../../lands/seams.ts'
import { boards } from '../../tiles/boards.ts'
import { cobbles } from '../../tiles/cobbles.ts'
import type { TownPalette } from '../lands.ts'

const { floor } = Math

/** Here and there something grows between the stones. */
function weeds(P: TilePen, { grass: [base, lit, dark], bloom }: TownPalette, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(13 * x + n, 7 * y + 3 * n, 219)
  if (r(1) < 0.84) return
  for (let i = 0; i < 5; i++) {
    const [wx, wy] = [3 + floor(9 * r(i + 2)), 4 + floor(8 * r(i + 8))]
    P(wx, wy, 1, 3, dark)
    P(wx + 1, wy - 1, 1, 3, i % 2 ? lit : base)
  }
  if (r(1) > 0.95) P(7, 5, 2, 2, bloom[floor(r(14) * bloom.length)])
}

function square(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv): void {
  P(0, 0, 16, 16, base)
  P(0, 0, 16, 1, lit)
  P(0, 0, 1, 16, lit)
  P(15, 0, 1, 16, dark)
  P(0, 15, 16, 1, dark)
  if ((x + y) % 2) P.tri([8, 3, 13, 8, 8, 13, 3, 8], lit)
}

function street(P: TilePen, [base, lit, dark]: Tones, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(13 * x + n, 7 * y + 3 * n, 213)
  P(0, 0, 16, 16, base)
  for (let i = 0; i < 6; i++) P(floor(14 * r(i)) + 1, floor(14 * r(i + 7)) + 1, 2, 1, i % 2 ? lit : dark)
}

function paving(P: TilePen, Z: TownPalette, kind: string, e: TileEnv): boolean {
  if (kind === 'floor') cobbles(P, Z.cobble, e.x, e.y)
  else if (kind === 'road') cobbles(P, Z.flag, e.x, e.y, 5, 6)
  else if (kind === 'floor5') square(P, Z.flag, e)
  else if (kind === 'floor2') street(P, Z.street, e)
  else if (kind === 'floor4') boards(P, Z.wood, e.x, e.y, e.runsDown())
  else return false
  return true
}

const LIE = { laid: ['road', 'floor2', 'floor5'], loose: ['floor'] }

/** False for what a town has in common with the open country. */
export function townFloor(P: TilePen, Z: TownPalette, kind: string, e: TileEnv): boolean {
  if (!paving(P, Z, kind, e)) return false
  seams(P, kind, e, LIE, (beside) => paving(P, Z, beside, e))
  if (kind === 'floor' && !Z.dungeon) weeds(P, Z, e)
  return true
}
