// The touch screen speaks to the game as a keyboard and a mouse would.

const NAMED = /^(Enter|Escape|Tab|Delete|PageUp|PageDown|F[789]|Arrow\w+)$/

/** The character or name that a real key with this code would send. */
function keyName(code: string): string {
  if (NAMED.test(code)) return code
  if (code === 'ShiftLeft') return 'Shift'
  if (code.startsWith('Key')) return code.slice(3).toLowerCase()
  return code.startsWith('Digit') ? code.slice(5) : code
}

const ownEvents = new WeakSet<Event>()

/** True for the keys that the overlay sent itself. */
export const isOwnEvent = (event: Event): boolean => ownEvents.has(event)

export function sendKey(root: HTMLElement, type: 'keydown' | 'keyup', code: string, repeat = false): void {
  const event = new KeyboardEvent(type, { code, key: keyName(code), repeat, bubbles: true, cancelable: true })
  ownEvents.add(event)
  root.dispatchEvent(event)
}

export function sendWheel(canvas: Element, x: number, y: number, delta: { deltaX: number } | { deltaY: number }): void {
  canvas.dispatchEvent(new WheelEvent('wheel', { clientX: x, clientY: y, ...delta, bubbles: true, cancelable: true }))
}

function sendMouse(to: EventTarget, type: 'mousedown' | 'mousemove' | 'mouseup', x: number, y: number): void {
  const buttons = type === 'mouseup' ? 0 : 1
  to.dispatchEvent(new MouseEvent(type, { clientX: x, clientY: y, button: 0, buttons, bubbles: true, cancelable: true }))
}

/** The button goes down on the picture. */
export function sendDown(canvas: Element, x: number, y: number): void {
  const { zlkui } = globalThis
  if (zlkui) zlkui.touchTap = true
  sendMouse(canvas, 'mousedown', x, y)
  if (zlkui) zlkui.touchTap = false
}
export const sendMove = (x: number, y: number): void => sendMouse(document, 'mousemove', x, y)
export const sendUp = (x: number, y: number): void => sendMouse(document, 'mouseup', x, y)

/** A tap: the button goes down on the picture and up again. */
export function sendTap(canvas: Element, x: number, y: number): void {
  sendDown(canvas, x, y)
  sendUp(x, y)
}
