// Where the texts stand in scripts, maps, traces and cut-scenes: the tables that are more than lists of records.
import type { Fields } from '../outside-data.ts'
import { registerObjective } from './objectives.ts'
import { isPlainData, type Rewriter } from './rewriter.ts'
import { tr, translateScriptLine } from './translate.ts'

const rowsOf = (table: object): Fields[] =>
  Object.getOwnPropertyNames(table)
    .map((id) => (table as Fields)[id])
    .filter(isPlainData)
const listOf = <T>(value: unknown): T[] => (Array.isArray(value) ? (value as T[]) : [])

function scripts(rewriter: Rewriter, table: object): void {
  for (const steps of rowsOf(table)) {
    rewriter.lines(steps)
    for (const step of listOf<Fields | string>(steps)) {
      if (typeof step === 'string') continue
      if (typeof step.obj === 'string') registerObjective(step.obj)
      rewriter.texts(step, 'obj', 'recap', 'text', 'title', 'tut', 'touch', 'note', 'lockText', 'why')
      if (Array.isArray(step.lift)) rewriter.texts(step.lift, 1)
      rewriter.lines(step.one)
      for (const option of [...listOf<object>(step.choice), ...listOf<object>(step.menu)]) rewriter.texts(option, 0)
      if (Array.isArray(step.exit)) rewriter.texts(step.exit, 0)
    }
  }
}

function maps(rewriter: Rewriter, table: object): void {
  for (const map of rowsOf(table)) {
    rewriter.texts(map, 'name', 'sub')
    listOf(map.anchors).forEach((_, i, anchors) => {
      rewriter.texts(anchors, i)
    })
    const mates = Array.isArray(map.mate) ? map.mate : [map.mate]
    for (const mate of mates) rewriter.texts(mate as object | undefined, 'name', 'label', 'hint')
    for (const mark of rowsOf((map.marks as object | undefined) ?? {})) {
      rewriter.texts(mark, 'name', 'label', 'hint', 'lockText', 'text', 'title')
      // One list of remarks, or one for each condition.
      if (isPlainData(mark.bark)) for (const lines of [mark.bark, ...rowsOf(mark.bark)]) rewriter.lines(lines)
      for (const stop of listOf<object>(mark.lift)) rewriter.texts(stop, 3)
    }
  }
}

const NAME_LENGTH = 28

const traceText = (text: string): string => tr(text).replace(/\s*[—–]\s*/g, ', ')

/** A name that fits its plate: cut at a word, unless too little would be left. */
export function traceName(text: string): string {
  const name = tr(text).replace(/\s*[—–]\s*/g, ': ')
  if (name.length <= NAME_LENGTH) return name
  const start = name.slice(0, NAME_LENGTH)
  const words = /\s/.test(name[NAME_LENGTH]) ? start : start.replace(/\s+\S*$/, '')
  return (words.length < 10 ? start : words).replace(/[\s:,]+$/, '')
}

function traces(rewriter: Rewriter, table: object): void {
  for (const kit of rowsOf(table)) {
    for (const row of listOf<object>(kit.bonus)) {
      rewriter.texts(row, 0)
      rewriter.put(row, 1, traceText)
    }
    for (const row of listOf<object>(kit.eid)) {
      rewriter.put(row, 0, traceName)
      rewriter.put(row, 1, traceText)
    }
  }
}

function cines(rewriter: Rewriter, table: object): void {
  for (const scene of rowsOf(table)) {
    for (const shot of listOf<Fields>(scene.shots)) {
      for (const subtitle of listOf<object>(shot.sub)) rewriter.put(subtitle, 1, translateScriptLine)
    }
  }
}

function enemies(rewriter: Rewriter, table: object): void {
  // Moves are translated where they are shown.
  for (const enemy of rowsOf(table)) rewriter.walk(enemy, 'skills')
}

function cones(rewriter: Rewriter, table: object): void {
  // What comes from a template is written again from the translated one.
  for (const cone of rowsOf(table)) rewriter.walk(cone, cone.tpl ? 'text' : undefined)
}

/** These forms also hold for a member of this name in another table. */
export const NESTED_FORMS = { SCRIPTS: scripts, MAPS: maps }

export const FORMS: Readonly<Record<string, (rewriter: Rewriter, table: object) => void>> = {
  ...NESTED_FORMS,
  QUOV_SCRIPTS: scripts,
  TRACES: traces,
  CINES: cines,
  ENEMIES: enemies,
  CONES: cones,
}
