// The trace trees of the heroes, by kit, and who leaves their materials.
import type { PathId } from '../elements.ts'

export interface TraceDef {
  /** The eidolons change how the kit fights and give no flat stats. */
  eidFx?: boolean
}

export const TRACES: Record<string, TraceDef> = {}

/** What an aether domain pays at each tier. */
export const AETHER_CALYX: Record<string, number>[] = [
  { aether1: 3 },
  { aether1: 3, aether2: 1 },
  { aether2: 3, aether1: 2 },
  { aether3: 1, aether2: 2 },
]

/** Lines of Path materials: the Path, and its name behind the word "Path". The items are the line with 1, 2 and 3. */
export const TRACE_PATH_LINES: Readonly<Record<string, readonly [path: PathId, name: string]>> = {
  shyhax: ['shyhax', 'Шихакс'],
  sasil: ['sasil', 'Сасил'],
  nyden: ['nyden', 'Ниден'],
  bive: ['bive', 'Биве'],
  zebrath: ['zebrath', 'Зебрат'],
  glaiqua: ['glaiqua', 'Глайква'],
  gadrates: ['gadrates', 'Гадратес'],
  vagren: ['vagren', 'Вагрен'],
  glaiklor: ['glaiklor', 'Глайклор'],
}

/** The line of materials that foes of a family leave. Some leave none. */
export const TRACE_FOE_OF_FAMILY: Readonly<Record<string, string | undefined>> = {
  tydem: 'legion',
  swarm: 'legion',
  spawn: 'core',
  shade: 'core',
  ethereal: 'core',
  automaton: 'ancient',
  thyplazhu: 'silver',
  vagrant: 'silver',
  gadrigru: 'silver',
  ingenium: 'artifex',
  patrol: 'artifex',
  abomination: 'scion',
}
