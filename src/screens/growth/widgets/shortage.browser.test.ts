// From a screen that is short of something to the place that has it, and back.
import { expect, test } from 'vitest'
import '../../../load.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { Game } from '../../../world/game.ts'
import { coneAscCost } from '../../../world/growth/cone-levels.ts'
import { ascCost } from '../../../world/growth/hero-ascension.ts'
import { fillTraces } from '../../../world/growth/traces.ts'
import { setGuideTarget } from '../../../world/guide/chosen.ts'
import { coneWornBy } from '../../../world/roster/stats.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { PAPER } from '../../navigation/guide/paper.ts'

const it = useUi()
const { press, click } = it
const top = (): string | undefined => it.ui.top()?.name

/** Dashas and her cone stand at the third cap, with nothing but coupons in the bag. */
function play(): Game {
  const game = richGame()
  it.ui.game = game
  game.state.inv.items = { fuelv: 5 }
  setGuideTarget(game, 'dashas')
  Object.assign(game.state.roster.dashas, { lvl: 40, asc: 2, exp: 0 })
  Object.assign(coneWornBy(game, 'dashas')!, { lvl: 40, asc: 2, exp: 0 })
  return game
}

const GROWERS = [
  ['level-up', (game: Game) => ascCost(game, 'dashas')!.items, () => it.ui.openLevelUp('dashas')],
  [
    'cone',
    (game: Game) => coneAscCost(game, coneWornBy(game, 'dashas')!)!.items,
    (game: Game) => it.ui.openConeUp(coneWornBy(game, 'dashas')!.uid),
  ],
] as const

test.each(GROWERS)('%s: the synthesis opens where it can make what is short for an ascension', (name, costOf, open) => {
  const game = play()
  const cost = costOf(game)
  const id = Object.keys(cost).find((id) => ITEMS[id].tier === 2)!
  game.state.inv.items = { ...cost, [id]: cost[id] - 1, [`${ITEMS[id].line}1`]: 3 }
  open(game)
  press('Enter')
  expect(top()).toBe('synthesis')
  game.synth(`${ITEMS[id].line}1`, 1)
  while (top() !== name) press('Escape')
  press('Enter')
  expect(top()).toBe('ascended')
})

test.each(GROWERS)('%s: coupons bring materials of the line that is short', (name, costOf, open) => {
  const game = play()
  const { line } = ITEMS[Object.keys(costOf(game))[0]]
  open(game)
  press('KeyR')
  expect(top()).toBe('quick farm')
  press('KeyM Enter')
  const { items } = game.state.inv
  expect(items.fuelv ?? 0).toBeLessThan(5)
  expect(Object.keys(items).map((id) => ITEMS[id].line)).toContain(line)
  press('Escape')
  expect(top()).toBe(name)
})

test('the coupon of a cost row of the traces opens the farm', () => {
  const game = play()
  Object.assign(game.state.roster.dashas, { lvl: 60, asc: 5 })
  fillTraces(game, 'dashas')
  Object.assign(game.state.roster.dashas, { lvl: 80, asc: 6 })
  it.ui.openChars('dashas')
  press('ArrowDown Enter')
  // Grey when there are too few.
  expect(it.colour(588, 285)).toBe(PAPER.light)
  click(595, 285)
  expect(top()).toBe('quick farm')
})
