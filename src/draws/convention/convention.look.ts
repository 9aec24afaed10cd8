import type { Looks, Scene } from '../../look.ts'
import { openEvents } from '../../screens/phone/events/screen.ts'
import { dayKey } from '../../world/days.ts'
import { rich } from '../../world/test-rich-save.ts'
import { conRegister } from './badges.ts'

/** The page, `five` draws after the last five-star. */
const hall = (ban: string, five: number, play = ''): Scene =>
  rich((ui) => {
    const game = ui.game!
    conRegister(game)
    Object.assign(game.pityOf(ban), { five, guar5: five > 40 })
    game.state.warpBan = ban
    ui.openWarp()
  }, `0.1 ${play} 0.6`)

export default {
  'convention-desk': rich((ui) => {
    ui.game!.state.warpBan = 'con'
    ui.openWarp()
  }, '0.6'),
  'convention-stage': hall('con', 14, 'ArrowDown'),
  'convention-ranger': hall('con', 53, 'ArrowUp'),
  'convention-alley': hall('alley', 5),
  'convention-days': rich((ui) => {
    const game = ui.game!
    game.state.tromito = { days: 3, last: dayKey(game.now()), got: [true] }
    openEvents(ui, 'tromito')
  }, 'ArrowRight 0.6'),
} satisfies Looks
