// What a change of a stat means, in words.
import { ELEMENT_KEYS } from '../core/elements.ts'
import { DMG_OF, decimal, pct, signed } from './formats.ts'

/**
 * `sign` and `good` are independent. `dr` has only `sign`: its positive value lowers the damage
 * taken, which helps the bearer. `vuln` has only `good`: it raises that damage, which harms.
 * `defDown` has both. `statText` reads `sign` and `flat` for the number, but leaves `good` and
 * `icon` alone.
 */
export interface Change {
  /** What changes, as a sentence names it. */
  what: string
  /** -1: a positive value lowers it. */
  sign?: -1
  /** -1: a positive value harms the bearer. */
  good?: -1
  /** An amount, no share. */
  flat?: true
  /** The sign of the stat. */
  icon?: string
}

/** By stat key. Heroes add rows through screen/on-screen.ts. */
export const CHANGES: Record<string, Change> = {
  atkP: { what: 'Сила атаки', icon: 'atk' },
  defP: { what: 'Защита', icon: 'def' },
  defDown: { what: 'Защита', sign: -1, good: -1, icon: 'def' },
  hpP: { what: 'Макс. HP', icon: 'hp' },
  spdP: { what: 'Скорость', icon: 'spd' },
  spd: { what: 'Скорость', flat: true, icon: 'spd' },
  critR: { what: 'Шанс крита', icon: 'critR' },
  followCritR: { what: 'Шанс крита бонус-атак', icon: 'critR' },
  critTaken: { what: 'Шанс крита по цели', good: -1, icon: 'critR' },
  critD: { what: 'Крит. урон', icon: 'critD' },
  dmgP: { what: 'Наносимый урон', icon: 'dmgP' },
  dmgDealtDown: { what: 'Наносимый урон', sign: -1, good: -1, icon: 'dmgP' },
  ultP: { what: 'Урон абсолютной', icon: 'ultP' },
  skillP: { what: 'Урон навыка', icon: 'skillP' },
  followP: { what: 'Урон бонус-атак', icon: 'followP' },
  dotP: { what: 'Периодический урон', icon: 'dotP' },
  vsFrozen: { what: 'Урон по замороженным', icon: 'dmgP' },
  vsHigh: { what: 'Урон по целям, у которых не меньше половины HP', icon: 'dmgP' },
  chaosP: { what: 'Урон Хаоса', icon: 'dotP' },
  glaiklor: { what: 'Глайклор', icon: 'glaiklor' },
  merry: { what: 'Веселье', icon: 'merry' },
  resPen: { what: 'Сопротивление целей', sign: -1, icon: 'dmgP' },
  defIgnore: { what: 'Защита целей', sign: -1, icon: 'dmgP' },
  followDefIgnore: { what: 'Защита целей от бонус-атак', sign: -1, icon: 'followP' },
  glaiklorDefIgnore: { what: 'Защита целей от урона Глайклор', sign: -1, icon: 'glaiklor' },
  dr: { what: 'Получаемый урон', sign: -1, icon: 'dr' },
  vuln: { what: 'Получаемый урон', good: -1, icon: 'dr' },
  dotVuln: { what: 'Получаемый периодический урон', good: -1, icon: 'dotP' },
  glaiklorVuln: { what: 'Получаемый урон Глайклор', good: -1, icon: 'glaiklor' },
  toughIn: { what: 'Получаемый урон стойкости', good: -1, icon: 'breakE' },
  allRes: { what: 'Сопротивление урону', icon: 'allRes' },
  resDown: { what: 'Сопротивление урону', sign: -1, good: -1, icon: 'allRes' },
  ehr: { what: 'Шанс эффекта', icon: 'ehr' },
  res: { what: 'Сопротивление эффектам', icon: 'res' },
  err: { what: 'Восстановление энергии', icon: 'err' },
  healP: { what: 'Лечение союзников', icon: 'healP' },
  healIn: { what: 'Получаемое лечение', icon: 'healP' },
  shieldOut: { what: 'Прочность своих щитов', icon: 'shieldOut' },
  shieldP: { what: 'Прочность получаемых щитов', icon: 'shieldOut' },
  breakE: { what: 'Эффект пробития', icon: 'breakE' },
  breakEff: { what: 'Эффективность пробития', icon: 'breakE' },
  breakDmgP: { what: 'Урон пробития', icon: 'breakDmgP' },
}
// Runs as the module loads, so whoever imports `CHANGES` finds the rows of the elements in it. A
// row above with the same key would be overwritten.
for (const e of ELEMENT_KEYS) {
  // Two grammatical forms of one word: `is` agrees with «урон», `to` with «урону». Swapping them
  // breaks the sentence and its match with the English patterns.
  const { is, to } = DMG_OF[e]
  CHANGES[`${e}P`] = { what: `Наносимый ${is} урон`, icon: 'dmgP' }
  CHANGES[`${e}Vuln`] = { what: `Получаемый ${is} урон`, good: -1, icon: 'dr' }
  // Follows `resDown`: the stat is positive, the sentence shows a loss, and the loss harms the
  // bearer.
  CHANGES[`${e}ResDown`] = { what: `Сопротивление ${to} урону`, sign: -1, good: -1, icon: 'allRes' }
}

/** The change of a stat as a sentence; empty for what is no stat. */
export function statText(key: string, value: number): string {
  // Buffs may carry keys that have no row here, such as the marker `sydeth`. They give an empty
  // string, and so does a value of zero, so a caller can drop empty texts.
  const change = CHANGES[key]
  if (!change || !value) return ''
  // The sign is turned before formatting: `defDown` of 0.12 goes to `signed` as -0.12 and is
  // written as a share, while `spd` of 12 stays 12 and is written as a plain amount.
  return `${change.what} ${signed(value * (change.sign ?? 1), change.flat ? decimal : pct)}.`
}
