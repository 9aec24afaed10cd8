import { Gfx } from '../../art/gfx.ts'
import type { Battle } from '../../battle/battle.ts'
import { pullEvents } from '../../battle/screen/state.ts'
import { fight } from '../../battle/screen/test-scenes.ts'
import { CHARS } from '../../core/content/heroes.ts'
import type { Looks, Scene } from '../../look.ts'
import { heroesOf } from '../pack.ts'
import { stitch } from './bredipal/rules.ts'
import { analyze } from './rise/rules.ts'

const CROWD = ['reaver', 'trampler', 'derizo']
const DESK = ['pazhaglyn', 'beplar', 'bredipal', 'rise']

/** A battle in which the first of the party is to act, after `change`. */
const battleOf =
  (party: string[], change?: (battle: Battle) => void, enemies = CROWD): Scene['show'] =>
  (ui) => {
    fight(party, { enemies, bg: 'city', foeHp: 5 }, 30, () => {
      ui.game!.battle!.allies[0].base.spd = 300
    })(ui)
    ui.options.ultCine = 'off'
    change?.(ui.game!.battle!)
    pullEvents(ui)
  }

/** Any blow of lightning breaks a foe. */
function brittle({ living }: Battle): void {
  for (const foe of living) Object.assign(foe, { weak: ['elec'], tough: 1 })
}

function lastStanding(battle: Battle): void {
  brittle(battle)
  for (const foe of battle.living.slice(1)) Object.assign(foe, { broken: true, tough: 0 })
}

function sewnAndRead(battle: Battle): void {
  const [a, b] = battle.living
  if (b) stitch(battle, battle.ally('bredipal')!, a, b)
  for (const foe of battle.living) analyze(battle, battle.ally('rise')!, foe, 3)
}

function warning(battle: Battle): void {
  sewnAndRead(battle)
  battle.tell('foeMove', battle.living[0], { n: '', t: 'all' }, false)
}

const lastBreak = (play: string): Scene => ({
  show: battleOf(DESK, (battle) => {
    lastStanding(battle)
    battle.act('basic', battle.living[0])
  }),
  play,
})

export default {
  'saihy-heroes': () =>
    heroesOf('saihy').map((label) => ({
      label,
      size: [430, 300],
      paint: (g) => {
        const { look } = CHARS[label]
        Gfx.drawPortrait(g, look, 4, 4, 160)
        Gfx.drawPortrait(g, look, 4, 172, 48)
        Gfx.drawFigure(g, look, 260, 292, 3)
        g.imageSmoothingEnabled = false
        for (const [i, dir] of (['down', 'left', 'up'] as const).entries()) {
          const sprite = Gfx.spriteCanvas(look, dir, 0)
          g.drawImage(sprite, 360, 4 + 98 * i, sprite.width * 1.5, sprite.height * 1.5)
        }
      },
    })),
  'saihy-forms': { show: battleOf(DESK), play: '2.5 ArrowDown 0.3' },
  'saihy-analysis': { show: battleOf(DESK, sewnAndRead), play: '4.5' },
  'saihy-boss': { show: battleOf(DESK, sewnAndRead, ['reaver', 'doomsday', 'reaver']), play: '5' },
  'saihy-warning': { show: battleOf(DESK, warning), play: '2.5' },
  'saihy-details': { show: battleOf(DESK, sewnAndRead), play: '4.5 KeyC 0.3' },
  'saihy-one-more': lastBreak('4.2'),
  'saihy-question': lastBreak('7'),
  'saihy-refused': lastBreak('7 Escape 0.3'),
  'saihy-all-out': lastBreak('7 Enter 0.7'),
} satisfies Looks
