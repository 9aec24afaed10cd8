// The ranks of the auto-chess: what each adds to the rules, and how much stronger its foes are.
import { clamp } from '../../../core/math.ts'
import type { YurmRankDef } from '../types.ts'

export const RANKS: readonly YurmRankDef[] = [
  { code: 'A0', name: 'Чёрное железо', subs: 3, diff: 1, rules: ['Старт с «Точным ключом для разборки».'] },
  { code: 'A1', name: 'Зелёная бронза', subs: 3, diff: 6, rules: ['Звёздность врагов растёт по узлам.'] },
  { code: 'A2', name: 'Нефритовое железо', subs: 3, diff: 11, rules: ['1 аффикс у врагов.', 'Появляются узлы встречи.'] },
  {
    code: 'A3',
    name: 'Кобальтовое серебро',
    subs: 5,
    diff: 16,
    rules: ['Минимальный прогресс в узлах босса.', '«О гибели» отнимает 35.'],
  },
  {
    code: 'A4',
    name: 'Ледяной титан',
    subs: 5,
    diff: 23,
    rules: ['2 аффикса у врагов.', 'Награда встречи требует прогресса 40%.'],
  },
  {
    code: 'A5',
    name: 'Фиолетовое золото',
    subs: 7,
    diff: 30,
    rules: ['Старт с 80 НР команды.', 'Опыта до уровня нужно больше.'],
  },
  {
    code: 'A6',
    name: 'Мастер инвестиций',
    subs: 7,
    diff: 39,
    rules: ['3 аффикса у врагов.', 'Старт с обычным «Ключом для разборки».'],
  },
  {
    code: 'A7',
    name: 'Монарх капитала',
    subs: 9,
    diff: 49,
    rules: ['Неистовые узлы: до двух битв в измерении сильнее и щедрее.'],
  },
  { code: 'A8', name: 'Творец благ', subs: 20, diff: 61, rules: ['4 аффикса у врагов.'] },
]

/** The rank's place among all sub-levels. */
export function rankIndex(tier: number, sub: number): number {
  const below = RANKS.slice(0, tier).reduce((sum, { subs }) => sum + subs, 0)
  return below + clamp(sub, 1, RANKS[tier].subs) - 1
}

/** The rank at a place among all sub-levels. */
export function rankAt(index: number): { tier: number; sub: number } {
  let [tier, left] = [0, index]
  while (tier < RANKS.length - 1 && left >= RANKS[tier].subs) left -= RANKS[tier++].subs
  return { tier, sub: Math.min(RANKS[tier].subs, left + 1) }
}

/** The difficulty as the player sees it. The last rank rises once more halfway. */
export const rankDiff = (tier: number, sub: number): number => RANKS[tier].diff + sub - 1 + (tier === 8 && sub > 10 ? 3 : 0)

/** Attack, health and speed that the foes of the three planes gain, in percent: where a rank begins, and some within the last. */
const TOLD: readonly (readonly [index: number, row: readonly number[]])[] = [
  [0, [1, 4, 1, 1, 5, 1, 1, 5, 1]],
  [3, [6, 27, 5, 7, 31, 6, 7, 36, 7]],
  [6, [11, 54, 9, 12, 64, 11, 13, 75, 13]],
  [9, [16, 87, 13, 18, 105, 16, 19, 125, 19]],
  [14, [23, 146, 18, 25, 181, 23, 28, 221, 28]],
  [19, [30, 224, 24, 33, 285, 30, 36, 358, 36]],
  [26, [39, 362, 31, 43, 478, 39, 47, 622, 47]],
  [33, [49, 583, 39, 54, 806, 49, 59, 1099, 59]],
  [42, [61, 994, 49, 67, 1454, 61, 73, 2103, 73]],
  [44, [63, 1095, 52, 69, 1621, 63, 76, 2373, 75]],
  [45, [64, 1149, 51, 71, 1712, 65, 77, 2521, 76]],
  [61, [83, 2493, 66, 91, 4080, 83, 100, 6619, 100]],
]

/** The same for every sub-level of every rank: health grows by factors, the rest by steps. */
export const RANK_STATS: readonly (readonly number[])[] = Array.from({ length: 62 }, (_, index) => {
  const at = Math.min(
    TOLD.length - 2,
    TOLD.findLastIndex(([told]) => told <= index),
  )
  const [[from, low], [to, high]] = [TOLD[at], TOLD[at + 1]]
  const share = (index - from) / (to - from)
  return low.map((value, column) =>
    Math.round(column % 3 === 1 ? value * (high[column] / value) ** share : value + (high[column] - value) * share),
  )
})
