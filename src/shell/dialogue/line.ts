// The dialogue line on show: typed out, in pages of as many lines as the box holds.
import { getLang, inLang, type Lang } from '../../core/language.ts'
import type { PendingOf } from '../../world/script.ts'
import type { UI } from '../ui.ts'

export type SayStep = PendingOf<'say'>

export interface DialogueLine {
  /** The step it shows. */
  src: SayStep
  /** "@" is the hero, "narrator" or nothing is nobody. */
  spk: string
  name: string
  /** The lines of each page. */
  pages: string[][]
  page: number
  /** The length of the page on show. */
  length: number
  /** How many of its characters are visible; may hold a fraction. */
  shown: number
  /** Seconds since the line appeared. */
  age: number
  lang: Lang
}

/** Characters a second at text speed 1. */
const TYPING = 30
const BOX_LINES = 4
export const DIALOGUE_TEXT = { width: 576, size: 13 }

const lengthOf = (lines: readonly string[]): number => lines.join(' ').length

function startLine(ui: UI, src: SayStep): DialogueLine {
  const name = src.name || ui.game!.nameOfSpeaker(src.spk)
  const lines = ui.wrap(src.text, DIALOGUE_TEXT.width, DIALOGUE_TEXT.size)
  const pages = [lines.slice(0, BOX_LINES)]
  for (let at = BOX_LINES; at < lines.length; at += BOX_LINES) pages.push(lines.slice(at, at + BOX_LINES))
  return {
    src,
    spk: src.spk,
    name: inLang(name),
    pages,
    page: 0,
    length: lengthOf(pages[0]),
    shown: 0,
    age: 0,
    lang: getLang(),
  }
}

export function typeLine(ui: UI, src: SayStep, dt: number): void {
  if (ui.dlg?.src !== src || ui.dlg.lang !== getLang()) ui.dlg = startLine(ui, src)
  const line = ui.dlg
  line.age += dt
  const before = Math.floor(line.shown)
  line.shown = Math.min(line.length, line.shown + dt * TYPING * ui.options.textSpeed)
  const now = Math.floor(line.shown)
  if (now > before && now % 3 === 0) ui.sfx('text')
}

/** The player presses on: first the rest of the page, then the next one, then the game goes on. */
export function advanceLine(ui: UI): void {
  const line = ui.dlg
  // Pressed twice within a frame: the next line is not on screen yet.
  if (!line || line.src !== ui.game?.pending) return
  if (line.shown < line.length) {
    line.shown = line.length
    return
  }
  if (line.page < line.pages.length - 1) {
    line.page++
    line.length = lengthOf(line.pages[line.page])
    line.shown = 0
    return
  }
  ui.dlg = undefined
  ui.finishPending()
}

declare module '../ui.ts' {
  interface UI {
    /** The line being said, if any. */
    dlg?: DialogueLine
  }
}
