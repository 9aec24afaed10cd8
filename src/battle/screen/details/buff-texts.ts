// What buffs and debuffs do, in sentences.
import type { BuffCondition } from '../../../core/content/abilities.ts'
import type { Battle } from '../../battle.ts'
import { CHANGES, statText } from '../../changes.ts'
import { whole } from '../../formats.ts'
import type { BattleBuff, BattleUnit } from '../../unit.ts'

/** What marks without a value do, by stat key. */
export const MARK: Record<string, ((buff: BattleBuff) => string) | undefined> = {
  aggro: ({ v }) => (v > 0 ? 'Враги чаще выбирают этого героя.' : 'Враги реже выбирают этого героя.'),
  hotMark: () => '',
}

/** The whole text of a buff, and what comes after the others, by its name. */
export const NAMED: Record<string, string | undefined> = {}
export const EXTRA: Record<string, string | undefined> = {}

export const COND: Partial<Record<BuffCondition, string>> = {
  hp50: 'Нужно не больше половины HP.',
  hp30up: 'Нужно не меньше 30% HP.',
}

export const iconOf = (key: string): string | undefined => CHANGES[key]?.icon

/** Whether a buff makes it harder for its bearer, marked as a debuff or not. */
export function harms({ debuff, s, v }: BattleBuff): boolean {
  const change = CHANGES[s]
  return !!debuff || (!!change && v * (change.good ?? 1) < 0)
}

/** Buffs that nothing takes away but what gave them, which ends before the battle does: by their names. */
export const PASSING = new Set<string>()

/** Whether a buff lasts until the end of the battle. */
export const lasts = ({ perm, name }: BattleBuff): boolean => !!perm && !PASSING.has(name)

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
