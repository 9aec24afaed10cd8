/*
 * Sets up pictures of the run's domains. Each scene starts a run in world 2 from a rich save,
 * enters domains until the wanted type and layout come up, then clears the room and places the
 * hero as asked.
 */
import type { Looks, Scene } from '../../look.ts'
import { placePlayer } from '../../world/field/loading.ts'
import { rich } from '../../world/test-rich-save.ts'
import { quovStart } from './begin.ts'
import { quovEnter } from './domains.ts'
import type { DomainType } from './types.ts'

/** A domain as the hero enters it; cleared, with its portals open. */
const domain = (type: DomainType, layout: string, { cleared = true, x = 0, y = 0 } = {}): Scene =>
  rich((ui) => {
    const game = ui.game!
    Object.assign(game.state.flags, { quov_clear_1: true, first_trikeshal: true })
    game.state.quovPaths = ['glaiqua']
    quovStart(game, 2, 'glaiqua')
    const run = game.state.quov!
    // The layout can differ between entries, so the domain is entered again until it fits. A
    // layout that its type never uses would loop forever.
    while (run.dom.layout !== layout || run.dom.type !== type) {
      // Entering moves the run on by one domain, so d goes back to 0 before each try.
      run.d = 0
      quovEnter(game, type)
    }
    run.dom.cleared = cleared
    // No battle is fought here, so the enemies are marked dead by hand to match the cleared flag.
    if (cleared) for (const ent of game.map.ents) if (ent.kind === 'enemy') ent.dead = true
    // An x of 0 leaves the hero at the entrance, whatever y is.
    if (x) placePlayer(game, x, y)
    game.events = []
    ui.drainGameEvents()
    ui.toasts = []
    ui.banner = undefined
  }, '1')

export default {
  'run-room-combat-a': domain('combat', 'quov_combat_a', { cleared: false }),
  'run-room-combat-a-top': domain('combat', 'quov_combat_a', { x: 10, y: 6 }),
  'run-room-combat-b': domain('combat', 'quov_combat_b', { x: 10, y: 8 }),
  'run-room-elite': domain('elite', 'quov_elite', { x: 10, y: 9 }),
  'run-room-event': domain('event', 'quov_event', { cleared: false, x: 9, y: 8 }),
  'run-room-respite': domain('respite', 'quov_respite', { x: 9, y: 7 }),
  'run-room-boss': domain('boss', 'quov_boss', { cleared: false, x: 11, y: 12 }),
} satisfies Looks
