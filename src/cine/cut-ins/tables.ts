// What a cut-in is made of, what its act is told, and the tables of all cut-ins.
import type { Look } from '../../art/people/look.ts'
import type { CutInFoe } from '../../battle/screen/films.ts'
import type { BattleUnit } from '../../battle/unit.ts'
import type { ElementId } from '../../core/elements.ts'
import { labPut } from '../../core/lab.ts'
import type { CineStage } from '../stage.ts'

export type { CutInFoe }

/** All that a film needs of a hero: a preview has no battle. */
export interface CutInUnit extends Pick<BattleUnit, 'charId' | 'name' | 'elem'> {
  /** What it has turned into in the battle. */
  readonly form?: Look
}

export interface CutInAlly {
  readonly u: CutInUnit
  readonly look: Look
}

/** What every act is told. */
export interface CutInCast {
  /** Who acts; the first member of a combo. */
  readonly u: CutInUnit
  /** The hero's id, or the combo's. */
  readonly id: string
  /** The colour of the acting hero's element. */
  readonly col: string
  /** The ability's name. */
  readonly name: string
  /** Those who are hit, in the order of the hits; may be empty. */
  readonly foes: readonly CutInFoe[]
  readonly allies: readonly CutInAlly[]
  /** The battle's backdrop. */
  readonly bg: string
}

export interface HeroProps extends CutInCast {
  readonly elem: ElementId
  readonly look: Look
}

export interface CutInProps extends HeroProps {
  readonly rar: number
}

export interface SkillProps extends HeroProps {
  readonly label: string
}

export interface FusionMember extends CutInAlly {
  readonly col: string
  readonly elem: ElementId
  readonly name: string
}

export interface FusionProps extends CutInCast {
  /** In the order of the combo's members. */
  readonly m: readonly FusionMember[]
  readonly rar: number
  /** The elements of its blows, each once. */
  readonly elems: readonly ElementId[]
}

export type Cue = readonly [seconds: number, sound: string]
export type TeamKind = 'heal' | 'shield' | 'buff' | 'speed' | 'bloom' | 'guard'

export interface CutInDef<Props> {
  /** Seconds of the act. */
  readonly d: number
  /** In rising order. */
  readonly sfx: readonly Cue[]
  /** Paints the whole stage at the act's time `S.t`; `S.T` drives what never ends. It keeps nothing between frames. */
  readonly act: (S: CineStage, P: Props) => void
}

export interface UltDef extends CutInDef<CutInProps> {
  readonly line?: string
  /** Where the bust stands in the intro, and what differs from the hero's look there. */
  readonly side: 'l' | 'r'
  readonly v?: Look
  /** What the allies get at the end when no foe was hit; a buff when absent. */
  readonly team?: TeamKind
  /** The hit draws the foes toward their middle. */
  readonly impact?: 'pull'
}

export interface FusionFilmDef extends CutInDef<FusionProps> {
  readonly lines: readonly (readonly [member: number, text: string])[]
  /** When the second line begins, half-way when absent; `swaps` for more than two lines. */
  readonly swap?: number
  readonly swaps?: readonly number[]
  /** Adds a beat on the allies. */
  readonly team?: TeamKind
}

export interface SkillDef extends CutInDef<SkillProps> {
  readonly line?: string
  /** The film of an enhanced attack. */
  readonly enhanced?: boolean
}

/** By hero. */
export const ULT_SHOWS: Record<string, UltDef> = {}
/** By combo. */
export const FUSION_SHOWS: Record<string, FusionFilmDef> = {}
/** By hero, or by hero, a point and the ability's `cut`. */
export const SKILL_SHOWS: Record<string, SkillDef> = {}

interface HeroFilms {
  readonly ult?: UltDef
  readonly skill?: SkillDef
  /** By the `cut` of a second skill or an enhanced attack. */
  readonly cuts?: Readonly<Record<string, SkillDef>>
}

/** The films of test heroes stay out of every list. */
export function addFilms(hero: string, { ult, skill, cuts = {} }: HeroFilms): void {
  if (ult) labPut(ULT_SHOWS, hero, ult)
  if (skill) labPut(SKILL_SHOWS, hero, skill)
  for (const [cut, def] of Object.entries(cuts)) labPut(SKILL_SHOWS, `${hero}.${cut}`, def, hero)
}

export function addFusionFilm(combo: string, def: FusionFilmDef): void {
  FUSION_SHOWS[combo] = def
}

/** The films that an outfit shows in place of its hero's own. */
export interface OutfitCutSet {
  readonly ult?: UltDef
  readonly skill?: SkillDef
  readonly fusions?: Readonly<Record<string, FusionFilmDef>>
}

export const OUTFIT_CUTS: Record<string, OutfitCutSet> = {}

export const outfitCutOf = <Kind extends keyof OutfitCutSet>(outfit: string | null, kind: Kind): OutfitCutSet[Kind] =>
  outfit ? OUTFIT_CUTS[outfit]?.[kind] : undefined
