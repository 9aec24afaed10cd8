// Browsers open a file, and some copy a text, only for a press that counts. A finger's counts when it is lifted, but a key on the
// screen is handled when it goes down.

/** Runs `action` now, or when the key on the screen that is being pressed comes up. */
export function onceLifted(action: () => void): void {
  if (!document.querySelector('.touch .pressed')) return action()
  const waiting = new AbortController()
  const lift = ({ type, pointerType }: Event & { pointerType?: string }): void => {
    // The end of its touch, which comes next, counts in every browser.
    if (type === 'pointerup' && pointerType === 'touch') return
    waiting.abort()
    if (type !== 'pointercancel') action()
  }
  for (const name of ['pointerup', 'touchend', 'pointercancel']) addEventListener(name, lift, { signal: waiting.signal })
}
