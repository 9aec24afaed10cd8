// The pack's heroes in all their forms, and their mechanics on the battle screen.
import { Gfx } from '../../art/gfx.ts'
import type { Battle } from '../../battle/battle.ts'
import { pullEvents } from '../../battle/screen/state.ts'
import { fight } from '../../battle/screen/test-scenes.ts'
import { CHARS } from '../../core/content/heroes.ts'
import type { Looks, Scene } from '../../look.ts'
import { heroesOf } from '../pack.ts'
import { baifamHot, survival } from './baifam/rules.ts'
import { burden } from './bethoth/rules.ts'
import { gainWill } from './bloklovar/rules.ts'
import { drawTiles, enterKong } from './greglair/rules.ts'
import { gainKarma } from './mitolar/rules.ts'
import { gazofe } from './plagyl/rules.ts'
import { benediction } from './taiplo/rules.ts'
import { bowstrings } from './vaglol/rules.ts'

const FOES = { enemies: ['reaver', 'trampler', 'derizo'], bg: 'city', foeHp: 8 }

/** The first of the party acts first, after `change` has had its way. */
const party =
  (heroes: string[], change: (battle: Battle) => void): Scene['show'] =>
  (ui) => {
    fight(heroes, FOES, 30, () => {
      ui.game!.battle!.allies[0].base.spd = 300
    })(ui)
    ui.options.ultCine = 'off'
    change(ui.game!.battle!)
    pullEvents(ui)
  }

const counters = party(['greglair', 'bloklovar', 'mitolar', 'vaglol'], (battle) => {
  const [greglair, bloklovar, mitolar, vaglol] = battle.allies
  greglair.flags.tiles = [0, 1, 2]
  greglair.flags.tileStack = 4
  drawTiles(battle, greglair, 1)
  gainWill(battle, bloklovar, 2)
  gainKarma(battle, mitolar, 5)
  bowstrings(battle, vaglol, false)
  vaglol.flags.arrowCd = 2
  survival(battle, vaglol, mitolar)
})

const kong = party(['greglair', 'quadyk', 'plagyl', 'baifam'], (battle) => {
  battle.allies[0].flags.tileStack = 4
  enterKong(battle, battle.allies[0])
})

const marks = party(['baifam', 'taiplo', 'bethoth', 'plagyl'], (battle) => {
  const [baifam, taiplo, bethoth, plagyl] = battle.allies
  const [foe] = battle.enemies
  survival(battle, baifam, baifam)
  baifamHot(battle, baifam, baifam)
  benediction(battle, taiplo, baifam)
  burden(battle, bethoth, foe)
  for (let n = 0; n < 2; n++) gazofe(battle, plagyl, foe, true)
})

export default {
  'fours-cast': () =>
    heroesOf('fours').map((label) => ({
      label,
      size: [420, 300],
      paint: (g) => {
        const { look } = CHARS[label]
        Gfx.drawPortrait(g, look, 2, 2, 176)
        Gfx.drawPortrait(g, look, 186, 2, 48)
        Gfx.drawFigure(g, look, 330, 290, 3)
        g.imageSmoothingEnabled = false
        for (const [i, dir] of (['down', 'left', 'up', 'right'] as const).entries()) {
          const sprite = Gfx.spriteCanvas(look, dir, 0)
          g.drawImage(sprite, 2 + 62 * i, 190, sprite.width * 1.5, sprite.height * 1.5)
        }
      },
    })),
  'fours-counters': { show: counters, play: '4' },
  'fours-kong': { show: kong, play: '1.1' },
  'fours-marks': { show: marks, play: '4' },
  'fours-details': { show: counters, play: '4 KeyC Tab 0.3' },
  'fours-details-marks': { show: marks, play: '4 KeyC 0.3' },
} satisfies Looks
