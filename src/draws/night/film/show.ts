// The film of a draw on the night channel: midnight, a television that nobody switched on, and a card for every result.
import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { coneArtStep } from '../../../art/cones/picture.ts'
import { paintSoon } from '../../../art/first-sight.ts'
import { inSteps, type Steps } from '../../../art/pixel-art.ts'
import type * as R3 from '../../../art/raster/r3.ts'
import type { Cue } from '../../../cine/cut-ins/tables.ts'
import { seg } from '../../../cine/kit.ts'
import { stage } from '../../../cine/stage.ts'
import { lasting } from '../../../core/cache.ts'
import type { UI } from '../../../shell/ui.ts'
import type { WarpResult } from '../../../world/draws/glow.ts'
import { beatAt, soundsOf, startOf } from '../../film/beats.ts'
import { spoken } from '../../film/captions.ts'
import { AGAIN, type Chore, type DrawShowOptions, type FilmInk } from '../../film/draw-show.ts'
import * as Overlay from '../../film/overlays.ts'
import { CARD_ART } from '../../film/reveal.ts'
import { StageFilm } from '../../film/stage-film.ts'
import * as WarpIntro from '../../intros/warp-intro.ts'
import { tarotBack, tarotFront } from './card.ts'
import { CARD, CRUSH, cutLen, MIDNIGHT_CINE, MIDNIGHT_CUTS, MIDNIGHT_SHOTS, PAINTERS, QUOTES } from './cuts.ts'
import { plate, SPREAD_CARD, spread } from './overlays.ts'
import { cardShot, crushShot, hopShot, poseShot, rackBg } from './reveal.ts'
import { SHOT_FN } from './shots.ts'

const fanfare = (rarity: number, plain: string): string => (rarity > 3 ? `star${rarity}` : plain)

/** Milliseconds that a step of painting a card takes at least. */
const STEP = 1.5

const cardCanvas = (paint: (g: Context) => void): HTMLCanvasElement => {
  const canvas = memoryCanvas(SPREAD_CARD.w, SPREAD_CARD.h)
  paint(context2d(canvas))
  return canvas
}

export class MidnightShow extends StageFilm {
  readonly cineLength = MIDNIGHT_CINE
  readonly cues: readonly Cue[]
  /** Whose silhouette is in the television: the best hero's, or the player's own. */
  readonly shadow: string
  protected override readonly hopLength = 0.35
  override readonly ink: FilmInk = { shade: '4, 6, 26', edge: 'rgba(150, 170, 255, 0.7)', hint: 'rgba(200, 210, 240, 0.8)' }

  private readonly faces = lasting(() => new Map<WarpResult, HTMLCanvasElement>())
  private readonly back = lasting(() => cardCanvas((g) => tarotBack(g, 1, 1, SPREAD_CARD.w - 2, SPREAD_CARD.h - 2)))
  private readonly dealing = lasting(() => this.deal())

  constructor(ui: UI, res: readonly WarpResult[], { ban = 'mid' }: DrawShowOptions = {}) {
    super(ui, res, { ban })
    this.shadow = res.find(({ kind, rar }) => kind === 'char' && rar === this.best)?.id ?? 'grobrax'
    const [tv, touch, fall, host] = ['tv', 'touch', 'fall', 'mefaiqua'].map((shot) => startOf(MIDNIGHT_SHOTS, shot))
    this.cues = [
      [0.15, 'step'],
      [0.55, 'step'],
      [0.95, 'glint'],
      [tv + 0.15, 'shutter'],
      [tv + 0.6, 'rumble'],
      [tv + 1.3, this.best > 3 ? 'star4' : 'glint'],
      [touch + 0.35, 'splash'],
      [fall + 0.05, 'whoosh'],
      [fall + 1.45, 'break'],
      [host + 0.3, 'door'],
      [host + 1.25, fanfare(this.best, 'chest')],
    ]
  }

  /** The beats of a hero who has a scene here. */
  own({ kind, id }: WarpResult): (typeof MIDNIGHT_CUTS)[string] {
    return kind === 'char' && Object.hasOwn(MIDNIGHT_CUTS, id) ? MIDNIGHT_CUTS[id] : undefined
  }

  length(result: WarpResult): number {
    const { kind, id, rar } = result
    if (this.own(result)) return CARD + cutLen(id) + 0.6
    return (kind === 'char' ? CARD + CRUSH + 1.6 : CARD + 0.9) + (rar === 5 ? 0.4 : 0)
  }

  revealCues(result: WarpResult): readonly Cue[] {
    const own = this.own(result)
    const hero: readonly Cue[] = own
      ? soundsOf(own).map(([at, sound]) => [CARD + at, sound])
      : [
          [1.02, 'break_obj'],
          [1.5, 'whoosh'],
        ]
    const card: readonly Cue[] = [
      [0.05, 'ticket'],
      [0.35, 'swing'],
      [0.6, fanfare(result.rar, 'glint')],
    ]
    return result.kind === 'char' ? [...card, ...hero] : card
  }

  /** The face of a result's card as the spread shows it. */
  cardCanvas(result: WarpResult): HTMLCanvasElement {
    let face = this.faces().get(result)
    if (!face) {
      face = cardCanvas((g) => tarotFront(g, result, 1, 1, SPREAD_CARD.w - 2, SPREAD_CARD.h - 2, this.game))
      this.faces().set(result, face)
    }
    return face
  }

  protected override chores(result?: WarpResult): Chore[] {
    if (!result) return super.chores()
    return [
      () => result.kind === 'char' || coneArtStep(result.id, ...CARD_ART) || AGAIN,
      ...super.chores(result),
      () => this.res.length > 1 && this.cardCanvas(result),
    ]
  }

  /** Paints the faces that nobody has seen yet when the spread is laid out. */
  private *deal(): Steps<void> {
    for (const result of this.res) {
      while (result.kind === 'cone' && !coneArtStep(result.id, ...CARD_ART)) yield
      yield* inSteps(() => this.cardCanvas(result))
    }
  }

  protected cineStage(R: R3.Raster, time: number, T: number): void {
    const { name, t } = beatAt(MIDNIGHT_SHOTS, time)
    SHOT_FN[name](R, t, T, this)
  }

  protected revealStage({ g }: R3.Raster, result: WarpResult, t: number, T: number): void {
    const S = stage(g, this.game, T)
    const own = this.own(result)
    if (t < 0) hopShot(g, t + this.hopLength)
    else if (result.kind === 'cone') cardShot(Object.assign(S, { t: Math.min(t, CARD + 0.4) }), result)
    else if (t < CARD) cardShot(Object.assign(S, { t }), result)
    else if (own) {
      const { name, ...now } = beatAt(own, t - CARD)
      PAINTERS[result.id][name](Object.assign(S, now), S.look(result.id))
    } else if (t < CARD + CRUSH) crushShot(Object.assign(S, { t: t - CARD }), result)
    else poseShot(Object.assign(S, { t: t - CARD - CRUSH }), result)
  }

  protected rackStage({ g }: R3.Raster, _t: number, T: number): void {
    rackBg(g, T)
  }

  protected cineOverlay(c: Context): void {
    Overlay.skipButton(this, c)
    Overlay.enterHint(this, 'Пропустить ролик')
  }

  protected revealOverlay(c: Context): void {
    const { ui, game } = this
    const result = this.item()
    const t = this.rt - this.hop
    const own = this.own(result)
    if (t >= 0) {
      const at = own ? CARD + startOf(own, 'pose') + 0.3 : result.kind === 'cone' ? 0.6 : CARD + CRUSH + 0.3
      const quote = own ? QUOTES[result.id] : result.kind === 'cone' ? '' : WarpIntro.line(result.id, game)
      const end = this.length(result)
      plate(this, c, result, seg(t, at, at + (result.kind === 'cone' ? 0.3 : 0.4)))
      spoken(this, c, quote ?? '', seg(t, at + 0.2, at + 0.5))
      Overlay.resultTag(ui, c, result, seg(t, end - 0.4, end - 0.1), undefined, 50)
    }
    Overlay.positionPlate(this)
    Overlay.skipButton(this, c)
    Overlay.enterHint(this, Overlay.revealHint(this))
  }

  protected rackOverlay(c: Context): void {
    for (let more = true; more; ) more = paintSoon(() => this.dealing().next(), STEP)?.done === false
    spread(this, c, (result) => this.faces().get(result) ?? this.back())
  }
}
