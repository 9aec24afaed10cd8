// For tests: a game that has just come through the city's gate.
import { Game } from '../../../game.ts'
import { recruit } from '../../../scenes/party.ts'
import { scriptObjective } from '../../../scenes/story-index.ts'

/**
 * Story flags that count as already set at the gate, kept as one string and cut at single spaces.
 * A doubled space would produce an empty flag name.
 */
const PASSED =
  'chaos intro storm moment doom express_intro departed queklim_arrive calyx_seen drift_seen plains_met mabreska_intro'

/**
 * Builds a new game on each call, so a test can change the result without touching another test.
 * Instead of playing the earlier story it writes the outcome straight into the state: flags first,
 * then the party, then the objective and the map. The order matters at the end, where the events
 * of this preparation are thrown away.
 */
export function insideTheGate(): Game {
  // A fixed seed gives each game the same random start, which lets a test compare two separate
  // runs.
  const game = new Game({ seed: 1 })
  // The flags go in before the recruits and the tick, so both already see the earlier story as
  // finished.
  for (const flag of PASSED.split(' ')) game.state.flags[flag] = true
  // Only the two companions are recruited; the hero grobrax comes with the new game. The order of
  // the two calls is the one the tests expect in the party.
  recruit(game, 'dashas')
  recruit(game, 'veklaith')
  // Runs while the flags and the party are in place but before the objective is set, so the value
  // written next replaces whatever the tick may have left there.
  game.missionTick()
  // The exclamation mark tells TypeScript that a script named j_gate has an objective. It checks
  // nothing at run time, so renaming that script means changing this line as well.
  game.state.obj = scriptObjective('j_gate')!
  game.loadMap('j_mabreska', 'v', { silent: true })
  // Has to come after the recruits, the tick and the map, so that a test starts with an empty list
  // and sees only the events of its own play.
  game.events = []
  return game
}
