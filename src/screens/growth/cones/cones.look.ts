import { CONES } from '../../../core/content/cones.ts'
import type { Looks, Scene } from '../../../look.ts'
import type { Game } from '../../../world/game.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { coneCopies, coneOf } from '../../../world/growth/cone-levels.ts'
import { rich } from '../../../world/test-rich-save.ts'

const SPECIAL = Object.keys(CONES).find((id) => CONES[id].kaiskyn)!
const AT_CAP = { lvl: 40, asc: 2, exp: 0 }

/** On the cone that Dashas wears. */
const cone = (fields: Partial<ConeItem>, play: string, prepare?: (game: Game) => void): Scene =>
  rich((ui) => {
    const game = ui.game!
    const worn = coneOf(game, game.state.roster.dashas.cone)!
    Object.assign(worn, { id: 'swordplay', sup: 2, lvl: 43, asc: 3, exp: 2100 }, fields)
    for (const copy of coneCopies(game, worn).slice(0, 4)) copy.sup = 1 + (copy.uid % 2)
    prepare?.(game)
    ui.openConeUp(worn.uid)
  }, `${play} 0.3`)

const poor = ({ state }: Game): void => {
  state.inv.items = {}
  state.credits = 120
}

export default {
  'cone-up': cone({}, 'ArrowUp*3 KeyC Enter KeyC'),
  'cone-up-gained': cone({}, 'ArrowLeft ArrowUp*2 Enter'),
  'cone-up-quick': cone({}, 'KeyT ArrowDown'),
  'cone-up-ascension': cone(AT_CAP, '', poor),
  'cone-up-ascended': cone(AT_CAP, 'Enter 0.5'),
  'cone-up-empty': cone({}, '', poor),
  'cone-feed': cone({ lvl: 71, asc: 6 }, 'KeyC Enter ArrowDown Enter ArrowRight*2'),
  'cone-feed-question': cone({ lvl: 71, asc: 6 }, `KeyC ${'Enter ArrowRight '.repeat(5)} KeyC Enter`),
  'cone-sup': cone({}, 'Tab ArrowDown'),
  'cone-sup-locked': cone({}, 'Tab', ({ state }) => {
    for (const copy of state.inv.cones) copy.lock = true
  }),
  'cone-up-farm': cone({}, 'KeyR', poor),
  'cone-sup-question': cone({}, 'Tab ArrowDown Enter'),
  'cone-sup-special': cone({ id: SPECIAL }, 'Tab'),
  'cone-sup-special-question': cone({ id: SPECIAL }, 'Tab Enter'),
} satisfies Looks
