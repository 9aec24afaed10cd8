// What opens something: all functions and operations of the interface that are called `open…`.
import { UI } from '../../src/shell/ui.ts'

type Open = (this: unknown, ...args: unknown[]) => unknown

interface Opener {
  name: string
  read(): Open
  write(open: Open): void
}

declare global {
  /** The functions among them, which browser.mjs lists. */
  var openFunctions: Opener[] | undefined
}

const operations = UI.prototype as unknown as Record<string, Open>

const all = (): Opener[] => [
  ...Object.getOwnPropertyNames(operations)
    .filter((name) => /^open[A-Z]/.test(name))
    .map((name) => ({
      name,
      read: () => operations[name],
      write(open: Open) {
        operations[name] = open
      },
    })),
  ...(globalThis.openFunctions ?? []),
]

export const openers = (): string[] => all().map(({ name }) => name)

/** Puts `around` around every one of them. */
export function watchOpeners(around: (name: string, open: () => unknown) => unknown): void {
  for (const { name, read, write } of all()) {
    const previous = read()
    write(function (...args) {
      return around(name, () => previous.apply(this, args))
    })
  }
}
