// The description of an ability that has no text of its own: a sentence for each of its effects. Combo attacks have theirs too.
import { DOT_NAME } from '../../../../battle/abilities/dots.ts'
import { statText } from '../../../../battle/changes.ts'
import type { AbilityDef, AbilityEffect, EffectKinds, TargetKind } from '../../../../core/content/abilities.ts'
import { CHARS, type CharDef } from '../../../../core/content/heroes.ts'
import type { ElementId } from '../../../../core/elements.ts'
import { grow } from '../../../../core/growth.ts'
import { buffName, inLang, isEn, t } from '../../../../core/language.ts'
import { counted, plural } from '../../../../core/plural.ts'
import { ELEM_ADJ, fmtPct } from './tables.ts'

/** What a sentence about an effect has to know beside it. */
export interface Teller {
  target: TargetKind
  /** The hero whose numbers the effect takes. */
  by: string
  elem: ElementId
  lvl: number
  /** Names the user, who else is "himself". */
  user?: string
}

export type EffectTexts = { [K in keyof EffectKinds]?: (effect: AbilityEffect, teller: Teller) => string }

/** A part of a sentence that is there only with its number. */
export const given = (value: number | undefined, part: (value: number) => string): string => (value ? part(value) : '')

/** A flat amount at a hero's level. */
export const plusFlat = (flat: number | undefined, lvl: number): string =>
  given(flat, (n) => ` + ${Math.round(n * grow(lvl))}${t(' ед.', '')}`)
/** An abbreviation's full stop serves the sentence too. */
export const closed = (sentence: string): string => (sentence.endsWith('.') ? sentence : `${sentence}.`)
export const inTurns = (n: number): string => counted(n, 'ход|хода|ходов', 'turn|turns')
const lasting = (turns = 2): string => `${t('на', 'for')} ${inTurns(turns)}`

/** What a buff or a debuff changes, within a sentence. */
function change({ s, v = 0 }: AbilityEffect): string {
  const text = inLang(s ? statText(s, Number(v)) : '').replace(/\.$/, '')
  return text && `: ${isEn() ? text[0].toUpperCase() : text[0].toLowerCase()}${text.slice(1)}`
}

// no English: the words go through `helped`
const WORDS = {
  whom: ['всех союзников', 'выбранного союзника', 'себя'],
  toWhom: ['всем союзникам', 'выбранному союзнику', 'себе'],
  whose: ['всех союзников', 'выбранного союзника', 'самого героя'],
}

/** Names those whom an effect helps, as the battle finds them. */
export function helped({ who }: AbilityEffect, { target, by, user }: Teller, words: keyof typeof WORDS): string {
  const [all, one, self] = WORDS[words]
  if (who === 'allies') return t(all, 'all allies')
  if (who?.startsWith('member:')) return CHARS[who.slice('member:'.length)].name
  if (!who && target === 'ally') return t(one, 'a single ally')
  return user ?? t(self, by)
}

/** What a blow is made of. */
export function shares(atk = 0, hp = 0, def = 0, lost = 0): string {
  const parts = [
    given(atk, (n) => `${fmtPct(n)} ${t('от силы атаки', 'of ATK')}`),
    given(hp, (n) => `${fmtPct(n)} ${t('от своего макс. HP', 'of own Max HP')}`),
    given(def, (n) => `${fmtPct(n)} ${t('от защиты', 'of DEF')}`),
    given(lost, (n) => `${fmtPct(n)} ${t('от потерянных HP', 'of lost HP')}`),
  ]
  return parts.filter(Boolean).join(' + ')
}

/** What those beside the target take. */
export const besides = ({ adj, adjHp, adjDef, adjTally }: AbilityEffect): string => {
  const sides = shares(adj, adjHp, adjDef, adjTally)
  return sides && t(`, а соседним целям — ${sides}`, `, and ${sides} to adjacent targets`)
}

function blow(effect: AbilityEffect, { elem, target }: Teller): string {
  const { m, hpM, plusDef, tallyM, hits = 1, anyTough, vsSlow, vsHalf, e = elem } = effect
  const damage = t(
    `${ELEM_ADJ[e]}, равный ${shares(m, hpM, plusDef, tallyM)}`,
    `${ELEM_ADJ[e]} equal to ${shares(m, hpM, plusDef, tallyM)}`,
  )
  if (hits > 1) {
    return t(
      `Наносит ${hits} ${plural(hits, 'удар', 'удара', 'ударов')}: первый выбранному противнику, остальные случайным. Каждый наносит ${damage}.`,
      `Strikes ${hits} times: first a single enemy, then random ones. Each hit deals ${damage}.`,
    )
  }
  const all = target === 'all'
  return [
    all
      ? t(`Наносит всем противникам ${damage}`, `Deals ${damage} to all enemies`)
      : t(`Наносит выбранному противнику ${damage}`, `Deals ${damage} to a single enemy`),
    besides(effect),
    given(vsSlow, (n) => t(`, а замедленному — ещё ${shares(n)}`, `, and another ${shares(n)} to a slowed one`)),
    anyTough ? t(', игнорируя тип уязвимости при снижении стойкости', ', reducing Toughness of any type') : '',
    '.',
    given(vsHalf, (n) =>
      t(
        ` Если у противника не меньше половины HP, урон выше на ${fmtPct(n)}.`,
        ` An enemy with at least half of its HP takes ${fmtPct(n)} more DMG.`,
      ),
    ),
  ].join('')
}

/** The effects of single heroes, which stand with the other texts of these. */
export const OWN_EFFECTS: EffectTexts = {}

const EFFECTS: EffectTexts = {
  dmg: blow,
  shield(effect, teller) {
    const [whom, share] = [helped(effect, teller, 'whom'), fmtPct(effect.m ?? 0)]
    const shield = t(`Накладывает на ${whom} Щит прочностью ${share} от защиты`, `Gives ${whom} a Shield of ${share} of DEF`)
    return `${shield}${plusFlat(effect.flat, teller.lvl)} ${lasting(effect.turns)}.`
  },
  heal(effect, teller) {
    const [whom, share] = [helped(effect, teller, 'toWhom'), fmtPct(effect.m ?? 0)]
    const heal = t(
      `Восстанавливает ${whom} HP в размере ${share} от макс. HP ${teller.by}`,
      `Heals ${whom} by ${share} of ${teller.by}'s Max HP`,
    )
    const bounces = given(effect.bounce, (n) =>
      t(
        ` и проводит ещё ${n} ${plural(n, 'исцеляющий отскок', 'исцеляющих отскока', 'исцеляющих отскоков')}`,
        `, then bounces ${n} more times`,
      ),
    )
    return closed(heal + plusFlat(effect.flat, teller.lvl) + bounces)
  },
  hot(effect, teller) {
    const [whom, share] = [helped(effect, teller, 'toWhom'), fmtPct(effect.m ?? 0)]
    const amount = t(`${share} от макс. HP ${teller.by}`, `${share} of ${teller.by}'s Max HP`) + plusFlat(effect.flat, teller.lvl)
    return t(
      `Даёт ${whom} регенерацию ${lasting(effect.turns)}: ${amount} в начале хода.`,
      `Gives ${whom} regeneration ${lasting(effect.turns)}: ${amount} at the start of each turn.`,
    )
  },
  buff(effect, teller) {
    if (effect.quiet) return ''
    const [whom, name] = [helped(effect, teller, 'whom'), buffName(effect.name ?? 'Усиление')]
    return `${t(`Накладывает на ${whom} усиление «${name}»`, `Grants ${whom} "${name}"`)} ${lasting(effect.turns)}${change(effect)}.`
  },
  debuff(effect) {
    const { chance = 1, turns, onCrit } = effect
    const [odds, name] = [fmtPct(chance), buffName(effect.name ?? 'Ослабление')]
    return t(
      `${onCrit ? 'При критическом ударе имеет' : 'Имеет'} базовый шанс ${odds} наложить ослабление «${name}» ${lasting(turns)}${change(effect)}.`,
      `${onCrit ? 'A critical hit inflicts' : 'Inflicts'} "${name}" ${lasting(turns)} (${odds} base chance)${change(effect)}.`,
    )
  },
  freeze: ({ chance = 1 }) =>
    t(
      `При попадании имеет базовый шанс ${fmtPct(chance)} наложить на цель статус Заморозка на 1 ход.`,
      `Freezes whoever is hit for 1 turn (${fmtPct(chance)} base chance).`,
    ),
  dot({ chance = 1, type = 'burn', turns, m }, { user, by }) {
    const [odds, name, damage] = [fmtPct(chance), buffName(DOT_NAME[type]), shares(m) + (user ? ` (${by})` : '')]
    return t(
      `Имеет базовый шанс ${odds} наложить периодический статус ${name} ${lasting(turns)}: ${damage} за ход.`,
      `Inflicts ${name} ${lasting(turns)} (${odds} base chance): ${damage} a turn.`,
    )
  },
  taunt: ({ turns = 1 }) =>
    t(
      `Накладывает статус Насмешка ${lasting(turns)}, притягивая атаки противников.`,
      `Taunts ${lasting(turns)}, drawing enemy attacks.`,
    ),
  tauntTo: ({ v, turns = 1 }) =>
    t(
      `Противники ${inTurns(turns)} атакуют ${CHARS[String(v)].name}.`,
      `Enemies attack ${CHARS[String(v)].name} ${lasting(turns)}.`,
    ),
  advance(effect, teller) {
    const [whose, share] = [helped(effect, teller, 'whose'), fmtPct(Number(effect.v ?? 1))]
    return t(`Продвигает действие ${whose} вперёд на ${share}.`, `Advances the action of ${whose} by ${share}.`)
  },
  delay: ({ v = 0.2 }) =>
    `${t('Задерживает действие поражённых противников на', 'Delays the action of struck enemies by')} ${fmtPct(Number(v))}.`,
  energy(effect, teller) {
    const whom = helped(effect, teller, 'toWhom')
    return t(`Восстанавливает ${whom} ${effect.v} ед. энергии.`, `Restores ${effect.v} Energy to ${whom}.`)
  },
  cleanse: (effect, teller) =>
    t(`Снимает 1 ослабление с ${helped(effect, teller, 'whose')}.`, `Removes 1 debuff from ${helped(effect, teller, 'whose')}.`),
  cleanseAll: () => t('Снимает 1 ослабление с каждого союзника в отряде.', 'Removes 1 debuff from every ally.'),
  dispel: () => t('Снимает с цели 1 усиление.', 'Removes 1 buff from the target.'),
  hpCost: ({ v = 0 }) => t(`Тратит ${fmtPct(Number(v))} макс. HP.`, `Spends ${fmtPct(Number(v))} of Max HP.`),
}

/** The sentence of an effect; nothing for one that nobody has told yet. */
export const effectText = (effect: AbilityEffect, teller: Teller): string | undefined =>
  (EFFECTS[effect.k] ?? OWN_EFFECTS[effect.k])?.(effect, teller)

/** An ability's own text tells all of it. `ab` is at the level shown already, and `lvl` is the hero's own. */
export function autoAbDescription({ name, elem }: CharDef, ab: AbilityDef, lvl = 1): { full: string; short: string } {
  const { target, punch, keepTurn, fx } = ab
  const effects: AbilityEffect[] = punch ? [...fx, { k: 'punch', v: punch }] : fx
  const sentences = effects.map((effect) => effectText(effect, { target, by: name, elem, lvl }))
  if (keepTurn) sentences.push(t('Ход не заканчивается.', 'The turn does not end.'))
  const text = ab.text || sentences.filter(Boolean).join(' ')
  return { full: text, short: text }
}
