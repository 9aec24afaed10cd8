// A banner's film that is painted flat: each frame is a small stage, dithered, and shown at twice its size.
import { type Context, crisp } from '../../art/canvas.ts'
import { LH, LW, WIDE_SHIFT, WIDE_W } from '../../art/numbers.ts'
import * as R3 from '../../art/raster/r3.ts'
import { HGT } from '../../art/stage.ts'
import { dither } from '../../cine/kit/pictures.ts'
import type { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { type Chore, DrawFilm, type DrawShowOptions, type Veils } from './draw-show.ts'

/** Seconds between the moments that are painted ahead. */
const REHEARSAL_STEP = 0.12

/** Nobody sees what is painted here. Small, so that it costs little more than the pictures that it asks for. */
const WINGS = [64, 36] as const
let wings: R3.Raster | undefined

export abstract class StageFilm extends DrawFilm {
  readonly ban: string
  R: R3.Raster
  protected readonly rackLength = 0.8
  protected override readonly veils: Veils = { cine: 0.9, result: 0, rack: 0.6, clearing: 2.4 }

  constructor(ui: UI, res: readonly WarpResult[], { ban = '' }: DrawShowOptions = {}) {
    super(ui, res)
    this.ban = ban
    this.R = new R3.Raster(this.stageWidth(), LH)
  }

  // Each paints a whole frame: what has depth into `R`, then `R.bake()`, then the rest with `R.g`. The stage is 320 × 240 and the
  // context already shifted to it; `R.g._wide` tells that its margins show too. `T` moves everything that never ends.
  protected abstract cineStage(R: R3.Raster, t: number, T: number): void
  /** `t` is below 0 on the way to the result. */
  protected abstract revealStage(R: R3.Raster, result: WarpResult, t: number, T: number): void
  protected abstract rackStage(R: R3.Raster, t: number, T: number): void

  // What is written over them, on the screen itself.
  protected abstract cineOverlay(c: Context): void
  protected abstract revealOverlay(c: Context): void
  protected abstract rackOverlay(c: Context): void

  /** The picture of this moment, without what is written over it. */
  render(): HTMLCanvasElement {
    const { t, rt, hop, phase } = this
    const T = t + rt
    if (this.R.w !== this.stageWidth()) this.R = new R3.Raster(this.stageWidth(), LH)
    const { R } = this
    this.onStage(R, () => {
      if (phase === 'cine') this.cineStage(R, t, T)
      else if (phase === 'reveal') this.revealStage(R, this.item(), rt - hop, T)
      else this.rackStage(R, rt, T)
    })
    return this.finished(R)
  }

  /** The painted stage as it is shown. A film that only draws into the raster returns `R.dithered()`, which is faster. */
  protected finished(R: R3.Raster): HTMLCanvasElement {
    dither(R.g)
    return R.cv
  }

  protected moment(): void {
    this.rehearse(this.rt - this.hop, this.item())
  }

  protected paint(c: Context): void {
    const { ui, phase } = this
    const picture = this.held ? this.R.cv : this.render()
    crisp(c, () => c.drawImage(picture, ui.left, 0, ui.vw, HGT))
    if (phase === 'cine') this.cineOverlay(c)
    else if (phase === 'reveal') this.revealOverlay(c)
    else this.rackOverlay(c)
  }

  /** Plays the cine, or a result's reveal, until `end` where nobody sees it: its pictures are ready before it needs them. */
  protected chores(result?: WarpResult, end = result ? this.length(result) : this.cineLength): Chore[] {
    return Array.from({ length: Math.ceil(end / REHEARSAL_STEP) + 1 }, (_, i) => () => this.rehearse(i * REHEARSAL_STEP, result))
  }

  private rehearse(t: number, result?: WarpResult): void {
    wings ??= new R3.Raster(...WINGS)
    const R = wings
    // This drops what a moment that was broken off has left on it.
    R.cv.width = R.w
    this.onStage(R, () => (result ? this.revealStage(R, result, t, t) : this.cineStage(R, t, t)))
  }

  private onStage(R: R3.Raster, paint: () => void): void {
    const wide = this.ui.wide()
    const { g } = R
    g.save()
    g._wide = wide
    g.imageSmoothingEnabled = false
    g.translate(wide ? WIDE_SHIFT : 0, 0)
    paint()
    g.restore()
  }

  private stageWidth(): number {
    return this.ui.wide() ? WIDE_W : LW
  }
}
