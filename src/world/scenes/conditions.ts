// Conditions: alternatives joined by "|", each made of terms joined by "&". A term is a flag, "?quest", "?quest=step" or
// "$item", and "!" turns it round. The field asks for them in every frame, so each text is taken apart only once.
import type { Condition } from '../../core/content/conditions.ts'
import type { GameState } from '../state.ts'

export type Term =
  | { readonly not: boolean; readonly test: 'flag' | 'item' | 'quest'; readonly id: string }
  | { readonly not: boolean; readonly test: 'step'; readonly id: string; readonly step: string }

const parsed = new Map<Condition, readonly (readonly Term[])[]>()

function readTerm(text: string): Term | null {
  let rest = text.trim()
  let not = false
  while (rest.startsWith('!')) {
    not = !not
    rest = rest.slice(1).trim()
  }
  if (!rest && !not) return null
  if (rest.startsWith('$')) return { not, test: 'item', id: rest.slice(1) }
  if (!rest.startsWith('?')) return { not, test: 'flag', id: rest }
  const [id, step] = rest.slice(1).split('=', 2)
  return step === undefined ? { not, test: 'quest', id } : { not, test: 'step', id, step }
}

/** The alternatives of a condition, each a list of terms. */
export function readCondition(condition: Condition): readonly (readonly Term[])[] {
  let alternatives = parsed.get(condition)
  if (!alternatives) {
    alternatives = condition.split('|').map((part) => part.split('&').flatMap((term) => readTerm(term) ?? []))
    parsed.set(condition, alternatives)
  }
  return alternatives
}

function test(term: Term, { flags, quests, inv }: GameState): boolean {
  switch (term.test) {
    case 'flag':
      return flags[term.id] === true
    case 'item':
      return inv.items[term.id] > 0
    case 'quest':
      return Object.hasOwn(quests, term.id) && quests[term.id] !== 'done'
    case 'step':
      return quests[term.id] === term.step
  }
}

/** Whether a condition holds in a state. No condition holds always. */
export function cond(condition: Condition | null | undefined, state: GameState): boolean {
  if (!condition) return true
  return readCondition(condition).some((terms) => terms.every((term) => test(term, state) !== term.not))
}
