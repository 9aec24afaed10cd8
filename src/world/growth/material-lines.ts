// The lines of tiered materials, and where each material is found.
import { CALYX } from '../../core/content/calyx.ts'
import { ITEMS } from '../../core/content/items.ts'
import { TRACE_PATH_LINES } from '../../core/content/traces.ts'
import type { PathId } from '../../core/elements.ts'
import { addEnTables } from '../../core/english/tables.ts'
import { inLang, t } from '../../core/language.ts'

/** Counts by item. */
export type Items = Record<string, number>

/** So many of a line's item of this tier. */
export type Tiered = readonly [tier: 1 | 2 | 3, count: number]

export const tiered = (line: string, part?: Tiered): Items => (part ? { [line + part[0]]: part[1] } : {})

/** Turns groups, each a text of ids, into the group of every id. */
export const byMember = <Group extends string>(groups: Record<Group, string>): Readonly<Record<string, Group>> =>
  Object.fromEntries(
    (Object.keys(groups) as Group[]).flatMap((group) => (groups[group].match(/\S+/g) ?? []).map((id) => [id, group])),
  )

/** Lines of foe materials, with who leaves them: as it follows "Остаётся после", and by itself. */
export const TRACE_FOE_LINES: Readonly<Record<string, readonly [after: string, foes: string]>> = {
  legion: ['тварей Вома и Роя', 'твари Вома и Рой'],
  core: ['порождений Панефокс и теней', 'порождения Панефокс и тени'],
  ancient: ['старых автоматонов', 'старые автоматоны'],
  silver: ['стражников и бродяг', 'стражники и бродяги'],
  scion: ['выродков Трокзела', 'выродки Трокзела'],
  artifex: ['заводных зверей и патрулей', 'заводные звери и патрули'],
}

addEnTables({ TRACE_FOE_LINES })

/** The lines of a kind of material, in the order in which swaps draw on them. */
export function linesOf(id: string): string[] {
  const mat = ITEMS[id]?.mat
  if (mat === 'foe') return Object.keys(TRACE_FOE_LINES)
  return mat === 'path' ? Object.keys(TRACE_PATH_LINES) : []
}

export const pathLine = (path: PathId): string =>
  Object.keys(TRACE_PATH_LINES).find((line) => TRACE_PATH_LINES[line][0] === path) ?? path

/** A synthesis takes three of a tier for one of the next, a swap two of one line for one of another. */
export const SYNTH_RATE = 3
export const SWAP_RATE = 2

/** Every synthesis of a material from the tier below. */
export const synthList = (): { from: string; to: string }[] =>
  [...Object.keys(TRACE_PATH_LINES), ...Object.keys(TRACE_FOE_LINES)].flatMap((line) =>
    [1, 2].map((tier) => ({ from: `${line}${tier}`, to: `${line}${tier + 1}` })),
  )

/** No golden domain holds the foes that leave these. */
const SOLD_LINES = ['scion', 'artifex']

/** Where an item is found, as the player is told; empty when nothing is known. */
export function traceSource(id: string): string {
  const { src, mat, line } = ITEMS[id] ?? {}
  const hidden = CALYX.find((domain) => domain.mat === id && domain.by)
  if (hidden) return `${src} ${hidden.by}`
  if (src || !line) return src ?? ''
  if (mat === 'foe') {
    const sold = SOLD_LINES.includes(line)
    const elsewhere = sold ? 'Снабжение (Неугасаемый пепел), синтез и обмен.' : 'Золотые чашелисты, синтез и обмен.'
    return `${t('Остаётся после', 'Left by')} ${TRACE_FOE_LINES[line][0]}. ${inLang(elsewhere)}`
  }
  const domain = CALYX.find(({ reward, path }) => reward === 'path' && path === TRACE_PATH_LINES[line]?.[0])
  return (domain?.name ?? t('Багровый чашелист', 'Crimson Chashelist')) + t(', синтез и обмен.', ', synthesis and exchange.')
}
