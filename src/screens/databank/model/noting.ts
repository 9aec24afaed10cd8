// What the databank notes while it is closed: a cone or a relic may be used up before the player next looks.
import { CONES } from '../../../core/content/cones.ts'
import { wrap } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { ensureBank, pieceKey } from './record.ts'

wrap(
  Game,
  'bookSeen',
  (previous) =>
    function (doc) {
      previous.call(this, doc)
      ensureBank(this).booksSeen[doc] = true
    },
)

wrap(
  Game,
  'addCone',
  (previous) =>
    function (id) {
      if (CONES[id]) ensureBank(this).cones[id] = true
      return previous.call(this, id)
    },
)

wrap(
  Game,
  'keepRelic',
  (previous) =>
    function (relic) {
      ensureBank(this).relics[pieceKey(relic)] = true
      return previous.call(this, relic)
    },
)
