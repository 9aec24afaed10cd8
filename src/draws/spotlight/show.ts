// The film of the convention's banners, cut to the bars of its song: the opening, a reveal for each result, and a photo wall.
import type { Context } from '../../art/canvas.ts'
import type * as R3 from '../../art/raster/r3.ts'
import type { Cue } from '../../cine/cut-ins/tables.ts'
import type { Key } from '../../shell/keys.ts'
import type { UI } from '../../shell/ui.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { soundsOf, total } from '../film/beats.ts'
import type { DrawShowOptions, FilmInk } from '../film/draw-show.ts'
import { StageFilm } from '../film/stage-film.ts'
import { BAR, BEAT } from './cuts.ts'
import { heroine } from './kit.ts'
import { opening, SHOTS } from './opening.ts'
import { overOpening, overRack, overReveal } from './overlays.ts'
import { BLINK_AT, rack } from './rack.ts'
import { hop, reveal, SNAP, turnOf, WALK } from './reveal.ts'

/** The song's first beat. */
const BEAT0 = 0.026
/** Where the song stands when the film begins, and how long the opening is. */
export const SPOT_FILM_AT = BEAT0 + 4 * BAR
export const SPOT_CINE = SHOTS.length * BAR

/** The plate, the quote and the tag that follow a hero's own turn. */
const TAIL = 1.6

/** The theme's position at the start of a whole turn, and at that of the shorter one: its first beat, its tempo, and two bars. */
const theme = (beat0: number, bpm: number, whole: number, brief: number) => ({
  whole: beat0 + (240 / bpm) * whole,
  brief: beat0 + (240 / bpm) * brief,
})
const THEMES: Readonly<Record<string, ReturnType<typeof theme>>> = {
  blipefor: theme(0.039, 86, 1, 4),
  shozhim: theme(0.042, 95, 14, 16),
  klidryfax: theme(0.041, 164, 6, 12),
}

const STAR: Readonly<Record<number, string>> = { 3: 'glint', 4: 'star4', 5: 'star5' }

const openingCues = (best: number): Cue[] => [
  [0.1, 'rumble'],
  [0.9, 'scan'],
  [BAR + 0.3, 'step'],
  [BAR + 2 * BEAT, 'beep'],
  [BAR + 2.6 * BEAT, 'door'],
  [2 * BAR + 0.05, 'lever'],
  [2 * BAR + 2 * BEAT, 'whoosh'],
  [3 * BAR, 'lever'],
  [3 * BAR + BEAT, 'lever'],
  [3 * BAR + 2 * BEAT, 'lever'],
  [3 * BAR + 3 * BEAT, STAR[best]],
  [3 * BAR + 3.2 * BEAT, best === 5 ? 'sparkle' : 'select'],
]

const ARROWS: Readonly<Partial<Record<Key, number>>> = { left: -1, right: 1, up: -4, down: 4 }

export class SpotlightShow extends StageFilm {
  readonly cues: readonly Cue[]
  readonly cineLength = SPOT_CINE
  /** The first heroine of the highest rarity. */
  readonly lead: string | undefined
  /** The chosen snapshot. */
  sel = 0
  /** The heroine whose theme plays. */
  private themed: string | undefined
  protected override readonly hopLength = 0.35
  protected override readonly hopCue: Cue = [0.02, 'lever']
  override readonly ink: FilmInk = { shade: '24, 12, 40', edge: 'rgba(255, 138, 190, 0.7)', hint: '#e8c8dc' }

  constructor(ui: UI, res: readonly WarpResult[], { ban = 'con' }: DrawShowOptions = {}) {
    super(ui, res, { ban })
    this.lead = res.find(({ kind, id, rar }) => rar === this.best && kind === 'char' && heroine(id))?.id
    this.cues = openingCues(this.best)
  }

  length(result: WarpResult): number {
    const beats = turnOf(result)
    if (beats) return total(beats) + TAIL
    return (result.kind === 'char' ? 2.9 : 2.1) + (result.rar === 5 ? 0.4 : 0)
  }

  revealCues(result: WarpResult): readonly Cue[] {
    const { kind, id, rar } = result
    const beats = turnOf(result)
    if (beats) return soundsOf(beats)
    if (kind === 'cone')
      return [
        [0.05, 'lever'],
        [0.4, 'swing'],
        [0.75, STAR[rar]],
      ]
    const snapped: Cue[] = [
      [0.05, 'lever'],
      [0.3, 'step'],
      [0.6, 'step'],
      [WALK, 'shutter'],
      [WALK + SNAP, STAR[rar]],
    ]
    return heroine(id) ? snapped : [...snapped, [WALK + 0.45, 'cheer'], [WALK + 0.55, 'clap']]
  }

  override tick(dt: number): void {
    const { ui, phase, rt, res } = this
    if (phase === 'cine') for (const { id } of res) if (heroine(id)) ui.audio.preloadSong(id)
    super.tick(dt)
    if (this.phase === 'reveal' && !this.themed) this.retheme()
    if (phase === 'rack' && this.five && rt < BLINK_AT && this.rt >= BLINK_AT) ui.sfx('glint')
  }

  override next(first = false): void {
    this.stopTheme()
    super.next(first)
  }

  override skip(): void {
    this.stopTheme()
    super.skip()
  }

  key(key: Key | undefined): void {
    const step = key && ARROWS[key]
    if (this.phase !== 'rack' || !step) return
    const sel = Math.max(0, Math.min(this.res.length - 1, this.sel + step))
    if (sel !== this.sel) this.choose(sel)
  }

  /** A click on a snapshot; one on the chosen snapshot ends the film. */
  choose(i: number): void {
    if (i === this.sel) {
      this.done = true
      return
    }
    this.sel = i
    this.ui.sfx('select')
  }

  /** Begins the theme of the heroine on the screen, also for a host that has just begun the song again. */
  retheme(): void {
    if (this.phase !== 'reveal') return
    const { kind, id, res } = this.item()
    if (kind !== 'char' || !heroine(id)) return
    this.themed = id
    this.ui.audio.theme(id, THEMES[id][res === 'new' ? 'whole' : 'brief'])
  }

  private stopTheme(): void {
    if (this.themed) this.ui.audio.stopTheme()
    this.themed = undefined
  }

  protected cineStage(R: R3.Raster, t: number, T: number): void {
    opening(R, t, T, this)
  }

  protected revealStage(R: R3.Raster, result: WarpResult, t: number, T: number): void {
    if (t < 0) hop(R.g, 1 + t / this.hopLength, result.rar)
    else reveal(R.g, result, t, T, this.game)
  }

  protected rackStage(R: R3.Raster, t: number): void {
    rack(R.g, this.res, t, this.sel, this.game)
  }

  protected cineOverlay(c: Context): void {
    overOpening(this, c)
  }

  protected revealOverlay(c: Context): void {
    overReveal(this, c)
  }

  protected rackOverlay(): void {
    overRack(this)
  }
}
