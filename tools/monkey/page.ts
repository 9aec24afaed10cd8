// The page's side of `npm run monkey`: one game of the random player, from a scene until it has left all that it opened.
import { makeRandom } from '../../src/core/random.ts'
import type { UI } from '../../src/shell/ui.ts'
import { afterFrame } from '../look/clock.ts'
import { openers, watchOpeners } from '../look/openers.ts'
import { lead } from '../look/page.ts'
import { play } from '../look/play.ts'
import { chooseMove, type Tried, TYPED } from './moves.ts'
import { errorText, type FaultKind, type Report, watchErrors, watchTexts } from './watch.ts'

export { openers }

export interface Order {
  /** The scene that the game begins with. */
  name: string
  /** The source of its look file: Russian that stands there was made up for the picture. */
  given: string
  seed: number
  /** Steps after the last new place. */
  length: number
  /** What earlier games tried, by place. */
  tried: Record<string, Tried>
}

/** Times its length, however much there is to find. */
const LONGEST_GAME = 6
/** What a player tries first who wants to get out or on. A menu's last row often leads out, and may ask to be pressed twice. */
const LAST_ROW = ['Escape', 'ArrowUp', 'Enter', 'Enter']
const WAYS_OUT = [
  'Escape',
  'Escape',
  '0.5',
  'Escape',
  'Enter',
  '1.5',
  'Escape',
  'Enter',
  // Only this ends films that play one after another. Then the way goes on, not back into them.
  'Backspace',
  'Escape',
  'Escape',
  ...LAST_ROW,
  '0.5',
  ...LAST_ROW,
]
const TRIES_TO_LEAVE = 200
const pause = (ms: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, ms))
/** A bug report that is being packed or sent holds its form until that has ended. */
const isSending = (ui: UI): boolean => !!(ui.top() as { form?: { busy?: boolean } } | undefined)?.form?.busy
/** On the keys of a text entry in both languages. */
const ALPHABET = 'абвгдеёжзийклмнопрстуфхцчшщъыьэюя'

/** Tells screens apart, also those without a name. */
function placeOf(ui: UI): string {
  const top = ui.top()
  if (top) return top.name ?? String(top.draw).replace(/\s+/g, ' ').slice(0, 160)
  return ui.dlg ? 'dialogue' : ui.mode
}

/** Nobody looks at the pixels, and they are most of a frame's work. A new size of the canvas takes the blind off. */
function drawBlind({ canvas, ctx }: UI): void {
  let size = 0
  afterFrame.add(() => {
    if (size === canvas.width) return
    size = canvas.width
    ctx.clip(new Path2D())
  })
}

/** Plays one game. The answer is JSON, which leaves the page much faster than a record does. */
export async function playGame({ name, given, seed, length, tried }: Order): Promise<string> {
  const random = makeRandom(seed)
  const steps: string[] = []
  const opened = new Set<string>()
  const faults = new Map<string, { kind: FaultKind; text: string; after: number }>()
  const report: Report = (kind, text) => {
    // A line that is being typed out is one fault, not one a letter.
    const key = `${kind} ${steps.length}`
    if (!faults.has(key) && ![...faults.values()].some((fault) => text.startsWith(fault.text))) {
      faults.set(key, { kind, text, after: steps.length })
    }
  }
  watchErrors(report)
  watchTexts(report, `${given} ${TYPED} ${ALPHABET}`)
  watchOpeners((opener, open) => {
    opened.add(opener)
    return open()
  })
  // No file is fetched or asked for.
  HTMLElement.prototype.click = () => {}

  function make(ui: UI, step?: string): void {
    const place = placeOf(ui)
    tried[place] ??= {}
    steps.push(step ?? chooseMove(ui, random, tried[place]))
    play(ui, steps.at(-1)!)
  }

  function wander(ui: UI): void {
    for (let left = length; left > 0 && steps.length < LONGEST_GAME * length; left--) {
      if (!tried[placeOf(ui)]) left = length
      make(ui)
    }
  }

  /** A screen without a way out has kept the player until now, so only those that are still open need the test. */
  async function leave(ui: UI): Promise<void> {
    const [screens, mode, pending] = [[...ui.screens], ui.mode, ui.game?.pending]
    // A screen that a scene waits on comes back for as long as the scene gets no answer.
    const held = (): boolean =>
      screens.some((screen) => ui.screens.includes(screen)) ||
      (mode === 'credits' && ui.mode === mode) ||
      (ui.mode === 'field' && !!pending && ui.game?.pending === pending)
    const after = steps.length
    const place = placeOf(ui)
    for (let i = 0; held(); i++) {
      if (i === TRIES_TO_LEAVE) return void faults.set(place, { kind: 'No way out', text: place, after })
      make(ui, i % 40 < 24 ? WAYS_OUT[i % WAYS_OUT.length] : undefined)
      while (isSending(ui)) await pause(100)
    }
  }

  try {
    const ui = await lead(name, '', (scene, ui) => {
      drawBlind(ui)
      return scene.show(ui)
    })
    // A picture of parts of the game, made for the scene: no key has a meaning there.
    const picture = ui.screens.find(({ key }) => !key)
    wander(ui)
    if (!picture || !ui.screens.includes(picture)) await leave(ui)
  } catch (error) {
    report('Error', errorText(error))
  }
  // Promises that fail tell so a moment later.
  await pause(1)
  return JSON.stringify({ steps, tried, opened: [...opened], faults: [...faults.values()] })
}
