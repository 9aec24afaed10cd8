import type { Looks } from '../../../look.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openEventsNotice } from './notice.ts'
import { openEvents } from './screen.ts'

const HOUR = 3_600_000

const comet = (hours: number, got: boolean[], play: string) =>
  rich((ui) => {
    const game = ui.game!
    game.state.comet = { start: game.now() - hours * HOUR, done: null, got }
    openEvents(ui, 'comet')
  }, play)

const will = (lvl: number, claimed: number[], outfits: string[] = []) =>
  rich((ui) => {
    Object.assign(ui.game!.state, { tl: { lvl, exp: 0 }, will: claimed, outfits })
    openEvents(ui, 'will')
  }, '0.2')

export default {
  'events-comet': comet(3.4, [true, true], 'ArrowDown 0.2'),
  'events-comet-done': comet(8, Array(7).fill(true), '0.2'),
  'events-will': will(29, [5]),
  'events-will-far': will(58, [5, 15, 25, 35, 45]),
  'events-will-bought': will(70, [5, 15, 25, 35, 45], ['grobrax_trashlord']),
  'events-notice': rich((ui) => openEventsNotice(ui), '0.2'),
} satisfies Looks
