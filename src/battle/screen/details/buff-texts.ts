// What buffs and debuffs do, in sentences.
import type { BuffCondition } from '../../../core/content/abilities.ts'
import { ELEMENT_KEYS } from '../../../core/elements.ts'
import type { Battle } from '../../battle.ts'
import type { BattleBuff, BattleUnit } from '../../unit.ts'
import { DMG_OF, decimal, pct, signed, whole } from './formats.ts'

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

/** By stat key. Heroes add rows to this table and those below through ../on-screen.ts. */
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
  greetingsP: { what: 'Урон обычной атаки и призванных', icon: 'dmgP' },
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
  elDefIgnore: { what: 'Защита целей от урона Глайклор', sign: -1, icon: 'glaiklor' },
  dr: { what: 'Получаемый урон', sign: -1, icon: 'dr' },
  vuln: { what: 'Получаемый урон', good: -1, icon: 'dr' },
  dotVuln: { what: 'Получаемый периодический урон', good: -1, icon: 'dotP' },
  elVuln: { what: 'Получаемый урон Глайклор', good: -1, icon: 'glaiklor' },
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
for (const e of ELEMENT_KEYS) {
  const { is, to } = DMG_OF[e]
  CHANGES[`${e}P`] = { what: `Наносимый ${is} урон`, icon: 'dmgP' }
  CHANGES[`${e}Vuln`] = { what: `Получаемый ${is} урон`, good: -1, icon: 'dr' }
  CHANGES[`${e}ResDown`] = { what: `Сопротивление ${to} урону`, sign: -1, good: -1, icon: 'allRes' }
}

/** What marks without a value do, by stat key. */
export const MARK: Record<string, ((buff: BattleBuff) => string) | undefined> = {
  aggro: ({ v }) => (v > 0 ? 'Враги чаще выбирают этого героя.' : 'Враги реже выбирают этого героя.'),
  hotMark: () => '',
  sydeth: ({ v }) => `Та же команда, что была последней у владельца конуса, наносит больше урона: +${pct(v)}.`,
}

/** The whole text of a buff, and what comes after the others, by its name. */
export const NAMED: Record<string, string | undefined> = {}
export const EXTRA: Record<string, string | undefined> = {
  Размножение: 'Каждый удар по нему выпускает жука. Пробитие это прекратит.',
}

export const COND: Partial<Record<BuffCondition, string>> = {
  hp50: 'Нужно не больше половины HP.',
  hp30up: 'Нужно не меньше 30% HP.',
}

/** The change of a stat as a sentence; empty for what is no stat. */
export function statText(key: string, value: number): string {
  const change = CHANGES[key]
  if (!change || !value) return ''
  return `${change.what} ${signed(value * (change.sign ?? 1), change.flat ? decimal : pct)}.`
}

export const iconOf = (key: string): string | undefined => CHANGES[key]?.icon

/** Whether a buff makes it harder for its bearer, marked as a debuff or not. */
export function harms({ debuff, s, v }: BattleBuff): boolean {
  const change = CHANGES[s]
  return !!debuff || (!!change && v * (change.good ?? 1) < 0)
}

/** What lasts this long outlasts every battle. */
const FOREVER = 99
export const lasts = ({ perm, turns }: BattleBuff): boolean => perm || turns >= FOREVER

export function buffText(buff: BattleBuff, _u: BattleUnit, _battle: Battle): string {
  const { name, s, v, hpAdd, hot, cond } = buff
  const named = NAMED[name]
  if (named) return named
  const texts = [
    hpAdd && `Макс. HP +${whole(hpAdd)}.`,
    MARK[s]?.(buff) ?? statText(s, v),
    hot && `В начале хода восстанавливает ${whole(hot)}\u00a0HP.`,
    EXTRA[name],
    cond && COND[cond],
  ]
  return texts.filter(Boolean).join(' ')
}
