// Plays a cut-scene: shot by shot, with subtitles, sounds and music, between black bands.
import { context2d, crisp, memoryCanvas } from '../art/canvas.ts'
import { BAR, cl, LH, LW } from '../art/numbers.ts'
import { inSteps, type Steps } from '../art/pixel-art.ts'
import { flash } from '../art/shapes.ts'
import { C, HGT, W } from '../art/stage.ts'
import { workTime } from '../art/work-time.ts'
import type { Key } from '../shell/keys.ts'
import type { UI } from '../shell/ui.ts'
import type { Game } from '../world/game.ts'
import { dither } from './kit/pictures.ts'
import { rehearseOn } from './rehearsal.ts'
import { CINES, type CineDef, type Shot } from './shots.ts'
import { fitStage, paintMoment } from './stage.ts'

/** Seconds of the last fade to black. */
const FADE = 0.45
/** Where the fade begins when the player skips the film. */
const SKIPPED = 0.2
/** Seconds between the rehearsed moments: shorter than anybody blinks. */
const REHEARSED = 0.1
/** Milliseconds of a black frame that go into the rehearsal: nearly two of the screen's, so that little of them is idle. */
const REHEARSAL_SHARE = 26
/** So many pixels of a picture are painted in one step: nobody sees the black frame wait. */
const REHEARSAL_STEP = 12_000
/** And its most steps, for a clock that is too coarse to tell. */
const REHEARSAL_STEPS = 40

export interface Subtitle {
  /** Empty for a narrator. */
  readonly name: string
  readonly text: string
  /** Seconds since it came. */
  readonly age: number
}

export class Player {
  readonly ui: UI
  readonly game: Game
  readonly id: string
  readonly def: CineDef
  readonly shots: readonly Shot[]
  i = 0
  /** Seconds of the shot, and of the whole film; both stand still while it fades out. */
  t = 0
  T = 0
  /** The shot's next sound. */
  cue = 0
  fadeOut = 0
  done = false
  /** The rehearsal is over. Until then the screen is black, and the film's clock and its music wait. */
  ready = false
  readonly prevMusic: string | null
  readonly g: CanvasRenderingContext2D
  private readonly rehearsal = this.moments()

  constructor(ui: UI, game: Game, id: string) {
    this.ui = ui
    this.game = game
    this.id = id
    this.def = CINES[id]
    this.shots = this.def.shots
    this.g = context2d(memoryCanvas(LW, LH))
    this.prevMusic = ui.audio.track
    const { music } = this.def
    // The tune of the place would sound on while the screen is black.
    if (music && music !== this.prevMusic) ui.audio.stopMusic()
    // The frame in which it opens has other work too.
    this.rehearse(8)
  }

  private rehearse(share = REHEARSAL_SHARE): void {
    const start = workTime()
    for (let steps = 1; !this.rehearsal.next().done; steps++) {
      if (steps >= REHEARSAL_STEPS || workTime() - start > share) return
    }
    this.ready = true
    if (this.def.music) this.ui.audio.music(this.def.music)
  }

  /** Plays every shot once on a stage of one pixel: whoever appears in the film is painted before it begins. */
  private *moments(): Steps<void> {
    const g = context2d(memoryCanvas(1, 1))
    rehearseOn(g)
    g._wide = this.ui.wide()
    let T = 0
    for (const [i, shot] of this.shots.entries()) {
      const { d, draw } = shot
      for (let t = 0; t < d; t += REHEARSED) {
        yield* inSteps(() => paintMoment(g, draw, { T: T + t, t, d, i, story: true, shot }, this.game), REHEARSAL_STEP)
        yield
      }
      T += d
    }
  }

  shot(): Shot {
    return this.shots[Math.min(this.i, this.shots.length - 1)]
  }

  tick(dt: number): void {
    if (this.done) return
    if (this.fadeOut > 0) {
      this.fadeOut += dt
      if (this.fadeOut > FADE) this.finish()
      return
    }
    if (!this.ready) return this.rehearse()
    this.t += dt
    this.T += dt
    const { d, sfx = [] } = this.shot()
    while (this.cue < sfx.length && sfx[this.cue][0] <= this.t) this.ui.sfx(sfx[this.cue++][1])
    if (this.t >= d) this.next()
  }

  next(): void {
    if (this.i >= this.shots.length - 1) {
      this.fadeOut = Math.max(this.fadeOut, 0.001)
      return
    }
    this.i++
    this.t = 0
    this.cue = 0
  }

  finish(): void {
    this.done = true
    const { music, keepMusic } = this.def
    const next = keepMusic ? music : this.prevMusic
    // A film that was skipped before it began leaves its music too.
    if (music && next && next !== this.ui.audio.track) this.ui.audio.music(next)
  }

  key(key: Key | undefined): void {
    if (this.done) return
    if (key === 'ok' && this.ready) this.next()
    if (key === 'back') this.fadeOut = Math.max(this.fadeOut, SKIPPED)
  }

  /** The subtitle of the moment. */
  sub(): Subtitle | undefined {
    const cue = this.shot().sub?.findLast(([time]) => time <= this.t)
    if (!cue) return undefined
    const [time, line] = cue
    const bar = line.indexOf('|')
    const head = line.slice(0, Math.max(0, bar))
    const named = head.indexOf('=')
    const name = named < 0 ? this.game.nameOfSpeaker(head) : head.slice(named + 1)
    return { name: this.game.fill(name), text: this.game.fill(line.slice(bar + 1)), age: this.t - time }
  }

  draw(c: CanvasRenderingContext2D): void {
    const { ui } = this
    c.fillStyle = '#000000'
    if (!this.ready) return c.fillRect(ui.left, 0, ui.vw, HGT)
    this.paint()
    crisp(c, () => c.drawImage(this.g.canvas, ui.left, 0, ui.vw, HGT))
    c.fillRect(ui.left, 0, ui.vw, 2 * BAR)
    c.fillRect(ui.left, HGT - 2 * BAR, ui.vw, 2 * BAR)
    this.drawSubtitle(c)
    ui.hit(ui.left, 0, ui.vw, HGT, () => this.key('ok'))
    ui.hints(
      [
        ['Enter', 'Дальше'],
        ['Esc', 'Пропустить'],
      ],
      ui.right - 12,
      20,
      { align: 'right' },
    )
    if (!this.fadeOut) return
    c.fillStyle = `rgba(0, 0, 0, ${cl(this.fadeOut / FADE)})`
    c.fillRect(ui.left, 0, ui.vw, HGT)
  }

  /** The shot's picture on the film's own stage. */
  private paint(): void {
    const { g, t } = this
    const shot = this.shot()
    const { d, draw, fadeIn, cut } = shot
    fitStage(g, this.ui.wide())
    paintMoment(g, draw, { T: this.T, t: Math.min(t, d), d, i: this.i, story: true, shot }, this.game)
    if (this.i === 0) flash(g, '#000000', cl(1 - t / 0.4))
    else if (fadeIn && cut !== false) flash(g, fadeIn, cl(1 - t / 0.12))
    // The pattern repeats after four rows.
    dither(g, BAR - (BAR % 4))
  }

  private drawSubtitle(c: CanvasRenderingContext2D): void {
    const sub = this.sub()
    if (!sub) return
    const { ui } = this
    const lines = ui.wrap(sub.text, W - 120, 13).slice(0, 2)
    const y = lines.length > 1 ? 428 : 436
    const opacity = c.globalAlpha
    c.globalAlpha = opacity * cl(sub.age / 0.15)
    if (sub.name) ui.text(sub.name, W / 2, y - 2, { size: 11, bold: true, serif: true, align: 'center', col: C.gold })
    lines.forEach((text, i) => {
      ui.text(text, W / 2, y + 13 + 16 * i, { size: 13, align: 'center', col: C.cream })
    })
    c.globalAlpha = opacity
  }
}
