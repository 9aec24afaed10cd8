// Shows a clip in the credits. Its pictures are made on a device of their own, a little in every frame, and given back at the end.
import { mkCanvas } from '../art/canvas.ts'
import { madeAtOnce } from '../core/cache.ts'
import { wrap } from '../core/extend.ts'
import type { Screen } from '../shell/screen.ts'
import { UI } from '../shell/ui.ts'
import { skellowClips } from './clips.ts'
import { Renderer } from './p3d/index.ts'
import type { ClipRecord, ClipScene } from './types.ts'

const [WIDTH, HEIGHT] = [640, 360]

export class ClipFilm {
  /** The screen that shows it. */
  screen?: Screen
  private over = false
  private readonly record: ClipRecord
  private renderer?: Renderer
  private scene?: ClipScene
  private readonly canvas = mkCanvas(WIDTH, HEIGHT)

  constructor(record: ClipRecord) {
    this.record = record
  }

  /** Gets a little further; true once the clip can begin, with or without its pictures. */
  prepare(): boolean {
    return this.tried(() => {
      if (!this.renderer) this.renderer = new Renderer(this.canvas)
      else if (!this.scene) this.scene = this.record.create(this.renderer)
      else return this.scene.warm()
      return false
    }, true)
  }

  /** Draws the clip's moment `t`; false where there are no pictures. */
  draw(c: CanvasRenderingContext2D, t: number, x: number, y: number): boolean {
    return this.tried(() => {
      if (!this.scene) return false
      this.scene.render(t)
      c.drawImage(this.canvas, x, y)
      return true
    }, false)
  }

  release(): void {
    this.over = true
    this.scene = undefined
    this.renderer?.dispose()
    this.renderer = undefined
  }

  /** One failure ends the film, and the credits go on without it. */
  private tried(step: () => boolean, otherwise: boolean): boolean {
    if (this.over) return otherwise
    try {
      return madeAtOnce(step)
    } catch (error) {
      console.error(error)
      this.release()
      return otherwise
    }
  }
}

/** The film of that name, for the screen that will show it. */
export function openFilm(ui: UI, id: string, screen: Screen): ClipFilm | undefined {
  const record = skellowClips.find((clip) => clip.id === id)
  if (!record) return undefined
  ui.shownFilm?.film.release()
  const film = new ClipFilm(record)
  ui.shownFilm = { film, screen }
  return film
}

/** Gives the device back, however the film's screen has ended. */
export function closeFilm(ui: UI): void {
  ui.shownFilm?.film.release()
  ui.shownFilm = undefined
}

declare module '../shell/ui.ts' {
  interface UI {
    shownFilm?: { film: ClipFilm; screen: Screen }
  }
}

wrap(
  UI,
  'update',
  (previous) =>
    function (dt) {
      previous.call(this, dt)
      const { shownFilm } = this
      if (shownFilm && !this.screens.some((screen) => screen === shownFilm.screen)) closeFilm(this)
    },
)

wrap(
  UI,
  'destroy',
  (previous) =>
    function () {
      closeFilm(this)
      previous.call(this)
    },
)
