// What the random player notices while the game runs: errors, and texts that no player should see.
import { isEn } from '../../src/core/language.ts'

export type FaultKind = 'Error' | 'No way out' | 'Broken text' | 'Russian in English'
export type Report = (kind: FaultKind, text: string) => void

const BROKEN = /NaN|undefined|\[object /
const RUSSIAN_WORDS = /[а-яё]+/gi
/** One letter so often fills the place of the longest name. */
const LETTERS = /^(.)\1+$/

export const errorText = (error: unknown): string => (error instanceof Error && error.stack) || String(error)

export function watchErrors(report: Report): void {
  console.error = (...parts) => report('Error', parts.map(errorText).join(' '))
  addEventListener('error', (event) => {
    event.preventDefault()
    report('Error', errorText(event.error ?? event.message))
  })
  addEventListener('unhandledrejection', (event) => {
    event.preventDefault()
    report('Error', errorText(event.reason))
  })
}

/** Reads all that is written on any canvas. The Russian words of `given` are not the game's, so they need no English. */
export function watchTexts(report: Report, given: string): void {
  const excused = given.toLowerCase()
  const isRussian = (text: string): boolean =>
    !!text.match(RUSSIAN_WORDS)?.some((word) => !excused.includes(word.toLowerCase()) && !LETTERS.test(word))
  const pen = CanvasRenderingContext2D.prototype
  for (const name of ['fillText', 'strokeText'] as const) {
    const write = pen[name]
    pen[name] = function (...args) {
      const text = String(args[0])
      if (BROKEN.test(text)) report('Broken text', text)
      else if (isEn() && isRussian(text)) report('Russian in English', text)
      write.apply(this, args)
    }
  }
}
