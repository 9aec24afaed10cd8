// A phone shows its own keyboard only for a text field of the page, so an unseen one stands in for the field on the canvas.

export interface SoftField {
  value: string
  /** Gets the whole text after each change, and gives what was kept of it. */
  edit(text: string): string
  enter(): void
}

/** Phones zoom in on a field whose letters are smaller than 16 pixels. */
const UNSEEN = 'position:absolute;top:0;left:0;width:1px;height:1px;padding:0;border:0;opacity:0;font-size:16px'

/** Gives the function that puts the keyboard away; a touch anywhere else does so too. */
export function showSoftKeyboard(root: HTMLElement, { value, edit, enter }: SoftField): () => void {
  const input = document.createElement('input')
  Object.assign(input, { value, autocomplete: 'off', autocapitalize: 'off', spellcheck: false, enterKeyHint: 'done' })
  input.style.cssText = UNSEEN
  const hide = (): void => root.focus({ preventScroll: true })

  const take = (event: Event): void => {
    const kept = edit(input.value)
    // A word that the keyboard is still composing would be typed twice if it changed under it.
    if (!(event as InputEvent).isComposing && input.value !== kept) input.value = kept
  }
  input.addEventListener('input', take)
  input.addEventListener('compositionend', take)
  input.addEventListener('keydown', (event) => {
    event.stopPropagation()
    if (event.key === 'Enter' || event.key === 'Escape') hide()
    if (event.key === 'Enter') enter()
  })
  input.addEventListener('blur', () => input.remove(), { once: true })

  root.append(input)
  // The touch that asks for the keyboard is about to give the focus to the game.
  queueMicrotask(() => input.focus({ preventScroll: true }))
  return hide
}
