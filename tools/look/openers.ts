// The operations of the interface that open something: all that are called `open…`.
import { UI } from '../../src/shell/ui.ts'

const operations = UI.prototype as unknown as Record<string, (this: UI, ...args: unknown[]) => unknown>

export const openers = (): string[] => Object.getOwnPropertyNames(operations).filter((name) => /^open[A-Z]/.test(name))

/** Puts `around` around every one of them. */
export function watchOpeners(around: (name: string, open: () => unknown) => unknown): void {
  for (const name of openers()) {
    const previous = operations[name]
    operations[name] = function (...args) {
      return around(name, () => previous.apply(this, args))
    }
  }
}
