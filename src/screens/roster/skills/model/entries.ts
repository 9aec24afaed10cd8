// The written texts of abilities. Each hero's are the texts.ts of its room.
//
//   describeKit('dashas', {
//     skill: told(({ share }) => [t('flavour', '…'), t(`what it does, with ${share('shield')}`, '…'), t('what changes it', '…')]),
//   })
//
// A number that grows is never typed into a text: it comes from `Numbers`. ../truth.test.ts holds them against real battles.
import type { AbilityDef, AbilityEffect, EffectKinds } from '../../../../core/content/abilities.ts'
import type { CharDef } from '../../../../core/content/heroes.ts'
import type { Stat } from '../../../../core/content/stats.ts'
import { grow } from '../../../../core/growth.ts'
import { t } from '../../../../core/language.ts'
import { curveAt, traceKitRatio, traceRatio } from '../../../../core/trace-levels.ts'
import type { Game } from '../../../../world/game.ts'
import { type EffectPhrases, PHRASES } from '../../../../world/growth/describe.ts'
import type { ExtraRef } from './extras.ts'
import { type AbilityKind, fmtPct, paragraphs, type StatRow } from './tables.ts'
import { toughTextFor } from './tags.ts'

export interface SkillTextCtx {
  g: Game | undefined
  charKey: string
  kitId: string
  kit: CharDef
  kind: AbilityKind
  /** At the level shown. Talents and techniques have no effects. */
  ab: AbilityDef
  lv: number
  up: number
  charLvl: number
  /** By the talent's own level, whichever ability is told. */
  talentMul: number
}

export type SkillText = string | ((ctx: SkillTextCtx) => string)

/** Each member stands in for what would be written from the ability. */
export interface SkillInfoSpec {
  tag?: string
  stats?: (ctx: SkillTextCtx) => StatRow[]
  /** The toughness that the hero's own blows take. */
  tough?: () => string
  full?: SkillText
  /** Only beside `full`, whose second paragraph serves without it. */
  short?: SkillText
  extras?: readonly ExtraRef[]
  subId?: string
  badge?: string
  name?: string
}

type Slot = 'basic' | 'enhanced' | 'arrow' | 'nbasic' | 'pbasic' | 'skill' | 'nskill' | 'pskill' | 'moon' | 'glaiklorSkill'

export type KitTexts = Partial<Record<Slot | 'ult' | 'cue' | 'grand' | 'talent' | 'tech', SkillInfoSpec>> & {
  // By position in the kit's lists.
  zorerud?: SkillInfoSpec | (SkillInfoSpec | undefined)[]
  charged?: (SkillInfoSpec | undefined)[]
  skills?: (SkillInfoSpec | undefined)[]
  contact?: { scene: string }[]
  fusions?: Record<string, { choreo: string }>
  /** How lists of effects tell the kinds that are the hero's own. */
  phrases?: EffectPhrases
}

export const SKILLS_INFO: Record<string, KitTexts | undefined> = {}

export function describeKit(kitId: string, texts: KitTexts): void {
  SKILLS_INFO[kitId] = texts
  Object.assign(PHRASES, texts.phrases)
}

/** What a skill or an ultimate costs and gives. */
export function costRows({ kind, kit, ab }: SkillTextCtx): StatRow[] {
  if (kind === 'ult') return [['Затраты энергии', (ab.cost ?? kit.energy) + t(' (возврат +5)', ' (returns +5)')]]
  return [
    ['Затраты очков навыков', '1'],
    [t('Восстановление энергии', 'Energy gained'), `+${ab.energy ?? 30}`],
  ]
}

/** The numbers of an ability at the level shown, ready to stand in a text. */
function numbersOf(ctx: SkillTextCtx) {
  const { kitId, kind, ab, lv, charLvl, talentMul } = ctx
  const ability = kind === 'enhanced' || kind === 'tech' ? 'basic' : kind
  const field = (effect: AbilityEffect | undefined, key: keyof AbilityEffect): number => {
    const value = effect?.[key]
    if (typeof value !== 'number') throw new Error(`${kitId}: "${ab.name}" has no ${effect?.k}.${key}`)
    return Math.abs(value)
  }
  const of = (k: keyof EffectKinds) => ab.fx.find((effect) => effect.k === k)
  const amount = (base: number): number => Math.round(base * grow(charLvl))
  const tough = kind === 'talent' || kind === 'tech' ? '' : toughTextFor(ab, kind)
  return {
    /** A share that the first effect of a kind holds, without its sign. */
    share: (k: keyof EffectKinds, key: keyof AbilityEffect = 'm', times = 1) => fmtPct(field(of(k), key) * times),
    /** A whole number of that effect. */
    count: (k: keyof EffectKinds, key: keyof AbilityEffect) => field(of(k), key),
    /** The value of the buff or debuff of a stat. */
    stat: (s: Stat) =>
      fmtPct(
        field(
          ab.fx.find((effect) => effect.s === s),
          'v',
        ),
      ),
    /** The flat part of a heal or a shield, at the hero's level. */
    flat: (k: keyof EffectKinds) => amount(field(of(k), 'flat')),
    /** The same for one that the hero's rules hold. */
    amount,
    /** Shares that the hero's rules hold, as they are written for the full level: they grow with the talent, … */
    talent: (value: number) => fmtPct(value * talentMul),
    /** … as the blows of this ability do, as its help does, or by steps of their own. */
    blows: (value: number) => fmtPct(value * (traceKitRatio(kitId, ability, lv) ?? traceRatio(ability, lv))),
    help: (value: number) => fmtPct(value * traceRatio(ability, lv, true)),
    curve: (steps: readonly number[], times = 1) => fmtPct(curveAt(steps, lv) * times),
    costs: costRows(ctx),
    toughness: ['Урон стойкости', ab.target === 'all' ? tough + t(' всем врагам', ' to all enemies') : tough] as StatRow,
  }
}

type Numbers = ReturnType<typeof numbersOf>

/** An entry of three paragraphs. The second tells all that the ability does, and is its short text too. */
export function told(
  texts: (numbers: Numbers) => [flavour: string, does: string, remarks: string],
  stats?: (numbers: Numbers) => StatRow[],
): SkillInfoSpec {
  return { full: (ctx) => paragraphs(...texts(numbersOf(ctx))), stats: stats && ((ctx) => stats(numbersOf(ctx))) }
}
