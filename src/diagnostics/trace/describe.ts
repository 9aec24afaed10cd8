// Values, errors and elements in a few words.
import { clip, shortUrl } from './tables.ts'

/** Nothing is expanded: a record tells its keys, a list its length. */
export function describe(value: unknown): string {
  if (value instanceof Error) return value.stack || `${value.name}: ${value.message}`
  if (typeof value !== 'object' || value === null) return String(value)
  if (Array.isArray(value)) return `[Array(${value.length})]`
  if (typeof Element !== 'undefined' && value instanceof Element) return `<${value.tagName.toLowerCase()}>`
  const keys = Object.keys(value)
  return `{${keys.slice(0, 8).join(', ')}${keys.length > 8 ? ', …' : ''}}`
}

/** The first place in a stack. */
export function srcOfStack(stack: string | undefined): string {
  const found = /\(?((?:https?|file):[^\s()]*?):(\d+):(\d+)\)?/.exec(stack ?? '')
  return found ? `${shortUrl(found[1])}:${found[2]}:${found[3]}` : ''
}

const NOT_TEXT = new Set(['button', 'submit', 'reset', 'checkbox', 'radio', 'range', 'file', 'color', 'image'])

export function isTextField(target: EventTarget | null): boolean {
  if (!(target instanceof HTMLElement)) return false
  if (target.isContentEditable || target instanceof HTMLTextAreaElement) return true
  return target instanceof HTMLInputElement && !NOT_TEXT.has(target.type.toLowerCase())
}

const CONTROL = 'button, a, label, li, [role="button"], [role="menuitem"], .desktop-icon, .menu-item'

export function describeElement(target: EventTarget | null): string {
  if (!(target instanceof Element)) return ''
  const id = target.id ? `#${target.id}` : ''
  const classes = [...target.classList].slice(0, 2).map((name) => `.${name}`)
  const control = target.closest(CONTROL)
  const label = control && !isTextField(control) ? clip((control.textContent ?? '').replace(/\s+/g, ' ').trim(), 30) : ''
  return `${target.tagName.toLowerCase()}${id}${classes.join('')}${label && ` "${label}"`}`
}
