// What a bug report tells of the range: its set-up, and its fights in the trail.
import { wrap } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import { REPORTED, trail } from '../../world/reported.ts'

REPORTED.range = { state: ({ state }) => state.range, depth: 2, fight: ({ opts }) => !!opts.range }

wrap(
  Game,
  'rangeFight',
  (previous) =>
    function (seed) {
      const battle = previous.call(this, seed)
      trail.note('range fight', { waves: battle?.waves.length ?? 0, seed: battle?.opts.seed ?? 0 })
      return battle
    },
)
