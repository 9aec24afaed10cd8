// What the foes of a wave are worth, and which elements a node asks for.
import { ENEMIES } from '../../core/content/foes.ts'
import type { ElementId } from '../../core/elements.ts'
import { FOE_PLACES } from '../../world/battles/foe-places.ts'
import { PIGGY } from './foe.ts'
import { SEASONS } from './seasons.ts'
import { TUN } from './tuning.ts'
import type { DrelmKind, DrelmNode, DrelmSeason, DrelmValue, DrelmWave } from './types.ts'

const TOLD_ELEMENTS = 2

const worth = ({ d, k }: DrelmValue): number => d + k

export function kindOf(id: string): DrelmKind {
  if (id === PIGGY) return 'dazazar'
  const { boss, elite } = ENEMIES[id]
  return boss ? 'boss' : elite ? 'elite' : 'normal'
}

/** Bosses and elites, of whom only so many stand on the field. */
export const special = (id: string): boolean => ENEMIES[id].boss || ENEMIES[id].elite

export const poolSize = ({ pool }: DrelmWave): number => pool.reduce((sum, [, count]) => sum + count, 0)

/** What every foe of a wave is worth; `wi` is the wave's index in its node. Elites and piggy banks share what the others leave. */
export function valuesOf(wave: DrelmWave, wi: number): Readonly<Record<string, DrelmValue>> {
  if (wave.vals) return wave.vals
  const counts: Record<DrelmKind, number> = { normal: 0, elite: 0, boss: 0, dazazar: 0 }
  for (const [id, count] of wave.pool) counts[kindOf(id)] += count
  const rest = TUN.waveValue[wi] - counts.normal * worth(TUN.normal) - counts.boss * worth(TUN.boss)
  const share = (rows: Readonly<Record<number, DrelmValue>>, count: number): DrelmValue => rows[rest / count]
  const values = {
    normal: TUN.normal,
    boss: TUN.boss,
    elite: share(TUN.elite, counts.elite),
    dazazar: share(TUN.dazazar, counts.dazazar),
  }
  wave.vals = Object.fromEntries(wave.pool.map(([id]) => [id, values[kindOf(id)]]))
  return wave.vals
}

export function waveSum(wave: DrelmWave, wi: number): number {
  const values = valuesOf(wave, wi)
  return wave.pool.reduce((sum, [id, count]) => sum + count * worth(values[id]), 0)
}

/** The elements that most of a node's points are weak to. */
export function recOf({ waves }: DrelmNode): ElementId[] {
  const weight = new Map<ElementId, number>()
  waves.forEach((wave, wi) => {
    const values = valuesOf(wave, wi)
    for (const [id, count] of wave.pool) {
      if (id === PIGGY) continue
      for (const e of ENEMIES[id].weak) weight.set(e, (weight.get(e) ?? 0) + count * worth(values[id]))
    }
  })
  return [...weight]
    .sort(([a, x], [b, y]) => y - x || (a < b ? -1 : 1))
    .slice(0, TOLD_ELEMENTS)
    .map(([e]) => e)
}

FOE_PLACES.push({
  name: 'Гриплут',
  foes: () =>
    new Set(
      SEASONS.flatMap(({ stages }) =>
        stages.flatMap(({ nodes }) => nodes.flatMap(({ waves }) => waves.flatMap(({ pool }) => pool.map(([id]) => id)))),
      ),
    ),
})

export const seasonOf = (id: string): DrelmSeason | undefined => SEASONS.find((season) => season.id === id)
