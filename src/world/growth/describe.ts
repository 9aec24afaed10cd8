// An ability in a few words, at a level of its traces.
import { DOT_NAME } from '../../battle/abilities/dots.ts'
import { CHANGES } from '../../battle/changes.ts'
import { signed } from '../../battle/formats.ts'
import type { AbilityDef, AbilityEffect, EffectKinds } from '../../core/content/abilities.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { grow } from '../../core/growth.ts'
import { buffName, inLang, t } from '../../core/language.ts'
import { type TracedAbility, traceScaleAb } from '../../core/trace-levels.ts'
import { percent, traceScaleText } from '../../core/trace-texts.ts'
import { TUNING } from '../../core/tuning.ts'

/** A part of a phrase that is there only with its number. */
const given = (value: number | undefined, part: (value: number) => string): string => (value ? part(value) : '')
export const lasting = (turns = 0): string => `${turns} ${t('х.', turns === 1 ? 'turn' : 'turns')}`
const plus = (flat: number | undefined, heroLvl: number): string => given(flat, (n) => ` +${Math.round(n * grow(heroLvl))}`)
export const ofDefence = (share = 0): string => `${percent(share)} ${t('защ.', 'DEF')}`
export const damage = (m = 0): string => `${inLang('урон')} ${percent(m)}`

const hit = ({ m = 0, holy, hpM, adj, hits, plusDef, vsSlow, vsHalf, chant, luck, anyTough }: AbilityEffect): string =>
  [
    hpM && !m ? `${damage(hpM)} HP` : damage(m),
    given(holy, (n) => ` (${t('нечисти', 'to the unholy')} ${percent(m + n)})`),
    given(m && hpM, (n) => ` +${percent(n)} HP`),
    given(adj, (n) => ` (${t('соседним', 'adjacent')} ${percent(n)})`),
    given(hits, (n) => ` ×${n}`),
    given(plusDef, (n) => ` +${ofDefence(n)}`),
    given(vsSlow, (n) => ` (${t('замедленным', 'to the slowed')} +${percent(n)})`),
    given(vsHalf, (n) => ` (${t('при', 'at')} HP ≥50% +${percent(n)})`),
    chant ? `, +${percent(TUNING.chantDmg)} ${t('за Напев', 'per Chant')}` : '',
    given(luck, (n) => `, +${percent(n)} ${t('за Удачу', 'per Luck')}`),
    anyTough ? `, ${t('по любой стойкости', 'against any Toughness')}` : '',
  ].join('')

function buff({ quiet, name, s, v, turns }: AbilityEffect): string {
  if (quiet) return ''
  const size = typeof v !== 'number' ? '' : s === 'spd' ? ` +${Math.round(v)}` : ` ${v >= 0 ? '+' : ''}${percent(v)}`
  return (buffName(name) || t('усиление', 'buff')) + size + given(turns, (n) => ` (${lasting(n)})`)
}

export type EffectPhrases = { [K in keyof EffectKinds]?: (effect: AbilityEffect, heroLvl: number) => string }

/** By kind of effect. Heroes add those that are their own (`describeKit`). */
export const PHRASES: EffectPhrases = {
  dmg: hit,
  heal: ({ m = 0, flat, bounce }, heroLvl) =>
    `${inLang('лечение')} ${percent(m)} HP${plus(flat, heroLvl)}` +
    given(bounce, (n) => t(`, ещё ${n} отскока самому раненому`, `, ${n} more bounces to the most wounded`)),
  hot: ({ m = 0, flat, turns }, heroLvl) =>
    `${t('регенерация', 'regenerates')} ${percent(m)} HP${plus(flat, heroLvl)} (${lasting(turns)})`,
  shield: ({ m, flat }, heroLvl) => `${t('щит', 'Shield')} ${ofDefence(m)}${plus(flat, heroLvl)}`,
  buff,
  debuff: ({ name, s = 'vuln', v }) =>
    (buffName(name) || t('ослабление', 'debuff')) +
    (typeof v === 'number' ? ` ${signed(v * (CHANGES[s]?.sign ?? 1), percent)}` : ''),
  freeze: ({ chance = 1 }) => `${t('заморозка', 'Freeze')} ${percent(chance)}`,
  dot: ({ type, m }) => buffName(type && DOT_NAME[type]) + given(m, (n) => ` ${percent(n)}`),
  taunt: () => t('провокация', 'Taunt'),
  advance: () => t('ход раньше', 'earlier turn'),
}

/** The effects of an ability, one phrase each. */
export const traceDescribeFx = ({ fx = [] }: Partial<AbilityDef>, heroLvl = 1): string =>
  fx.flatMap((effect) => PHRASES[effect.k]?.(effect, heroLvl) || []).join(', ')

/** The ability's own text at a level, or else its effects. */
export function traceDescribeAb(kit: string, id: TracedAbility | 'enhanced', level: number, heroLvl = 1): string {
  const hero = CHARS[kit]
  if (!hero) return ''
  const scaled = (text: string): string => traceScaleText(kit, id, level, text, heroLvl)
  if (id === 'talent') return scaled(hero.talent)
  const describe = (ab: AbilityDef): string =>
    ab.text ? scaled(ab.text) : traceDescribeFx(traceScaleAb(ab, id === 'enhanced' ? 'basic' : id, level, kit), heroLvl)
  const { skills, skillText } = hero
  if (id === 'skill' && skills && skillText) {
    if (scaled(skillText) !== skillText) return scaled(skillText)
    return `${skills.map((ab) => `${ab.name}: ${describe(ab).replace(/\.$/, '')}`).join('; ')}. ${skillText}`
  }
  const ab = hero[id]
  return ab ? describe(ab) : ''
}
