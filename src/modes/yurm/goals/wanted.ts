// Items are wanted for whomever the player is after, too, not for the team alone.
import { wrap } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'

wrap(
  Game,
  'yurmRecFor',
  (previous) =>
    function (run) {
      const suits = previous.call(this, run)
      for (const hero of new Set([...this.yurmTracked(run).heroes, ...this.yurmGuideHeroes()])) {
        for (const item of this.yurmRec(hero)) if (!suits[item]?.includes(hero)) suits[item] = [...(suits[item] ?? []), hero]
      }
      return suits
    },
)
