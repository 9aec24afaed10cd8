// The description of an ability that has no written one: a sentence for each of its effects.
import { DOT_NAME } from '../../../../battle/abilities/dots.ts'
import type { AbilityDef, AbilityEffect, EffectKinds, TargetKind } from '../../../../core/content/abilities.ts'
import type { CharDef } from '../../../../core/content/heroes.ts'
import { STAT_NAMES } from '../../../../core/content/stats.ts'
import { PATHS } from '../../../../core/elements.ts'
import { grow } from '../../../../core/growth.ts'
import { buffName, inLang, t } from '../../../../core/language.ts'
import { plural } from '../../../../core/plural.ts'
import { type AbilityKind, ELEM_ADJ, fmtPct, paragraphs, SKILL_CATS } from './tables.ts'

/** A part of a sentence that is there only with its number. */
export const given = (value: number | undefined, part: (value: number) => string): string => (value ? part(value) : '')

/**
 * The leading ` + ` belongs to the result, so a caller appends it without a check: an absent or
 * zero share gives an empty string, and the sentence reads on as if the part had not been there.
 */
export const plusDefence = (share?: number): string => given(share, (n) => ` + ${fmtPct(n)} ${t('от защиты', 'of DEF')}`)
/** A flat amount at a hero's level. */
export const plusFlat = (flat: number | undefined, lvl: number): string =>
  given(flat, (n) => ` + ${Math.round(n * grow(lvl))}${t(' ед.', '')}`)
/** An abbreviation's full stop serves the sentence too. */
export const closed = (sentence: string): string => (sentence.endsWith('.') ? sentence : `${sentence}.`)
/**
 * An effect without a `type` is told as a burn. The key is turned into a name by `DOT_NAME` first,
 * and `buffName` then gets that name, not the key.
 */
export const dotName = ({ type = 'burn' }: AbilityEffect): string => buffName(DOT_NAME[type])
export const englishTurns = (n: number): string => `${n} ${n === 1 ? 'turn' : 'turns'}`

/** A stat and its change. */
export function statChange({ s = 'atkP', v, name }: AbilityEffect): string {
  // A positive change needs its plus written, while a negative number brings its own minus. Speed
  // is told as a plain amount and the other stats as a share: `spd` with 12 gives `+12`, `atkP`
  // with 0.2 gives `+20%`.
  const value = Number(v ?? 0)
  return `${STAT_NAMES[s] ?? buffName(name)} ${value > 0 ? '+' : ''}${s === 'spd' ? value : fmtPct(value)}`
}

/**
 * Both versions end in a full stop, the Russian one through its abbreviation, so a sentence that
 * ends with this needs no `closed`. Without `turns` it tells two.
 */
const lasting = (turns = 2): string => t(`на ${turns} х.`, `for ${englishTurns(turns)}.`)

/**
 * For `blast` this names the chosen enemy alone, because `blow` adds the neighbours as a part of
 * their own. Targets on the party's side fall through to the neutral word.
 */
function struck(target: TargetKind): string {
  if (target === 'all') return t('всем противникам', 'all enemies')
  if (target === 'bounce') return t('случайным противникам по цепочке', 'random enemies')
  return target === 'single' || target === 'blast' ? t('выбранному противнику', 'a single enemy') : t('цели', 'the target')
}

/** The one of three words that names those whom an effect helps, as the battle finds them. */
function helped({ who }: AbilityEffect, { target }: AbilityDef, [all, one, self]: string[]): string {
  // The effect's own `who` goes before the target of the ability. In an ability aimed at an ally,
  // an effect without `who` names that ally, but one with any other value than `allies` names the
  // user.
  if (who === 'allies') return t(all, 'all allies')
  return !who && target === 'ally' ? t(one, 'a single ally') : t(self, 'the user')
}

/** What a blow is made of. */
export function shares(atk = 0, hp = 0, def = 0): string {
  // The order is fixed as attack, HP, defence, whatever the effect lists first. With 0.5 and 0.3
  // for attack and defence it reads `50% of ATK + 30% of DEF`.
  const parts = [
    given(atk, (n) => `${fmtPct(n)} ${t('от силы атаки', 'of ATK')}`),
    given(hp, (n) => `${fmtPct(n)} ${t('от макс. HP', 'of Max HP')}`),
    given(def, (n) => `${fmtPct(n)} ${t('от защиты', 'of DEF')}`),
  ]
  // Without the filter an absent share would leave a stray plus. With no shares at all the result
  // is empty, and `blow` relies on that to leave out the adjacent targets.
  return parts.filter(Boolean).join(' + ')
}

interface Teller {
  kit: CharDef
  ab: AbilityDef
  lvl: number
}

/**
 * Builds one sentence from a fixed start and optional tails, each of which brings its own comma or
 * space. The full stop is a part by itself, since any of the tails may be the last. An effect
 * without an element of its own strikes with the hero's.
 */
function blow(effect: AbilityEffect, { kit, ab }: Teller): string {
  const { m, hpM, plusDef, adj, adjHp, adjDef, hits = 1, anyTough, e = kit.elem } = effect
  const [main, sides] = [shares(m, hpM, plusDef), shares(adj, adjHp, adjDef)]
  return [
    t(
      `Наносит ${struck(ab.target)} ${ELEM_ADJ[e]}, равный ${main}`,
      `Deals ${ELEM_ADJ[e]} equal to ${main} to ${struck(ab.target)}`,
    ),
    sides && t(`, а соседним целям — ${sides}`, `, and ${sides} to adjacent targets`),
    hits > 1 ? t(` (${hits} ${plural(hits, 'удар', 'удара', 'ударов')} подряд)`, ` (${hits} hits)`) : '',
    anyTough ? t(', игнорируя тип уязвимости при снижении стойкости', ', ignoring Weakness Type when reducing Toughness') : '',
    '.',
  ].join('')
}

// no English: the words go through `helped`
const RECEIVERS = {
  whom: ['всех союзников', 'выбранного союзника', 'себя'],
  toWhom: ['всем союзникам', 'союзнику', 'себе'],
  whose: ['всех союзников', 'выбранного союзника', 'самого героя'],
}

/**
 * A kind without an entry here tells nothing by itself, and the ability's own text has to speak
 * for it. The Russian wording is also a key: sentences.en.ts repeats these sentences letter for
 * letter, and truth.test.ts looks for some of their words.
 */
const SENTENCES: { [K in keyof EffectKinds]?: (effect: AbilityEffect, teller: Teller) => string } = {
  dmg: blow,
  swing: ({ m, def }, { kit }) =>
    t(
      `Размашистый удар наносит выбранной неподвижной цели ${ELEM_ADJ[kit.elem]} в размере ${shares(m, 0, def)}.`,
      `A sweeping blow deals ${ELEM_ADJ[kit.elem]} equal to ${shares(m, 0, def)} to a single immobile target.`,
    ),
  shield(effect, { ab, lvl }) {
    const [whom, share] = [helped(effect, ab, RECEIVERS.whom), fmtPct(effect.m ?? 0)]
    const shield = t(`Накладывает на ${whom} Щит прочностью ${share} от защиты`, `Gives ${whom} a Shield of ${share} of DEF`)
    return `${shield}${plusFlat(effect.flat, lvl)} ${lasting(effect.turns)}`
  },
  // The closing comes last, after the flat part and the bounces. A Russian flat part ends in
  // `ед.`, and `closed` then adds no second stop; with bounces after it the sentence ends in a
  // word and gets one.
  heal(effect, { ab, lvl }) {
    const [whom, share] = [helped(effect, ab, RECEIVERS.toWhom), fmtPct(effect.m ?? 0)]
    const heal = t(`Восстанавливает ${whom} HP в размере ${share} от макс. HP`, `Heals ${whom} by ${share} of Max HP`)
    const bounces = given(effect.bounce, (n) =>
      t(
        ` и проводит ещё ${n} ${plural(n, 'исцеляющий отскок', 'исцеляющих отскока', 'исцеляющих отскоков')}`,
        `, then bounces ${n} more times`,
      ),
    )
    return closed(heal + plusFlat(effect.flat, lvl) + bounces)
  },
  // A quiet buff gives an empty string, which `autoAbDescription` filters out together with the
  // kinds that have no sentence.
  buff(effect) {
    if (effect.quiet) return ''
    const name = buffName(effect.name ?? 'Усиление')
    return `${t(`Накладывает усиление «${name}»`, `Grants "${name}"`)} (${statChange(effect)}) ${lasting(effect.turns)}`
  },
  debuff({ chance = 1, name = 'Ослабление', turns }) {
    const [odds, title] = [fmtPct(chance), buffName(name)]
    return `${t(`Имеет базовый шанс ${odds} наложить ослабление «${title}»`, `${odds} base chance to inflict "${title}"`)} ${lasting(turns)}`
  },
  freeze: ({ chance = 0.5 }) =>
    t(
      `При попадании имеет базовый шанс ${fmtPct(chance)} наложить на цель статус Заморозка на 1 ход.`,
      `On a hit, ${fmtPct(chance)} base chance to Freeze the target for 1 turn.`,
    ),
  dot: (effect) =>
    `${t('Накладывает периодический статус', 'Inflicts')} ${dotName(effect)} (${fmtPct(effect.m ?? 0.4)}) ${lasting(effect.turns)}`,
  taunt: ({ turns = 1 }) =>
    t(
      `Накладывает статус Насмешка на ${turns} х., притягивая атаки противников.`,
      `Taunts for ${englishTurns(turns)}, drawing enemy attacks.`,
    ),
  // Without `v` the action moves forward by the whole, told as 100%. `delay` below has 0.2 for its
  // default instead, told as 20%.
  advance(effect, { ab }) {
    const [whose, share] = [helped(effect, ab, RECEIVERS.whose), fmtPct(Number(effect.v ?? 1))]
    return t(`Продвигает действие ${whose} вперёд на ${share}.`, `Advances the action of ${whose} by ${share}.`)
  },
  delay: ({ v = 0.2 }) =>
    `${t('Задерживает действие поражённых противников на', 'Delays the action of struck enemies by')} ${fmtPct(Number(v))}.`,
  cleanse: () => t('Снимает 1 ослабление с выбранного союзника.', 'Removes 1 debuff from a single ally.'),
  cleanseAll: () => t('Снимает 1 ослабление с каждого союзника в отряде.', 'Removes 1 debuff from every ally.'),
}

/** `ab` is at the level shown already, and `lvl` is the hero's own. */
export function autoAbDescription(kit: CharDef, kind: AbilityKind, ab: AbilityDef, lvl = 1): { full: string; short: string } {
  // The inner `?.` lets a kind without a sentence yield `undefined` rather than throw. The filter
  // on the next line drops it, so no double spaces are left.
  const sentences = ab.fx.map((effect) => SENTENCES[effect.k]?.(effect, { kit, ab, lvl }))
  const body = [...sentences, ab.text].filter(Boolean).join(' ')
  const sort = kind === 'enhanced' ? inLang('умение') : SKILL_CATS[kind].badge.toLowerCase()
  const path = PATHS[kit.path].name
  const lead = t(
    `${kit.name} применяет приём «${ab.name}» (${sort} Пути ${path}).`,
    `${kit.name} uses "${ab.name}" (${sort} of the Path of ${path}).`,
  )
  // The short text leaves out the lead. It prefers the written text, then the sentences made from
  // effects, and falls back on the name for an ability that has neither.
  return { full: paragraphs(lead, body), short: ab.text || body || ab.name }
}
