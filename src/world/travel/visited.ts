// The game remembers where the hero has been.
import { wrap } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { visitedOf } from './areas.ts'

wrap(
  Game,
  'loadMap',
  (previous) =>
    function (id, at, options) {
      previous.call(this, id, at, options)
      visitedOf(this.state)[this.state.map] = true
    },
)
