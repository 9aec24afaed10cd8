// The train's film: it brings the results of every banner that has no film of its own.
import { type Context, crisp } from '../../art/canvas.ts'
import { coneArtStep } from '../../art/cones/picture.ts'
import { LH, LW, seg, WIDE_W } from '../../art/numbers.ts'
import * as R3 from '../../art/raster/r3.ts'
import { C, HGT, W } from '../../art/stage.ts'
import * as Hidreskan from '../../art/train/hidreskan.ts'
import type { Cue } from '../../cine/cut-ins/tables.ts'
import type { UI } from '../../shell/ui.ts'
import { drawLines, linesOf } from '../../shell/widgets/paragraph.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import * as WarpIntro from '../intros/warp-intro.ts'
import { AGAIN, type Chore, DrawFilm, type DrawShowOptions } from './draw-show.ts'
import { LIGHT, lightOf, paled } from './light.ts'
import { namePlate } from './name-plate.ts'
import * as Overlay from './overlays.ts'
import { drawRack, plateMesh, rackSlots } from './rack.ts'
import { CARD_ART, coneStage, emblemMesh, prelude } from './reveal.ts'
import { SHOT_FN, type ShotName } from './shots.ts'

export const WARP_SHOTS: readonly (readonly [ShotName, seconds: number])[] = [
  ['ticket', 1.4],
  ['tunnel', 3],
  ['flyby', 1.5],
  ['brake', 1.4],
  ['walk', 2],
  ['door', 3.4],
]
export const WARP_CINE = 12.7
/** Seconds of the prelude to five stars. */
export const WARP_PRE = 1.6
const CONE_INTRO = 0.9

/**
 * Moments that hold every kind of face and light. Drawn small and unseen as the film begins, they let the engine compile the
 * raster once; else it starts over, for some slow frames, whenever a shot brings something new.
 */
const REHEARSED: readonly (readonly [ShotName, number])[] = [
  ['door', 0.95],
  ['door', 2.15],
  ['tunnel', 1.1],
  ['brake', 0.3],
]

let wings: R3.Raster | undefined
const unseen = (): R3.Raster => (wings ??= new R3.Raster(64, 36))

const PRELUDE_CUES: readonly Cue[] = [
  [0.5, 'glint'],
  [0.58, 'glint'],
  [0.66, 'glint'],
  [1.05, 'whoosh'],
]

const fanfare = (rarity: number, plain: string): string => (rarity > 3 ? `star${rarity}` : plain)

const pre = ({ rar }: WarpResult): number => (rar === 5 ? WARP_PRE : 0)

const cineCues = (best: number): Cue[] => [
  [0.05, 'warp'],
  [0.95, 'ticket'],
  [1.35, 'whoosh'],
  [3.9, 'rumble'],
  [5.9, 'brake'],
  ...Array.from({ length: 6 }, (_, i): Cue => [7.4 + 0.27 * i, 'step']),
  [best === 5 ? 10.02 : 9.82, 'steam'],
  [11.3, 'door'],
  [11.45, fanfare(best, 'chest')],
  [12.25, 'glint'],
]

export class WarpShow extends DrawFilm {
  /** The standard banner's blue pass instead of the red one. */
  readonly standard: boolean
  /** The light of the best rarity. */
  readonly col: R3.Rgb
  readonly cues: readonly Cue[]
  R: R3.Raster
  /** What a hero's entrance has shown last. */
  private entrance: HTMLCanvasElement | undefined
  readonly cineLength = WARP_CINE
  protected readonly rackLength = 1.3

  constructor(ui: UI, res: readonly WarpResult[], { ban }: DrawShowOptions = {}) {
    super(ui, res)
    this.standard = ban === 'std'
    this.col = lightOf(this.best)
    this.cues = cineCues(this.best)
    this.R = new R3.Raster(this.stageWidth(), LH)
  }

  length(result: WarpIntro.IntroResult & WarpResult): number {
    const { kind, id, outfit } = result
    return pre(result) + (kind === 'char' ? WarpIntro.length(id, this.game, outfit) : CONE_INTRO)
  }

  /** The shot that is on, and the seconds since it began. */
  shot(): readonly [ShotName, number] {
    let start = 0
    for (const [name, seconds] of WARP_SHOTS) {
      if (this.t < start + seconds) return [name, this.t - start]
      start += seconds
    }
    return WARP_SHOTS[WARP_SHOTS.length - 1]
  }

  revealCues(result: WarpResult): readonly Cue[] {
    const own: readonly Cue[] = result.kind === 'char' ? WarpIntro.cues(result, this.game) : [[0.3, fanfare(result.rar, 'glint')]]
    return pre(result) ? [...PRELUDE_CUES, ...own.map(([at, sound]): Cue => [WARP_PRE + at, sound])] : own
  }

  protected chores(result?: WarpResult): Chore[] {
    if (!result)
      return [
        Hidreskan.parts,
        ...REHEARSED.map(
          ([name, t]) =>
            () =>
              SHOT_FN[name](unseen(), t, this),
        ),
      ]
    const path = Overlay.pathOf(result)
    return [
      () => path && emblemMesh(path),
      ...(result.kind === 'char'
        ? WarpIntro.rehearsal(this.game, result, this.ui.wide())
        : [() => coneArtStep(result.id, ...CARD_ART) || AGAIN, () => coneStage(unseen(), result, 0.5)]),
      () => result.rar === 5 && prelude(unseen(), 1.2, result),
      () => this.res.length > 1 && plateMesh(result, this.game),
    ]
  }

  protected moment(): void {
    const t = this.rt - pre(this.item())
    if (this.item().kind === 'char' && t >= 0) WarpIntro.rehearse(this.game, this.item(), t, this.ui.wide())
  }

  protected paint(c: Context): void {
    const { ui } = this
    if (this.R.w !== this.stageWidth()) this.R = new R3.Raster(this.stageWidth(), LH)
    if (!this.held) this.entrance = this.scene()
    const picture = this.entrance
    if (picture) crisp(c, () => c.drawImage(picture, ui.left, 0, ui.vw, HGT))
    else this.R.finish(c, ui.left, 0, ui.vw, HGT)
    if (this.phase === 'cine') this.cineOverlay(c)
    else if (this.phase === 'reveal') this.revealOverlay(c)
    else this.rackOverlay(c)
  }

  private stageWidth(): number {
    return this.ui.wide() ? WIDE_W : LW
  }

  /** Draws into the raster; a hero's entrance comes as a finished picture instead. */
  private scene(): HTMLCanvasElement | undefined {
    const { R, rt, game } = this
    if (this.phase === 'cine') {
      const [name, t] = this.shot()
      SHOT_FN[name](R, t, this)
    } else if (this.phase === 'rack') drawRack(R, this.res, rt, game)
    else if (rt < pre(this.item())) prelude(R, rt, this.item())
    else if (this.item().kind === 'cone') coneStage(R, this.item(), rt - pre(this.item()))
    else return WarpIntro.render(game, this.item(), rt - pre(this.item()), this.standard, this.ui.wide())
  }

  private cineOverlay(c: Context): void {
    const { ui, t } = this
    Overlay.flash(ui, c, [200, 245, 255], seg(t, 1.1, 1.4) - seg(t, 1.4, 1.8))
    Overlay.flash(ui, c, paled(this.col, 0.7), seg(t, 12.25, WARP_CINE))
    Overlay.flash(ui, c, [0, 0, 0], 1 - t / 0.25)
    Overlay.skipButton(this, c)
    Overlay.enterHint(this, 'Пропустить ролик')
  }

  private revealOverlay(c: Context): void {
    const { ui, game } = this
    const result: WarpIntro.IntroResult & WarpResult = this.item()
    const t = this.rt - pre(this.item())
    if (t >= 0) {
      if (pre(this.item())) Overlay.flash(ui, c, [255, 240, 200], 1 - t / 0.45)
      if (result.kind === 'char') {
        const since = this.rt - this.intro()
        WarpIntro.overlay(ui, c, result, t, game)
        namePlate(ui, c, result, WarpIntro.line(result.id, game, result.outfit), seg(since, 0.05, 0.4))
        Overlay.resultTag(ui, c, result, seg(since, 0.4, 0.7))
      } else {
        namePlate(ui, c, result, '', seg(t, 0.4, 0.75))
        Overlay.resultTag(ui, c, result, seg(t, 0.8, 1.1))
      }
    }
    Overlay.positionPlate(this)
    Overlay.skipButton(this, c)
    Overlay.enterHint(this, Overlay.revealHint(this))
  }

  private rackOverlay(c: Context): void {
    const { ui, res, R } = this
    const onScreen = (x: number, y: number): [number, number] => {
      const [across, down] = R.project([x, y, 0])!
      return [Math.round(ui.left + 2 * across), Math.round(2 * down)]
    }
    ui.plate(ui.left + 12, 10, 'Результаты прыжка')
    for (const [i, [x, y]] of rackSlots(res.length).entries()) {
      const result = res[i]
      const bold = result.rar > 3
      Overlay.faded(c, seg(this.rt - 0.07 * i, 0.3, 0.6), () => {
        const style = { size: 10, bold, col: bold ? LIGHT[result.rar] : C.cream } as const
        const [middle, under] = onScreen(x, y - 0.58)
        const lines = linesOf(ui, result.name, 118, 2, style)
        const left = middle - Math.max(...lines.map((line) => ui.measure(line, 10, bold))) / 2
        // Of a long one, the second line keeps to the left, where the card below it lies lower.
        drawLines(ui, lines, left, under - 3 * (lines.length - 1), 10, style)
        if (result.kind === 'char') Overlay.outcomeTag(ui, c, result, ...onScreen(x + 0.86, y + 0.48))
      })
    }
    ui.text(Overlay.summary(res), W / 2, HGT - 42, { size: 11, align: 'center' })
    Overlay.enterHint(this, 'Готово', 458)
  }
}
