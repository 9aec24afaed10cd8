import { expect, test, vi } from 'vitest'
import '../../../../load.ts'
import { HGT } from '../../../../shell/constants.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { Game } from '../../../../world/game.ts'
import { openEvents } from '../../../phone/events/screen.ts'
import { roomSlotItem, roomStars, roomZoneStars } from '../rules/furnishing.ts'
import { roomOpen } from '../rules/progress.ts'
import { roomOf } from '../rules/record.ts'
import { ROOM_BUILDS, ROOM_REWARDS } from '../tables/index.ts'
import { openRoomEvent } from './doors.ts'
import type { RoomEvent } from './event.ts'

const page = useUi()

function play(built: string[] = []): Game {
  const game = new Game({ seed: 1 })
  Object.assign(game.state.flags, { doom: true, events_note: true, ks_note: true, room_open: built.length > 0 })
  roomOf(game.state).built = built
  game.events = []
  page.ui.game = game
  page.ui.enterField()
  return game
}

const lastToast = (): string | undefined => page.toasts().at(-1)
const screens = (): (string | undefined)[] => page.ui.screens.map(({ name }) => name)
const mode = (): string => (page.ui.top() as RoomEvent).mode

test('a closed event lets nobody in but by early access, which pays the first grant', () => {
  const game = play()
  openEvents(page.ui, 'cosmic_home')
  page.press('ArrowUp Enter')
  expect([screens(), lastToast()]).toEqual([['events'], expect.stringContaining('Откройте событие')])
  page.press('ArrowUp Enter ArrowRight Enter')
  expect([screens(), roomOpen(game)]).toEqual([['events'], false])
  page.press('Enter Enter Enter')
  expect([screens(), roomOf(game.state).fund]).toEqual([['events', 'room event'], 20000])
})

test('shifts pay for the whole room, and every reward is paid once', () => {
  const game = play(['hall_1'])
  openEvents(page.ui, 'cosmic_home')
  page.press('ArrowUp ArrowUp Enter ArrowDown Enter')
  for (let shift = 0; shift < 18; shift++) page.press('Enter Enter Enter Enter Enter Enter')
  expect(roomOf(game.state).shifts).toBe(18)
  page.press('Escape Enter')
  for (let zone = 0; zone < 6; zone++) {
    for (let left = 5 - roomZoneStars(game, (page.ui.top() as RoomEvent).zone().id); left; left--) page.press('Enter')
    page.press('KeyE')
  }
  expect(roomStars(game)).toBe(ROOM_BUILDS.length)

  const jade = game.state.jade
  page.press('Escape ArrowUp Enter Enter Enter KeyF KeyF')
  expect([game.state.jade - jade, lastToast()]).toEqual([1500, 'Сейчас нет готовых наград.'])
  page.press('Escape ArrowUp ArrowUp Enter ArrowUp ArrowRight Enter ArrowRight Enter')
  expect([roomOf(game.state).charGot, lastToast()]).toEqual([ROOM_REWARDS.chars[9], 'Подарок новоселья уже получен.'])
  page.press('Escape Escape')
  expect(screens()).toEqual(['events'])
})

test('a click highlights and a second one acts; refusals say why', () => {
  const game = play(['bed_1'])
  openRoomEvent(page.ui)
  page.click(377, 124)
  page.click(500, 235)
  expect(lastToast()).toContain('Не хватает средств')
  page.click(500, 290)
  page.click(500, 290)
  expect(page.toasts()).toEqual([expect.stringContaining('«Рабочий стол»')])
  page.click(500, 180)
  page.click(500, 180)
  page.click(210, 400)
  expect([mode(), roomSlotItem(game, 'pillow')]).toEqual(['decor', 'stripes'])
  page.click(210, 400)
  expect(roomSlotItem(game, 'pillow')).toBe('bear')
  page.press('KeyC Enter')
  expect(lastToast()).toBe('Сначала постройте в чек-листе: «Рабочий стол».')
})

test('the hub takes no clicks through the rules', () => {
  play(['bed_1'])
  openRoomEvent(page.ui, 'rules')
  page.click(618, 20)
  page.click(480, 300)
  expect([screens(), mode()]).toEqual([['room event'], 'rules'])
})

test('trophies change places, but not on a stand that is not built', () => {
  const game = play(['gal_1', 'gal_2'])
  page.ui.openUi_roomstand({ type: 'ui', ui: 'roomstand', stand: 3 })
  page.press('ArrowUp Enter')
  expect([page.sounds.at(-1), roomOf(game.state).stands[2]]).toEqual(['deny', 'dazazar_gold'])
  page.press('KeyE ArrowDown Enter')
  expect(roomOf(game.state).stands).toEqual(['express_model', 'trash_king', 'dazazar_gold'])
})

test.each([
  ['room_plan', '', { name: 'room event', mode: 'hub' }, 'Escape'],
  ['room_talk', 'duty', { name: 'room event', mode: 'duty' }, 'Escape Escape'],
  ['room_stand2', '', { name: 'room stands', stand: 1 }, 'Escape'],
])('%s opens its screen in the room, and the scene goes on when it closes', (script, step, screen, wayOut) => {
  const game = play(['gal_1', 'gal_2'])
  const { ui } = page
  game.loadMap('express_room', null, { silent: true })
  if (step) game.setQuest('room_home', step)
  game.runScript(script)
  while (game.pending?.type === 'say') game.resume()
  ui.update(0.02)
  ui.render()
  expect(ui.top()).toMatchObject(screen)
  page.press(wayOut)
  ui.update(0.02)
  expect([screens(), game.busy()]).toEqual([[], false])
})

test('a guest is answered at once', () => {
  play(['bed_1']).foreign = true
  let answers = 0
  expect(openRoomEvent(page.ui, 'hub', () => answers++)).toBeNull()
  expect([answers, screens(), lastToast()]).toEqual([1, [], 'Комната Гробракс обустроена на 1/30★.'])
})

test('a double press builds one piece, plays one card, and takes no gift unseen', () => {
  const game = play(['hall_1'])
  const { ui } = page
  const tap = (codes: string): void => {
    for (const code of codes.split(' ')) {
      ui.looked += 0.6
      for (let i = 0; i < (code === 'Enter' ? 2 : 1); i++) ui.keydown(new KeyboardEvent('keydown', { code }))
    }
  }
  roomOf(game.state).fund = 1e6
  openRoomEvent(ui)
  ui.frame(ui.last + 1)
  tap('Enter Enter Escape ArrowDown Enter Enter Enter')
  expect([roomStars(game), roomOf(game.state).shift?.turn]).toEqual([2, 2])
  roomOf(game.state).built = ROOM_BUILDS.map(({ id }) => id)
  tap('Escape ArrowUp ArrowUp Enter')
  expect([mode(), roomOf(game.state).charGot]).toEqual(['charpick', null])
  ui.looked += 0.6
  ui.frame(ui.last + 1)
  // The canvas of a test takes no room on the page.
  vi.spyOn(ui.canvas, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, 0, ui.vw, HGT))
  const third = { clientX: 250, clientY: 120 }
  for (let i = 0; i < 2; i++) ui.canvas.dispatchEvent(new MouseEvent('mousedown', third))
  expect([(ui.top() as RoomEvent).chIdx, roomOf(game.state).charGot]).toEqual([2, null])
  ui.looked += 0.6
  tap('ArrowRight')
  ui.keydown(new KeyboardEvent('keydown', { code: 'Enter' }))
  expect(roomOf(game.state).charGot).toBe(ROOM_REWARDS.chars[3])
})
