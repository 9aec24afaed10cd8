// The touch screen speaks to the game as a keyboard and a mouse would.

const NAMED = /^(Enter|Escape|Tab|Delete|PageUp|PageDown|F[789]|Arrow\w+)$/

/** The character or name that a real key with this code would send. */
export function keyName(code: string): string {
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

/** A tap: the button goes down on the picture and up again. */
export function sendTap(canvas: Element, x: number, y: number): void {
  const { zlkui } = globalThis
  const at = { clientX: x, clientY: y, button: 0, bubbles: true, cancelable: true }
  if (zlkui) zlkui.touchTap = true
  canvas.dispatchEvent(new MouseEvent('mousedown', { ...at, buttons: 1 }))
  if (zlkui) zlkui.touchTap = false
  document.dispatchEvent(new MouseEvent('mouseup', { ...at, buttons: 0 }))
}
