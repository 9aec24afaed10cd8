// For tests and scenes: a party that has never grown, with books and gear in its bag, in a fight of the story.
import type { Game } from '../../world/game.ts'
import { insideTheGate } from '../../world/stories/queklim/main/test-gate.ts'

export function outmatched(): Game {
  const game = insideTheGate()
  game.give({ credits: 50_000, items: { exp3: 30 }, cone: 'moles', relic: 3 })
  game.startBattle({ kind: 'scene', encId: 'tresodrun' })
  return game
}
