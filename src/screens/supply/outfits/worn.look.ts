// A worn outfit wherever its hero is seen.
import { fight } from '../../../battle/screen/test-scenes.ts'
import { heroResult } from '../../../draws/film/samples.ts'
import type { WarpScreen } from '../../../draws/screen/warp.ts'
import type { Looks, Scene } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { wearOutfit } from '../../../world/roster/outfits.ts'
import { SCRIPTS } from '../../../world/tables.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openEidolonView } from '../../eidolons/screen.ts'
import { cinemaHeroes, openCinema } from '../cinema/cinema.ts'

const HERO = 'quainyk'

function dress({ game }: UI): void {
  game!.give({ outfit: ['quainyk_vermilion'] })
  wearOutfit(game!, HERO, 'quainyk_vermilion')
}

const worn = (open: (ui: UI) => unknown, play: string): Scene =>
  rich((ui) => {
    dress(ui)
    open(ui)
  }, play)

const inBattle = (play: string): Scene => ({
  show: fight([HERO, 'lablun'], { enemies: ['trampler', 'eliminator', 'trampler'], bg: 'city' }, 20, (ui) => {
    const [hero] = ui.game!.battle!.allies
    dress(ui)
    hero.base.spd = 300
    hero.energy = hero.maxEnergy
  }),
  play: `2.5 ${play}`,
})

const inCinema = (play: string): Scene =>
  worn((ui) => Object.assign(openCinema(ui), { sel: cinemaHeroes(ui).indexOf(HERO) }), `0.2 ${play}`)

export default {
  'worn-dialogue': worn(({ game }) => {
    game!.state.party = [HERO]
    SCRIPTS.look = [`${HERO}|Кофе остыл.`]
    game!.runScript('look')
  }, '1.5'),
  'worn-battle-skill': inBattle('KeyE 0.2 KeyE 0.6'),
  'worn-battle-ult': inBattle('Digit1 1.6'),
  'worn-draw': worn((ui) => {
    ui.game!.state.warpBan = 'std'
    ui.openWarp()
    const screen = ui.top() as WarpScreen
    screen.start([heroResult(HERO, 'eid')])
  }, '0.5 Enter 2 Enter 3'),
  'worn-gallery': worn((ui) => {
    Object.assign(ui.game!.state.roster[HERO], { eid: 6, eidSeen: 6 })
    openEidolonView(ui, HERO)
  }, '0.6'),
  'worn-cinema-ult': inCinema('Enter 2'),
  'worn-cinema-entrance': inCinema('ArrowRight Enter 5'),
} satisfies Looks
