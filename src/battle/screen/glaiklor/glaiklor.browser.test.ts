/*
 * Runs the Glaiklor Path in a real UI, from battle events to films, help and debug page. The tests
 * drive the battle by fixed time steps and by simulated keys and clicks, then compare the screen's
 * state with the battle's. Two of them share a scene with a weakened foe, so that the fight lasts
 * long enough for Plolok's turns. The last needs no battle: it plays skits through the debug
 * screen and then looks at single pixels of the preview.
 */
import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { UI } from '../../../shell/ui.ts'
import { bangerOf, punchOf } from '../../glaiklor/humour.ts'
import { takesCommands } from '../state.ts'
import { fight } from '../test-scenes.ts'
import { debugPlolokForm, debugPlolokPreview } from './debug-page.ts'

const page = useUi()

/**
 * `change` gets the UI as the scene is set up; the tests use it to make the player new to the
 * Path.
 */
function begin(change?: (ui: UI) => void) {
  const { ui } = page
  fight(['pugrigre', 'dashas'], { enemies: ['reaver'], foeHp: 100, foeAtk: 0.01 }, 30, change)(ui)
  return { ui, bt: ui.bt!, battle: ui.game!.battle!, flags: ui.game!.state.flags }
}
const unseen = (ui: UI): void => void delete ui.game!.state.flags.seen_glaiklor

/**
 * Gives up after 5000 steps of 0.05, which is 250 seconds of battle; the check afterwards turns a
 * wait that never ended into a failure.
 */
function runUntil(ui: UI, done: () => unknown): void {
  for (let i = 0; i < 5000 && !done(); i++) ui.updateBattle(0.05)
  expect(done()).toBeTruthy()
}

// Escape closes the help at once, while confirms and clicks need three goes.
test.each<[string, () => void]>([
  ['the back key', () => page.press('Escape')],
  ['three confirms', () => page.press('Enter Enter Enter')],
  ['three clicks', () => [1, 2, 3].forEach(() => void page.click(520, 20))],
])('the help holds the first battle with Plolok until %s', (_how, close) => {
  const { ui, bt, flags } = begin(unseen)
  runUntil(ui, () => bt.page)
  const waiting = bt.queue.length
  // None of these keys may get through to the battle behind the help, and five seconds of updates
  // must not take a single event from the queue.
  page.press('KeyV KeyC KeyQ')
  for (let i = 0; i < 50; i++) ui.updateBattle(0.1)
  // The flag is still unset here: it is closing the help that marks it as seen.
  expect([bt.queue.length, bt.auto, bt.detailsWanted, flags.seen_glaiklor]).toEqual([waiting, false, undefined, undefined])
  close()
  expect([bt.page, bt.auto, flags.seen_glaiklor]).toEqual([null, false, true])
  runUntil(ui, () => takesCommands(ui))
  // Once commands are taken again, a click at this place must bring the help back, although it has
  // been seen.
  page.click(ui.right - 70, 345)
  expect(bt.page).toBeTruthy()
})

test.each([
  ['on', 2],
  ['first', 1],
  ['off', 0],
] as const)('two turns of Plolok in auto-battle, films %s', (mode, count) => {
  const { ui, bt, battle } = begin(unseen)
  // A set, because the same film is met in many steps and must count once.
  const films = new Set<unknown>()
  Object.assign(ui.options, { ultCine: mode, skinCine: 'off' })
  // Auto-battle also keeps the help shut, although the player is new to the Path; otherwise the
  // queue would stop there.
  bt.auto = true
  for (let turn = 0; turn < 2; turn++) {
    runUntil(ui, () => {
      if (bt.ult) films.add(bt.ult)
      return bt.glaiklor?.card
    })
    // Waits until the card is gone, or the next turn would end at once on the card of this one.
    runUntil(ui, () => !bt.glaiklor?.card)
  }
  bt.auto = false
  expect(films.size).toBe(count)
  runUntil(ui, () => takesCommands(ui))
  const [hero] = battle.allies
  // The screen keeps its own copies of humour and hits, built from events alone. Once the queue
  // has played out, they must equal the battle's.
  expect([bt.glaiklor?.punch, bt.glaiklor?.banger.get(hero)]).toEqual([punchOf(battle), bangerOf(hero)])
})

test('the debug page plays its skits in a row, and its preview stays in its box', () => {
  const { ui } = page
  const menu = { row: 1 }
  const { rows, acts } = debugPlolokForm(ui, menu)
  for (let i = 0; i < 4; i++) for (const row of rows) row.step(1)
  expect(debugPlolokForm(ui, menu).rows.map(({ value }) => value)).toEqual(['Да будет смех', '240 · ×3,50'])
  acts[1].fn()
  const text = vi.spyOn(ui, 'text')
  for (let i = 0; i < 70; i++) {
    ui.top()?.tick?.(0.1)
    ui.render()
  }
  // Texts drawn at height 32 are taken as the skits' titles; the set keeps each once, in order of
  // first appearance.
  const names = text.mock.calls.flatMap(([drawn, , y]) => (y === 32 ? drawn : []))
  expect([...new Set(names)]).toEqual(['Да будет смех', 'Плолок выходит на сцену', 'Камень, ножницы, бумага', 'Итог'])
  expect(text.mock.calls.map(([drawn]) => drawn).join('')).toMatch(/Юмор 240 · ×3,50.*3\s360 уронаЮмор 240/)
  // This point lies on the end card's right button, x 326 to 466 and y 248 to 272, which leads
  // back to the menu. An empty stack of screens thus also proves that the run had ended.
  page.click(400, 260)
  expect(ui.screens).toEqual([])

  ui.ctx.fillStyle = '#00ff00'
  // Green marks what the preview leaves untouched. The point (158, 96) is the middle of its
  // picture in the wide and the narrow layout alike, and (500, 400) lies well outside.
  ui.ctx.fillRect(0, 0, 640, 480)
  debugPlolokPreview(ui, ui.ctx, menu, 0, 0)
  const green = (x: number, y: number): boolean => ui.ctx.getImageData(x, y, 1, 1).data.join() === '0,255,0,255'
  const scale = ui.canvas.height / 480
  expect([green(158 * scale, 96 * scale), green(500 * scale, 400 * scale)]).toEqual([false, true])
})
