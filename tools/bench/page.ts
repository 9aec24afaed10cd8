// The page's side of `npm run bench`: the work of one frame in a scene, and the benches that need the page.
import { paintingsPutOff } from '../../src/art/first-sight.ts'
import { Raster } from '../../src/art/raster/raster.ts'
import { setWorkClock } from '../../src/art/work-time.ts'
import { workOff } from '../../src/battle/screen/warm-up.ts'
import type { Benches } from '../../src/bench.ts'
import { Renderer } from '../../src/clip3d/p3d/index.ts'
import { wrap } from '../../src/core/extend.ts'
import type { UI } from '../../src/shell/ui.ts'
import { advance, afterFrame, realNow, workedUntilNow } from '../look/clock.ts'
import { watchOpeners } from '../look/openers.ts'
import { lead } from '../look/page.ts'
import { type Figure, measure, median, yardstick } from './measure.ts'

const FRAMES = 240
/** Frames in which a screen may still spread its first paintings, even if it says nothing of it, and otherwise at most. */
const SETTLING = 10
const LONGEST_SETTLING = 300
/** A film is sampled: so many steps of the longest kind pass unseen between two frames. */
const FILM_STRIDE = 4

// An ordinary machine has a graphics device for triangles. Without one their painting would fall on the processor.
WebGLRenderingContext.prototype.drawArrays = () => {}

// What spreads its work over frames has to see that time passes.
setWorkClock(realNow)

const all: Benches = {}

export function register(_file: string, benches: Benches): void {
  Object.assign(all, benches)
}

export const unit = (): number => yardstick(realNow)

export const works = (): string[] => Object.keys(all)

export const work = (name: string): Figure => measure(name, all[name], realNow)

const probe = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!

/** A canvas puts its work off until somebody asks for a pixel. */
function paintOut(ui: UI): void {
  probe.drawImage(ui.canvas, 0, 0)
  probe.getImageData(0, 0, 1, 1)
}

/** The time between two frames, as far as the first one has left any. */
const idlers: IdleRequestCallback[] = []
globalThis.requestIdleCallback = (idler) => idlers.push(idler)

function timeFrame(ui: UI): number {
  const start = realNow()
  advance(1 / 60)
  paintOut(ui)
  const end = realNow()
  const timeRemaining = (): number => Math.max(0, start + 1000 / 60 - realNow())
  for (const idler of idlers.splice(0)) idler({ didTimeout: false, timeRemaining })
  return end - start
}

/** The median and the slowest twentieth of a scene's frames, painted to the last pixel. */
export async function frames(name: string): Promise<Figure[]> {
  const ui = await lead(name)
  const times = Array.from({ length: FRAMES }, () => timeFrame(ui))
  return [
    { name: `${name}, a frame`, ms: median(times) },
    { name: `${name}, a slow frame`, ms: median(times, 0.95) },
  ]
}

export interface SceneCost {
  /** The longest frame from its opening on, with the work of the key or click that led to it. */
  longest: number
  /** The 95th percentile of its steady frames. */
  steady: number
  /** It shows a film, a still of one or a 3-D view. */
  film: boolean
}

/** The longest step of the paintings that a battle spreads over its first frames, all done now. */
function timeChores({ bt }: UI): number {
  let longest = 0
  for (const chores of bt ? [bt.chores.now, bt.chores.later] : []) {
    while (chores.length) {
      const start = realNow()
      workOff(chores, Number.MIN_VALUE)
      longest = Math.max(longest, realNow() - start)
    }
  }
  return longest
}

/** Leads to a scene and gives the longest frame on the way. Setting the scene up is no part of it, but what it opens is. */
async function timeOpening(name: string): Promise<{ ui: UI; longest: number }> {
  let [longest, since, opening] = [0, 0, 0]
  let settingUp = false
  const ui = await lead(name, '', async (scene, ui) => {
    watchOpeners((_, open) => {
      if (!settingUp) return open()
      settingUp = false
      // The player has seen what a screen opens over.
      for (let i = 0; i < SETTLING; i++) ui.render()
      paintOut(ui)
      const start = realNow()
      const opened = open()
      opening = realNow() - start
      settingUp = true
      return opened
    })
    settingUp = true
    await scene.show(ui)
    settingUp = false
    paintOut(ui)
    longest = timeChores(ui)
    since = workedUntilNow() - opening
    afterFrame.add(() => {
      paintOut(ui)
      longest = Math.max(longest, workedUntilNow() - since, timeChores(ui))
      since = workedUntilNow()
    })
  })
  afterFrame.clear()
  return { ui, longest }
}

/** Lets a screen paint what it has put off, and gives its longest frame. */
function timeSettling(ui: UI): number {
  let [longest, before] = [0, -1]
  for (let i = 0; i < LONGEST_SETTLING && (before !== paintingsPutOff() || ui.firstFrame?.awaited); i++) {
    before = paintingsPutOff()
    longest = Math.max(longest, timeFrame(ui))
  }
  return longest
}

/** What a scene costs, from `count` steady frames, or from all along its film. */
export async function cost(name: string, count: number): Promise<SceneCost> {
  const { ui, longest: opening } = await timeOpening(name)
  const screen = ui.top()
  let longest = screen?.film ? opening : Math.max(opening, timeSettling(ui))
  let film = Boolean(screen?.film || ui.game?.cg)
  wrap(
    Raster,
    'bake',
    (previous) =>
      function () {
        film = true
        return previous.call(this)
      },
  )
  wrap(
    Renderer,
    'begin',
    (previous) =>
      function (...pass) {
        film = true
        previous.apply(this, pass)
      },
  )
  const times: number[] = []
  const goesOn = (): boolean => (screen?.film ? ui.top() === screen && times.length < FRAMES : times.length < SETTLING + count)
  /** Something else opens by itself, or as the film ends. */
  const opens = (): boolean => !!ui.firstFrame?.awaited || (screen?.film && ui.top() !== screen) || (ui.bt?.intro ?? 0) > 0
  do {
    const ms = timeFrame(ui)
    if (opens()) longest = Math.max(longest, ms)
    else times.push(ms)
    if (screen?.film) for (let i = 0; i < FILM_STRIDE && goesOn(); i++) ui.update(0.05)
  } while (goesOn())
  const steady = times.length > SETTLING ? times.slice(SETTLING) : times
  return { longest: Math.max(longest, ...times), steady: median(steady, 0.95), film }
}
