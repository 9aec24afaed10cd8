// The film of the guild's banners: a castle is blown up, the results are pulled out of the smoke, and all hang on a notice board.
import type { Context } from '../../art/canvas.ts'
import { isPainted } from '../../art/people/memo.ts'
import type * as R3 from '../../art/raster/r3.ts'
import type { Cue } from '../../cine/cut-ins/tables.ts'
import { LH, LW, rect } from '../../cine/kit.ts'
import { CineStage, lookFor } from '../../cine/stage.ts'
import { BANNERS } from '../../core/content/banners.ts'
import type { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { type Beat, type BeatNow, beatAt, soundsOf, startOf, total } from '../film/beats.ts'
import type { DrawShowOptions, FilmInk } from '../film/draw-show.ts'
import { StageFilm } from '../film/stage-film.ts'
import { beatsOf } from './cast.ts'
import { overCine, overReveal } from './overlays.ts'
import { corkboard, overRack } from './rack.ts'
import { hop, introduce, playBeat, steal } from './reveal.ts'
import { SHOT } from './shots.ts'

type ShotName = keyof typeof SHOT

/** Who stands on the hill, and the longest that the film waits for their first painting, in seconds. */
const ON_HILL = ['grorax', 'pugrigre']
const PATIENCE = 0.6

/** The opening, in the seconds of the script. */
const SHOTS: readonly Beat[] = [
  ['hill', 1.4],
  ['chant', 1.5],
  ['beam', 0.6],
  ['boom', 1.7],
  ['score', 1.4],
]

/** How many seconds one of the script takes: of the opening and of a cone, and of a hero. */
const SLOW = 1.5
const CHAR_SLOW = 1.75
export const CINE = total(SHOTS) * SLOW

const CHIME: Readonly<Record<number, string>> = { 3: 'glint', 4: 'star4', 5: 'star5' }

/** The blast's mark out of a hundred: only five stars make it full. */
export function scoreOf(results: readonly Pick<WarpResult, 'id' | 'rar'>[]): number {
  const best = Math.max(...results.map(({ rar }) => rar))
  if (best === 5) return 100
  const seed = [...results.map(({ id }) => id).join('')].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)
  return best === 4 ? 70 + (seed % 25) : 40 + (seed % 30)
}

const slowed = (cues: readonly Cue[], slow: number): Cue[] => cues.map(([at, sound]) => [at * slow, sound])

export class ExplosionShow extends StageFilm {
  readonly cineLength = CINE
  readonly score: number
  readonly pass: string
  readonly cues: readonly Cue[]
  protected override readonly hopLength = 0.35
  /** The film stays dark until the hill can be painted at once. */
  private dark = false
  private waited = 0
  override readonly ink: FilmInk = { shade: '20, 6, 8', edge: 'rgba(255, 170, 150, 0.7)', hint: 'rgba(240, 220, 210, 0.8)' }

  constructor(ui: UI, res: readonly WarpResult[], { ban = 'guild' }: DrawShowOptions = {}) {
    super(ui, res, { ban })
    this.score = scoreOf(res)
    this.pass = BANNERS[ban]?.pass ?? 'mana'
    const [chant, beam, boom, score] = ['chant', 'beam', 'boom', 'score'].map((shot) => startOf(SHOTS, shot))
    const cues: readonly Cue[] = [
      [0.1, 'glint'],
      [0.95, 'ticket'],
      [chant + 0.1, 'tech'],
      [chant + 0.8, 'buff'],
      [beam + 0.05, 'whoosh'],
      [boom, 'rumble'],
      [boom + 0.05, 'break'],
      [boom + 0.2, 'crit'],
      [score + 0.35, CHIME[this.best]],
    ]
    this.cues = slowed(cues, SLOW)
  }

  override tick(dt: number): void {
    if (this.dark && this.phase === 'cine') this.waited += dt
    else super.tick(dt)
  }

  /** The opening's shot and how long it has been on, by the script. The last one holds its last frame. */
  shot(t = this.t): BeatNow {
    return beatAt(SHOTS, Math.min(t / SLOW, total(SHOTS)))
  }

  slowOf({ kind }: WarpResult): number {
    return kind === 'char' ? CHAR_SLOW : SLOW
  }

  /** How long the card of a hero without a scene lies on the counter. */
  cardLen({ rar }: WarpResult): number {
    return rar === 5 ? 1.6 : 1.4
  }

  /** A reveal's length by the script. */
  designLen(result: WarpResult): number {
    const { kind, rar } = result
    if (kind !== 'char') return { 5: 2.2, 4: 1.7 }[rar] ?? 1.3
    const beats = beatsOf(result, this.game)
    return beats ? total(beats) + 0.6 : this.cardLen(result) + (rar === 5 ? 1.8 : 1.5)
  }

  /** When the result's plate begins to show, by the script. */
  plateAt(result: WarpResult): number {
    if (result.kind !== 'char') return 0.55
    const beats = beatsOf(result, this.game)
    return beats ? total(beats) - 0.8 : this.cardLen(result) + 0.4
  }

  length(result: WarpResult): number {
    return this.designLen(result) * this.slowOf(result)
  }

  revealCues(result: WarpResult): readonly Cue[] {
    return slowed(this.designCues(result), this.slowOf(result))
  }

  private designCues(result: WarpResult): readonly Cue[] {
    const chime = CHIME[result.rar]
    if (result.kind !== 'char') {
      return [
        [0.25, 'glint'],
        [0.4, 'break_obj'],
        [0.55, result.rar === 3 ? 'chest' : chime],
      ]
    }
    const beats = beatsOf(result, this.game)
    if (beats) return soundsOf(beats)
    return [
      [0.05, 'whoosh'],
      [0.5, 'ticket'],
      [0.9, chime],
      [this.cardLen(result), 'whoosh'],
    ]
  }

  protected override paint(c: Context): void {
    const { phase, t, waited, game } = this
    const painted = (id: string): boolean => isPainted(lookFor(id, undefined, game), 'f2')
    this.dark = phase === 'cine' && t < 0.1 && waited < PATIENCE && !ON_HILL.every(painted)
    super.paint(c)
  }

  protected cineStage(R: R3.Raster, time: number, T: number): void {
    if (this.dark && R === this.R) {
      rect(R.g, '#000000', 0, 0, LW, LH)
      return
    }
    const { name, t, d, i } = this.shot(time)
    SHOT[name as ShotName](R, this.stage(R, T, { t, d, i }), this)
  }

  protected revealStage(R: R3.Raster, result: WarpResult, time: number, T: number): void {
    const S = this.stage(R, T, { t: time / this.slowOf(result), d: this.designLen(result), i: 0 })
    const beats = beatsOf(result, this.game)
    if (time < 0) hop(S, 1 + time / this.hopLength)
    else if (result.kind !== 'char') steal(S, result)
    else if (beats) playBeat(S, result, beats)
    else introduce(S, result, this.cardLen(result))
  }

  protected rackStage({ g }: R3.Raster): void {
    corkboard(g)
  }

  protected cineOverlay(c: Context): void {
    overCine(this, c)
  }

  protected revealOverlay(c: Context): void {
    overReveal(this, c)
  }

  protected rackOverlay(c: Context): void {
    overRack(this, c)
  }

  private stage(R: R3.Raster, T: number, moment: Pick<CineStage, 't' | 'd' | 'i'>): CineStage {
    return Object.assign(new CineStage(R.g, this.game, T), moment)
  }
}
