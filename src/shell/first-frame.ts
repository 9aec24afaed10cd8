// The first frame of something new, be it a place, a screen or a page, may need many pictures that were never painted. Then it
// is drawn in several attempts, each of which paints some of them. Until all are there, the picture before it stays on show.
import { context2d, mkCanvas } from '../art/canvas.ts'
import { paintedSoon } from '../art/first-sight.ts'
import { type Steps, triedInSteps } from '../art/pixel-art.ts'
import { workTime } from '../art/work-time.ts'
import { lasting, type Maker, madeBy } from '../core/cache.ts'
import { copy } from './backdrop.ts'
import type { UI } from './ui.ts'

/** Milliseconds of an attempt after which no further picture is begun. */
const SHARE = 16
/** Nothing needs so many attempts; a picture that never lasts until the next one is painted at last. */
const MOST = 40

/** Thrown through the painters. No `Error`, whose line costs the browser time. */
const LATER = Symbol('The rest is painted in the next frame')

/** In so many attempts, pictures that could have come later count too: nobody waits for all of them. */
const PATIENT = 4

/** Pixel art of so many pixels may take more than an attempt. */
const LARGE = 4000
/** Such a picture. It is finished before anything else is begun. */
let unfinished: Steps<void> | undefined

/** Draws until too much had to be painted; true when the frame is whole. */
function drawn(draw: () => void, patient: boolean): boolean {
  const begun = workTime()
  let spent = 0
  let inPiece = false
  const maker: Maker = (make, inPieces) => {
    if (spent + (patient ? paintedSoon() : 0) > SHARE) throw LATER
    const [before, start, outer] = [spent, workTime(), inPiece]
    inPiece ||= !!inPieces
    // Breaking off a piece for each picture in it would cost more than it saves.
    const tried = inPieces ? { result: make() } : triedInSteps(make, inPiece ? Infinity : LARGE)
    inPiece = outer
    // What was made on the way has counted already.
    spent = before + workTime() - start
    if ('result' in tried) return tried.result
    unfinished = tried.steps
    throw LATER
  }
  // A clock that stands still ends no frame.
  for (let i = 0; i < MOST; i++) {
    while (unfinished && workTime() - begun <= SHARE) if (unfinished.next().done) unfinished = undefined
    if (unfinished) break
    spent = workTime() - begun
    inPiece = false
    try {
      madeBy(maker, draw)
      return true
    } catch (error) {
      if (error !== LATER) throw error
    }
    if (!unfinished || workTime() - begun > SHARE) break
  }
  return false
}

export class FirstFrame {
  private attempts = 0
  private seen: unknown[] = []
  private readonly before = lasting(() => mkCanvas(1, 1))
  private late = false

  /** Nothing moves until the player sees it. */
  get awaited(): boolean {
    return this.attempts > 0
  }

  /** Something else has taken this frame's time: what is new is drawn from the next one on. */
  postpone(): void {
    this.late = true
  }

  draw(ui: UI): void {
    const { canvas } = ui
    const now = [ui.revision, ui.mode, ui.game?.map, ui.game?.cg, canvas.width, canvas.height]
    const top = ui.top()
    // Films and fights paint ahead by themselves.
    const ahead = top?.film || (ui.mode === 'battle' && !ui.bt?.result && !top?.full)
    const same = now.every((value, i) => value === this.seen[i])
    const late = this.late && !same
    this.late = false
    let whole = true
    try {
      if (!late && (ahead || same || this.attempts >= MOST)) ui.render()
      else whole = this.attempt(ui, late)
    } finally {
      // Also after an exception: the game goes on behind a painter that fails.
      if (whole) {
        this.seen = now
        this.attempts = 0
      }
    }
  }

  private attempt(ui: UI, late: boolean): boolean {
    const { attempts } = this
    const before = this.before()
    if (!attempts) {
      before.width = ui.canvas.width
      before.height = ui.canvas.height
      copy(ui.canvas, context2d(before))
    }
    if (!late && drawn(() => ui.render(), attempts < PATIENT)) return true
    this.attempts++
    ui.ctx.clearRect(0, 0, ui.canvas.width, ui.canvas.height)
    copy(before, ui.ctx)
    ui.clearZones()
    return false
  }
}
