// Scripts for people and things that are come back to: something else is said the second time, and after the story went on.
import type { ScriptStep } from '../script.ts'
import { SCRIPTS } from '../tables.ts'

/** One visit: a line, or the steps of a small scene. Labels in it are the script's own. */
export type Turn = string | readonly ScriptStep[]

/** The condition from which something holds, and what is said from then on. The last chapter that holds is the one heard. */
export type Chapters = Readonly<Record<string, readonly Turn[]>>

/**
 * The turns of a chapter come one after another; its last one stays. `id` and their numbers tell the flags that remember them, so
 * a new chapter comes last, with a condition that ends where the next one begins. `after` closes every turn.
 */
export function talk(id: string, chapters: Chapters, after: readonly ScriptStep[] = []): ScriptStep[] {
  const heads: ScriptStep[] = []
  const bodies: ScriptStep[] = []
  let number = 0
  Object.entries(chapters).forEach(([when, turns], chapter) => {
    heads.unshift(when ? { if: when, jump: `part${chapter}` } : { jump: `part${chapter}` })
    bodies.push(`#part${chapter}`)
    turns.forEach((turn, at) => {
      const said = `said_${id}_${number++}`
      const last = at === turns.length - 1
      const steps = typeof turn === 'string' ? [turn] : turn
      // Remembered at once: the turn may lead into another script. It comes again until its documents were seen.
      const over = [said, ...steps.flatMap((step) => (typeof step === 'object' && 'doc' in step ? `doc_${step.doc}` : []))]
      if (!last) bodies.push({ if: over.join('&'), jump: said }, { flag: said })
      bodies.push(...steps, ...after, { end: true })
      if (!last) bodies.push(`#${said}`)
    })
  })
  return [...heads, ...bodies]
}

/** A present for whoever has not got it yet. Two in one script need different labels. */
export const present = (item: string, line: string, label = 'had'): ScriptStep[] => [
  { if: `$${item}`, jump: label },
  line,
  { give: { items: { [item]: 1 } } },
  `#${label}`,
]

/** Puts scenes before what is usually said: the first one whose condition holds takes its place. */
export const unless = (scenes: Readonly<Record<string, string>>, usual: readonly ScriptStep[]): ScriptStep[] => [
  ...Object.entries(scenes).map(([when, script]) => ({ if: when, jump: script })),
  ...usual,
  { end: true },
  ...Object.values(scenes).flatMap((script): ScriptStep[] => [`#${script}`, { script }]),
]

/** The same for a script that another story has written: these scenes are asked for before all that it holds so far. */
export function precede(script: string, scenes: Readonly<Record<string, string>>): void {
  SCRIPTS[script] = unless(scenes, SCRIPTS[script] ?? [])
}

/** The same for an errand: what the story has to tell in this place comes first. */
export function interject(script: string, scenes: Readonly<Record<string, string>>): void {
  const steps = SCRIPTS[script] ?? []
  const first = steps.findIndex((step) => typeof step === 'string' || !('if' in step))
  const usual = first < 0 ? steps.length : first
  SCRIPTS[script] = [...steps.slice(0, usual), ...unless(scenes, steps.slice(usual))]
}
