// The film of the signal banners: a wall of old televisions finds the results, to the beat of its song.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { bustCanvas } from '../../art/people/bust/bust-canvas.ts'
import { isMale } from '../../art/people/palette.ts'
import type * as R3 from '../../art/raster/r3.ts'
import { C, W } from '../../art/stage.ts'
import type { Cue } from '../../cine/cut-ins/tables.ts'
import { eOut, hx, rgba, seg } from '../../cine/kit.ts'
import { lookFor } from '../../cine/stage.ts'
import type { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { Game } from '../../world/game.ts'
import { AGAIN, type Chore, type DrawShowOptions } from '../film/draw-show.ts'
import * as Overlay from '../film/overlays.ts'
import { StageFilm } from '../film/stage-film.ts'
import * as WarpIntro from '../intros/warp-intro.ts'
import * as SignalTV from './channels/engine.ts'
import { QUOTES } from './quotes.ts'
import * as Reveal from './reveal.ts'
import { RANK_COL } from './screens.ts'
import { drawShot, GOLD, lightAt, SIGNAL_CINE, shotAt, startOf, TURNS } from './shots.ts'
import { WALL_PARTS, wall } from './stage-set.ts'
import * as Writing from './writing.ts'

/**
 * Plays the wall of televisions as a StageFilm: the opening shots, then the results one after
 * another, then all of them on the rack. The constructor takes ranks, sound cues and the first
 * singer from the results. After that the stage methods draw the 3D picture and the overlay
 * methods write over it. Both read their moments from the shot and reveal modules, which also time
 * the sounds, so a change of time there moves picture, words and cues together.
 */
const fanfare = (rar: number, plain: string): string => (rar > 3 ? `star${rar}` : plain)

/**
 * Cue times count from the start of the film, so times inside a shot get the start of that shot
 * added. The last shot starts at about 5.452 and GOLD is 2.5, which puts the flare at 7.952. Five
 * stars light up with the sound of four, since the picture hides them until the flare as well.
 */
function cineCues(rars: readonly number[]): Cue[] {
  const [dial, glitch, pyramid] = [startOf('dial'), startOf('glitch'), startOf('pyramid')]
  const cues: Cue[] = [
    [0.37, 'shutter'],
    [0.82, 'glint'],
    ...TURNS.map(([at]): Cue => [dial + at, 'lever']),
    [glitch + 0.02, 'break'],
    [pyramid + 0.1, 'rumble'],
    ...rars.map((rar, i): Cue => [pyramid + lightAt(i, rars.length), rar > 3 ? 'star4' : 'select']),
    [pyramid + GOLD, fanfare(Math.max(...rars), 'chest')],
  ]
  // With eleven results the first light would come at the very start of the last shot, before the
  // rumble at 0.1, so the order of writing is not enough.
  return cues.sort(([a], [b]) => a - b)
}

/** Moments of all that a hero's television shows: it runs on while the player waits. */
const programme = (id: string, game?: Game): Chore[] =>
  SignalTV.SHOWS[id].flatMap((clip) =>
    Array.from({ length: Math.ceil(clip.len / 0.15) }, (_, i) => () => SignalTV.rehearse(id, clip, 0.15 * i, game)),
  )

export class SignalShow extends StageFilm {
  readonly cues: readonly Cue[]
  readonly cineLength = SIGNAL_CINE
  /** Whose voice the song has. */
  singer: (WarpResult & { readonly gender?: string }) | undefined
  protected override readonly veils = { cine: 0.8, result: 0, rack: 0.6, clearing: 2.2 }
  /**
   * Reveal.hop divides by the same constant; with another length its camera would not start at the
   * beginning of its path.
   */
  protected override readonly hopLength = Reveal.HOP
  protected override readonly hopCue: Cue = [0.05, 'whoosh']
  override readonly ink = { shade: '4, 6, 20', edge: 'rgba(232, 224, 64, 0.7)', hint: 'rgba(200, 210, 240, 0.8)' }
  /**
   * In the order of the results, so an index here is also a place on the wall.
   */
  private readonly rars: readonly number[]

  constructor(ui: UI, res: readonly WarpResult[], options?: DrawShowOptions) {
    super(ui, res, options)
    this.rars = res.map(({ rar }) => rar)
    this.cues = cineCues(this.rars)
    // The first hero of five stars; a cone of five stars does not count. Without such a hero the
    // singer stays unset.
    this.singer = res.find(({ kind, rar }) => kind === 'char' && rar === 5)
  }

  length(result: WarpResult): number {
    return Reveal.lengthOf(result)
  }

  revealCues(result: WarpResult): readonly Cue[] {
    if (result.kind !== 'char') return [[0.3, fanfare(result.rar, 'glint')]]
    const close = Reveal.closeAt(result)
    // A hero of five stars gives star5 at 0.55 and glint at 2.4. One who is never seen on a
    // television gets the first cue alone.
    return [[Reveal.onAt(result), fanfare(result.rar, 'star4')], ...(close ? [[close, 'glint'] as const] : [])]
  }

  override tick(dt: number): void {
    // The parent goes first, so that sing reads the phase and clocks as this tick leaves them.
    super.tick(dt)
    this.sing()
  }

  /** The song gets its voice with the snow, and that of each hero of five stars who comes. */
  private sing(): void {
    const { phase, rt, hop, t, ui } = this
    // The voice changes only once the hop is over; until then the singer before goes on.
    if (phase === 'reveal' && rt >= hop && this.item().kind === 'char' && this.item().rar === 5) this.singer = this.item()
    // The snow starts 11 beats and 0.035 seconds in, at about 4.618.
    if (!this.singer || (phase === 'cine' && t < startOf('glitch'))) return
    const { id, gender } = this.singer
    // A gender given with the result wins over the one read from the hero's look.
    ui.audio.songVoice(gender ?? (isMale(lookFor(id, undefined, this.game)) ? 'm' : 'f'))
  }

  protected override chores(result?: WarpResult): Chore[] {
    if (!result) return [...WALL_PARTS, ...super.chores()]
    const { kind, id } = result
    const close = Reveal.closeAt(result)
    // On the television only its programme changes.
    const moments = super.chores(result, close)
    // While the cone's picture is unfinished, coneReady is false and the chore returns AGAIN
    // instead.
    if (kind !== 'char') return [() => Reveal.coneReady(id) || AGAIN, ...moments]
    if (!close) return moments
    // A programme is rehearsed in steps of 0.15 seconds, so a clip of one second makes 7 chores.
    // Without a programme the screen is a still, and one moment will do.
    const shown = SignalTV.has(id) ? programme(id, this.game) : [() => Reveal.screenOf(id, 0, this.game)]
    return [() => bustCanvas(lookFor(id, undefined, this.game), 64), ...moments, ...shown]
  }

  protected override finished(R: R3.Raster): HTMLCanvasElement {
    return R.dithered()
  }

  protected cineStage(R: R3.Raster, t: number, T: number): void {
    drawShot(R, t, T, this.rars)
  }

  protected revealStage(R: R3.Raster, result: WarpResult, t: number, T: number): void {
    // Below zero the camera is still on its way from the wall, and cur picks the television it
    // flies to.
    if (t < 0) Reveal.hop(R, t, T, this.cur, this.rars)
    else if (result.kind === 'char') Reveal.heroScene(R, result, t, T, this.game)
    else Reveal.coneScene(R, result, t, T)
  }

  protected rackStage(R: R3.Raster, _: number, T: number): void {
    R.look([0.2, 1.2, 7.6], [0, 1.7, 0], 52)
    // At 0.6 the screens keep their unlit picture, as that needs 1, but still glow at 0.21.
    wall(R, T, { rars: this.rars, on: () => 0.6 })
  }

  protected cineOverlay(c: Context): void {
    const { ui, best } = this
    const [shot, t] = shotAt(this.t)
    // The dial lasts 6 beats, 2.5 seconds, so the white is full just at the cut to the snow.
    if (shot === 'dial') Overlay.flash(ui, c, [255, 255, 255], seg(t, 2.35, 2.5))
    if (shot === 'glitch') {
      c.fillStyle = rgba(RANK_COL[best], 0.35)
      c.fillRect(ui.left, 0, ui.vw, 480)
      // The letter jumps sideways 24 times a second; a hash of 0.25 puts it 6 pixels left of the
      // middle.
      Writing.bigLetter(ui, best, W / 2 + Math.round(24 * (hx(1, Math.floor(24 * t), 4) - 0.5)), 150, 160)
    }
    Overlay.skipButton(this, c)
    Overlay.enterHint(this, 'Пропустить ролик')
  }

  protected revealOverlay(c: Context): void {
    // Negative during the hop: the result's own words wait, while the plate, button and hint are
    // drawn already.
    const t = this.rt - this.hop
    if (t >= 0) {
      if (this.item().kind === 'char') this.heroOverlay(c, t)
      else this.coneOverlay(c, t)
    }
    Overlay.positionPlate(this)
    Overlay.skipButton(this, c)
    Overlay.enterHint(this, Overlay.revealHint(this))
  }

  private heroOverlay(c: Context, t: number): void {
    const { ui, game } = this
    const result = this.item()
    // Infinity keeps the television part below from ever starting for a hero without one.
    const [on, close, end] = [Reveal.onAt(result), Reveal.closeAt(result) ?? Infinity, this.length(result)]
    if (t > on) Overlay.flash(ui, c, [255, 255, 255], 0.7 * (1 - (t - on) / 0.25))
    if (t > close) {
      // The bust slides in from 196 pixels left of the view's edge. The left edge cancels out at
      // the end, so it stops at 30 in any layout.
      const x = ui.left - 196 + (226 - ui.left) * eOut((t - close) / 0.5)
      const line = QUOTES[result.id] ?? WarpIntro.line(result.id, game)
      Gfx.drawBust(c, lookFor(result.id, undefined, game), x, 120, 4)
      if (line) Overlay.faded(c, seg(t, close + 0.5, close + 0.8), () => Writing.quote(ui, c, line))
    }
    Overlay.faded(c, seg(t, on + 0.2, on + 0.5), () => Writing.plate(ui, c, result, 396))
    // Counted back from the end: with a length of 4.4 the tag fades in from 3.8 to 4.1.
    this.resultTag(c, seg(t, end - 0.6, end - 0.3))
  }

  private coneOverlay(c: Context, t: number): void {
    const result = this.item()
    const end = this.length(result)
    Overlay.faded(c, seg(t, 0.15, 0.4), () => Writing.headline(this.ui, result.rar))
    Overlay.faded(c, seg(t, 0.3, 0.55), () => Writing.plate(this.ui, c, result, 416))
    // A cone of three stars lasts one second, so its tag comes between 0.6 and 0.9, after the
    // plate is full at 0.55.
    this.resultTag(c, seg(t, end - 0.4, end - 0.1))
  }

  private resultTag(c: Context, a: number): void {
    const newcomer = [
      ['Контракт заключён!', C.ok],
      ['новый агент в экипаже', C.cream],
    ] as const
    Overlay.resultTag(this.ui, c, this.item(), a, newcomer)
  }

  protected rackOverlay(c: Context): void {
    Writing.rack(this.ui, c, this.res, this.rt)
    Overlay.enterHint(this, 'Готово', 456)
  }
}
