// Touches on the picture: a tap clicks, a swipe scrolls or drags what lies under it.

import { dragsAt, NOWHERE } from '../input.ts'
import { sendDown, sendMove, sendTap, sendUp, sendWheel } from './send.ts'

/** A touch that moves farther than this is a swipe. */
const TAP_SLOP = 10
/** The length of a swipe that makes one wheel step. */
const WHEEL_STEP = 22
/** The same sideways, where a step is a whole card. */
const SIDE_STEP = 70

interface Finger {
  id: number
  x: number
  y: number
  /** Where the last wheel step was made. */
  wheelX: number
  wheelY: number
  swipes: boolean
  drags: boolean
}

export function listenToPicture(root: HTMLElement): void {
  let finger: Finger | undefined
  const tracked = (event: TouchEvent): Touch | undefined =>
    [...event.changedTouches].find(({ identifier }) => identifier === finger?.id)

  const start = (event: TouchEvent): void => {
    if (!(event.target instanceof HTMLCanvasElement) || event.targetTouches.length !== 1) return
    event.preventDefault()
    const { identifier, clientX, clientY } = event.changedTouches[0]
    finger = { id: identifier, x: clientX, y: clientY, wheelX: clientX, wheelY: clientY, swipes: false, drags: false }
  }
  const move = (event: TouchEvent): void => {
    const touch = tracked(event)
    if (!finger || !touch) return
    event.preventDefault()
    const canvas = event.target as Element
    if (!finger.swipes) {
      if (Math.hypot(touch.clientX - finger.x, touch.clientY - finger.y) <= TAP_SLOP) return
      finger.swipes = true
      finger.drags = !!(globalThis.zlkui && dragsAt(globalThis.zlkui, { clientX: finger.x, clientY: finger.y }))
      if (finger.drags) sendDown(canvas, finger.x, finger.y)
    }
    if (finger.drags) return sendMove(touch.clientX, touch.clientY)
    while (Math.abs(touch.clientY - finger.wheelY) >= WHEEL_STEP) {
      const way = Math.sign(touch.clientY - finger.wheelY)
      finger.wheelY += way * WHEEL_STEP
      // The content follows the finger.
      sendWheel(canvas, finger.x, finger.y, { deltaY: -100 * way })
    }
    while (Math.abs(touch.clientX - finger.wheelX) >= SIDE_STEP) {
      const way = Math.sign(touch.clientX - finger.wheelX)
      finger.wheelX += way * SIDE_STEP
      sendWheel(canvas, finger.x, finger.y, { deltaX: -100 * way })
    }
  }
  const end = (event: TouchEvent): void => {
    const touch = tracked(event)
    if (!finger || !touch) return
    event.preventDefault()
    const { swipes, drags } = finger
    const [x, y] = event.type === 'touchend' ? [touch.clientX, touch.clientY] : [NOWHERE, NOWHERE]
    finger = undefined
    if (drags) sendUp(x, y)
    else if (!swipes && event.type === 'touchend') sendTap(event.target as Element, x, y)
  }
  root.addEventListener('touchstart', start, { passive: false })
  root.addEventListener('touchmove', move, { passive: false })
  root.addEventListener('touchend', end, { passive: false })
  root.addEventListener('touchcancel', end, { passive: false })
}
