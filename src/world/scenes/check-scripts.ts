// Walks every script through every choice and condition and says what is wrong with it: steps that nobody can reach,
// labels and scripts that are missing, loops that never end or never wait. It remembers what each way has found out about
// flags, items and quests, so a step behind "not a" is out of reach where "a" is certain.
import type { ChoiceOption, ScriptStep, StepKinds } from '../script.ts'
import { readCondition, type Term } from './conditions.ts'
import { type Way, waysFrom } from './flow.ts'
import { isLabel, isLine, kindOf, labelsOf, type StepKind } from './run.ts'

export interface ScriptFault {
  script: string
  /** The number of the step. */
  at: number
  what: string
}

/** What is certain on the way to a step: terms of conditions, each true or false. */
type Facts = ReadonlyMap<string, boolean>

interface Turn {
  way: Way
  facts: Facts
}

interface Place {
  at: number
  facts: Facts
  next: Place[]
  ends: boolean
}

/** Screens, battles and written steps may change anything. */
const FORGETS: ReadonlySet<StepKind> = new Set<StepKind>([
  'battle',
  'ui',
  'lines',
  'quov',
  'quest',
  'give',
  'take',
  'magflow',
  'carts',
  'day',
  'join',
  'guest',
])
const WAITS: ReadonlySet<StepKind> = new Set<StepKind>([
  'rnd',
  'quov',
  'lines',
  'battle',
  'choice',
  'rate',
  'menu',
  'cine',
  'magflow',
  'carts',
  'ui',
  'tut',
  'credits',
])

/** A script with more places than this is walked on without remembering. */
const MOST_PLACES = 20_000

const nothing: Facts = new Map()
const learn = (facts: Facts, news: Iterable<readonly [string, boolean]>): Facts => new Map([...facts, ...news])

const nameOf = (term: Term): string =>
  term.test === 'flag'
    ? term.id
    : term.test === 'item'
      ? `$${term.id}`
      : `?${term.id}${term.test === 'step' ? `=${term.step}` : ''}`

/** The facts when a condition holds and when it doesn't; nothing for what can't be. */
function decide(condition: string | null | undefined, facts: Facts): { yes?: Facts; no?: Facts } {
  if (!condition) return { yes: facts }
  // Alternatives that may still hold, without the terms that are certain.
  const open: Term[][] = []
  for (const terms of readCondition(condition)) {
    const unsure = terms.filter((term) => !facts.has(nameOf(term)))
    if (terms.some((term) => facts.get(nameOf(term)) === term.not)) continue
    if (!unsure.length) return { yes: facts }
    open.push(unsure)
  }
  if (!open.length) return { no: facts }
  const holds = (terms: Term[]) => terms.map((term) => [nameOf(term), !term.not] as const)
  const fails = open.flatMap((terms) => (terms.length === 1 ? [[nameOf(terms[0]), terms[0].not] as const] : []))
  return { yes: open.length === 1 ? learn(facts, holds(open[0])) : facts, no: learn(facts, fails) }
}

function branch({ yes, no }: { yes?: Facts; no?: Facts }, jump: string): Turn[] {
  const turns: Turn[] = []
  if (yes) turns.push({ way: { label: jump }, facts: yes })
  if (no) turns.push({ way: 'next', facts: no })
  return turns
}

function options(list: readonly ChoiceOption[], facts: Facts): Turn[] {
  const answers = list.map(([, , cond]) => decide(cond, facts))
  const turns = list.flatMap(([, label], i): Turn[] => {
    const { yes } = answers[i]
    if (!yes) return []
    return [{ way: label.startsWith('@') ? 'next' : { label }, facts: yes }]
  })
  return answers.every(({ no }) => no) ? [...turns, { way: 'next', facts }] : turns
}

/** Every way on from a step. */
function turnsFrom(step: ScriptStep, facts: Facts): Turn[] {
  const kind = typeof step === 'string' ? undefined : kindOf(step)
  const fields = step as StepKinds['if'] & StepKinds['flag'] & StepKinds['unflag'] & StepKinds['menu'] & StepKinds['choice']
  switch (kind) {
    case 'if':
      return branch(decide(fields.if, facts), fields.jump)
    case 'party':
    case 'quovIf':
    case 'day': {
      if (!fields.jump) break
      const name = JSON.stringify({ ...fields, jump: undefined })
      const answers = [true, false].map((answer) => (facts.get(name) === !answer ? undefined : learn(facts, [[name, answer]])))
      return branch({ yes: answers[0], no: answers[1] }, fields.jump)
    }
    case 'flag':
      return [{ way: 'next', facts: learn(facts, [[fields.flag, true]]) }]
    case 'unflag':
      return [{ way: 'next', facts: learn(facts, [[fields.unflag, false]]) }]
    case 'choice':
      return options(fields.choice, facts)
    case 'menu':
      // Without an exit the scene goes on when everything was chosen.
      return fields.exit
        ? options([...fields.menu, fields.exit], facts)
        : [...options(fields.menu, facts), { way: 'next', facts }]
  }
  const after = kind && FORGETS.has(kind) ? nothing : facts
  return waysFrom(step).map((way) => ({ way, facts: after }))
}

const waits = (step: ScriptStep): boolean => {
  if (typeof step === 'string') return !isLabel(step)
  const kind = kindOf(step)
  return isLine(step) || (kind !== undefined && WAITS.has(kind))
}

/** Whether a place leads back to itself without a step that waits. */
function findSpin(places: Iterable<Place>, steps: readonly ScriptStep[]): Place | undefined {
  // False while a place is on the path that is being followed.
  const done = new Map<Place, boolean>()
  for (const start of places) {
    if (done.has(start)) continue
    const path: { place: Place; turn: number }[] = [{ place: start, turn: 0 }]
    while (path.length) {
      const top = path[path.length - 1]
      const step = steps[top.place.at]
      const next = !step || waits(step) ? undefined : top.place.next[top.turn++]
      if (!done.has(top.place)) done.set(top.place, false)
      if (!next) {
        done.set(top.place, true)
        path.pop()
      } else if (done.get(next) === false) return next
      else if (!done.has(next)) path.push({ place: next, turn: 0 })
    }
  }
  return undefined
}

/** Everything that is wrong with the steps of a script. `scripts` are those that it can go on to. */
export function checkSteps(steps: readonly ScriptStep[], scripts: ReadonlySet<string>): Omit<ScriptFault, 'script'>[] {
  const labels = labelsOf(steps)
  const faults = new Map<string, Omit<ScriptFault, 'script'>>()
  const fault = (at: number, what: string) => faults.set(`${at} ${what}`, { at, what })

  const places = new Map<string, Place>()
  const open: Place[] = []
  const visit = (at: number, facts: Facts): Place => {
    const known = places.size > MOST_PLACES ? nothing : facts
    const key = `${at} ${JSON.stringify([...known].sort())}`
    let place = places.get(key)
    if (!place) {
      place = { at, facts: known, next: [], ends: at >= steps.length }
      places.set(key, place)
      if (!place.ends) open.push(place)
    }
    return place
  }
  visit(0, nothing)
  for (let place = open.pop(); place; place = open.pop()) {
    for (const { way, facts } of turnsFrom(steps[place.at], place.facts)) {
      if (way === 'end') place.ends = true
      else if (way === 'next') place.next.push(visit(place.at + 1, facts))
      else if ('script' in way) {
        place.ends = true
        if (!scripts.has(way.script)) fault(place.at, `there is no script "${way.script}"`)
      } else {
        const at = labels.get(way.label)
        if (at === undefined) fault(place.at, `there is no label "${way.label}"`)
        place.next.push(visit(at ?? place.at + 1, facts))
      }
    }
  }

  const reached = new Set([...places.values()].map(({ at }) => at))
  const out = (at: number) => !reached.has(at) && !isLabel(steps[at]) && !(steps[at] as Partial<StepKinds['end']>).end
  steps.forEach((_step, at) => {
    if (out(at) && !(at > 0 && out(at - 1))) fault(at, 'nothing leads here')
  })

  // Backwards from the ends: what is left over goes round for ever.
  const ending = new Set([...places.values()].filter(({ ends }) => ends))
  for (let before = -1; before !== ending.size; ) {
    before = ending.size
    for (const place of places.values()) if (place.next.some((next) => ending.has(next))) ending.add(place)
  }
  const endless = [...places.values()].filter((place) => !ending.has(place))
  if (endless.length) fault(Math.min(...endless.map(({ at }) => at)), 'from here the script never ends')
  const spin = findSpin(
    [...places.values()].filter(({ ends }) => !ends),
    steps,
  )
  if (spin) fault(spin.at, 'a loop that never waits')
  return [...faults.values()].sort((a, b) => a.at - b.at)
}

export function checkScripts(scripts: Readonly<Record<string, readonly ScriptStep[]>>): ScriptFault[] {
  const names = new Set(Object.keys(scripts))
  return Object.entries(scripts).flatMap(([script, steps]) => checkSteps(steps, names).map((fault) => ({ script, ...fault })))
}
