// The playable characters. Each has a file of its own in heroes/, which imports types only; the order of CHARS is the
// order of every character list.
import type { Look } from '../../art/people/look.ts'
import type { ElementId, PathId } from '../elements.ts'
import type { AbilityDef } from './abilities.ts'
import { bigar } from './heroes/bigar.ts'
import { bigroth } from './heroes/bigroth.ts'
import { brokefas } from './heroes/brokefas.ts'
import { dashas } from './heroes/dashas.ts'
import { drahubrem } from './heroes/drahubrem.ts'
import { flyhusi } from './heroes/flyhusi.ts'
import { fogor } from './heroes/fogor.ts'
import { fytry } from './heroes/fytry.ts'
import { gabesku } from './heroes/gabesku.ts'
import { gladryn } from './heroes/gladryn.ts'
import { grobrax } from './heroes/grobrax.ts'
import { grobrax_p } from './heroes/grobrax-p.ts'
import { grorax } from './heroes/grorax.ts'
import { hook } from './heroes/hook.ts'
import { kaiskyn } from './heroes/kaiskyn.ts'
import { lablun } from './heroes/lablun.ts'
import { peretrain } from './heroes/peretrain.ts'
import { pugrigre } from './heroes/pugrigre.ts'
import { quainyk } from './heroes/quainyk.ts'
import { queblik } from './heroes/queblik.ts'
import { rageplo } from './heroes/rageplo.ts'
import { rotodram } from './heroes/rotodram.ts'
import { scar } from './heroes/scar.ts'
import { skazhegy } from './heroes/skazhegy.ts'
import { skofyblak } from './heroes/skofyblak.ts'
import { trikeshal } from './heroes/trikeshal.ts'
import { vaiho } from './heroes/vaiho.ts'
import { vegyx } from './heroes/vegyx.ts'
import { veklaith } from './heroes/veklaith.ts'
import { zhiragan } from './heroes/zhiragan.ts'
import { zibek } from './heroes/zibek.ts'
import { zyzeth } from './heroes/zyzeth.ts'

/** How a hero approaches a foe without fighting. */
export type ContactTag = 'joke' | 'cute' | 'threat' | 'science' | 'kind' | 'sing' | 'bribe' | 'silent' | 'weird'

export interface ContactApproach {
  name: string
  tag: ContactTag
}

export interface TechniqueDef {
  name: string
  text: string
  /** Effect id, applied when a battle starts with the technique prepared. */
  fx: string
}

/**
 * What a Glaiklor skill does: hits on every foe, on the healthiest one, `n` hits on random foes, or `v` humour points.
 * `m` multiplies the damage of the Path, and a hit without `tough` leaves toughness alone.
 */
export type GlaiklorStep =
  | { k: 'glaiklorAll' | 'glaiklorOne'; m: number; tough?: number }
  | { k: 'glaiklorBounce'; n: number; m: number; tough?: number }
  | { k: 'punch'; v: number }

/** An extra action of the Glaiklor Path. */
export interface GlaiklorSkill {
  name: string
  text: string
  /** Place among the team's Glaiklor skills. */
  order?: number
  /** Names the routine that plays it in place of `fx`. */
  run?: string
  fx?: readonly GlaiklorStep[]
}

export interface CharDef {
  name: string
  /** For narrow places; the first word of `name` otherwise. */
  short?: string
  /** For banners and film cards. */
  fullName?: string
  rarity: 4 | 5
  elem: ElementId
  path: PathId
  /** What the ultimate needs, and the size of the bar. */
  energy: number
  /** Group tag that some draw films look at. */
  faction?: string
  /** Stats at level 1. All but the speed grow. */
  base: { hp: number; atk: number; def: number; spd: number }
  look: Look
  /** Costumes that certain films draw. */
  pinkLook?: Look
  lanternLook?: Look
  studentLook?: Look

  basic: AbilityDef
  /** With `skills`, the first of them. */
  skill: AbilityDef
  ult: AbilityDef
  /** What the passive talent does. The battle knows it by the character's id. */
  talent: string
  tech: TechniqueDef
  contact: ContactApproach[]

  /** Enhanced basic attack; enhanced skill with `enhSkill`. */
  enhanced?: AbilityDef
  /** Skill panels list the enhanced form too. */
  showEnhanced?: boolean
  enhSkill?: boolean
  /** Selectable skills. */
  skills?: AbilityDef[]
  skillText?: string
  /** Title of the skill list and a short name for each of its rows. */
  skillsTitle?: string
  skillsShort?: string[]

  /** Further forms of the basic attack. */
  arrow?: AbilityDef
  pbasic?: AbilityDef
  zorerud?: AbilityDef | AbilityDef[]
  /** Further forms of the skill. */
  pskill?: AbilityDef
  moon?: AbilityDef
  glaiklorSkill?: GlaiklorSkill
  /** Further forms of the ultimate; `grand` has a cost of its own. */
  grand?: AbilityDef

  /** Tarot title. */
  arcana?: string
}

const HEROES = {
  grobrax,
  grobrax_p,
  dashas,
  veklaith,
  quainyk,
  lablun,
  kaiskyn,
  fogor,
  peretrain,
  gabesku,
  trikeshal,
  brokefas,
  queblik,
  drahubrem,
  vegyx,
  vaiho,
  hook,
  bigroth,
  flyhusi,
  skofyblak,
  skazhegy,
  rotodram,
  bigar,
  zhiragan,
  zyzeth,
  gladryn,
  fytry,
  scar,
  pugrigre,
  zibek,
  grorax,
  rageplo,
} satisfies Record<string, CharDef>

/** Those who need no pack. */
export type HeroId = keyof typeof HEROES
export const CHARS: Record<string, CharDef> = HEROES
