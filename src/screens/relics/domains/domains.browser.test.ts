/*
 * Plays the domain screens through key presses and clicks on a rich save, then checks the screens
 * left on the stack, the saved numbers and the state of the battle. Each test starts with play,
 * which fixes the power and coupons so that the expected totals are exact. Battles are not fought:
 * settle brings them to a given end. The order of keys matters, because each press goes to the
 * screen the previous one opened.
 */
import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { loadGame } from '../../../shell/saves/slots.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { guideTarget } from '../../../world/guide/chosen.ts'
import { tiersOpen } from '../../../world/quests/domains.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { upSource } from '../../growth/widgets/sources.ts'
import { openDomain } from './domain-screen.ts'
import { domainPref } from './rules/entry.ts'
import { atFlower, settle } from './test-visits.ts'

const it = useUi()

/**
 * Loads a fresh rich game into the interface and enters the field. The reserve is emptied and
 * powerAt set to the present, so that neither refills nor time already passed can disturb the
 * expected power.
 */
function play(power: number) {
  const game = richGame()
  it.ui.game = game
  it.ui.enterField()
  Object.assign(game.state, { power, powerRes: 0, powerAt: game.now() })
  game.state.inv.items.fuelv = 20
  game.state.flags.fled = true
  return game
}

const names = () => it.ui.screens.map(({ name }) => name)

test('the simulator leads to a quick farm and to a battle, and lets its scene end', () => {
  const game = play(100)
  game.runScript('exp_calyx')
  it.ui.update(0.1)
  it.press('Enter KeyQ ArrowRight Enter')
  // ArrowRight raised the count from one to two, and the power fell from 100 to 80, so a run costs
  // 10 here.
  expect([names(), game.state.power]).toEqual([['domains', 'domain', 'quick result'], 80])
  it.press('Enter ArrowDown End Enter')
  expect([it.ui.mode, game.script, game.pending, domainPref(game, 'cx_exp')]).toEqual(['battle', null, null, { n: 8, tier: 1 }])
})

test('an entrance of an unknown domain does not block the field', () => {
  play(0)
  const close = vi.fn()
  it.ui.openCalyx(close, ['nowhere'])
  // The close callback has to run exactly once even though no screen opened; the entrance waits
  // for it before giving the field back.
  expect([close.mock.calls.length, names()]).toEqual([1, []])
})

test('a series goes on by itself in auto-battle, and its panel says why it cannot be repeated', () => {
  const game = play(60)
  openDomain(it.ui, 'cx_rime', () => {})
  it.press('End Enter KeyV')
  settle(it.ui, 'win')
  // The two steps, 2.9 and then 0.2, bracket the pause before the next battle: nothing has begun
  // after the first, and battle 2 is running after the second.
  it.ui.updateBattle(2.9)
  expect(game.battle).toBeNull()
  it.ui.updateBattle(0.2)
  expect([game.calyxRun?.k, it.ui.bt?.auto]).toEqual([2, true])
  settle(it.ui, 'win')
  it.press('KeyR')
  expect(it.ui.bt?.domainNote).toContain('для повтора')
  it.click(400, 395)
  expect(it.ui.mode).toBe('field')
})

test('a page closed in the second battle of a series keeps the first reward and the rest of the stamina', () => {
  const game = play(90)
  const held = game.state.inv.items.asc_rime
  openDomain(it.ui, 'cx_rime', () => {})
  it.press('End Enter')
  settle(it.ui, 'win')
  it.press('Enter')
  it.ui.keepGame()
  loadGame(it.ui, 'auto')
  const { power, inv } = it.ui.game!.state
  // Power went from 90 to 60, the price of one run, although the second battle had begun when the
  // page was saved. The first game object must be gone, which proves the numbers come from the
  // save.
  expect([it.ui.game === game, power, inv.items.asc_rime - held]).toEqual([false, 60, 2])
})

test('the screens of growth lead to the quick farm of what is short', () => {
  const game = play(90)
  game.state.inv.items.asc_rime = 0
  upSource(it.ui, 'dashas', 'asc_rime')
  it.click(200, 284)
  it.press('Enter Enter')
  expect(guideTarget(game)).toBe('dashas')
  const tier = tiersOpen(game).lastIndexOf(true)
  // One quick run took 3 of the 20 coupons. The reward grows with the tier, so the highest open
  // one is looked up instead of being written in.
  expect([names(), game.state.inv.items.asc_rime, game.state.inv.items.fuelv]).toEqual([['quick result'], 2 + tier, 17])
})

test('the golden flower in the snow lets go on Esc, and pays a visit of two waves', () => {
  const game = play(25)
  Object.assign(game.state.flags, { queklim_arrive: true, calyx_seen: true })
  const { x, y } = atFlower(game)
  const held = { ...game.state.inv.items }
  const touch = (): void => {
    it.press('Enter')
    it.ui.update(0.05)
  }
  touch()
  expect(names()).toEqual(['domain'])
  it.press('Escape')
  it.ui.update(0.05)
  expect([names(), game.pending]).toEqual([[], null])
  touch()
  it.press('End Enter')
  settle(it.ui, 'win')
  expect(it.ui.bt?.result?.waves).toEqual({ done: 2, n: 2 })
  touch()
  // Two waves at 10 power each bring 25 down to 5. The player must also stand where the flower was
  // touched, on the same map.
  expect([it.ui.mode, game.busy(), game.state.power, game.map?.id]).toEqual(['field', false, 5, 'j_plains'])
  expect([game.player.x, game.player.y]).toEqual([x, y])
  expect(game.state.inv.items.gas).toBe((held.gas ?? 0) + 2)
})
