// What sort of ability it is, and what it takes off toughness. What is still Russian here is translated with the form.

import { usualTough } from '../../../../battle/abilities/abilities.ts'
import type { AbilityDef, AbilityEffect } from '../../../../core/content/abilities.ts'
import type { CharDef, TechniqueDef } from '../../../../core/content/heroes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { type AbilityKind, TARGET_TAGS } from './tables.ts'

/**
 * The codes of techniques by what they bring. A code that stands in none of these lists gets the
 * tag for support or a field in `techniqueTag`.
 */
const TECHNIQUES = {
  heals: ['healAll', 'zibekTech'],
  guards: ['shieldAll', 'nemokTech', 'rageploTech'],
  boosts: ['selfAtk', 'teamAtk', 'taiploTech', 'vaglolTech'],
  weakens: ['freezeAll', 'slowAll', 'fireVuln', 'weaken', 'defDownAll', 'skeelTech'],
}

function techniqueTag({ fx }: TechniqueDef): string {
  if (TECHNIQUES.heals.includes(fx)) return inLang('Восстановление')
  if (TECHNIQUES.guards.includes(fx)) return 'Защита'
  if (TECHNIQUES.boosts.includes(fx)) return 'Усиление'
  return TECHNIQUES.weakens.includes(fx) ? 'Ослабление' : 'Поддержка / Поле'
}

/** With the blows that single heroes strike by rules of their own. */
const BLOWS = [
  'dmg',
  'swing',
  'tresodrunMarked',
  'drefleduxStrike',
  'greplekStrike',
  'loplasStrike',
  'loplasBurst',
  'bloklovarFist',
  'castigation',
]

/**
 * The order of the checks decides for an ability that does several things: a blow goes before
 * healing, healing before protection, protection before weakening. Damage to `blast` with a debuff
 * is therefore tagged by its target, as `Взрывная атака`.
 */
export function classifyAbTag(ab: Partial<AbilityDef> | undefined, kind: AbilityKind, { tech }: CharDef): string {
  if (kind === 'tech') return techniqueTag(tech)
  if (!ab) return 'Способность'
  const { fx = [], target } = ab
  const has = (...kinds: string[]): boolean => fx.some(({ k }) => kinds.includes(k))
  if (has(...BLOWS)) return target ? TARGET_TAGS[target] : 'Атака'
  if (has('heal', 'hot', 'invig')) return inLang('Восстановление')
  // A buff counts as protection when the stat it changes is `dr`; other buffs fall through to the
  // last line.
  if (has('shield', 'cover', 'taunt') || fx.some(({ k, s }) => k === 'buff' && s === 'dr')) return 'Защита'
  return has('debuff', 'dot', 'freeze', 'imprison', 'delay', 'implant') ? 'Ослабление' : 'Поддержка'
}

/**
 * The heroes' own blows count here when they carry a `tough` of their own, whereas `dmg` and
 * `swing` count without one.
 */
const blowOf = ({ fx }: AbilityDef): AbilityEffect | undefined =>
  fx.find(({ k, tough }) => k === 'dmg' || k === 'swing' || (BLOWS.includes(k) && tough))

/** Empty for an ability that strikes nobody. What an effect leaves open is asked of the battle. */
export function toughTextFor(ab: AbilityDef, kind: Exclude<AbilityKind, 'talent' | 'tech'>): string {
  const blow = blowOf(ab)
  if (!blow) return ''
  const usual = (main: boolean): number => usualTough(ab, kind, main)
  const main = blow.tough ?? usual(true)
  const { k, hits = 1 } = blow
  if (k === 'dmg' && hits > 1) return t(`${main} × ${hits} отск.`, `${main} × ${hits} bounces`)
  // Neighbours get the usual amount when plain damage reaches them, by a `blast` target or by
  // `adj`. Otherwise they are told if the effect has `adjTough`. With 20 and 10 the row reads `20
  // (main) / 10 (sides)`.
  const sides = k === 'dmg' && (ab.target === 'blast' || blow.adj !== undefined) ? (blow.adjTough ?? usual(false)) : blow.adjTough
  return sides ? t(`${main} (осн.) / ${sides} (сосед.)`, `${main} (main) / ${sides} (sides)`) : `${main}`
}
