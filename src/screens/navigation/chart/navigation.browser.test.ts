/*
 * Plays the navigation screen, the star map, the minimap and the change of discs in a real
 * browser, through keys, clicks and simulated time. Most tests start from `play`, which puts a
 * prepared game on the train, and then compare the stack of screens, the current map, toasts or
 * sounds with what the player should meet. `run` moves the time on where a fade or a scene has to
 * finish. Scripts made up for a test are put into the shared SCRIPTS table and taken out again as
 * soon as they have started.
 */
import { expect, onTestFinished, test } from 'vitest'
import { page as browser } from 'vitest/browser'
import '../../../load.ts'
import { TS } from '../../../art/canvas.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { startTouchOverlay } from '../../../shell/touch/overlay.ts'
import { mapLayout } from '../../../world/field/layout.ts'
import { placePlayer } from '../../../world/field/loading.ts'
import type { Game } from '../../../world/game.ts'
import { SCRIPTS } from '../../../world/tables.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { navListLayout, navRows } from './list.ts'
import { minimapDocks, updateMinimap } from './minimap.ts'
import { openNav } from './screen.ts'
import type { NavScreen } from './view.ts'
import { navBox } from './ways.ts'

const page = useUi()

/** On the train, which stands at the snow planet; the station's storage is known, with its first anchor. */
function play(): Game {
  const game = richGame()
  for (const flag of ['lf_sighted', 'lf_arrived']) delete game.state.flags[flag]
  // Only the train is known, so every other area starts unexplored; tests add the ones they need.
  game.state.visited = { express: true }
  game.state.anchors = ['vo_storage:0']
  game.events = []
  page.ui.game = game
  page.ui.enterField()
  return game
}

/**
 * The open screens from the bottom to the top one.
 */
const names = () => page.ui.screens.map(({ name }) => name)
const run = (seconds: number): void => {
  // Many small steps in place of one leap, so scenes and fades advance as they would from frame to
  // frame.
  for (let left = seconds; left > 0; left -= 0.02) page.ui.update(0.02)
}

test("the train's console leads over the star map to an anchor, and its scene goes on there", () => {
  const game = play()
  SCRIPTS.t_console = [{ ui: 'nav' }, { flag: 't_after' }]
  game.runScript('t_console')
  // The running scene goes on without its entry, and no later test finds it in the table.
  delete SCRIPTS.t_console
  run(0.1)
  page.press('ArrowLeft Enter')
  expect(names()).toEqual(['starmap', 'nav'])
  page.press('Enter Enter')
  run(0.1)
  // `t_after` is set by the step behind the navigation screen, so it proves that the scene resumed
  // after the journey instead of being dropped with the map.
  expect([names(), game.state.map, game.busy(), !!game.state.flags.t_after]).toEqual([[], 'vo_storage', false, true])
  expect(page.sounds.filter((id) => id === 'warp')).toEqual(['warp'])
})

test('far from an anchor the chart can be read, but nobody travels', () => {
  const game = play()
  game.loadMap('vo_supply', null, { silent: true })
  const [anchor] = mapLayout('vo_supply')!.anchors
  // Four tiles from the anchor travel is refused, three tiles are near enough.
  placePlayer(game, anchor.x + 4, anchor.y)
  openNav(page.ui, undefined, { area: 'vo_storage' })
  // The first Enter opens the point's card, the second asks to travel. The card stays open after
  // the refusal, which is why one Enter suffices later.
  page.press('Enter Enter')
  expect([game.state.map, page.toasts()]).toEqual(['vo_supply', [expect.stringContaining('Телепорт работает у якоря')]])
  placePlayer(game, anchor.x + 3, anchor.y)
  page.press('Enter')
  expect(game.state.map).toBe('vo_storage')
})

test('a passage shows the area behind it once that is known, with the way back selected', () => {
  const game = play()
  const nav = openNav(page.ui, undefined, { area: 'vo_storage' })
  // Sets selection and card directly, so the test does not depend on the order in which the arrow
  // keys visit the points.
  Object.assign(nav, { sel: nav.points().findIndex(({ to }) => to === 'vo_storage2'), detail: true })
  page.press('Enter')
  expect(page.toasts()).toEqual(['Зона ещё не исследована.'])
  game.state.visited!.vo_storage2 = true
  page.press('Enter')
  // Going through the passage keeps the card open and selects the passage that leads back to where
  // the player came from.
  expect([nav.area, nav.detail, nav.points()[nav.sel].to]).toEqual(['vo_storage2', true, 'vo_storage'])
})

test('the mouse alone selects a point, leaves its card and travels', () => {
  const game = play()
  const nav = openNav(page.ui, undefined, { area: 'vo_storage' })
  const { view } = navBox(page.ui)
  const { x, y } = nav.points()[nav.sel]
  // Turns the point's tile into a place on the screen. Pan and scale are read at each click, since
  // the view may have moved in between.
  const clickAnchor = () => page.click(view.x + nav.px + (x + 0.5) * nav.scale, view.y + nav.py + (y + 0.5) * nav.scale)
  clickAnchor()
  expect(nav.detail).toBe(true)
  // A corner of the chart with no point under it closes the card.
  page.click(view.x + 2, view.y + 2)
  expect(nav.detail).toBe(false)
  clickAnchor()
  clickAnchor()
  expect(game.state.map).toBe('vo_storage')
})

test('the list keeps the shown area in view all the way round, unexplored ones too', () => {
  play()
  const nav = openNav(page.ui)
  // Headings are rows too, but they cannot be selected.
  const areas = navRows(page.ui, nav.world).filter(({ area }) => area)
  const seen = areas.map(() => {
    page.press('ArrowUp')
    return navListLayout(page.ui, nav).shown.find(({ area }) => area?.map === nav.area)?.area
  })
  // The hero is in the first area, so the first ArrowUp wraps to the last one and the final press
  // comes back to the first: the whole list in reverse.
  expect(seen).toEqual(areas.map(({ area }) => area).reverse())
})

test('a world without a track is refused, an open one comes to the same screen', () => {
  play()
  page.press('KeyM Tab ArrowRight Enter')
  // The refusal leaves the star map open above the navigation screen.
  expect([names(), page.toasts()]).toEqual([['nav', 'starmap'], ['Путь в «Греврар» ещё не проложен.']])
  page.press('ArrowRight ArrowRight Enter')
  // The star map closes and the navigation screen beneath it shows the new world; no second one is
  // stacked on top.
  expect([names(), (page.ui.top() as NavScreen).area]).toEqual([['nav'], 'vo_storage'])
})

test("the minimap fades out of the hero's way, and returns only when the hero is well clear", () => {
  const { player } = play()
  const { ui } = page
  const [dock] = minimapDocks(ui)
  // Puts the hero `gap` pixels to the right of the left dock, lets the time pass and returns the
  // dock and the opacity.
  const after = (gap: number, seconds: number) => {
    // So near to the end of the car the view stands still.
    Object.assign(player, { fx: (dock.x + dock.w + gap) / TS, fy: 10 })
    updateMinimap(ui, seconds)
    return [ui.minimap!.side, ui.minimap!.a]
  }
  // At 40 the map stays. At 39 two steps of 0.07 s use up the fade of 0.14 s, and the dock changes
  // at opacity 0. At 87 it is still kept away and fades in on the right; at 88 it lets go, fades
  // out and is back at dock 0.
  expect([after(40, 0), after(39, 0.07), after(39, 0.07), after(87, 1), after(88, 1)]).toEqual([
    [0, 1],
    [0, 0.5],
    [1, 0],
    [1, 1],
    [0, 0],
  ])
})

test('the minimap makes room for the pad only where that lies over the picture', async () => {
  play()
  const { ui } = page
  ui.options.aspect = '16:9'
  ui.root.id = 'game'
  document.body.append(ui.root)
  // Registered before anything can fail, so the page is emptied for the next test in any case.
  onTestFinished(() => document.body.replaceChildren())
  startTouchOverlay()
  dispatchEvent(new TouchEvent('touchend'))
  const corners: number[] = []
  for (const [width, height] of [
    [844, 390],
    [390, 844],
  ]) {
    await browser.viewport(width, height)
    corners.push(minimapDocks(ui)[0].x - ui.left)
  }
  // In the wide window the pad covers part of the picture and pushes the dock to 112; in the tall
  // one the usual 10 remains.
  expect(corners).toEqual([112, 10])
})

test('the change of discs waits for the player and for nothing else', () => {
  const game = play()
  game.state.disc = 1
  game.loadMap('j_hotel')
  SCRIPTS.t_line = ['v|Раз.']
  game.runScript('t_line')
  delete SCRIPTS.t_line
  run(0.5)
  // Keys pressed this early must not end the change. After 4 more seconds the disc screen is still
  // up and the scene's line has not begun.
  page.press('Enter Escape')
  run(4)
  expect([names(), page.ui.dlg]).toEqual([['disc'], undefined])
  page.press('Enter')
  // One Enter is enough now: the screen goes and the held line appears.
  run(1.9)
  expect([names(), page.ui.dlg?.pages]).toEqual([[], [['Раз.']]])
})
