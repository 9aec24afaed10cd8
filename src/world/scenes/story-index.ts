// What the written scenes tell when they are read as a whole: where an objective lies, and which scenes there are.
import { objAlt } from '../../core/english/objectives.ts'
import { forgetLayouts } from '../field/layout.ts'
import type { ScriptStep, StepKinds } from '../script.ts'
import { SCRIPTS } from '../tables.ts'

type Recap = StepKinds['recap']

/** A scene of the story. */
export interface SceneEntry {
  readonly id: string
  readonly script: string
  /** The place of its recap step in the script. */
  readonly at: number
  readonly step: Recap
}

interface StoryIndex {
  /** The place of each objective. */
  places: Map<string, string>
  scenes: Map<string, SceneEntry>
  ids: Map<ScriptStep, string>
}

let index: StoryIndex | null = null

export const isRecap = (step: ScriptStep): step is Recap => typeof step === 'object' && 'recap' in step

const isObjective = (step: ScriptStep): step is StepKinds['obj'] =>
  typeof step === 'object' && 'obj' in step && typeof step.obj === 'string'

function readStory(): StoryIndex {
  const story: StoryIndex = { places: new Map(), scenes: new Map(), ids: new Map() }
  for (const [script, steps] of Object.entries(SCRIPTS)) {
    let count = 0
    steps.forEach((step, at) => {
      if (typeof step === 'string') return
      if (isObjective(step) && step.at) story.places.set(step.obj, step.at)
      if (!isRecap(step)) return
      const id = step.id ?? (++count > 1 ? `${script}:${count}` : script)
      story.scenes.set(id, { id, script, at, step })
      story.ids.set(step, id)
    })
  }
  return story
}

function story(): StoryIndex {
  index ??= readStory()
  return index
}

/** Every scene of the story by its id. */
export const sceneIndex = (): ReadonlyMap<string, SceneEntry> => story().scenes

/** The id of a scene by its recap step. */
export const sceneId = (step: Recap, script: string): string => story().ids.get(step) ?? step.id ?? script

/** The place of an objective, as it is written in the step that sets it: a map, or a map, a colon and a mark. */
export function objAt(objective: string): string | null {
  const { places } = story()
  return places.get(objective) ?? places.get(objAlt(objective) ?? '') ?? null
}

/** Forgets everything read from tables whose texts have changed. */
export function resetGameCaches(): void {
  index = null
  forgetLayouts()
}

/** Where a script can be entered: the targets of the conditional jumps at its head; -1 for a missing label. */
export function scriptEntries(steps: readonly ScriptStep[]): number[] {
  const entries: number[] = []
  for (const step of steps) {
    if (typeof step === 'string') {
      if (step.startsWith('#')) continue
      break
    }
    if ('if' in step && 'jump' in step) entries.push(steps.indexOf(`#${step.jump}`))
  }
  return entries
}

/** The steps of a scene: from its recap to the next entry of the script, or to its end. */
export function sceneSteps({ script, at }: SceneEntry): ScriptStep[] {
  const steps = SCRIPTS[script]
  const end = Math.min(...scriptEntries(steps).filter((entry) => entry > at), steps.length)
  return steps.slice(at, end)
}

/** The first objective that a script sets. */
export function scriptObjective(name: string): string | undefined {
  return SCRIPTS[name]?.find(isObjective)?.obj
}
