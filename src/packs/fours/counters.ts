// A hero's counter on the screen. The heroes of other packs send the same event.
import { wrap } from '../../core/extend.ts'
import { C } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'

/** What the player has seen of the counter "Will" is kept in the unit's field `dWill`. */
wrap(
  UI,
  'foursEvent',
  (previous) =>
    function (e) {
      if (e.t !== 'stack') return previous.call(this, e)
      Object.assign(e.u, { [`d${e.key}`]: e.v })
      if (e.text) {
        this.floatAt(e.u, e.text, e.col ?? C.gold, 11)
        this.sfx('buff')
      }
      return true
    },
)
