// Touches on the picture: a tap clicks, a swipe scrolls.
import { sendTap, sendWheel } from './send.ts'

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
}

export function listenToPicture(root: HTMLElement): void {
  let finger: Finger | undefined
  const tracked = (event: TouchEvent): Touch | undefined =>
    [...event.changedTouches].find(({ identifier }) => identifier === finger?.id)

  const start = (event: TouchEvent): void => {
    if (!(event.target instanceof HTMLCanvasElement) || event.touches.length !== 1) return
    event.preventDefault()
    const { identifier, clientX, clientY } = event.changedTouches[0]
    finger = { id: identifier, x: clientX, y: clientY, wheelX: clientX, wheelY: clientY, swipes: false }
  }
  const move = (event: TouchEvent): void => {
    const touch = tracked(event)
    if (!finger || !touch) return
    event.preventDefault()
    finger.swipes ||= Math.hypot(touch.clientX - finger.x, touch.clientY - finger.y) > TAP_SLOP
    if (!finger.swipes) return
    const canvas = event.target as Element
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
    const taps = event.type === 'touchend' && !finger.swipes
    finger = undefined
    if (taps) sendTap(event.target as Element, touch.clientX, touch.clientY)
  }
  root.addEventListener('touchstart', start, { passive: false })
  root.addEventListener('touchmove', move, { passive: false })
  root.addEventListener('touchend', end, { passive: false })
  root.addEventListener('touchcancel', end, { passive: false })
}
