// The conductor's facts, one for each asking.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { between, MOST, mapOf } from '../../../world/saves/checks.ts'
import { ownRecord } from '../../../world/state.ts'
import { HIDRESKAN_FACTS } from './fact-table.ts'

const toldOf = ownRecord('hidreskanFacts', () => ({}), mapOf(between(0, MOST)))

const facts = extend(Game, {
  /** Lines of a script: the facts come in their order, and after that at random. */
  hidreskanFact(key: string): string[] {
    const list = HIDRESKAN_FACTS[key]
    if (!list || this.foreign) return []
    const told = toldOf(this.state)
    const n = told[key] ?? 0
    const [, lines] = list[n] ?? this.rng.pick(list)
    told[key] = Math.min(n + 1, list.length)
    if (told[key] === list.length) this.state.flags[`facts_heard_${key}`] = true
    return lines.map((line) => `hidreskan|${line}`)
  },
})

type Facts = typeof facts
declare module '../../../world/game.ts' {
  interface Game extends Facts {}
}
declare module '../../../world/state.ts' {
  interface GameState {
    /** How many facts the conductor has told, by whom they are about. */
    hidreskanFacts?: Record<string, number>
  }
}
