// The train's screens under a finger alone.
import { expect, onTestFinished, test } from 'vitest'
import '../../load.ts'
import { untilRead, useUi } from '../../shell/test-ui.ts'
import { listenToPicture } from '../../shell/touch/picture.ts'
import type { Game } from '../../world/game.ts'
import { richGame } from '../../world/test-rich-save.ts'
import { openTlRewards } from './booth/screen.ts'
import { roomOf } from './room/rules/record.ts'
import { openRoomEvent } from './room/screens/doors.ts'

const page = useUi()

function sitDown(): Game {
  const { ui } = page
  // The canvas needs a place in the document, or its bounding rectangle would be empty and `touch`
  // could not work out where to press.
  document.body.append(ui.root)
  onTestFinished(() => ui.root.remove())
  listenToPicture(ui.root)
  ui.game = richGame()
  ui.enterField()
  return ui.game
}

/** A finger comes down at a place of the stage, slides by so much, and leaves. The second frame comes from a kept picture. */
function touch(x: number, y: number, slide = 0): void {
  const { ui } = page
  const { canvas } = ui
  ui.render()
  untilRead(ui)
  ui.render()
  const { left, top, height } = canvas.getBoundingClientRect()
  // The stage is 480 units high, so both axes scale by height / 480. On a canvas 960 pixels high,
  // y = 300 lies 600 pixels below its top. Only x is shifted first, because `ui.left` is the stage
  // coordinate of the picture's left edge.
  const [clientX, from] = [left + ((x - ui.left) * height) / 480, top + (y * height) / 480]
  for (const type of ['touchstart', 'touchmove', 'touchend']) {
    // The slide is in pixels of the page, not of the stage, and is already complete at the move,
    // so the finger lifts where it stopped.
    const finger = new Touch({ identifier: 1, target: canvas, clientX, clientY: type === 'touchstart' ? from : from + slide })
    // A lifted finger no longer counts among the touches on the target, but is still reported as
    // changed.
    const targetTouches = type === 'touchend' ? [] : [finger]
    canvas.dispatchEvent(new TouchEvent(type, { targetTouches, changedTouches: [finger], bubbles: true, cancelable: true }))
  }
}

test('the book of tickets is scrolled, and the ticket that has come under the finger is claimed', () => {
  const { state } = sitDown()
  Object.assign(state, { tl: { lvl: 20, exp: 0 }, tlGot: [] })
  state.flags.pc_rewards_done = true
  openTlRewards(page.ui)
  // A negative slide moves the finger up, which scrolls the book. The next tap must claim the
  // ticket now lying there, number 5, and the last one closes the screen.
  touch(400, 300, -70)
  touch(555, 78)
  touch(618, 20)
  expect([state.tlGot, page.ui.top()]).toEqual([[5], undefined])
})

test('a record of another album is put on', () => {
  const { state } = sitDown()
  page.ui.openUi_phono()
  touch(170, 90)
  touch(150, 228)
  touch(500, 396)
  expect(state.record).toBe('threat')
})

test('a shift pays for a bed, and its pillows are changed', () => {
  // With no fund and nothing built, the bed can only be paid for by the shift. Object.assign
  // returns the room's own record, so `room` shows the later changes.
  const room = Object.assign(roomOf(sitDown().state), { built: [], slots: {}, fund: 0, shift: null })
  openRoomEvent(page.ui)
  touch(450, 300)
  for (let presses = 0; presses < 5; presses++) touch(320, 412)
  touch(430, 410)
  // The row is built once the question is answered, highlighted again, and opened.
  touch(500, 180)
  touch(239, 262)
  touch(500, 180)
  touch(500, 180)
  touch(210, 400)
  touch(550, 320)
  // toMatchObject lets `slots` hold more than the pillow, while `built` must be exactly the one
  // bed.
  expect([room.built, room.slots]).toMatchObject([['bed_1'], { pillow: 'bear' }])
})
