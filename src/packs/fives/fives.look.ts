// The mechanics of the nine on the battle screen, and their banners.
import type { Battle } from '../../battle/battle.ts'
import { fight as begin } from '../../battle/screen/test-scenes.ts'
import type { Looks, Scene } from '../../look.ts'
import { setEvStar } from '../../world/draws/banners.ts'
import { rich } from '../../world/test-rich-save.ts'
import { addScales, vrakmor } from './drefledux/rules.ts'
import { syzygy } from './geglamain/rules.ts'
import { debtor } from './greplek/rules.ts'
import { lordGiant } from './klehogyth/lord-giant.ts'
import { lordHits } from './klehogyth/spirit.ts'
import { giveProvision } from './kusaith/rules.ts'
import { addApo } from './nefeth/rules.ts'
import { matrix } from './nemok/rules.ts'
import { openZone } from './quavrol/rules.ts'

/** A battle that waits for the first ally's command, and plays `deed` first. */
const fight =
  (party: string[], deed: (battle: Battle) => void): Scene['show'] =>
  (ui) => {
    begin(party, { enemies: ['reaver', 'trampler', 'derizo'], foeHp: 30, bg: 'city' }, 40, ({ game }) => {
      const { allies } = game!.battle!
      // A high speed puts the first ally at the head of the turn order, so the battle stops at his
      // command.
      allies[0].base.spd = 200
      // Full energy lets a deed call battle.ult at once.
      for (const u of allies) u.energy = u.maxEnergy
    })(ui)
    const battle = ui.game!.battle!
    deed(battle)
    // The deed runs outside the screen's own flow, so its events are drained and queued by hand;
    // otherwise the screen would not play them.
    ui.bt?.queue.push(...battle.drain())
  }

const summons = fight(['ratio', 'klehogyth', 'greplek', 'quavrol'], (battle) => {
  const [doctor, general, investor, merchant] = battle.allies
  lordHits(battle, general, 4)
  openZone(battle, merchant)
  battle.ult(investor)
  // The debtor is looked up after the investor's ultimate has run, so the doctor aims at whoever
  // owes at that moment.
  battle.ult(doctor, debtor(battle))
})

const dragon = fight(['drefledux', 'nemok', 'nefeth', 'kusaith'], (battle) => {
  // The names follow the order of the party above: drefledux, nemok, nefeth, kusaith. Reordering
  // the party would hand the deeds to the wrong heroes.
  const [heir, diviner, knight, judge] = battle.allies
  addScales(battle, heir, 2)
  vrakmor(battle, heir)
  vrakmor(battle, heir)
  matrix(battle, diviner, 3)
  addApo(battle, knight, 6)
  giveProvision(battle, judge)
})

const banner = (hero: string): Scene =>
  rich((ui) => {
    // The featured hero and the chosen banner are set before the screen opens, so that it opens on
    // them.
    setEvStar(ui.game!, hero)
    ui.game!.state.warpBan = 'ev'
    ui.openWarp()
  }, '0.6')

const NINE = ['klehogyth', 'quavrol', 'drefledux', 'nemok', 'geglamain', 'greplek', 'kusaith', 'nefeth', 'ratio']

/**
 * Builds one scene for each name in NINE, such as 'fives-banner/ratio'. The scenes below share two
 * prepared battles and differ mainly in the keys that `play` presses.
 */
export default {
  ...Object.fromEntries(NINE.map((hero) => [`fives-banner/${hero}`, banner(hero)])),
  'fives-spirit': () =>
    [0, 1].map((glare) => ({
      label: `glare ${glare}`,
      size: [320, 380] as const,
      // Same pose twice, with only the last argument going from 0 to 1, to compare the two looks
      // side by side.
      paint: (g: CanvasRenderingContext2D) => lordGiant(g, 140, 370, 2, 1, 0, glare),
    })),
  'fives-summons': { show: summons, play: '14' },
  'fives-debtor': { show: summons, play: '14 KeyC 0.2' },
  'fives-dragon': { show: dragon, play: '7' },
  'fives-dragon-details': { show: dragon, play: '7 KeyC Tab 0.2' },
  'fives-dragon-skills': { show: dragon, play: '7 KeyC Tab KeyE ArrowDown 0.2' },
  'fives-sword': {
    show: fight(['geglamain', 'nemok', 'quavrol', 'greplek'], (battle) => syzygy(battle, battle.allies[0], 2)),
    play: '7',
  },
  'fives-knight': { show: fight(['nefeth', 'klehogyth'], (battle) => addApo(battle, battle.allies[0], 10)), play: '5' },
  'fives-judge': { show: fight(['kusaith', 'ratio'], (battle) => giveProvision(battle, battle.allies[0])), play: '5 KeyE 0.3' },
} satisfies Looks
