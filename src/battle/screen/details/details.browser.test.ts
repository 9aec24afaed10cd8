// The details of a running battle, asked for by keys and by mouse.
import { beforeEach, expect, test, vi } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { UI } from '../../../shell/ui.ts'
import { newRosterEntry } from '../../../world/state.ts'
import { decideBattle } from '../../turns/ending.ts'
import { turnCell, turnOrder } from '../placement.ts'
import { pullEvents, takesCommands } from '../state.ts'
import type { DetailsScreen } from './details-screen.ts'
import { detailsIdle, openBattleDetails } from './open.ts'

/**
 * Plays a seeded battle in simulated time and checks when the details may open, how a pending
 * request is replaced or withdrawn, and what the open screen shows. Before each test a battle is
 * built and run until it takes commands. Key presses and clicks then act on it, while frames and
 * until move time on. The tests share page and ui, so the one that needs another party starts a
 * second battle over the first.
 */
const page = useUi()
const key = page.press
let ui: UI

beforeEach(() => {
  ui = page.ui
  ui.newGame()
  const game = ui.game!
  game.script = null
  game.pending = null
  game.state.party = ['dashas', 'grobrax', 'trikeshal']
  for (const key of game.state.party) game.state.roster[key] = { ...newRosterEntry(), lvl: 20 }
  game.startBattle({ kind: 'field', enemies: ['reaver:20', 'derizo:20', 'trampler:20'], seed: 4 })
  ui.drainGameEvents()
  // A million HP keeps the foes standing while auto-battle strikes them, so the battle does not
  // end under a test.
  for (const foe of game.battle!.enemies) foe.hp = foe.maxHp = 1e6
  until(() => takesCommands(ui))
})

/**
 * Each frame adds a thirtieth of a second to the time of the last one, so nothing waits for the
 * real clock.
 */
const frames = (count: number): void => {
  for (let i = 0; i < count; i++) ui.frame(ui.last + 1000 / 30)
}
/**
 * Gives up after 3000 frames, which is 100 seconds of battle time. The final check turns a
 * condition that never came true into a failure instead of an endless loop.
 */
function until(done: () => boolean): void {
  for (let i = 0; i < 3000 && !done(); i++) frames(1)
  expect(done()).toBe(true)
}
const open = (): DetailsScreen | undefined => ui.top() as DetailsScreen | undefined

test('details that are asked for while the battle is busy wait for its next pause, and so does auto-battle', () => {
  const { bt } = ui
  key('KeyV')
  frames(12)
  expect(detailsIdle(ui)).toBe(false)
  key('KeyC')
  expect([open(), bt!.auto]).toEqual([undefined, false])
  until(() => !!open())
  expect(open()).toMatchObject({ side: 'foe', unit: bt!.target })
  const { round } = ui.game!.battle!
  frames(60)
  expect(ui.game!.battle!.round, 'the battle stands still').toBe(round)
  key('KeyC')
  expect([open(), bt!.auto]).toEqual([undefined, true])

  frames(2)
  // The second press withdraws the request made by the first, and auto-battle, which the request
  // had put on hold, is on again at once.
  key('KeyC')
  key('KeyC')
  expect([page.sounds.at(-1), bt!.auto, bt!.detailsWanted]).toEqual(['cancel', true, null])

  // V says whether auto-battle comes back.
  key('KeyC')
  // Pressed while the request waits, V cancels the return of auto-battle, so closing the screen
  // leaves it off.
  key('KeyV')
  until(() => !!open())
  key('Escape')
  expect(bt!.auto).toBe(false)
})

test('a cell of the turn order asks for its unit, another one instead, and the end of the battle drops it', () => {
  const { bt } = ui
  key('Enter')
  frames(2)
  const cells = turnOrder(ui, 7)
  const click = (i: number) => page.click(turnCell(ui, i).x + 5, turnCell(ui, i).y + 5)
  // A unit can stand in the order more than once, so this takes the first cell of each of two
  // different units.
  const [first, second] = [...new Set(cells.map(({ u }) => u))].map((unit) => cells.findIndex(({ u }) => u === unit))
  click(first)
  click(second)
  expect(bt!.detailsWanted?.u).toBe(cells[second].u)
  click(second)
  expect(bt!.detailsWanted).toBeNull()
  click(first)
  decideBattle(ui.game!.battle!, true)
  pullEvents(ui)
  until(() => !!bt!.result)
  frames(1)
  expect([bt!.detailsWanted, open()]).toEqual([null, undefined])
  key('KeyC')
  expect(open()).toBeUndefined()
})

test('every unit can be looked through on every tab', () => {
  const { allies, enemies } = ui.game!.battle!
  allies[1].hp = 0
  allies[1].dead = true
  enemies[0].hp = 0
  enemies[0].dead = true
  key('KeyC')
  const screen = open()!
  expect(screen.list()).toEqual(enemies.slice(1))
  const seen = new Set<string>()
  const errors = vi.spyOn(console, 'error').mockClear()
  for (const side of ['foe', 'ally']) {
    expect(screen.side).toBe(side)
    for (let unit = 0; unit < screen.list().length; unit++) {
      for (let tab = 0; tab < 3; tab++) {
        for (const code of ['ArrowUp', 'Enter', 'ArrowDown', 'PageDown']) {
          key(code)
          frames(1)
        }
        seen.add(`${screen.side} ${screen.unit?.id} ${screen.tab()}`)
        // The chosen tab is kept per side, not per unit. Three presses go round all three tabs, so
        // the next unit starts on the first one again.
        key('KeyE')
      }
      key('ArrowRight')
    }
    key('Tab')
  }
  // Two living foes on three tabs give 6, and three heroes, the fallen one included, give 9.
  expect([seen.size, errors.mock.calls]).toEqual([15, []])
})

test('a summon tells how many of its strikes are strengthened', () => {
  const game = ui.game!
  ui.options.ultCine = 'off'
  game.state.party = ['greplek']
  game.state.roster.greplek = { ...newRosterEntry(), lvl: 20 }
  game.startBattle({ kind: 'field', enemies: ['reaver:20'], seed: 4 })
  ui.drainGameEvents()
  const { allies, summons } = game.battle!
  allies[0].energy = allies[0].maxEnergy
  until(() => takesCommands(ui))
  key('Digit1')
  until(() => takesCommands(ui))
  openBattleDetails(ui, summons[0])
  const written = vi.spyOn(ui, 'text')
  frames(1)
  expect(written.mock.calls.map(([text]) => text)).toContain('Поразительный рост: ещё 2 атаки')
})
