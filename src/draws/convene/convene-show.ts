// The film of the summons: a coin into the sea, then every result by its wave of light, and the cards of them all.
import type { Context } from '../../art/canvas.ts'
import { coneArtStep } from '../../art/cones/picture.ts'
import type * as R3 from '../../art/raster/r3.ts'
import type { Cue } from '../../cine/cut-ins/tables.ts'
import { cl, seg } from '../../cine/kit.ts'
import { lookFor } from '../../cine/stage.ts'
import { BANNERS } from '../../core/content/banners.ts'
import type { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { type Beat, beatAt, soundsOf, total } from '../film/beats.ts'
import { resultPlate, spoken } from '../film/captions.ts'
import { AGAIN, type Chore, type DrawShowOptions, type FilmInk } from '../film/draw-show.ts'
import * as Overlay from '../film/overlays.ts'
import { StageFilm } from '../film/stage-film.ts'
import * as WarpIntro from '../intros/warp-intro.ts'
import { CUTS, QUOTES } from './cuts.ts'
import { SHIFT, SHOT_FN, space } from './intro.ts'
import { drawCards, drawSummary, drawTitle } from './rack.ts'
import { coneScene, hopShot, rackClouds, shore, waveLength, waveShot } from './reveal.ts'
import { paintBeat, SETS } from './scenes.ts'
import { CONE_ART, RCOL, RHOT } from './tones.ts'

export const CONVENE_SHOTS: readonly Beat[] = [
  ['tide', 1.4],
  ['dive', 0.5],
  ['comet', 1.8],
  ['vortex', 1.6],
  ['flash', 0.4],
]
export const CONVENE_CINE = total(CONVENE_SHOTS)

const CONE_LENGTH: Readonly<Record<number, number>> = { 3: 1.3, 4: 1.7, 5: 2.2 }

const fanfare = (rarity: number, common: string): string => (rarity > 3 ? `star${rarity}` : common)

const cineCues = (best: number): Cue[] => [
  [0.05, 'rumble'],
  [0.45, 'ticket'],
  [1.22, 'splash'],
  [1.95, 'whoosh'],
  [1.9 + SHIFT, best > 3 ? 'star4' : 'glint'],
  [4.15, 'break'],
  [5.3, fanfare(best, 'chest')],
]

export class ConveneShow extends StageFilm {
  /** The item that pays for the draw. */
  readonly pass: string
  readonly cues: readonly Cue[]
  readonly cineLength = CONVENE_CINE
  protected override readonly hopLength = 0.4
  override readonly ink: FilmInk = { shade: '4, 8, 20', edge: 'rgba(160, 210, 255, 0.7)', hint: 'rgba(200, 220, 240, 0.8)' }

  constructor(ui: UI, res: readonly WarpResult[], { ban = 'conv' }: DrawShowOptions = {}) {
    super(ui, res, { ban })
    this.pass = (BANNERS[ban] ?? BANNERS.conv).pass
    this.cues = cineCues(this.best)
  }

  length(result: WarpResult): number {
    const { kind, id, rar } = result
    if (kind === 'cone') return CONE_LENGTH[rar]
    return waveLength(result) + (CUTS[id] ? total(CUTS[id]) + 0.6 : rar === 5 ? 1.8 : 1.5)
  }

  revealCues(result: WarpResult): readonly Cue[] {
    const { kind, id, rar } = result
    if (kind === 'cone') {
      return [
        [0.28, 'break_obj'],
        [0.42, fanfare(rar, 'glint')],
      ]
    }
    const own: readonly Cue[] = CUTS[id] ? soundsOf(CUTS[id]) : [[0, 'whoosh']]
    return [
      [0.05, 'glint'],
      [0.45, 'ticket'],
      rar === 5 ? [0.85, 'star5'] : [0.7, 'star4'],
      ...own.map(([at, sound]): Cue => [waveLength(result) + at, sound]),
    ]
  }

  protected override chores(result?: WarpResult): Chore[] {
    if (result?.kind === 'cone') return [() => coneArtStep(result.id, ...CONE_ART) || AGAIN, ...super.chores(result)]
    return [...(SETS[result?.id ?? ''] ?? []), ...super.chores(result)]
  }

  protected cineStage(R: R3.Raster, time: number, T: number): void {
    const { name, t, d } = beatAt(CONVENE_SHOTS, time)
    SHOT_FN[name](R, Math.min(t, d), T, this)
  }

  protected revealStage(R: R3.Raster, result: WarpResult, time: number, T: number): void {
    const { kind, id } = result
    const t = time - waveLength(result)
    if (time < 0) hopShot(R.g, cl(1 + time / this.hopLength))
    else if (kind === 'cone') coneScene(R, result, time, T)
    else if (t < 0) waveShot(R.g, result, time, T)
    else {
      const look = lookFor(id, undefined, this.game)
      if (CUTS[id]) paintBeat(R, id, look, beatAt(CUTS[id], t), T, this.game)
      else shore(R, look, result, t, T)
    }
  }

  protected rackStage(R: R3.Raster, _t: number, T: number): void {
    space(R, T)
    rackClouds(R, this.best)
    R.bake()
  }

  protected cineOverlay(c: Context): void {
    Overlay.skipButton(this, c)
    Overlay.enterHint(this, 'Пропустить ролик')
  }

  protected revealOverlay(c: Context): void {
    const { ui, game } = this
    const result = this.item()
    const t = this.rt - this.hop
    if (result.kind === 'char') {
      const since = t - waveLength(result) - (CUTS[result.id] ? total(CUTS[result.id]) : 0.5)
      resultPlate(this, c, result, seg(since, 0, 0.4), { base: RCOL, hot: RHOT })
      spoken(this, c, QUOTES[result.id] ?? WarpIntro.line(result.id, game), seg(since, 0.2, 0.5))
    } else resultPlate(this, c, result, seg(t, 0.45, 0.8), { base: RCOL, hot: RHOT })
    const end = this.length(result)
    Overlay.resultTag(ui, c, result, seg(t, end - 0.4, end - 0.1), undefined, 372)
    Overlay.positionPlate(this)
    Overlay.skipButton(this, c)
    Overlay.enterHint(this, Overlay.revealHint(this))
  }

  protected rackOverlay(c: Context): void {
    const { ui, res, rt } = this
    Overlay.flash(ui, c, [4, 6, 14], 0.35)
    drawTitle(ui)
    drawCards(ui, c, res, rt)
    drawSummary(ui, res)
    Overlay.enterHint(this, 'Готово', 454)
  }
}
