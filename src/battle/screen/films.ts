// The films that stand in for an action, and the panels of follow-up attacks. The cut-ins put their modules here when they load;
// the battle screen knows only these.
import type { Context } from '../../art/canvas.ts'
import type { Look } from '../../art/people/look.ts'
import type { UI } from '../../shell/ui.ts'
import type { Game } from '../../world/game.ts'
import type { EventOf } from '../events.ts'
import type { BattleUnit } from '../unit.ts'

/** A running film that covers the stage. */
export interface CutInPlayer {
  tick(dt: number): void
  /** Starts the fade-out. */
  skip(): void
  draw(c: Context): void
  readonly done: boolean
  /** Its fade-out runs. */
  readonly fading: boolean
}

/** A foe with its feet and size on the half-size stage of the films. */
export interface CutInFoe {
  u: BattleUnit
  x: number
  y: number
  s: number
}

export interface CutInOptions {
  name?: string
  foes: CutInFoe[]
  allies: BattleUnit[]
  bg: string
}

/** The panel of a follow-up attack. */
export interface FollowPanel {
  u: Pick<BattleUnit, 'charId' | 'name' | 'elem'>
  name: string
  /** Seconds since it came in, how long its event is held, and how long it lives. */
  t: number
  d: number
  life: number
  look: Look
}

export interface UltFilms {
  SHOWS: Readonly<Record<string, object | undefined>>
  Show: new (ui: UI, u: BattleUnit, options: CutInOptions) => CutInPlayer
}

export interface SkillFilms {
  keyOf(u: BattleUnit, cut: string | undefined, game: Game | undefined): string | null | undefined
  strictKey(charId: string, cut: string | undefined): string | null | undefined
  Show: new (ui: UI, u: BattleUnit, options: CutInOptions & { cut?: string; strict?: boolean; line: boolean }) => CutInPlayer
  FOLLOW: Readonly<Record<string, object | undefined>>
  followCut(ui: UI, e: EventOf<'act'>): FollowPanel
  drawFollow(ui: UI, c: Context, panels: readonly FollowPanel[]): void
}

export interface FusionFilms {
  SHOWS: Readonly<Record<string, object | undefined>>
  Show: new (ui: UI, members: readonly BattleUnit[], options: CutInOptions & { id: string }) => CutInPlayer
}

/** Complete once everything is loaded. */
export const Films = {} as { Ults: UltFilms; SkillCuts: SkillFilms; Fusions: FusionFilms }
