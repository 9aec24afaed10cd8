// What the atlas reads from the tables alone, whatever was played: the order of its nodes, and who and what is in a beat.
import { CHARS } from '../../../core/content/heroes.ts'
import { QUESTS } from '../../../core/content/quests.ts'
import { SPEAKERS } from '../../../core/content/speakers.ts'
import { afterLangSwitch } from '../../../core/english/tables.ts'
import { isRecord } from '../../../core/outside-data.ts'
import { GROBRAX_MISSIONS, type MissionDef } from '../../../world/missions/main-line.ts'
import { isRecap, sceneIndex, sceneSteps } from '../../../world/scenes/story-index.ts'
import type { ScriptStep } from '../../../world/script.ts'
import { SCRIPTS } from '../../../world/tables.ts'
import { ATLAS, ATLAS_WORLDS, type Lane } from './table/atlas.ts'

/** A main mission or a quest, as the atlas sees both. */
export interface MissionView {
  name: string
  desc: string
  type: Exclude<Lane, 'meet'>
  ch: string | null
  face: string | null
  area: string | null
  /** Only a main mission has one. */
  row?: MissionDef
}

const casts = new Map<string, string[]>()
const flagSets = new Map<string, Set<string>>()
let owners: Map<string, string> | undefined

export function resetAtlasCaches(): void {
  casts.clear()
  flagSets.clear()
  owners = undefined
}
afterLangSwitch(resetAtlasCaches)

export function missionDef(id: string): MissionView | null {
  const row = GROBRAX_MISSIONS.find((mission) => mission.id === id)
  if (row) return { name: row.name, desc: row.desc, type: 'grobrax', ch: row.ch, face: row.face, area: row.area, row }
  if (!QUESTS[id]) return null
  const { name, desc = '', type = 'comp', ch = null, face = null, area = null } = QUESTS[id]
  return { name, desc, type, ch, face, area }
}

export const worldRow = (world: string | null) => ATLAS_WORLDS.find(({ id }) => id === world)

export const worldOfChapter = (ch: string | null): string | null =>
  ATLAS_WORLDS.find(({ chapters }) => chapters.includes(ch ?? ''))?.id ?? null

/** Chapter by chapter: the main missions, then the quests. */
export function atlasMissionIds(world: string | null): string[] {
  const missions = [...GROBRAX_MISSIONS, ...Object.entries(QUESTS).map(([id, { ch }]) => ({ id, ch }))]
  return (worldRow(world)?.chapters ?? []).flatMap((chapter) =>
    missions.filter(({ id, ch }) => ch === chapter && ATLAS.NODES[id]).map(({ id }) => id),
  )
}

export function atlasMeetIds(world: string): string[] {
  const order = atlasMissionIds(world)
  const position = (id: string): number => order.indexOf(ATLAS.MEETS[id].after ?? '')
  return Object.keys(ATLAS.MEETS)
    .filter((id) => ATLAS.MEETS[id].world === world)
    .sort((a, b) => position(a) - position(b) || a.localeCompare(b))
}

export const nodeBeats = (node: string): readonly string[] => (ATLAS.MEETS[node] ?? ATLAS.NODES[node])?.beats ?? []

export function beatOwner(beat: string): string | null {
  owners ??= new Map(
    Object.entries({ ...ATLAS.NODES, ...ATLAS.MEETS }).flatMap(([id, { beats }]) => beats.map((one) => [one, id] as const)),
  )
  return owners.get(beat) ?? null
}

export const beatTitle = (beat: string): string => sceneIndex().get(beat)?.step.recap ?? beat

/** The steps of a beat after its recap. */
export function beatSpan(beat: string): ScriptStep[] {
  const scene = sceneIndex().get(beat)
  const steps = scene ? sceneSteps(scene).slice(1) : []
  const next = steps.findIndex(isRecap)
  return next < 0 ? steps : steps.slice(0, next)
}

/** The speaker of every line. */
export const scanCast = (steps: readonly ScriptStep[]): string[] =>
  steps
    .flatMap((step) => (typeof step === 'string' && !step.startsWith('#') ? step.split(/[|=]/, 1) : []))
    .filter((speaker) => speaker !== '@' && (Object.hasOwn(SPEAKERS, speaker) || Object.hasOwn(CHARS, speaker)))

export function beatCast(beat: string): readonly string[] {
  if (!casts.has(beat)) casts.set(beat, scanCast(beatSpan(beat)))
  return casts.get(beat)!
}

/** The script that the lines which a step makes lead on to. */
export function scriptAfterLines(step: ScriptStep): string | undefined {
  const then = typeof step === 'object' && 'lines' in step && isRecord(step.arg) ? step.arg.then : undefined
  return typeof then === 'string' && SCRIPTS[then] ? then : undefined
}

function scanFlags(beat: string): Set<string> {
  const flags = new Set<string>()
  const entered = new Set<string>()
  const walk = (steps: readonly ScriptStep[]): void => {
    for (const step of steps) {
      if (typeof step === 'string') continue
      if ('flag' in step) flags.add(String(step.flag))
      const next = 'script' in step ? String(step.script) : scriptAfterLines(step)
      if (!next || entered.has(next) || !SCRIPTS[next] || SCRIPTS[next].some(isRecap)) continue
      entered.add(next)
      walk(SCRIPTS[next])
    }
  }
  walk(beatSpan(beat))
  return flags
}

/** The flags that a beat sets, with those of the scripts that it enters and that are no beats themselves. */
export function spanFlags(beat: string): ReadonlySet<string> {
  if (!flagSets.has(beat)) flagSets.set(beat, scanFlags(beat))
  return flagSets.get(beat)!
}
